/*
 * Lets the member choose how often free withdrawals come and on which day the next one falls, and
 * saves both. Each new choice asks the service for the resulting days, which go into the local
 * plan as a preview. Nothing is stored until Submit sends the period and the day. The starting
 * plan comes from the route, and a successful save leaves the page.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { openDatePicker } from 'app/bridge/commands'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { untilInFront } from 'app/bridge/sight'
import { FormCard, InfoMark, License, PageFoot, SavingsPage } from 'app/components/savings'
import { ONE_DAY_INTERVAL } from 'app/constants'
import { dataOf, toastFailure } from 'app/request'
import { daysFromToday, formatLocalTime, isToday, useOneAtATime, useToday } from 'app/utils'
import dayjs from 'dayjs'
import { Box, Button, Flex, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { logClick } from '../analytics'
import { dayText, periodText } from '../model'
import { type FreeDaysPlan, setWithdrawDateConfig, withdrawDateTrial } from '../service'
import { DaysAndRule } from './FreeWithdrawalDays'
import { PeriodChooser, RECOMMENDED_PERIOD } from './PeriodChooser'

interface Props {
  navigation: Navigation
  route: { params?: { detail?: FreeDaysPlan } }
}

/** "YYYY-MM-DD", from 30 days after the last free day on; empty when the member leaves the picker. */
function pickDay(lastDay: string | undefined) {
  // A last free day of 2025-09-01 makes 2025-10-01 the earliest choice; without a last day the
  // range starts now. The end is 2000 days from now in both cases.
  const min = lastDay ? dayjs(lastDay).valueOf() + 30 * ONE_DAY_INTERVAL : Date.now()
  // The picker's `entry` is turned into a number before it is formatted. A rejection becomes an
  // empty string, which callers take as "nothing picked".
  return RNBridge.nativeBridge(openDatePicker({ min, max: Date.now() + 2000 * ONE_DAY_INTERVAL })).then(
    ({ entry }) => formatLocalTime(Number(entry), 'YYYY-MM-DD'),
    () => '',
  )
}

const explainGap = (lastDay: string | undefined) =>
  Modal.alert({
    content:
      'To help you stay committed to saving, your next free withdrawal must be at least 30 days after the last one.' +
      (lastDay ? `\nYour last free withdrawal day was in ${dayText(lastDay)}` : ''),
  })

export default function LockoraSetFreeWithdrawalDays({ navigation, route }: Props) {
  // Kept apart from `run` below, so that an open picker does not count as a running request on the
  // Submit button.
  const picker = useOneAtATime()
  const { run, isRunning } = useOneAtATime()
  // The route's plan is only the initial value; previews replace it later. Without one the page
  // starts from an empty plan.
  const [plan, setPlan] = useState(route.params?.detail ?? {})
  const [day, setDay] = useState(() => formatLocalTime(plan.nextWithdrawDate, 'YYYY-MM-DD'))
  // Can be negative when the day has passed, so the hint shows at least 0.
  const daysLeft = daysFromToday(day, useToday()) ?? 0
  const [period, setPeriod] = useState(plan.periodType ?? RECOMMENDED_PERIOD)
  const [isChoosing, setIsChoosing] = useState(false)
  useScreenView('SetFreeWithdrawalDays_View', 'event_type')

  // Period and day are set before the request, so both show at once. If the preview fails, a toast
  // tells it and the plan keeps its former days, while the new choices stay selected.
  function requestDays(months: number, firstDay: string) {
    setPeriod(months)
    setDay(firstDay)
    // Without a first day there is nothing to calculate from: the period is kept, and picking a
    // day later asks with it.
    if (!firstDay) return
    // Shares `run` with the submit, so the button also shows as loading while a preview is being
    // fetched.
    run(async () => {
      const allWithdrawDate = dataOf(await withBlockingLoader(() => withdrawDateTrial(months, firstDay)))
      setPlan({
        ...plan,
        allWithdrawDate,
        nextWithdrawDate: firstDay,
        isFreeWithdrawDate: isToday(firstDay, Date.now()),
      })
    }).catch(toastFailure)
  }

  async function onPressPickDate() {
    const picked = await picker.run(() => pickDay(plan.lastWithdrawDate))
    // Only a picked day goes on; an empty or undefined result leaves the choices as they are.
    if (picked) requestDays(period, picked)
  }

  function onPressSubmit() {
    logClick('SetFreeWithdrawalDays_Submit_Click')
    // With the stack home, days, settings the index is 2, and `pop(2)` returns to the home. A
    // shorter stack has no page to land on after two pops, so the host screen is closed once this
    // page is in front. `toastFailure` is the second argument of `then`, so it handles a failed
    // save and not an error in the navigation.
    run(() => withBlockingLoader(() => setWithdrawDateConfig(period, day))).then(isSaved => {
      // Back past the page that showed the old days.
      if (isSaved)
        navigation.getState().index >= 2 ? navigation.pop(2) : void untilInFront(navigation).then(RNBridge.exit)
    }, toastFailure)
  }

  // Confirming the period that is already set asks for nothing; another one gets a new preview
  // from the current day. Submit stays disabled without a day.
  return (
    <SavingsPage
      navigation={navigation}
      title="Free Withdrawal Days"
      bottomView={
        <PageFoot paddingBottom="spacingNull" gap="spacingNull">
          <Button block title="Submit" disabled={!day} loading={isRunning} onPress={onPressSubmit} />
          <License style={{ paddingVertical: px(8) }} />
        </PageFoot>
      }
    >
      <FormCard marginTop="spacingX2" gap="spacingX10">
        <Choice
          title="Choose Your Saving Discipline Preference"
          value={periodText(period)}
          hint="How often you would like to make free Withdrawals?"
          onPress={() => setIsChoosing(true)}
        />
        <Choice
          title="Choose Your Next Free Withdrawal Day"
          value={day ? dayText(day) : 'Please select'}
          hint={`${Math.max(daysLeft, 0)} Days left for next Free Withdrawal Day`}
          onInfo={() => explainGap(plan.lastWithdrawDate)}
          onPress={onPressPickDate}
        />
      </FormCard>
      <DaysAndRule plan={plan} />
      <PeriodChooser
        visible={isChoosing}
        period={period}
        onConfirm={months => months !== period && requestDays(months, day)}
        onClose={() => setIsChoosing(false)}
      />
    </SavingsPage>
  )
}

interface ChoiceProps extends Record<'title' | 'value' | 'hint', string> {
  /**
   * The information mark beside the title appears only if this is given.
   */
  onInfo?: () => void
  onPress: () => void
}

function Choice({ title, value, hint, onInfo, onPress }: ChoiceProps) {
  const { colors } = useTheme()
  return (
    <Box>
      <Flex gap="spacingX2">
        <Text variant="fontT2" color="colorTextMain">
          {title}
        </Text>
        {onInfo && <InfoMark label="the next free day" onPress={onInfo} />}
      </Flex>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onPress}
        style={[styles.value, { borderColor: colors.colorSeparateLine }]}
      >
        <Text variant="fontT4_M" color="colorTextMain" flex={1}>
          {value}
        </Text>
        <IconFont name="Arrowdown" size={px(16)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      <Text variant="fontT2" color="colorTextAssist">
        {hint}
      </Text>
    </Box>
  )
}

const styles = StyleSheet.create({
  value: { height: px(44), flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, marginBottom: px(6) },
})
