import RNBridge, { type Navigation } from 'app/bridge'
import { SavingsPage } from 'app/components/savings'
import { failureOf, isLeftToHost, toastFailure, useLoad } from 'app/request'
import { onCheckBoolean } from 'app/utils'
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
  /** What the member is told when the back-end refused either. */
  refusal?: string
}

/** Rejects when no reply came, so that what was read before stays. */
async function readEntry(): Promise<Entry> {
  const [account, config] = await Promise.allSettled([queryAccountInfo(), querySpendSaveConfig()])
  if (account.status === 'rejected') return refused(account.reason, 'Account error, please try again.')
  if (config.status === 'rejected') return refused(config.reason, 'Spend save error, please try again.')
  return { account: account.value.data, config: config.value.data }
}

function refused(error: unknown, refusal: string) {
  if (isLeftToHost(error)) return {}
  if (!failureOf(error).respCode) throw error
  return { refusal }
}

/** The way into Spend & Save: the setup for who has never turned it on, else the main page. */
export default function HomePage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { debugNewUser?: boolean } }
}) {
  const rates = useLoad(queryAllRateConfig)
  const entry = useLoad(readEntry, {
    onData({ refusal }) {
      RNBridge.showShortToast(refusal)
      if (rates.hasFailed) void rates.refresh()
    },
    onFailure: error => toastFailure(error),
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
    /** Unseen and silent. What the member changes meanwhile stands. */
    readAgain: () =>
      void readEntry().then(
        fresh => fresh.account && entry.setData(shown => (shown === entry.data ? fresh : shown)),
        () => {},
      ),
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
      {...{ changeConfig, changeState }}
    />
  )
}
