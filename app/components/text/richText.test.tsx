/*
 * Covers the rich text from parser to screen: how markup is cut into runs, how inline CSS becomes
 * styles, and how both renderers show and open the result. The parser tests compare plain objects,
 * while the renderer tests click links and read the calls that reached the host.
 */
import { fireEvent, screen } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { host, renderInKit } from '../../../simulator/testing'
import { parseHtmlContent, parseInlineStyle } from './parseRichText'
import { RichTextFontRenderer, RichTextRenderer } from './RichTextRenderer'

const plain = (text: string) => ({ text, isLink: false })

// Line breaks are replaced before elements are matched, and an element must lie within one line,
// so the span around `<br/>` stays as typed. Of '4px 8px' only the first number counts, and an
// empty text still gives one run.
test.each([
  ['Call <a href="tel:0123">us</a>', [plain('Call '), { text: 'us', isLink: true, phoneNumber: '0123' }]],
  [
    '<A HREF="https://k.ng/a?b" class="x">k</A>!',
    [{ text: 'k', isLink: true, webUrl: 'https://k.ng/a?b' }, plain('!')],
  ],
  ['one<br>two<BR />three', [plain('one\ntwo\nthree')]],
  ['<span style="color: red">a<br/>b</span>', [plain('<span style="color: red">a\nb</span>')]],
  ['<a href="javascript:x()">a</a> &amp; <b>b</b>', [plain('<a href="javascript:x()">a</a> &amp; <b>b</b>')]],
  ['<span style="color:#f00">a</span>', [{ text: 'a', isLink: false, style: { color: '#f00' } }]],
  [
    '<span style="padding: 4px 8px">a</span>',
    [{ text: 'a', isLink: false, style: {}, containerStyle: { padding: 4 } }],
  ],
  ['', [plain('')]],
])('%s is cut into its runs', (html, segments) => {
  expect(parseHtmlContent(html)).toEqual(segments)
})

// A bare line height below 10 is a ratio, 14 * 1.5 = 21, while 24 is taken as it is. A percentage
// without a font size is dropped, and property names must be lower case.
test.each([
  ['font-size: 14px; line-height: 150%', { fontSize: 14, lineHeight: 21 }],
  ['font-size: 14px; line-height: 1.5', { fontSize: 14, lineHeight: 21 }],
  ['font-size: 14px; line-height: 24', { fontSize: 14, lineHeight: 24 }],
  ['font-size: 14px', { fontSize: 14, lineHeight: 14 }],
  ['line-height: 150%', {}],
  ['Color: red; font-size: large', {}],
])('%s styles the words', (css, textStyle) => {
  expect(parseInlineStyle(css)).toEqual({ textStyle, containerStyle: {} })
})

test('the first colour of a gradient becomes the background', () => {
  // 'auto' is no number, so the margin is left out.
  const { containerStyle } = parseInlineStyle('background: linear-gradient(90deg, #FFF, #000000); margin-left: auto')
  expect(containerStyle).toEqual({ backgroundColor: '#FFF' })
})

test('links call and open, in a flowing text and in a row of blocks', () => {
  const html = '<a href="tel:0700">Call</a> or <a href="https://k.ng">read</a>'
  renderInKit(<RichTextRenderer htmlContent={html} />)
  // The second half of a double tap opens nothing.
  for (const _ of [1, 2]) fireEvent.click(screen.getByText('Call'))
  expect(host.calls('callPhone')).toEqual([['0700']])

  resetLastTime()
  // The padding gives the span a box, which turns the whole text into a row of blocks.
  renderInKit(<RichTextRenderer htmlContent={`<span style="padding: 2px">Help</span>${html}`} />)
  // The first rendering is still mounted, so the second 'Call' belongs to the row.
  fireEvent.click(screen.getAllByRole('link', { name: 'Call' })[1] as HTMLElement)
  expect(host.calls('callPhone')).toHaveLength(2)
})

test('font elements count only for the renderer of loan texts', () => {
  const html = `Pay <FONT size=14 color='#F00'>now</font>, <span style="padding:2px">or</span> <a href="tel:0700">call</a>`
  // Index 1, since 'Pay ' is the first run.
  expect(parseHtmlContent(html, { readsFont: true })[1]).toEqual({
    ...plain('now'),
    style: { color: '#F00', fontSize: 14 },
  })
  expect(renderInKit(<RichTextFontRenderer htmlContent={html} />).container.textContent).toBe('Pay now, or call')
  expect(renderInKit(<RichTextRenderer htmlContent={html} />).container.textContent).toContain('</font>')
})
