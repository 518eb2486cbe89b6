/*
 * Checks how the fields clean, format and judge a text, by changing it and reading what the field
 * shows or passes to its callbacks. The two formatters are called directly; the other tests render
 * a field, alone or in a small `Screen` that holds its value. `field`, `type` and `leave` work on
 * the single text box of such a test. In the tests of errors the order of steps matters, since
 * each step starts from the error that the last one left.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { digits, Input, lettersAndDigits, TextField, useDelayedErrorSetter, withoutBlanks } from 'design-kit'
import { type ComponentType, createRef, useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { expect, test, vi } from 'vitest'
import { host, paste, renderInKit } from '../../simulator/testing'
import { formatAmount, formatPhone } from './formats'
import type { Rule } from './rules'
import type { TextFieldProps } from './TextField'
import type { BaseInputHandle } from './useBaseInput'
import type { InputHandle } from './useInput'

/**
 * Looks the box up again on each call, and throws unless there is exactly one. A test with several
 * fields has to find them by label.
 */
const field = () => screen.getByRole<HTMLInputElement>('textbox')
/**
 * Sends the whole new text in one change, not key by key, and does not focus the field.
 */
const type = (text: string) => fireEvent.change(field(), { target: { value: text } })
/**
 * The async `act` lets the state updates and promises that the blur starts settle before the test
 * reads the screen.
 */
const leave = () => act(async () => void fireEvent.blur(field()))

// "1.2.3" becomes "1.23" because all that follows the first point is joined before it is cut to
// two places. "12." keeps its point, or nobody could type the decimals after it. Without
// `decimals` the text stays as it is.
test.each<[string, number | undefined, string]>([
  ['12a345', 0, '12,345'],
  ['1234567', 0, '1,234,567'],
  ['5,000.00', 0, '5,000'],
  ['1,234.567', 2, '1,234.56'],
  ['1.2.3', 2, '1.23'],
  ['12.', 2, '12.'],
  ['.5', 2, '.5'],
  ['₦1000', undefined, '₦1000'],
])('an amount typed as %j with %j decimals reads %j', (typed, decimals, shown) => {
  expect(formatAmount(typed, decimals)).toBe(shown)
})

// A separator comes only with the first digit of the next group: "080" has none yet, "0801" has
// one.
test.each([
  ['080', '080'],
  ['0801', '080 1'],
  ['08012345678', '080 1234 5678'],
  ['080-123x', '080 123'],
])('a phone number typed as %j reads %j', (typed, shown) => {
  expect(formatPhone(typed, ' ')).toBe(shown)
})

// Each row has a field and its pastes, where 'old' means that `onChangeText` is not called at all.
// Lengths count after cleaning and formatting: with a `maxLength` of 9, "1234567" fits as
// "1,234,567", but "12345678" would be "12,345,678", which has 10 characters. For whole naira
// "2500.00" loses nothing, while "2500.50" would lose 50 kobo and is refused.
test.each<[string, ComponentType<Pick<TextFieldProps, 'value' | 'onChangeText'>>, [pasted: string, taken: string][]]>([
  [
    'digits',
    props => <Input accept={digits(11)} {...props} />,
    [
      [' 222 333-444 55 ', '22233344455'],
      ['222333444556', 'old'],
    ],
  ],
  [
    'letters and digits',
    props => <Input.Base accept={lettersAndDigits(17)} {...props} />,
    [
      [' jtdbr32e-720123456', 'JTDBR32E720123456'],
      ['JTDBR32E7201234567', 'old'],
    ],
  ],
  [
    'an e-mail address',
    props => <TextField accept={withoutBlanks(14)} {...props} />,
    [
      [' ada@mail.com ', 'ada@mail.com'],
      ['ada.obi@mail.com', 'old'],
    ],
  ],
  [
    'a phone number',
    props => <Input.Phone separator=" " {...props} />,
    [
      ['0803-111-2222', '080 3111 2222'],
      ['+234 803 111 2222', 'old'],
    ],
  ],
  [
    'a short code',
    props => <Input.Mask {...props} />,
    [
      ['12 34', '1234'],
      ['12345', 'old'],
    ],
  ],
  [
    'an amount',
    props => <Input.Amount {...props} />,
    [
      ['₦2,500.00', '2,500.00'],
      ['2 500', '2,500'],
      ['NGN2,500.50', '2,500.50'],
      ['N500', '500'],
      ['2.500,00', 'old'],
      ['-500', 'old'],
    ],
  ],
  [
    'whole naira',
    props => <Input.Amount toFixed={0} maxLength={9} {...props} />,
    [
      ['2500.00', '2,500'],
      ['2500.50', 'old'],
      ['1234567', '1,234,567'],
      ['12345678', 'old'],
    ],
  ],
])('a field for %s takes all that is pasted, or nothing', (_, Field, pastes) => {
  // Each paste gets a new field with an empty value, so no earlier text can affect it. Without the
  // unmount, `field()` would find two boxes.
  for (const [pasted, taken] of pastes) {
    const onChangeText = vi.fn()
    const { unmount } = renderInKit(<Field value="" onChangeText={onChangeText} />)
    paste(field(), pasted)
    expect(onChangeText.mock.calls, pasted).toEqual(taken === 'old' ? [] : [[taken]])
    unmount()
  }
})

