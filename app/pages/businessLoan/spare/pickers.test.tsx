import { fireEvent, screen } from '@testing-library/react'
import { writeJson } from 'app/platform/storage'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { areaTree } from '../../../../simulator/backend/businessLoan/areas'
import { fail, get, ok } from '../../../../simulator/backend/reply'
import { renderInKit, server } from '../../../../simulator/testing'
import { BusinessPremisePicker, CascadePicker, LGAPicker } from '.'

const press = async (name: string, role = 'button') => fireEvent.click(await screen.findByRole(role, { name }))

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
