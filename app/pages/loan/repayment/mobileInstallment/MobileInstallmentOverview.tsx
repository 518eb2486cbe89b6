import { useRoute } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { Card } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Separator } from 'design-kit'
import { useState } from 'react'
import { Entry } from '../../components/parts'
import { Heading, Line } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { statementTexts } from '../model'
import { navigateBackToLoanHome } from '../wayBack'
import { TabLabels } from './components/accounts'
import { RepaymentHistory, RepaymentPlan } from './components/statement'
import { queryLoanDetail } from './service'

interface Params {
  loanNo?: string
  applyId?: string
}

export function useMobileInstallmentStatement() {
  const { loanNo, applyId }: Params = useRoute().params ?? {}
  const request = loanNo ? { loanNo } : { applyId, billId: 0 }
  const load = useLoad(() => queryLoanDetail(request).then(dataOf), { key: request, keepsFresh: true })
  const repaymentInfo = load.data ?? {}
  return { load, loading: load.isLoading, repaymentInfo, calcData: statementTexts(repaymentInfo, '₦ ') }
}

/** The loan of a financed phone: its statement, its plan, and what was repaid. */
export default function MobileInstallmentOverview({
  navigation,
}: {
  navigation: Navigation
  route: { params?: Params }
}) {
  const { load, repaymentInfo, calcData } = useMobileInstallmentStatement()
  const { loanNo, repaymentPlanList = [], totalTerm, guaranteeDepositFee } = repaymentInfo
  const [tab, setTab] = useState(0)
  const leave = () =>
    void (isFastClick() || navigateBackToLoanHome({ accountType: ACCOUNT_TYPE.MOBILE_INSTALLMENT, navigation }))
  useBackHandler(navigation, leave)

  return (
    <RepayPage title="Loan Overview" onBack={leave} load={load}>
      {load.data && (
        <>
          <Card gap="spacingX6">
            <Heading>Statement</Heading>
            <Line title="Loan Amount" value={calcData.loanAmount} />
            <Line title="Interest" value={calcData.interest} />
            <Line title="Service Fee" value={calcData.serviceFee} />
            <Line title="Default Interest" value={calcData.penalty} />
            {!!repaymentInfo.discountInterestSum && <Line title="Coupon" value={calcData.coupon} />}
            <Line title="Receiving Account" value={calcData.receivingAccount} />
            <Line title="Loan Period" value={calcData.startAndEndTime} />
            <Line title="Loan Days" value={calcData.loanDays} />
            <Line title="Daily Interest Rate" value={calcData.dailyInterestFee} />
            <Separator thin />
            <Entry
              title="Loan Amount Details"
              onPress={() => navigation.navigate('MobileInstallmentLoanAmountDetails', { loanNo })}
            />
          </Card>
          <Card gap="spacingX8">
            <TabLabels labels={['Repayment Plan', 'Repayment History']} chosen={tab} onChoose={setTab} />
            {tab === 0 ? (
              <RepaymentPlan
                repaymentInfo={repaymentInfo}
                list={repaymentPlanList}
                totalTerm={totalTerm ?? repaymentPlanList.length}
                guaranteeDepositFee={guaranteeDepositFee}
              />
            ) : (
              <RepaymentHistory />
            )}
          </Card>
        </>
      )}
    </RepayPage>
  )
}
