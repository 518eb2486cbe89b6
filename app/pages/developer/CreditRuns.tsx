/*
 * A developer page that starts credit applications from a fixed list of types. A press builds a
 * CreditInfo from its entry, gives it the refs of the sheet and the alert drawn on this page, and
 * hands it to startCreditFrom. When the steps succeed, the callback clears the shared data and
 * opens the result page from the last step.
 */
import type { Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components'
import { LOAN_PRODUCT } from 'app/constants'
import { CreditType } from 'app/pages/loan/constants'
import {
  CreditAlertDialog,
  CreditInfo,
  CreditManager,
  LoanActionSheet,
  type MessageHost,
  startCreditFrom,
} from 'app/pages/loan/credit'
import { CreditManagerProvider, CreditRouteSession } from 'app/pages/loan/credit/route'
import { Box, Button, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { ScrollView } from 'react-native'

/** The test environment has declined it. */
const DECLINED_APPLICATION = 'CA2606110017'

/**
 * The titles are also the React keys of the buttons, so they must differ. Only the declined
 * application brings an applyId; the other entries start without one.
 */
const RUNS = [
  { title: 'Open an Account', type: CreditType.OpenAccount, loanProduct: LOAN_PRODUCT.CASH_LOAN },
  { title: 'Raise the Limit', type: CreditType.RaiseAmount, loanProduct: LOAN_PRODUCT.CASH_LOAN },
  {
    title: 'Resubmit a Declined Application',
    type: CreditType.Review,
    loanProduct: LOAN_PRODUCT.CASH_LOAN,
    applyId: DECLINED_APPLICATION,
  },
  { title: 'Prepare a Withdrawal', type: CreditType.LoanWithdraw, loanProduct: LOAN_PRODUCT.LOAN_WITHDRAW },
  { title: 'Join a Debit', type: CreditType.JoinDeBit, loanProduct: LOAN_PRODUCT.CASH_LOAN },
]

/**
 * Starts a credit application of each type, to be walked from here to its result. A route that the host walks starts
 * here with the notice "NoticeCreditRouteStart".
 */
export default function CreditRuns({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  // Both refs are filled when the sheet and the alert at the end of this page mount, which is
  // before a button can be pressed. Removing either component would leave its ref null.
  const actionSheetRef = useRef<MessageHost>(null)
  const overHeaderAlertRef = useRef<MessageHost>(null)

  // Receives an entry without its title. The type adds an optional applyId because most entries
  // lack it.
  const start = ({ type, loanProduct, applyId }: Omit<(typeof RUNS)[number], 'title'> & { applyId?: string }) => {
    // A new object for each press, so no run takes over the info of the one before. The arguments
    // go by position, with applyId last.
    const info = new CreditInfo(type, loanProduct, 2, 'OTHER', actionSheetRef, false, applyId)
    // Not an argument of the constructor, so it has to be set before startCreditFrom receives the
    // info.
    info.overHeaderAlertRef = overHeaderAlertRef
    startCreditFrom(navigation, info, {
      // The steps are done; what follows is the caller's.
      onSuccess(creditApplyId) {
        // Read before clearData, so that clearing cannot change which navigation is used. It
        // belongs to the session of the steps, not to this page.
        const lastStep = CreditRouteSession.getInstance().getNavigation()
        CreditManager.getInstance().clearData()
        // Without a navigation in the session, the data is still cleared but no result page opens.
        lastStep?.navigate('LoanCreditResult', { loanProduct, creditApplyId })
      },
    })
  }

  // The sheet and the alert stand beside the scrolling list, not in it, so they do not scroll away
  // with the buttons.
  return (
    <CreditManagerProvider>
      <Box flex={1} backgroundColor="colorBackgroundWhite">
        <NavigatorBar title="Credit Runs" navigation={navigation} theme={theme === 'dark' ? 'light' : 'dark'} />
        <ScrollView contentContainerStyle={{ padding: px(16), gap: px(16) }}>
          <Text variant="fontT3" color="colorTextNormal">
            Each button starts a credit application of one type: the consent, the steps, and what comes at their end.
          </Text>
          {RUNS.map(({ title, ...run }) => (
            <Button key={title} block title={title} onPress={() => start(run)} />
          ))}
        </ScrollView>
        <LoanActionSheet ref={actionSheetRef} />
        <CreditAlertDialog ref={overHeaderAlertRef} />
      </Box>
    </CreditManagerProvider>
  )
}
