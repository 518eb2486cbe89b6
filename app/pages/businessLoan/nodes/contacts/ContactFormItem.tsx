/*
 * Renders the card for one contact: phone number with an address book button, name, and
 * relationship chips. It keeps no state, so each edit is passed up with contactIndex and shows
 * only when the parent sends back a new contact. The phone number is normalized both when it is
 * shown and when it is edited, so the field and the stored value use the same local form.
 */
import { normalizeLocalPhoneNumber } from 'app/utils'
import { Box, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { FormItemTextInput } from '../../form'
import { PhoneNumberInput } from '../../form/phone'
import { ChoiceChips } from '../components/ChoiceChips'
import { Heading, NodeCard } from '../components/sections'
import { CONTACT_RELATIONSHIP_OPTIONS, contactFieldName, type KeyContact } from './model'

interface ContactFormItemProps {
  /**
   * Counts from 0, while the texts count from 1: index 1 shows "Contact Person 2" and has the test
   * ID "contact-2", but its name field is "contactName1".
   */
  contactIndex: number
  contact: KeyContact
  /** For what the server says of the name. */
  apiResponseData?: object
  onPhoneChange: (index: number, phone: string) => void
  onNameChange: (index: number, name: string) => void
  onRelationshipChange: (index: number, value: string) => void
  /**
   * The result is ignored here, so the handler must deal with its own failures.
   */
  onSelectFromContacts: (index: number) => unknown
}

export function ContactFormItem({
  contactIndex,
  contact: { contactName, contactPhone, contactRelationship },
  apiResponseData,
  onPhoneChange,
  onNameChange,
  onRelationshipChange,
  onSelectFromContacts,
}: ContactFormItemProps) {
  // The theme is needed only for the icon, which takes a colour value; the texts below take colour
  // names.
  const { colors } = useTheme()
  return (
    <Box testID={`contact-${contactIndex + 1}`}>
      <Heading title={`Contact Person ${contactIndex + 1}`} />
      <NodeCard paddingBottom="spacingX8">
        <Box marginBottom="spacingX6">
          <PhoneNumberInput
            label="Contact's Mobile Number"
            placeholder="Enter their mobile number"
            value={normalizeLocalPhoneNumber(contactPhone)}
            onChangeText={phone => onPhoneChange(contactIndex, normalizeLocalPhoneNumber(phone))}
            addonAfter={
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`Pick contact ${contactIndex + 1} from the address book`}
                hitSlop={10}
                onPress={() => onSelectFromContacts(contactIndex)}
                style={{ marginTop: px(8) }}
              >
                <IconFont name="Addressbook" size={px(24)} color={colors.colorPrimary} />
              </Pressable>
            }
          />
        </Box>
        <FormItemTextInput
          fieldName={contactFieldName('contactName', contactIndex)}
          label="Contact's Name"
          placeholder="Enter their full name"
          apiData={apiResponseData}
          value={contactName}
          onValueChange={name => onNameChange(contactIndex, name)}
        />
        <ContactRelationshipSelector
          selectedValue={contactRelationship}
          onSelect={value => onRelationshipChange(contactIndex, value)}
        />
      </NodeCard>
    </Box>
  )
}

/**
 * Both props are optional: without onSelect a press does nothing. A stored relationship that is
 * not among the options leaves all chips unselected, though the contact still counts as having
 * one.
 */
export const ContactRelationshipSelector = (props: { selectedValue?: string; onSelect?: (value: string) => void }) => (
  <Box marginHorizontal="spacingX8">
    <Text variant="fontT2" color="colorTextMain">
      Your relationship with them
    </Text>
    <ChoiceChips options={CONTACT_RELATIONSHIP_OPTIONS} selected={props.selectedValue} onSelect={props.onSelect} />
  </Box>
)
