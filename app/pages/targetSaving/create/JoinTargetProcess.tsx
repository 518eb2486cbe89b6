/*
 * Lets a member join a public target with their own schedule, deposit amount and payout. A
 * complete schedule starts a trial, whose reply proposes a deposit that the member can overwrite.
 * A press checks the entries and the consents, asks for the PIN, sends the request and, if it
 * succeeds, closes the page before it tells the opener. The amount is kept as text with a flag
 * that says whether it came from a trial.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import {
  AmountEntry,
  missingDayError,
  ScheduleEditor,
  scheduleFields,
  scheduleOf,
  tellOrderFailure,
} from 'app/components/savings'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { amountFormat, decimalToCents, useIsOpen, useOneAtATime } from 'app/utils'
import { Box } from 'design-kit'
import { useState } from 'react'
import { Consents, useConsents } from '../components/Consents'
import { FormPage } from '../components/FormPage'
import { PayoutListView, usePayoutChoice } from '../components/PayoutListView'
import { ETsSaveWay } from '../constants'
import { joinPublicTarget, trialPeriod } from '../service'
import type { PublicTargetLink } from '../types'
import { DeductionLine, PlanSummary } from './PlanSummary'
import { categoryOf, depositError, type EditParams, planFields } from './plan'

interface Params {
  publicTsId?: string
  /** The public target. */
  data?: EditParams
  minSaveAmount?: number
  maxSaveAmount?: number
  source?: string
  /**
   * Receives the public target's id together with the tsId from the reply.
   */
  onJoinSuccess?: (membership: PublicTargetLink) => void
}

/** The goal and the dates are those of the public target; who joins chooses a schedule, an amount and the payout. */
export default function JoinTargetProcess({
  navigation,
  route: { params = {} },
}: {
  navigation: Navigation
  route: { params?: Params }
}) {
  const { publicTsId, data = {}, minSaveAmount, maxSaveAmount, source } = params
  const { targetName, targetAmount, incomeBeginDate, incomeEndDate } = data
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  const [schedule, setSchedule] = useState(scheduleOf)
  const [amount, setAmount] = useState({ text: '', isProposed: false })
  const payout = usePayoutChoice()
  const [hasPressed, setHasPressed] = useState(false)
  const consents = useConsents(['target'], payout.code)
  const hasDay = !missingDayError(schedule)

  // A positive proposal replaces whatever is in the field, typed or not. Zero, a missing value or
  // a failed trial clears a proposed text but leaves a typed one.
  const propose = (autoSaveAmount = 0) => {
    if (autoSaveAmount > 0) setAmount({ text: amountFormat(autoSaveAmount), isProposed: true })
    // What was proposed for another schedule must not become the deposit of this one.
    else if (amount.isProposed) setAmount({ text: '', isProposed: false })
  }
  // The key holds only the schedule's fields, so a change of schedule asks again while typing an
  // amount does not.
  const trial = useLoad(
    () =>
      trialPeriod({
        targetName,
        targetCategory: categoryOf(data),
        targetAmount,
        ...planFields(schedule),
        incomeStartTime: Date.now(),
        incomeEndTime: incomeEndDate,
        incomeBeginDate,
        incomeEndDate,
      }),
    {
      key: scheduleFields(schedule),
      enabled: hasDay,
      // The host's picker needs this long to leave.
      delay: schedule.frequency === ETsSaveWay.Daily ? 0 : 300,
      onData: reply => propose(reply.data?.autoSaveAmount),
      onFailure: failure => {
        propose()
        toastFailure(failure)
      },
    },
  )
  // The limits come without a tsId, so depositError applies the minimum as for a new target: with
  // 100 and 500 minor units, ₦0.99 fails and ₦5 passes.
  const error = depositError(amount.text, { minSaveAmount, maxSaveAmount })

  const joinPublicTargetOp = () => {
    const autoSaveAmount = decimalToCents(amount.text)
    const payoutOptionType = payout.code
    return withPageLoading(() =>
      joinPublicTarget({ tsId: publicTsId, ...scheduleFields(schedule), autoSaveAmount, source, payoutOptionType }),
    ).then(dataOf)
  }

  const onPress = async () => {
    RNBridge.logEvent('JoinTarget_Join_Click')
    setHasPressed(true)
    // The consents come last, so their check runs only when the amount and the schedule are in
    // order.
    if (error || !hasDay || !consents.check()) return
    // Each step guards the next: without a PIN, or if the page was closed meanwhile, the chain
    // ends in a falsy value and no request is sent. The page then stays as it is, and the opener
    // is not told of a join.
    const joined = await run(async () => (await askForPin()) && isOpen.current && joinPublicTargetOp()).catch(failure =>
      tellOrderFailure(failure, 'targets'),
    )
    if (!joined) return
    RNBridge.pop(navigation)
    params.onJoinSuccess?.({ publicTsId, tsId: joined.tsId, isJoined: true })
    RNBridge.showShortToast('Join Target Success')
  }

  return (
    <FormPage
      title="Join Target"
      loading={trial.isLoading}
      overButton={<Consents consents={consents} />}
      // Android's back key hides the page's loader, so the button also waits.
      button={{ title: 'Join Target', loading: trial.isLoading, disabled: !payout.isKnown, onPress }}
    >
      <PlanSummary name={targetName} amount={targetAmount} start={incomeBeginDate} end={incomeEndDate} />
      <ScheduleEditor value={schedule} onChange={setSchedule} showsError={hasPressed} />
      <Box>
        <AmountEntry
          label="Amount per Deposit"
          placeholder="Enter an amount"
          value={amount.text}
          error={hasPressed ? error : undefined}
          onChangeText={text => setAmount({ text, isProposed: false })}
        />
        <DeductionLine />
      </Box>
      <PayoutListView {...payout.list} />
    </FormPage>
  )
}
