/*
 * Draws the large card of a loan product, from the status tag in its corner down to the consent
 * line. What it shows is worked out on each render from the product and from the theme parsed for
 * the current appearance; the one piece of state held here is whether the member agrees to the
 * terms. Presses leave through the callbacks of the props: the main and the second button have
 * their own, and a press elsewhere on the card goes to the outer Pressable. The status tag and the
 * coupon row are small components below that take the same item and theme, so they never parse the
 * theme again.
 */
import { CachedImageView } from 'app/components'
import { mediumFont, numberFont } from 'app/utils'
import { IconFont, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { isPersonalLoanProduct } from '../../actions/model'
import { installmentMultiLoan, MultiLoanCtaLight, MultiLoanHomeBanner } from '../../cards/MultiLoan'
import { RichOrPlainText } from '../../cards/RichOrPlainText'
import { cornerStyle } from '../../cards/theme/readers'
import { ProtocolView } from '../../components/ProtocolView'
import { isHomeBannerReady, isHomeCtaLightReady, MULTI_LOAN_DARK, MULTI_LOAN_LIGHT } from '../../shared/multiLoan'
import {
  formatLoanTabAmountNumber,
  hasButton2,
  hasLimit,
  isAssessment,
  isEnabled,
  isFrozen,
  isNeedApply,
  isUnusable,
} from '../model'
import type { LoanTabProduct } from '../service'
import { type ProductTheme, parseProductTheme } from '../theme'
import { type ProductCardProps, ProductIcon, Veil } from './parts'

/** A product with its amount and its button. */
export function ProductNormalCard({ item, appearance, onPrimary, onButton2, onCardBackground }: ProductCardProps) {
  const isDark = appearance === 'dark'
  const theme = parseProductTheme(item, appearance)
  // Starts as agreed, so the button is usable until ProtocolView reports otherwise. The value
  // counts only while `asksConsent` holds, because ProtocolView is not rendered for other products
  // and nothing would update it.
  const [hasAgreed, setHasAgreed] = useState(true)
  const asksConsent = isNeedApply(item) && isPersonalLoanProduct(item)
  // Blocks two ways in: the main button through `canPress`, and the card's own `onPress`, which is
  // cleared further down. Without the second, a press beside the button would start the action
  // without consent. The second button stays usable.
  const lacksConsent = asksConsent && !hasAgreed
  // All three conditions must hold. `isEnabled` accepts only 1, so a product without `enable` gets
  // the disabled colour and ignores presses on the button.
  const canPress = isEnabled(item.enable) && !isUnusable(item) && !lacksConsent
  // May be empty. When present it can supply the button title, the badge beside the name, the
  // light on the button and the banner, each of which is checked separately.
  const multiLoan = installmentMultiLoan(item)
  const badge = isDark ? MULTI_LOAN_DARK : MULTI_LOAN_LIGHT
  // The first text that is not empty wins: the offer's, then the product's own, then a default by
  // status. A product with a limit and no texts gets 'Borrow'. One that is neither open to
  // application nor has a limit ends in `false`, and then the whole button block disappears,
  // including the rate tag.
  const buttonTitle = multiLoan?.ctaText || item.button || (isNeedApply(item) ? 'Apply' : hasLimit(item) && 'Borrow')
  const muted = { fontSize: theme.amountTitleSize, color: theme.amountTitleColor }
  // The button is as wide as the card. The theme can make it larger, but never too small for a finger.
  const button = {
    minWidth: theme.buttonWidth,
    height: Math.max(theme.buttonHeight, 44),
    borderRadius: theme.buttonRadius,
    backgroundColor: canPress ? theme.buttonBgEnabled : theme.buttonBgDisabled,
  }

  // The outer Pressable is not accessible, since it would otherwise be read as one element and
  // hide the buttons inside it from a screen reader. The amount line also appears when only its
  // title is known: with `amountTitle` set and no `amount`, it reads '₦--', while an amount of 0
  // is still shown as a number. The veil comes last so that it lies over everything else.
  return (
    <Pressable
      accessible={false}
      onPress={lacksConsent ? undefined : onCardBackground}
      style={[
        styles.card,
        { minHeight: theme.cardHeight, backgroundColor: theme.cardBg, borderRadius: theme.cardRadius },
      ]}
    >
      <StatusTag item={item} theme={theme} />
      <View style={styles.row}>
        <ProductIcon product={item} isDark={isDark} size={theme.iconSize} />
        <Text numberOfLines={1} style={[mediumFont(theme.titleSize, theme.titleColor), styles.shrinks]}>
          {item.productTitle || item.loanProduct || 'Loan'}
        </Text>
        {!!multiLoan?.badgeText && (
          <Text style={[styles.badge, { color: badge.badgeText, backgroundColor: badge.badgeBg }]}>
            {multiLoan.badgeText}
          </Text>
        )}
      </View>
      <View style={styles.figures}>
        {!!item.amountTitle && <Text style={muted}>{item.amountTitle}</Text>}
        {(item.amountTitle || item.amount !== undefined) && (
          <Text style={numberFont(theme.amountFontSize, theme.amountColor)}>
            <Text style={numberFont(theme.unitFontSize, theme.unitColor)}>₦</Text>
            {formatLoanTabAmountNumber(item.amount)}
          </Text>
        )}
        <RichOrPlainText text={item.subTitle} style={[muted, styles.extra]} />
        {isAssessment(item) && (
          <RichOrPlainText text={item.applyTitle} style={mediumFont(14, theme.extraSubColor, 'center')} />
        )}
        {hasButton2(item) && (
          <Pressable accessibilityRole="button" hitSlop={8} style={styles.second} onPress={onButton2}>
            <IconFont name="Grow" size={14} color={theme.extraTitleColor} />
            <Text style={mediumFont(12, theme.extraTitleColor)}>{item.button2}</Text>
          </Pressable>
        )}
      </View>
      {!!buttonTitle && (
        <View>
          <Pressable
            accessibilityRole="button"
            disabled={!canPress}
            onPress={onPrimary}
            style={[styles.button, button]}
          >
            <Text style={mediumFont(Math.max(theme.buttonTitleSize, 16), theme.buttonTitleColor)}>{buttonTitle}</Text>
            {canPress && isHomeCtaLightReady(multiLoan) && <MultiLoanCtaLight variant="newHome" />}
          </Pressable>
          {!!item.rateTag && (
            <View
              style={[
                styles.rate,
                cornerStyle(theme.extraTagRadius),
                { height: theme.extraTagHeight, backgroundColor: theme.extraTagBg },
              ]}
            >
              <Text style={mediumFont(theme.extraTagSize, theme.extraTagColor)}>{item.rateTag}</Text>
            </View>
          )}
        </View>
      )}
      {!!item.couponTitle && <CouponRow item={item} theme={theme} />}
      {multiLoan && isHomeBannerReady(multiLoan) && <MultiLoanHomeBanner info={multiLoan} isDark={isDark} />}
      {asksConsent && <ProtocolView updateCheckStatus={setHasAgreed} />}
      {isUnusable(item) && <Veil theme={theme} />}
    </Pressable>
  )
}

type PartProps = { item: LoanTabProduct; theme: ProductTheme }

/**
 * Sits in the top left corner, outside the normal flow, so the card's content does not move when
 * it appears. A title of spaces only is trimmed to nothing and gives no tag.
 */
function StatusTag({ item, theme }: PartProps) {
  const text = item.cardStatusTitle?.trim()
  if (!text) return null
  // Text and background colour are chosen as a pair, so a frozen product never mixes one of its
  // colours with a normal one.
  const [color, backgroundColor] = isFrozen(item)
    ? [theme.statusTagColorFrozen, theme.statusTagBgFrozen]
    : [theme.statusTagColor, theme.statusTagBg]
  return (
    <View
      style={[styles.status, cornerStyle(theme.statusTagRadius), { height: theme.statusTagHeight, backgroundColor }]}
    >
      <Text style={mediumFont(theme.statusTagSize, color)}>{text}</Text>
    </View>
  )
}

/** A press on the coupon is a press on the card: borrowing uses the coupon. */
function CouponRow({ item, theme }: PartProps) {
  // One size serves both the server's picture and the built-in icon, so the row looks the same
  // when no picture is given.
  const { couponIconUrl: uri, couponIconSize: size } = theme
  // Looks like a button but is applied to a plain View, which is how the press gets through to the
  // card.
  const button = {
    minWidth: theme.couponBtnWidth,
    height: theme.couponBtnHeight,
    borderRadius: theme.couponBtnRadius,
    backgroundColor: theme.couponBtnBg,
  }
  return (
    <View
      style={[
        styles.row,
        styles.coupon,
        { height: theme.couponHeight, borderRadius: theme.couponRadius, backgroundColor: theme.couponBg },
      ]}
    >
      {uri ? (
        <CachedImageView source={{ uri }} style={{ width: size, height: size }} />
      ) : (
        <IconFont name="CouponsFill" size={size} color={theme.couponTitleColor} />
      )}
      <Text numberOfLines={1} style={{ flex: 1, fontSize: theme.couponTitleSize, color: theme.couponTitleColor }}>
        {item.couponTitle}
      </Text>
      {!!item.couponButton && (
        <View style={[styles.centred, button]}>
          <Text style={mediumFont(theme.couponBtnTitleSize, theme.couponBtnTitleColor)}>{item.couponButton}</Text>
        </View>
      )}
    </View>
  )
}

/**
 * `as const` keeps the literal types. Without it both values widen to string, and the styles that
 * spread this object no longer type-check.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * `button` hides its overflow to keep the moving light inside the rounded corners. The rate tag is
 * therefore a sibling of the button, not a child: it sticks out 8 above the top edge and would be
 * cut off. It ignores touches because it covers part of the button. `figures` grows, so spare
 * height from the theme's minimum goes to the amount and the button stays low on the card.
 */
const styles = StyleSheet.create({
  card: { padding: 16, paddingTop: 20, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  centred,
  badge: { ...mediumFont(10), lineHeight: 16, paddingHorizontal: 6, borderRadius: 8, overflow: 'hidden' },
  figures: { ...centred, flexGrow: 1, gap: 4 },
  extra: { fontSize: 12, textAlign: 'center' },
  second: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingTop: 2 },
  button: { ...centred, overflow: 'hidden' },
  rate: { ...centred, position: 'absolute', top: -8, right: 0, paddingHorizontal: 6, pointerEvents: 'none' },
  status: { ...centred, position: 'absolute', top: 0, left: 0, paddingHorizontal: 10 },
  coupon: { paddingHorizontal: 10 },
})
