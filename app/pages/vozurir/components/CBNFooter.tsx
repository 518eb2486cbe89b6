/*
 * Draws one centred line in which two fixed texts alternate with two pictures from the static
 * files.
 */
import { staticFile } from 'app/constants'
import { AdaptStyleSheet } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { Image, View } from 'react-native'
import { VOZURIR_THEME } from '../constants'

const LICENCE_MARK = { uri: staticFile('vozurir/cbn-seal.png') }
const INSURER_LOGO = { uri: staticFile('vozurir/ndic-logo.png') }

/** By whom the payments are licensed and the deposits insured. */
export function CBNFooter({ dark = false }: { dark?: boolean }) {
  const { colors } = useTheme()
  // The colour comes last and completes the shared text style: a fixed one on a dark background,
  // otherwise the theme's.
  const text = [styles.text, { color: dark ? VOZURIR_THEME.footerAssistDark : colors.colorTextAssist }]
  return (
    <View style={styles.row}>
      <Text style={text}>Licensed by CBN as MMO</Text>
      <Image source={LICENCE_MARK} resizeMode="contain" style={styles.mark} />
      <Text style={text}>Deposits Insured by</Text>
      <Image accessibilityLabel="NDIC" source={INSURER_LOGO} resizeMode="contain" style={styles.logo} />
    </View>
  )
}

/**
 * Pictures given by a uri have no size of their own, so both need a width and a height here. With
 * "contain" they fit into that box without being stretched.
 */
const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 10, lineHeight: 16, fontFamily: 'sans-serif-medium' },
  mark: { width: 12, height: 16, marginLeft: 4, marginRight: 8 },
  logo: { width: 38, height: 15, marginLeft: 4 },
})
