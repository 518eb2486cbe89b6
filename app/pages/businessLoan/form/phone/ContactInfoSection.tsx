/*
 * Lays out two phone fields in one card, with a description under the first and a copy button
 * under the second. The section keeps no state: the numbers come from the parent, and edits go
 * back through the two change callbacks. The copy button uses the WhatsApp callback, so a copied
 * number appears once the parent passes it back as `whatsappNumber`.
 */
import { Card } from 'app/components'
import { Box, Text } from 'design-kit'
import type { Ref } from 'react'
import { SectionHeader } from '../fields/SectionHeader'
import { PhoneNumberInput, type PhoneNumberInputHandle } from './PhoneNumberInput'
import { SameAsMobileButton } from './SameAsMobileButton'

interface ContactInfoSectionProps {
  title?: string
  /**
   * Without it the first field is empty and the copy button is disabled.
   */
  mobileNumber?: string
  mobileDescription?: string
  /**
   * False by default, so the number is changed through the link rather than by typing.
   */
  mobileEditable?: boolean
  mobileNumberError?: string
  mobileInputRef?: Ref<PhoneNumberInputHandle>
  onMobileNumberChange?: (digits: string) => void
  /** Without it there is no link in the description. */
  onChangeMobile?: () => void
  changeLinkText?: string
  whatsappNumber?: string
  /**
   * False also disables the copy button, which would otherwise change a locked field.
   */
  whatsappEditable?: boolean
  whatsappNumberError?: string
  whatsappInputRef?: Ref<PhoneNumberInputHandle>
  onWhatsappNumberChange?: (digits: string) => void
}

/**
 * Shown even when `onChangeMobile` is missing. A caller without that link can pass its own
 * `mobileDescription`.
 */
const DESCRIPTION =
  "This mobile number is linked to your account for login, payments, and essential verification. We'll also use it for phone verification. If this number is not reachable, you can update it."

/** The account's own number, and one for WhatsApp. Has no margin at its sides. */
export function ContactInfoSection({
  title = 'Your Contact Information',
  mobileNumber,
  mobileDescription = DESCRIPTION,
  mobileEditable = false,
  mobileNumberError,
  mobileInputRef,
  onMobileNumberChange,
  onChangeMobile,
  changeLinkText = 'Change ›',
  whatsappNumber,
  whatsappEditable = true,
  whatsappNumberError,
  whatsappInputRef,
  onWhatsappNumberChange,
}: ContactInfoSectionProps) {
  // Passes on the number as the parent supplied it. Typed text, by contrast, goes through
  // `nationalDigits` in the phone field first.
  function copyNumber(number: string) {
    try {
      // An exception thrown here is caught, so it does not escape from the press handler.
      if (onWhatsappNumberChange) onWhatsappNumberChange(number)
    } catch {
      // After a failure the number can still be typed.
    }
  }

  // The card has no side padding because the phone fields bring their own margin; the description
  // sets a matching one. The link is nested in the description's text, so it wraps as part of the
  // sentence.
  return (
    <Box>
      <SectionHeader title={title} />
      <Card paddingHorizontal="spacingNull" gap="spacingX6">
        <PhoneNumberInput
          ref={mobileInputRef}
          label="Mobile Number"
          placeholder="Your mobile number"
          editable={mobileEditable}
          allowClear={false}
          value={mobileNumber}
          errorText={mobileNumberError}
          onChangeText={onMobileNumberChange}
        />
        <Text variant="fontT2" color="colorTextNormal" marginHorizontal="spacingX8">
          {mobileDescription}
          {onChangeMobile && ' '}
          {onChangeMobile && (
            <Text role="link" variant="fontT2" color="colorPrimary" onPress={onChangeMobile}>
              {changeLinkText}
            </Text>
          )}
        </Text>
        <PhoneNumberInput
          ref={whatsappInputRef}
          label="Your WhatsApp number"
          placeholder="Your WhatsApp number"
          editable={whatsappEditable}
          value={whatsappNumber}
          errorText={whatsappNumberError}
          onChangeText={onWhatsappNumberChange}
        />
        <SameAsMobileButton mobileNumber={mobileNumber} disabled={!whatsappEditable} onPress={copyNumber} />
      </Card>
    </Box>
  )
}
