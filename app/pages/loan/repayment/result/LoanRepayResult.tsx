/*
 * Shows how a repayment has ended and picks what to offer next. The order's status comes from one
 * hook and decides the picture, the texts and the button. A success also starts the reading of the
 * e-mail guide and, for certain account types, of the accounts. What those return selects between
 * the remaining debt, a card for a further loan and an offer to borrow, and it puts the two
 * dialogs in sequence.
 */
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { LoadFailed, ResultPicture } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, Text } from 'design-kit'
import { useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { isRnResultGuideReady, parseMultiLoanInfo } from '../../shared/multiLoan'
import { Heading } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { DailyRepaymentSuccessExtras } from './components/DailyRepaymentSuccessExtras'
import { EmailGuideAddPopDialog, InstallOpenDialog } from './components/dialogs'
import {
  MultiLoanRepayGuideCard,
  openBorrowing,
  RepayResultBorrowView,
  RepayResultBottomTipView,
} from './components/offers'
import { RepayResultOutstandingView } from './components/RepayResultOutstandingView'
import { queryLoadEmailGuideAddPopOnce } from './emailGuide'
import { useRepaymentResult, useResultOffers } from './useRepaymentResult'

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN } = ACCOUNT_TYPE
/**
 * Typed as plain numbers so that `includes` accepts any account type, not just these three.
 */
const WITH_OFFERS: number[] = [CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN]

interface LoanRepayResultProps {
  navigation: Navigation
  route: { params?: { orderNo?: string; accountType?: number | string; loanProduct?: string } }
}

/** How a repayment has ended, and what comes next. The host opens it after its checkout. */
export default function LoanRepayResult({ navigation, route }: LoanRepayResultProps) {
  const { orderData, accountType, statusData, goBackToLoanHome, isLeaving } = useRepaymentResult()
  const hasSucceeded = statusData.pic === 'success'
  // Nothing is asked for while the order is pending or has failed, nor for an account type outside
  // the list, such as a phone's.
  const { load, accounts, installOpen } = useResultOffers(
    accountType,
    hasSucceeded && WITH_OFFERS.includes(accountType),
  )
  // Stays undefined until the answer is known, which is not the same as an answer without a
  // pop-up. The install dialog at the end waits for that difference, so that it does not open just
  // before the e-mail one.
  const { data: emailGuide } = useLoad(queryLoadEmailGuideAddPopOnce, { enabled: hasSucceeded })
  const [isEmailGuideClosed, setIsEmailGuideClosed] = useState(false)

  // Used by the header, the button and the back key; a quick second tap stops at the first
  // operand.
  const leave = () => void (isFastClick() || goBackToLoanHome())
  useBackHandler(navigation, leave)

  const isBusiness = accountType === BUSINESS_LOAN
  // Before the accounts have loaded all three are undefined, and the optional chains below cope
  // with that.
  const { cash, installment, business } = accounts ?? {}
  const multiLoan = parseMultiLoanInfo(installment?.multiLoanInfo)
  // Mixes amounts with a number of entries, since only zero or not matters. A cash debt of 0, an
  // empty list and no business account give false; a list of two entries gives true.
  const stillOwes = [
    cash?.currentCashLoanBill?.outstandingAmount,
    installment?.currentRepaymentDetail?.loanAreasDetailList?.length,
    business?.currentRepaymentDetail?.cashRepaymentInfo?.outstandingAmount,
  ].some(Boolean)
  const borrowInstallment = () => void (isFastClick() || openBorrowing(INSTALLMENT_LOAN))

  // The order of the cases matters. A multi-loan guide that is ready takes the place of the borrow
  // offer even if something is still owed. Otherwise the offer needs loaded accounts with no debt:
  // without the check on `accounts`, `stillOwes` would be false during loading and the offer would
  // appear too early.
  return (
    <RepayPage
      title="Repayment Result"
      onBack={leave}
      footer={
        <LoanButton title={statusData.btnText} loading={isLeaving} useThemePrimary={isBusiness} onPress={leave} />
      }
    >
      <Box alignItems="center" gap="spacingX4" paddingVertical="spacingX10">
        <ResultPicture name={statusData.pic === 'failure' ? 'fail' : statusData.pic} size={64} />
        <Heading size={20}>{statusData.title}</Heading>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {statusData.desc}
        </Text>
      </Box>
      {hasSucceeded && <DailyRepaymentSuccessExtras orderData={orderData} />}
      {/* A missing debt must not pass for one that is repaid. */}
      {load.hasFailed && <LoadFailed onRetry={load.reload} style={{ marginTop: 0 }} />}
      {accounts && (
        <RepayResultOutstandingView
          reference={route.params?.orderNo}
          accountType={accountType}
          cashDataInfo={cash}
          installDataInfo={installment}
          businessDataInfo={business}
        />
      )}
      {multiLoan && isRnResultGuideReady(multiLoan) ? (
        <MultiLoanRepayGuideCard
          info={{ ...multiLoan, ctaText: multiLoan.ctaText || 'Borrow' }}
          onPress={borrowInstallment}
        />
      ) : (
        accounts &&
        !stillOwes && (
          <RepayResultBorrowView
            accountType={accountType}
            mainPageData={cash}
            installmentPageData={installment}
            businessLoanPageData={business}
          />
        )
      )}
      {/* After a success it is under the title. */}
      {statusData.pic === 'pending' && <RepayResultBottomTipView useGreenIcon={!isBusiness} />}
      <EmailGuideAddPopDialog
        visible={!isEmailGuideClosed}
        content={emailGuide}
        isBusinessLoan={isBusiness}
        onClose={() => setIsEmailGuideClosed(true)}
      />
      {/* One dialog at a time. */}
      {emailGuide !== undefined && (!emailGuide || isEmailGuideClosed) && (
        <InstallOpenDialog {...installOpen} onBorrow={() => openBorrowing(INSTALLMENT_LOAN)} />
      )}
    </RepayPage>
  )
}
