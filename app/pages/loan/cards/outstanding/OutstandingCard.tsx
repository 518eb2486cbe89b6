/*
 * Shows a member's debt as a card and passes taps to the caller's handlers. `OutstandingCard`
 * chooses the token and, by the number of accounts, one of two layouts; both ask `useWaiverInfo`
 * and, when it returns a waiver, show the waiver block in place of the usual title and amount. In
 * the single layout `info.style` decides which rows appear, and it is also the key by which the
 * token is looked up. The small parts take the whole `card` props, so data, token and handlers
 * travel together.
 */
import { CachedImageView, DashedLine } from 'app/components'
import { staticFile } from 'app/constants'
import { is_nil, nn_arr } from 'app/utils'
import { Flex, IconFont, Text, useTheme } from 'design-kit'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { amountOrDash, formatLoanHomeAmount } from '../../shared/amounts'
import type { CardThemeToken, LoanHomeAppearance, OutstandingAccount, OutstandingInfo } from '../../shared/homeModel'
import { useWaiverInfo, WaiverHomeOutstandingBlock, type WaiverInfo } from '../../waiver'
import { DEFAULT_THEME_CONFIG } from '../theme/defaults'
import * as theme from '../theme/outstanding'
import { AMOUNT_FACE, findThemeToken, textStyleFromFont } from '../theme/readers'
import { OutstandingCardListItem } from './OutstandingCardListItem'
import { CardChrome, RepayButton, SubTitleRich } from './parts'

// UNCONFIRMED(operations): the addresses of these three pictures.
const COUPON_TAG = staticFile('loan/cards/coupon-tag.png')
const SETTLED_TICK = staticFile('loan/cards/tick.png')
const CALENDAR = staticFile('loan/cards/calendar.png')

/**
 * These styles bring the calendar row and, if there is one, the coupon tag. A style outside this
 * list that is neither 'delay' nor 'currentSettled' gets just the title and the amount row.
 */
const DUE_DATE_STYLES = ['outDays', 'inDays', 'today']

interface OutstandingActions {
  onRepay?: (info: OutstandingInfo) => void
  onAmountPress?: (info: OutstandingInfo) => void
  onAccountPress?: (account: OutstandingAccount) => void
}

interface LayoutProps extends OutstandingActions {
  info: OutstandingInfo
  token?: CardThemeToken
}

interface OutstandingCardProps extends OutstandingActions {
  info: OutstandingInfo
  /** The tokens for the theme in use. */
  theme?: CardThemeToken[]
  /** Not read: the card follows the theme in use. */
  appearance?: LoanHomeAppearance
}

/** What the member owes, on one loan or on several; or the waiver that lowers it. */
export function OutstandingCard({ theme: tokens, appearance: _, ...props }: OutstandingCardProps) {
  const isDark = useTheme().theme === 'dark'
  // Without a token the card is white, and the dark theme's amounts could not be read on it.
  const plain = isDark ? findThemeToken(DEFAULT_THEME_CONFIG.dark, 'outDays') : undefined
  // Two or more accounts take the multi layout; with one or none the single layout reads the
  // totals on `info` itself.
  const Layout = nn_arr(props.info.outstandingAccounts).length > 1 ? OutstandingMultiCard : OutstandingSingleCard
  // The token for `info.style` wins. Without one the dark theme falls back to the default
  // 'outDays' token, while the light theme passes undefined on, so the parts must accept a missing
  // token.
  return <Layout {...props} token={findThemeToken(tokens, props.info.style) ?? plain} />
}

/**
 * Without a waiver, style 'inDays' with an amount gives title, amount and calendar row; 'delay'
 * gives title, amount and the delay lines; 'currentSettled' gives a title with a tick and the
 * calendar row, but no amount even when `info.amount` is set.
 */
