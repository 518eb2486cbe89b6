/*
 * Draws the two groups of the details step: pickers for the basic information and a cascade for
 * the home address. Both get their values as props and report changes through handlers made by the
 * form hook, so neither keeps answers of its own. The picker options come from dictionaries that
 * are loaded here.
 */
import { Box, Button } from 'design-kit'
import { Picker } from '../../form'
import { useCommonDict } from '../../form/pickers/useCommonDict'
import { CascadeAddressWithDetail } from '../components/CascadeAddressWithDetail'
import { groupCommonDictByFieldName } from '../components/dictionaries'
import { Heading, NodeCard } from '../components/sections'
import type { BasicInformation, HomeAddress } from './model'
import type { PersonalInfoForm } from './usePersonalInfoForm'

/**
 * The order here is the order on the page. The const assertion keeps the field names as literal
 * types, so they can index BasicInformation and be passed to onPickerChange.
 */
const QUESTIONS = [
  { field: 'educationLevel', dictionary: 'education_level', label: 'Education level' },
  { field: 'maritalStatus', dictionary: 'marital_status', label: 'Marital status' },
  { field: 'childrenNumber', dictionary: 'children_number', label: 'Number of children' },
  { field: 'occupation', dictionary: 'occupation', label: 'Occupation' },
] as const

/**
 * Built once outside the component, so the hook gets the same object on each render.
 */
const DICTIONARIES = { fieldNames: QUESTIONS.map(({ dictionary }) => dictionary) }

interface BasicInformationSectionProps {
  basicInformation: BasicInformation
  hideSimplifiedFields?: boolean
  onPickerChange: PersonalInfoForm['createPickerChangeHandler']
  /** For a page without a foot. */
  showConfirmButton?: boolean
  confirmDisabled?: boolean
  /**
   * The button needs this as well as showConfirmButton; with one of them missing, nothing is
   * drawn.
   */
  onConfirm?: () => void
}

export function BasicInformationSection({
  basicInformation,
  hideSimplifiedFields,
  onPickerChange,
  showConfirmButton,
  confirmDisabled,
  onConfirm,
}: BasicInformationSectionProps) {
  const { data, loading, error, refresh } = useCommonDict(DICTIONARIES)
  // Until a dictionary has arrived, its picker falls back to an empty list. After a failed load,
  // focusing a picker asks for the dictionaries again.
  const options = groupCommonDictByFieldName(data)
  // Only the question about children can drop out. Validation has to skip it under the same
  // condition.
  const asked = QUESTIONS.filter(({ field }) => field !== 'childrenNumber' || !hideSimplifiedFields)
  return (
    <>
      <Heading title="Basic Information" />
      <NodeCard>
        {asked.map(({ field, dictionary, label }) => (
          <Picker
            key={field}
            showConfirmButtons
            fieldName={field}
            label={label}
            options={options[dictionary] ?? []}
            loading={loading}
            value={basicInformation[field].code}
            displayValue={basicInformation[field].value || undefined}
            onFocus={error ? () => void refresh() : undefined}
            onChange={onPickerChange(field)}
          />
        ))}
      </NodeCard>
      {showConfirmButton && onConfirm && (
        <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6" backgroundColor="colorBackgroundWhite">
          <Button block title="Confirm" disabled={confirmDisabled} onPress={onConfirm} />
        </Box>
      )}
    </>
  )
}

interface HomeAddressSectionProps {
  homeAddress: HomeAddress
  /**
   * Gets state, city and area together, not just the level that changed.
   */
  onAddressChange: PersonalInfoForm['handleAddressChange']
  onDetailChange: (detail: string) => void
}

export function HomeAddressSection({ homeAddress, onAddressChange, onDetailChange }: HomeAddressSectionProps) {
  const {
    homeAddressState: state,
    homeAddressCity: city,
    homeAddressArea: area,
    homeAddressDetail: detail,
  } = homeAddress
  // The cascade reports the whole value on a change, so the handler compares the detail to see
  // what was edited. If the street text differs, onDetailChange gets it; if it is the same, the
  // selection goes to onAddressChange.
  const selected = { state, city, area }
  return (
    <>
      <Heading title="Home Address" />
      <NodeCard>
        <CascadeAddressWithDetail
          value={{ selected, detail }}
          addressDetailLabel="Address Details"
          addressDetailPlaceholder="e.g. 32, Kolawole Street"
          onChange={next => (next.detail === detail ? onAddressChange(next.selected) : onDetailChange(next.detail))}
        />
      </NodeCard>
    </>
  )
}
