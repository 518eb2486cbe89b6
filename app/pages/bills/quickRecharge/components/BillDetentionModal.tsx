/*
 * Shows a countdown with two ways to go on, for a user on the way out. It keeps no state of its
 * own: the parent decides through visible whether it is open, and each way out is reported by a
 * callback. When the time is up, the dialog asks to be closed by itself.
 */
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont } from 'app/utils'
import { Button, CloseButton, Flex, Modal, palette, Text } from 'design-kit'
import { CountdownTimer } from '../../components/CountdownTimer'

interface BillDetentionModalProps {
  visible: boolean
  /** The dialog never closes itself, not even after a press on a button. */
  onClose: () => void
  /** The remaining time of the offer, in ms. */
  countdownTime: number
  /**
   * The handler has to close the dialog as well. RechargePage does so before it moves on.
   */
  onOtherProducts: () => void
  /**
   * RechargePage passes the same function here as for onClose, so the button simply leads back to
   * the form.
   */
  onGetItNow: () => void
  /**
   * Optional, because closing does not depend on it. Without it, the end of the countdown just
   * calls onClose.
   */
  onCountdownFinish?: () => void
}

/** Reminds a user who is about to leave that the offer ends soon. */
export function BillDetentionModal(props: BillDetentionModalProps) {
  const { visible, onClose, countdownTime, onOtherProducts, onGetItNow, onCountdownFinish } = props
  return (
    <Modal
      visible={visible}
      onClose={onClose}
      position="center"
      animationType="fade"
      header={false}
      bodyContainerStyle={styles.body}
    >
      <CloseButton onPress={onClose} style={styles.close} />
      <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
        Don't miss out our big offer
      </Text>
      <Text color="colorTextNormal" style={styles.note}>
        Offer expires in
      </Text>
      <CountdownTimer
        milliseconds={countdownTime}
        onFinish={() => {
          // The callback comes before onClose, so it runs while the parent still has the dialog
          // marked as visible.
          onCountdownFinish?.()
          onClose()
        }}
        containerStyle={styles.countdown}
        numberBoxStyle={styles.box}
        textStyle={styles.digits}
        separatorStyle={styles.separator}
      />
      <Flex>
        <Flex.Item paddingRight="spacingX4">
          <Button block type="secondary" title="Other Products" onPress={onOtherProducts} style={styles.button} />
        </Flex.Item>
        <Flex.Item paddingLeft="spacingX4">
          <Button block title="Get it now" onPress={onGetItNow} style={styles.button} />
        </Flex.Item>
      </Flex>
    </Modal>
  )
}

/**
 * The number boxes have a minimum width rather than a fixed one, so a longer number can widen its
 * box.
 */
const styles = AdaptStyleSheet.create({
  body: { marginHorizontal: 24, padding: 20, borderRadius: pxToDp(24) },
  close: { alignSelf: 'flex-end' },
  title: { ...mediumFont(18), marginTop: 4, textAlign: 'center' },
  note: { ...regularFont(14), marginTop: 8, textAlign: 'center' },
  countdown: { justifyContent: 'center', marginTop: 16, marginBottom: 24 },
  box: { minWidth: pxToDp(32), height: 32, borderRadius: pxToDp(6), backgroundColor: palette.navy },
  digits: { fontSize: 18, color: '#FFFFFF' },
  /** Makes the longer text fit on one line. */
  button: { paddingHorizontal: 4 },
  separator: { fontSize: 18, marginHorizontal: 6 },
})
