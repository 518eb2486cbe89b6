/*
 * Draws the sites in the three forms that the sheet uses: two grids, which share `BillerGrid` and
 * differ in columns and in what a card adds, and a row for the full list. Names, logos, labels and
 * availability come from the helpers in `billers`, which choose among the alternative fields of a
 * site. All of them hand the complete site object to `onSelect` and keep no state.
 */
import { GridView, WrapImageView } from 'app/components'
import { AdaptStyleSheet, pxToDp, regularFont } from 'app/utils'
import { IconFont, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { getBillerDisplayName, getBillerLabelUrl, getBillerLogoUri, isUnavailable } from '../billers'
import type { BettingBiller } from '../service'
import { SiteLogo } from './SiteLogo'

type OnSelect = (biller: BettingBiller) => void
interface GridProps {
  billers: BettingBiller[]
  onSelect: OnSelect
}

const GAP = { horizontal: pxToDp(12), vertical: pxToDp(12) }

/**
 * Three columns, with the site's label picture over the upper right corner of the card. The
 * negative offsets in `corner` let it stick out a little.
 */
export const BillerRecommendSection = (props: GridProps) => (
  <BillerGrid
    {...props}
    numColumns={3}
    renderExtra={biller => (
      <View style={styles.corner}>
        <WrapImageView src={getBillerLabelUrl(biller)} height={14} />
      </View>
    )}
  />
)

/** Sites with the accounts that the user has deposited to. */
export const BillerHistorySection = (props: GridProps) => (
  <BillerGrid
    {...props}
    numColumns={4}
    renderExtra={({ customerId }) =>
      !!customerId && (
        <Text color="colorTextAssist" numberOfLines={1} style={styles.account}>
          {customerId}
        </Text>
      )
    }
  />
)

interface BillerGridProps extends GridProps {
  numColumns: number
  /** Returns what a card shows beside the site's logo and name. */
  renderExtra: (biller: BettingBiller) => ReactNode
}

/**
 * The extra part is rendered inside the touchable card, so pressing it selects the site too. It
 * may return false for nothing, as the history does for a site without an account; the `!!` there
 * matters because React Native does not accept a bare string outside a text element.
 */
function BillerGrid({ billers, onSelect, numColumns, renderExtra }: BillerGridProps) {
  const { colors } = useTheme()
  return (
    <GridView
      numColumns={numColumns}
      data={billers}
      itemSpacing={GAP}
      containerStyle={styles.grid}
      itemContainerStyle={styles.cell}
      renderItem={biller => (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={() => onSelect(biller)}
          style={[styles.card, { backgroundColor: colors.colorBackgroundGray }]}
        >
          <SiteLogo uri={getBillerLogoUri(biller)} />
          <Text color="colorTextMain" numberOfLines={1} style={styles.cardName}>
            {getBillerDisplayName(biller)}
          </Text>
          {renderExtra(biller)}
        </TouchableOpacity>
      )}
    />
  )
}

/** One site of the full list. */
export function BillerListSection({
  biller,
  isSelected,
  onSelect,
}: {
  biller: BettingBiller
  /**
   * Adds the check mark and is announced to screen readers as the selected state.
   */
  isSelected: boolean
  onSelect: OnSelect
}) {
  const { colors } = useTheme()
  // A missing or null status counts as available, and so does 1; any other number, such as 0,
  // turns the row off.
  const isOff = isUnavailable(biller)
  // Empty if the site has none of the label pictures. The picture is then left out, so that it
  // takes no room beside the name.
  const label = getBillerLabelUrl(biller)
  // An unavailable site stays in the list, dimmed and with a note, so that the user can find it
  // and see why it cannot be chosen. `disabled` blocks the press, and the accessibility state
  // tells screen readers the same. The name takes the remaining width and shrinks to 75% at most
  // before it is cut off.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected, disabled: isOff }}
      activeOpacity={0.6}
      disabled={isOff}
      onPress={() => onSelect(biller)}
      style={[styles.row, isOff && styles.off]}
    >
      <SiteLogo uri={getBillerLogoUri(biller)} />
      <View style={styles.texts}>
        <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.75} style={styles.name}>
          {getBillerDisplayName(biller)}
        </Text>
        {isOff && (
          <Text color="colorError" style={styles.status}>
            Unavailable
          </Text>
        )}
      </View>
      {!!label && <WrapImageView src={label} height={20} />}
      {isSelected && <IconFont name="checkCircleFilled" size={pxToDp(20)} color={colors.colorPrimary} />}
    </TouchableOpacity>
  )
}

/**
 * Cells stretch their content and cards grow, so the cards in a grid row can fill their cells even
 * if some have an extra line and others do not.
 */
const styles = AdaptStyleSheet.create({
  grid: { paddingHorizontal: 16, paddingBottom: 16 },
  cell: { alignItems: 'stretch', justifyContent: 'flex-start' },
  card: { flexGrow: 1, alignItems: 'center', paddingVertical: 12, paddingHorizontal: 4, borderRadius: pxToDp(12) },
  cardName: { ...regularFont(12), marginTop: 6 },
  account: { ...regularFont(10), marginTop: 2 },
  corner: { position: 'absolute', top: -5, right: -3 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pxToDp(12),
    minHeight: pxToDp(60),
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  off: { opacity: 0.5 },
  texts: { flex: 1 },
  name: regularFont(15),
  status: { ...regularFont(11), marginTop: 2 },
})
