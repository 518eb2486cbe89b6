/** The personal-information form, for the step of an application and for the task that raises a limit. */
export { FieldTitle, InfoField, Tiles } from './components/fields'
export { getPersonalInfoValidationError } from './model'
export { PersonalInfoForm } from './PersonalInfoForm'
export { noneIfRefused, usePersonalInfo, usePersonalInfoRecord } from './usePersonalInfo'
