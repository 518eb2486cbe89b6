/*
 * Provides the parts of the form for ordering cards: the address entry, the price and quantity
 * card, the notes field and the dialog shown to an agent who is about to leave. All of them are
 * controlled: values and setters come from the caller, and no state is kept here. The two address
 * views open the same page with the same params and differ only in whether there is an address to
 * show. Prices come ready from calculateData, and the quantity is handled as text because it
 * serves as a tab key.
 */
import type { Navigation } from 'app/bridge'
import { Card, CentredDialog, DialogText, DialogTitle, Figure } from 'app/components'
import { getAmountWithCurrency, wholeNaira } from 'app/utils'
import { Box, Button, Flex, Glyph, Input, palette, px, QBCapsuleTabs, Separator } from 'design-kit'
import { openWebPage } from '../actions'
import { CloseHeader } from '../components/ContactBD'
import { Body, Hint, Row, StorePicture, Tap, Title } from '../components/parts'
import { pictureOf, WEB_PAGES } from '../constants'
import type { Calculation } from '../model'
import { AddressBox, AddressHead, CardCommissionTag, CardsHead, CusotmerTagView } from './parts'
import type { AddressFormParams } from './StockCardAddAddressPage'

type AddressProps = AddressFormParams & { navigation: Navigation }

/**
 * Everything but navigation is passed on as route params, including the onResult function, through
 * which the address page hands back its record.
 */
export const AddDeliveryAddressView = ({ navigation, ...form }: AddressProps) => (
  <Tap onPress={() => navigation.navigate('StockCardAddAddressPage', form)}>
    <Card
      flex={1}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="spacingX2"
      backgroundColor="colorPrimaryDisabled"
    >
      <Glyph name="AddOutline" size={20} color="colorPrimary" />
      <Title color="colorPrimary">Add Delivery Address</Title>
    </Card>
  </Tap>
)

/**
 * Passing agentDTO along makes the address page start with the current values, so the agent edits
 * the address instead of typing it again.
 */
export const DeliveryAddressView = ({ navigation, ...form }: AddressProps) => (
  <Tap onPress={() => navigation.navigate('StockCardAddAddressPage', form)}>
    <Card gap="spacingX6" flex={1}>
      <AddressHead>
        <Glyph name="Edit" size={18} />
      </AddressHead>
      <AddressBox delivery={form.agentDTO} />
    </Card>
  </Tap>
)

interface OrderInfoProps {
  /**
   * Has to equal the id of an entry in quantityArray for that tab to be the active one. While it
   * is empty, the tabs are not rendered.
   */
  quantity?: string
  setQuantity: (quantity: string) => void
  quantityArray: { id: string; title: string }[]
  /**
   * May be missing, for instance before a price is known. The price is then '--' and the earnings
   * line is left out.
   */
  calculateData?: Calculation
  /** Only for the first restock. */
  showBenefits?: boolean
}

export function StorckCardOrderInfoView({
  quantity,
  setQuantity,
  quantityArray,
  calculateData = {},
  showBenefits,
}: OrderInfoProps) {
  // The listed price is struck through only if it differs from the charged one. Listed 1000 and
  // charged 800 shows both; 1000 and 1000 shows the price once. The checks are against undefined,
  // so a charged price of 0 is still printed as an amount.
  const { agentOptionalPrice: listed, agentOptionalActualPrice: charged } = calculateData
  return (
    <Card gap="spacingX6">
      <CardsHead />
      <Row label="Price">
        {listed !== undefined && listed !== charged && (
          <Figure size={14} color="colorTextAssist" textDecorationLine="line-through">
            {getAmountWithCurrency(listed)}
          </Figure>
        )}
        <Figure>{charged === undefined ? '--' : getAmountWithCurrency(charged)}</Figure>
      </Row>
      <CardCommissionTag amount={calculateData.sellCardCommissionAmount} />
      <Body color="colorTextNormal">Quantity</Body>
      {!!quantity && <QBCapsuleTabs scrollEnabled items={quantityArray} activeKey={quantity} onChange={setQuantity} />}
      <Separator />
      <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX4" gap="spacingX4">
        {calculateData.earnAmount !== undefined && (
          <Flex gap="spacingX2">
            <CusotmerTagView uri={pictureOf('tag-naira')} color="colorSuccess" title="Win" />
            <Hint flex={1}>
              Issue all and make at least <Hint color="colorSuccess">{wholeNaira(calculateData.earnAmount)}</Hint>
            </Hint>
          </Flex>
        )}
        <Tap onPress={() => openWebPage(WEB_PAGES.levelBenefits)}>
          <CusotmerTagView uri={pictureOf('tag-benefits')} color="colorAssist" title="Benefits" />
          <Hint flex={1}>Sell more, unlock larger inventory!</Hint>
          <Glyph name="right" size={12} />
        </Tap>
        {showBenefits && (
          <Flex gap="spacingX2">
            <CusotmerTagView uri={pictureOf('tag-freebies')} color="colorPrimary" title="Freebies" />
            <Hint flex={1}>Free card poster on first order</Hint>
          </Flex>
        )}
      </Box>
    </Card>
  )
}

const NOTES = { padding: px(4), borderRadius: px(8), backgroundColor: palette.mist }

/**
 * The limit of 100 is set on the field and repeated in the placeholder, so change both together.
 */
export const RestockCardsNotesView = ({
  notes = '',
  setNotes,
}: {
  notes?: string
  setNotes: (notes: string) => void
}) => (
  <Card gap="spacingX6">
    <Title>Notes(Optional)</Title>
    <Input.TextArea
      limit={100}
      height={72}
      placeholder="Limit 100 characters"
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      value={notes}
      onChange={setNotes}
      border={false}
      style={NOTES}
    />
  </Card>
)

interface RetentionProps {
  /**
   * The earnings per card that the dialog advertises, not the price of the order.
   */
  amount?: number
  visible: boolean
  setVisible: (visible: boolean) => void
  /** Called if the agent leaves nevertheless. */
  callBack: () => void
}

/**
 * Offers two ways out: the close control in the header leaves, and "Earn Now" stays. Tapping the
 * mask does nothing, so the agent has to pick one of them.
 */
export function RetentionPopView({ amount, visible, setVisible, callBack }: RetentionProps) {
  // Hides the dialog before callBack runs, so it is not left open over whatever callBack does
  // next. The "Earn Now" button only hides the dialog and never runs callBack.
  const leave = () => {
    setVisible(false)
    callBack()
  }
  const header = (
    <Box>
      <StorePicture name="retention" width={328} height={110} />
      <CloseHeader onPress={leave} />
    </Box>
  )
  return (
    <CentredDialog visible={visible} maskClosable={false} header={header} bodyContainerStyle={{ overflow: 'hidden' }}>
      <DialogTitle fontWeight="700">Don't Miss Out!</DialogTitle>
      <Box gap="spacingX1">
        <DialogText>
          Don't Miss Out <DialogText color="colorPrimary">₦100,000 Easy Money</DialogText>
        </DialogText>
        <DialogText>{`Earn up to ${wholeNaira(amount)} Per Card.`}</DialogText>
      </Box>
      <Button block title="Earn Now" onPress={() => setVisible(false)} />
    </CentredDialog>
  )
}
