/*
 * Proposes another card when the wanted one is out of stock, showing its name and picture. Closing
 * and confirming each log an event with the proposed type; confirming then hands that type to the
 * parent.
 */
import { DialogText } from 'app/components'
import { Button, Text } from 'design-kit'
import { StaticPicture, Title } from '../components/parts'
import { CardDetailConfig, CardType } from '../constants'
import { logButtonEvent } from '../tracking'
import { CardDialog, type DialogProps } from './CardDialog'

type LackStockProps = DialogProps & { cardType?: CardType; onConfirm: (cardType: CardType) => void }

/** Offers `cardType` in the place of a card that is out of stock. */
export function CouponDialog({ visible, cardType = CardType.BlueCard, onClose, onConfirm }: LackStockProps) {
  // Supplies just the name and picture; the events and `onConfirm` use `cardType` itself.
  const card = CardDetailConfig[cardType] ?? CardDetailConfig[CardType.BlueCard]
  const close = () => {
    logButtonEvent('Lack Stock Dialog Close', cardType)
    onClose()
  }
  // Does not call `onClose`, so the parent has to hide the dialog in `onConfirm`.
  const confirm = () => {
    logButtonEvent('Lack Stock Dialog Confirm & Buy', cardType)
    onConfirm(cardType)
  }
  return (
    <CardDialog visible={visible} title="Insufficient stock" maskClosable={false} onClose={close}>
      <DialogText>
        To proceed with your application, you can purchase the{' '}
        <Text variant="fontT3" color="colorPrimary">
          {card?.name}
        </Text>
        , which provides the exact same features.
      </DialogText>
      <StaticPicture uri={card?.img} width={152} height={96} />
      <Title color="colorPrimary">{card?.name}</Title>
      <Button block title="Confirm & Buy" marginTop="spacingX4" onPress={confirm} />
    </CardDialog>
  )
}
