import RNBridge from 'app/bridge'
import { Card, Figure } from 'app/components'
import { getAmountWithCurrency, getDateFormatAbsolute, isFastClick, mediumFont, numberFont } from 'app/utils'
import dayjs from 'dayjs'
import { Box, Flex, IconFont, type IconFontProps, palette, px, Text } from 'design-kit'
import { Pressable } from 'react-native'
import { useLoanAccent } from '../../components/LoanButton'
import { Heading, Line, RepayPage, type RepayPageProps } from '../../repayment'
import { amountText } from '../../shared/amounts'

const SUCCESS = palette.green

const AmountRow = ({ label, amount = 0 }: { label: string; amount?: number }) =>
  amount > 0 && <Line title={label} value={getAmountWithCurrency(amount)} valueStyle={numberFont(px(14))} />

const DetailRow = ({ label, value }: { label: string; value: string }) => (
  <Line title={label} value={value} labelStyle={{ maxWidth: px(148) }} valueStyle={mediumFont(px(12))} />
)

interface ReceiptProps extends Required<Pick<RepayPageProps, 'load'>> {
  icon: IconFontProps['name']
  title: string
  isSuccessful: boolean
  amount?: number
  /** The parts of the amount, by label. */
  parts: Record<string, number | undefined>
  type: { label: string; value: string }
  time?: number
}

/** The page of one purchase or one repayment. */
export function Receipt({ load, icon, title, isSuccessful, amount, parts, type, time }: ReceiptProps) {
  const accent = useLoanAccent()
  const askService = () => {
    if (isFastClick()) return
    RNBridge.navigateToPage('/main/echat', {
      extra_type: 'mintapporder',
      orderData: {
        time: time ?? dayjs().startOf('day').valueOf(),
        amount: amount ?? 0,
        orderNumber: '',
        orderStatusDesc: '',
        transTypeDesc: 'cash',
      },
    })
  }
  if (load.isLoading || load.hasFailed) return <RepayPage title="Details" hasGreyBar load={load} />
  return (
    <RepayPage title="Details" hasGreyBar>
      <Card gap="spacingX6" marginTop="spacingX10">
        <Box alignItems="center" gap="spacingX4" style={{ marginTop: px(-36) }}>
          <Flex
            justifyContent="center"
            width={px(40)}
            height={px(40)}
            style={{ backgroundColor: accent, borderRadius: px(20) }}
          >
            <IconFont name={icon} size={px(22)} color="#FFFFFF" />
          </Flex>
          <Heading>{title}</Heading>
          <Figure size={28}>{amountText(amount)}</Figure>
          {isSuccessful && (
            <Flex gap="spacingX2">
              <IconFont name="checkCircleFilled" size={px(16)} color={SUCCESS} />
              <Text style={[mediumFont(px(12), SUCCESS), { textTransform: 'uppercase' }]}>Successful</Text>
            </Flex>
          )}
        </Box>
        {Object.entries(parts).map(([label, part]) => (
          <AmountRow key={label} label={label} amount={part} />
        ))}
      </Card>
      <Card gap="spacingX6">
        <DetailRow {...type} />
        {!!time && <DetailRow label="Transaction Time" value={getDateFormatAbsolute(time)} />}
      </Card>
      <Pressable accessibilityRole="button" onPress={askService}>
        <Card flexDirection="row" justifyContent="center" alignItems="center" gap="spacingX4">
          <IconFont name="CustomerService" size={px(20)} color={accent} />
          <Heading style={{ color: accent }}>Customer Service</Heading>
        </Card>
      </Pressable>
    </RepayPage>
  )
}
