/*
 * Draws the form for two contacts and passes them on when Next is pressed. `useContactForm` holds
 * the rows and their errors; each field reports its change to it and is redrawn from the new rows.
 * The screens that use the form decide what submitting, failing and going back mean. The button
 * shows its loading state while the check and the submission run.
 */
import { Card } from 'app/components'
import { acceptLocalDigits, useIsOpen, useOneAtATime } from 'app/utils'
import { Box, ErrorText, Flex, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Image } from 'react-native'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { RELATIONSHIPS } from '../../../creditNodes/contacts/model'
import { InfoField, Tiles } from '../../../creditNodes/personalInfo'
import { creditPicture } from '../../../creditNodes/pictures'
import { GreyPage } from '../../components/parts'
import { withOpacity } from '../../model'
import { type Contact, useContactForm } from '../useContactForm'

interface ContactItemProps {
  /** 0 or 1. */
  place: number
  value: Contact
  /**
   * Empty when there is nothing to correct; no error line is drawn then.
   */
  error: string
  /**
   * Takes the changed fields alone; the hook merges them into the contact at `place` and checks it
   * again.
   */
  onChange: (place: number, changes: Partial<Contact>) => void
}

const ContactItem = ({ place, value, error, onChange }: ContactItemProps) => (
  <Card gap="spacingX6" title={`Contact ${place + 1}`}>
    <InfoField
      placeholder="Full name"
      value={value.nickName}
      onChangeText={nickName => onChange(place, { nickName })}
    />
    <InfoField
      placeholder="Phone number"
      keyboardType="phone-pad"
      value={value.phone}
      accept={acceptLocalDigits}
      onChangeText={phone => onChange(place, { phone })}
    />
    {!!error && <ErrorText role="alert">{error}</ErrorText>}
    <Tiles
      title="Relationship"
      options={RELATIONSHIPS}
      columns={2}
      areWords
      value={value.tag}
      onChange={tag => onChange(place, { tag })}
    />
  </Card>
)

interface ContactFormProps {
  notice: string
  /**
   * Blocks Next while the caller is not ready, for instance while its application is still being
   * opened.
   */
  disabled?: boolean
  /** Gets the contacts once they are valid. */
  onSubmit: (contacts: Contact[]) => Promise<unknown>
  /**
   * Also gets what the check itself throws, not just a failed `onSubmit`.
   */
  onFailure: (error: unknown) => void
  /**
   * Serves the page's own back button; the screens register the system's with `useBackHandler`.
   */
  onBack: () => void
  children?: ReactNode
}

/** The page on which two contacts are entered. */
export function ContactForm({ notice, disabled, onSubmit, onFailure, onBack, children }: ContactFormProps) {
  const accent = useLoanAccent()
  // `at` gets the keys "0" and "1", the same ones under which `check` reports the errors, so the
  // scroll can find the row that failed.
  const { rows, onChange, check, scrollRef, at } = useContactForm()
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()

  const next = () =>
    run(async () => {
      const contacts = await check()
      // The check waits for number look-ups, and the screen may be gone by then, so `isOpen` is
      // read afterwards. Awaiting `onSubmit` keeps the button loading until it settles and lets
      // its failure reach `onFailure`.
      if (contacts && isOpen.current) await onSubmit(contacts)
    }).catch(onFailure)

  return (
    <GreyPage
      title="Add Contacts"
      avoidsKeyboard
      scrollRef={scrollRef}
      foot={<LoanButton title="Next" disabled={disabled} loading={isRunning} onPress={next} />}
      onBack={onBack}
    >
      <Box gap="spacingX6" paddingBottom="spacingX8">
        <Flex
          gap="spacingX4"
          padding="spacingX6"
          borderRadius="borderRadiusX6"
          style={{ backgroundColor: withOpacity(accent, 0.1) }}
        >
          <Image source={creditPicture('line-airtime')} tintColor={accent} style={{ width: px(24), height: px(24) }} />
          <Text variant="fontT2" flex={1} style={{ color: accent }}>
            {notice}
          </Text>
        </Flex>
        {Object.entries(rows).map(([key, { contact, error }], place) => (
          <Box key={key} ref={at(key)}>
            <ContactItem place={place} value={contact} error={error} onChange={onChange} />
          </Box>
        ))}
      </Box>
      {children}
    </GreyPage>
  )
}
