/*
 * Takes a custom face value, shows what it costs in naira and reports it through onPay. The outer
 * component picks the custom item and a key, while Field keeps the typed text as its sole state
 * and derives the number, its validity and the price from it on each render. The text is stored in
 * normalized form and formatted just for display.
 */
import { Box, ErrorText, QBInput, Text } from 'design-kit'
import { useState } from 'react'
import { type GiftCardCountryData, GiftCardItemPriceData } from '../model'
import { calculateGiftCardPrice, formatGiftCardInput, formatGiftCardNaira, normalizeGiftCardInput } from '../prices'

interface GiftCardAmountInputProps {
  selectCountry?: GiftCardCountryData
  onPay: (priceData: GiftCardItemPriceData) => void
}

/** A custom face value, with its price in naira. Cleared when the country or the item changes. */
export function GiftCardAmountInput({ selectCountry, onPay }: GiftCardAmountInputProps) {
  const item = selectCountry?.customItem
  return <Field key={`${selectCountry?.countryCode} ${item?.itemId}`} item={item ?? {}} onPay={onPay} />
}

function Field({ item, onPay }: { item: GiftCardItemPriceData } & Pick<GiftCardAmountInputProps, 'onPay'>) {
  const { itemId = '', minAmount = 0, maxAmount = 0, unitPrice = 0, currencySymbol = '' } = item
  const [typed, setTyped] = useState('')
  // Empty text gives 0, which is not valid, but the error stays hidden until something is typed.
  // With limits 10 and 200, the values 10 and 200 pass while 5 and 201 fail; with a maximum of 0,
  // anything from 10 up passes.
  const volume = Number(typed)
  const isValid =
    Number.isFinite(volume) && volume > 0 && volume >= minAmount && (maxAmount <= 0 || volume <= maxAmount)
  const price = calculateGiftCardPrice(typed, unitPrice)
  // An amount within the limits whose price comes out as 0 cannot be paid, and shows no error
  // either.
  const canPay = isValid && price > 0
  const [least, most] = [minAmount, maxAmount].map(formatGiftCardInput)

  return (
    <Box marginTop="spacingX4">
      <QBInput.Amount
        accessibilityLabel="Amount"
        currency={currencySymbol}
        fontFamily="KovaloNum-Bold"
        viewSize="small"
        toFixed={0}
        wingBlank={false}
        placeholder={minAmount > 0 && maxAmount > 0 ? `${least}-${most}` : 'Enter Amount'}
        value={typed}
        accept={text => normalizeGiftCardInput(text.replace(/\s/g, '')) ?? undefined}
        format={formatGiftCardInput}
        onChangeText={text => setTyped(normalizeGiftCardInput(text) ?? '')}
        payButtonProps={{ title: 'Pay', disabled: !canPay }}
        onPayPress={() => {
          // The typed text becomes the item name and its number the volume, so both describe the
          // same face value.
          if (canPay) onPay(GiftCardItemPriceData({ currencySymbol, itemId, paymentItemName: typed, volume, price }))
        }}
      />
      {typed && !isValid ? (
        <ErrorText marginTop="spacingX4">
          {maxAmount > 0
            ? `The amount is between ${currencySymbol}${least} and ${currencySymbol}${most}`
            : `The amount is at least ${currencySymbol}${least}`}
        </ErrorText>
      ) : (
        <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX4">
          Convert Price in Naira:{' '}
          {price > 0 && (
            <Text variant="fontT2" color="colorPrimary">
              {formatGiftCardNaira(price)}
            </Text>
          )}
        </Text>
      )}
    </Box>
  )
}
