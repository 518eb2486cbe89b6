/*
 * Says that the payment code is off and offers a button to switch it on. A press is tracked and
 * then passed to the parent, which does the work and reports it through `loading`. While that is
 * set, a spinner takes the button's place.
 */
import { AdaptStyleSheet, mediumFont, pxToDp } from 'app/utils'
import { Loading, Text } from 'design-kit'
import { Pressable, View } from 'react-native'
import { trackZubiClick } from '../analytics'
import { RidePicture } from '../assets/pictures'
import { FALLBACK_COPY, VOZURIR_THEME } from '../constants'
import type { QrCodeConfig } from '../service'
import { BadgePills } from './BadgePills'

interface PausedCardProps {
  /**
   * Only the badges depend on it; the title and the subtitle are fixed texts.
   */
  config?: QrCodeConfig
  /** The code is being switched on. */
  loading: boolean
  /**
   * The parent must set `loading` while it works, since nothing else here prevents a second press.
   */
  onEnableNow: () => void
}

/** Replaces the payment code while it is off. */
export function PausedCard({ config, loading, onEnableNow }: PausedCardProps) {
  // The click is tracked before the parent acts on it. During loading the button is not rendered,
  // so no event can be sent then.
  const press = () => {
    trackZubiClick('zubi_qr_closed_click')
    onEnableNow()
  }
  // The picture is 148 wide in a box of 172, which leaves 12 on either side.
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {FALLBACK_COPY.PAUSED_TITLE}
      </Text>
      <Text style={styles.subtitle}>{FALLBACK_COPY.PAUSED_SUBTITLE}</Text>
      <BadgePills config={config} icon="SelectedFill" />
      <View style={styles.picture}>
        <RidePicture width={pxToDp(148)} />
      </View>
      <View style={styles.action}>
        {loading ? (
          <Loading size={pxToDp(24)} color={VOZURIR_THEME.primaryAction} />
        ) : (
          <Pressable
            accessibilityRole="button"
            hitSlop={4}
            onPress={press}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={styles.buttonText}>{FALLBACK_COPY.ENABLE_NOW}</Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}

/**
 * The button's radius of 36 is more than half its height, which makes its ends fully round. Its
 * hitSlop widens the area that reacts to a touch by 4 on each side without changing the layout.
 */
const styles = AdaptStyleSheet.create({
  card: {
    alignItems: 'center',
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: VOZURIR_THEME.cardBackground,
  },
  title: mediumFont(18, VOZURIR_THEME.primaryText, 'center'),
  subtitle: { marginTop: 8, fontSize: 14, lineHeight: 20, textAlign: 'center', color: VOZURIR_THEME.assistText },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 172,
    height: 172,
    marginTop: 16,
    borderRadius: 12,
    backgroundColor: VOZURIR_THEME.illustrationBackground,
  },
  /** As high as the button, so that the layout does not move when the spinner replaces it. */
  action: { alignItems: 'center', justifyContent: 'center', height: 36, marginTop: 20 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    minWidth: pxToDp(140),
    paddingHorizontal: 24,
    borderRadius: 36,
    backgroundColor: VOZURIR_THEME.primaryAction,
  },
  pressed: { opacity: 0.85 },
  buttonText: mediumFont(14, '#FFFFFF'),
})
