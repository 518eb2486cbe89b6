/*
 * Draws one task as a row with its state on the right: a 'Go' pill, 'Verifying' or the reward. A
 * press either starts the task through `startTask` or explains in a toast why it cannot start.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { isFastClick, numberFont, useOneAtATime, wholeNaira } from 'app/utils'
import { Flex, px, Text, Toast, useTheme } from 'design-kit'
import { Image, TouchableOpacity } from 'react-native'
import type { LoanAmountTask } from '../../../api/financeService'
import { useLoanAccent } from '../../../components/LoanButton'
import { tellApplyFailed } from '../../apply'
import { TaskPill } from '../../components/parts'
import { JOB_STATUS, startTask } from '../tasks'

/** `callback` runs before a task starts. */
export function LoanAmountTaskListItem({ data, callback }: { data: LoanAmountTask; callback?: () => void }) {
  const { title, iconUrl, jobStatus, creditQuota = 0, canClick, complete, errorText } = data
  const navigation = useNavigation<Navigation>()
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const { run } = useOneAtATime()

  // The sign is added here and the formatter gets the absolute value, so -500 becomes '-' before
  // the formatted 500. Zero and a missing quota get '+'.
  const reward = `${creditQuota < 0 ? '-' : '+'}${wholeNaira(Math.abs(creditQuota))}`

  function press() {
    // Stops a quick second press before the callback runs, so one intent is not reported twice.
    if (isFastClick()) return
    // A finished or blocked task shows its `errorText`; without one the press does nothing. A
    // rejection from `startTask` ends in the toast of `tellApplyFailed`.
    if (canClick && !complete) {
      callback?.()
      run(() => startTask(navigation, data)).catch(tellApplyFailed)
    } else if (errorText) Toast.middle({ content: errorText })
  }

  // The value text repeats the visible state for screen readers. A task that has not started, or
  // has no status, gets none.
  return (
    <Flex gap="spacingX4">
      <Image
        source={iconUrl ? { uri: iconUrl } : undefined}
        tintColor={colors.colorTextMain}
        style={{ width: px(26), height: px(26) }}
      />
      <Text variant="fontT3" color="colorTextMain" flex={1}>
        {title}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={title}
        aria-valuetext={
          { [JOB_STATUS.VERIFYING]: 'Verifying', [JOB_STATUS.DONE]: reward }[jobStatus ?? JOB_STATUS.NOT_STARTED]
        }
        style={{ minWidth: px(60), height: px(48), alignItems: 'flex-end', justifyContent: 'center' }}
        onPress={press}
      >
        {jobStatus === JOB_STATUS.NOT_STARTED && <TaskPill title="Go" />}
        {jobStatus === JOB_STATUS.VERIFYING && (
          <Text variant="fontT3" color="colorTextAssist">
            Verifying
          </Text>
        )}
        {jobStatus === JOB_STATUS.DONE && (
          <Text style={numberFont(px(14), creditQuota < 0 ? colors.colorTextMain : accent)}>{reward}</Text>
        )}
      </TouchableOpacity>
    </Flex>
  )
}
