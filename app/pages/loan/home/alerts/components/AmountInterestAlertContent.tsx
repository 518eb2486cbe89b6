/*
 * Presents an amount alert in one of two ways: a high-value offer gets a card of its own, and the
 * other types get texts laid over a background picture. On the second path the picture is first
 * mounted unseen, then its load or failure starts a short delay, and only after that does the
 * modal open with heading, body and button. Both paths receive the same button handler, chosen
 * once at the top.
 */
import { CachedImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { palette } from 'design-kit'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AmountAlertPayload } from '../amountPayload'
import { INK } from '../texts'
import { AlertModalShell, BARE_CARD, CloseRing, PrimaryButton } from './AlertModalShell'
import { Body, titleFor } from './AmountBody'
import { HighValueBody } from './HighValueBody'
import { Words } from './Words'

/** After its background has loaded, the alert waits this long before it shows. */
export const AMOUNT_INTEREST_BG_SHOW_EXTRA_DELAY_MS = 500

/**
 * A `bgKind` of 'qbcard' gives `loan/alerts/qbcard-background.png`. Undefined means that there is
 * no picture to wait for.
 */
export const resolveAmountInterestBgUri = (bgKind: AmountAlertPayload['bgKind']) =>
  bgKind === 'highValue' ? undefined : staticFile(`loan/alerts/${bgKind}-background.png`)

interface AmountAlertProps {
  payload: AmountAlertPayload
  onClose: () => void
  onPrimary: () => void
}

/** Announces a better offer: a higher limit, a lower rate, or a longer term. */
export function AmountInterestAlertContent({ payload, onClose, onPrimary }: AmountAlertProps) {
  // For an alert that can only be dismissed, the main button closes it and `onPrimary` is not
  // called.
  const onPress = payload.dismissOnly ? onClose : onPrimary
  // The key on `bgKind` below remounts the component when the background changes, so the wait
  // starts again for the new picture.
  if (payload.alertType !== 'highValue') {
    return <OverBackground key={payload.bgKind} payload={payload} onClose={onClose} onPrimary={onPress} />
  }
  return (
    <AlertModalShell visible onClose={onClose} showClose={false} cardStyle={BARE_CARD}>
      <HighValueBody totalAmount={payload.totalAmount} onClose={onClose} onBorrow={onPress} />
    </AlertModalShell>
  )
}

/**
 * Shows once its picture has loaded or failed: the texts are placed to fit it. Until then there is no window that would
 * block the home's touches.
 */
function OverBackground({ payload, onClose, onPrimary }: AmountAlertProps) {
  const uri = resolveAmountInterestBgUri(payload.bgKind)
  const [hasSettled, setHasSettled] = useState(false)
  // Without a picture no load event would come to end the wait, so the alert shows at once.
  const [isShown, setIsShown] = useState(!uri)
  const settle = () => setHasSettled(true)
  useEffect(() => {
    // Unmounting during the delay clears the timer, so the alert can't open afterwards.
    if (!hasSettled) return
    const timer = setTimeout(() => setIsShown(true), AMOUNT_INTEREST_BG_SHOW_EXTRA_DELAY_MS)
    return () => clearTimeout(timer)
  }, [hasSettled])

  // Used in both the unseen and the shown tree, which mounts it twice. A second load event is
  // harmless, since `settle` sets a flag that is already true.
  const picture = (
    <CachedImageView
      source={{ uri }}
      resizeMode="stretch"
      onLoad={settle}
      onError={settle}
      style={StyleSheet.absoluteFill}
    />
  )
  if (!isShown) return <View style={[styles.card, styles.unseen]}>{picture}</View>
  return (
    <AlertModalShell visible onClose={onClose} showClose={false} cardStyle={[BARE_CARD, styles.frame]}>
      <View style={styles.card}>
        {picture}
        <Words size={16} face="medium" color={payload.bgKind === 'qbcard' ? palette.purple : INK.main}>
          {titleFor(payload)}
        </Words>
        <Body payload={payload} />
        <PrimaryButton title={payload.buttonTitle} onPress={onPrimary} style={styles.button} />
      </View>
      <CloseRing onPress={onClose} />
    </AlertModalShell>
  )
}

/**
 * The fixed card height matters: the hint in the body is placed from the top and the button from
 * the bottom. The unseen card is as wide as the frame allows, 300.
 */
const styles = StyleSheet.create({
  frame: { maxWidth: 300 },
  unseen: { position: 'absolute', width: 300, opacity: 0, pointerEvents: 'none' },
  card: {
    height: 290,
    paddingTop: 48,
    paddingHorizontal: 16,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: INK.white,
  },
  button: { position: 'absolute', left: 24, right: 24, bottom: 24 },
})
