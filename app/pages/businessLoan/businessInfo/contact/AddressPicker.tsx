import { OptionSheet } from 'app/components'
import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { useOneAtATime } from 'app/utils'
import { Box } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { InlineErrorDisplay } from '../../form/errors'
import { SelectInput } from '../../form/pickers'
import { LegacySingleSelectOptionRow } from '../pickers/LegacySingleSelectOptionRow'
import { DEFAULT_PLACEHOLDERS, LEVELS, type Level } from './constants'

type Code = string | number | null | undefined

export const compareAreaCode = (one: Code, other: Code) =>
  one == null || other == null ? one == null && other == null : String(one) === String(other)

export interface AreaOption {
  areaName: string
  areaCode: string
}

export interface AddressPickerHandle {
  /** These two change what shows, until the picker is given another value. */
  clearSelection(): void
  setCurrentValue(name: string, code: string): void
  /** The first text stands under the field until the next choice. */
  setErrors(errors?: string[]): void
}

interface AddressPickerProps {
  ref?: Ref<AddressPickerHandle>
  level: Level
  name?: string
  code?: string
  /** Of the level above, and of the state: parents are found by name. */
  parentName?: string
  stateName?: string
  onSelect: (level: Level, option: AreaOption) => void
}

/** The choice on one level of the area tree. */
export function AddressPicker({
  ref,
  level,
  name = '',
  code = '',
  parentName,
  stateName,
  onSelect,
}: AddressPickerProps) {
  const { label } = LEVELS[level]
  const { run } = useOneAtATime()
  const [options, setOptions] = useState<AreaOption[]>([])
  const [isOpen, setIsOpen] = useState(false)
  const [error, setError] = useState<string>()
  const given = `${code} ${name}`
  const [own, setOwn] = useState({ given, name, code })
  if (own.given !== given) setOwn({ given, name, code })

  useImperativeHandle(ref, () => ({
    clearSelection: () => setOwn({ given, name: '', code: '' }),
    setCurrentValue: (name, code) => setOwn({ given, name, code }),
    setErrors: errors => setError(errors?.[0]),
  }))

  const load = () => AddressDataService.getFilteredAddressOptions(level, { name: parentName }, { name: stateName })

  // The service has told of a failure.
  async function open() {
    const loaded = await run(load).catch(() => undefined)
    if (!loaded) return
    setOptions(loaded)
    setIsOpen(true)
  }

  function select(option: AreaOption) {
    setOwn({ given, name: option.areaName, code: option.areaCode })
    setError(undefined)
    setIsOpen(false)
    onSelect(level, option)
  }

  const above = level === 'lga' ? LEVELS.state : LEVELS.lga
  return (
    <Box marginBottom="spacingX6">
      <SelectInput
        label={label}
        placeholder={DEFAULT_PLACEHOLDERS.SELECT}
        value={own.name}
        hasError={!!error}
        marginBottom="spacingNull"
        onPress={() => void open()}
      />
      <InlineErrorDisplay errors={error ? [error] : []} />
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
            selected={compareAreaCode(own.code, option.areaCode) && own.name === option.areaName}
            onPress={() => select(option)}
          />
        ))}
      </OptionSheet>
    </Box>
  )
}
