/*
 * Loads the interest totals and the monthly list in one request and hands both to the shared
 * interest page. A tap on a day opens the transaction detail of that day's interest order.
 */
import type { Navigation } from 'app/bridge'
import { InterestCard, openTransactionDetail, TotalInterestPage } from 'app/components/savings'
import { dataOf, listIn, useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import { INTEREST } from '../constants'
import { queryInterestDetail } from '../service'

/** `yesterdayInterest` is ready to be shown. */
const TotalInterestHeader = (props: { totalAmount?: number; yesterdayInterest: string | number }) => (
  <InterestCard title="Total Interest" {...props} />
)

export default function LockoraTotalInterest({ navigation }: { navigation: Navigation }) {
  const interest = useLoad(() => queryInterestDetail().then(dataOf), { keepsFresh: true })
  // Undefined until a reply is there, which leaves the header out. When `amountFmt` gives an empty
  // text for yesterday's interest, the header shows '--' instead.
  const { data } = interest
  return (
    <TotalInterestPage
      navigation={navigation}
      title="Lockora Interest"
      load={interest}
      header={
        data && (
          <TotalInterestHeader
            totalAmount={data.totalInterest}
            yesterdayInterest={amountFmt(data.yesterdayInterest, true) || '--'}
          />
        )
      }
      months={listIn(data, 'monthList')}
      onDay={day => openTransactionDetail(INTEREST, day.orgOrderNo)}
    />
  )
}
