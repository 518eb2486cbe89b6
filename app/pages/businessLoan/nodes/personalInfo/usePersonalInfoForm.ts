/*
 * Connects the model's readers and validators to the node's stored fields. Edits go out as partial
 * updates under the keys 'basic' and 'home', and the resulting values feed the validation that
 * enables the foot button.
 */
import type { AddressSelection } from '../components/address'
import { useNodeFields } from '../frame'
import {
  type BasicInformation,
  type HomeAddress,
  type OptionValue,
  readBasicInformation,
  readHomeAddress,
  validatePersonalInfoForm,
} from './model'

export function usePersonalInfoForm() {
  const [basicInformation, editBasic] = useNodeFields('basic', readBasicInformation)
  const [homeAddress, editAddress] = useNodeFields('home', readHomeAddress)
  const updateBasicInformation = (field: keyof BasicInformation, value: OptionValue) => editBasic({ [field]: value })
  return {
    basicInformation,
    homeAddress,
    updateBasicInformation,
    updateHomeAddress: (field: keyof HomeAddress, value: HomeAddress[keyof HomeAddress]) =>
      editAddress({ [field]: value }),
    // The three levels go into one edit, so a new state is never stored beside the city of the old
    // one.
    handleAddressChange: ({ state, city, area }: AddressSelection) =>
      editAddress({ homeAddressState: state, homeAddressCity: city, homeAddressArea: area }),
    // Takes the field first and returns the picker's handler. The option { code: '3', name:
    // 'Divorced' } is stored as { code: 3, value: 'Divorced' }.
    createPickerChangeHandler: (field: keyof BasicInformation) => (option: { code: string; name: string }) =>
      updateBasicInformation(field, { code: Number.parseInt(option.code, 10), value: option.name }),
    // A part that is not given is left as it is.
    setFormData(data: { basicInformation?: Partial<BasicInformation>; homeAddress?: Partial<HomeAddress> }) {
      if (data.basicInformation) editBasic(data.basicInformation)
      if (data.homeAddress) editAddress(data.homeAddress)
    },
  }
}

export type PersonalInfoForm = ReturnType<typeof usePersonalInfoForm>

interface ValidationInput extends Pick<PersonalInfoForm, 'basicInformation' | 'homeAddress'> {
  isEmailStep: boolean
  isEmailStepValid: boolean
  isBusy: boolean
  skipChildrenNumber?: boolean
}

/**
 * Each step is judged by its own fields: in the e-mail step the details are not looked at again
 * for the button. isBusy counts in that step only, so a caller has to block the details step
 * itself while submitting.
 */
export function useFormValidation({ isEmailStep, isEmailStepValid, isBusy, ...form }: ValidationInput) {
  const isMainFormValid = validatePersonalInfoForm(form.basicInformation, form.homeAddress, form.skipChildrenNumber)
  return { isMainFormValid, isConfirmDisabled: isEmailStep ? !isEmailStepValid || isBusy : !isMainFormValid }
}
