/*
 * Draws one centred row of two short texts, each followed by the mark or logo it refers to. The
 * text colour follows the theme unless the caller sets one.
 */
import { staticFile } from 'app/constants'
import { AdaptStyleSheet } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { Image, type StyleProp, View, type ViewStyle } from 'react-native'

/**
 * Both sources are built once, when the module loads, so each render hands the images the same
 * object.
 */
const LICENCE_MARK = { uri: staticFile('regulator/cbn-seal.png') }
const INSURER_LOGO = { uri: staticFile('regulator/ndic-logo.png') }

/** Names who has licensed the payments and insured the deposits. It has a top margin of 16. */
export function CBNFooter({ color, style }: { color?: string; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  const text = [styles.text, { color: color ?? colors.colorTextAssist }]
  // `style` comes after the row's own style, so a caller can replace the top margin or the
  // alignment.
  return (
    <View style={[styles.row, style]}>
      <Text style={text}>Licensed by CBN as MMO</Text>
      <Image source={LICENCE_MARK} resizeMode="contain" style={styles.mark} />
      <Text style={text}>Deposits Insured by</Text>
      <Image accessibilityLabel="NDIC" source={INSURER_LOGO} resizeMode="contain" style={styles.logo} />
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 16 },
  text: { fontSize: 10, lineHeight: 16, fontFamily: 'sans-serif-medium' },
  mark: { width: 12, height: 16, marginLeft: 4, marginRight: 8 },
  logo: { width: 38, height: 15, marginLeft: 4 },
})
