import type { Navigation } from 'app/bridge'
import { SavingsPage } from 'app/components/savings'
import { failureOf, toastFailure, useLoad } from 'app/request'
import { onCheckBoolean } from 'app/utils'
import { useRef, useState } from 'react'
import { NewUserPage } from './NewUserPage'
import { OldUserPage } from './OldUserPage'
import {
  type AccountInfo,
  type AccountState,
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
const refused = (error: unknown, respMsg: string) =>
  failureOf(error).respCode ? { ...failureOf(error), respMsg } : error

/** The way into Spend & Save: the setup for who has never turned it on, else the main page. */
export default function HomePage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { debugNewUser?: boolean } }
}) {
  const rates = useLoad(queryAllRateConfig)
  const [isShown, setIsShown] = useState(true)
  /** A change got no reply, and may have been made: what was read before it goes when it cannot be read again. */
  const isUnsure = useRef(false)
  const entry = useLoad(readEntry, {
    onData() {
      isUnsure.current = false
      if (rates.hasFailed) void rates.refresh()
    },
    onFailure(error) {
      const isSeen = entry.isLoading
      if (isUnsure.current || (isSeen && failureOf(error).respCode)) entry.setData({})
      if (isSeen) toastFailure(error)
    },
  })
  const { account, config = {} } = entry.data ?? {}
  // What the member changes is kept here: a reload that fails shows the entry as it was last known.
  const changeConfig = (config: SwitchConfig) => entry.setData(shown => ({ ...shown, config }))
  const changeState = (state: AccountState) =>
    entry.setData(shown => ({ ...shown, account: { ...shown.account, ...state } }))
  const page = {
    navigation,
    rspSwitchConfig: config,
    rateConfig: rates.data?.data,
    onTurnedOn(config: SwitchConfig) {
      changeConfig(config)
      void entry.reload()
    },
    readAgain: () => void entry.refresh(),
    onUnsure() {
      isUnsure.current = true
    },
  }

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
  return (
    <OldUserPage
      {...page}
      rspAccountInfo={account}
      handleRefresh={() => void entry.reload()}
      {...{ changeConfig, changeState, isShown, setIsShown }}
    />
  )
}
