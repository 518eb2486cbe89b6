/*
 * Draws the two main blocks of a target's detail page: the figures with progress and main button,
 * and the card of terms with its controls. What to show is worked out by plain functions in
 * ./target, and these components only lay the answers out. Taps travel the other way: apart from
 * the link to the interest settings, each reports a TargetAction name through onAction and leaves
 * the work to the caller. No state is held here, so a new target simply redraws the blocks.
 */
import { pageToWebView } from 'app/bridge/links'
import { Card } from 'app/components'
import { FormCard } from 'app/components/savings'
import { getAmountWithCurrency, mediumFont, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, IconRight, px, Separator, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native'
import { CaptionedFigure } from '../components/parts'
import { ProgressRow } from '../components/TargetProgressBar'
import { INTEREST_SETTING_PAGE } from '../constants'
import { getProgress, interestOf, percentText } from '../model'
import type { TargetDetail } from '../types'
import {
  controlsOf,
  disbursingTip,
  factsOf,
  mainButtonOf,
  payoutTip,
  scheduleLineOf,
  type TargetAction,
} from './target'

/**
 * Shared by both blocks, so one handler that maps action names to work can serve the whole page.
 */
interface BlockProps {
  target: TargetDetail
  onAction: (name: TargetAction) => void
}

/** The saved amount and the earnings, the progress, and the main button. */
export function ProgressBlock({ target, onAction }: BlockProps) {
  // A truthy interestSwitchStatus means that interest is off. The title is then kept as a caption,
  // but the amount gives way to InterestOff.
  const interest = interestOf(target.status, target)
  // Set after the spread, save_progress is 0 for getProgress whatever the target carries.
  const progress = getProgress({ ...target, save_progress: 0 })
  const button = mainButtonOf(target)
  // Each is '' when it does not apply, hence the !! below: React Native does not accept a bare
  // string outside Text. They need different statuses, so at most one of them shows.
  const [onItsWay, tip] = [disbursingTip(target), payoutTip(target)]
  return (
    <Box gap="spacingX6">
      <Card backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" gap="spacingX4" padding="spacingX6">
        <Flex alignItems="flex-end">
          <CaptionedFigure size={18} value={getAmountWithCurrency(target.actualSaveTotalAmount)} caption="My Savings" />
          {target.interestSwitchStatus ? (
            <InterestOff caption={interest.title} />
          ) : (
            <CaptionedFigure
              size={18}
              value={getAmountWithCurrency(interest.amount)}
              caption={interest.title}
              align="right"
            />
          )}
        </Flex>
        {!!onItsWay && (
          <Text color="colorTextNormal" fontSize={px(11.5)}>
            {onItsWay}
          </Text>
        )}
      </Card>
      <ProgressRow progress={progress} text={percentText(progress)} />
      <Button block title={button.title} style={{ height: px(44) }} onPress={() => onAction(button.action)} />
      {!!tip && (
        <Text variant="fontT1" color="colorTextAssist">
          {tip}
        </Text>
      )}
      <ScheduleLine target={target} />
    </Box>
  )
}

/**
 * Takes the place of the right-hand earnings figure, so it is aligned to the end, and leads to the
 * page with the interest setting.
 */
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

function ScheduleLine({ target }: { target: TargetDetail }) {
  // Hooks must run in the same order on each render, so this stays above the early return.
  const { colors } = useTheme()
  const line = scheduleLineOf(target)
  if (!line) return null
  // 0 means behind schedule and gets the information icon; 1 and 2 get the thumb. A running target
  // with no schedule value has no line and has already returned null.
  const isKeepingUp = !!target.targetSchedule
  return (
    <Flex gap="spacingX3" alignItems="flex-start">
      <IconFont
        name={isKeepingUp ? 'ThumbupFill' : 'InformationOutline'}
        size={px(16)}
        color={isKeepingUp ? colors.colorSuccess : colors.colorAssist}
      />
      <Text variant="fontT2" flex={1} style={{ color: line.color }}>
        {line.str}
      </Text>
    </Flex>
  )
}

/** The terms of the target in two columns, and below them its buttons. */
export function FactsCard({ target, onAction }: BlockProps) {
  const { colors } = useTheme()
  // Titles serve as React keys for facts and controls, so they must be unique within each list. A
  // fact without an action gets no press handler and no button role.
  const controls = controlsOf(target)
  return (
    <FormCard gap="spacingX6">
      <Flex flexWrap="wrap" alignItems="flex-start" rowGap="spacingX8">
        {factsOf(target).map(({ title, subtitle, icon, action }) => (
          <Pressable
            key={title}
            accessible={!!action}
            accessibilityRole={action && 'button'}
            onPress={action && (() => onAction(action))}
            style={styles.fact}
          >
            <Flex gap="spacingX2">
              <Text variant="fontT2_M" color="colorTextMain">
                {title}
              </Text>
              {icon && <IconFont name={icon} size={px(12)} />}
            </Flex>
            <Text variant="fontT2" color="colorTextAssist">
              {subtitle}
            </Text>
          </Pressable>
        ))}
      </Flex>
      {controls.length > 0 && (
        <>
          <Separator thin />
          <Flex>
            {controls.map(({ title, icon, action, isOff }) => {
              // isOff changes the colour only. The press still reaches onAction, so the action
              // itself has to refuse, as edit and breakTarget do.
              const color = isOff ? colors.colorTextDisable : colors.colorTextMain
              return (
                <TouchableOpacity
                  key={title}
                  accessibilityRole="button"
                  onPress={() => onAction(action)}
                  style={styles.control}
                >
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

/**
 * Two facts at 50% fill a row, so the eight facts of a running target without a deduction take
 * four rows, and a ninth stands alone.
 */
const styles = StyleSheet.create({
  interest: { flex: 1, alignItems: 'flex-end', gap: px(2) },
  fact: { width: '50%', gap: px(4) },
  control: { flex: 1, alignItems: 'center', gap: px(4), paddingVertical: px(2) },
})
