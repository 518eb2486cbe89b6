/*
 * Renders the tick box with links inside its sentence and taps each part in turn, then drives the
 * consent hook alone through changing lists of documents. Mocks record the callbacks, while the
 * simulated host records which pages were opened.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { Text } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../../simulator/testing'
import { Agreement } from './Agreement'
import { CheckBox } from './CheckBox'
import { useConsent } from './useConsent'

test('an agreement is ticked by its box alone, and opened by its link', () => {
  const onChange = vi.fn()
  const onLinkClick = vi.fn()
  renderInKit(
    <CheckBox onChange={onChange}>
      <Text>
        I agree to <Agreement linkDescribe="Terms" link="/h5/terms" onLinkClick={onLinkClick} />
        <Agreement linkDescribe="Rules" onLinkClick={onLinkClick} />
      </Text>
    </CheckBox>,
  )
  fireEvent.click(screen.getByText(/I agree to/))
  // The second half of a double tap opens nothing.
  for (const _ of [1, 2]) fireEvent.click(screen.getByText('Terms'))
  // Neither callback has run: the sentence lies outside the pressable box, and a link with an
  // address never reaches onLinkClick.
  expect([onChange, onLinkClick].map(({ mock }) => mock.calls.length)).toEqual([0, 0])
  expect(host.calls('navigateToPage')).toMatchObject([
    ['/common/webview', { url: expect.stringContaining('/h5/terms') }],
  ])
  fireEvent.click(screen.getByText('Rules'))
  expect(onLinkClick).toHaveBeenCalledOnce()
  // The box was rendered without `checked`, which defaults to false, so a tap reports true.
  fireEvent.click(screen.getByRole('checkbox'))
  expect(onChange).toHaveBeenCalledWith(true)
})

test('a tick holds for the documents that it was given for, and for no other', () => {
  const { result, rerender } = renderHook(useConsent, { initialProps: ['loan'] })
  const isAcceptedFor = (...documents: string[]) => {
    rerender(documents)
    return result.current[0]
  }
  const tick = (isTicked: boolean) => act(() => result.current[1](isTicked))
  tick(true)
  expect([isAcceptedFor('loan'), isAcceptedFor('loan', 'addendum'), isAcceptedFor()]).toEqual([true, false, false])
  // Rerendering comes first because the setter adds the documents of its own render, and the
  // previous check ended with none.
  isAcceptedFor('loan', 'addendum')
  tick(true)
  expect(isAcceptedFor('loan')).toBe(true)
  tick(false)
  expect([isAcceptedFor('loan'), isAcceptedFor('loan', 'addendum')]).toEqual([false, false])
})
