import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { createRef } from 'react'
import { Animated } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { renderInKit } from '../../../../../simulator/testing'
import { BusinessInfoProvider } from '../../businessInfo/store'
import { AddressForm, type AddressFormHandle } from './address/AddressForm'
import { useAddressValidation } from './address/useAddressValidation'
import { normalizeDescriptionFormData, validateDescriptionForm } from './descriptionRules'
import { useUnifiedBusinessInfoErrorHandler } from './fieldErrors'
import { useGenericFormDataPopulation } from './population'
import { convertToBusinessInformation, validateFieldMapping } from './stepFields'
import { StepContentRenderer } from './steps'

test('every field has its step and its name, and each name gets its code', () => {
  expect(validateFieldMapping().isValid).toBe(true)
  const record = { stateName: 'Oyo', stateCode: 'NG05' }
  expect(convertToBusinessInformation({ stateName: 'Oyo' }, record)).toEqual(record)
})

const option = (value: string) => ({ code: 0, value })
const complete = {
  ...{ businessPremiseCode: '1', businessPremiseName: 'Shop', businessAddressPhoto: 'https://photo' },
  ...{
    yearOfBusinessStarted: '2019',
    annualTurnover: '1,000',
    employmentCategoryCode: '1',
    employmentCategoryName: '2',
  },
  ...{ businessArea: option('Small'), businessOwnership: option('Owned') },
  ...{ isChainStore: option('No'), isQbPos: option('No') },
}

test.each([
  [{}, true],
  [{ businessArea: null }, false],
  [{ isChainStore: option('Yes') }, false],
  [{ isQbPos: option('Yes'), posName: [option('others')] }, false],
  [{ isQbPos: option('Yes'), posName: [option('Others')] }, true],
])('a description with %j is complete: %s', (changes, isComplete) =>
  expect(validateDescriptionForm(normalizeDescriptionFormData({ ...complete, ...changes }))).toBe(isComplete),
)

test('an address is judged without the blanks around its texts', () => {
  const { result } = renderHook(() => useAddressValidation())
  act(() => void result.current.validateAddress({ stateName: 'Oyo', areaName: 'Bwari', addressDetail: '  7a   ' }))
  expect(result.current.errors).toEqual(['lgaName is required', 'addressDetail must be at least 5 characters'])
})

test('a reset address shows no place without its code, and keeps its name', () => {
  const form = createRef<AddressFormHandle>()
  renderInKit(<AddressForm ref={form} initialValue={{ stateName: 'Oyo', areaName: 'Bwari', areaCode: 'NG0102' }} />)
  const shown = (label: string) => screen.getByRole('button', { name: label }).getAttribute('aria-valuetext')
  expect(shown('State')).toBe('Oyo')
  act(() => form.current?.reset())
  expect([shown('State'), shown('Local Government Area')]).toEqual(['Select the most appropriate option', 'Bwari'])
  expect(form.current?.getAddressData().stateName).toBe('Oyo')
})

test('objections are counted by the kind of their field', () => {
  const { result } = renderHook(useUnifiedBusinessInfoErrorHandler)
  const source = { stateNameErrorMsg: 'Wrong', whatsappErrorMsg: ' Off ', mobileNumErrorMsg: ' ' }
  expect(result.current.extractAllErrors(source)).toMatchObject({
    errorsByGroup: { addressFields: 1, contactFields: 1, personalFields: 0 },
    errorMessages: ['Wrong', 'Off'],
  })
})

test("a form is filled from a node's data once, and its edits go back after a rest", () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const [fill, push] = [vi.fn(), vi.fn()]
  const { rerender } = renderHook(
    ({ form, data }) => useGenericFormDataPopulation(form, fill, data, undefined, true, push),
    { initialProps: { form: {}, data: { businessName: 'Saved' } } },
  )
  act(() => void vi.advanceTimersByTime(1000))
  rerender({ form: { businessName: 'Typed' }, data: { businessName: 'Later' } })
  act(() => void vi.advanceTimersByTime(300))
  expect(fill.mock.calls).toEqual([[{ businessName: 'Saved' }]])
  expect(push.mock.calls).toMatchObject([[{ businessName: 'Typed' }, { source: 'form', triggerSave: false }]])
})

test('a step tells of each edit, and saves by itself after one of the address', async () => {
  const [hear, save, tell] = [vi.fn(), vi.fn(async () => true), vi.fn()]
  renderInKit(
    <NavigationContainer>
      <BusinessInfoProvider>
        <StepContentRenderer
          currentStep={1}
          keyboardOffset={new Animated.Value(0)}
          enableAutoSave
          saveBusinessInfo={save}
          onDataChange={hear}
          onComponentSaveSuccess={tell}
        />
      </BusinessInfoProvider>
    </NavigationContainer>,
  )
  for (const value of ['08031647725', '0803 164 7725'])
    fireEvent.change(screen.getByPlaceholderText('Your WhatsApp number'), { target: { value } })
  expect(hear.mock.calls).toEqual([[{ whatsapp: '08031647725' }]])
  fireEvent.change(screen.getByLabelText('Address Details'), { target: { value: '7, Allen Avenue' } })
  await expect.poll(() => tell.mock.calls).toEqual([['ContactInformation']])
  expect(save.mock.calls).toMatchObject([[{ addressDetail: '7, Allen Avenue', whatsapp: '023408031647725' }, {}]])
})
