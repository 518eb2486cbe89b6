/*
 * Tests the advertising slots with the host's native views replaced by one stub that draws nothing
 * and keeps the props it was last given. Tests send host events through those props and read the
 * slot's size back from them; pages opened and events logged are read from the simulated host.
 * With several slots rendered in one test, the stub answers for the one that rendered last.
 */
import { act, render } from '@testing-library/react'
import type { AdEvent, AdViewProps } from 'app/platform/AdViews'
import { ThemeProvider } from 'design-kit'
import type { ReactElement } from 'react'
import { NativeModules, StyleSheet } from 'react-native'
import { expect, test, vi } from 'vitest'
import { host } from '../../../simulator/testing'
import { ADBanner, AdBannerWrap, AdMarqueeWrap, onShowImagePopAd, SingleAdBanner } from '.'

/** The host's view as a test drives it. */
const view = vi.hoisted(() => ({ props: undefined as AdViewProps | undefined }))
// Vitest moves this call above the imports, which is why `view` has to be made with `vi.hoisted`:
// the factory could not reach an ordinary constant safely.
vi.mock('app/platform/AdViews', () => {
  const HostView = (props: AdViewProps) => {
    view.props = props
    return null
  }
  return { AdBannerView: HostView, AdSingleView: HostView, AdMarqueeView: HostView }
})

type HostEvent = 'onViewSuccess' | 'onViewFailToLoad' | 'onViewClosed' | 'onViewClicked'
/**
 * `act` applies the state change before it returns, so `sizeOf` sees the new style right after. An
 * event for which the slot has no handler does nothing.
 */
const tell = (event: HostEvent, nativeEvent?: AdEvent['nativeEvent']) =>
  act(() => view.props?.[event]?.({ nativeEvent }))
const sizeOf = () => {
  const { width, height } = StyleSheet.flatten(view.props?.style) ?? {}
  return [width, height]
}

const show = (element: ReactElement) => render(element, { wrapper: ThemeProvider })
const slotId = '41E422F218474DF590E7B6848F649E46'
const layout = { width: 328, height: 82, marginTop: 12, marginLeft: 4 }

test('a slot has room only while its advertisement shows', () => {
  const resultCB = vi.fn()
  show(<ADBanner slotId={slotId} layout={layout} resultCB={resultCB} />)
  // While loading, the slot has its width but no height.
  expect(sizeOf()).toEqual([328, 0])

  tell('onViewSuccess')
  expect(sizeOf()).toEqual([328, 82])
  tell('onViewClosed')
  expect(sizeOf()).toEqual([0, 0])
  tell('onViewSuccess')
  expect(sizeOf()).toEqual([328, 82])
  tell('onViewFailToLoad')
  expect(sizeOf()).toEqual([0, 0])
  // Four events but three reports: closing the advertisement folds the slot without calling
  // `resultCB`.
  expect(resultCB.mock.calls).toEqual([[true], [true], [false]])
})

test('the carousel card stays when it is closed, and a missing marquee reports nothing', () => {
  show(<AdBannerWrap slotId={slotId} />)
  tell('onViewSuccess')
  tell('onViewClosed')
  // The card passes no handler for closing, so it stays as it was; 82 is its default height.
  expect(sizeOf()).toEqual([328, 82])

  const resultCB = vi.fn()
  show(<AdMarqueeWrap slotId={slotId} resultCB={resultCB} />)
  tell('onViewFailToLoad')
  expect(sizeOf()).toEqual([0, 0])
  expect(resultCB).not.toHaveBeenCalled()
  // A failure is not final: a later success gives the line its room back.
  tell('onViewSuccess')
  expect(sizeOf()).toEqual(['100%', 40])
  expect(resultCB).toHaveBeenCalledWith(true)
})

