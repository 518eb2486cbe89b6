import { Box, px } from 'design-kit'
import { useState } from 'react'
import {
  type GUARANTOR_BOOST_FORM_COPY,
  GUARANTOR_BVN_ELEVEN_DIGIT_MESSAGE,
  GUARANTOR_PHONE_LOCAL_LENGTH_HINT,
  GuarantorBoostCard,
  GuarantorBoostSectionTitle,
} from '../../form/guarantor'
import { type CascadeAddress, CascadeAddressWithDetail } from '../components/CascadeAddressWithDetail'
import type { CodeName, DictByField } from '../components/dictionaries'
import {
  type GuarantorBoostFormState,
  isGuarantorBvnValid,
  isGuarantorOccupationOther,
  isGuarantorPhoneValid,
  isGuarantorRelationshipOther,
  sortOccupationOptionsOtherLast,
  sortRelationshipOptionsOtherLast,
} from './model'
import type { InputField, PickerField, SchemaField, SchemaSection } from './schema'
import {
  GuarantorBoostPhoneNationalTemplate,
  GuarantorBoostPickerTemplate,
  GuarantorBoostTextInputTemplate,
} from './templates'

export { GuarantorBoostPageInset } from '../../form/guarantor'

interface RowProps {
  copy: typeof GUARANTOR_BOOST_FORM_COPY
  setForm: (change: (form: GuarantorBoostFormState) => GuarantorBoostFormState) => void
}

interface FormProps extends RowProps {
  form: GuarantorBoostFormState
  dictByField: DictByField
  /** For what the server says of a picker's field. */
  apiData?: object
}

export const GuarantorBoostFormSections = ({ sections, ...props }: FormProps & { sections: SchemaSection[] }) =>
  sections.map(({ id, titleKey, sectionTitleVariant, cardPaddingBottom, fields }) => (
    <Box key={id} marginBottom="spacingX6">
      <GuarantorBoostSectionTitle title={props.copy[titleKey]} variant={sectionTitleVariant} />
      <GuarantorBoostCard style={cardPaddingBottom !== undefined && { paddingBottom: px(cardPaddingBottom) }}>
        {fields.map(field => (
          <GuarantorBoostSchemaField key={field.formKey ?? field.template} {...props} field={field} />
        ))}
      </GuarantorBoostCard>
    </Box>
  ))

/** The choices that have an "other" entry, which asks for the merchant's own words. */
const OTHER = {
  occupation: {
    textKey: 'otherOccupation',
    copyKey: 'occupationOtherDetail',
    isOther: isGuarantorOccupationOther,
    sort: sortOccupationOptionsOtherLast,
  },
  relationship: {
    textKey: 'otherRelationship',
    copyKey: 'relationshipOtherDetail',
    isOther: isGuarantorRelationshipOther,
    sort: sortRelationshipOptionsOtherLast,
  },
  steadyIncome: undefined,
} as const

/** Hands each row only its own part of the form, so that a key redraws no other. */
export function GuarantorBoostSchemaField({
  field,
  copy,
  form,
  setForm,
  dictByField,
  apiData,
}: FormProps & { field: SchemaField }) {
  if (field.template === 'textInput')
    return <TextRow copy={copy} setForm={setForm} field={field} value={form[field.formKey]} />
  if (field.template === 'phoneNational') return <PhoneRow copy={copy} setForm={setForm} value={form.phoneNational} />
  if (field.template === 'cascadeAddress')
    return (
      <AddressRow copy={copy} setForm={setForm} selected={form.homeAddressSelected} detail={form.homeAddressDetail} />
    )
  const other = OTHER[field.formKey]
  const value = form[field.formKey]
  const ownWords = other ? form[other.textKey] : ''
  return (
    <PickerRow
      copy={copy}
      setForm={setForm}
      field={field}
      value={value}
      ownWords={ownWords}
      options={dictByField[field.dictKey]}
      apiData={apiData}
    />
  )
}

function TextRow({ copy, setForm, field, value }: RowProps & { field: InputField; value: string }) {
  const [hasError, setHasError] = useState(false)
  return (
    <GuarantorBoostTextInputTemplate
      {...copy[field.copyKey]}
      keyboardType={field.keyboardType}
      accept={field.accept}
      value={value}
      errorText={hasError ? GUARANTOR_BVN_ELEVEN_DIGIT_MESSAGE : undefined}
      onBlur={() => setHasError(field.formKey === 'bvn' && !isGuarantorBvnValid(value))}
      onValueChange={text => {
        setHasError(false)
        setForm(form => ({ ...form, [field.formKey]: text }))
      }}
    />
  )
}

function PhoneRow({ copy, setForm, value }: RowProps & { value: string }) {
  const [hasError, setHasError] = useState(false)
  return (
    <GuarantorBoostPhoneNationalTemplate
      {...copy.guarantorPhone}
      value={value}
      errorText={hasError ? GUARANTOR_PHONE_LOCAL_LENGTH_HINT : undefined}
      onBlur={() => setHasError(!isGuarantorPhoneValid(value))}
      onValueChange={phoneNational => {
        setHasError(false)
        setForm(form => ({ ...form, phoneNational }))
      }}
    />
  )
}

const AddressRow = ({ copy, setForm, selected, detail }: RowProps & CascadeAddress) => (
  <CascadeAddressWithDetail
    value={{ selected, detail }}
    addressDetailLabel={copy.addressDetails.label}
    addressDetailPlaceholder={copy.addressDetails.placeholder}
    onChange={next =>
      setForm(form => ({ ...form, homeAddressSelected: next.selected, homeAddressDetail: next.detail }))
    }
  />
)

interface PickerRowProps extends RowProps, Pick<FormProps, 'apiData'> {
  field: PickerField
  value: CodeName
  ownWords: string
  options?: CodeName[]
}

function PickerRow({ copy, setForm, field, value, ownWords, options = [], apiData }: PickerRowProps) {
  const other = OTHER[field.formKey]
  const choose = ({ code, name }: CodeName) =>
    setForm(form => ({
      ...form,
      [field.formKey]: { code, name },
      ...(other && !other.isOther(code, name) && { [other.textKey]: '' }),
    }))
  return (
    <>
      <GuarantorBoostPickerTemplate
        {...copy[field.copyKey]}
        options={other ? other.sort(options) : options}
        valueCode={value.code}
        displayName={value.name}
        apiData={apiData}
        onChange={choose}
      />
      {other?.isOther(value.code, value.name) && (
        <GuarantorBoostTextInputTemplate
          {...copy[other.copyKey]}
          value={ownWords}
          onValueChange={text => setForm(form => ({ ...form, [other.textKey]: text }))}
        />
      )}
    </>
  )
}
