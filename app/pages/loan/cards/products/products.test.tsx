/*
 * Checks the product cards through ProductCardList: which handler a tap reaches, when a button
 * lets it through, where the heading of the other loans goes and which words a card shows. Each
 * handler leaves a word in one array, so a test compares the order of taps as well as their
 * targets.
 */
import { fireEvent, screen } from '@testing-library/react'
import { darkTheme } from 'app/themes'
import { ThemeProvider } from 'design-kit'
import { expect, test } from 'vitest'
import { showcaseHome } from '../../../../../simulator/backend/loans/showcase'
import { renderInKit } from '../../../../../simulator/testing'
import type { LoanHomeProduct } from '../../shared/homeModel'
import { DEFAULT_THEME_CONFIG, ProductCardList } from '..'

/**
 * `taps` is returned before anything is pressed and fills up later, so handlers and test must
 * share this one array.
 */
function show(items: LoanHomeProduct[], isDark = false) {
  const taps: string[] = []
  const list = (
    <ProductCardList
      items={items}
      onPress={(_, source) => taps.push(source)}
      onButton2Press={() => taps.push('second')}
      onKBLCardPress={() => taps.push('business')}
    />
  )
  return { taps, ...renderInKit(isDark ? <ThemeProvider theme={darkTheme}>{list}</ThemeProvider> : list) }
}
/**
 * The click lands on the text and bubbles up to what can be pressed. It throws unless exactly one
 * element has the text.
 */
const tap = (text: string) => fireEvent.click(screen.getByText(text))

const STYLES = showcaseHome().productContentInfo?.map(({ style }) => style) ?? []

// The 22 guards against an empty showcase, which would otherwise pass. The last check allows
// tokens for further styles.
test('every style has a default token, and takes a tap without any data', () => {
  const { taps } = show(STYLES.map(style => ({ style })))
  for (const card of screen.getAllByTestId(/^card-/)) fireEvent.click(card)
  expect(taps).toEqual(Array(22).fill('card'))
  expect(DEFAULT_THEME_CONFIG.dark.map(({ style }) => style)).toEqual(expect.arrayContaining(STYLES))
})

const own = { style: 'simple', amount: 100 }
const other = (groupTitle?: string, style = 'simple') => ({ style, amount: 200, isOtherLoan: true, groupTitle })

// The heading is the group title of the first other loan that is drawn, or "More Loans" without
// one, and needs an own loan before it. In the last row the own loans draw nothing but still
// count. `constructor` is there because plain objects inherit that name.
test.each([
  [[own, other(), other('B')], '₦1More Loans₦2₦2'],
  [[own, other('A', 'halfWindow'), other('B')], '₦1B₦2'],
  [[other('A'), other('B')], '₦2₦2'],
  [[{ ...own, style: 'Simple' }, { ...own, style: 'constructor' }, other('A')], 'A₦2'],
])('the heading goes before the first other loan that has a card: %#', (items, words) => {
  expect(show(items).container.textContent).toBe(words)
})

// A disabled button swallows the tap in some styles and passes it to the card in others.
test.each([
  ['buttonOnBottom', 1, ['button']],
  ['buttonOnBottomWithApply', undefined, []],
  ['buttonOnRight', 0, []],
  ['simpleWithButton', 0, ['card']],
  ['extraWithButton', 0, ['card']],
])('the button of %s with enable %s', (style, enable, expected) => {
  const { taps } = show([{ style, enable, button: 'Borrow' }])
  tap('Borrow')
  expect(taps).toEqual(expected)
})

test.each([
  [1, ['business', 'second']],
  [0, ['business']],
])("a business loan's card opens its own page; its second button with enable2 %d", (enable2, expected) => {
  const item = { style: 'expanded', accountType: 14, status: 'borrowed', iosLinkCard: 'loan', amount: 250 }
  const { taps } = show([{ ...item, button2: 'Increase', enable2 }])
  tap('₦2.50')
  tap('Increase')
  expect(taps).toEqual(expected)
})

// The box starts ticked, so the first click withdraws the consent. That stops both button and card
// for `needApply`, but not for `canBorrow`.
test.each([
  ['extraWithButton', 'needApply', []],
  ['extraWithButtonV2', 'needApply', []],
  ['extraWithButtonV3', 'needApply', []],
  ['extraWithButton', 'canBorrow', ['button', 'card']],
])('%s in %s, without the consent', (style, status, expected) => {
  const { taps } = show([{ style, status, enable: 1, button: 'Apply', amount: 300 }])
  fireEvent.click(screen.getByRole('checkbox'))
  tap('Apply')
  tap('₦3')
  // `splice(0)` empties the array in place, so the handlers go on writing to the one that is
  // checked next.
  expect(taps.splice(0)).toEqual(expected)
  fireEvent.click(screen.getByRole('checkbox'))
  tap('Apply')
  expect(taps).toEqual(['button'])
})

// The `< 1 min` row makes sure that a lone bracket is not taken for markup.
test.each([
  [{ status: 'canBorrow' }, 'Available₦3'],
  [{ status: 'frozen' }, '₦3'],
  [{ cardStatusTitle: 'Frozen' }, 'Frozen₦3'],
  [{ accountType: 13 }, '₦3'],
  [{ status: 'assessment', applySubTitle: '<font color=\\"red\\">Soon</font>' }, 'Soon'],
  [{ status: 'calculating', applySubTitle: '< 1 min' }, 'Available< 1 min'],
])('the simple card of %o', (fields, words) => {
  expect(show([{ style: 'simple', productSubTitle: 'Available', amount: 300, ...fields }]).container.textContent).toBe(
    words,
  )
})

// The `<br>` has to leave a space, or the text would read "3days".
test('in the dark a status line loses its markup and keeps its words apart', () => {
  show([{ style: 'titleWithProcessing', applyTitle: ' Due in  <font color="#000">3</font><br>days' }], true)
  expect(screen.getByText('Due in 3 days').children).toHaveLength(0)
})
