/*
 * Draws the contact step: the address, the mobile number and the WhatsApp number, all read from
 * the shared business information store. Edits of the address and of the WhatsApp number go
 * straight back to that store. The mobile number is changed on a page of the host, after which the
 * record is loaded again. Reviewers' objections are looked up field by field and shown as errors,
 * and a refused address goes either to a modal opened here or to the dialog of the address input.
 */
import RNBridge, { useOnComeBack } from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { isFastClick, normalizeLocalPhoneNumber } from 'app/utils'
import { Text } from 'design-kit'
import { useRef } from 'react'
import { SectionHeader } from '../../form/fields/SectionHeader'
import { ContactInfoSection } from '../../form/phone'
import { NodeElementName, trackNodeClick } from '../../route/tracking'
import { showAddressBusinessErrorModal } from '../../shared/businessInfo/AddressBusinessErrorModal'
import { ADDRESS_BUSINESS_API_ERROR_CODES } from '../../shared/businessInfo/addressErrors'
import { Card } from '../components/Card'
import { SECTION_HINTS, SECTION_TITLES, TRACKED_NODE } from '../constants'
import { isWhatsappLocalLengthInvalid } from '../phones'
import { ADDRESS_KEYS, type Address, INITIAL_ADDRESS_DATA, pick } from '../record'
import { type BusinessInfoValue, useBusinessInfo } from '../store'
import { AddressInput } from './AddressInput'
import { useObjections } from './objections'

/** Returns the function that opens the host's page for the mobile number. The record reloads after the return. */
function useMobileNumberChange({ getBusinessInfo }: BusinessInfoValue) {
  // Tells a return from the number page from other returns, which must not reload the record. It
  // is a ref because nothing on the screen depends on it.
  const isAway = useRef(false)

  useOnComeBack(() => {
    if (isAway.current) void getBusinessInfo()
    isAway.current = false
  })

  return () => {
    // Drops a quick second tap, which would otherwise track the click and open the page twice.
    if (isFastClick()) return
    trackNodeClick(TRACKED_NODE, '3', NodeElementName.CHANGE, { scenario: 'ApplyForCredit' }, 'Address')
    // Set before the call, so that a return counts even if the promise has not settled by then.
    isAway.current = true
    RNBridge.nativeBridge(getBridgeParams('page', 'open', { path: '/main/accountNumber' })).catch(() => {})
  }
}

export interface ContactStepProps {
  /** The node's data, with the reviewers' objections to its fields. */
  apiResponseData?: Record<string, unknown>
  /** The texts say "contact address" instead of "business address". */
  useContactAddressCopy?: boolean
  /** The page only has this step. A merchant who is not at the address can then change it or leave. */
  isStep2Only?: boolean
}

/**
 * Both numbers are normalized for display, but the length check takes the WhatsApp number as it is
 * stored. Its message comes before a reviewer's objection to the same field.
 */
export function ContactInformationEnhanced(props: ContactStepProps) {
  const { apiResponseData, useContactAddressCopy: isContactCopy, isStep2Only } = props
  const info = useBusinessInfo()
  const changeMobileNumber = useMobileNumberChange(info)
  const objectionTo = useObjections(apiResponseData, info)
  // The initial values stand in for address keys that `pick` does not return, as the input needs a
  // whole Address.
  const address: Address = { ...INITIAL_ADDRESS_DATA, ...pick(info, ADDRESS_KEYS) }
  const mobileNumber = normalizeLocalPhoneNumber(info.mobileNum)
  const whatsapp = normalizeLocalPhoneNumber(info.whatsapp)

  // Answers the address input's `onRefusal`. True means that the modal takes over: the input then
  // shows no dialog and clears nothing. On a page with more steps the same code gives false, and
  // the input handles it in the usual way.
  function offerToModify(code: string, message: string) {
    const isElsewhere = code === ADDRESS_BUSINESS_API_ERROR_CODES.ADDRESS_BUSINESS_ERROR && !!isStep2Only
    if (isElsewhere)
      showAddressBusinessErrorModal(code, message, { useContactAddressCopy: isContactCopy }).catch(() => {})
    return isElsewhere
  }

  return (
    <>
      <SectionHeader
        title={isContactCopy ? SECTION_TITLES.CONTACT_ADDRESS : SECTION_TITLES.BUSINESS_ADDRESS}
        marginBottom="spacingX2"
      />
      <Text variant="fontT2" color="colorTextNormal" marginBottom="spacingX6">
        {SECTION_HINTS.BUSINESS_ADDRESS}
      </Text>
      <Card paddingBottom="spacingX2" marginBottom="spacingX8">
        <AddressInput
          value={address}
          errors={{
            stateName: objectionTo('stateName'),
            areaName: objectionTo('areaName'),
            lgaName: objectionTo('lgaName'),
            addressDetail: objectionTo('addressDetail'),
          }}
          onAddressChange={info.updateInfoByJson}
          onRefusal={offerToModify}
        />
      </Card>
      <ContactInfoSection
        mobileNumber={mobileNumber}
        mobileNumberError={objectionTo('mobileNum')}
        onChangeMobile={changeMobileNumber}
        whatsappNumber={whatsapp}
        whatsappNumberError={
          isWhatsappLocalLengthInvalid(info.whatsapp)
            ? 'Please enter a valid WhatsApp number.'
            : objectionTo('whatsapp')
        }
        onWhatsappNumberChange={number => info.updateInfo('whatsapp', number)}
      />
    </>
  )
}