// On iOS the comma after "1,500" follows the complete whole part and becomes the point. On Android
// it counts as one more separator and is dropped, so the digits run on: 15,005 and then 150,050.
test.each([
  ['ios', ',50', '1,500.50'],
  ['android', ',50', '150,050'],
  ['ios', '.50', '1,500.50'],
] as const)('on %s, "1500" and then "%s" is %s', (platform, keys, amount) => {
  host.facts.platform = platform
  renderInKit(<Input.Amount />)
  type('1500')
  // Slow keys: each one is added to what the field shows by then, separators included.
  for (const key of keys) type(field().value + key)
  expect(field().value).toBe(amount)
  // Quick keys, which come before the field shows the point, or even its separator.
  for (const text of ['1,500', '1500']) {
    // Starts again from an amount without decimals, so that the first comma is once more at the
    // end of the whole part.
    type('1500')
    // The text before the keys stays the old one, as when the phone has not seen the formatting
    // yet: "1500,", "1500,5", "1500,50". From the second change on, the field already has its
    // point, which is how a comma before a decimal is still recognised.
    for (const [index] of [...keys].entries()) type(text + keys.slice(0, index + 1))
    expect(field().value).toBe(amount)
  }
  type('1,500.50')
  expect(field().value).toBe('1,500.50')
})

test('a stored text that the field would refuse can still be deleted', () => {
  function Screen() {
    const [code, setCode] = useState('12345678')
    return <TextField accept={digits(4)} value={code} onChangeText={setCode} />
  }
  renderInKit(<Screen />)
  // Nine digits are longer than the stored eight, so this is no deletion and the old text stays.
  // Seven are still over the limit of 4, but shorter than a stored text that `accept` refuses, so
  // they are taken.
  type('123456789')
  expect(field().value).toBe('12345678')
  type('1234567')
  expect(field().value).toBe('1234567')
})

test('a labelled field judges its text once the user has been there', async () => {
  const ref = createRef<InputHandle>()
  const rules: Rule[] = [
    { pattern: /^\d+$/, message: 'Digits only' },
    { validator: (value, report) => value.length > 3 && report('Too long') },
  ]
  renderInKit(<Input ref={ref} label="Code" rules={rules} />)
  expect(ref.current?.isValidValue()).toEqual({ isValid: true })
  await leave()
  screen.getByText('This value is required.')
  expect(ref.current?.isValidValue()).toEqual({ isValid: false })
  // Breaks both rules, as it has four characters; the pattern's message comes first in the list.
  type('12ab')
  screen.getByText('Digits only')
  type('1234')
  screen.getByText('Too long')
  type('12')
  expect(ref.current?.isValidValue()).toEqual({ isValid: true })
})

test('the clear button shows while the field is being typed into', () => {
  const onChangeText = vi.fn()
  const onClear = vi.fn()
  renderInKit(<Input label="Name" onChangeText={onChangeText} onClear={onClear} />)
  type('Ada')
  // There is a text but no focus yet, and the button needs both.
  expect(screen.queryByLabelText('Clear text')).toBeNull()
  fireEvent.focus(field())
  fireEvent.click(screen.getByLabelText('Clear text'))
  expect(field().value).toBe('')
  expect(onChangeText.mock.calls).toEqual([['Ada'], ['']])
  expect(onClear).toHaveBeenCalledOnce()
  expect(screen.queryByLabelText('Clear text')).toBeNull()
})

test.each([
  ['labelled', Input],
  ['general', Input.Base],
])('a %s field keeps the newest verdict, and the text whatever the rules do', async (_, Field) => {
  // Holds the function that ends each check, by the text it judges, so that the test can end the
  // checks in any order.
  const verdicts: Record<string, () => void> = {}
  const validator: Rule['validator'] = (value, report) => {
    if (value === 'broken') throw new Error('A rule that fails')
    return new Promise<void>(resolve => {
      verdicts[value] = () => {
        if (value === 'bad') report('Not good')
        resolve()
      }
    })
  }
  const onChangeText = vi.fn()
  renderInKit(<Field rules={[{ validator }]} onChangeText={onChangeText} />)
  type('bad')
  type('good')
  await act(async () => verdicts.good?.())
  // The check of "bad" started first but ends last. Its report must be dropped, because a newer
  // run has begun.
  await act(async () => verdicts.bad?.())
  expect(screen.queryByText('Not good')).toBeNull()
  // The rule throws before it returns a promise. The screen must get the text all the same.
  type('broken')
  expect(onChangeText.mock.lastCall).toEqual(['broken'])
})

