/*
 * Asks for consent, hands repayment events to the phone's calendar and reports the reminder to the
 * back-end. A parent opens the dialog through the ref, and view moves from closed to request to
 * confirmation. Success is judged by silence: confirm starts a timer, a refusal stops it, and a
 * timer that runs out counts as acceptance. Closing the dialog does not stop the timer, so events
 * already handed over are still reported.
 */
import RNBridge from 'app/bridge'
import { insertCalendarEvent } from 'app/bridge/calendar'
import { ACCOUNT_TYPE, CALENDAR_REMIND_STATUS } from 'app/constants'
import { amountFormat, formatLocalTime } from 'app/utils'
import { Flex, isIOS, Text, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { updateRepaymentCalendarStatus } from '../../../api/autoRepaymentService'
import { CardText, CardTitle, CentredCard } from '../../../components/CentredCard'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import type { ScheduleRow } from '../../service'
import { Emblem } from './Emblem'

export interface CalendarReminderHandle {
  show(): void
  close(): void
}

interface ReminderProps {
  ref: Ref<CalendarReminderHandle>
  largeRepaymentPlan?: ScheduleRow[]
  /** The product's name within an event's text. */
  productType: string
  accountType?: number | string
}

/** If the calendar has not refused within this time, in ms, it has accepted the events. */
const CALENDAR_ANSWERS = 2000

/** iOS accepts all repayments, and can refuse. Android accepts only the first. */
function handToCalendar(plan: ScheduleRow[], productType: string, onRefused: () => void) {
  // Begin and end are the same moment, as the event marks a due time and has no length.
  const events = plan.map(({ repaymentDate = 0, outstandingAmount }) => ({
    beginTimeMillis: repaymentDate,
    endTimeMillis: repaymentDate,
    title: 'Repayment reminder',
    description: `On ${formatLocalTime(repaymentDate, 'YYYY-MM-DD')}, you have ${productType} loan outstanding amount ${amountFormat(outstandingAmount)}, please repay on time`,
  }))
  // The success callback is empty because acceptance is read from the lack of a refusal.
  if (isIOS()) return RNBridge.insertCalendarEventsWithParamsArray(events, () => {}, onRefused)
  // The slice also copes with an empty plan. onRefused is not called on this path, so the wait
  // runs its full time.
  for (const { title, beginTimeMillis: time, description: desc } of events.slice(0, 1)) {
    insertCalendarEvent({ title, beginTime: time, endTime: time, desc })
  }
}

/** Offers to add a loan's repayments to the phone's calendar. */
export function GetCalendarReminder({ ref, largeRepaymentPlan = [], productType, accountType }: ReminderProps) {
  // Undefined means closed.
  const [view, setView] = useState<'request' | 'confirmation'>()
  const [isWaiting, setIsWaiting] = useState(false)
  // Not cleared on unmount: the events are in the calendar, and the back-end has to know.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { colors } = useTheme()
  const useThemePrimary = Number(accountType) === ACCOUNT_TYPE.BUSINESS_LOAN
  const accent = useLoanAccent(useThemePrimary)
  const close = () => setView(undefined)
  useImperativeHandle(ref, () => ({ show: () => setView('request'), close }))

  // Ends the wait for both results. After a refusal the request stays open with its button ready
  // for another try.
  function stopWaiting() {
    clearTimeout(timer.current)
    timer.current = undefined
    setIsWaiting(false)
  }

  function confirm() {
    // The ref changes at once, unlike state, so a second tap before the next render cannot add the
    // events twice.
    if (!largeRepaymentPlan.length || timer.current) return
    setIsWaiting(true)
    // Set before the events are handed over, so that an immediate refusal finds a timer to clear.
    timer.current = setTimeout(() => {
      stopWaiting()
      // A dialog closed during the wait stays closed: undefined && 'confirmation' is undefined.
      setView(shown => shown && 'confirmation')
      // A failed report is dropped without a message, as the events are already with the calendar.
      updateRepaymentCalendarStatus(CALENDAR_REMIND_STATUS.ON, { hideErrorToast: true }).catch(() => {})
    }, CALENDAR_ANSWERS)
    handToCalendar(largeRepaymentPlan, productType, stopWaiting)
  }

  // Comes after all hooks, whose order must not change between the two views.
  if (view === 'confirmation') {
    return (
      <CentredCard visible onClose={close}>
        <Emblem name="checkCircleFilled" color={colors.colorSuccess} />
        <CardTitle>Reminders Set Successfully</CardTitle>
        <CardText>
          {'The reminder service has been turned on,\n you can modify it in'}
          <Text fontWeight="bold">[How to repay]</Text>
          {'. Please \n do not turn off the calendar access or your \nreminder will become invalid'}
        </CardText>
        <LoanButton title="Confirm" marginTop="spacingX8" useThemePrimary={useThemePrimary} onPress={close} />
      </CentredCard>
    )
  }
  return (
    <CentredCard visible={!!view} onClose={close}>
      <Emblem name="notification" color={accent} />
      <CardTitle>Get Calendar Reminder</CardTitle>
      <CardText>Grant calendar access for automatic loan repayment reminders, avoiding late fees.</CardText>
      <Flex gap="spacingX6" marginTop="spacingX8">
        <LoanButton flex={1} type="secondary" title="Cancel" useThemePrimary={useThemePrimary} onPress={close} />
        <LoanButton flex={1} title="Confirm" useThemePrimary={useThemePrimary} loading={isWaiting} onPress={confirm} />
      </Flex>
    </CentredCard>
  )
}