export function OutstandingSingleCard(card: LayoutProps) {
  const { info, token } = card
  const { waiverInfo } = useWaiverInfo(info)
  const isSettled = info.style === 'currentSettled'
  const hasDueDate = DUE_DATE_STYLES.includes(info.style ?? '')
  return (
    <CardChrome token={token}>
      {waiverInfo ? (
        <Waiver card={card} waiver={waiverInfo} />
      ) : (
        <>
          <Flex>
            <Title card={card} isBold={isSettled} />
            {hasDueDate && !!info.coupon && <CouponTag card={card} />}
            {isSettled && (
              <CachedImageView
                source={{ uri: SETTLED_TICK }}
                resizeMode="contain"
                style={[styles.tick, theme.getTagIconSize(token)]}
              />
            )}
          </Flex>
          {!isSettled && (!is_nil(info.amount) || !!info.button) && (
            <AmountRow card={card} showsAmount={!is_nil(info.amount)} />
          )}
          {info.style === 'delay' && <DelayLines card={card} />}
          {(hasDueDate || isSettled) && <CalendarRow card={card} isSettled={isSettled} />}
        </>
      )}
    </CardChrome>
  )
}

/**
 * A waiver replaces the title, the total and the summary, while the list of accounts stays below
 * it in both cases.
 */
export function OutstandingMultiCard(card: LayoutProps) {
  const { colors } = useTheme()
  const { info, token, onAccountPress } = card
  const { waiverInfo } = useWaiverInfo(info)
  // The fallback sentence counts the accounts before the cut: with 5 accounts and an
  // `outstandingMaxCount` of 3 it says 5, and 3 rows appear. A maximum of 0 shows no rows, since
  // `??` replaces null and undefined alone.
  const accounts = nn_arr(info.outstandingAccounts).filter(Boolean)
  return (
    <CardChrome token={token}>
      {waiverInfo ? (
        <Waiver card={card} waiver={waiverInfo} />
      ) : (
        <>
          <Title card={card} />
          <AmountRow card={card} showsAmount />
          <Text color="colorTextNormal" fontSize={12} style={styles.next}>
            {info.subTitle ?? `You have ${accounts.length} loans. Please repay on time.`}
          </Text>
        </>
      )}
      <View style={styles.separator}>
        <DashedLine borderColor={colors.colorSeparateLine} />
      </View>
      <View style={styles.accounts}>
        {accounts.slice(0, info.outstandingMaxCount ?? accounts.length).map((account, index) => (
          <OutstandingCardListItem
            key={`${account.loanProduct ?? 'acc'}-${account.billId ?? index}`}
            account={account}
            onPress={onAccountPress}
          />
        ))}
      </View>
    </CardChrome>
  )
}

interface PartProps {
  card: LayoutProps
}

/** An `enable` that is neither 0 nor 1 shows an enabled button that does nothing. */
const repay = ({ info, onRepay }: LayoutProps) => info.enable === 1 && onRepay?.(info)

/**
 * The button follows the same `enable` rule as the usual one: 0 disables it, and `repay` calls the
 * handler at 1 alone.
 */
const Waiver = ({ card, waiver }: PartProps & { waiver: WaiverInfo }) => (
  <WaiverHomeOutstandingBlock
    waiver={waiver}
    formatAmount={formatLoanHomeAmount}
    onPressCta={() => repay(card)}
    ctaDisabled={card.info.enable === 0}
  />
)

function Title({ card: { info, token }, isBold }: PartProps & { isBold?: boolean }) {
  if (!info.title) return null
  // The weight is spread after the token's font, so a settled title is bold whatever the token
  // says.
  const font = { ...theme.getTitleFont(token), ...(isBold && { fontWeight: 700 }) }
  return (
    <Text
      numberOfLines={1}
      style={[textStyleFromFont(font, theme.getTitleColor(token)), styles.shrinks, isBold && styles.bold]}
    >
      {info.title}
    </Text>
  )
}

/**
 * The token's picture wins over `COUPON_TAG`. It is stretched to the tag's size, which grows with
 * the text from a minimum width of 36.
 */
