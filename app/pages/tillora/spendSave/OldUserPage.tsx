/*
 * Shows the balance, the plan and recent entries, and leads to withdrawal, settings and history. A
 * plan that is on appears as a status that opens the settings; one that is off gives way to tabs
 * for turning it on again. The data belongs to the entry screen: pages opened from here report
 * back through callbacks that write into its spendSave load, or mark that load as doubtful when an
 * outcome is unknown.
 */
import { ADBanner, ADMapping, AdMarqueeWrap, SingleAdBanner } from 'app/components'
import type { Load } from 'app/request'
import { isFastClick, isIOS } from 'app/utils'
import { px, useTheme } from 'design-kit'
import { logClick } from './analytics'
import { BalanceAmountView } from './components/BalanceAmountView'
import { HomeFrame } from './components/HomeFrame'
import { PlanTabs, SSOpenStatusView } from './components/PlanArea'
import { RecentTransactionView } from './components/RecentTransactionView'
import { MemberConfigBean } from './constants'
import type { EntryPageProps } from './NewUserPage'
import { rateOf } from './plan'
import type { AccountInfo, SpendSave } from './service'
import { useTurnOn } from './usePlanChange'

const memberConfig = new MemberConfigBean()

interface OldUserPageProps extends EntryPageProps {
  rspAccountInfo: AccountInfo
  /** Of which account and plan are. The pages that open from here change it, or cast doubt on it. */
  spendSave: Load<SpendSave>
  /** Of the amounts. */
  isShown: boolean
  /**
   * The state is kept by the entry screen, so hidden amounts stay hidden when a loader replaces
   * this page for a while.
   */
  setIsShown: (isShown: boolean) => void
}

/** The main page of a member who has an account: balance, plan and the latest entries. */
export function OldUserPage({
  navigation,
  rspAccountInfo: account,
  rspSwitchConfig: config,
  rateConfig,
  spendSave,
  isShown,
  setIsShown,
  ...entry
}: OldUserPageProps) {
  const { theme } = useTheme()
  // Unlike the setup of a first plan, this passes on the funding source that the config already
  // has.
  const turnOn = useTurnOn(memberConfig, entry, config.payerAccountType)
  const rate = rateOf(rateConfig)
  const Banner = isIOS() ? ADBanner : SingleAdBanner

  // A fast second press makes the left side true and stops there, so the withdrawal page opens
  // once.
  const withdraw = () => isFastClick() || navigation.navigate('SpendSaveWithdraw', { rate, onUnsure: spendSave.doubt })

  function openSettings() {
    logClick('SpendSave_OldPage_Modify_Click')
    navigation.navigate('SpendSaveSettings', {
      rspSwitchConfig: config,
      rateConfig,
      memberConfig,
      state: account,
      // Merges into the data as it is when called, not as it was when the settings opened, so
      // other account fields and later changes survive.
      setAccountInfoState: (stateName, stateCode) =>
        spendSave.setData(shown => ({ ...shown, account: { ...shown.account, stateName, stateCode } })),
      // Replaces the whole config, so the settings page must send a complete one and not just the
      // changed fields.
      handleRspSwitchConfigChanged: config => spendSave.setData(shown => ({ ...shown, config })),
      onUnsure: spendSave.doubt,
    })
  }

  return (
    <HomeFrame navigation={navigation}>
      <AdMarqueeWrap slotId={ADMapping.spendSaveHomeMarquee.slotId} isDarkMode={theme === 'dark'} />
      <BalanceAmountView account={account} rate={rate} onWithdraw={withdraw} {...{ isShown, setIsShown }} />
      {config.configSwitch === 1 ? (
        <SSOpenStatusView rspSwitchConfig={config} onClick={openSettings} />
      ) : (
        <PlanTabs memberConfig={memberConfig} {...turnOn} />
      )}
      <Banner
        slotId={ADMapping.spendSaveOldUserHomeBanner.slotId}
        layout={{ width: px(328), height: px(82), marginTop: px(12) }}
      />
      <RecentTransactionView
        navigation={navigation}
        isShown={isShown}
        allTransactionsClick={() => navigation.navigate('SpendSaveHistoryPage')}
      />
    </HomeFrame>
  )
}
