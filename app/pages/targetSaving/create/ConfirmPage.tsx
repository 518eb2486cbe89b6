/*
 * Runs the last step of creating or editing a target. The plan from the route goes into a trial
 * request, whose proposed deposit fills the amount field until the member types. A press checks
 * the input, asks for the PIN and saves; if the reply demands it, a risk check follows before the
 * page moves on. A `tsId` in the plan makes it an edit, which selects the requests, the messages
 * and the page shown afterwards.
 */
import RNBridge, { type Navigation, resetTo } from 'app/bridge'
import { backToPage } from 'app/bridge/back'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin, passRiskCheck } from 'app/bridge/pin'
import { untilInFront } from 'app/bridge/sight'
import { AmountEntry, describeSchedule, scheduleOf, tellOrderFailure, tellRefusal } from 'app/components/savings'
import { ADJUST_TARGET_SUCCESS, CREATE_TARGET_SUCCESS } from 'app/constants'
import { asReceived, isLeftToHost, useLoad } from 'app/request'
import { decimalToCents, isFastClick, numToYuan, useIsOpen, useOneAtATime } from 'app/utils'
import { Box, Flex, Switch, Text, Toast } from 'design-kit'
import { useState } from 'react'
import { Consents, useConsents } from '../components/Consents'
import { FormPage } from '../components/FormPage'
import { PayoutListView, usePayoutChoice } from '../components/PayoutListView'
import { TRY_LATER } from '../constants'
import { createTarget, trialPeriod, trialPeriodUpdate, updateTarget } from '../service'
import { DeductionLine, PlanSummary } from './PlanSummary'
import { confirmTrialBody, dateErrors, depositError, type Plan, targetBody, todaysMidnight, zoneOffset } from './plan'

interface Props {
  navigation: Navigation
  route: { params?: Plan }
}

/**
 * The private form. It is the one that offers the strict mode switch, and only for a new target.
 */
export const CreateThirdProcess = (props: Props) => <ConfirmPage {...props} isPublicForm={false} />

/**
 * The public form. Its new target opens in the public detail page, marked as joined.
 */
export const CreateMulEndProcess = (props: Props) => <ConfirmPage {...props} isPublicForm />

/**
 * Both trials take the same body. The one for a new target suppresses the toast of the request, as
 * the page shows its own message on failure.
 */
function trialPeriodOp(plan: Plan) {
  const body = confirmTrialBody(plan, zoneOffset())
  return plan.tsId ? trialPeriodUpdate(body) : trialPeriod(body, { hideErrorToast: true })
}

/** Leaves the forms for the entry, and opens the new target on top of it. */
function showNewTarget(navigation: Navigation, tsId: string | undefined, isPublic: boolean) {
  // Goes back if the entry is already in the stack, and otherwise rebuilds the stack with it. This
  // has to come before the navigation below, so that going back from the new target leads to the
  // entry and not to a form.
  if (navigation.getState().routes.some(({ name }) => name === 'TargetSaving')) backToPage(navigation, 'TargetSaving')
  else resetTo(navigation, 'TargetSaving')
  // Without an id there is nothing to open, and the member stays on the entry.
  if (!tsId) return
  if (isPublic)
    navigation.navigate('PublicSavingTargetDetail', { tsId, publicTsId: tsId, isJoined: true, showTopUp: '' })
  else navigation.navigate('TargetSavingTargetDetail', { tsId, showTopUp: '' })
}

