/*
 * Tests how overlays, covers and containers work together: which container counts as the front
 * one, when an iOS overlay hides and shows again, who holds the focus, and what happens to content
 * that fails to render. Fake timers let the tests step over the 1000 and 3000 ms thresholds of the
 * touch rules instead of waiting for them.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { coverContainer, Modal, Toast } from 'design-kit'
import type { ReactNode } from 'react'
import { TextInput, View } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'
import { useHostCover } from './cover'
import { Overlay } from './Overlay.ios'
import { frontId } from './portal'

// Draws the children in place, so the overlay's own View is the direct parent of its content and
// `isSeen` can read the opacity there.
vi.mock('react-native-screens', () => ({ FullWindowOverlay: ({ children }: { children: ReactNode }) => children }))

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * The container learns of a touch on the press; the release ends the gesture before the next one
 * starts.
 */
function touch(text: string) {
  fireEvent.mouseDown(screen.getByText(text), { button: 0, buttons: 1 })
  fireEvent.mouseUp(screen.getByText(text), { button: 0, buttons: 0 })
}

test('the container that is touched is the one in front, unless another one may just be coming', () => {
  const [beneath, above] = ['Beneath', 'Above'].map(text => {
    renderInKit(<b>{text}</b>)
    return frontId()
  })
  // Ignored: less than 3000 ms have passed since the last container opened.
  touch('Beneath')
  expect(frontId()).toBe(above)
  vi.advanceTimersByTime(3000)
  // Now it counts, and cuts the list down to the container beneath. The one above is still mounted
  // but no longer listed, so the next touch appends it again.
  touch('Beneath')
  expect(frontId()).toBe(beneath)
  touch('Above')
  expect(frontId()).toBe(above)
})

test('on an iPhone an overlay hides while the host shows something, until that ends or a touch gets through', () => {
  const onTouch = vi.fn()
  renderInKit(
    <>
      <View onStartShouldSetResponder={() => true} onResponderGrant={onTouch}>
        <b>Page</b>
      </View>
      <Overlay>
        <b>Dialog</b>
      </Overlay>
    </>,
  )
  // A hidden overlay stays mounted, so finding its text proves nothing; the opacity does.
  const isSeen = () => getComputedStyle(screen.getByText('Dialog').parentElement as Element).opacity === '1'
  let end = () => {}
  const cover = () =>
    act(() => {
      end = coverContainer()
    })
  cover()
  expect(isSeen()).toBe(false)
  act(end)
  expect(isSeen()).toBe(true)

  cover()
  // The second half of a double tap, before the host's view has come.
  touch('Page')
  expect(isSeen()).toBe(false)
  // The cover is now 1500 ms old, past the 1000 ms limit, so the next touch removes it. The first
  // touch came at 0 ms and left it in place.
  act(() => vi.advanceTimersByTime(1500))
  touch('Page')
  expect(isSeen()).toBe(true)
  // Both were meant for the dialog.
  expect(onTouch).not.toHaveBeenCalled()
})

test('an overlay hides until the last of what the host shows has gone, also where that ends out of turn', () => {
  const listeners: Record<string, (event: { data: { closing: boolean } }) => void> = {}
  const addListener = (name: string, listener: (typeof listeners)[string]) => {
    listeners[name] = listener
    return () => {}
  }
  const navigation = { addListener, isFocused: () => true } as unknown as Parameters<typeof useHostCover>[0]
  const Page = () => {
    useHostCover(navigation)
    return <Overlay children={<b>Dialog</b>} />
  }
  renderInKit(<Page />)
  const isSeen = () => getComputedStyle(screen.getByText('Dialog').parentElement as Element).opacity === '1'
  // True plays a host page starting to cover the screen, false the screen being visible again.
  const page = (closing: boolean) =>
    act(() => listeners[closing ? 'transitionStart' : 'transitionEnd']({ data: { closing } }))

  const ends: (() => void)[] = []
  act(() => void ends.push(coverContainer(), coverContainer()))
  // Each cover is removed by identity, so ending the first leaves the second in force.
  act(ends[0])
  expect(isSeen()).toBe(false)
  // The second opens a page of its own, such as one for a forgotten PIN.
  page(true)
  page(false)
  // The end of the page removes only page covers; the second question still hides the dialog.
  expect(isSeen()).toBe(false)
  act(ends[1])
  expect(isSeen()).toBe(true)
})

// The last column is the placeholder of the focused field, or the tag name of the active element
// when it has no placeholder.
test.each([
  ['a dialog takes the focus from the field behind it', <Overlay key="" />, 'BODY'],
  ['a field of its own keeps it', <Overlay key="" children={<TextInput autoFocus placeholder="Own" />} />, 'Own'],
  ['a loader leaves it there', <Overlay key="" keepsFocus />, 'Behind'],
])('on an iPhone %s', (_, overlay, focused) => {
  const page = (over?: ReactNode) => (
    <>
      <TextInput placeholder="Behind" />
      {over}
    </>
  )
  // The field gets the focus before the overlay mounts, because the overlay reads the focused
  // field on its first render.
  const { rerender } = renderInKit(page())
  act(() => screen.getByPlaceholderText('Behind').focus())
  rerender(page(overlay))
  const { activeElement } = document
  expect(activeElement?.getAttribute('placeholder') ?? activeElement?.tagName).toBe(focused)
})

test('what cannot be drawn goes, and makes room for the next; the screen stays', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  renderInKit(<b>Page</b>)
  // A message of the server that is no text.
  const content = { text: 'Busy' } as unknown as string
  // An object is not a valid React child, so both throw while rendering. A separate `act` lets
  // them fail and be removed before the next ones open.
  act(() => {
    Modal.alert({ content })
    Toast.middle({ content })
  })
  act(() => {
    Modal.alert({ content: 'Next dialog' })
    Toast.middle({ content: 'Next toast' })
  })
  for (const text of ['Page', 'Next dialog', 'Next toast']) expect(screen.getByText(text)).toBeTruthy()
})
