/*
 * Collects the name, phone number, place, street and email for a delivery in local state, starting
 * from the record in the route params. Confirm is enabled once the required fields pass their
 * checks; it then builds a new Delivery, hands it to onResult and closes the page. Phone numbers
 * are edited without the country code and get PHONE_PREFIX back on confirm. The incoming record is
 * not changed, so leaving without confirming has no effect on the caller.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { acceptLocalDigits, formatPhoneNumber, getPhoneNumberWithoutCountryCode } from 'app/utils'
import { Button, Input, px, type Rule, withoutBlanks } from 'design-kit'
import { useEffect, useState } from 'react'
import { logView } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { AreaPicker, NO_PLACE, type Place } from '../components/AreaPicker'
import { Hint } from '../components/parts'
import { PHONE_PREFIX } from '../constants'
import { type AddressNode, type Delivery, isMobileNumber } from '../model'
import { addressRule } from './model'

/**
 * With areaRequired the third level of the place has to be settled before Confirm is enabled;
 * otherwise the first two levels are enough.
 */
export interface AddressFormParams {
  agentDTO?: Delivery
  onResult?: (delivery: Delivery) => void
  areaRequired?: boolean
}

/** Uses the text sizes of the picker's rows, which are between the fields. */
const FIELD = {
  labelPosition: 'left',
  wingBlank: false,
  labelTextStyle: { fontSize: px(14), lineHeight: px(18) },
  inputStyle: { fontSize: px(14) },
} as const
/**
 * Replaces the inputStyle spread in from FIELD instead of merging with it, so the font size has to
 * be repeated here.
 */
const TWO_LINES = { fontSize: px(14), minHeight: px(60), textAlignVertical: 'top' } as const
/**
 * A validator reports undefined for a valid text and the message otherwise. isComplete repeats the
 * same check for the button, so change both together.
 */
const MOBILE_RULES: Rule[] = [
  { validator: (text, report) => report(isMobileNumber(text) ? undefined : 'Incorrect mobile number') },
]
const STREET_RULES: Rule[] = [{ validator: (text, report) => report(addressRule(text)) }]

/**
 * Either a name or a code is enough to count as chosen.
 */
const isChosen = (node?: AddressNode) => !!(node?.name || node?.code)

/** Hands the delivery record back to the order; it stores nothing. */
export default function StockCardAddAddressPage({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: AddressFormParams }
}) {
  const { agentDTO = {}, onResult, areaRequired } = route.params ?? {}
  const address = agentDTO.agentAddressDTO ?? {}
  // The number already on record. It cannot be edited here: the mobile field holds the reserve
  // number, and a hint below the field shows this one.
  const primary = getPhoneNumberWithoutCountryCode(agentDTO.consigneeMobile)
  const [firstName, setFirstName] = useState(agentDTO.consigneeFirstName ?? '')
  const [lastName, setLastName] = useState(agentDTO.consigneeLastName ?? '')
  const [mobile, setMobile] = useState(getPhoneNumberWithoutCountryCode(address.consigneeReserveMobile))
  const [street, setStreet] = useState(address.consigneeAddress ?? '')
  const [email, setEmail] = useState(address.email ?? '')
  // The order is state, LGA, city, and the AreaPicker gets and returns the levels in this same
  // order.
  const [place, setPlace] = useState<Place>([
    { name: address.consigneeState, code: address.consigneeStateId },
    { name: address.consigneeLga, code: address.consigneeLgaId },
    { name: address.consigneeCity, code: address.consigneeCityId },
  ])
  // These names are shifted against the record: city is the delivery's LGA, and area is its city.
  // confirm() maps them back, so matching the fields by name there would store places at the wrong
  // level.
  const [state, city, area] = place

  useEffect(() => logView('QBCardLogisticsInput'), [])

  // An optional area may stay empty. A required one needs a name, or has to be the NO_PLACE object
  // itself: the comparison is by identity, so an equal copy would not count.
  const hasPlace = isChosen(state) && isChosen(city) && (!areaRequired || !!area?.name || area === NO_PLACE)
  // addressRule returns the error text, so undefined means a valid street. The email is optional
  // and does not hold up the button.
  const isComplete = !!firstName && !!lastName && isMobileNumber(mobile) && hasPlace && !addressRule(street)

  function confirm() {
    // Another press while the page is already closing would call onResult again and pop once more.
    if (!navigation.isFocused()) return
    // With primary number A and typed number B, the record gets A as the main number and B as the
    // reserve. Without a primary number, B is used for both.
    onResult?.({
      consigneeFirstName: firstName,
      consigneeLastName: lastName,
      consigneeMobile: formatPhoneNumber(PHONE_PREFIX, primary || mobile),
      agentAddressDTO: {
        consigneeAddress: street,
        consigneeState: state?.name,
        consigneeStateId: state?.code,
        consigneeLga: city?.name,
        consigneeLgaId: city?.code,
        consigneeCity: area?.name,
        consigneeCityId: area?.code,
        consigneeReserveMobile: formatPhoneNumber(PHONE_PREFIX, mobile),
        email,
      },
    })
    // Comes after onResult, so the caller has the new address before its page is shown again.
    RNBridge.pop(navigation)
  }

  return (
    <AgentPage
      avoidsKeyboard
      title="Add Shipping Address"
      foot={<Button block title="Confirm" disabled={!isComplete} onPress={confirm} />}
    >
      <Hint>Please enter your delivery details and use an actual house address, not a P.O.BOX</Hint>
      <Card gap="spacingNull" paddingTop="spacingX2">
        <Input.Base
          {...FIELD}
          label="First Name"
          placeholder="First name"
          maxLength={25}
          value={firstName}
          onChangeText={setFirstName}
        />
        <Input.Base
          {...FIELD}
          label="Last Name"
          placeholder="Last name"
          maxLength={25}
          value={lastName}
          onChangeText={setLastName}
        />
        <Input.Base
          {...FIELD}
          label="+0234"
          placeholder="Mobile number"
          keyboardType="phone-pad"
          accept={acceptLocalDigits}
          rules={MOBILE_RULES}
          value={mobile}
          onChangeText={setMobile}
        />
        {!!primary && (
          <Hint marginTop="spacingX4">
            {`${primary} has been set as your primary phone number. Add a different secondary number (preferably active on WhatsApp) for easier contact.`}
          </Hint>
        )}
      </Card>
      <Card gap="spacingNull" paddingTop="spacingX2">
        <AreaPicker
          value={place}
          onChange={setPlace}
          errorRow="tapped"
          placeholders={['Select', 'Select', areaRequired ? 'Select' : 'Select(Optional)']}
        />
        <Input.Base
          {...FIELD}
          required
          labelWrapStyle={{ alignSelf: 'flex-start', marginTop: px(12) }}
          multiline
          label="Full Address"
          placeholder="e.g. 32, Kolawole Street"
          numberOfLines={2}
          inputStyle={TWO_LINES}
          maxLength={100}
          rules={STREET_RULES}
          value={street}
          onChangeText={setStreet}
        />
        <Hint color="colorPrimary" marginTop="spacingX4">
          * Including Street, house NO. or landmark or nearest bus stop for express delivery
        </Hint>
      </Card>
      <Card gap="spacingX6" paddingVertical="spacingX2">
        <Input.Base
          {...FIELD}
          label="Email"
          placeholder="Enter Email(Optional)"
          keyboardType="email-address"
          autoCapitalize="none"
          accept={withoutBlanks()}
          inputWrapStyle={{ borderBottomWidth: 0 }}
          value={email}
          onChangeText={setEmail}
        />
      </Card>
    </AgentPage>
  )
}
