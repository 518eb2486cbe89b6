/*
 * Shows the dates of a plan and the result of its trial, for the forms that build one. The start
 * is read-only; a tap on the end opens the host's date picker, whose range is worked out at that
 * moment and whose choice goes to the parent. The trial line shows the loading, the deposit or the
 * failure of the request that the parent passes in.
 */
import RNBridge from 'app/bridge'
import { FormField } from 'app/components/savings'
import { END_INTERVAL } from 'app/constants'
import { failureOf, isVerdict, type Load } from 'app/request'
import { formatLocalTime, numberFont, numToYuan, thousandNumberFilter, useOneAtATime } from 'app/utils'
import { Box, Button, Flex, Loading, px, Text } from 'design-kit'
import { Keyboard } from 'react-native'
import { TRY_LATER } from '../constants'
import type { ScheduleTrial } from '../types'

export const dayText = (time: number | undefined) => formatLocalTime(time, 'MMM DD, YYYY')

interface DateFieldsProps {
  /** In ms; 0 if it is not set. */
  start: number
  end: number
  errors?: { start?: string; end?: string }
  /** Called when the picker opens. */
  earliestEnd: () => number
  /** If undefined, the end date cannot be changed. */
  onChangeEnd?: (end: number) => void
}

export function DateFields({ start, end, errors, earliestEnd, onChangeEnd }: DateFieldsProps) {
  const { run } = useOneAtATime()
  const showEndMonthDialog = async () => {
    Keyboard.dismiss()
    // With earliestNewEnd the first day depends on today: a daily target on day 10 after its start
    // can end on day 11 at the earliest. Without a start the range shrinks to the present moment.
    const first = start ? earliestEnd() : Date.now()
    const last = start ? start + END_INTERVAL : first
    const picker = { title: 'Select a End Date', startDate: first, selectDate: first, endDate: last }
    // A rejected picker counts as no choice, so the old end stays.
    const time = await run(() => RNBridge.showDatePickerByMode(picker)).catch(() => undefined)
    if (time) onChangeEnd?.(Math.trunc(time))
  }
  return (
    <Flex gap="spacingX8" alignItems="flex-start">
      <Flex.Item>
        <FormField label="Start Date" editable={false} value={dayText(start)} error={errors?.start} />
      </Flex.Item>
      <Flex.Item>
        <FormField
          label="End Date"
          placeholder="Please select"
          editable={!!onChangeEnd}
          value={dayText(end)}
          error={errors?.end}
          onPress={onChangeEnd && showEndMonthDialog}
        />
      </Flex.Item>
    </Flex>
  )
}

/** The amount of each deposit, or the reason why the back-end cannot calculate it. */
export function TrialLine({ trial }: { trial: Load<ScheduleTrial> }) {
  // Zero stands for no result and shows as two dashes.
  const amount = trial.data?.autoSaveAmount ?? 0
  // A failure is tested first, so its text replaces the whole amount line. Retry appears only if
  // isVerdict does not count the failure as a verdict.
  if (trial.hasFailed) {
    return (
      <Flex marginBottom="spacingX6" minHeight={px(24)}>
        <Text variant="fontT2" color="colorError" flex={1}>
          {failureOf(trial.error).respMsg || TRY_LATER}
        </Text>
        {!isVerdict(trial.error) && <Button type="text" title="Retry" onPress={trial.reload} />}
      </Flex>
    )
  }
  return (
    <Flex marginBottom="spacingX6" minHeight={px(24)}>
      <Text variant="fontT3" color="colorTextNormal" flex={1}>
        Amount per deposit
      </Text>
      <Box accessibilityLiveRegion="polite">
        {trial.isLoading ? (
          <Loading size={px(16)} />
        ) : (
          <Text color="colorPrimary" style={numberFont(px(18))}>
            {amount > 0 ? `₦${thousandNumberFilter(numToYuan(amount))}` : '--'}
          </Text>
        )}
      </Box>
    </Flex>
  )
}
