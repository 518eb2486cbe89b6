import RNBridge, { type Navigation, runTimeRoute } from 'app/bridge'
import { copyToClipboard } from 'app/bridge/clipboard'
import { pageToScreen } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { Box, Modal, palette, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { showSkipErrorDialog } from '../../route/dialogs'
import { showApplicationFailedModal } from '../../shared/dialogs'
import { useBusinessLoanPageCacheStore } from '../../shared/drafts/store'
import { Heading, NodeCard } from '../components/sections'
import { BusinessLoanDebugNavigationHelper as Helper } from './BusinessLoanDebugNavigationHelper'
import { CATEGORIES, type PageCategory, type PageConfig } from './pageConfigs'

const FLOWS = [
  { category: 'main', color: palette.purple },
  { category: 'routeNode', color: palette.teal },
  { category: 'result', color: '#E08600' },
] as const

interface PageNavigationPanelProps {
  navigation: Navigation
  onLoadingChange: (isLoading: boolean) => void
}

/** Opens pages with the ids of one test application. Each gets a container of its own, which a node closes on "back". */
export function PageNavigationPanel({ navigation, onLoadingChange }: PageNavigationPanelProps) {
  const { colors } = useTheme()
  const [testData, setTestData] = useState(Helper.generateTestDataSet)
  const [category, setCategory] = useState<PageCategory>('routeNode')
  const [opened, setOpened] = useState<Partial<Record<PageCategory, number>>>({})
  const [log, setLog] = useState('')
  const registered: string[] = navigation.getState().routeNames
  const pagesOf = (wanted: PageCategory) =>
    Helper.getPageConfigsByCategory(wanted).filter(({ route }) => registered.includes(route))

  function open(page?: PageConfig) {
    if (!page || isFastClick()) return false
    const { route, nodeId } = page
    const params = { applyId: testData.applyId, routeId: testData.routeId, ...(nodeId && { nodeId }) }
    setLog(Helper.getNavigationLogInfo(route, params))
    if (Helper.validatePageParams(route, params)) pageToScreen(runTimeRoute(route), params)
    else RNBridge.showShortToast('页面参数不完整')
    return true
  }

  /** Each press opens the flow's next page. */
  function walk(flow: PageCategory) {
    const pages = pagesOf(flow)
    const next = opened[flow] ?? 0
    if (open(pages[next])) setOpened({ ...opened, [flow]: (next + 1) % pages.length })
  }

  async function inspectCache() {
    const drafts = useBusinessLoanPageCacheStore.getState
    onLoadingChange(true)
    await drafts().loadCacheFromStorage()
    onLoadingChange(false)
    Modal.confirm({
      title: '缓存管理',
      content: Object.keys(drafts().cacheData).join('\n') || '没有缓存',
      okText: '清除',
      cancelText: '关闭',
      onOk: () =>
        void drafts()
          .clearAllCache()
          .catch(() => {}),
    })
  }

  const tools = {
    生成测试数据: () => setTestData(Helper.generateTestDataSet()),
    缓存管理: () => void inspectCache(),
    '模拟 50100055': () => void showSkipErrorDialog({ message: '模拟：节点确认失败，可以跳过', onSkip: () => {} }),
    '模拟 50100054': () => void showApplicationFailedModal('模拟：申请失败'),
    导出配置: () => copyToClipboard(JSON.stringify(Helper.getAllPageConfigs(), null, 2)),
  }

  return (
    <>
      <Group title="页面导航" note={`applyId: ${testData.applyId}`}>
        {(Object.keys(CATEGORIES) as PageCategory[]).map(name => (
          <Key
            key={name}
            text={CATEGORIES[name].title}
            height={44}
            color={name === category ? colors.colorPrimary : colors.colorTextNormal}
            onPress={() => setCategory(name)}
          />
        ))}
      </Group>
      <Group>
        {pagesOf(category).map(page => (
          <Key
            key={page.route}
            isFilled
            text={page.title}
            height={50}
            color={category === 'bugfix' ? colors.colorError : colors.colorPrimary}
            onPress={() => open(page)}
          />
        ))}
      </Group>
      <Group title="流程导航" note="每按一次，打开该流程的下一个页面">
        {FLOWS.map(({ category: flow, color }) => (
          <Key key={flow} isFilled text={CATEGORIES[flow].title} height={32} color={color} onPress={() => walk(flow)} />
        ))}
      </Group>
      <Group title="开发工具" note={log}>
        {Object.entries(tools).map(([text, use]) => (
          <Key key={text} text={text} height={44} color={colors.colorTextMain} onPress={use} />
        ))}
      </Group>
    </>
  )
}

const Group = ({ title, note, children }: { title?: string; note?: string; children: ReactNode }) => (
  <>
    {!!title && <Heading title={title}>{note}</Heading>}
    <NodeCard paddingHorizontal="spacingX6" paddingTop="spacingX6" paddingBottom="spacingX6">
      <Box flexDirection="row" flexWrap="wrap" gap="spacingX4">
        {children}
      </Box>
    </NodeCard>
  </>
)

interface KeyProps {
  text: string
  height: number
  color: string
  isFilled?: boolean
  onPress: () => void
}

const Key = ({ text, height, color, isFilled, onPress }: KeyProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.key, { height: px(height), borderColor: color }, isFilled && { backgroundColor: color }]}
  >
    <Text variant="fontT2_M" style={{ color: isFilled ? '#FFFFFF' : color }}>
      {text}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  key: {
    flexGrow: 1,
    flexBasis: '30%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: px(8),
  },
})
