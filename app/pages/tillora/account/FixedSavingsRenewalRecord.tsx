/*
 * Shows how a fixed-savings plan has renewed itself: two interest totals on top, then one card for
 * each cycle. The order id from the route keys the load, and `readRecord` turns a reply without
 * data into a failure, so the page draws either a record or the failure state of the load. The
 * totals are the header of the list and scroll away with it.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { LabelRow } from 'app/components'
import { FormCard, SavingsPage, tellRefusal } from 'app/components/savings'
import { INTEREST_OFF } from 'app/components/savings/service'
import { useLoad } from 'app/request'
import { formatLocalTime, getAmountWithCurrency, numberFont, numToCents } from 'app/utils'
import { Box, type ColorToken, FlashList, px, Text } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type RenewalCycle, renewRecordList } from '../service'

/** Rejects with the reply itself if it has no data, so that its message is shown. */
async function readRecord(orderId: string) {
  const reply = await renewRecordList(orderId)
  // Throwing sends the reply down the same path as a failed request, to `tellRefusal` through
  // `onFailure`. Returning undefined instead would look like a load that succeeded with nothing.
  if (!reply.data) throw reply
  return reply.data
}

/** The cycles of a fixed-savings plan that renews itself. */
export default function FixedSavingsRenewalRecord({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { orderId?: string } }
}) {
  const { bottom } = useSafeAreaInsets()
  const orderId = params?.orderId ?? ''
  const load = useLoad(() => readRecord(orderId), { key: orderId, onFailure: tellRefusal })
  // Until the load succeeds there is no data. The empty object keeps the destructuring from
  // throwing, and the default gives the list an array.
  const { totalRealEarning, totalEarning, recordList = [] } = load.data ?? {}

  useScreenView('Insurance_PolicyDetail', 'evet_Type')

  // The list scrolls by itself, so the page's own scrolling is turned off. Inside another vertical
  // scroll view it could not limit itself to the rows on screen.
  return (
    <SavingsPage isNotUseScroll navigation={navigation} title="Auto Renewal Record" load={load}>
      <FlashList
        data={recordList}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + px(12) }}
        renderItem={({ item, index }) => <Cycle cycle={item} isFirst={index === 0} />}
        ListHeaderComponent={
          <FormCard
            flexDirection="row"
            justifyContent="space-between"
            marginTop="spacingX2"
            paddingVertical="spacingX8"
          >
            <Total title="Total Interest Earned" amount={totalRealEarning} color="colorSuccess" side="flex-start" />
            <Total title="Expected Maturity Interest" amount={totalEarning} color="colorTextMain" side="flex-end" />
          </FormCard>
        }
      />
    </SavingsPage>
  )
}

interface TotalProps {
  title: string
  amount?: number
  color: ColorToken
  side: 'flex-start' | 'flex-end'
}

/**
 * Two totals share one row. Each may shrink, and the amount is kept to one line and set smaller if
 * needed, so that a long one doesn't wrap or push the other out.
 */
const Total = ({ title, amount, color, side }: TotalProps) => (
  <Box alignItems={side} gap="spacingX3" flexShrink={1}>
    <Text variant="fontT2" color="colorTextNormal">
      {title}
    </Text>
    <Text color={color} numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(18))}>
      {getAmountWithCurrency(amount)}
    </Text>
  </Box>
)

/**
 * Takes its type from the start date and serves the maturity date too. A day reads like "05 Mar
 * 2026".
 */
const dayOf = (time: RenewalCycle['startDate']) => formatLocalTime(time, 'DD MMM YYYY')

/**
 * `isFirst` comes from the position in the list, so the service has to send the original deposit
 * first; each later card is labelled as a renewal.
 */
function Cycle({ cycle, isFirst }: { cycle: RenewalCycle; isFirst: boolean }) {
  const { isCash, durationDay } = cycle
  // The ratio is turned into hundredths, which are percent: 0.12 reads "12% p.a.". A missing ratio
  // leaves the value empty instead of showing "undefined%".
  const percent = numToCents(cycle.annualizedIncomeRatio)
  const isOff = cycle.interestSwitchStatus === INTEREST_OFF
  // An unpaid cycle has no final amount yet, so it reads 'In Progress'. Interest that is switched
  // off takes precedence over both texts. The green colour needs `isCash` to be exactly false: if
  // the field is missing, the text is the same but uncoloured.
  const earned = isCash ? getAmountWithCurrency(cycle.earning) : 'In Progress'
  return (
    <FormCard gap="spacingX6">
      <Text variant="fontT4_M" color="colorTextMain">
        {dayOf(cycle.startDate)}
      </Text>
      <LabelRow
        label={isFirst ? 'Principal Amount' : 'Renewal Amount'}
        value={getAmountWithCurrency(cycle.principal)}
      />
      <LabelRow label="Interest Rate" value={percent === undefined ? '' : `${percent}% p.a.`} />
      <LabelRow label="Duration(Days)" value={durationDay === undefined ? '' : `${durationDay} Days`} />
      <LabelRow label="Maturity Date" value={dayOf(cycle.maturityDate)} />
      <LabelRow
        label="Interest Earned This Cycle"
        value={isOff ? 'Disabled' : earned}
        valueColor={!isOff && isCash === false ? 'colorSuccess' : undefined}
      />
    </FormCard>
  )
}
