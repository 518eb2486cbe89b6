/*
 * Loads one repayment by card and payment id and shows its amount, status, time and numbers. The
 * loaded record also decides where the two exits go: viewLoan picks a loan screen from the term
 * count and account type, and jumpToCustomerService hands the order to the chat page. Both exits
 * are drawn only once data is there.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card, Figure } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { dateFmt, getAmountWithCurrency, isFastClick } from 'app/utils'
import dayjs from 'dayjs'
import { Box, Flex, IconFont, px, Separator, Text } from 'design-kit'
import { Pressable } from 'react-native'
import { repaymentDetail } from '../../api/recordsService'
import { useLoanAccent } from '../../components/LoanButton'
import { Entry } from '../../components/parts'
import { Line, Note } from '../components/parts'
import { RepayPage } from '../components/RepayPage'

/**
 * Every field is optional, so the screen supplies a fallback for each value it prints except the
 * status text.
 */
interface Repayment {
  loanNo?: string
  billId?: number | string
  largeLoanTerm?: number
  accountType?: number
  postpayOrder?: { amount?: number; reference?: string; bizDesc?: string; updateTime?: number }
}

interface RepaymentDetailsProps {
  navigation: Navigation
  /** `orderNo` is the payment's id. */
  route: { params?: { orderNo?: string; orderType?: string; cardNo?: string; accountType?: number | string } }
}

/** One past repayment, with the ways to its loan and to customer service. */
export default function RepaymentDetails({ navigation, route }: RepaymentDetailsProps) {
  const { orderNo: payId, cardNo } = route.params ?? {}
  // The route may carry a number or a string: "2" becomes 2. A missing value gives NaN, and NaN,
  // like 0, becomes undefined here.
  const asked = Number(route.params?.accountType) || undefined
  const accent = useLoanAccent()
  // The key ties the loaded record to its card and payment, so a change of either id loads again.
  const load = useLoad(() => repaymentDetail<Repayment>({ cardNo, payId }, { accountType: asked }).then(dataOf), {
    key: [cardNo, payId],
  })
  // The defaults let the lines below run before the record arrives. The account type from the
  // route is used only when the record has none.
  const { loanNo, billId, largeLoanTerm = 0, accountType = asked, postpayOrder: order = {} } = load.data ?? {}

  // The term count is tested first, so a MOBILE_INSTALLMENT loan with 6 terms opens LoanOverview;
  // only one with at most 1 term reaches its own screen. LoanOverview is found by loanNo and
  // account type, the other two by billId and loanNo.
  function viewLoan() {
    if (largeLoanTerm > 1) navigation.navigate('LoanOverview', { loanNo: loanNo ?? '', accountType })
    else if (accountType === ACCOUNT_TYPE.MOBILE_INSTALLMENT) {
      navigation.navigate('MobileInstallmentLoanAmountDetails', { billId, loanNo })
    } else navigation.navigate('LoanAmountDetails', { billId, loanNo })
  }

  // Without an update time the chat gets the start of today in milliseconds, so the time field is
  // always filled.
  const jumpToCustomerService = () =>
    RNBridge.navigateToPage('/main/echat', {
      extra_type: 'mintapporder',
      orderData: {
        time: order.updateTime || dayjs().startOf('day').valueOf(),
        amount: order.amount,
        orderNumber: order.reference,
        orderStatusDesc: order.bizDesc,
        transTypeDesc: 'cash',
      },
    })

  // Waits for data because the chat message is built from the order.
  const footer = load.data && (
    <Pressable accessibilityRole="button" onPress={() => isFastClick() || jumpToCustomerService()}>
      <Flex justifyContent="center" gap="spacingX3" height={px(32)}>
        <IconFont name="service" size={px(18)} color={accent} />
        <Text variant="fontT3" style={{ color: accent }}>
          Customer Service
        </Text>
      </Flex>
    </Pressable>
  )
  // The amount is compared with undefined, not tested for truth, so a repayment of 0 is still
  // formatted as money instead of turning into a dash. The order and loan numbers use ||, so an
  // empty string does show the dash.
  return (
    <RepayPage title="Repayment Details" load={load} footer={footer}>
      {load.data && (
        <>
          <Card
            height={px(214)}
            alignItems="center"
            justifyContent="center"
            gap="spacingX4"
            style={{ backgroundColor: accent }}
          >
            <IconFont name="LoanFill" size={px(36)} color="#FFFFFF" />
            <Text variant="fontT3" color="iconWhite">
              Loan Repayment
            </Text>
            <Figure size={30} color="iconWhite">
              {order.amount === undefined ? '-' : getAmountWithCurrency(order.amount)}
            </Figure>
            <Note color="iconWhite">{order.bizDesc}</Note>
          </Card>
          <Card gap="spacingX6">
            <Box gap="spacingX4">
              <Line title="Repayment Time" value={dateFmt(order.updateTime) || '-'} />
              <Line title="Order Number" value={order.reference || '-'} />
              <Line title="Loan Number" value={loanNo || '-'} />
            </Box>
            <Separator thin />
            <Entry title="View Loan" onPress={viewLoan} />
          </Card>
        </>
      )}
    </RepayPage>
  )
}
