/*
 * Shows a card that is pressable as a whole and asks the parent to load again. The parent's
 * `loading` swaps the prompt for a spinner.
 */
import { AdaptStyleSheet, mediumFont, pxToDp } from 'app/utils'
import { IconFont, Loading, Text } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { FALLBACK_COPY, VOZURIR_THEME } from '../constants'

/** Replaces the payment code while it is unknown whether it is on. */
export function StartCard({ loading, onRefresh }: { loading: boolean; onRefresh: () => void }) {
  // Disabled during loading, so that further presses cannot start another request.
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole="button"
      disabled={loading}
      onPress={onRefresh}
      style={styles.card}
    >
      {loading ? (
        <Loading size={pxToDp(32)} color={VOZURIR_THEME.primaryAction} />
      ) : (
        <>
          <IconFont name="Refresh" size={pxToDp(32)} color={VOZURIR_THEME.primaryAction} />
          <Text style={styles.text}>{FALLBACK_COPY.TAP_TO_REFRESH}</Text>
        </>
      )}
    </TouchableOpacity>
  )
}

/**
 * The height is fixed, so the card keeps its size when the spinner and the prompt replace each
 * other.
 */
const styles = AdaptStyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 331,
    borderRadius: 12,
    backgroundColor: VOZURIR_THEME.cardBackground,
  },
  text: { marginTop: 12, ...mediumFont(16, VOZURIR_THEME.primaryText) },
})
