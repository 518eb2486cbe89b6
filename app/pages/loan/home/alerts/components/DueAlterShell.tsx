/*
 * Wraps the content of a due-repayment alert in a card with a clock, an optional footer and a
 * repay button. Every way out runs through one function, which hides the window, waits for the
 * fade, reports the close and only then, if asked, starts the repayment.
 */
import { AlarmClock, Sparkles } from 'app/assets/loan/home/offers'
import { LinearGradient } from 'design-kit'
import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AlertModalShell, PrimaryButton } from './AlertModalShell'

const FADE_MS = 320
/** The repayment opens when the alert's window has closed. */
const REPAY_AFTER_CLOSE_MS = 400

export interface DueAlertActions {
  onClose: () => void
  /** Called after `onClose`, even if the alert has been unmounted by then. */
  onRepay?: () => void
}

interface DueAlterShellProps extends DueAlertActions {
  children: ReactNode
  repayTopGap?: number
  footer?: ReactNode
}

/** The card of the alerts about a due repayment. It fades out before it calls the handlers. */
export function DueAlterShell({ onClose, onRepay, children, repayTopGap = 16, footer }: DueAlterShellProps) {
  // Never set back to true, so showing the alert again takes a new mount.
  const [visible, setVisible] = useState(true)
  // A ref and not a state, because a second tap can come before the next render and must already
  // see the change.
  const isClosing = useRef(false)

  // After a tap on the button at 0 ms, `onClose` runs at 320 ms and `onRepay` at 720 ms. Closing
  // passes no `then` and ends at 320 ms. The timers are deliberately left running on unmount,
  // since `onClose` may itself remove the alert.
  const dismiss = (then?: () => void) => {
    if (isClosing.current) return
    isClosing.current = true
    setVisible(false)
    setTimeout(() => {
      onClose()
      if (then) setTimeout(then, REPAY_AFTER_CLOSE_MS)
    }, FADE_MS)
  }

  return (
    <AlertModalShell visible={visible} onClose={() => dismiss()} cardStyle={styles.card}>
      <LinearGradient colors={['rgba(235,230,253,0.6)', 'rgba(235,230,253,0)']} style={styles.band}>
        <Sparkles />
      </LinearGradient>
      <View style={styles.clock}>
        <AlarmClock />
      </View>
      <View style={styles.content}>{children}</View>
      {footer}
      <PrimaryButton title="Repay Now" marginTop={repayTopGap} style={styles.button} onPress={() => dismiss(onRepay)} />
    </AlertModalShell>
  )
}

/**
 * The card must not clip, or the clock, raised by 30, would lose its top. The band therefore
 * rounds its own upper corners.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'visible' },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 64,
    alignItems: 'flex-end',
    paddingRight: 28,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    pointerEvents: 'none',
  },
  clock: { alignSelf: 'center', marginTop: -30, marginBottom: 12 },
  content: { paddingHorizontal: 16 },
  button: { marginHorizontal: 24, marginBottom: 20 },
})
