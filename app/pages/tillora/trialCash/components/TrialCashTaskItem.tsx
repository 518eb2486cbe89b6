/*
 * Shows one task as a row and starts it on a tap. The button and the pointing hand share one
 * handler, which reports the start, tells the parent and then opens the task's page. Whether the
 * task can be started here depends on its jump path: without one, the row only informs.
 */
import { HandPicture } from 'app/assets/trialCash/pictures'
import RNBridge from 'app/bridge'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconCoupons, px, Swaying, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { Image, Pressable, StyleSheet, TouchableOpacity } from 'react-native'
import { logHomeClick, logHomeView } from '../analytics'
import { frequencyLine } from '../model'
import { type DailyTask, goMarking } from '../service'

interface TrialCashTaskItemProps {
  item: DailyTask
  /**
   * Has an effect only if the task has a jump path.
   */
  showHand?: boolean
  /** The task is in the featured block. */
  isSpecialTask?: boolean
  /** Called when the task was started. */
  callBack: () => void
}

/**
 * The row keeps no state of its own: its look follows `item`, so a completed task changes once the
 * parent passes a fresh one.
 */
export function TrialCashTaskItem({ item, showHand = false, isSpecialTask = false, callBack }: TrialCashTaskItemProps) {
  const { colors, theme } = useTheme()
  const { taskName, taskJumpPath = '', taskPicture, sign } = item
  const isCompleted = sign === 1
  const completedInk = theme === 'dark' ? '#FFFFFF33' : colors.whiteDisable
  // Logged once per mount. A refreshed `item` under the same key does not log the view again.
  useEffect(() => {
    logHomeView('Kovalo_TrialCashOld_TaskGo_click', { taskName })
  }, [])

  // A second tap in quick succession is dropped before anything is logged or reported, also when
  // one tap hits the hand and the other the button.
  function routerJump() {
    if (isFastClick()) return
    logHomeClick('Kovalo_TrialCashOld_TaskGo_click', { taskName })
    // Not awaited, and a failure is swallowed: a slow or failed report must not keep the member
    // from the task.
    goMarking(item.memberTaskNo).catch(() => {})
    // Runs before the report is answered, so the parent cannot rely on the server knowing of the
    // start yet.
    callBack()
    RNBridge.navigateToPage(taskJumpPath)
  }

  return (
    <Flex backgroundColor={isSpecialTask ? 'colorBackgroundWhite' : 'colorBackgroundGray'} style={styles.row}>
      {taskPicture ? (
        <Image source={{ uri: taskPicture }} style={styles.icon} />
      ) : (
        <IconCoupons size={px(30)} color={colors.colorAssist} />
      )}
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
          {taskName}
        </Text>
        <Text variant="fontT2" color="colorTextAssist" numberOfLines={1}>
          {frequencyLine(item)}
        </Text>
      </Box>
      {!!taskJumpPath && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          onPress={routerJump}
          style={[styles.button, { backgroundColor: isCompleted ? colors.colorPrimaryDisabled : colors.colorPrimary }]}
        >
          <Text
            variant={isCompleted ? 'fontT1' : 'fontT2'}
            numberOfLines={1}
            style={{ color: isCompleted ? completedInk : colors.iconWhite }}
          >
            {sign === 0 ? item.cornerMarkDTO?.cornerContent : 'Completed'}
          </Text>
        </TouchableOpacity>
      )}
      {!!taskJumpPath && showHand && (
        <Pressable accessible={false} testID="task-hand" onPress={routerJump} style={styles.hand}>
          <Swaying scale={1.2} duration={1200}>
            <HandPicture size={28} />
          </Swaying>
        </Pressable>
      )}
    </Flex>
  )
}

/**
 * The hand is absolute and lies over the right end of the row, where it covers part of the button.
 * That is why it takes taps itself.
 */
const styles = StyleSheet.create({
  row: { height: px(60), marginBottom: px(8), paddingHorizontal: px(10), gap: px(8), borderRadius: px(8) },
  icon: { width: px(30), height: px(30), borderRadius: px(8) },
  button: { width: px(79), height: px(24), borderRadius: px(25), alignItems: 'center', justifyContent: 'center' },
  hand: { position: 'absolute', right: px(10), bottom: px(-3) },
})
