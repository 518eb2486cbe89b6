/*
 * Draws a pair of equal, themed entry cards and sends a tap on one to the entry action. The row
 * checks the items, works out the card width and resolves one theme token from the list; the card
 * reads its sizes, colours and fonts from that token and keeps no state. A tap hands the action to
 * the guard as a callback, so the guard decides whether it runs.
 */
import { CachedImageView } from 'app/components'
import { pickByTheme, useScreenWidth } from 'app/utils'
import { Text } from 'design-kit'
import { Pressable, StyleSheet, View } from 'react-native'
import { onKingKongCardAction } from '../actions/entries'
import { useLoanHomeActionGuard } from '../actions/guards'
import type { CardThemeToken, KingKongItem, LoanHomeAppearance, LoanHomeProduct } from '../shared/homeModel'
import { RichOrPlainText } from './RichOrPlainText'
import * as theme from './theme/kingKong'
import { cornerStyle, pictureOrNone, textStyleFromFont } from './theme/readers'

export { isCashOrInstallmentNeedApply } from '../actions/entries'

interface KingKongRowProps {
  items?: KingKongItem[]
  /** The tokens for the theme in use. */
  theme?: CardThemeToken[]
  appearance?: LoanHomeAppearance
  /** The entries are closed to a member who has applied for none of the personal loans among them. */
  products?: LoanHomeProduct[]
}

/** Two large entries side by side; nothing for any other number of them. */
export function KingKongRow({ items, theme: tokens, appearance, products }: KingKongRowProps) {
  const guard = useLoanHomeActionGuard()
  // 32 is the row's padding of 16 on both sides and 12 the gap that `space-between` leaves: on a
  // screen 375 wide, (375 - 44) / 2 = 165.5. Change it together with `styles.row`.
  const cardWidth = (useScreenWidth() - 32 - 12) / 2
  // This return must stay below the two hooks, since React needs the same hooks on each render.
  // `every(Boolean)` also rejects a list with a null entry, from which the map below would read
  // `title`.
  if (!Array.isArray(items) || items.length !== 2 || !items.every(Boolean)) return null
  return (
    <View style={styles.row}>
      {items.map((item, index) => (
        <KingKongCard
          key={`${item.title ?? 'kingkong'}-${index}`}
          item={item}
          themeToken={theme.resolveKingKongThemeToken(tokens)}
          appearance={appearance}
          cardWidth={cardWidth}
          onPress={() => guard(() => onKingKongCardAction(item, products))}
        />
      ))}
    </View>
  )
}

interface KingKongCardProps {
  item: KingKongItem
  themeToken?: CardThemeToken
  appearance?: LoanHomeAppearance
  cardWidth: number
  onPress: () => void
}

export function KingKongCard({ item, themeToken: token, appearance, cardWidth, onPress }: KingKongCardProps) {
  // Without a ground picture the background colour of `box` shows; with one, the picture covers
  // it, clipped to the rounded corners by `overflow: 'hidden'`.
  const ground = pictureOrNone(theme.getKingKongCardBgImage(token))
  const picture = pickByTheme(appearance === 'dark', item.image, item.imageDark)
  const box = {
    width: cardWidth,
    height: theme.getKingKongCardHeight(token),
    backgroundColor: theme.getKingKongCardBgColor(token),
  }
  // One corner, the bottom left, sets the radius of all four.
  const button = {
    ...theme.getKingKongButtonSize(token),
    borderRadius: theme.getKingKongButtonCornerRadius(token).bottomLeft,
    backgroundColor: theme.getKingKongButtonBgColor(token),
  }
  const title = textStyleFromFont(theme.getKingKongTitleFont(token), theme.getKingKongTitleColor(token))
  const subTitle = textStyleFromFont(theme.getKingKongSubTitleFont(token), theme.getKingKongSubTitleColor(token))
  const label = textStyleFromFont(theme.getKingKongButtonTitleFont(token), theme.getKingKongButtonTitleColor(token))
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.card, box, cornerStyle(theme.getKingKongCardCornerRadius(token))]}
    >
      {!!ground && <CachedImageView source={{ uri: ground }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      {!!picture && (
        <CachedImageView
          source={{ uri: picture }}
          resizeMode="contain"
          style={[styles.picture, theme.getKingKongCardIconSize(token)]}
        />
      )}
      <View style={styles.words}>
        <Text style={[title, styles.title]}>{item.title}</Text>
        <RichOrPlainText text={item.desc} style={[subTitle, styles.subTitle]} />
      </View>
      {!!item.buttonContent && (
        <View style={[styles.button, button]}>
          <Text numberOfLines={1} style={label}>
            {item.buttonContent}
          </Text>
        </View>
      )}
    </Pressable>
  )
}

/**
 * The button and the picture are out of the flow, so longer words do not push them but can run
 * over the picture, which is rendered first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, marginBottom: 12 },
  card: { overflow: 'hidden' },
  words: { marginTop: 12, marginHorizontal: 16, gap: 4 },
  title: { minHeight: 20 },
  subTitle: { lineHeight: 16 },
  button: {
    position: 'absolute',
    left: 16,
    bottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  picture: { position: 'absolute', right: 0, bottom: 0 },
})
