/*
 * Puts the loan home together from data, theme, cards and alerts. Control runs in a chain: the
 * member's id selects the instance, the gate sets `ready`, `ready` starts the loading, and the
 * loaded figures fill the cards and enable the alerts. Presses go to action functions; some of
 * them also get a context with two refs, through which they reach the sheet and the dialog at the
 * end of the page. An error replaces the scrolled content, while sheet, dialog and alerts stay
 * mounted.
 */
import { getMemberId, type Navigation, useOnComeBack } from 'app/bridge'
import { Page } from 'app/components'
import { isFastClick, ok_str, unlessFastClick, usePageContainer } from 'app/utils'
import { useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { claimMultiLoan } from '../actions/borrow'
import { resolveHomeSource } from '../actions/model'
import { onProductPrimaryAction, toButton2, toIncrease, toKBLCard } from '../actions/products'
import { onOutstandingAccountRepayAction, onOutstandingAmountAction, onOutstandingRepayAction } from '../actions/repay'
import { trackKBLCardClick, trackProductButton2Click } from '../actions/tracking'
import { KingKongRow, LoanHomeAdSection, LoanNotifyBar, OutstandingCard, ProductCardList } from '../cards'
import { LoanHomeProvideBy } from '../components/LoanHomeProvideBy'
import { CreditAlertDialog, LoanActionSheet, type MessageHost } from '../credit'
import { CreditManagerProvider, CreditRouteSession } from '../credit/route'
import { useLoanBankEntryGate } from '../gate/useLoanBankEntryGate'
import { useLoanHomeAlerts } from './alerts/useLoanHomeAlerts'
import { LoanHomeErrorView } from './components/LoanHomeErrorView'
import { LoanHomeGuideCard } from './components/LoanHomeGuideCard'
import { LoanHomeNavRight } from './components/LoanHomeNavRight'
import { useLoanHomeTheme } from './theme'
import { useLoanHomeData } from './useLoanHomeData'

interface LoanHomeProps {
  navigation: Navigation
  /**
   * Where the home was opened from. It may be missing, so it is read through `resolveHomeSource`.
   */
  route: { params?: { Home_Source?: string } }
}

/** The member's loan products as cards, with what is owed above them. A visitor is invited to sign in. */
export default function LoanHome(props: LoanHomeProps) {
  // The function itself is passed, so React calls it for the first render only.
  const [memberId, setMemberId] = useState(getMemberId)
  // Catches a sign-in, a sign-out or a change of member made elsewhere. If the id is the same, the
  // state does not change and the home keeps its data.
  useOnComeBack(() => setMemberId(getMemberId()))
  // `key` remounts the home for another member. The partner bank's gate then checks again, and no data of the previous
  // member shows.
  return (
    <CreditManagerProvider>
      <HomeOfMember key={memberId} memberId={memberId} {...props} />
    </CreditManagerProvider>
  )
}

/**
 * All state and refs in here belong to one member, because another id mounts a new instance.
 */
function HomeOfMember({ navigation, route, memberId }: LoanHomeProps & { memberId: string }) {
  const { colors, theme: appearance } = useTheme()
  const { fixedButtonBottom } = usePageContainer()
  const actionSheetRef = useRef<MessageHost>(null)
  const overHeaderAlertRef = useRef<MessageHost>(null)
  const homeSource = resolveHomeSource(route)
  // The refs are handed over rather than their contents: these are still null during the first
  // render and are set once the sheet and the dialog have mounted.
  const context = { actionSheetRef, overHeaderAlertRef, isDarkMode: appearance === 'dark', homeSource }

  // An empty id stands for a visitor.
  const isLogin = memberId !== ''
  // The gate would send a visitor to the sign-in at once.
  const { ready } = useLoanBankEntryGate({ trigger: 'mount', enabled: isLogin })
  // For a visitor the gate is disabled and `ready` is true at once, so the hook also needs
  // `isLogin` to tell the two cases apart. For a member it stays disabled until the gate has let
  // them in.
  const { data, loading, error, isNetworkError, unlogged, refresh } = useLoanHomeData({ enabled: ready, isLogin })
  // `ready` alone would not do, as it is true for a visitor too.
  const { theme, kingkongItems, mainConfig } = useLoanHomeTheme(appearance, ready && isLogin)
  const products = data?.productContentInfo
  const alert = useLoanHomeAlerts({
    ...context,
    navigation,
    enabled: !!data,
    // Gets the products of the current render, which are undefined until the figures have arrived.
    onMultiLoanClaim: loanProduct => claimMultiLoan(navigation, loanProduct, products, context),
  })

  // Other screens bind sheets of their own.
  const bindSheet = () => CreditRouteSession.getInstance().bindActionSheetRef(actionSheetRef)
  // Covers the first display; the line below takes the binding back after another screen has held
  // it.
  useEffect(bindSheet, [])
  useOnComeBack(bindSheet)

  const ground = { backgroundColor: colors.colorBackgroundGray }
  return (
    <Page
      loading={loading}
      style={ground}
      title="Loan"
      navRight={<LoanHomeNavRight navigation={navigation} hasMenu={isLogin} />}
      navStyle={ground}
    >
      {error && <LoanHomeErrorView isNetworkError={isNetworkError} onRetry={() => void refresh()} />}
      {!error && (
        <ScrollView contentContainerStyle={{ paddingTop: 4, paddingBottom: fixedButtonBottom ?? 12 }}>
          {unlogged && <LoanHomeGuideCard appearance={appearance} />}
          {data && (
            <>
              <LoanNotifyBar info={data.notifyInfo} appearance={appearance} />
              <LoanHomeAdSection position="top" ids={data} />
              {data.outstandingContentInfo && (
                <OutstandingCard
                  info={data.outstandingContentInfo}
                  theme={theme}
                  onRepay={unlessFastClick(info => onOutstandingRepayAction(navigation, info))}
                  onAmountPress={unlessFastClick(info => onOutstandingAmountAction(navigation, info))}
                  onAccountPress={unlessFastClick(account => onOutstandingAccountRepayAction(navigation, account))}
                />
              )}
              <ProductCardList
                items={products}
                theme={theme}
                appearance={appearance}
                homeSource={homeSource}
                onPress={(item, kind) => {
                  // Checked by hand, since this callback passes on two arguments, the item and the
                  // kind of press. The guard comes first, so an ignored press starts no action.
                  if (!isFastClick()) onProductPrimaryAction(navigation, item, kind, context, homeSource)
                }}
                onButton2Press={unlessFastClick(item => {
                  // Runs inside the guard, so a double tap is tracked once, and before the action
                  // that may leave the page.
                  trackProductButton2Click(item)
                  toButton2(item)
                })}
                onKBLCardPress={unlessFastClick(item => {
                  trackKBLCardClick(item)
                  toKBLCard(item)
                })}
                onIncreasePress={unlessFastClick(toIncrease)}
              />
              <KingKongRow items={kingkongItems} theme={theme} appearance={appearance} products={products} />
              <LoanHomeAdSection position="bottom" ids={data} />
            </>
          )}
          {!loading && (
            <LoanHomeProvideBy
              logoLight={ok_str(mainConfig, 'logo')}
              logoDark={ok_str(mainConfig, 'logoDark')}
              appearance={appearance}
            />
          )}
        </ScrollView>
      )}
      <LoanActionSheet ref={actionSheetRef} />
      <CreditAlertDialog ref={overHeaderAlertRef} />
      {alert}
    </Page>
  )
}
