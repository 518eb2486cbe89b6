import type { Navigation } from 'app/bridge'
import { SavingsPage } from 'app/components/savings'
import { toastFailure, useLoad } from 'app/request'
import { onCheckBoolean } from 'app/utils'
import { useState } from 'react'
import { OpenSuccessDialog } from './components/OpenSuccessDialog'
import { NewUserPage } from './NewUserPage'
import { OldUserPage } from './OldUserPage'
import { describePlan } from './plan'
import { type Plan, queryAllRateConfig, querySpendSave } from './service'
import { usePlanChange } from './usePlanChange'

/** The entry of Spend & Save: the setup for members who have never turned it on, otherwise the main page. */
export default function HomePage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { debugNewUser?: boolean } }
}) {
  const rates = useLoad(queryAllRateConfig, { keepsFresh: true })
  // This data also has the member's own changes, so a failed reload shows the last known state.
  const spendSave = useLoad(querySpendSave, {
    keepsFresh: true,
    onData: () => void (rates.hasFailed && rates.refresh()),
    // A silent reload follows a failed change, which was already reported.
    onFailure(error) {
      if (spendSave.isLoading) toastFailure(error)
    },
  })
  const changePlan = usePlanChange()
  const [isShown, setIsShown] = useState(true)
  /** The plan that was just turned on. */
  const [turnedOn, setTurnedOn] = useState<Plan>()

  function choosePage() {
    const { account, config = {} } = spendSave.data ?? {}
    const page = {
      navigation,
      rspSwitchConfig: config,
      rateConfig: rates.data?.data,
      changePlan,
      onTurnedOn(plan: Plan) {
        setTurnedOn(plan)
        spendSave.setData(shown => ({ ...shown, config: { configSwitch: 1, ...plan } }))
        void spendSave.refresh()
      },
      handleRefresh() {
        spendSave.doubt()
        void spendSave.refresh()
      },
    }
    if (onCheckBoolean('debugNewUser', params)) return <NewUserPage {...page} />
    if (!account || spendSave.isLoading)
      return <SavingsPage isWhite navigation={navigation} title="Spend & Save" load={spendSave} />
    if (account.isOpen === false && config.configSwitch !== 1) return <NewUserPage {...page} />
    return <OldUserPage {...page} rspAccountInfo={account} {...{ spendSave, isShown, setIsShown }} />
  }

  return (
    <>
      {choosePage()}
      {/* Outside both pages, because the new plan may replace one with the other. */}
      {turnedOn && (
        <OpenSuccessDialog visible amountDesc={describePlan(turnedOn)} setVisible={() => setTurnedOn(undefined)} />
      )}
    </>
  )
}
