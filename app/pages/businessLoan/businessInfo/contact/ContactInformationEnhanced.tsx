import RNBridge, { useOnComeBack } from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { isFastClick, normalizeLocalPhoneNumber, ok_str, usePause } from 'app/utils'
import { Text } from 'design-kit'
import { useEffect, useRef } from 'react'
import { SectionHeader } from '../../form/fields/SectionHeader'
import { ContactInfoSection } from '../../form/phone'
import { NodeElementName, trackNodeClick } from '../../route/tracking'
import { showAddressBusinessErrorModal } from '../../shared/businessInfo/AddressBusinessErrorModal'
import { ADDRESS_BUSINESS_API_ERROR_CODES } from '../../shared/businessInfo/addressErrors'
import { Card } from '../components/Card'
import { SECTION_HINTS, SECTION_TITLES, TRACKED_NODE } from '../constants'
import { type BusinessInfoErrorHandler, getFieldError } from '../fieldErrors'
import { isWhatsappLocalLengthInvalid } from '../phones'
import { ADDRESS_KEYS, type Address, INITIAL_ADDRESS_DATA, pick } from '../record'
import { type StepProps, StepSaveButton, useContactInformationSaving, useOwnSave, useWrite } from '../stepSaving'
import { useBusinessInfo, useBusinessInfoField } from '../store'
import { type AddressInputHandle, AddressInputWithErrorHandling } from './AddressInputWithErrorHandling'
import { useAddressErrorEvents } from './addressErrorEvents'

export interface ContactStepProps extends StepProps {
  /** Saves shortly after each change of the address. */
  enableAutoSave?: boolean
  /** Holds the reviewers' objections, field by field. */
  apiResponseData?: object
  /** Speaks of the contact address, not of the business address. */
  useContactAddressCopy?: boolean
  /** The step stands alone: a merchant who is not at the address is offered to modify it or to quit. */
  isStep2Only?: boolean
  /** These two are accepted only. */
  pickerRefs?: object
  errorHandler?: BusinessInfoErrorHandler
}

/** In ms. */
const AUTO_SAVE_DELAY = 100

/** Gives what opens the host's page for the mobile number. The record is read again once when the merchant is back. */
function useMobileNumberChange() {
  const getBusinessInfo = useBusinessInfoField('getBusinessInfo')
  const isAway = useRef(false)

  useOnComeBack(() => {
    if (isAway.current) void getBusinessInfo()
    isAway.current = false
  })

  return () => {
    if (isFastClick()) return
    trackNodeClick(TRACKED_NODE, '3', NodeElementName.CHANGE, { scenario: 'ApplyForCredit' }, 'Address')
    isAway.current = true
    RNBridge.nativeBridge(getBridgeParams('page', 'open', { path: '/main/accountNumber' })).catch(() => {})
  }
}

/** An objection to a number stands for as long as that number does. */
function objectionTo(reply: object | undefined, field: string, number: string) {
  const judged = normalizeLocalPhoneNumber(ok_str(reply, field))
  return judged === number ? getFieldError(reply, field) : undefined
}

export function ContactInformationEnhanced(props: ContactStepProps) {
  const { apiResponseData, useContactAddressCopy: isContactCopy, isStep2Only } = props
  const info = useBusinessInfo()
  const write = useWrite(props.onDataChange)
  const pause = usePause()
  const input = useRef<AddressInputHandle>(null)
  const changeMobileNumber = useMobileNumberChange()
  const { saveComponentFields } = useContactInformationSaving(props.saveBusinessInfo, info)
  const { save, isSaving } = useOwnSave(props, 'Failed to save contact information', saveComponentFields)
  const address = { ...INITIAL_ADDRESS_DATA, ...pick(info, ADDRESS_KEYS) }
  const mobileNumber = normalizeLocalPhoneNumber(info.mobileNum)
  const whatsapp = normalizeLocalPhoneNumber(info.whatsapp)

  useEffect(() => {
    if (!apiResponseData) return
    const fields = ['stateName', 'lgaName', 'areaName', 'addressDetail']
    input.current?.setErrors(Object.fromEntries(fields.map(field => [field, getFieldError(apiResponseData, field)])))
  }, [apiResponseData])

  useAddressErrorEvents((code, message) => {
    if (code === ADDRESS_BUSINESS_API_ERROR_CODES.ADDRESS_BUSINESS_ERROR && isStep2Only)
      showAddressBusinessErrorModal(code, message, { useContactAddressCopy: isContactCopy }).catch(() => {})
    else input.current?.showBusinessValidationError(code, message)
  })

  function changeAddress(next: Address) {
    if (ADDRESS_KEYS.every(key => next[key] === address[key])) return
    write(pick(next, ADDRESS_KEYS))
    if (props.enableAutoSave) void pause(AUTO_SAVE_DELAY).then(save)
  }

  return (
    <>
      {props.backgroundGradient}
      <SectionHeader
        title={isContactCopy ? SECTION_TITLES.CONTACT_ADDRESS : SECTION_TITLES.BUSINESS_ADDRESS}
        marginBottom="spacingX2"
      />
      <Text variant="fontT2" color="colorTextNormal" marginBottom="spacingX6">
        {SECTION_HINTS.BUSINESS_ADDRESS}
      </Text>
      <Card paddingBottom="spacingX2" marginBottom="spacingX8">
        <AddressInputWithErrorHandling ref={input} required value={address} onAddressChange={changeAddress} />
      </Card>
      <ContactInfoSection
        mobileNumber={mobileNumber}
        mobileNumberError={objectionTo(apiResponseData, 'mobileNum', mobileNumber)}
        onChangeMobile={changeMobileNumber}
        whatsappNumber={whatsapp}
        whatsappNumberError={
          isWhatsappLocalLengthInvalid(info.whatsapp)
            ? 'Please enter a valid WhatsApp number.'
            : objectionTo(apiResponseData, 'whatsapp', whatsapp)
        }
        onWhatsappNumberChange={number => write({ whatsapp: number })}
      />
      {props.showSaveButton && (
        <StepSaveButton title={props.saveButtonText ?? 'Save Contact Information'} loading={isSaving} onPress={save} />
      )}
    </>
  )
}
