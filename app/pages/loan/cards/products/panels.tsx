/*
 * Draws the apply fields of a product as panels laid over the bottom of a card. They are
 * positioned absolutely and take no room in the card's flow, so the card itself must be high
 * enough. A panel whose required fields are missing renders nothing, so a card can include it
 * without checking first. Two of the panels share StatusRow, a line of icon, text and arrow.
 */
import { Flex, IconFont, useTheme } from 'design-kit'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { RichOrPlainText } from '../RichOrPlainText'
import {
  getExtraInfoBgColor,
  getExtraInfoCornerRadius,
  getExtraInfoHeight,
  getExtraInfoIconSize,
} from '../theme/product'
import { cornerStyle } from '../theme/readers'
import { type CardProps, Line, looks, ThemedPicture } from './parts'

// The status of an application at the foot of a card. Each panel positions itself there.

const iconSizeOf = ({ themeToken }: CardProps) => ({ width: 24, height: 24, ...getExtraInfoIconSize(themeToken) })

/** The day from which the member may apply again. `filled`: for a card without a plain foot. */
export function AppointedDayInfo({ card, filled }: { card: CardProps; filled?: boolean }) {
  // The hook runs before the early return, because React needs the same hooks in each render.
  const { colors } = useTheme()
  const { item, themeToken } = card
  // Both texts are required. A missing icon is accepted, and its box stays empty.
  if (!item.applyTitle || !item.applySubTitle) return null
  // One radius serves all four corners. A token's 0 is kept and gives square corners; 12 applies
  // when there is no value.
  const fill = {
    backgroundColor: colors.colorBackgroundWhite,
    borderRadius: getExtraInfoCornerRadius(themeToken).topLeft ?? 12,
  }
  return (
    <View style={[styles.day, filled && fill]}>
      <Line text={item.applyTitle} style={[looks.panelTitle(themeToken), styles.dayTitle]} />
      <Flex style={styles.dayRow}>
        <ThemedPicture uri={item.applyIcon} darkUri={item.applyIconDark} style={iconSizeOf(card)} />
        <Line text={item.applySubTitle} style={looks.panelSubTitle(themeToken)} />
      </Flex>
    </View>
  )
}

/**
 * Expects its caller to have checked the title. The text takes the free width, which keeps the
 * arrow at the right end, and `style` comes last so that a caller can add a ground.
 */
function StatusRow({ card, style }: { card: CardProps; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  const { item, themeToken } = card
  return (
    <Flex style={[styles.status, { height: getExtraInfoHeight(themeToken) }, style]}>
      <ThemedPicture uri={item.applyIcon} style={iconSizeOf(card)} />
      <Line text={item.applyTitle} style={[looks.panelTitle(themeToken), styles.statusText]} />
      <IconFont
        name="ArrowRight"
        size={16}
        color={item.status === 'declined' ? colors.colorError : colors.colorAssist}
      />
    </Flex>
  )
}

export function ReviewSubInfoPanel({ card }: { card: CardProps }) {
  const { item, themeToken } = card
  if (!item.applyIcon || !item.applyTitle) return null
  const fill = { backgroundColor: getExtraInfoBgColor(themeToken), paddingHorizontal: 12 }
  return <StatusRow card={card} style={[fill, cornerStyle(getExtraInfoCornerRadius(themeToken))]} />
}

/** Without an icon the status is one line of text. Its markup has colours for light cards. */
export function TitleSubInfoPanel({ card }: { card: CardProps }) {
  // In the dark the tags are stripped, and amber, being last in the style list, replaces the
  // token's colour.
  const isDark = useTheme().theme === 'dark'
  const { item, themeToken } = card
  if (!item.applyTitle) return null
  // This row prints the title as it stands; markup is read only in the branch without an icon.
  if (item.applyIcon) return <StatusRow card={card} />
  return (
    <View style={[styles.status, styles.line, { minHeight: getExtraInfoHeight(themeToken) }]}>
      <RichOrPlainText
        text={item.applyTitle}
        style={[looks.panelTitle(themeToken), styles.lineText, isDark && styles.amber]}
        numberOfLines={2}
        stripsMarkup={isDark}
      />
    </View>
  )
}

/**
 * In `day` the title uses 4 + 22 of the 58, and the row's padding 6 more, which leaves 26 for an
 * icon of 24. `line` must follow `status` in a style list, as its bottom of 7 replaces the 12.
 */
const styles = StyleSheet.create({
  day: { position: 'absolute', left: 29, right: 29, bottom: 12, height: 58, overflow: 'hidden' },
  dayTitle: { flexShrink: 0, marginTop: 4, lineHeight: 22, textAlign: 'center' },
  dayRow: { flex: 1, justifyContent: 'center', gap: 12, paddingBottom: 6 },
  status: { position: 'absolute', left: 16, right: 16, bottom: 12 },
  statusText: { flex: 1, marginLeft: 4, lineHeight: 18 },
  line: { bottom: 7, justifyContent: 'center' },
  lineText: { lineHeight: 15 },
  amber: { color: '#E69500' },
})
