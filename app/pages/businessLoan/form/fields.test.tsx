/*
 * Checks text fields and pickers through what a user sees and presses: when an error hides, and
 * when a choice with free text is reported. The forms are rendered in the kit, and the presses
 * wait for their target to appear.
 */
import { fireEvent, screen } from '@testing-library/react'
import { PickerPopup } from 'app/components'
import { Button } from 'design-kit'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../../../simulator/testing'
import { TextInput } from '.'
import { MultiSelectPicker } from './pickers'

/**
 * findByRole waits, which sheets need because they may open a moment after the press.
 */
const press = async (name: string, role = 'button') => fireEvent.click(await screen.findByRole(role, { name }))
const write = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } })

test('an error about a filled field shows until another text stands there, and so does the next one', async () => {
  function Form() {
    const [text, setText] = useState('123')
    const [error, setError] = useState('Wrong number')
    return (
      <>
        <TextInput label="BVN" value={text} error={error} onChangeText={setText} />
        <Button title="Send" onPress={() => setError('Still wrong')} />
      </>
    )
  }
  renderInKit(<Form />)
  // Emptying the field is an edit too, but it must not hide the error; only the new text '1234'
  // does.
  write(screen.getByLabelText('BVN'), '')
  screen.getByText('Wrong number')
  write(screen.getByLabelText('BVN'), '1234')
  expect(screen.queryByText('Wrong number')).toBeNull()
  // The value is still the '1234' that hid the first error, so this shows that a new error does
  // not inherit the earlier edit.
  await press('Send')
  screen.getByText('Still wrong')
})

/**
 * The second option asks for a text of its own, which comes back as customInput in its data.
 */
const BRANDS = [
  { value: 1, label: 'Tapline' },
  { value: 9, label: 'Others', type: 'input' },
]

test('several choices are reported on confirm, with the free text; a closed sheet forgets', async () => {
  const onChange = vi.fn()
  renderInKit(<MultiSelectPicker label="Brands" options={BRANDS} inputOptionCodes={[9]} onChange={onChange} />)
  await press('Brands')
  await press('Tapline', 'checkbox')
  // Closing without Confirm drops the tick on Tapline, so the final report holds only option 9.
  await press('Close')
  await press('Brands')
  await press('Others', 'checkbox')
  write(screen.getByPlaceholderText('Please specify'), 'Swiftpay ')
  await press('Confirm')
  // The brackets read from outside in as calls, arguments and chosen options: one call, with one
  // argument, holding one option. The space typed after 'Swiftpay' is gone.
  expect(onChange.mock.calls).toMatchObject([[[{ value: 9, data: { customInput: 'Swiftpay' } }]]])
})

test('a free-text option keeps a sheet without a button open until its text is confirmed', async () => {
  const [onSelect, onClose] = [vi.fn(), vi.fn()]
  renderInKit(<PickerPopup visible options={BRANDS} onSelect={onSelect} onClose={onClose} />)
  await press('Others', 'radio')
  // The text is still empty, so this press must neither report nor close.
  await press('Confirm')
  expect(onClose).not.toHaveBeenCalled()
  write(screen.getByPlaceholderText('Others'), 'Swiftpay')
  await press('Confirm')
  // A single choice arrives as the option itself, hence one pair of brackets fewer than for
  // several choices.
  expect(onSelect.mock.calls).toMatchObject([[{ value: 9, data: { customInput: 'Swiftpay' } }]])
  expect(onClose).toHaveBeenCalledOnce()
})