/** The last step of a creation or an edit: the amount of each deposit, the payout and the terms, then the PIN. */
function ConfirmPage({ navigation, route: { params: plan = {} }, isPublicForm }: Props & { isPublicForm: boolean }) {
  const { run } = useOneAtATime()
  // A ref, not a plain value: the steps after each `await` need to know whether the page is open
  // at that moment.
  const isOpen = useIsOpen()
  // Undefined means that the member has not typed yet. A cleared field is an empty string, which
  // `??` keeps below, so the proposal does not come back while they edit.
  const [typed, setTyped] = useState<string>()
  const payout = usePayoutChoice(plan.payoutOptionType || undefined)
  const [openStrictMode, setStrictMode] = useState(false)
  const [hasPressed, setHasPressed] = useState(false)
  const consents = useConsents(['target'], payout.code)
  // Keyed by the start date, so that a new trial is made when `onPress` moves that date to today.
  const trial = useLoad(() => trialPeriodOp(plan), {
    key: plan.incomeBeginDate,
    onFailure: error =>
      isLeftToHost(error) ||
      RNBridge.showShortToast('Request failed. Please go back and resubmit, or try again later.'),
  })
  const isEdit = !!plan.tsId
  // A missing proposal counts as 0, and 0 leaves the field empty instead of filling in an amount.
  const proposed = trial.data?.data?.autoSaveAmount ?? 0
  const text = typed ?? (proposed > 0 ? numToYuan(proposed) : '')
  const error = depositError(text, plan)

  const createTargetOp = async () => {
    const choices = {
      isPublicForm,
      autoSaveAmount: decimalToCents(text),
      payoutOptionType: payout.code,
      openStrictMode,
    }
    const body = targetBody(plan, choices, zoneOffset())
    const { data } = await withPageLoading(() => (isEdit ? updateTarget : createTarget)(body))
    // What follows may open a check or navigate, so it waits until this page is in front again.
    await untilInFront(navigation)
    // Only an explicit `true` demands the risk check; a missing flag counts as verified. The page
    // must still be open before the check starts, and the next line asks again because it may have
    // been closed meanwhile.
    const isVerified = data?.isNeedVerify !== true || (isOpen.current && (await passRiskCheck(asReceived(data))))
    if (!isVerified || !isOpen.current) return
    // Remove the forms at once: going back to them would create a second target.
    Toast.success({ content: isEdit ? ADJUST_TARGET_SUCCESS : CREATE_TARGET_SUCCESS })
    if (isEdit) resetTo(navigation, 'TargetSaving')
    else showNewTarget(navigation, data?.tsId, isPublicForm)
  }

  const onPress = () => {
    // Set before the checks, so that this very press reveals an error in the amount, which is
    // hidden until then.
    setHasPressed(true)
    if (!isEdit) {
      // A missing start becomes 0, which lies before today, so it is replaced by today as well.
      // That press ends there: the member sees the new start and trial, and has to press again.
      const { incomeBeginDate: start = 0, incomeEndDate: end = 0, savingFrequencyType = 0 } = plan
      // A new target cannot start on a day that has passed since its form was filled in, and may then end too soon.
      if (start < todaysMidnight()) return navigation.setParams({ incomeBeginDate: todaysMidnight() })
      // The start is today or later at this point, so only the message about the end is shown.
      const wrongDates = dateErrors(start, end, savingFrequencyType)
      if (wrongDates) return RNBridge.showShortToast(wrongDates.end)
    }
    // The order matters: with a wrong amount the field shows the error, and no toast about the
    // terms comes on top.
    if (error || !consents.check() || isFastClick()) return
    // Without a PIN, or if the page was closed during its entry, nothing is sent and no message
    // appears. Failures from the PIN to the navigation all end in this one `catch`, which reports
    // an edit and a creation differently.
    run(async () => (await askForPin()) && isOpen.current && createTargetOp()).catch(failure =>
      isEdit ? tellRefusal(failure, TRY_LATER) : tellOrderFailure(failure, 'targets'),
    )
  }

  return (
    <FormPage
      title={isEdit ? 'Confirm Changes' : 'Confirm Target'}
      loading={trial.isLoading}
      overButton={<Consents consents={consents} />}
      button={{ title: isEdit ? 'Save Changes' : 'Create Target', disabled: !payout.isKnown, onPress }}
    >
      <PlanSummary
        name={plan.targetName}
        amount={decimalToCents(plan.targetAmount)}
        schedule={describeSchedule(scheduleOf(plan.savingFrequencyType, plan.savingFrequencyDate))}
        start={plan.incomeBeginDate}
        end={plan.incomeEndDate}
      />
      <Box>
        <AmountEntry
          label="Amount per Deposit"
          placeholder="Enter an amount"
          value={text}
          error={hasPressed ? error : undefined}
          onChangeText={setTyped}
        />
        <DeductionLine saveHour={plan.saveHour} />
      </Box>
      <PayoutListView {...payout.list} />
      {!isEdit && !isPublicForm && (
        <Flex gap="spacingX6">
          <Box flex={1} gap="spacingX1">
            <Text variant="fontT3_M" color="colorTextMain">
              Strict Saving Mode
            </Text>
            <Text variant="fontT2" color="colorTextAssist">
              You cannot break the target before its end date.
            </Text>
          </Box>
          <Switch accessibilityLabel="Strict Saving Mode" checked={openStrictMode} onChange={setStrictMode} />
        </Flex>
      )}
    </FormPage>
  )
}
