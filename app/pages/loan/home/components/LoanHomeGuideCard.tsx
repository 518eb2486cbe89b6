/*
 * Draws a promotional card whose button leads to the host's sign-in page. The consent below the
 * button reports its state through `updateCheckStatus`; the card keeps that state and disables and
 * dims the button while it is false. The appearance selects only the card's background and the
 * picture of the band.
 */
import RNBridge from 'app/bridge'
import { CachedImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { isFastClick, numberFont, useScreenWidth } from 'app/utils'
import { palette, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ProtocolView } from '../../components/ProtocolView'
import type { LoanHomeAppearance } from '../../shared/homeModel'

/**
 * Takes the bare file name: `coin` becomes the static file `loan/cards/coin.png`.
 */
const picture = (name: string) => ({ uri: staticFile(`loan/cards/${name}.png`) })

/** Invites a visitor to sign in and borrow. */
export function LoanHomeGuideCard({ appearance }: { appearance?: LoanHomeAppearance }) {
  // Leaves 16 on both sides of the centred card: a screen of 360 gives a card of 328.
  const width = useScreenWidth() - 32
  // A missing appearance counts as light.
  const isDark = appearance === 'dark'
  // The button works from the first render, until the consent reports otherwise.
  const [hasAgreed, setHasAgreed] = useState(true)
  const signIn = () => {
    // Drops a tap that follows too quickly, so that a double tap does not open the page twice.
    if (!isFastClick()) RNBridge.navigateToLoginOrRegisterPage()
  }
  // The coin is a sibling of the card, not its child: it sticks out 22 to the right, and the
  // card's `overflow: 'hidden'` would cut it off.
  return (
    <View style={[styles.place, { width }]}>
      <View style={[styles.card, { backgroundColor: isDark ? '#1E1E1E' : '#FFFFFF' }]}>
        <View style={styles.band}>
          <CachedImageView
            source={picture(isDark ? 'guide-dark' : 'guide')}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Text style={styles.label}>Loanable Amount</Text>
          <Text style={styles.amount}>₦500,000</Text>
          <CachedImageView source={picture('gift-strip')} resizeMode="contain" style={styles.gift} />
        </View>
        <Pressable
          accessibilityRole="button"
          disabled={!hasAgreed}
          onPress={signIn}
          style={[styles.button, !hasAgreed && styles.dim]}
        >
          <Text style={styles.buttonText}>Get Money Now</Text>
        </Pressable>
        <ProtocolView updateCheckStatus={setHasAgreed} style={styles.consent} />
      </View>
      <CachedImageView source={picture('coin')} resizeMode="contain" style={styles.coin} />
    </View>
  )
}

/**
 * The fixed parts of the card take 326 + 14 + 48 + 8 + 10 = 406, so the consent has 24 before the
 * card grows beyond its minimum of 430.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginBottom: 12 },
  // On narrow phones the consent needs another line.
  card: { minHeight: 430, paddingBottom: 10, borderRadius: 24, overflow: 'hidden' },
  // With this background the white texts can be read until the picture has loaded.
  band: { height: 326, alignItems: 'center', justifyContent: 'center', backgroundColor: palette.teal },
  label: { fontSize: 14, color: '#FFFFFF' },
  amount: numberFont(44, '#FFFFFF'),
  gift: { width: '100%', height: 37, marginTop: 20 },
  coin: { position: 'absolute', top: 20, right: -22, width: 49, height: 43 },
  button: {
    height: 48,
    marginTop: 14,
    marginHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: palette.teal,
  },
  dim: { opacity: 0.5 },
  buttonText: { fontSize: 16, fontWeight: '600', color: '#FFFFFF' },
  consent: { marginTop: 8, marginLeft: 8, marginRight: 16 },
})
