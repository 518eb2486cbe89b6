export { ContactInfoSection, type ContactInfoSectionProps } from './ContactInfoSection'
export { CountryCodeAddon, PhoneNumberInput, type PhoneNumberInputHandle } from './PhoneNumberInput'
export { IconPlus, SameAsMobileButton } from './SameAsMobileButton'
