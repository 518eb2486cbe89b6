/*
 * Draws a small tab fixed to the right edge of its container and opens the fraud tips when it is
 * pressed. Whether the tips are open is local state, set by the tab and reset by the modal's
 * `onClose`. The component doesn't check `display` itself: a page calls
 * `shouldShowAntiFraudFloatingEntry` to decide whether to render it.
 */
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, mediumFont, pxToDp } from 'app/utils'
import { palette, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Image, Pressable, type StyleProp, type ViewStyle } from 'react-native'
import type { AntiFraud } from '../../api'
import { AntiFraudTipsModal } from './AntiFraudTipsModal'

/** In design units. */
export const ANTI_FRAUD_FLOATING_ENTRY_DEFAULT_TOP = 144

// UNCONFIRMED(operations): this picture.
const SHIELD = staticFile('business-loan/landing/shield.png')

/**
 * Strictly `true`: missing data, null or a text such as "true" keeps the tab hidden.
 */
export const shouldShowAntiFraudFloatingEntry = (antiFraud?: AntiFraud | null) => antiFraud?.display === true

interface Props {
  antiFraud?: AntiFraud | null
  /** In design units. */
  top?: number
  /** In the phone's units. */
  extraTop?: number
  /**
   * Applied after the computed position, so a `top` in it replaces both `top` and `extraTop`.
   */
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The tab at the right edge that opens the tips against fraud. The page decides when it shows. */
export function AntiFraudFloatingEntry(props: Props) {
  const { antiFraud, top = ANTI_FRAUD_FLOATING_ENTRY_DEFAULT_TOP, extraTop = 0, style, testID } = props
  const { colors } = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  const inks = { borderColor: colors.colorBackgroundGray, backgroundColor: colors.colorBackgroundWhite }
  // Only `top` is converted; `extraTop` is added as it is. The touch area isn't extended to the
  // right, where the tab meets the edge. The modal stays mounted while closed, which lets it fetch
  // its picture early.
  return (
    <>
      <Pressable
        style={[styles.tab, inks, { top: pxToDp(top) + extraTop }, style]}
        hitSlop={{ top: 8, bottom: 8, left: 8 }}
        onPress={() => setIsOpen(true)}
        accessibilityRole="button"
        accessibilityLabel="Anti fraud"
        testID={testID}
      >
        <Image source={{ uri: SHIELD }} resizeMode="contain" style={styles.shield} />
        {['Anti', 'fraud'].map(word => (
          <Text key={word} numberOfLines={1} style={styles.word}>
            {word}
          </Text>
        ))}
      </Pressable>
      <AntiFraudTipsModal visible={isOpen} antiFraud={antiFraud} onClose={() => setIsOpen(false)} />
    </>
  )
}

AntiFraudFloatingEntry.displayName = 'AntiFraudFloatingEntry'

export default AntiFraudFloatingEntry

const styles = AdaptStyleSheet.create({
  tab: {
    position: 'absolute',
    right: 0,
    zIndex: 10,
    minWidth: 40,
    alignItems: 'center',
    paddingTop: 2,
    paddingRight: 6,
    paddingBottom: 4,
    paddingLeft: 10,
    borderWidth: 1,
    borderTopLeftRadius: 24,
    borderBottomLeftRadius: 24,
    boxShadow: '0 2px 3px rgba(32, 32, 70, 0.05)',
  },
  shield: { width: 20, height: 20 },
  word: { ...mediumFont(10, palette.green, 'center'), lineHeight: 12 },
})
