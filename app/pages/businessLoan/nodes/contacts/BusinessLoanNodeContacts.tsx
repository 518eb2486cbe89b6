/*
 * Builds the key contacts step, in which two contacts must be filled in before the form can be
 * confirmed. ContactsScope holds the form data, and both the contact forms and the footer read it
 * through useContacts, so an edit in a form decides at once whether the footer's button is
 * enabled. Edits go back by contact index, and confirming sends the parameters built from both
 * contacts.
 */
import { useTheme } from 'design-kit'
import { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
import { createFormScope, NodeFoot, NodePage, NodeScreen, type NodeScreenProps, useNodeData } from '../frame'
import { ContactFormItem } from './ContactFormItem'
import { useContactActions, useContactSubmit, useContactsData } from './hooks'

function ContactTipsArea() {
  const { colors } = useTheme()
  return (
    <InfoGradientBanner
      message="Kindly provide 2 key contacts information to support your application, they have to be people who know you and we can reach."
      backgroundColor={colors.colorAssistBackground}
      textColor={colors.colorAssist}
      iconColor={colors.colorAssist}
    />
  )
}

/**
 * The components that call useContacts must be rendered inside ContactsScope. The footer is,
 * although it is passed as a prop.
 */
const [ContactsScope, useContacts] = createFormScope(useContactsData)

function ContactForms() {
  const apiResponseData = useNodeData()
  const { contacts, updateContactInfo } = useContacts()
  const { selectContactAction, handleRelationshipSelect } = useContactActions({ updateContactInfo })
  const [first, second] = contacts
  // Shared by both forms. Each handler takes the contact's index first, so one set serves both.
  const wiring = {
    apiResponseData,
    onPhoneChange: (index: number, phone: string) => updateContactInfo(index, 'contactPhone', phone),
    onNameChange: (index: number, name: string) => updateContactInfo(index, 'contactName', name),
    onRelationshipChange: handleRelationshipSelect,
    onSelectFromContacts: selectContactAction,
  }
  return (
    <>
      <ContactFormItem {...wiring} contactIndex={0} contact={first} />
      <ContactFormItem {...wiring} contactIndex={1} contact={second} />
    </>
  )
}

function Foot({ onSkipLog }: { onSkipLog: () => void }) {
  // The button is disabled while either contact is incomplete, and again while a submission runs.
  const { showSkip, isSubmitDisabled, buildSubmitParams } = useContacts()
  const { isSubmitting, handleConfirm } = useContactSubmit({ buildSubmitParams })
  return (
    <NodeFoot
      disabled={isSubmitDisabled || isSubmitting}
      showSkip={showSkip}
      onSubmit={handleConfirm}
      onSkipLog={onSkipLog}
    />
  )
}

function BusinessLoanContacts() {
  // Called outside ContactsScope, hence without updateContactInfo. Only the two tracking handlers
  // are used here, and they do not need it.
  const { handleBack, handleSkipClick } = useContactActions()
  return (
    <ContactsScope>
      <NodePage title="Key Contacts" onQuit={handleBack} bottomContent={<Foot onSkipLog={handleSkipClick} />}>
        <ContactTipsArea />
        <ContactForms />
      </NodePage>
    </ContactsScope>
  )
}

export default function BusinessLoanNodeContacts(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="contacts">
      <BusinessLoanContacts />
    </NodeScreen>
  )
}
