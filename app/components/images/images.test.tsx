/*
 * Checks how pictures get their size and what shows when they fail. Proportions are read straight
 * from SVG text, while the remote pictures are rendered with Image.getSize or the browser's Image
 * replaced, so no network is needed and each test decides what is answered and when. The
 * replacements are undone after each test.
 */
import { act, screen } from '@testing-library/react'
import { pxToDp } from 'app/utils'
import { Text } from 'design-kit'
import { Image } from 'react-native'
import { afterEach, expect, test, vi } from 'vitest'
import { renderInKit } from '../../../simulator/testing'
import { LoadWithDefaultImage } from './LoadWithDefaultImage'
import { aspectRatioOf } from './SvgImageView'
import WrapImageView, { type WrapImageViewProps } from './WrapImageView'

afterEach(() => vi.restoreAllMocks())

// A missing side comes from the view box, as in 12 / 13; one with three numbers is ignored, and so
// is a width in percent. In the row with stroke-width, that is the last attribute ending in
// "width", so 5 / 10 gives 0.5.
test.each([
  ['<svg width="6" height="13"/>', 6 / 13],
  ['<svg viewBox="0 0 6 13"/>', 6 / 13],
  ['<svg width="12" viewBox="0 0 6 13"/>', 12 / 13],
  ['<svg viewBox="0 6 13"/>', undefined],
  ['<svg width="100%" height="13"/>', undefined],
  ['<svg width="20" height="10" stroke-width="5"/>', 0.5],
  ['<svg><rect width="6" height="13"/></svg>', undefined],
])('the proportions of %s', (xml, ratio) => {
  expect(aspectRatioOf(xml)).toBe(ratio)
})

const sizeOf = (box: Element | null) => {
  const { width, height } = getComputedStyle(box as Element)
  return [width, height].map(side => Number.parseFloat(side))
}

// A height of 14 gives a width of 14 * 200 / 100 = 28. A side of 0 draws nothing, even beside a
// height of 20.
test.each<[string, WrapImageViewProps, [number, number] | undefined]>([
  ['one side', { height: 14, isPx: true }, [28, 14]],
  ['both sides', { width: 30, height: 30, isPx: true }, [30, 30]],
  ['no side', { isPx: true }, [pxToDp(200), pxToDp(100)]],
  ['a side of nothing', { width: 0, height: 20 }, undefined],
])('a remote picture of 200 by 100, given %s', (_, props, size) => {
  vi.spyOn(Image, 'getSize').mockImplementation(((_uri: string, done: (w: number, h: number) => void) =>
    done(200, 100)) as never)
  const { container } = renderInKit(<WrapImageView src="https://files.example/a.png" {...props} />)
  const picture = container.querySelector('img')
  expect(!!picture).toBe(!!size)
  if (size) expect(sizeOf(picture?.parentElement ?? null)).toEqual(size)
})

test('the size of an address that is gone changes nothing, nor does its failure', () => {
  // Keeps each question with its callbacks, so the test can answer them late and out of order.
  const asked: [string, (w: number, h: number) => void, () => void][] = []
  vi.spyOn(Image, 'getSize').mockImplementation(((...question: (typeof asked)[number]) =>
    asked.push(question)) as never)
  const onLoadError = vi.fn()
  const picture = (src: string) => <WrapImageView src={src} width={10} isPx onLoadError={onLoadError} />
  const { container, rerender } = renderInKit(picture('https://files.example/old.png'))
  rerender(picture('https://files.example/new.png'))
  // The new address has cancelled the old question, so neither this failure nor the late 10 by 90
  // counts. The new answer gives 10 * 30 / 10 = 30 for the height.
  act(() => asked[0]?.[2]())
  act(() => asked[1]?.[1](10, 30))
  act(() => asked[0]?.[1](10, 90))
  expect(sizeOf(container.querySelector('img')?.parentElement ?? null)).toEqual([10, 30])
  expect(onLoadError).not.toHaveBeenCalled()
})

test.each(['', 'https://files.example/gone.png'])('a stand-in takes the place of the picture at "%s"', async uri => {
  const unreachable = class {
    onerror = () => {}
    set src(_: string) {
      // The timer looks up onerror when it fires, so a handler assigned after src is still called.
      setTimeout(() => this.onerror())
    }
  }
  vi.spyOn(window, 'Image').mockImplementation(unreachable as never)
  renderInKit(<LoadWithDefaultImage source={{ uri }} fallback={<Text>Nobody</Text>} />)
  // Waits, because the second address fails only after the timer; the empty one shows the text at
  // once.
  expect(await screen.findByText('Nobody')).toBeTruthy()
})
