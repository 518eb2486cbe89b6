/*
 * Lets a member set the deposit schedule and the end date of a target, and gives the merged plan
 * to the third step. The states are laid over the route's parameters on each render; the result
 * feeds both useFormTrial and the navigation, so the plan that was tried is the plan that goes on.
 * Next stays disabled until the trial has passed.
 */
import type { Navigation } from 'app/bridge'
import { missingDayError, ScheduleEditor, scheduleOf } from 'app/components/savings'
import { START_INTERVAL } from 'app/constants'
import { useState } from 'react'
import { FormPage } from '../components/FormPage'
import { TargetType } from '../constants'
import { DateFields, TrialLine } from './PlanFields'
import { dateErrors, earliestNewEnd, type Plan, planFields, todaysMidnight } from './plan'
import { useFormTrial } from './useFormTrial'

interface Props {
  navigation: Navigation
  /** The first step hands the target's present schedule on under these two names. */
  route: { params?: Plan & { savingFrequencyServerType?: number; savingFrequencyServerDate?: number } }
}

/** The second step of an edit, and the only one for a member of a public target: the schedule and the end. */
export default function CreateSecProcess({ navigation, route: { params = {} } }: Props) {
  // The names from the first step win; a caller that skips that step gives the schedule under the
  // plan's own names.
  const [schedule, setSchedule] = useState(() =>
    scheduleOf(
      params.savingFrequencyServerType ?? params.savingFrequencyType,
      params.savingFrequencyServerDate ?? params.savingFrequencyDate,
    ),
  )
  // There is no setter: an edit keeps the start it came with, and one without a start gets 0,
  // which dateErrors reports as missing.
  const [start] = useState(() => params.incomeBeginDate || (params.tsId ? 0 : todaysMidnight()))
  const [end, setEnd] = useState(params.incomeEndDate ?? 0)
  const [hasPressed, setHasPressed] = useState(false)

  const plan = { ...params, incomeBeginDate: start, incomeEndDate: end, ...planFields(schedule) }
  const hasDay = !missingDayError(schedule)
  const { trial, isPassed } = useFormTrial(plan, !!end && hasDay)
  const isPublic = params.targetType === TargetType.Public
  // In an edit of a public target the picker is off, so a date error could not be corrected.
  const wrongDates = isPublic ? undefined : dateErrors(start, end, schedule.frequency)

  const onPress = () => {
    setHasPressed(true)
    if (hasDay && !wrongDates) navigation.navigate('CreateThirdProcess', plan)
  }

  return (
    <FormPage
      title="Saving Plan"
      overButton={<TrialLine trial={trial} />}
      button={{ title: 'Next', disabled: !isPassed, onPress }}
    >
      <ScheduleEditor value={schedule} onChange={setSchedule} showsError={hasPressed} />
      <DateFields
        start={start}
        end={end}
        errors={hasPressed ? wrongDates : undefined}
        earliestEnd={() => (params.tsId ? earliestNewEnd(start, schedule.frequency) : start + START_INTERVAL)}
        onChangeEnd={isPublic && params.tsId ? undefined : setEnd}
      />
    </FormPage>
  )
}
