/*
 * Shows how a repayment ended and leads the user back to where it began. The order's status
 * selects one of three outcomes, which supply title, description and picture. Confirm and both
 * ways of going back share `goToOrigin`, which reads the origin stored by the repayment page,
 * leaves, and then clears it.
 */
import RNBridge, { type Navigation, resetTo } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { sendNotifyByKey } from 'app/bridge/commands'
import { ResultPicture } from 'app/components'
import { REPAYMENT_STATUS_ENUM } from 'app/constants'
import { readText, writeText } from 'app/platform/storage'
import { useOneAtATime, usePause } from 'app/utils'
import { Box, isIOS, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { Heading, RepayPage, useRepaymentOrderDetail } from '../../repayment'
import { trackLoanClick, trackLoanView } from '../../shared/tracking'
import { ORIGIN, ORIGIN_KEY } from '../constants'

const { REPAYMENT_SUCCESS, FAILED } = REPAYMENT_STATUS_ENUM

const OUTCOMES = {
  paid: {
    title: 'Successfully',
    description: 'Please use VeltoPay for payments and make timely repayments to increase your credit limit.',
    picture: 'success',
  },
  failed: {
    title: 'Repayment Failed',
    description: 'Your repayment request failed. Please try again later',
    picture: 'fail',
  },
  running: {
    title: 'Processing',
    description: 'Your repayment request is being processed, \nPlease check again later.',
    picture: 'pending',
  },
} as const

/** How long the host may take to show the next page, in ms. The key is cleared by then: a second tap would lead elsewhere. */
const HOST_LEAVES = 1000

function useKovaloCardRepaymentResult() {
  // Asks the host to refresh its loan home when the order has been fetched; a failure of that
  // request is ignored.
  const { orderData, goBackToLoanHome } = useRepaymentOrderDetail({
    onOrderFetched: () => void RNBridge.nativeBridge(sendNotifyByKey('refreshLoanHome')).catch(() => {}),
  })
  const status = Number(orderData.status)
  // A missing status becomes NaN, matches neither constant and shows "Processing", as does any
  // other status.
  const statusData = OUTCOMES[status === REPAYMENT_SUCCESS ? 'paid' : status === FAILED ? 'failed' : 'running']
  return { orderData, statusData, goBackToLoanHome }
}

interface KovaloCardRepaymentResultProps {
  navigation: Navigation
  route: { params?: { orderNo?: string } }
}

/** The host opens it after its checkout. It follows the order, and leads back to where the repayment began. */
export default function KovaloCardRepaymentResult({ navigation }: KovaloCardRepaymentResultProps) {
  const { statusData, goBackToLoanHome } = useKovaloCardRepaymentResult()
  const { run } = useOneAtATime()
  const pause = usePause()
  // Comparing by identity works because `statusData` is itself one of the `OUTCOMES` objects.
  const isPaid = statusData === OUTCOMES.paid

  // Depends on `isPaid`, so further fetches of a paid order do not report the view again.
  useEffect(() => {
    if (isPaid) trackLoanView('VeltoPay_RepayResult_View')
  }, [isPaid])

  async function goToOrigin() {
    const origin = await readText(ORIGIN_KEY)
    // The stored value is text, written with `String`, and must equal an `ORIGIN` member. An empty
    // or unknown one leads to the loan home.
    if (origin === ORIGIN.HOST_CARD_PAGE) {
      // The host takes a notification on iOS and a command object elsewhere.
      const command = isIOS() ? sendNotifyByKey('backToKovaloCard') : { group: 'kovaloCard', id: 'backToHome' }
      RNBridge.nativeBridge(command).catch(() => {})
    } else if (origin === ORIGIN.DEBIT_CARD_HOME) resetTo(navigation, 'ATMCardHome')
    else await goBackToLoanHome()
    // Cleared after the choice is made, so the next result page does not inherit this origin.
    await writeText(ORIGIN_KEY, '')
    // Keeps `run` busy while the host changes pages, which holds back a second tap.
    await pause(HOST_LEAVES)
  }
  // Serves the page's back button and the system's; `confirm` goes the same way but tracks a paid
  // order first.
  const leave = () => void run(goToOrigin)
  const confirm = () =>
    void run(() => {
      if (isPaid) trackLoanClick('VEltoPay_RepayResult_Confirm_Click')
      return goToOrigin()
    })
  useBackHandler(navigation, leave)

  return (
    <RepayPage title="" hasGreyBar onBack={leave}>
      <Box alignItems="center" gap="spacingX6" paddingHorizontal="spacingX8" paddingVertical="spacingX16">
        <ResultPicture name={statusData.picture} />
        <Heading size={18}>{statusData.title}</Heading>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {statusData.description}
        </Text>
      </Box>
      <LoanButton title="Confirm" style={{ height: px(48), borderRadius: px(12) }} onPress={confirm} />
    </RepayPage>
  )
}
