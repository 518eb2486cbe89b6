/*
 * Renders a form of three fields at faked heights, presses its button and checks both the verdict
 * of `passes` and where the scroll view is sent.
 */
import { render, waitFor } from '@testing-library/react'
import { ScrollView, View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { useFormScroll } from '..'

// The first truthy error decides. In the first row `name` is false, so idType at 600 less the
// margin of 100 gives 500; `name` at 40 would give -60 and is held at 0.
test.each([
  [{ name: false, idType: 'Please select', idNumber: 'Please enter' }, 500],
  [{ name: 'Please enter' }, 0],
  [{ name: undefined }, undefined],
])('with the errors %j a form scrolls to %s', async (errors, top) => {
  // The browser of the tests lays nothing out.
  const places: Record<string, number> = { name: 40, idType: 600, idNumber: 700 }
  vi.spyOn(HTMLElement.prototype, 'offsetTop', 'get').mockImplementation(function (this: HTMLElement) {
    return places[this.dataset.testid ?? ''] ?? 0
  })
  const scroll = vi.spyOn(Element.prototype, 'scroll').mockImplementation(() => {})
  let passes = true
  function Form() {
    const form = useFormScroll()
    return (
      <ScrollView ref={form.scrollRef}>
        {Object.keys(places).map(name => (
          <View key={name} ref={form.at(name)} testID={name} />
        ))}
        <button type="button" onClick={() => (passes = form.passes(errors))} />
      </ScrollView>
    )
  }
  render(<Form />)
    .container.querySelector('button')
    ?.click()
  expect(passes).toBe(top === undefined)
  // The position comes through the callback of measureLayout, so the scroll may follow after the
  // click has returned.
  if (top !== undefined) await waitFor(() => expect(scroll).toHaveBeenCalledWith(expect.objectContaining({ top })))
})
