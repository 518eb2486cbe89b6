/*
 * Lets a member edit the goal of a target and hands it to the schedule step. The route's
 * parameters fill the goal state once; GoalFields sends partial changes that are merged into it,
 * and goalErrors checks the result on each render. The limits come from the route or, if it has no
 * maximum, from a configuration request. Next opens the second step with the edited goal and with
 * the schedule, dates and payout unchanged.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { dataOf, useLoad } from 'app/request'
import { numToYuan } from 'app/utils'
import { useState } from 'react'
import { FormPage } from '../components/FormPage'
import { TargetType } from '../constants'
import { getConfig } from '../service'
import { GoalFields } from './GoalFields'
import { amountToSend, categoryOf, type EditParams, type Goal, goalErrors } from './plan'

/** The first step of an edit: the goal. Its amount can be raised, never lowered. */
export default function CreateFirstProcess({
  navigation,
  route: { params = {} },
}: {
  navigation: Navigation
  route: { params?: EditParams }
}) {
  const { tsId, targetType, targetAmount } = params
  const [goal, setGoal] = useState<Goal>({
    name: params.targetName ?? '',
    category: categoryOf(params) ?? '',
    picture: params.targetPic,
    amount: targetAmount ? numToYuan(targetAmount) : '',
    description: params.targetDesc || '',
  })
  const [hasPressed, setHasPressed] = useState(false)
  const config = useLoad(() => getConfig().then(dataOf), { enabled: !params.maxLimitAmount })

  // All five values come from one source: a loaded configuration replaces the route's set as a
  // whole, even where one of its fields is missing.
  const { minLimitAmount, maxLimitAmount: max, minSaveAmount, maxSaveAmount, saveHour } = config.data ?? params
  // An existing target has its present amount as the minimum: with 120050 minor units, ₦1,200.49
  // is refused and ₦1,200.50 passes.
  const min = tsId ? targetAmount : minLimitAmount
  const isPublic = targetType === TargetType.Public
  const isFixed = isPublic && !!tsId
  // A fixed goal is not checked, because the member could not correct an error in it.
  const errors = isFixed ? undefined : goalErrors(goal, { min, max })

  const goOn = () =>
    navigation.navigate('CreateSecProcess', {
      minSaveAmount,
      maxSaveAmount,
      saveHour,
      tsId,
      targetType,
      targetName: goal.name,
      targetAmount: amountToSend(goal.amount),
      categoryData: goal.category,
      targetDesc: isPublic && goal.description,
      actualSaveTotalAmount: params.actualSaveTotalAmount,
      isFromNative: params.isFromNative,
      isCreater: params.isCreater,
      savingFrequencyServerType: params.savingFrequencyType,
      savingFrequencyServerDate: params.savingFrequencyDate,
      incomeBeginDate: params.incomeBeginDate,
      incomeEndDate: params.incomeEndDate,
      payoutOptionType: params.payoutOptionType,
    })

  const onPress = () => {
    setHasPressed(true)
    try {
      if (!errors) goOn()
    } catch (error) {
      RNBridge.showShortToast(`unException${error}`)
    }
  }

  return (
    <FormPage
      title={tsId ? 'Edit Target' : 'Create a Target'}
      loading={config.isLoading}
      button={{ title: 'Next', onPress }}
    >
      <GoalFields
        goal={goal}
        onChange={change => setGoal(before => ({ ...before, ...change }))}
        errors={hasPressed ? errors : undefined}
        min={min}
        max={max}
        hasDescription={isPublic}
        isFixed={isFixed}
      />
    </FormPage>
  )
}