const CouponTag = ({ card: { info, token } }: PartProps) => (
  <View style={styles.coupon}>
    <CachedImageView
      source={{ uri: theme.getTagBgImage(token) || COUPON_TAG }}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
    <Text numberOfLines={1} style={textStyleFromFont(theme.getTagTitleFont(token), theme.getTagTitleColor(token))}>
      {info.coupon}
    </Text>
  </View>
)

/**
 * Without an amount the button is alone in the row, and `flex-end` keeps it at the right, where
 * `space-between` would put a single child at the left.
 */
function AmountRow({ card, showsAmount }: PartProps & { showsAmount: boolean }) {
  const { colors } = useTheme()
  const { info, token, onAmountPress } = card
  return (
    <Flex justifyContent={showsAmount ? 'space-between' : 'flex-end'} style={styles.next}>
      {showsAmount && (
        <Pressable accessibilityRole="button" onPress={() => onAmountPress?.(info)} style={styles.amount}>
          <Text style={[textStyleFromFont(theme.getAmountFont(token), theme.getAmountColor(token)), AMOUNT_FACE]}>
            {amountOrDash(info.amount)}
          </Text>
          <IconFont name="ArrowRight" size={20} color={colors.colorTextAssist} />
        </Pressable>
      )}
      <RepayButton token={token} title={info.button} disabled={info.enable === 0} onPress={() => repay(card)} />
    </Flex>
  )
}

/**
 * Weight 500 overrides the token's here, while the second subtitle keeps its own.
 */
const subTitleLook = (token?: CardThemeToken) =>
  textStyleFromFont({ ...theme.getSubTitleFont(token), fontWeight: 500 }, theme.getSubTitleColor(token))
const subTitle2Look = (token?: CardThemeToken) =>
  textStyleFromFont(theme.getSubTitleFont2(token), theme.getSubTitleColor2(token))

const DelayLines = ({ card: { info, token } }: PartProps) => (
  <View style={styles.next}>
    {!!info.subTitle && <Text style={subTitleLook(token)}>{info.subTitle}</Text>}
    <SubTitleRich
      text={info.subTitle2}
      fontStyle={subTitle2Look(token)}
      fallbackColor={theme.getSubTitleColor(token)}
    />
  </View>
)

/**
 * A settled card has no amount row, so its second subtitle takes over as the way to
 * `onAmountPress`; for the other styles that text gets no handler. The calendar is tinted to match
 * the first subtitle, so its own colours do not show.
 */
const CalendarRow = ({ card: { info, token, onAmountPress }, isSettled }: PartProps & { isSettled: boolean }) => (
  <Flex style={styles.next}>
    <Image
      source={{ uri: CALENDAR }}
      resizeMode="contain"
      tintColor={theme.getSubTitleColor(token)}
      style={styles.calendar}
    />
    <Text numberOfLines={1} style={[subTitleLook(token), styles.dueDate]}>
      {info.subTitle}
    </Text>
    <SubTitleRich
      text={info.subTitle2}
      fontStyle={subTitle2Look(token)}
      fallbackColor={isSettled ? theme.getSubTitleColor(token) : theme.getSubTitleColor2(token)}
      onPress={isSettled ? () => onAmountPress?.(info) : undefined}
    />
  </Flex>
)

const styles = StyleSheet.create({
  next: { marginTop: 4 },
  shrinks: { flexShrink: 1 },
  bold: { lineHeight: 20 },
  tick: { marginLeft: 5 },
  coupon: {
    height: 14,
    minWidth: 36,
    marginLeft: 4,
    paddingLeft: 5,
    paddingRight: 8,
    justifyContent: 'center',
    borderRadius: 2,
    overflow: 'hidden',
  },
  amount: { flexDirection: 'row', alignItems: 'center' },
  calendar: { width: 16, height: 16 },
  dueDate: { marginLeft: 4.5, marginRight: 2, maxWidth: '90%' },
  separator: { marginVertical: 8 },
  accounts: { gap: 10 },
})
