import { behindHostLoader } from 'app/bridge/hostLoader'
import { queryMemberAddress } from 'app/pages/security/identity/memberService'
import { toastFailure, useLoad } from 'app/request'
import { useLatest } from 'design-kit'
import { useState } from 'react'
import { AddressDataService } from '../../api/addressDataService'
import { useNumberLookUp } from '../../creditNodes/contacts/useNumberLookUp'
import { PHONE_INVALID_MSG } from './constants'
import {
  type AddressErrors,
  type AddressProof,
  type AddressSelection,
  addressErrorsOf,
  checkPhoneValid,
  formatPhoneNumber,
  selectionOf,
  withTreeCodes,
} from './model'

type PhoneField = 'whatsapp' | 'ownerPhone'

export type SetField = <Key extends keyof AddressProof>(key: Key, value: AddressProof[Key]) => void

async function readAddress() {
  const tree = AddressDataService.getAddressData().catch(() => [])
  const { data: known } = await queryMemberAddress()
  return { known, states: await tree }
}

/** The form of the address step. It starts with the member's address from the back-end. */
export function useAddressForm() {
  // Separate state, so that typing does not re-render the address picker.
  const [place, showPlace] = useState(() => selectionOf([]))
  const [proof, setProof] = useState<AddressProof>({
    detail: '',
    verificationMethod: 'whatsapp',
    whatsapp: '',
    uploads: {},
  })
  const [errors, setErrors] = useState<AddressErrors>({})
  const [checking, setChecking] = useState<Partial<Record<PhoneField, boolean>>>({})
  const latest = useLatest(proof)
  const lookUp = useNumberLookUp()
  const form = { ...place, ...proof }
  // The picker has already loaded the tree.
  const tree = useLoad(() => AddressDataService.getAddressData(), { enabled: !!place.city && !place.area }).data

  const setError = (key: string, message = '') => setErrors(all => ({ ...all, [key]: message }))

  useLoad(readAddress, {
    onFailure: toastFailure,
    onData({ known, states }) {
      if (!known?.stateName || place.state || proof.detail) return
      // In the member's record the second level is called area, and the third LGA.
      const levels = [
        { name: known.stateName, code: known.stateCode },
        { name: known.areaName, code: known.areaCode },
        { name: known.lgaName, code: known.lgaCode },
      ]
      showPlace(selectionOf(withTreeCodes(states, levels)))
      setProof(before => ({ ...before, detail: known.street ?? '' }))
    },
  })

  function setPlace(chosen: AddressSelection) {
    showPlace(chosen)
    setError('address')
  }

  const setField: SetField = (key, value) => {
    setProof(before => ({ ...before, [key]: value }))
    setError(key === 'uploads' ? 'bill' : key)
  }

  /** Does not report an empty field: the submission does. A number that is refused here can still be submitted. */
  async function verifyPhoneOnBlur(key: PhoneField, text = '') {
    const number = formatPhoneNumber(text)
    if (!checkPhoneValid(number)) return setError(key, number && PHONE_INVALID_MSG)
    setChecking(all => ({ ...all, [key]: true }))
    const isKnown = await behindHostLoader(() => lookUp(number))
    setChecking(all => ({ ...all, [key]: false }))
    if (latest.current[key] === text) setError(key, isKnown === false ? PHONE_INVALID_MSG : '')
  }

  /** Returns the key of the first field with an error. */
  function validateAddressForm() {
    const found = addressErrorsOf(form, tree)
    setErrors(found)
    return Object.entries(found).find(([, message]) => message)?.[0]
  }

  return { form, place, errors, checking, setPlace, setField, verifyPhoneOnBlur, validateAddressForm }
}
