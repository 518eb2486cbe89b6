/*
 * Lays out preset amounts in three columns and reports a pressed one to the parent. It remembers
 * no selection, so what a press does to the form is up to `onSelect`. Disabling the list blocks
 * the presses and also dims the tiles and their texts.
 */
import { GridView, WrapImageView } from 'app/components'
import { AdaptStyleSheet, numberFont, pxToDp, regularFont } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { TouchableOpacity, View } from 'react-native'
import { groupNaira } from '../amounts'
import type { BettingAmountOption } from '../service'

interface QuickAmountListProps {
  /**
   * An amount of 0 counts as missing. The empty entry still takes its cell, so in 50000, none,
   * 100000 the last amount stays in the third column. The corner picture belongs to the first
   * entry, and is not shown if that one has no amount.
   */
  amounts?: BettingAmountOption[]
  /** Gets minor units. */
  onSelect: (amountOption: number) => void
  disabled?: boolean
  /**
   * Only chooses between the two corner pictures; the other colours come from the theme or the
   * styles.
   */
  isDarkMode?: boolean
}

/** Preset amounts. An entry without an amount leaves an empty space. */
export function QuickAmountList({ amounts = [], onSelect, disabled, isDarkMode }: QuickAmountListProps) {
  const { colors } = useTheme()
  // This return has to stay below `useTheme`, because hooks must run in the same order on each
  // render.
  if (amounts.length === 0) return null
  const ink = disabled ? 'colorTextDisable' : 'colorTextMain'
  return (
    <GridView
      numColumns={3}
      data={amounts}
      itemSpacing={{ horizontal: pxToDp(8), vertical: pxToDp(12) }}
      itemContainerStyle={styles.cell}
      renderItem={({ amountOption, discountText, darkCornerMarkUrl, cornerMarkUrl }, index) =>
        !!amountOption && (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.6}
            disabled={disabled}
            onPress={() => onSelect(amountOption)}
            style={[styles.tile, { backgroundColor: colors.colorBackgroundGray }, disabled && styles.disabled]}
          >
            <Text color={ink} numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} style={styles.amount}>
              <Text style={styles.sign}>₦ </Text>
              {groupNaira(amountOption)}
            </Text>
            {!!discountText && (
              <Text
                color={disabled ? ink : 'colorPrimary'}
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.8}
                style={styles.discount}
              >
                {discountText}
              </Text>
            )}
            {index === 0 && (
              <View style={styles.corner}>
                <WrapImageView src={isDarkMode ? darkCornerMarkUrl : cornerMarkUrl} height={14} />
              </View>
            )}
          </TouchableOpacity>
        )
      }
    />
  )
}

/**
 * The cell stretches its content and the tile grows, so that a tile without a discount text can
 * fill its cell too.
 */
const styles = AdaptStyleSheet.create({
  cell: { alignItems: 'stretch', justifyContent: 'flex-start' },
  tile: {
    flexGrow: 1,
    minHeight: pxToDp(56),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    paddingVertical: 8,
    borderRadius: pxToDp(10),
  },
  disabled: { opacity: 0.6 },
  amount: { ...numberFont(18), textAlign: 'center' },
  sign: { fontSize: 13 },
  discount: { ...regularFont(11), marginTop: 2, textAlign: 'center' },
  corner: { position: 'absolute', top: -6, right: -2 },
})
