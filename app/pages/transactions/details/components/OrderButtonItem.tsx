/*
 * Draws one bill item as a button and gives that item back to itemCallback on a tap, from which
 * CommonDetail follows its jump.
 */
import { type BillDetailItem, CachedImageView, RunText } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'

/** The only button of the page. The server sets its colour. */
export function OrderButtonItem({
  item,
  itemCallback,
}: {
  item: BillDetailItem | undefined
  itemCallback?: (item: BillDetailItem) => void
}) {
  const { colors, theme } = useTheme()
  // Has to stay below useTheme, since React needs the same hooks in every render.
  if (!item) return null
  const { fontColor } = item.name ?? {}
  // The ground colour comes with the name's font colour, in a separate field for dark mode. An
  // empty string falls back to the theme's white too, because of the || below.
  const ground = theme === 'dark' ? fontColor?.darkBackFontColor : fontColor?.backFontColor
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      onPress={() => itemCallback?.(item)}
      style={[styles.button, { backgroundColor: ground || colors.colorBackgroundWhite }]}
    >
      {!!item.iconUrl && <CachedImageView source={{ uri: item.iconUrl }} style={styles.icon} />}
      <RunText run={item.name} color="colorPrimary" variant="fontT3" flexShrink={1} />
    </TouchableOpacity>
  )
}

const styles = AdaptStyleSheet.create({
  button: {
    height: 52,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  icon: { width: 20, height: 20 },
})
