/*
 * Shows two contact cards whose values and errors live together in one state array. Each edit
 * passes through `change`, which compares the new number with the other card and then replaces the
 * edited entry. The Next button navigates to the result page without looking at the cards.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { isFastClick } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { ProvideBy } from '../../components/ProvideBy'
import { PlainPage } from '../components/PlainPage'
import { ContactCard } from './components/ContactCard'
import { RouterList } from './components/RouterList'
import { MESSAGES } from './model'

/**
 * Both cards start with this same object. That works because edits build a new value by spreading
 * and never write into it.
 */
const EMPTY = { contactName: '', contactPhone: '', contactType: '' }
type Contact = typeof EMPTY

/**
 * The name and number are fixed prompts. A press on the person hands the value back unchanged, and
 * only the relationship tags alter it.
 */
const ContactItem = ({
  index,
  value,
  error,
  onChange,
}: {
  index: number
  value: Contact
  error: string
  onChange: (value: Contact) => void
}) => (
  <ContactCard
    index={index}
    name="Select a contact"
    number="Select a contact"
    error={error}
    relationship={value.contactType}
    onPick={() => onChange(value)}
    onRelationship={contactType => onChange({ ...value, contactType })}
  />
)

/** The earlier page for key contacts. It picks nobody and saves nothing; applications use `LoanContact`. */
export default function AddContact({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  // The index, 1 or 2, is the card's visible number, its React key and the way `change` finds it.
  const [cards, setCards] = useState([1, 2].map(index => ({ index, value: EMPTY, error: '' })))

  function change(index: number, value: Contact) {
    // An empty number never counts as taken, otherwise two blank cards would clash with each
    // other.
    const isTaken = cards.some(
      card => card.index !== index && value.contactPhone && card.value.contactPhone === value.contactPhone,
    )
    // Only the edited entry is replaced; the other card keeps its object and its error.
    setCards(
      cards.map(card =>
        card.index === index ? { index, value, error: isTaken ? MESSAGES.duplicateNumber : card.error } : card,
      ),
    )
  }

  return (
    <PlainPage
      title="Add Contact"
      ground={colors.colorBackgroundGray}
      onBack={() => RNBridge.pop(navigation)}
      foot={<LoanButton title="Next" onPress={() => isFastClick() || navigation.navigate('AddContactResult')} />}
    >
      <RouterList />
      <Text accessibilityRole="header" variant="fontT4" fontWeight="600" color="colorTextMain" marginTop="spacingX8">
        Key Contacts Information
      </Text>
      <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX2" marginBottom="spacingX6">
        Kindly provide 2 key contacts information to strengthen your application. These contacts must be authentic and
        active.
      </Text>
      {cards.map(card => (
        <ContactItem key={card.index} {...card} onChange={value => change(card.index, value)} />
      ))}
      <ProvideBy />
    </PlainPage>
  )
}
