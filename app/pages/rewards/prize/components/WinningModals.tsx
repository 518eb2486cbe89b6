/*
 * Holds the contents of two dialogs that announce a win. One lays its button over a picture, the
 * other puts it into the Congratulation frame. Both log a view when they mount, hand the model to
 * isClick and report the close icon through isClose. Neither hides itself, so that is up to the
 * caller.
 */
import RNBridge from 'app/bridge'
import { WrapImageView } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Button, IconFont, px } from 'design-kit'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { DEFAULT_WINNING_PICTURE } from '../constants'
import type { WinNotice } from '../service'
import { Congratulation } from './Congratulation'

interface Props {
  /**
   * May be missing. The default picture and label can show then, but a press on the button does
   * nothing.
   */
  model?: WinNotice
  /** The button was pressed. */
  isClick: (model: WinNotice) => void
  /**
   * Comes from the close icon only. A press on the main button calls isClick and not this.
   */
  isClose: () => void
}

const Close = ({ onPress }: { onPress: () => void }) => (
  <IconFont
    name="closeCircle"
    size={px(24)}
    color="#FFFFFF"
    accessibilityLabel="Close"
    onPress={onPress}
    style={styles.close}
  />
)

/** Announces a win, with a picture from the back-end. */
export function KovaPrizeWinningResultModal({ model, isClick, isClose }: Props) {
  const [width, setWidth] = useState(0)
  // The empty dependency list ties the event to the mount, so a new model in the same dialog is
  // not logged again.
  useEffect(() => RNBridge.logViewEvent('KovaPrize_WinningResultModal_View'), [])
  return (
    <>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.poster}>
        <WrapImageView isPx src={model?.contentImg || DEFAULT_WINNING_PICTURE} width={width} />
        <View style={styles.overPoster}>
          <Button
            block
            title={model?.buttonName || 'Claim Now'}
            onPress={() => model && isClick(model)}
            style={styles.button}
          />
        </View>
      </View>
      <Close onPress={isClose} />
    </>
  )
}

/** Announces a physical prize. */
export function KovaPrizeActualObjWinningResultModal({ model, isClick, isClose }: Props) {
  // Logged once for each mount as well, under a name of its own that keeps physical prizes apart.
  useEffect(() => RNBridge.logViewEvent('KovaPrize_ActualObjWinningResultModal_View'), [])
  return (
    <>
      <Congratulation prizeImg={model?.prizeImg}>
        <Button block title="Go Check Your Prize" onPress={() => model && isClick(model)} style={styles.button} />
      </Congratulation>
      <Close onPress={isClose} />
    </>
  )
}

/**
 * The minimum height of 84 is the button's 44 with a margin of 20 below and as much above.
 */
const styles = AdaptStyleSheet.create({
  /** Leaves room for the button even if the picture does not load. */
  poster: { minHeight: px(84), borderRadius: px(12), overflow: 'hidden' },
  overPoster: { position: 'absolute', left: 20, right: 20, bottom: 20 },
  button: { height: 44 },
  close: { alignSelf: 'center', marginTop: 20 },
})
