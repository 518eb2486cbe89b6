/*
 * Holds the small views that the order form and the order details share, so that an address, the
 * card heading and the commission look the same before and after ordering. They keep no state and
 * only draw what they are given.
 */
import { getPhoneNumberWithoutCountryCode, wholeNaira } from 'app/utils'
import { Box, type ColorToken, Flex, Glyph, px } from 'design-kit'
import type { ReactNode } from 'react'
import { Hint, StorePicture, Title } from '../components/parts'
import type { Delivery } from '../model'

/**
 * The country code is stripped before +234 is put in front, so a stored number that already has
 * the code does not show it twice. Without a number there is no line.
 */
const Mobile = ({ number, kind }: { number?: string; kind: string }) =>
  number ? <Hint>{`+234 ${getPhoneNumberWithoutCountryCode(number)} (${kind})`}</Hint> : null

/**
 * join() writes a missing part as an empty text, so the word "undefined" does not appear in the
 * name or the address.
 */
export function AddressBox({ delivery = {} }: { delivery?: Delivery }) {
  const { consigneeFirstName, consigneeLastName, consigneeMobile, agentAddressDTO: address = {} } = delivery
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6" gap="spacingX2">
      <Title>{[consigneeFirstName, consigneeLastName].join(' ')}</Title>
      <Mobile number={consigneeMobile} kind="Primary" />
      <Mobile number={address.consigneeReserveMobile} kind="Secondary" />
      <Hint>
        {[address.consigneeAddress, address.consigneeCity, address.consigneeLga, address.consigneeState].join(', ')}
      </Hint>
    </Box>
  )
}

/**
 * The children go to the right of the title, which takes up the free width: an edit icon in the
 * form, a fold arrow in the details.
 */
export const AddressHead = ({ children }: { children: ReactNode }) => (
  <Flex gap="spacingX2" flexGrow={1}>
    <Glyph name="PositionFill" size={18} color="colorPrimary" />
    <Title flex={1}>Delivery Address</Title>
    {children}
  </Flex>
)

/**
 * The negative margin makes the second picture overlap the first by 20 units.
 */
export const CardsHead = () => (
  <Flex>
    <Box flex={1} gap="spacingX1">
      <Title variant="fontT4_M">Kovalo Cards</Title>
      <Hint>2 random card types included</Hint>
    </Box>
    <StorePicture name="card-purple" width={56} height={35} />
    <StorePicture name="card-blue" width={56} height={35} style={{ marginLeft: -px(20), marginTop: px(8) }} />
  </Flex>
)

export const CusotmerTagView = ({ uri, color, title }: { uri: string; color: ColorToken; title: string }) => (
  <Flex
    backgroundColor={color}
    borderRadius="borderRadiusX2"
    paddingHorizontal="spacingX2"
    paddingVertical="spacingX1"
    gap="spacingX1"
  >
    <StorePicture uri={uri} width={12} height={12} />
    <Hint variant="fontT1_M" color="whiteFont">
      {title}
    </Hint>
  </Flex>
)

/**
 * Renders nothing for a missing, zero or negative amount, so callers can pass the commission
 * without checking it.
 */
export const CardCommissionTag = ({ amount = 0 }: { amount?: number }) =>
  amount > 0 && (
    <Box
      alignSelf="flex-end"
      borderRadius="borderRadiusX2"
      paddingHorizontal="spacingX3"
      paddingVertical="spacingX1"
      style={{ backgroundColor: '#E4F7F0' }}
    >
      <Hint color="colorSuccess">{`${wholeNaira(amount)} back per card sold`}</Hint>
    </Box>
  )
