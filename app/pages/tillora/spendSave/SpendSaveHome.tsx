import type { Navigation } from 'app/bridge'
import { SavingsPage } from 'app/components/savings'
import { failureOf, isVerdict, toastFailure, useLoad } from 'app/request'
import { onCheckBoolean } from 'app/utils'
import { useState } from 'react'
import { OpenSuccessDialog } from './components/OpenSuccessDialog'
import { NewUserPage } from './NewUserPage'
import { OldUserPage } from './OldUserPage'
import { describePlan } from './plan'
import {
  type AccountInfo,
  type AccountState,
  type Plan,
  queryAccountInfo,
  queryAllRateConfig,
  querySpendSaveConfig,
  type SwitchConfig,
} from './service'

interface Entry {
  account?: AccountInfo
  config?: SwitchConfig
}

async function readEntry(): Promise<Entry> {
  const [account, config] = await Promise.allSettled([queryAccountInfo(), querySpendSaveConfig()])
  if (account.status === 'rejected') throw refused(account.reason, 'Account error, please try again.')
  if (config.status === 'rejected') throw refused(config.reason, 'Spend save error, please try again.')
  return { account: account.value.data, config: config.value.data }
}

/** A refusal in words of the page's own. */
const refused = (error: unknown, respMsg: string) => (isVerdict(error) ? { ...failureOf(error), respMsg } : error)

/** The way into Spend & Save: the setup for who has never turned it on, else the main page. */
export default function HomePage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { debugNewUser?: boolean } }
}) {
  const rates = useLoad(queryAllRateConfig, { keepsFresh: true })
  const [isShown, setIsShown] = useState(true)
  const entry = useLoad(readEntry, {
    keepsFresh: true,
    onData: () => void (rates.hasFailed && rates.refresh()),
    // An unseen read follows a change that has failed, of which the member has heard.
    onFailure(error) {
      if (entry.isLoading) toastFailure(error)
    },
  })
  const { account, config = {} } = entry.data ?? {}
  /** The plan that was just turned on. */
  const [turnedOn, setTurnedOn] = useState<Plan>()
  // What the member changes is kept here: a reload that fails shows the entry as it was last known.
  const changeConfig = (config: SwitchConfig) => entry.setData(shown => ({ ...shown, config }))
  const changeState = (state: AccountState) =>
    entry.setData(shown => ({ ...shown, account: { ...shown.account, ...state } }))
  const page = {
    navigation,
    rspSwitchConfig: config,
    rateConfig: rates.data?.data,
    onTurnedOn(plan: Plan) {
      setTurnedOn(plan)
      changeConfig({ configSwitch: 1, ...plan })
      void entry.refresh()
    },
    handleRefresh: () => void entry.refresh(),
    onUnsure: entry.doubt,
  }

  function choosePage() {
    if (onCheckBoolean('debugNewUser', params)) return <NewUserPage {...page} />
    if (entry.isLoading || !account) {
      return (
        <SavingsPage
          isWhite
          navigation={navigation}
          title="Spend & Save"
          load={{ ...entry, hasFailed: !entry.isLoading }}
        />
      )
    }
    if (account.isOpen === false && config.configSwitch !== 1) return <NewUserPage {...page} />
    return <OldUserPage {...page} rspAccountInfo={account} {...{ changeConfig, changeState, isShown, setIsShown }} />
  }

  return (
    <>
      {choosePage()}
      {/* Over either page: the new plan may turn the one into the other. */}
      {turnedOn && (
        <OpenSuccessDialog visible amountDesc={describePlan(turnedOn)} setVisible={() => setTurnedOn(undefined)} />
      )}
    </>
  )
}
