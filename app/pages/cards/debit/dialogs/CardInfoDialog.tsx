/*
 * Lists the details of a revealed card in a bottom sheet, with a copy icon beside the values that
 * can be copied. The CVV arrives encoded and is decoded on each render. Copying and both ways of
 * closing log an event with the card type.
 */
import { copyToClipboard } from 'app/bridge/clipboard'
import { formatLocalTime } from 'app/utils'
import { Box, Button, Flex, IconFont, palette, px } from 'design-kit'
import { Note, Title } from '../components/parts'
import { CardDetailConfig } from '../constants'
import { decodeCvv, formatCardNo } from '../model'
import type { RevealedCard } from '../records'
import { logButtonEvent } from '../tracking'
import type { DialogProps } from './CardDialog'
import { CardSheet } from './CardSheet'

/** A card's number, expiry date and CVV. */
export function CardInfoDialog({ visible, onClose, data = {} }: DialogProps & { data?: RevealedCard }) {
  const { cardType, cardNo, expiryDate, careExpiryTime } = data
  // Becomes empty if it cannot be decoded, and the row then shows "-" without a copy icon. For
  // example, "NDgx" gives "481".
  const cvv = decodeCvv(data.cvv2)

  // Returns a handler, so that the Confirm button and the sheet's own closing share the steps but
  // log different events.
  const closeWith = (event: string) => () => {
    logButtonEvent(event, cardType)
    onClose()
  }
  // The event names the label, as in "Card Details Dialog CVV Copy", and never holds the copied
  // text.
  const copy = (label: string, text: string) => {
    logButtonEvent(`Card Details Dialog ${label} Copy`, cardType)
    copyToClipboard(text)
  }
  // `value` is shown and `copied` goes to the clipboard. They differ for the card number, which is
  // shown in groups of four but copied without the spaces.
  const row = (label: string, value?: string, copied?: string) => (
    <Flex gap="spacingX4">
      <Note>{label}</Note>
      <Title flex={1} textAlign="right" numberOfLines={1}>
        {value || '-'}
      </Title>
      {!!copied && (
        <IconFont
          name="Copy"
          size={px(16)}
          color={palette.purple}
          accessibilityLabel={`Copy ${label}`}
          onPress={() => copy(label, copied)}
        />
      )}
    </Flex>
  )

  return (
    <CardSheet visible={visible} title="Card Details Information" onClose={closeWith('Card Details Dialog Close')}>
      <Note>For the security of your account information, please do not show it to others at will.</Note>
      <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" padding="spacingX6" gap="spacingX10">
        {row('CardType', CardDetailConfig[cardType ?? 0]?.name)}
        {row('CardNumber', formatCardNo(cardNo), cardNo)}
        {row('Expire Date', expiryDate, expiryDate)}
        {row('CVV', cvv, cvv)}
        {!!careExpiryTime && row('Care Expiry Time', formatLocalTime(careExpiryTime, 'MMM DD, YYYY'))}
      </Box>
      <Button block title="Confirm" onPress={closeWith('Card Details Dialog Confirm')} />
    </CardSheet>
  )
}
