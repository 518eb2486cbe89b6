/*
 * Shows the costs and terms of a single loan, found by loanNo or else by applyId. The route's ids
 * drive one request, whose reply feeds costsOf for the sums and the agreement helpers for the
 * policy entry. Figures are worked out on each render, even before a loan is there, so costsOf has
 * to cope with an empty one; the cards themselves wait for it. The stamp duty mark opens a dialog
 * that is mounted outside those cards and driven through a ref.
 */
import type { Navigation } from 'app/bridge'
import { Card, LoadFailed } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { amountFmt, formatLocalTime, getAmountWithCurrency, numberFont } from 'app/utils'
import { IconFont, palette, px, Text } from 'design-kit'
import { useRef } from 'react'
import { type EarlyDeductResultInfo, type LoanDetail, loanAmountDetail } from '../../api/recordsService'
import { type LoanInfo, LoanInfoDialog } from '../../components/LoanInfoDialog'
import type { DialogControls } from '../../components/useDialog'
import { percentText } from '../../shared/amounts'
import { getEarlyPayOptionByEarlyDeductType, getLoanAgreementNameByEarlyPayOption, onPressPolicy } from '../agreements'
import { EarlyDeductResultCard, LoanFigureRow, TallEntry } from '../components/cards'
import { GreyBorrowPage } from '../components/GreyBorrowPage'

interface Props {
  navigation: Navigation
  route: {
    params?: {
      loanNo?: string
      applyId?: string
      billId?: number | string
      /**
       * Wins over the same field of the loaded loan when the caller passes it.
       */
      earlyDeductResultInfo?: EarlyDeductResultInfo
    }
  }
}

/**
 * Adds paid and unpaid parts, so that each figure covers the whole loan and not just what is still
 * owed. A missing part counts as 0. With loanAmount 100000, interest 2000 paid and 3000 unpaid, a
 * service fee of 1000 and a discount of 500, interest is 5000 and total is 100000 + 5000 + 1000 +
 * 0 - 500 = 105500.
 */
function costsOf(loan: LoanDetail) {
  const { paidInterest = 0, unpaidInterest = 0, paidServiceFee = 0, unpaidServiceFee = 0 } = loan
  const { paidPenalty = 0, unpaidPenalty = 0, discountInterestSum: discount = 0, loanAmount = 0 } = loan
  const interest = paidInterest + unpaidInterest
  const serviceFee = paidServiceFee + unpaidServiceFee
  const penalty = paidPenalty + unpaidPenalty
  return { interest, serviceFee, penalty, discount, total: loanAmount + interest + serviceFee + penalty - discount }
}

/**
 * A date that formats to nothing shows as a dash; if both ends do so, the loan period reads "- -
 * -".
 */
const day = (time?: number) => formatLocalTime(time, 'MMM DD, YYYY') || '-'

/** What one loan costs, and on what terms it was taken. */
export default function LoanAmountDetails({ navigation, route: { params = {} } }: Props) {
  const { loanNo, applyId } = params
  const infoDialog = useRef<DialogControls<LoanInfo>>(null)
  // loanNo takes precedence, and applyId is sent only without it. Both are in the key because
  // either can decide what is requested.
  const detail = useLoad(() => loanAmountDetail(loanNo ? { loanNo } : { applyId }).then(dataOf), {
    key: [loanNo, applyId],
    keepsFresh: true,
  })
  const loan = detail.data
  const { managementFee = 0, stampDuty = 0, stampDutyText } = loan ?? {}
  const { interest, serviceFee, penalty, discount, total } = costsOf(loan ?? {})
  const option = getEarlyPayOptionByEarlyDeductType(loan?.earlyDeductType)

  // False without an explanation text, so the row then has no mark to press.
  const stampDutyMark = !!stampDutyText && (
    <IconFont
      name="information"
      size={px(14)}
      color={palette.grey}
      accessibilityLabel="About stamp duties"
      onPress={() => infoDialog.current?.show({ title: 'Regarding stamp duties', content: stampDutyText })}
    />
  )

  // Interest is listed even at 0, while service fee, penalty and discount need an amount above 0.
  // The total is left out when loanAmount is missing or 0, as it would then consist of fees alone.
  return (
    <GreyBorrowPage useScroll title="Loan Details" loading={detail.isLoading}>
      {detail.hasFailed && <LoadFailed onRetry={detail.reload} />}
      {loan && (
        <>
          <Card gap="spacingX6" marginTop="spacingX6">
            <Text variant="fontT2" color="colorTextNormal" textAlign="center">
              Loan Amount{'\n'}
              <Text color="colorTextMain" style={numberFont(px(32))}>
                {amountFmt(loan.loanAmount) || '-'}
              </Text>
            </Text>
            <LoanFigureRow label="Interest" value={getAmountWithCurrency(interest)} />
            {serviceFee > 0 && <LoanFigureRow label="Service Fee" value={getAmountWithCurrency(serviceFee)} />}
            {penalty > 0 && <LoanFigureRow label="Late Management Fee" value={getAmountWithCurrency(penalty)} />}
            {discount > 0 && <LoanFigureRow label="Discount" value={`- ${getAmountWithCurrency(discount)}`} />}
            {!!loan.loanAmount && <LoanFigureRow label="Total Repayment" value={getAmountWithCurrency(total)} />}
          </Card>
          <Card gap="spacingX6" marginTop="spacingX6">
            <LoanFigureRow label="Receiving Account" value={loan.loanAccount ?? 'Kovalo'} />
            {managementFee > 0 && <LoanFigureRow label="Management Fee" value={getAmountWithCurrency(managementFee)} />}
            {stampDuty > 0 && (
              <LoanFigureRow label="Stamp Duties" mark={stampDutyMark} value={getAmountWithCurrency(stampDuty)} />
            )}
            <LoanFigureRow label="Loan Period" value={`${day(loan.loanStartDate)} - ${day(loan.loanEndDate)}`} />
            {!!loan.loanDays && <LoanFigureRow label="Duration" value={`${loan.loanDays} Days`} />}
            {!!loan.interestRatio && <LoanFigureRow label="Daily Interest" value={percentText(loan.interestRatio)} />}
          </Card>
          <EarlyDeductResultCard info={params.earlyDeductResultInfo ?? loan.earlyDeductResultInfo} />
          <Card gap="spacingX6" marginTop="spacingX6" marginBottom="spacingX6">
            <TallEntry
              title={getLoanAgreementNameByEarlyPayOption(option)}
              onPress={() => onPressPolicy(navigation, { loanNo, ...loan }, option)}
            />
          </Card>
        </>
      )}
      <LoanInfoDialog ref={infoDialog} />
    </GreyBorrowPage>
  )
}
