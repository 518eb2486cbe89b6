/*
 * Applies for a single advance against several plans that were selected beforehand. The same
 * selection goes into the preview, the fee and the order, so all three speak of the same plans.
 * The preview supplies the limits and the collateral cards, and `ApplyForm` gets the callbacks for
 * the fee, the submit and the failure. A successful order replaces this page with the batch
 * result, while a failed one is told and the preview is read again.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { PagingView } from 'app/components'
import { tellOrderFailure, tellRefusal } from 'app/components/savings'
import { dataOf, isVerdict, useLoad } from 'app/request'
import { useIsOpen } from 'app/utils'
import { px } from 'design-kit'
import { useState } from 'react'
import { DashedCard, DetailRow } from '../components/parts'
import { ADVANCE_INFO_TEXTS, DEFAULT_POLL_TIMEOUT, MIN_ADVANCE } from '../constants'
import { formatAmount, formatListDate, parseCollateralList } from '../model'
import { createMixAdvanceOrder, getMixCollateralDetail, getMixDailyInterest } from '../service'
import type { CollateralPlan, PlanKey } from '../types'
import { ApplyForm } from './ApplyForm'

interface Props {
  navigation: Navigation
  /** `maxAdvanceAmount` is what the selected plans allow together. */
  route: { params?: { selectedList?: PlanKey[]; maxAdvanceAmount?: number } }
}

/** One application against several plans. The back-end splits the amount, and pays it out after the PIN. */
export default function AdvanceMix({ navigation, route }: Props) {
  const selected = route.params?.selectedList ?? []
  const isOpen = useIsOpen()
  /** An application without an answer may have been paid out: it leaves an empty form. */
  const [unanswered, setUnanswered] = useState(0)
  const preview = useLoad(async () => parseCollateralList(dataOf(await getMixCollateralDetail({ selected }))), {
    key: selected,
    keepsFresh: true,
    onFailure: tellRefusal,
  })
  const { list = [], minAdvanceAmount: min = MIN_ADVANCE, maxAdvanceAmount } = preview.data ?? {}
  // The fresh limit of the preview comes before the one from the route, which bridges the time
  // until the preview has loaded. With neither, the maximum is 0.
  const max = maxAdvanceAmount ?? route.params?.maxAdvanceAmount ?? 0

  const submitAdvanceOrder = async (amount: number) => {
    // Stops if the PIN was not given, or if the page was closed meanwhile, before any order is
    // created.
    if (!(await askForPin()) || !isOpen.current) return
    const reply = await withBlockingLoader(() => createMixAdvanceOrder({ amount, selected }))
    // The order exists by now, but a page that was closed must not replace whatever the member is
    // looking at.
    if (!isOpen.current) return
    const { batchId, pollTimeoutMs } = dataOf(reply)
    // `||` also turns a timeout of 0 into the default. `replace` takes the form out of the
    // history, so going back does not return to an application that was already sent.
    navigation.replace('SavingsAdvanceBatchResult', { batchId, pollTimeoutMs: pollTimeoutMs || DEFAULT_POLL_TIMEOUT })
  }

  function tellAndReadAgain(error: unknown) {
    tellOrderFailure(error, 'advances')
    // A verdict of the server leaves the form and its amount as they are. Without one, the counter
    // goes from 0 to 1, say, and as it is the form's `key`, React mounts a new form.
    if (!isVerdict(error)) setUnanswered(unanswered + 1)
    void preview.reloadStale()
  }

  return (
    <ApplyForm
      key={unanswered}
      navigation={navigation}
      load={preview}
      offer={{ min, max }}
      rateInfo={ADVANCE_INFO_TEXTS.dailyRate}
      getFee={amount => getMixDailyInterest({ amount, selected })}
      onPress={() => RNBridge.logEvent('SavingsAdvanceMix_Confirm_Click')}
      submit={submitAdvanceOrder}
      onFailure={tellAndReadAgain}
    >
      <CollateralCarousel list={list} />
    </ApplyForm>
  )
}

/**
 * One card for each plan, with page dots from two plans on. The position stands in as the key for
 * a plan without `uniqueId`.
 */
const CollateralCarousel = ({ list }: { list: CollateralPlan[] }) => (
  <PagingView
    accessibilityLabel="Locked Collateral"
    showsPagination={list.length > 1}
    paginationStyle={{ position: 'relative', bottom: 0, marginTop: px(10) }}
    activeDotStyle={{ width: px(14) }}
  >
    {list.map((plan, index) => (
      <DashedCard key={plan.uniqueId ?? index} paddingVertical="spacingX3">
        <DetailRow label="Locked Collateral" value={plan.productName || '--'} />
        <DetailRow label="Principal" value={formatAmount(plan.principal)} />
        <DetailRow label="Maturity Date" value={formatListDate(plan.maturityTime)} />
      </DashedCard>
    ))}
  </PagingView>
)
