import { type Navigation, useOnComeBack } from 'app/bridge'
import { ACCOUNT_TYPE } from 'app/constants'
import { writeText } from 'app/platform/storage'
import { dataOf, useLoad } from 'app/request'
import { useEffect, useEffectEvent } from 'react'
import { ensureLoanBankSilentAuth } from '../../bank/authorization'
import { Heading, jumpKovaloCardRepaymentPage, RepayPage } from '../../repayment'
import { trackLoanClick, trackLoanView } from '../../shared/tracking'
import { ORIGIN_KEY } from '../constants'
import { getQBCardHomeInfo, queryKovaloCardMainPage } from '../service'
import { CardLimitSummary } from './components/CardLimitSummary'
import { CardOutstanding } from './components/CardOutstanding'
import { CardAdSection, CardFunction, Protocol } from './components/surroundings'

interface LoanKovaloCardProps {
  navigation: Navigation
  /** `isFromKovaCardHomePage` is an `ORIGIN`, as a number. */
  route: { params?: { cardType?: number; isFromKovaCardHomePage?: number } }
}

const QUICK_ACTIONS = [
  { key: 'increaseLimit', icon: 'Grow', lines: ['Increase', 'Limit'] },
  { key: 'billRecords', icon: 'Agreements', lines: ['Bill', 'Records'] },
  { key: 'repaymentRecords', icon: 'TransactionHistory', lines: ['Repayment', 'Records'] },
] as const

/** The home of VeltoPay: the limit, what is owed, and the ways to the records. */
export default function LoanKovaloCard({ navigation, route }: LoanKovaloCardProps) {
  const { isFromKovaCardHomePage } = route.params ?? {}
  // Not kept fresh: leaving the bank's own page unanswered would open that page again.
  const auth = useLoad(() => ensureLoanBankSilentAuth())
  const enabled = auth.data === true
  const main = useLoad(() => queryKovaloCardMainPage().then(dataOf), { enabled, keepsFresh: true })
  const home = useLoad(() => getQBCardHomeInfo().then(dataOf), { enabled, keepsFresh: true })
  const reload = () => {
    for (const load of enabled ? [main, home] : [auth]) void load.reload()
  }
  const arrive = () => {
    void writeText(ORIGIN_KEY, String(isFromKovaCardHomePage ?? ''))
    trackLoanView('VeltoPay_MainPage_View')
  }
  const open = useEffectEvent(arrive)
  useEffect(() => open(), [])
  useOnComeBack(arrive)

  const cardNo = main.data?.cardInfo?.cardNo ?? ''
  const repay = () => {
    jumpKovaloCardRepaymentPage(navigation, { cardNo, billedFlag: false, isFromKovaCardHomePage })
    trackLoanClick('VeltoPay_MainPage_Repay_Click')
  }
  const showRates = () => {
    trackLoanClick('VeltoPay_MainPage_DailyRate_Click')
    navigation.navigate('CostDesc', { feeRatioList: main.data?.feeRatioInfo?.feeRatioList ?? [] })
  }
  const actions = {
    increaseLimit() {
      navigation.navigate('LoanLimitCenter', { accountType: ACCOUNT_TYPE.KOVALO_CARD })
      trackLoanClick('VeltoPay_MainPage_IncreaseLimit_Click')
    },
    billRecords() {
      trackLoanClick('VeltoPay_MainPage_BillRecords_Click')
      navigation.navigate('KovaloCardBillRecords')
    },
    repaymentRecords() {
      trackLoanClick('VeltoPay_MainPage_RepaymentRecords_Click')
      navigation.navigate('KovaloCardRepaymentRecords')
    },
  }

  const hasFailed = main.hasFailed || auth.hasFailed || auth.data === false
  return (
    <RepayPage
      title="VeltoPay"
      hasGreyBar
      navRight={<Protocol navigation={navigation} />}
      load={{ isLoading: auth.isLoading || main.isLoading, hasFailed, reload }}
    >
      {main.data && (
        <>
          <Heading>Limit Overview</Heading>
          <CardLimitSummary data={main.data} onDailyRate={showRates} />
          <Heading>Outstanding Overview</Heading>
          <CardOutstanding
            data={main.data}
            onRepay={repay}
            onDetails={({ id }) => navigation.navigate('KovaloCardBillDetails', { billId: id, cardNo })}
          />
          <Heading>Quick Actions</Heading>
          <CardFunction
            entries={home.data?.hasContactH5 === false ? QUICK_ACTIONS : QUICK_ACTIONS.slice(1)}
            onPress={key => actions[key]()}
          />
          <CardAdSection />
        </>
      )}
    </RepayPage>
  )
}
