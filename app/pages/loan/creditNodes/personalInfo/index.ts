/** The personal-information form, for the step of an application and for the task that raises a limit. */
export { FieldTitle, TextField, Tiles } from './components/fields'
export { getPersonalInfoValidationError } from './model'
export { PersonalInfoForm } from './PersonalInfoForm'
export { noneIfRefused, usePersonalInfo, usePersonalInfoForm } from './usePersonalInfo'
