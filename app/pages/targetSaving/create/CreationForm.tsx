/*
 * Collects the goal, schedule and dates of a new private or public target on one page and opens
 * the matching next step. On each render the states are joined into one plan, which goes to the
 * trial and to the next step. The trial waits for a complete schedule and a valid goal, and Next
 * waits for the trial. A press then checks the day and the three sections before it navigates.
 */
import type { Navigation } from 'app/bridge'
import { missingDayError, ScheduleEditor, scheduleOf } from 'app/components/savings'
import { numToYuan, useFormScroll } from 'app/utils'
import { Box } from 'design-kit'
import { useState } from 'react'
import { FormPage } from '../components/FormPage'
import { GoalFields } from './GoalFields'
import { DateFields, TrialLine } from './PlanFields'
import {
  amountToSend,
  type CreationParams,
  dateErrors,
  earliestEnd,
  type Goal,
  goalErrors,
  planFields,
  todaysMidnight,
} from './plan'
import { useFormTrial } from './useFormTrial'

interface Props {
  navigation: Navigation
  route: { params?: CreationParams }
}

export const CreateStartProcess = (props: Props) => <CreationForm {...props} isPublic={false} />

export const CreateMulStartProcess = (props: Props) => <CreationForm {...props} isPublic />

/** All of a new target on one page: its goal, its schedule and its end. */
function CreationForm({ navigation, route: { params = {} }, isPublic }: Props & { isPublic: boolean }) {
  const { minLimitAmount: min, maxLimitAmount: max, minSaveAmount, maxSaveAmount, saveHour } = params
  const [goal, setGoal] = useState<Goal>({
    name: params.targetName ?? '',
    category: params.targetCategory ?? '',
    amount: Number(params.targetAmount) > 0 ? numToYuan(params.targetAmount) : '',
    description: '',
  })
  const [schedule, setSchedule] = useState(scheduleOf)
  // React calls the function itself for the first value, so later renders keep the day on which
  // the form was opened.
  const [start, setStart] = useState(todaysMidnight)
  const [end, setEnd] = useState(0)
  const [wasNameEmptied, setWasNameEmptied] = useState(false)
  const [hasPressed, setHasPressed] = useState(false)
  const form = useFormScroll<'goal' | 'schedule' | 'dates'>()

  // The empty tsId is falsy, so the functions in plan.ts treat the plan as a creation.
  const plan = {
    tsId: '',
    targetName: goal.name,
    categoryData: goal.category,
    targetAmount: amountToSend(goal.amount),
    incomeBeginDate: start,
    incomeEndDate: end,
    ...planFields(schedule),
  }
  const wrongGoal = goalErrors(goal, { min, max, skipsCategory: params.isQuick && !isPublic })
  const wrongDates = dateErrors(start, end, schedule.frequency)
  const isScheduled = !!end && !missingDayError(schedule)
  const { trial, isPassed, revoke } = useFormTrial(plan, isScheduled && !wrongGoal)
  // Next is disabled while the goal is wrong, so a press cannot reveal the error. Goal errors
  // therefore show as soon as the schedule is complete, or when a typed name has been emptied.
  const marksGoal = isScheduled || hasPressed || (wasNameEmptied && !goal.name)

  const changeGoal = (change: Partial<Goal>) => {
    setGoal(before => ({ ...before, ...change }))
    // Changes to other fields leave name undefined, which also differs from the empty string, so
    // they stop here.
    if (change.name !== '') return
    setWasNameEmptied(true)
    revoke()
  }

  // A start from an earlier day costs one press. If a daily plan had its end exactly 7 days after
  // the old start, moving the start by a day leaves 6 days, and dateErrors then refuses the end.
  const onPress = () => {
    setHasPressed(true)
    // The form was opened on another day: the member sees the new start, and its trial, before going on.
    if (start < todaysMidnight()) return setStart(todaysMidnight())
    if (!form.passes({ goal: wrongGoal, schedule: missingDayError(schedule), dates: wrongDates })) return
    const next = { ...plan, minSaveAmount, maxSaveAmount, saveHour }
    if (isPublic) navigation.navigate('CreateMulEndProcess', { ...next, targetDesc: goal.description })
    else navigation.navigate('CreateThirdProcess', next)
  }

  return (
    <FormPage
      scrollRef={form.scrollRef}
      title={isPublic ? 'Create a Public Target' : 'Create a Private Target'}
      overButton={<TrialLine trial={trial} />}
      button={{ title: 'Next', disabled: !isPassed, onPress }}
    >
      <Box ref={form.at('goal')} gap="spacingX8">
        <GoalFields
          goal={goal}
          onChange={changeGoal}
          errors={marksGoal ? wrongGoal : undefined}
          min={min}
          max={max}
          hasDescription={isPublic}
        />
      </Box>
      <Box ref={form.at('schedule')}>
        <ScheduleEditor value={schedule} onChange={setSchedule} showsError={hasPressed} />
      </Box>
      <Box ref={form.at('dates')}>
        <DateFields
          start={start}
          end={end}
          errors={hasPressed ? wrongDates : undefined}
          earliestEnd={() => earliestEnd(start, schedule.frequency)}
          onChangeEnd={setEnd}
        />
      </Box>
    </FormPage>
  )
}
