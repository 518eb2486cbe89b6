import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { useLoad } from 'app/request'
import { formatLocalTime, wholeNaira } from 'app/utils'
import { Flex, Text } from 'design-kit'
import { type CreditLimitRaiseRecord, queryCreditLimitCenterHistory } from '../../api/financeService'
import { GreyPage, Label } from '../components/parts'
import { RecordList } from '../components/RecordList'

const AUTOMATIC = 2

const LoanLimitHistoryItem = ({ item }: { item: CreditLimitRaiseRecord }) => (
  <Card gap="spacingX3">
    {item.raiseCategory === AUTOMATIC ? (
      <Label text={item.title} color="colorSuccess" ground="colorSuccessBackground" />
    ) : (
      <Label text={item.title} color="colorTextNormal" ground="colorBackgroundGray" />
    )}
    <Flex justifyContent="space-between" gap="spacingX4">
      <Text variant="fontT3_M" color="colorTextMain" flexShrink={1}>
        {`Limit Increase by ${wholeNaira(item.changeQuota)}`}
      </Text>
      <Text variant="fontT2" color="colorTextAssist" flexShrink={0}>
        {formatLocalTime(item.createTime, 'MMM, DD, YYYY')}
      </Text>
    </Flex>
    <Text variant="fontT2" color="colorTextNormal">
      {item.desc}
    </Text>
  </Card>
)

export default function LoanLimitCenterHistory({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { accountType?: number } }
}) {
  const accountType = route.params?.accountType
  const records = useLoad(async () => (await queryCreditLimitCenterHistory({ accountType })).data ?? [], {
    key: accountType,
  })
  return (
    <GreyPage title="Boost History" useScroll={false} onBack={() => RNBridge.pop(navigation)}>
      <RecordList
        records={records}
        emptyText="No Credit Limit Increase Records"
        renderItem={item => <LoanLimitHistoryItem item={item} />}
      />
    </GreyPage>
  )
}
