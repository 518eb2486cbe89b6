/*
 * Checks the amount field on its own, inside a small parent that stores the value as the real form
 * does: what typed texts become, and when the pay button is off or a limit is explained.
 */
import { fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../../../../simulator/testing'
import { BettingAmountInput } from './BettingAmountInput'

const onPay = vi.fn()

/**
 * Keeps the amount in state, as the field is controlled. The output exposes the stored minor
 * units, and the preset button changes the value from outside.
 */
function Form({ value = '', ...props }: Partial<Parameters<typeof BettingAmountInput>[0]>) {
  const [amount, setAmount] = useState(value)
  return (
    <>
      <BettingAmountInput {...props} value={amount} onChangeText={setAmount} onPayPress={onPay} />
      <button type="button" onClick={() => setAmount('200000')}>
        Preset
      </button>
      <output>{amount}</output>
    </>
  )
}

const field = () => screen.getByLabelText('Amount') as HTMLInputElement
const isOff = () => screen.getByRole('button', { name: 'Pay' }).getAttribute('aria-disabled') === 'true'

// The texts are entered one after another. 1.2.34 first joins to 1.234 and is then cut to 1.23;
// the last row's second text has 16 characters, over the limit of 15, so 15 stays.
test.each([
  [['1', '10', '10.', '10.5', '10.50'], '10.50', '1050'],
  [['0', '0.', '0.0', '0.05'], '0.05', '5'],
  [['12.345'], '12.34', '1234'],
  [['1.2.34'], '1.23', '123'],
  [['₦ 1,500-'], '1500', '150000'],
  [['abc'], '', '0'],
  [['15', '1500000000000000'], '15', '1500'],
])('typed %j shows %s', (texts, shown, minor) => {
  renderInKit(<Form />)
  for (const value of texts) fireEvent.change(field(), { target: { value } })
  expect(field().value).toBe(shown)
  expect(screen.getByRole('status').textContent).toBe(minor)
  // A value set by the parent has to replace the typed text: 200000 shows as 2000.
  fireEvent.click(screen.getByText('Preset'))
  expect(field().value).toBe('2000')
})

// The message needs both limits, so a minimum alone turns the button off silently. An empty amount
// is no error but cannot be paid, and a disabled field skips the range check.
test.each([
  ['5000', { minAmount: 10_000, maxAmount: 10_000_000 }, true, 'Amount must be between ₦100 and ₦100,000'],
  ['0', { minAmount: 10_000, maxAmount: 10_000_000 }, true, 'Amount must be between ₦100 and ₦100,000'],
  ['5000', { minAmount: 10_000 }, true, undefined],
  ['10000', { minAmount: 10_000, maxAmount: 10_000 }, false, undefined],
  ['5000', { minAmount: 10_000, maxAmount: 10_000_000, disabled: true }, false, undefined],
  ['', { minAmount: 10_000 }, true, undefined],
])('an amount of %s within %j', (value, props, off, message) => {
  renderInKit(<Form value={value} {...props} />)
  expect(isOff()).toBe(off)
  expect(screen.queryByText(/^Amount must/)?.textContent).toBe(message)
})
