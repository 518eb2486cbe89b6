export { ContactInfoSection } from './ContactInfoSection'
export { CountryCodeAddon, PhoneNumberInput } from './PhoneNumberInput'
export { IconPlus, SameAsMobileButton } from './SameAsMobileButton'
