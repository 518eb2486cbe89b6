import { useTheme } from 'design-kit'
import { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
import { NodeFoot, NodePage, NodeScreen, type NodeScreenProps, useNodeData } from '../frame'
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

function BusinessLoanContacts() {
  const apiResponseData = useNodeData()
  const { contacts, showSkip, updateContactInfo, isSubmitDisabled, buildSubmitParams } = useContactsData()
  const { selectContactAction, handleRelationshipSelect, handleSkipClick, handleBack } = useContactActions({
    updateContactInfo,
  })
  const { isSubmitting, handleConfirm } = useContactSubmit({ buildSubmitParams })
  const [first, second] = contacts
  const wiring = {
    apiResponseData,
    onPhoneChange: (index: number, phone: string) => updateContactInfo(index, 'contactPhone', phone),
    onNameChange: (index: number, name: string) => updateContactInfo(index, 'contactName', name),
    onRelationshipChange: handleRelationshipSelect,
    onSelectFromContacts: selectContactAction,
  }

  return (
    <NodePage
      title="Key Contacts"
      onQuit={handleBack}
      bottomContent={
        <NodeFoot
          disabled={isSubmitDisabled || isSubmitting}
          showSkip={showSkip}
          onSubmit={handleConfirm}
          onSkipLog={handleSkipClick}
        />
      }
    >
      <ContactTipsArea />
      <ContactFormItem {...wiring} contactIndex={0} contact={first} />
      <ContactFormItem {...wiring} contactIndex={1} contact={second} />
    </NodePage>
  )
}

export default function BusinessLoanNodeContacts(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="contacts">
      <BusinessLoanContacts />
    </NodeScreen>
  )
}
