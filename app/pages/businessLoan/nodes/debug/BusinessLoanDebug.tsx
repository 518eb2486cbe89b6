/*
 * Shows a developer page, in Chinese, with a panel that opens the business loan pages and a usage
 * guide below it. The panel reports its loading state to this component, which passes it to the
 * page container as a mask. The guide is drawn from GUIDE, one card per group, partly built from
 * the page categories.
 */
import type { Navigation } from 'app/bridge'
import { Text } from 'design-kit'
import { useState } from 'react'
import { BusinessLoanDebugPageContainer } from '../../route'
import { GlobalModalContainer } from '../../shared/dialogs'
import { Heading, NodeCard } from '../components/sections'
import { PageNavigationPanel } from './PageNavigationPanel'
import { CATEGORIES } from './pageConfigs'

const TITLE = '商户贷调试中心'

/**
 * The keys are the card titles, shown in this order. The last group is built from CATEGORIES, so a
 * new category appears without a change here. Lines also serve as React keys and must differ
 * within a group.
 */
const GUIDE = {
  快速开始: [
    '先生成测试数据',
    '优先测试问题修复分组，从标红的 IncreaseLoanPurpose 开始',
    '在页面导航区选择页面',
    '用流程导航按钮连续测试整个业务流程',
  ],
  开发工具: ['缓存管理：查看并清除本地缓存', '接口模拟：尝试不同的响应状态', '配置导出：复制页面配置'],
  页面分类: Object.values(CATEGORIES).map(({ title, description }) => `${title}：${description}`),
}

/**
 * Matches by the category's title, so its own line in the last group is always red. A line written
 * by hand turns red only if it contains that exact title.
 */
const isAboutFixes = (line: string) => line.includes(CATEGORIES.bugfix.title)

/** For the developers and testers of the business loan. */
export default function BusinessLoanDebug({ navigation }: { navigation: Navigation }) {
  const [loadingMask, setLoadingMask] = useState(false)
  return (
    <GlobalModalContainer>
      <BusinessLoanDebugPageContainer title={TITLE} loadingMask={loadingMask} contentPadding={{ top: 12, bottom: 12 }}>
        <Heading title={TITLE}>
          快速打开商户贷的各个页面，生成测试数据，使用开发工具。
          <Text variant="fontT2" color="colorTargetStatus3">
            仅用于开发和测试环境。
          </Text>
        </Heading>
        <PageNavigationPanel navigation={navigation} onLoadingChange={setLoadingMask} />
        <Heading title="使用指南">每次操作都会写下详细日志；测试数据包含一份完整的申请。</Heading>
        {Object.entries(GUIDE).map(([title, lines]) => (
          <NodeCard key={title} paddingHorizontal="spacingX8" paddingBottom="spacingX8" gap="spacingX3">
            <Text variant="fontT3_M" color="colorTextMain">
              {title}
            </Text>
            {lines.map(line => (
              <Text key={line} variant="fontT2" color={isAboutFixes(line) ? 'colorError' : 'colorTextNormal'}>
                • {line}
              </Text>
            ))}
          </NodeCard>
        ))}
      </BusinessLoanDebugPageContainer>
    </GlobalModalContainer>
  )
}
