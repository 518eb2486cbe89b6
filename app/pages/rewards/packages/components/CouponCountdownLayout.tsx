import { AdaptStyleSheet, useCountdown } from 'app/utils'
import { LinearGradient, palette, px, Text } from 'design-kit'

interface Props {
  /** In ms. A new value restarts the countdown. */
  packageRemainExpireTime?: number
  /** Called when the sale has ended. */
  refreshHome: () => void
}

/** The clock of a flash sale. */
export function CouponCountdownLayout({ packageRemainExpireTime = 0, refreshHome }: Props) {
  // An ended sale that is still listed has a lower value in each reply. That must not restart the countdown.
  const milliseconds = Math.max(packageRemainExpireTime, 0)
  const { hours, minutes, seconds } = useCountdown({ milliseconds, onFinish: refreshHome })
  const colon = <Text style={styles.words}>:</Text>
  return (
    <LinearGradient colors={['#FF8A3D', palette.red]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.bar}>
      <Text style={[styles.words, styles.label]}>Flash Sale only in</Text>
      <Text style={styles.digits}>{hours}</Text>
      {colon}
      <Text style={styles.digits}>{minutes}</Text>
      {colon}
      <Text style={styles.digits}>{seconds}</Text>
    </LinearGradient>
  )
}

const styles = AdaptStyleSheet.create({
  bar: {
    minWidth: px(150),
    height: 22,
    paddingHorizontal: 6,
    borderRadius: px(6),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 1,
  },
  words: { fontSize: 10, color: '#FFFFFF' },
  label: { marginRight: 3 },
  digits: {
    minWidth: px(16),
    paddingHorizontal: 1,
    borderRadius: px(3),
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
    color: palette.red,
    fontSize: 10,
    lineHeight: 15,
    textAlign: 'center',
  },
})
