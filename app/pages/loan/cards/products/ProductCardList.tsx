/*
 * Turns the products sent by the server into a column of cards, choosing the component by each
 * product's `style`. A product whose style has no card is skipped. Every card gets the same
 * handlers, which tell a tap on the button from a tap on the card, and a heading is put before the
 * first of the other loans. Showing the list is also reported to tracking.
 */
import { nn_arr } from 'app/utils'
import { Text } from 'design-kit'
import { type ComponentType, Fragment, useEffect } from 'react'
import {
  type PressKind,
  trackBusinessLoanProductListShow,
  trackPersonalLoanProductListShow,
} from '../../actions/tracking'
import {
  type CardThemeToken,
  type LoanHomeAppearance,
  type LoanHomeProduct,
  shouldTapKBLCard,
} from '../../shared/homeModel'
import { findThemeToken } from '../theme/readers'
import * as button from './buttonCards'
import * as extra from './extraCards'
import type { CardProps } from './parts'
import * as simple from './simpleCards'

/** The card of each style. Where several names share one, the token and the product's status make the difference. */
const CARDS = new Map<string | undefined, ComponentType<CardProps>>(
  Object.entries({
    buttonOnBottom: button.ButtonOnBottomCard,
    buttonOnBottomWithFrozen: button.ButtonOnBottomCard,
    buttonOnBottomV3: button.ButtonOnBottomV3Card,
    buttonOnBottomWithApply: button.ButtonOnBottomWithApplyCard,
    buttonOnRight: button.ButtonOnRightCard,
    buttonOnRightWithFrozen: button.ButtonOnRightCard,
    buttonOnRightWithInfo: button.ButtonOnRightWithInfoCard,
    buttonOnRightWithApply: button.ButtonOnRightWithApplyCard,
    expanded: button.ExpandedCard,
    extraWithButton: extra.ExtraWithButtonCard,
    extraWithButtonV2: extra.ExtraWithButtonV2Card,
    extraWithButtonV3: extra.ExtraWithButtonV3Card,
    extraWithProcessing: extra.ExtraWithSubInfoCard,
    extraWithDeclined: extra.ExtraWithSubInfoCard,
    extraWithAppointedDay: extra.ExtraWithAppointedDayCard,
    extraWithAppointedDayV2: extra.ExtraWithAppointedDayV2Card,
    extraWithAppointedDayV3: extra.ExtraWithAppointedDayV3Card,
    simple: simple.SimpleCard,
    simpleWithFrozen: simple.SimpleCard,
    simpleWithButton: simple.SimpleWithButtonCard,
    titleWithProcessing: simple.TitileWithSubInfoCard,
    titleWithDeclined: simple.TitileWithSubInfoCard,
  }),
)

/** The server may still send these. */
export const DEPRECATED_STYLES: ReadonlySet<string | undefined> = new Set(['halfWindow', 'buttonOnBottomV2'])

/**
 * Gives `undefined` for a missing, unknown or deprecated style. As the lookup is in a `Map`, a
 * style named like an object's built-in member, such as 'constructor', finds nothing either.
 */
const cardOf = (item?: LoanHomeProduct) => (DEPRECATED_STYLES.has(item?.style) ? undefined : CARDS.get(item?.style))
const isOther = (item?: LoanHomeProduct) => item?.isOtherLoan === true

interface ProductCardListProps extends Pick<CardProps, 'onButton2Press' | 'onIncreasePress'> {
  items?: LoanHomeProduct[]
  /** The tokens for the theme in use. */
  theme?: CardThemeToken[]
  appearance?: LoanHomeAppearance
  homeSource?: string
  onPress: (item: LoanHomeProduct, source: PressKind) => void
  /** A tap beside the buttons of a business loan that has a page of its own. */
  onKBLCardPress?: (item: LoanHomeProduct) => void
}

/** The products as cards, one under the other, without a container of their own. */
export function ProductCardList(props: ProductCardListProps) {
  const { items, theme, appearance, homeSource = '', onPress, onKBLCardPress, onButton2Press, onIncreasePress } = props
  // Runs again when `items` is a different array, even one with equal contents, so a parent that
  // rebuilds the array on each render would report the list each time.
  useEffect(() => {
    trackBusinessLoanProductListShow(items)
    trackPersonalLoanProductListShow(items, homeSource, new Set())
  }, [items, homeSource])

  const products = nn_arr(items)
  // The heading needs a neighbour of the user's own products, so a list of nothing but other loans
  // gets -1 and no heading; an empty list does too. Other loans without a card are passed over,
  // since their heading would vanish with them: for an own product, an other loan of unknown style
  // and an other loan of style `simple`, the result is 2.
  const firstOther = products.every(isOther) ? -1 : products.findIndex(item => isOther(item) && cardOf(item))
  const pressButton = (item: LoanHomeProduct) => onPress(item, 'button')
  // Needs both the handler and a product that qualifies; otherwise the tap is reported through
  // `onPress` as a card tap. Button taps never take this route.
  const pressCard = (item: LoanHomeProduct) =>
    onKBLCardPress && shouldTapKBLCard(item) ? onKBLCardPress(item) : onPress(item, 'card')

  return products.map((item, index) => {
    const Card = cardOf(item)
    // Skipped here and not filtered out earlier, so `index` keeps matching `firstOther`.
    if (!Card) return null
    // Products may share a style, so the index makes the key unique: two simple cards at the top
    // get `simple-0` and `simple-1`.
    return (
      <Fragment key={`${item.style}-${index}`}>
        {index === firstOther && <GroupTitle title={item.groupTitle || 'More Loans'} />}
        <Card
          item={item}
          themeToken={findThemeToken(theme, item.style)}
          appearance={appearance}
          onPress={pressButton}
          onCardPress={pressCard}
          onButton2Press={onButton2Press}
          onIncreasePress={onIncreasePress}
        />
      </Fragment>
    )
  })
}

export const GroupTitle = ({ title }: { title: string }) => (
  <Text
    role="heading"
    color="colorTextMain"
    fontSize={14}
    fontWeight="600"
    style={{ marginHorizontal: 16, marginVertical: 8 }}
  >
    {title}
  </Text>
)
