import RNBridge, { type Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { Card, LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { getAmountWithCurrency, numberFont } from 'app/utils'
import { px, Separator, Text, useTheme } from 'design-kit'
import { PlainPage } from '../../creditNodes'
import { FactRow } from '../components/pieces'
import { ownPhoneNumber } from '../model'
import { queryOverpaymentInfo } from '../service'

const Line = () => <Separator thin marginVertical="spacingX8" />

const Question = ({ title, children }: { title: string; children: string }) => (
  <>
    <Text variant="fontT3_M" color="colorTextMain">
      {title}
    </Text>
    <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX4">
      {children}
    </Text>
  </>
)

const Balance = ({ amount }: { amount: number }) => (
  <Card marginTop="spacingX4">
    <Text variant="fontT3" color="colorTextMain" textAlign="center">
      Overpayment Amount
    </Text>
    <Text
      color="colorTextMain"
      textAlign="center"
      marginTop="spacingX4"
      style={[numberFont(px(36)), { lineHeight: px(44) }]}
    >
      {getAmountWithCurrency(amount)}
    </Text>
    <Text variant="fontT2" color="colorTextNormal" textAlign="center" marginTop="spacingX2">
      {amount ? 'Refund expected to be initiated automatically tomorrow' : 'Nothing to refund'}
    </Text>
    {amount !== 0 && (
      <>
        <Line />
        <FactRow label="Receiving account">{`**** ${ownPhoneNumber().slice(-4)}`}</FactRow>
        <FactRow label="Expect received time">Within 1 working day</FactRow>
      </>
    )}
  </Card>
)

/** What was paid beyond the debt, and how it comes back. */
export default function VeltoOverpayment({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const info = useLoad(() => queryOverpaymentInfo({}).then(({ data }) => data?.totalOverpaymentBalance ?? 0))
  useHostLoader(info.isLoading)

  return (
    <PlainPage title="Overpayment" ground={colors.colorBackgroundGray} onBack={() => RNBridge.pop(navigation)}>
      {info.data !== undefined && <Balance amount={info.data} />}
      {info.hasFailed && <LoadFailed onRetry={info.reload} />}
      <Text variant="fontT4_M" color="colorTextMain" marginTop="spacingX12">
        FAQ
      </Text>
      <Card marginTop="spacingX4">
        <Question title="What is Overpayment?">
          Overpayment may occur when you repay Velto or Velto Cash more than you owed.
        </Question>
        <Line />
        <Question title="How can I get the overpayment back?">
          Don't worry, the overpaid amount would be returned to your Kovalo account within 1 working day.
        </Question>
      </Card>
    </PlainPage>
  )
}
