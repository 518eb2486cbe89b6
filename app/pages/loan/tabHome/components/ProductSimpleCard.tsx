/*
 * Draws a product as a single row that is pressed as a whole, and a dashed box for a product whose
 * style is unknown. The row shows the icon and the name on the left, and on the right either the
 * text of an offer or the amount with an arrow. An unusable product stays visible but is disabled
 * and veiled, and its status tag changes both colour and place. Neither card keeps state.
 */
import { mediumFont, numberFont } from 'app/utils'
import { IconFont, palette, Text } from 'design-kit'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { amountOrDash } from '../../shared/amounts'
import { SIMPLE_CARD_HEIGHT } from '../../shared/constants'
import { isFrozen, isNeedApply, isUnusable } from '../model'
import { ACCENT, dueMainText, dueMutedText, parseProductTheme } from '../theme'
import { type ProductCardProps, ProductIcon, Veil } from './parts'

/** A product on one line. */
export function ProductSimpleCard({ item, appearance, onPress }: ProductCardProps) {
  const isDark = appearance === 'dark'
  const theme = parseProductTheme(item, appearance)
  const unusable = isUnusable(item)
  const tagText = item.cardStatusTitle?.trim()
  // Counts only for an unusable product: frozen has its own colour, and any other unusable status
  // takes the normal border colour. A usable product's tag is drawn in ACCENT instead.
  const warning = isFrozen(item) ? theme.statusTagBorderColorFrozen : theme.statusTagBorderColor
  const tagColor = unusable ? warning : ACCENT
  // The theme holds a radius for each corner, but this outline is even all round, so the top left
  // one stands for all four.
  const outline = {
    height: theme.statusTagHeight,
    borderColor: tagColor,
    borderWidth: theme.statusTagBorderWidth,
    borderRadius: theme.statusTagRadius.topLeft,
  }
  // Built once and placed in one of two spots: next to the name when the product is usable, next
  // to the amount when it is not. With no text it is `false`, which React renders as nothing.
  const tag = !!tagText && (
    <View style={[styles.tag, outline]}>
      <Text style={{ color: tagColor, fontSize: theme.statusTagSize }}>{tagText}</Text>
    </View>
  )
  // The offer needs both the status and a subtitle. A product open to application but without
  // `applySubTitle` falls back to the amount and the arrow, so the right side is never blank.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={unusable}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.card, { backgroundColor: theme.cardBg, borderRadius: theme.cardRadius }]}
    >
      <View style={styles.name}>
        <ProductIcon product={item} isDark={isDark} size={theme.iconSize} />
        <Text numberOfLines={1} style={[mediumFont(theme.titleSize, theme.titleColor), styles.shrinks]}>
          {item.productTitle || item.loanProduct || 'Loan'}
        </Text>
        {!unusable && tag}
      </View>
      {isNeedApply(item) && item.applySubTitle ? (
        <Text numberOfLines={1} style={[mediumFont(14, theme.extraTitleColor), styles.offer]}>
          {item.applySubTitle}
        </Text>
      ) : (
        <>
          {unusable && tag}
          <Text style={numberFont(theme.extraTitleSize, theme.amountColor)}>{amountOrDash(item.amount)}</Text>
          <IconFont name="right" size={14} color={dueMutedText(isDark)} />
        </>
      )}
      {unusable && <Veil theme={theme} />}
    </TouchableOpacity>
  )
}

/** For a new style of the server that this version does not support. */
export function ProductPlaceholderCard({ item, appearance }: ProductCardProps) {
  // Prints the raw `style` value, which tells a tester which style arrived. It has no press
  // handler, so nothing can be started from it.
  const isDark = appearance === 'dark'
  return (
    <View style={styles.placeholder}>
      <View style={styles.bar} />
      <Text style={mediumFont(14, dueMainText(isDark))}>{item.productTitle || item.loanProduct || 'Product'}</Text>
      <Text style={{ fontSize: 12, color: dueMutedText(isDark) }}>style: {item.style}</Text>
    </View>
  )
}

/**
 * `name` takes the free width and its title shrinks, while an offer may use at most half the row.
 * A long offer therefore cannot push the name out.
 */
const styles = StyleSheet.create({
  card: { height: SIMPLE_CARD_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 4 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  offer: { maxWidth: '50%' },
  tag: { paddingHorizontal: 6, justifyContent: 'center' },
  placeholder: {
    padding: 16,
    gap: 6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.silver,
    borderRadius: 12,
  },
  bar: { width: 48, height: 6, borderRadius: 3, backgroundColor: palette.silver },
})
