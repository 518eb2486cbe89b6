import {
  acceptTypedAmount,
  amountFmt,
  amountFormat,
  decimalToCents,
  getAmountWithCurrency,
  numToYuan,
  wholeNaira,
} from 'app/utils'
import { type AmountInputProps, Box, Flex, Input, Text, TextLink } from 'design-kit'
import { QuickCapsule } from './QuickCapsule'

/** "Min ₦100.00 - Max ₦5,000.00", from minor units. */
export const rangeHint = (min: number, max: number) =>
  `Min ${getAmountWithCurrency(min)} - Max ${getAmountWithCurrency(max)}`

/** Nothing for an empty field and for an amount within the limits, which are minor units. */
export function rangeError(text: string, min: number, max: number) {
  const amount = decimalToCents(text)
  if (!text || (amount >= min && amount <= max)) return undefined
  return `Please enter an amount between ${getAmountWithCurrency(min)} - ${getAmountWithCurrency(max)}`
}

interface QuickAmount {
  label: string
  /** What it enters. */
  text: string
}

/** From minor units: "₦5,000", unless it is given a label such as "All". */
export const quickAmount = (amount: number, label = wholeNaira(amount)): QuickAmount => ({
  label,
  text: numToYuan(amount),
})

interface AmountEntryProps extends Omit<AmountInputProps, 'value' | 'onChangeText' | 'format'> {
  /** Naira as typed: read it with `decimalToCents`. */
  value: string
  /** For typing, clearing and the quick amounts alike. */
  onChangeText: (text: string) => void
  quickAmounts?: QuickAmount[]
  /** Marks the quick amount that the field holds. */
  marksChosen?: boolean
  /** False leaves each chip as wide as its label. */
  sharesWidth?: boolean
}

/** The amount of a deposit or a withdrawal: the field, its error, and quick amounts under it. */
export function AmountEntry({
  value,
  onChangeText,
  accept = acceptTypedAmount,
  quickAmounts = [],
  marksChosen = false,
  sharesWidth = true,
  ...input
}: AmountEntryProps) {
  return (
    <Box>
      <Input.Amount
        fontFamily="KovaloNum-Bold"
        payButton={false}
        wingBlank={false}
        {...input}
        accept={accept}
        value={value}
        onChangeText={onChangeText}
      />
      {quickAmounts.length > 0 && (
        <Flex gap="spacingX4" marginTop="spacingX6" flexWrap={sharesWidth ? 'nowrap' : 'wrap'}>
          {quickAmounts.map(({ label, text }, index) => (
            <QuickCapsule
              key={label}
              item={label}
              index={index}
              isEqualWidth={sharesWidth}
              checked={marksChosen && !!value && decimalToCents(text) === decimalToCents(value)}
              itemEvent={() => onChangeText(accept(text) ?? value)}
            />
          ))}
        </Flex>
      )}
    </Box>
  )
}

interface AvailableLineProps {
  label: string
  /** In minor units. */
  amount?: number
  /** Gets the text that "All" enters. */
  onAll: (text: string) => void
}

/** Under the amount of a withdrawal: what there is to take. */
export const AvailableLine = ({ label, amount, onAll }: AvailableLineProps) => (
  <Flex justifyContent="space-between" marginTop="spacingX4">
    <Text variant="fontT2" color="colorTextNormal">
      {`${label}: ${amountFmt(amount) || '--'}`}
    </Text>
    {!!amount && (
      <TextLink
        accessibilityRole="button"
        variant="fontT2_M"
        color="colorPrimary"
        padding="spacingX2"
        onPress={() => onAll(amountFormat(amount))}
      >
        All
      </TextLink>
    )}
  </Flex>
)