test('without a slot the host is asked for nothing', () => {
  // Clears the props that an earlier test left in the stub; with those still there, the check
  // below could not tell whether a view was rendered.
  view.props = undefined
  show(
    <>
      <SingleAdBanner slotId="" layout={layout} />
      <AdBannerWrap slotId="" />
      <AdMarqueeWrap slotId="" />
    </>,
  )
  expect(view.props).toBeUndefined()
})

/**
 * Matched loosely: only the end of the address is fixed, as what precedes it comes from the
 * environment, and further params are allowed.
 */
const webPage = {
  path: '/common/webview',
  params: expect.objectContaining({ url: expect.stringMatching(/\/h5\/offer$/) }),
}

test.each([
  ['a page of the app', { relativeUrl: '/main/home' }, { path: '/main/home', params: { jumpType: '01' } }],
  ['a web page', { jumpType: '02', relativeUrl: '/h5/offer' }, webPage],
  ['the browser', { jumpType: '03', relativeUrl: 'https://a.b' }, { path: 'https://a.b', params: { jumpType: '03' } }],
  ['nothing without a link', { jumpType: '02' }, undefined],
  ['nothing without a record', undefined, undefined],
])('a tap opens %s', (_, nativeEvent, page) => {
  const onViewClicked = vi.fn()
  show(<AdMarqueeWrap slotId={slotId} onViewClicked={onViewClicked} />)
  // The second half of a double tap opens nothing.
  for (const _ of [1, 2]) tell('onViewClicked', nativeEvent)
  expect(host.pages).toEqual(page ? [page] : [])
  // The callback follows pages that really opened, not taps: two taps give one call, and a tap
  // without a link or record gives none.
  expect(onViewClicked).toHaveBeenCalledTimes(page ? 1 : 0)

  // Every tap on a named slot counts, wherever it leads.
  show(<SingleAdBanner slotId={slotId} layout={layout} eventName="home" />)
  // The marquee taps above logged nothing, so the single event expected below comes from this tap,
  // even in the rows where no page opens.
  tell('onViewClicked', nativeEvent)
  expect(host.events).toEqual([{ name: 'trialcasholdHomePageElementClick', record: { element_name: 'home' } }])
})

test("only the banner keeps a screen's own links on the screen", () => {
  // The marker for a local link sits inside the address and not at its start, so the banner has to
  // search the whole text for it.
  const local = { relativeUrl: 'kovalo://event://localEvent/scroll?to=tasks' }
  const dealJumpByPath = vi.fn()
  show(<ADBanner slotId={slotId} layout={layout} dealJumpByPath={dealJumpByPath} />)
  tell('onViewClicked', local)
  // The screen receives the link unchanged, with its scheme and query.
  expect(dealJumpByPath).toHaveBeenCalledWith(local.relativeUrl)
  expect(host.pages).toEqual([])

  show(<SingleAdBanner slotId={slotId} layout={layout} />)
  tell('onViewClicked', local)
  // The banner's tap opened no page, so this one comes from the single picture, which treats the
  // same link like any other.
  expect(host.pages).toHaveLength(1)
})

test.each(['android', 'ios'] as const)(
  'the picture over the screen is followed, or left to the caller (%s)',
  async platform => {
    host.facts.platform = platform
    onShowImagePopAd(slotId)
    await host.answer()
    expect(host.pages).toHaveLength(1)

    const onClick = vi.fn()
    onShowImagePopAd(slotId, onClick)
    await host.answer()
    // With a callback the tap is the caller's to handle: it is called without arguments, and the
    // page count stays at the one opened in the first half.
    expect(onClick).toHaveBeenCalledWith()
    expect(host.pages).toHaveLength(1)
  },
)

test('a host without the advertising module shows no picture', () => {
  // Replaces the property's getter, so that reading the module yields undefined, as on a host that
  // lacks it. It is restored by hand because this file has no hook that does so.
  const missing = vi.spyOn(NativeModules, 'QBAdManager', 'get').mockReturnValue(undefined)
  expect(() => onShowImagePopAd(slotId)).not.toThrow()
  missing.mockRestore()
})
