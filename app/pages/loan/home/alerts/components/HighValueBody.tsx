/*
 * Draws the body of the high-value offer: a dark card with a close mark, and inside it a gold
 * panel with the amount and the borrow button. It holds no state and opens no window, so the
 * caller has to put it into a modal and handle both callbacks.
 */
import { Celebration } from 'app/assets/loan/home/offers'
import { CachedImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { IconFont, LinearGradient, palette } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import { formatLoanHomeAmount } from '../../../shared/amounts'
import { INK } from '../texts'
import { CloseMark, PrimaryButton } from './AlertModalShell'
import { Words } from './Words'

interface HighValueBodyProps {
  /** In minor units. */
  totalAmount: number
  onClose: () => void
  /**
   * The amount alert passes its plain close handler here when the offer can only be dismissed, so
   * a press doesn't always lead to a loan.
   */
  onBorrow: () => void
}

/** The higher limit of a chosen member, in navy and gold. */
export const HighValueBody = ({ totalAmount, onClose, onBorrow }: HighValueBodyProps) => (
  <LinearGradient colors={[palette.navy, '#0F0F30']} style={styles.card}>
    <CloseMark onPress={onClose} />
    <Celebration />
    <Words size={22} face="medium" color="#FFD67E">
      Congratulation!
    </Words>
    <LinearGradient
      colors={['#FFD67E', '#E8C36A', '#CB9C4D']}
      locations={[0, 0.15, 1]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 1 }}
      style={styles.gold}
    >
      <Words>Your Loanable Amount</Words>
      <View style={styles.amount}>
        <Words size={22} face="number">
          ₦
        </Words>
        <Words size={34} face="number">
          {formatLoanHomeAmount(totalAmount, false)}
        </Words>
        <IconFont name="Grow" size={20} color={INK.main} />
      </View>
      <CachedImageView
        source={{ uri: staticFile('loan/alerts/exclusive-offer-label.png') }}
        resizeMode="contain"
        style={styles.offer}
      />
      <PrimaryButton title="Borrow" backgroundColor={INK.main} marginTop={20} onPress={onBorrow} />
    </LinearGradient>
  </LinearGradient>
)

/**
 * `amount` is a row because the currency sign is a text of its own, at size 22 beside digits at
 * size 34. `offer` sets no width: it stretches across the panel, and the picture is fitted into
 * the height of 22 without distortion.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 24, borderWidth: 1, borderColor: '#6B5B45' },
  gold: { marginTop: 16, padding: 16, borderRadius: 16 },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  offer: { height: 22, marginTop: 6 },
})
