/*
 * Draws an icon and one line of text on a gradient, as a strip that is partly covered by the card
 * below it.
 */
import { AdaptStyleSheet, getPlatformFontStyle, pxToDp } from 'app/utils'
import { LinearGradient, Text } from 'design-kit'
import { View } from 'react-native'
import { PromotionIcon } from '../assets/icons'
import { VOZURIR_THEME } from '../constants'

/**
 * Points as fractions of the banner's size: from the middle of the left edge to the middle of the
 * right one, so the colours change only horizontally.
 */
const [START, END] = [
  { x: 0, y: 0.5 },
  { x: 1, y: 0.5 },
]

/** The content below covers this much of the banner. */
const BANNER_OVERLAP = 12

/** A promotional text; renders nothing if it is empty. */
export function PromoBanner({ text, isCentered }: { text: string; isCentered?: boolean }) {
  if (!text) return null
  return (
    <LinearGradient colors={VOZURIR_THEME.bannerGradient} start={START} end={END} style={styles.banner}>
      <View style={[styles.line, isCentered && styles.centered]}>
        <PromotionIcon size={pxToDp(18)} />
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      </View>
    </LinearGradient>
  )
}

/**
 * The negative margin pulls the next content up by 12, and the equal padding centres the line in
 * the 34 of 46 that stay visible. The gradient thus shows behind the rounded corners of the
 * content.
 */
const styles = AdaptStyleSheet.create({
  banner: {
    height: 46,
    marginBottom: -BANNER_OVERLAP,
    paddingBottom: BANNER_OVERLAP,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  centered: { justifyContent: 'center' },
  text: { flexShrink: 1, marginLeft: 6, fontSize: 14, color: '#FFFFFF', ...getPlatformFontStyle('700') },
})
