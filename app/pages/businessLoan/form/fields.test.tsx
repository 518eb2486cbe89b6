import { fireEvent, screen } from '@testing-library/react'
import { PickerPopup } from 'app/components'
import { writeJson } from 'app/platform/storage'
import { Button } from 'design-kit'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { areaTree } from '../../../../simulator/backend/businessLoan/areas'
import { fail, get, ok } from '../../../../simulator/backend/reply'
import { renderInKit, server } from '../../../../simulator/testing'
import { BusinessPremisePicker, CascadePicker, LGAPicker } from '../spare'
import { TextInput } from '.'
import { UniversalErrorDisplay } from './errors'
import { MultiSelectPicker } from './pickers'

const press = async (name: string, role = 'button') => fireEvent.click(await screen.findByRole(role, { name }))
const write = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } })

test('an error about a filled field shows until it is edited, and so does the next one', async () => {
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
  screen.getByText('Wrong number')
  write(screen.getByLabelText('BVN'), '1234')
  expect(screen.queryByText('Wrong number')).toBeNull()
  await press('Send')
  screen.getByText('Still wrong')
})

test('a display reports each message once, and then that input has hidden them', async () => {
  const told: string[] = []
  function Field() {
    const [value, setValue] = useState('')
    return (
      <>
        <UniversalErrorDisplay
          fieldName="bvn"
          errors={['A', 'B']}
          currentValue={value}
          onErrorShow={({ message }) => told.push(message)}
          onErrorHide={({ id }) => told.push(id)}
          onErrorClear={name => told.push(name)}
        />
        <Button title="Type" onPress={() => setValue(value ? ' 1' : ' ')} />
      </>
    )
  }
  renderInKit(<Field />)
  await press('Type')
  await press('Type')
  expect(told).toEqual(['A', 'B', 'bvn-hidden', 'bvn'])
})

test('a dictionary is fetched at the first press, and again only while it is empty', async () => {
  const replies = [fail('1', 'Busy'), ok([{ dictCode: '7', dictName: 'Kiosk' }])]
  const ask = vi.fn(() => replies.shift() ?? ok([]))
  server.use(get('/api/sme-bff-product/merchant/platform/businessDict', ask))
  const onDataChange = vi.fn()
  renderInKit(<BusinessPremisePicker onDataChange={onDataChange} />)
  await press('Business Premise')
  await screen.findByText('No options available')
  await press('Close')

  await press('Business Premise')
  await press('Kiosk', 'radio')
  expect(onDataChange).not.toHaveBeenCalled()
  await press('Confirm')
  expect(onDataChange.mock.calls).toEqual([[{ businessPremiseName: 'Kiosk', businessPremiseCode: '7' }]])

  await press('Business Premise')
  await screen.findByRole('radio', { name: 'Kiosk', checked: false })
  expect(ask).toHaveBeenCalledTimes(2)
})

test('another state brings its own LGAs', async () => {
  await writeJson('allCountry', areaTree)
  function Address() {
    const [stateCode, setStateCode] = useState('NG04')
    return <LGAPicker stateCode={stateCode} onDataChange={() => setStateCode('NG03')} />
  }
  renderInKit(<Address />)
  await press('Local Government Area')
  await press('Ikeja', 'radio')
  await press('Confirm')
  await press('Local Government Area')
  await screen.findByRole('radio', { name: 'Fagge' })
})

test('the cascade field never shows a choice that was given up', async () => {
  const options = [
    { code: 'l', name: 'Lagos', children: [{ code: 'i', name: 'Ikeja' }] },
    { code: 'k', name: 'Kano', children: [{ code: 'f', name: 'Fagge' }] },
  ]
  function Place() {
    const [values, setValues] = useState(['k', 'f'])
    return (
      <CascadePicker
        label="Place"
        levels={[{ name: 'State', options }, { name: 'LGA' }]}
        values={values}
        onChange={setValues}
      />
    )
  }
  renderInKit(<Place />)
  screen.getByDisplayValue('k > f')
  await press('Place')
  await press('Lagos', 'radio')
  await press('Ikeja', 'radio')
  await press('Place')
  await press('Kano', 'radio')
  await press('Close')
  screen.getByDisplayValue('Lagos > Ikeja')
})

const BRANDS = [
  { value: 1, label: 'Tapline' },
  { value: 9, label: 'Others', type: 'input' },
]

test('several choices are reported on confirm, with the free text; a closed sheet forgets', async () => {
  const onChange = vi.fn()
  renderInKit(<MultiSelectPicker label="Brands" options={BRANDS} inputOptionCodes={[9]} onChange={onChange} />)
  await press('Brands')
  await press('Tapline', 'checkbox')
  await press('Close')
  await press('Brands')
  await press('Others', 'checkbox')
  write(screen.getByPlaceholderText('Please specify'), 'Swiftpay ')
  await press('Confirm')
  expect(onChange.mock.calls).toMatchObject([[[{ value: 9, data: { customInput: 'Swiftpay' } }]]])
})

test('a free-text option keeps a sheet without a button open until its text is confirmed', async () => {
  const [onSelect, onClose] = [vi.fn(), vi.fn()]
  renderInKit(<PickerPopup visible options={BRANDS} onSelect={onSelect} onClose={onClose} />)
  await press('Others', 'radio')
  await press('Confirm')
  expect(onClose).not.toHaveBeenCalled()
  write(screen.getByPlaceholderText('Others'), 'Swiftpay')
  await press('Confirm')
  expect(onSelect.mock.calls).toMatchObject([[{ value: 9, data: { customInput: 'Swiftpay' } }]])
  expect(onClose).toHaveBeenCalledOnce()
})
