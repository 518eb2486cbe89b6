/*
 * Edits an area selection and a free-text detail line as one controlled value. Neither part is
 * stored here: AddressSelector and the text input each send their own part through change, and the
 * parent must pass the merged value back for it to show.
 */
import { useLatest } from 'design-kit'
import { TextInput } from '../../form'
import { AddressSelector } from './AddressSelector'
import { type AddressSelection, NO_ADDRESS } from './address'

export interface CascadeAddress {
  selected: AddressSelection
  detail: string
}

export const EMPTY_CASCADE_ADDRESS: CascadeAddress = { selected: NO_ADDRESS, detail: '' }

interface CascadeAddressProps {
  value: CascadeAddress
  onChange: (value: CascadeAddress) => void
  addressDetailLabel: string
  addressDetailPlaceholder: string
  addressDetailMaxLength?: number
}

export function CascadeAddressWithDetail({
  value,
  onChange,
  addressDetailLabel,
  addressDetailPlaceholder,
  addressDetailMaxLength = 150,
}: CascadeAddressProps) {
  // A ref, so that typing does not re-render the three rows.
  const latest = useLatest({ value, onChange })
  // Merges into the latest value, not the one from the render that started the change. A picker
  // answer that arrives late therefore keeps the detail typed in the meantime.
  const change = (part: Partial<CascadeAddress>) => latest.current.onChange({ ...latest.current.value, ...part })
  return (
    <>
      <AddressSelector initialSelected={value.selected} onAddressChange={selected => change({ selected })} />
      <TextInput
        label={addressDetailLabel}
        placeholder={addressDetailPlaceholder}
        maxLength={addressDetailMaxLength}
        autoCapitalize="words"
        value={value.detail}
        onChangeText={detail => change({ detail })}
      />
    </>
  )
}
