/*
 * Lets the user choose one entry on one level of the address tree. A press loads the options under
 * the parent's name, and the sheet opens once they are there. A choice closes the sheet and goes
 * to `onSelect`; the chosen name and code come back as props, so the selection itself is not kept
 * here.
 */
import { OptionSheet } from 'app/components'
import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { useOneAtATime } from 'app/utils'
import { useState } from 'react'
import { useFieldError } from '../../form/fields/useFieldError'
import { SelectInput } from '../../form/pickers'
import { LegacySingleSelectOptionRow } from '../pickers/LegacySingleSelectOptionRow'
import { DEFAULT_PLACEHOLDERS, LEVELS, type Level } from './constants'

type Code = string | number | null | undefined

/**
 * Codes may be numbers or texts, so 25 matches '25'. A null matches undefined, but neither matches
 * an empty text or 0.
 */
export const compareAreaCode = (one: Code, other: Code) =>
  one == null || other == null ? one == null && other == null : String(one) === String(other)

export interface AreaOption {
  areaName: string
  areaCode: string
}

interface AddressPickerProps {
  level: Level
  name?: string
  code?: string
  /** Of the level above, and of the state: parents are found by name. */
  parentName?: string
  stateName?: string
  /** Shows until the next choice. */
  error?: string
  onSelect: (level: Level, option: AreaOption) => void
}

/** The choice on one level of the area tree. */
export function AddressPicker({ level, name, code, parentName, stateName, onSelect, ...given }: AddressPickerProps) {
  const { label } = LEVELS[level]
  const { run } = useOneAtATime()
  const [options, setOptions] = useState<AreaOption[]>([])
  const [isOpen, setIsOpen] = useState(false)
  const { error, noteEdit } = useFieldError(given, name)

  const load = () => AddressDataService.getFilteredAddressOptions(level, { name: parentName }, { name: stateName })

  // The service has already reported a failure.
  async function open() {
    // A failure becomes undefined and leaves the sheet closed. An empty list is truthy, so the
    // sheet opens and shows that it is empty.
    const loaded = await run(load).catch(() => undefined)
    if (!loaded) return
    setOptions(loaded)
    setIsOpen(true)
  }

  function select(option: AreaOption) {
    // Also runs when the present option is chosen again, a case in which `name` does not change.
    noteEdit()
    setIsOpen(false)
    onSelect(level, option)
  }

  // Gives the State label for 'lga' and the Local Government Area label for 'area'. For 'state'
  // the result is not used, because the sheet's error is off on that level.
  const above = level === 'lga' ? LEVELS.state : LEVELS.lga
  return (
    <>
      <SelectInput
        label={label}
        placeholder={DEFAULT_PLACEHOLDERS.SELECT}
        value={name}
        error={error}
        onPress={() => void open()}
      />
      <OptionSheet
        title={`Select ${label}`}
        visible={isOpen}
        isEmpty={options.length === 0}
        error={level !== 'state' && !parentName && `Please select the ${above.label} first.`}
        onClose={() => setIsOpen(false)}
      >
        {options.map((option, index) => (
          <LegacySingleSelectOptionRow
            key={`${option.areaCode}-${index}`}
            label={option.areaName}
            selected={compareAreaCode(code, option.areaCode) && name === option.areaName}
            onPress={() => select(option)}
          />
        ))}
      </OptionSheet>
    </>
  )
}
