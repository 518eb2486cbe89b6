import { useRoute } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { Separator } from 'design-kit'
import { useRef } from 'react'
import { type LoanInfo, LoanInfoDialog } from '../../components/LoanInfoDialog'
import type { DialogControls } from '../../components/useDialog'
import { Heading, InfoIcon, Line } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { describeFee, feesOf } from './model'
import { queryLoanDetail } from './service'

type Params = Parameters<typeof queryLoanDetail>[0]

const STRONG = { fontWeight: '600' } as const

export function useMobileInstallmentLoanDetail() {
  const { applyId, billId, loanNo }: Params = useRoute().params ?? {}
  const request = { applyId, billId: billId || '0', loanNo: loanNo || '' }
  const load = useLoad(() => queryLoanDetail(request).then(dataOf), { key: request, keepsFresh: true })
  const detailInfo = load.data ?? {}
  return { load, loading: load.isLoading, detailInfo, fee: feesOf(detailInfo) }
}

/** What a financed phone has cost at the purchase, and what its loan costs. */
export default function MobileInstallmentLoanAmountDetails(_: { navigation: Navigation; route: { params?: Params } }) {
  const { load, detailInfo, fee } = useMobileInstallmentLoanDetail()
  const dialog = useRef<DialogControls<LoanInfo>>(null)
  const explain = (kind: string) => dialog.current?.show({ ...describeFee(kind, detailInfo), confirmText: 'Got It' })
  return (
    <RepayPage title="Loan Amount Details" load={load}>
      {load.data && (
        <>
          <Card gap="spacingX6">
            <Heading>At Purchase</Heading>
            <Line title="Phone Price" value={`₦${fee.mobilePrice}`} />
            <Separator thin />
            <Line title="Down Payment" value={`₦${fee.downPayment}`} />
            <Line title="Processing Fee" value={`₦${fee.processingFee}`} />
            <Line title="Guarantee Deposit" value={`₦${fee.guaranteeDepositFee}`} />
            <Line title="Paid at Purchase" value={`₦${fee.oneSiteTotal}`} valueStyle={STRONG} />
          </Card>
          <Card gap="spacingX6">
            <Heading>Loan</Heading>
            <Line title="Loan Amount" value={`₦${fee.loanAmount}`} />
            <Line
              title={`Interest (${fee.interestRatio}%)`}
              mark={<InfoIcon about="Interest" onPress={() => explain('interest')} />}
              value={`₦${fee.serviceFee}`}
            />
            <Line
              title={`Management Fee (${fee.serviceFeeRatio}%)`}
              mark={<InfoIcon about="Management Fee" onPress={() => explain('service')} />}
              value={`₦${fee.emiFee}`}
            />
            <Line title="Overdue Management Fee" value={`₦${fee.reschedulingFee}`} />
            {!!detailInfo.discountInterestSum && <Line title="Coupon" value={`- ₦${fee.coupon}`} />}
            <Separator thin />
            <Line title="Total to Repay" value={`₦${fee.total}`} valueStyle={STRONG} />
          </Card>
        </>
      )}
      <LoanInfoDialog ref={dialog} />
    </RepayPage>
  )
}
