/*
 * Shows a discount announcement as a picture with a countdown and an OK button over it. The button
 * and the close mark do the same thing: they call the one handler, and no coupon is claimed here.
 * The caller provides the window around the card.
 */
import { CachedImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { StyleSheet, View } from 'react-native'
import { INK, pad2 } from '../texts'
import { CloseMark, PrimaryButton } from './AlertModalShell'
import { useHourCountdown } from './useHourCountdown'
import { Words } from './Words'

export const SEND_COUPON_BG_URL = staticFile('loan/alerts/send-coupon.png')

export const CountCell = ({ value, label }: { value: number; label: string }) => (
  <View style={styles.cell}>
    <Words size={32} face="number">
      {pad2(value)}
    </Words>
    <Words size={12} color={INK.grey}>
      {label}
    </Words>
  </View>
)

const Colon = () => (
  <Words size={30} face="number">
    :
  </Words>
)

/**
 * Kept apart from the card so that updates from the countdown hook render only the digits again
 * and not the picture.
 */
function Clock() {
  const { hour, min, sec } = useHourCountdown()
  return (
    <View style={styles.clock}>
      <CountCell value={hour} label="Hrs" />
      <Colon />
      <CountCell value={min} label="Mins" />
      <Colon />
      <CountCell value={sec} label="Secs" />
    </View>
  )
}

/** Announces a discount on the next loan. Has its own card. */
export const SendCouponAlertContent = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.card}>
    <CachedImageView source={{ uri: SEND_COUPON_BG_URL }} resizeMode="cover" style={StyleSheet.absoluteFill} />
    <CloseMark onPress={onClose} color={INK.white} style={styles.close} />
    <View style={styles.body}>
      <Words size={18} face="medium" color={INK.teal}>
        Time-Limited Loan Discount
      </Words>
      <Clock />
      <PrimaryButton title="OK" style={styles.button} onPress={onClose} />
    </View>
  </View>
)

/**
 * The card keeps the picture's proportions, and the percentages follow its size: at a width of 300
 * it is 300 × 161 / 120 = 402.5 high, so the body starts at 44%, about 177 down. The fixed cell
 * width keeps the colons in place while the digits change.
 */
const styles = StyleSheet.create({
  // With these backgrounds the texts and the mark can be read even if the picture fails.
  card: { width: '100%', aspectRatio: 120 / 161, borderRadius: 16, overflow: 'hidden', backgroundColor: INK.white },
  close: { position: 'absolute', top: '22%', right: '12%', borderRadius: 14, backgroundColor: 'rgba(0,0,0,0.25)' },
  body: { position: 'absolute', top: '44%', bottom: 16, left: 16, right: 16, justifyContent: 'center' },
  clock: { flexDirection: 'row', justifyContent: 'center', marginTop: 12 },
  cell: { width: 72 },
  button: { height: 44, marginHorizontal: 32 },
})
