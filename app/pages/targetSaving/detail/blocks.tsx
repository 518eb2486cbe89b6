import { pageToWebView } from 'app/bridge/links'
import { Card } from 'app/components'
import { FormCard } from 'app/components/savings'
import { fmtAmount, mediumFont, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, IconRight, px, Separator, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native'
import { CaptionedFigure } from '../components/parts'
import { ProgressRow } from '../components/TargetProgressBar'
import { INTEREST_SETTING_PAGE } from '../constants'
import { percentText } from '../model'
import type { UIModel } from './UIModel'

/** What is saved and earned, how far that is, and the main button. */
export function ProgressBlock({ model }: { model: UIModel }) {
  const { btn_info: button, income_desc: income, save_progress: progress } = model
  return (
    <Box gap="spacingX6">
      <Card backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" gap="spacingX4" padding="spacingX6">
        <Flex alignItems="flex-start">
          <CaptionedFigure size={18} value={fmtAmount(model.actualSaveTotalAmount)} caption="My Savings" />
          {model.isShowInterest ? (
            <CaptionedFigure size={18} value={income.value} caption={income.title} align="right" />
          ) : (
            <InterestOff caption={income.title} />
          )}
        </Flex>
        {!!model.redemption_paid_tip && (
          <Text color="colorTextNormal" fontSize={px(11.5)}>
            {model.redemption_paid_tip}
          </Text>
        )}
      </Card>
      <ProgressRow progress={progress} text={percentText(progress)} />
      {button && <Button block title={button.title} style={{ height: px(44) }} onPress={button.onAction} />}
      {!!model.payout_tip_info && (
        <Text variant="fontT1" color="colorTextAssist">
          {model.payout_tip_info}
        </Text>
      )}
      <ScheduleLine model={model} />
    </Box>
  )
}

function InterestOff({ caption }: { caption: string }) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={unlessFastClick(() => pageToWebView(INTEREST_SETTING_PAGE))}
      style={styles.interest}
    >
      <Flex>
        <Text color="colorTextMain" style={mediumFont(px(18))}>
          Disabled
        </Text>
        <IconRight size={px(16)} color={colors.colorTextAssist} />
      </Flex>
      <Text variant="fontT2" color="colorTextAssist">
        {caption}
      </Text>
    </TouchableOpacity>
  )
}

function ScheduleLine({ model: { targetSchedule, showsSchedule, proccess_desc: runs } }: { model: UIModel }) {
  const { colors } = useTheme()
  if (!runs || targetSchedule < 0 || !showsSchedule) return null
  const isKeepingUp = targetSchedule === 1 || targetSchedule === 2
  return (
    <Flex gap="spacingX3" alignItems="flex-start">
      <IconFont
        name={isKeepingUp ? 'ThumbupFill' : 'InformationOutline'}
        size={px(16)}
        color={isKeepingUp ? colors.colorSuccess : colors.colorAssist}
      />
      {runs.map(({ str, color }) => (
        <Text key={str} variant="fontT2" flex={1} style={{ color }}>
          {str}
        </Text>
      ))}
    </Flex>
  )
}

/** The terms of the target in two columns, and under them what can be done with it. */
export function FactsCard({ model, onPayout }: { model: UIModel; onPayout: () => void }) {
  const { colors } = useTheme()
  return (
    <FormCard gap="spacingX6">
      <Flex flexWrap="wrap" alignItems="flex-start" rowGap="spacingX8">
        {model.content_items.map(({ title, child, subtitle, type }) => (
          <Pressable
            key={title}
            accessible={!!type}
            accessibilityRole={type && 'button'}
            onPress={type && onPayout}
            style={styles.fact}
          >
            <Flex gap="spacingX2">
              <Text variant="fontT2_M" color="colorTextMain">
                {title}
              </Text>
              {child}
            </Flex>
            <Text variant="fontT2" color="colorTextAssist">
              {subtitle}
            </Text>
          </Pressable>
        ))}
      </Flex>
      {model.handle_btns.length > 0 && (
        <>
          <Separator thin />
          <Flex>
            {model.handle_btns.map(({ title, icon, status, onAction }) => {
              const color = status === 1 ? colors.colorTextDisable : colors.colorTextMain
              return (
                <TouchableOpacity key={title} accessibilityRole="button" onPress={onAction} style={styles.control}>
                  <IconFont name={icon} size={px(20)} color={color} />
                  <Text variant="fontT2" style={{ color }}>
                    {title}
                  </Text>
                </TouchableOpacity>
              )
            })}
          </Flex>
        </>
      )}
    </FormCard>
  )
}

const styles = StyleSheet.create({
  interest: { flex: 1, alignItems: 'flex-end', gap: px(2) },
  fact: { width: '50%', gap: px(4) },
  control: { flex: 1, alignItems: 'center', gap: px(4), paddingVertical: px(2) },
})
