/*
 * Checks how sizes, fonts and page insets follow the window and the platform. The window's size
 * comes from a mock of Dimensions.get, the platform from the shared `facts` record. The afterEach
 * here puts back mocks and timers but not `facts`, so a test that depends on the platform sets it
 * first.
 */
import { renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Dimensions } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { afterEach, expect, test, vi } from 'vitest'
import { facts } from '../../../simulator/host/facts'
import { AdaptStyleSheet, adjustRatio, fontRatio, isiPhoneX, mediumFont, pxToDp, usePageContainer } from '..'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const onWindow = (width: number, height = 800) =>
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 })

test('sizes follow the window as it is', () => {
  onWindow(360)
  // Math.round takes halves upwards, so 2.5 gives 3 but -2.5 gives -2. The font size is 14 × 360 /
  // 375 = 13.44, hence 13.
  expect([adjustRatio(2.5), adjustRatio(-2.5), fontRatio(14)]).toEqual([3, -2, 13])
  onWindow(411)
  expect([adjustRatio(16), fontRatio(14)]).toEqual([18, 15])
})

test.each([
  ['ios', 'Roboto-Medium'],
  ['android', 'sans-serif-medium'],
] as const)('a style sheet in design units, on %s', (platform, fontFamily) => {
  facts.platform = platform
  // None of these may be scaled: three of the keys are not in SIZE_KEYS, and `width` is, but holds
  // a text.
  const kept = { borderRadius: 8, marginStart: 16, width: '100%', flex: 1 } as const
  const { box, text } = AdaptStyleSheet.create({
    box: { ...kept, marginTop: 8 },
    text: { fontSize: 14, fontFamily: 'sans-serif-medium' },
  })
  expect(box).toEqual({ ...kept, marginTop: pxToDp(8) })
  expect(text).toEqual({ fontSize: pxToDp(14), fontFamily })
  expect(mediumFont(14, '#202046')).toEqual({ fontSize: 14, color: '#202046', fontFamily, fontWeight: '500' })
})

test('iPhones with a home indicator are told by their shape', () => {
  facts.platform = 'ios'
  // 844 is more than twice 390, which is 780; below, 667 falls short of 750.
  onWindow(390, 844)
  expect(isiPhoneX()).toBe(true)
  onWindow(375, 667)
  expect(isiPhoneX()).toBe(false)
})

// The bottom is the inset plus 12, so 16 gives 28. A top inset of 0 becomes undefined, and the
// bar's style is then returned unchanged.
test.each([
  ['android', { top: 30, bottom: 16 }, [30, 28]],
  // A host that keeps its container clear of the system's bars.
  ['android', { top: 0, bottom: 0 }, [undefined, 12]],
  ['ios', { top: 47, bottom: 34 }, [undefined, undefined]],
] as const)('%s with insets %j', (platform, insets, [top, bottom]) => {
  facts.platform = platform
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaInsetsContext.Provider value={{ ...insets, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext.Provider>
  )
  const { result, rerender } = renderHook(usePageContainer, { wrapper })
  const { fixedStatusBarTop, fixedButtonBottom, getNavigatorBarStyle } = result.current
  expect([fixedStatusBarTop, fixedButtonBottom]).toEqual([top, bottom])
  const style = { marginTop: 10, height: 44 }
  expect(getNavigatorBarStyle(style)).toEqual(top ? { height: 44, marginTop: 0, paddingTop: top } : style)
  rerender()
  // The function keeps its identity while the top inset is the same, which spares the components
  // that receive it a render.
  expect(result.current.getNavigatorBarStyle).toBe(getNavigatorBarStyle)
})
