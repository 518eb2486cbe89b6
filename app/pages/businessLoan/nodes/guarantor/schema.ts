/*
 * Describes the guarantor form as data: which sections it has, which fields stand in each, and
 * which template, form key, text key and dictionary belong to a field. The types tie these keys
 * together, so a picker can name only a dictionary listed here.
 */
import { type Accept, digits } from 'design-kit'
import type { SectionTitleVariant } from '../../form/guarantor'

/**
 * `as const` keeps the names as literals, from which `PickerField` derives its `dictKey`; a new
 * picker's dictionary has to be added here first.
 */
export const GUARANTOR_COMMON_DICT_FIELD_NAMES = [
  'guarantor_relationship',
  'guarantor_occupation',
  'has_stable_income',
] as const

export interface InputField {
  template: 'textInput'
  formKey: 'bvn' | 'fullName'
  copyKey: 'guarantorBvn' | 'guarantorFullName'
  keyboardType?: 'number-pad'
  accept?: Accept
}

type ChoiceKey = 'occupation' | 'relationship' | 'steadyIncome'

export interface PickerField {
  template: 'picker'
  formKey: ChoiceKey
  copyKey: ChoiceKey
  dictKey: (typeof GUARANTOR_COMMON_DICT_FIELD_NAMES)[number]
}

/**
 * `template` tells the members apart. The address declares `formKey` as undefined so that the key
 * can be read on a field before its template is known.
 */
export type SchemaField =
  | InputField
  | PickerField
  | { template: 'phoneNational'; formKey: 'phoneNational'; copyKey: 'guarantorPhone' }
  | { template: 'cascadeAddress'; formKey?: undefined }

export interface SchemaSection {
  id: string
  titleKey: 'sectionGuarantorDetailsTitle' | 'sectionHomeAddressTitle' | 'sectionFurtherInfoTitle'
  sectionTitleVariant: SectionTitleVariant
  /** In design units. */
  cardPaddingBottom?: number
  fields: SchemaField[]
}

/**
 * The address detail and the two "other" texts have no entry of their own. The 11 for the BVN has
 * to agree with the length that `isGuarantorBvnValid` demands.
 */
export const GUARANTOR_BOOST_SECTIONS: SchemaSection[] = [
  {
    id: 'guarantorDetails',
    titleKey: 'sectionGuarantorDetailsTitle',
    sectionTitleVariant: 'toCardNormal',
    fields: [
      {
        template: 'textInput',
        formKey: 'bvn',
        copyKey: 'guarantorBvn',
        keyboardType: 'number-pad',
        accept: digits(11),
      },
      { template: 'phoneNational', formKey: 'phoneNational', copyKey: 'guarantorPhone' },
      { template: 'textInput', formKey: 'fullName', copyKey: 'guarantorFullName' },
    ],
  },
  {
    id: 'homeAddress',
    titleKey: 'sectionHomeAddressTitle',
    sectionTitleVariant: 'toCardTight',
    fields: [{ template: 'cascadeAddress' }],
  },
  {
    id: 'furtherInfo',
    titleKey: 'sectionFurtherInfoTitle',
    sectionTitleVariant: 'toCardTight',
    cardPaddingBottom: 12,
    fields: [
      { template: 'picker', formKey: 'occupation', copyKey: 'occupation', dictKey: 'guarantor_occupation' },
      { template: 'picker', formKey: 'relationship', copyKey: 'relationship', dictKey: 'guarantor_relationship' },
      { template: 'picker', formKey: 'steadyIncome', copyKey: 'steadyIncome', dictKey: 'has_stable_income' },
    ],
  },
]
