/*
 * Provides the pickers for business type, premises, staff, starting year and yearly revenue. The
 * first three share `DictionaryPicker`, which loads its options on a press, lets the merchant mark
 * one, and reports it on confirmation. The year is chosen in the host app's own picker, and the
 * revenue is typed. The answers go to the parent as partial record updates, except the year, which
 * is passed as a plain string.
 */
import BridgeClient from 'app/bridge/client'
import { OptionSheet } from 'app/components'
import { toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box } from 'design-kit'
import { useState } from 'react'
import { DictType } from '../../api'
import { NairaAmountInput } from '../../form'
import { SelectInput } from '../../form/pickers'
import { type DictOption, loadDictionary, startingYears } from '../../form/pickers/options'
import { behindHostLoader } from '../../shared/host'
import type { BusinessInfo, OnDataChange } from '../record'
import { NO_TURNOVER_CATEGORY } from '../stepFields'
import { LegacySingleSelectOptionRow } from './LegacySingleSelectOptionRow'

interface DictionaryPickerProps extends Partial<Pick<DictOption, 'name' | 'code'>> {
  type: DictType
  /** The prefix of the fields that hold the choice: followed by "Name" and "Code". */
  field: string
  label: string
  onDataChange?: OnDataChange
}

/** Loads its dictionary on each press, and opens when there are options. Nothing else can be pressed until then. */
function DictionaryPicker({ type, field, label, name, code, onDataChange }: DictionaryPickerProps) {
  const { run } = useOneAtATime()
  const [entries, setEntries] = useState<DictOption[]>([])
  // The row that is highlighted in the sheet. It is not part of the record until `confirm` reports
  // it.
  const [marked, setMarked] = useState<DictOption>()
  const [isOpen, setIsOpen] = useState(false)

  function open(loaded?: DictOption[]) {
    // Without options the sheet stays closed.
    if (!loaded?.length) return
    setEntries(loaded)
    // Name and code must both match for the stored choice to be marked. If nothing matches, the
    // mark from an earlier opening is kept.
    setMarked(loaded.find(entry => entry.name === name && entry.code === code) ?? marked)
    setIsOpen(true)
  }

  function confirm() {
    // For the field "businessType" the keys are `businessTypeName` and `businessTypeCode`. Both go
    // out in one update, so the record does not hold the name of one option with the code of
    // another.
    const [nameKey, codeKey] = [`${field}Name`, `${field}Code`]
    if (marked) onDataChange?.({ [nameKey]: marked.name, [codeKey]: marked.code })
    setIsOpen(false)
  }

  // `open` and `toastFailure` are the two arguments of one `then`: a failed load shows a toast and
  // leaves the sheet closed.
  return (
    <>
      <SelectInput
        label={label}
        value={name}
        onPress={() => run(() => behindHostLoader(() => loadDictionary(type))).then(open, toastFailure)}
      />
      <OptionSheet
        title={`Select ${label}`}
        visible={isOpen}
        isEmpty={false}
        onConfirm={confirm}
        onClose={() => setIsOpen(false)}
      >
        {entries.map(entry => (
          <LegacySingleSelectOptionRow
            key={`${entry.code} ${entry.name}`}
            label={entry.name}
            selected={entry.code === marked?.code && entry.name === marked.name}
            onPress={() => setMarked(entry)}
          />
        ))}
      </OptionSheet>
    </>
  )
}

/**
 * Builds a component for one pair of fields. Call it at module level, as below: a call during
 * render would give a new component type each time, and React would then drop the sheet's state.
 */
const pickerOf = <Field extends string>(type: DictType, field: Field, label: string) =>
  function Picker(props: Pick<BusinessInfo, `${Field}Name` | `${Field}Code`> & { onDataChange?: OnDataChange }) {
    // The keys are put together at run time, which the typed props do not allow, so they are read
    // through a plain record.
    const stored = props as Record<string, string | undefined>
    return (
      <DictionaryPicker
        {...{ type, field, label }}
        name={stored[`${field}Name`]}
        code={stored[`${field}Code`]}
        onDataChange={props.onDataChange}
      />
    )
  }

export const PickBusinessType = pickerOf(DictType.BusinessType, 'businessType', 'Business Type')
export const PickBusinessPremise = pickerOf(DictType.BusinessPremise, 'businessPremise', 'Business Premise')
export const PickEmployment = pickerOf(DictType.EmploymentCateGory, 'employmentCategory', 'Number of Staff')

/** Resolves with undefined when the merchant closes the host's picker. */
async function askForYear() {
  const data = startingYears().map(year => ({ ...year, children: [] }))
  // A rejection becomes undefined, so a failing bridge call ends like a closed picker: without a
  // message and without a change.
  const reply = await BridgeClient.cascadePicker({ data, title: 'Select Year Business Started' }).catch(() => undefined)
  // The host answers with positions in `data`, not with codes: `entry` [2] gives the code of the
  // third year. Without an answer the index is -1, which finds nothing.
  return data[reply?.entry?.[0] ?? -1]?.code
}

export function PickYearStarted({
  selectedYear,
  onChange,
}: {
  selectedYear?: string
  onChange: (year: string) => void
}) {
  const { run } = useOneAtATime()
  return (
    <SelectInput
      label="Year Business Started"
      value={`${selectedYear ?? ''}`}
      onPress={() => run(askForYear).then(year => year && onChange(year))}
    />
  )
}

/**
 * Each edit also writes the `NO_TURNOVER_CATEGORY` fields in the same update, so they and the
 * amount change together.
 */
export function PickAnnualTurnover(props: { annualTurnover?: string; onDataChange?: OnDataChange }) {
  return (
    <Box paddingVertical="spacingX6" paddingHorizontal="spacingX8">
      <NairaAmountInput
        label="Yearly Revenue"
        placeholder="Please enter your annual turnover."
        value={props.annualTurnover ?? ''}
        onChange={annualTurnover => props.onDataChange?.({ annualTurnover, ...NO_TURNOVER_CATEGORY })}
      />
    </Box>
  )
}
