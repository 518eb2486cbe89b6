import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { Card, Figure, LoadFailed } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { dataOr, useLoad } from 'app/request'
import { formatLocalTime, getAmountWithCurrency, isFastClick } from 'app/utils'
import { Box, Button, Flex, useTheme } from 'design-kit'
import { repaymentDetail } from '../../../api/recordsService'
import { useLoanAccent } from '../../../components/LoanButton'
import { accountTypeToLoanProduct } from '../../../shared/products'
import { trackLoanClick, trackLoanView } from '../../../shared/tracking'
import type { BusinessAccount, CashAccount, InstallmentAccount } from '../../accounts'
import { Heading, Note } from '../../components/parts'
import { DueLine } from '../../paymentLink/FamilyFriendShare'
import { billOf } from '../model'

interface RepayResultOutstandingViewProps {
  /** The repayment's order number. */
  reference?: string
  accountType: number
  cashDataInfo?: CashAccount
  installDataInfo?: InstallmentAccount
  businessDataInfo?: BusinessAccount
}

/** The remaining debt on the loan that was repaid. */
export function RepayResultOutstandingView(props: RepayResultOutstandingViewProps) {
  const { reference, accountType, cashDataInfo: cash, installDataInfo: installment, businessDataInfo: business } = props
  const navigation = useNavigation<Navigation>()
  const { colors } = useTheme()
  const accent = useLoanAccent(accountType === ACCOUNT_TYPE.BUSINESS_LOAN)
  const cards: Record<number, string | undefined> = {
    [ACCOUNT_TYPE.CASH_LOAN]: cash?.cardNo,
    [ACCOUNT_TYPE.INSTALLMENT_LOAN]: installment?.cardNo,
    [ACCOUNT_TYPE.BUSINESS_LOAN]: business?.cardNo,
  }
  const cardNo = cards[accountType]
  const about = { accountType, hideErrorToast: true }
  const repayment = useLoad(() => repaymentDetail({ cardNo, reference }, about).then(dataOr({})), {
    key: cardNo,
    enabled: !!cardNo && !!reference,
    onData: () => trackLoanView('RepayResultOutstandingRepay_Show', { accountType }),
  })
  const {
    outstandingAmount = 0,
    currentCleared,
    repaymentDate,
    billId,
  } = billOf(accountType, { cash, installment, business }, repayment.data?.loanNo)
  // If there are several loans, this names the repaid one.
  if (accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN && repayment.hasFailed) {
    return <LoadFailed onRetry={repayment.reload} style={{ marginTop: 0 }} />
  }
  if (outstandingAmount <= 0) return null

  function toRepayHome() {
    if (!billId || isFastClick()) return
    trackLoanClick('RepayResultOutstandingRepay_Click', { accountType })
    navigation.navigate('LoanRepayHome', {
      repayAllFlag: false,
      billId,
      loanProduct: accountTypeToLoanProduct(accountType),
    })
  }

  return (
    <Box gap="spacingX4">
      {!currentCleared && <Heading>Your current repayment is not cleared</Heading>}
      <Card gap="spacingX6">
        <Flex justifyContent="space-between" alignItems={currentCleared ? 'flex-start' : 'center'}>
          <Box gap="spacingX2">
            <Note>{currentCleared ? 'Next repayment' : 'Current Outstanding'}</Note>
            <Figure>{getAmountWithCurrency(outstandingAmount)}</Figure>
          </Box>
          {currentCleared ? (
            <DueLine
              color={accent}
              text={repaymentDate ? `Due Date ${formatLocalTime(repaymentDate, 'MMM DD')}` : ''}
            />
          ) : (
            <Button
              size="small"
              title="Repay"
              style={{
                alignSelf: 'center',
                borderWidth: 1,
                borderColor: accent,
                backgroundColor: colors.colorBackgroundWhite,
              }}
              textStyle={{ color: accent }}
              onPress={toRepayHome}
            />
          )}
        </Flex>
      </Card>
    </Box>
  )
}
