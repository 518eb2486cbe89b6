/*
 * Draws the page of one loan as a set of cards inside `RepayPage`, from the record that
 * `useStatement` loads. The raw record decides which parts show, while `calcData` holds most of
 * the texts in the form in which they are printed. Whether the loan is still owed is worked out
 * once and drives both the footer and the top of the first card, so the two can't disagree. The
 * footer's button hands the loan to `LoanRepayHome` with the flag for repaying everything set.
 */
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { ACCOUNT_TYPE, LOAN_PRODUCT, LOAN_TYPE } from 'app/constants'
import { formatLocalTime } from 'app/utils'
import { Flex, IconFont, px, Separator, useTheme } from 'design-kit'
import type { LoanDetail } from '../../api/recordsService'
import { LoanButton } from '../../components/LoanButton'
import { useWaiverInfo } from '../../waiver'
import { Heading, Item } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { LimitedOffer, OwedAmount, useWaiverGround, WaiverBillHero } from '../components/waiver'
import { termStateOf } from '../model'
import { Statement } from './components/Statement'
import { useStatement } from './useStatement'

interface LoanOverviewProps {
  navigation: Navigation
  route: {
    params?: {
      loanNo?: string
      applyId?: string
      billId?: number | string
      loanProduct?: string
      accountType?: number | string
    }
  }
}

/** One loan as a whole: what it costs, its terms, and the way to repay all of it. */
export default function LoanOverview({ navigation, route }: LoanOverviewProps) {
  const { colors } = useTheme()
  // `data` is an empty object until a record has arrived, so its fields can be read at once.
  // `load.data` is what tells whether there is a loan to show.
  const { data, calcData, load } = useStatement()
  const { waiverInfo } = useWaiverInfo(data)
  const ground = useWaiverGround(waiverInfo)
  const { unpaidAmount, repaymentPlanList: terms = [], stampDutyText } = data
  // `every` is true for an empty list, so without the check of the length a loan that came without
  // terms would read as paid.
  const isPaid = terms.length > 0 && terms.every(term => termStateOf(term) === 'paid')
  // A known amount outweighs the terms: 0 counts as repaid even if a term is not marked as paid.
  // The terms decide when the amount is missing, and a loan with neither counts as unpaid.
  const isUnpaid = unpaidAmount === undefined ? !isPaid : unpaidAmount > 0
  // A waiver keeps the loan open even at an unpaid amount of 0, so that the member can still reach
  // the button that uses it.
  const isOwed = !!load.data && (isUnpaid || !!waiverInfo)

  // The loan number of the route comes before the loaded one, and `||` also passes over an empty
  // one. The account type goes the other way round: the loaded one comes first.
  const onSettle = () =>
    navigation.navigate('LoanRepayHome', {
      billId: String(route.params?.billId ?? ''),
      loanNo: route.params?.loanNo || data.loanNo || '',
      loanProduct: data.accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN ? LOAN_PRODUCT.INSTALLMENT_LOAN : null,
      accountType: data.accountType ?? route.params?.accountType,
      repayAllFlag: true,
    })

  const footer = isOwed && (
    <>
      <LimitedOffer waiver={waiverInfo} />
      <LoanButton title={waiverInfo?.ctaText || 'Repay More'} onPress={onSettle} />
    </>
  )
  return (
    <RepayPage title="Loan Overview" load={load} linearGradient={ground} footer={footer}>
      {waiverInfo && <WaiverBillHero waiver={waiverInfo} />}
      {load.data && (
        <>
          <Card gap="spacingX6">
            {isOwed && <OwedAmount label="Still to repay" amount={unpaidAmount} waiver={waiverInfo} />}
            {!isOwed && (
              <Flex justifyContent="center" gap="spacingX3" paddingVertical="spacingX4">
                <IconFont name="checkCircleFilled" size={px(28)} color={colors.colorSuccess} />
                <Heading size={20}>Paid Off</Heading>
              </Flex>
            )}
            <Separator thin />
            <Item title="Loan Amount" value={calcData.loanAmount} />
            <Item title="Interest" value={calcData.interest} />
            <Item title="Service Fee" value={calcData.serviceFee} />
            <Item title="Late Management Fee" value={calcData.penalty} />
            {!!data.discountInterestSum && <Item title="Coupon" value={calcData.coupon} />}
            <Item title="Total" value={calcData.total} valueStyle={{ fontWeight: '600' }} />
          </Card>
          <ExtensionInformation data={data} />
          {terms.length > 0 && (
            <Card gap="spacingX6">
              <Heading>Statement</Heading>
              <Statement list={terms} totalTerm={data.totalTerm ?? terms.length} />
            </Card>
          )}
          <Card gap="spacingX6">
            <Heading>Loan Details</Heading>
            <Item title="Receiving Account" value={calcData.receivingAccount} />
            <Item title="Loan Period" value={calcData.startAndEndTime} />
            <Item title="Loan Days" value={calcData.loanDays} />
            <Item title="Daily Interest Rate" value={calcData.dailyInterestFee} />
            {calcData.showManagementFee && <Item title="Management Fee" value={calcData.managementFee} />}
            {calcData.showStampDuty && (
              <Item
                title="Stamp Duty"
                value={calcData.stampDuty}
                hasDialog={!!stampDutyText}
                dialogConfig={{ title: 'Regarding stamp duties', desc: [stampDutyText ?? ''] }}
              />
            )}
          </Card>
        </>
      )}
    </RepayPage>
  )
}

/**
 * Gives `false` for other types of loan, which renders nothing, so the page can place it without a
 * condition.
 */
export const ExtensionInformation = ({ data }: { data: LoanDetail }) =>
  data.loanType === LOAN_TYPE.Extension && (
    <Card gap="spacingX6">
      <Heading>Extension Information</Heading>
      <Item title="Extension Amount" value="Kovalo Balance" />
      <Item title="Extension Repayment Date" value={formatLocalTime(data.extensionRepaymentDate, 'MMM DD,YYYY')} />
    </Card>
  )
