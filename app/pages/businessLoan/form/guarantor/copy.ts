/**
 * Holds the wording and field settings of the guarantor form as constants, with no logic beyond
 * one small helper. Each field has an entry with its name, label and placeholder, plus a sheet
 * title or a length limit where it needs one. The messages for the BVN and the phone number are
 * constants of their own, and also serve as the placeholders of those two fields.
 */
export const GUARANTOR_BVN_ELEVEN_DIGIT_MESSAGE = 'Please enter 11-digit BVN number'
/**
 * The 11 digits are the local form of the number. The country code is a separate text in the phone
 * entry and does not count towards them.
 */
export const GUARANTOR_PHONE_LOCAL_LENGTH_HINT = 'Please enter 11 number'

/**
 * The common shape of a field's entry. The object below is not annotated with it, so extras such
 * as `countryCode` and `footnote` keep their own types there.
 */
export interface GuarantorFieldCopy {
  /** The field's test id. */
  fieldName: string
  label: string
  placeholder: string
  /** The title of its sheet. */
  title?: string
  /**
   * In characters: 11 for the BVN and the phone number, 200 for the name and the two "other"
   * details.
   */
  maxLength?: number
}

/**
 * Builds the entry for state, LGA or area. The label doubles as the sheet's title, so a change to
 * it shows in both places.
 */
const addressLevel = (fieldName: string, label: string) => ({
  fieldName,
  label,
  placeholder: 'Select the most appropriate option',
  title: label,
})

/** The texts of the guarantor form, and of the page that shows the submitted data. */
export const GUARANTOR_BOOST_FORM_COPY = {
  nodePageTitle: 'Guarantor Boost Application',
  topBanner: { text: 'Please fill in correct information;', closable: false },
  sectionGuarantorDetailsTitle: 'Guarantor Details',
  sectionHomeAddressTitle: 'Home Address',
  sectionFurtherInfoTitle: 'Further Information On Guarantors',
  confirmButtonText: 'Confirm',

  guarantorBvn: {
    fieldName: 'guarantorBvn',
    label: "Your guarantor's BVN",
    placeholder: GUARANTOR_BVN_ELEVEN_DIGIT_MESSAGE,
    maxLength: 11,
  },
  guarantorFullName: {
    fieldName: 'guarantorFullName',
    label: "Guarantor's Full Name",
    placeholder: "Guarantor's Full Name",
    maxLength: 200,
  },
  guarantorPhone: {
    fieldName: 'guarantorPhone',
    label: "Guarantor's Phone number",
    placeholder: GUARANTOR_PHONE_LOCAL_LENGTH_HINT,
    maxLength: 11,
    countryCode: '+234',
    footnote: 'If the guarantor uses Kovalo, please enter their registered Kovalo phone number.',
  },
  state: addressLevel('state', 'State'),
  lga: addressLevel('lga', 'Local Government Area'),
  area: addressLevel('area', 'Area'),
  addressDetails: {
    fieldName: 'addressDetails',
    label: 'Address Details',
    placeholder: 'e.g. 32, Kolawole Street',
    title: 'Address Details',
  },
  occupation: {
    fieldName: 'guarantor_occupation',
    label: "Guarantor's occupation",
    placeholder: 'Select',
    title: "Guarantor's occupation",
  },
  relationship: {
    fieldName: 'guarantor_relationship',
    label: 'What is your relationship with guarantor?',
    placeholder: 'Select',
    title: 'Relationship',
  },
  relationshipOtherDetail: {
    fieldName: 'guarantor_relationship_other',
    label: 'Please specify your relationship',
    placeholder: 'Please describe your relationship',
    maxLength: 200,
  },
  occupationOtherDetail: {
    fieldName: 'guarantor_occupation_other',
    label: "Please specify guarantor's occupation",
    placeholder: 'e.g. Freelance consultant',
    maxLength: 200,
  },
  steadyIncome: {
    fieldName: 'has_stable_income',
    label: 'Does guarantor have a steady monthly income?',
    placeholder: 'Select',
    title: 'Steady monthly income',
  },
}
