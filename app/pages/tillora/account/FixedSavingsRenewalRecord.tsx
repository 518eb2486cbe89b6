import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { FormCard, SavingsPage, tellRefusal } from 'app/components/savings'
import { INTEREST_OFF } from 'app/components/savings/service'
import { useLoad } from 'app/request'
import { formatLocalTime, getAmountWithCurrency, numberFont, numToCents } from 'app/utils'
import { Box, type ColorToken, FlashList, Flex, px, Text } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type RenewalCycle, renewRecordList } from '../wealthService'

/** A reply without data fails with itself, so that its message is told. */
async function readRecord(orderId: string) {
  const reply = await renewRecordList(orderId)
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
  const { totalRealEarning, totalEarning, recordList = [] } = load.data ?? {}

  useScreenView('Insurance_PolicyDetail', 'evet_Type')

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

const dayOf = (time: RenewalCycle['startDate']) => formatLocalTime(time, 'DD MMM YYYY')

function Cycle({ cycle, isFirst }: { cycle: RenewalCycle; isFirst: boolean }) {
  const { isCash, durationDay } = cycle
  const percent = numToCents(cycle.annualizedIncomeRatio)
  const isOff = cycle.interestSwitchStatus === INTEREST_OFF
  const earned = isCash ? getAmountWithCurrency(cycle.earning) : 'In Progress'
  return (
    <FormCard gap="spacingX6">
      <Text variant="fontT4_M" color="colorTextMain">
        {dayOf(cycle.startDate)}
      </Text>
      <Row label={isFirst ? 'Principal Amount' : 'Renewal Amount'} value={getAmountWithCurrency(cycle.principal)} />
      <Row label="Interest Rate" value={percent === undefined ? '' : `${percent}% p.a.`} />
      <Row label="Duration(Days)" value={durationDay === undefined ? '' : `${durationDay} Days`} />
      <Row label="Maturity Date" value={dayOf(cycle.maturityDate)} />
      <Row
        label="Interest Earned This Cycle"
        value={isOff ? 'Disabled' : earned}
        isGreen={!isOff && isCash === false}
      />
    </FormCard>
  )
}

const Row = ({ label, value, isGreen }: { label: string; value: string; isGreen?: boolean }) => (
  <Flex justifyContent="space-between" gap="spacingX4">
    <Text variant="fontT3" color="colorTextNormal">
      {label}
    </Text>
    <Text variant="fontT3" color={isGreen ? 'colorSuccess' : 'colorTextMain'}>
      {value}
    </Text>
  </Flex>
)