test("the screen's word on a text stands until the text changes", async () => {
  const ref = createRef<BaseInputHandle>()
  function Screen() {
    const [amount, setAmount] = useState('')
    return (
      <Input.Amount
        ref={ref}
        value={amount}
        payButton={false}
        onChangeText={text => {
          setAmount(text)
          // Works only because the field forgets the screen's last error before it calls
          // `onChangeText`; in the other order this one would be lost at once.
          if (ref.current?.unFormatValue(text) === '5000') ref.current.setErrors(['Enter 100 - 1,000', 'error'])
        }}
      />
    )
  }
  renderInKit(<Screen />)
  type('5000')
  expect(field().value).toBe('5,000')
  // Leaving runs the field's own rules, which find nothing here and must not remove the screen's
  // error.
  await leave()
  screen.getByText('Enter 100 - 1,000')
  type('500')
  expect(screen.queryByText('Enter 100 - 1,000')).toBeNull()
})

test.each([
  ['its property', false],
  ['the hook', true],
])("a field follows the screen's error from %s, and then its own again", async (_, hasHook) => {
  const inputRef = createRef<BaseInputHandle>()
  function Screen({ errorText }: { errorText: string }) {
    const [phone, setPhone] = useState('')
    useDelayedErrorSetter({ inputRef, errorText: hasHook ? errorText : '', value: phone })
    return <Input.Phone ref={inputRef} error={!hasHook && errorText} value={phone} onChangeText={setPhone} required />
  }
  const { rerender } = renderInKit(<Screen errorText="Not reachable" />)
  // The field is empty and required, so its own rule fails too, but the screen's error goes first.
  await leave()
  type('0801')
  screen.getByText('Not reachable')
  act(() => inputRef.current?.setErrors(['Blocked']))
  screen.getByText('Blocked')
  // A new text ends what was set through the ref. The property then counts again, or the hook sets
  // its error anew because `value` changed.
  type('0802')
  screen.getByText('Not reachable')
  act(() => inputRef.current?.setErrors([]))
  expect(screen.queryByText('Not reachable')).toBeNull()
  type('')
  screen.getByText('Not reachable')
  // Taking the screen's error away also discards what the rules found for the empty text, so no
  // message is left until the next blur.
  rerender(<Screen errorText="" />)
  expect(screen.queryByText(/Not reachable|required/)).toBeNull()
  await leave()
  screen.getByText('This value is required.')
})

test('the rules of a general field judge what the screen made of the text, without its separators', () => {
  const seen = vi.fn()
  function Screen() {
    const [amount, setAmount] = useState('')
    return (
      <Input.Amount value={amount} onChangeText={setAmount} rules={[{ validator: value => seen(value, amount) }]} />
    )
  }
  renderInKit(<Screen />)
  type('1234.5')
  // The rule runs in an effect after the screen has rendered again, so its closure already sees
  // the new `amount`. It runs once, although both the value and the count of edits changed.
  expect(seen.mock.calls).toEqual([['1234.5', '1,234.5']])
})

test('paying completes an amount that begins with its point', () => {
  const onPayPress = vi.fn()
  renderInKit(<Input.Amount onPayPress={onPayPress} />)
  type('.5')
  fireEvent.click(screen.getByRole('button', { name: 'Pay' }))
  expect(onPayPress).toHaveBeenCalledWith('0.5')
  expect(field().value).toBe('0.5')
})

test('a screen that refuses a text keeps the old one on screen', () => {
  renderInKit(<Input.Phone value="08012345678" onChangeText={() => {}} />)
  type('0801234567')
  // The typed text would end in "567". The groups are split at the no-break space, the separator
  // used when none is given.
  expect(field().value.split('\u00a0')).toEqual(['080', '1234', '5678'])
})

test('a screen reader hears what a field is for, and what is wrong with its text', async () => {
  const read = vi.spyOn(AccessibilityInfo, 'announceForAccessibility')
  host.facts.platform = 'ios'
  renderInKit(
    <>
      <Input.Base required placeholder="Enter your BVN" />
      <Input.TextArea placeholder="What went wrong?" />
      <Input.Base error="Not reachable" placeholder="Phone" />
    </>,
  )
  screen.getByLabelText('What went wrong?')
  await act(async () => void fireEvent.blur(screen.getByLabelText('Enter your BVN')))
  fireEvent.change(screen.getByLabelText('Phone'), { target: { value: '0801' } })
  // The first is read on render and the second on blur. The third is the same error as the first,
  // read again because the text has changed.
  expect(read.mock.calls).toEqual([['Not reachable'], ['This value is required.'], ['Not reachable']])
})

test('a password can be looked at', () => {
  renderInKit(<Input label="PIN" inputType="password" value="1234" />)
  // A password box does not have the role that `field()` looks for. The element is kept, so the
  // last check also proves that the same box changes its type.
  const pin = screen.getByLabelText<HTMLInputElement>('PIN')
  expect(pin.type).toBe('password')
  fireEvent.click(screen.getByLabelText('Show password'))
  expect(pin.type).toBe('text')
})

test('a text area counts its characters', () => {
  const onChange = vi.fn()
  renderInKit(<Input.TextArea limit={200} value="" onChange={onChange} />)
  type('Twelve chars')
  screen.getByText('12 / 200')
  // Without `accept`, the limit reaches the native box, which then stops the typing itself.
  expect(field().maxLength).toBe(200)
  expect(onChange).toHaveBeenCalledWith('Twelve chars')
})
