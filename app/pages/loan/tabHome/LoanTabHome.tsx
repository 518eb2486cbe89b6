/*
 * Draws the loan home with its two tabs, products and repayments, and wires the presses on their
 * cards to actions. The outer component only tracks who the member is; the inner one, keyed by
 * that member, holds the rest. The bank gate's answer goes into the data hook, and what that hook
 * returns picks one view: loading, failure, cards, repayments or empty. Presses in the panels come
 * back through one guard, which leads to the sign-in once the session has ended. The action sheet
 * and the dialog are mounted here and reached through refs in a shared context object.
 */
import RNBridge, { getMemberId, type Navigation, useOnComeBack } from 'app/bridge'
import { TRY_AGAIN } from 'app/request'
import { useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { StatusBar, View } from 'react-native'
import { resolveHomeSource } from '../actions/model'
import { CreditAlertDialog, LoanActionSheet, type MessageHost } from '../credit'
import { CreditManagerProvider, CreditRouteSession } from '../credit/route'
import { useLoanBankEntryGate } from '../gate/useLoanBankEntryGate'
import { useLoanHomeAlerts } from '../home'
import { LoanTabBar } from './components/LoanTabBar'
import { LoanTabCardsPanel } from './components/LoanTabCardsPanel'
import { LoanTabHomeHeader } from './components/LoanTabHomeHeader'
import { LoanTabRepaymentsPanel } from './components/LoanTabRepaymentsPanel'
import { OnboardingGuide } from './components/OnboardingGuide'
import { TabEmptyView, TabFailView, TabLoadingView } from './components/tabViews'
import { visibleRepaymentList } from './model'
import {
  onLoanTabHomeOutstandingPress,
  onLoanTabHomeProductButton2,
  onLoanTabHomeProductCardBackground,
  onLoanTabHomeProductPrimary,
  onLoanTabHomeProductSimple,
  useLoanTabHomeActionGuard,
} from './productActions'
import {
  onLoanTabHomeLoanHistory,
  onLoanTabHomeRepay,
  onLoanTabHomeRepayAmount,
  onLoanTabHomeRepayOutstanding,
} from './repaymentActions'
import { groundOf } from './theme'
import { useLoanTabHomeData } from './useLoanTabHomeData'
import { useLoanTabHomeNotices } from './useLoanTabHomeNotices'

interface LoanTabHomeProps {
  navigation: Navigation
  route: { params?: { Home_Source?: string } }
}

/** The member's loan products on one tab, and what is to be repaid on the other. */
export default function LoanTabHome(props: LoanTabHomeProps) {
  // The getter itself is passed, so React calls it on the first render only. A later change of
  // member is picked up by the come-back callback below.
  const [memberId, setMemberId] = useState(getMemberId)
  useOnComeBack(() => setMemberId(getMemberId()))
  // `key` remounts the home for another member. The partner bank's gate then checks again, and no data of the previous
  // member shows.
  return (
    <CreditManagerProvider>
      <TabsOfMember key={memberId} memberId={memberId} {...props} />
    </CreditManagerProvider>
  )
}

/**
 * Mounted under a key, so memberId stays the same for its whole life. State that belongs to one
 * member can live here without being reset by hand.
 */
function TabsOfMember({ navigation, route, memberId }: LoanTabHomeProps & { memberId: string }) {
  const appearance = useTheme().theme
  const isDark = appearance === 'dark'
  const actionSheetRef = useRef<MessageHost>(null)
  const overHeaderAlertRef = useRef<MessageHost>(null)
  // The route gives the starting value only. Later the notices hook can replace it through the
  // setter it receives.
  const [homeSource, setHomeSource] = useState(resolveHomeSource(route))
  // A new object on each render: as an effect dependency it would run that effect every time.
  const context = { navigation, actionSheetRef, overHeaderAlertRef, isDarkMode: isDark, homeSource }
  const runGuarded = useLoanTabHomeActionGuard()

  // The gate would send a visitor to the sign-in at once.
  const { ready } = useLoanBankEntryGate({ trigger: 'mount', enabled: memberId !== '' })
  const home = useLoanTabHomeData({ authReady: ready })
  const { loan, repayment, selectedTab, setSelectedTab, fetchAllData } = home
  /** Once the session has ended, the host may still know the member. */
  const guard = (action: () => void) =>
    runGuarded(home.unlogged ? () => RNBridge.navigateToLoginOrRegisterPage() : action)
  const productContentInfo = loan.data?.productContentInfo
  // Has to come before the alerts hook, which takes the claim handler returned here.
  const { onMultiLoanClaim } = useLoanTabHomeNotices({ ...home, productContentInfo }, context, setHomeSource)
  // What comes back is drawn at the end of the screen, and only while the onboarding guide is off,
  // so the two are not shown together.
  const alert = useLoanHomeAlerts({ ...context, enabled: !!loan.data && !home.unlogged, onMultiLoanClaim })

  // Other screens bind sheets of their own.
  const bindSheet = () => CreditRouteSession.getInstance().bindActionSheetRef(actionSheetRef)
  // The arrow has no braces, so the result of the bind call becomes the effect's cleanup. The
  // empty list binds once on mount; the come-back hook below binds again after another screen has
  // taken the place.
  useEffect(bindSheet, [])
  useOnComeBack(bindSheet)

  /** For pull-to-refresh. If it fails, the data stays. Resolves with whether both tabs have loaded. */
  const refresh = async () => {
    // The boolean matters to the caller: the cards panel reloads its advertisement only on true.
    const hasLoaded = await fetchAllData({ silent: true })
    if (!hasLoaded) RNBridge.showShortToast(TRY_AGAIN)
    return hasLoaded
  }

  const isLoanTab = selectedTab === 'loan'
  // Only the selected tab is judged, so a failure on one tab leaves the other usable.
  const { state, data } = isLoanTab ? loan : repayment
  // The empty view is what remains when no branch below applies, as for a repayment tab that has
  // loaded without a visible entry. The order of the branches matters: loading comes before
  // failure, and failure before the panels that need data.
  let content = <TabEmptyView isDark={isDark} onRefresh={refresh} />
  // The first load covers both tabs. A repayment load on its own covers only the repayment tab,
  // and the products stay in view.
  if (home.initialLoading || (!isLoanTab && home.isRepaymentLoading)) content = <TabLoadingView isDark={isDark} />
  else if (!data && (isLoanTab || state !== 'active')) {
    // The loan tab without data counts as failed in whatever state it is. The repayment tab
    // without data but in state 'active' does not, and ends at the empty view. State 'networkFail'
    // gives the 'network' variant, every other state 'service'.
    const variant = state === 'networkFail' ? 'network' : 'service'
    content = <TabFailView variant={variant} isDark={isDark} onRetry={() => void fetchAllData()} />
  } else if (isLoanTab) {
    // A press on the outstanding card moves to the repayment tab only if its handler returns a
    // truthy value.
    content = (
      <LoanTabCardsPanel
        data={loan.data}
        appearance={appearance}
        homeSource={homeSource}
        onRefresh={refresh}
        onOutstanding={info => guard(() => onLoanTabHomeOutstandingPress(info) && setSelectedTab('repayment'))}
        onProductPrimary={product => guard(() => onLoanTabHomeProductPrimary(product, context))}
        onProductButton2={product => guard(() => onLoanTabHomeProductButton2(product, context))}
        onProductCardBackground={product => guard(() => onLoanTabHomeProductCardBackground(product, context))}
        onProductSimple={product => guard(() => onLoanTabHomeProductSimple(product, context))}
      />
    )
  } else if (visibleRepaymentList(repayment.data?.repaymentList).length) {
    // The filtered list decides, not the raw one: entries that are all hidden lead to the empty
    // view instead of a blank panel.
    content = (
      <LoanTabRepaymentsPanel
        data={repayment.data}
        appearance={appearance}
        onRefresh={refresh}
        onRepay={item => guard(() => onLoanTabHomeRepay(item))}
        onAmount={item => guard(() => onLoanTabHomeRepayAmount(item))}
        onOutstandingRow={item => guard(() => onLoanTabHomeRepayOutstanding(item))}
        onHistory={() => guard(onLoanTabHomeLoanHistory)}
      />
    )
  }

  // The tab bar is positioned absolutely and follows the content, so that it lies on top of it.
  // Sheet and dialog are mounted in every state, loading and failure included, so their refs do
  // not depend on which content is shown.
  return (
    <View style={{ flex: 1, backgroundColor: groundOf(isDark) }}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <LoanTabHomeHeader
        navigation={navigation}
        appearance={appearance}
        topVMB={loan.data?.topVMB}
        topVMBDark={loan.data?.topVMBDark}
        showMore={memberId !== '' && !home.unlogged}
        onBack={() => RNBridge.pop(navigation)}
      />
      {content}
      <LoanTabBar selected={selectedTab} appearance={appearance} onSelect={setSelectedTab} />
      <LoanActionSheet ref={actionSheetRef} />
      <CreditAlertDialog ref={overHeaderAlertRef} />
      {home.showOnboarding ? (
        <OnboardingGuide
          light={home.onboardingLight}
          dark={home.onboardingDark}
          appearance={appearance}
          onClose={() => void home.markOnboardingDismissed()}
          onImageError={home.hideOnboardingOverlay}
        />
      ) : (
        alert
      )}
    </View>
  )
}
