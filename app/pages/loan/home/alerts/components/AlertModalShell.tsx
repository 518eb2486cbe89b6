/*
 * Gives the alerts their common window: a centred card on a mask, its close marks and its main
 * button. The shell holds no state; the caller decides visibility and must react to onClose.
 * Pressing the mask does nothing, so an alert leaves by a close mark, the back button or a button
 * in its content. Content with its own card passes BARE_CARD, which is laid over the card style
 * and takes its padding, colour and clipping away but keeps its width limit.
 */
import { Modal, palette, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { INK } from '../texts'

/** For content that has its own card. */
export const BARE_CARD: ViewStyle = { padding: 0, backgroundColor: 'transparent', overflow: 'visible' }

interface CloseMarkProps {
  onPress: () => void
  color?: string
  /** Positions it. By default it is in the upper right corner of its parent. */
  style?: StyleProp<ViewStyle>
}

/**
 * A given style replaces the corner position instead of adding to it, so the mark then stands in
 * the normal flow, as CloseRing needs. The hit slop widens the 28-point mark to a touch area of
 * 52.
 */
export const CloseMark = ({ onPress, color = palette.silver, style = styles.corner }: CloseMarkProps) => (
  <Pressable accessibilityRole="button" aria-label="Close" hitSlop={12} onPress={onPress} style={[styles.close, style]}>
    <Text style={{ fontSize: 16, lineHeight: 18, color }}>✕</Text>
  </Pressable>
)

/** Shown below a card, on the mask. */
export const CloseRing = ({ onPress, style }: CloseMarkProps) => (
  <CloseMark onPress={onPress} color={INK.white} style={[styles.ring, style]} />
)

interface AlertModalShellProps {
  visible: boolean
  /** Also called by the phone's back button. */
  onClose: () => void
  children?: ReactNode
  /**
   * 'none' has the same effect as showClose false: both leave only the back button and the
   * content's own buttons.
   */
  closePlacement?: 'cardTopRight' | 'outsideBottom' | 'none'
  cardStyle?: StyleProp<ViewStyle>
  showClose?: boolean
  /** If false there is no mask, and nothing in the window can be pressed. */
  dimmed?: boolean
}

/** The window of every pop-up alert: a card in the middle of a dark mask. */
export function AlertModalShell(props: AlertModalShellProps) {
  const {
    visible,
    onClose,
    children,
    closePlacement = 'cardTopRight',
    cardStyle,
    showClose = true,
    dimmed = true,
  } = props
  // The close mark is rendered before the children, so it needs the zIndex of its style to stay
  // above them and catch the press.
  return (
    <Modal
      visible={visible}
      onClose={onClose}
      position="center"
      animationType="fade"
      header={false}
      maskVisible={dimmed}
      maskClosable={false}
      maskColor="rgba(0,0,0,0.55)"
      bodyContainerStyle={styles.bare}
    >
      <View style={[styles.window, !dimmed && styles.untouchable]}>
        <View style={[styles.card, cardStyle]}>
          {showClose && closePlacement === 'cardTopRight' && <CloseMark onPress={onClose} />}
          {children}
        </View>
        {showClose && closePlacement === 'outsideBottom' && <CloseRing onPress={onClose} />}
      </View>
    </Modal>
  )
}

interface PrimaryButtonProps {
  title: string
  onPress: () => void
  backgroundColor?: string
  marginTop?: number
  style?: StyleProp<ViewStyle>
}

/**
 * Calls onPress without the press event, so a handler with optional parameters does not get it by
 * mistake. A marginTop of 0 also becomes 14 because of ||; to have no margin, set it in style,
 * which comes last and wins.
 */
export const PrimaryButton = ({ title, onPress, backgroundColor = INK.teal, marginTop, style }: PrimaryButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => onPress()}
    style={({ pressed }) => [
      styles.button,
      { backgroundColor, marginTop: marginTop || 14, opacity: pressed ? 0.85 : 1 },
      style,
    ]}
  >
    <Text style={styles.label}>{title}</Text>
  </Pressable>
)

/**
 * The card clips its content, so that pictures follow the rounded corners. It fills the window up
 * to 340 points, less the side padding of 20.
 */
const styles = StyleSheet.create({
  bare: { backgroundColor: 'transparent' },
  window: { alignItems: 'center', paddingHorizontal: 20 },
  untouchable: { pointerEvents: 'none' },
  card: { width: '100%', maxWidth: 340, padding: 24, borderRadius: 24, overflow: 'hidden', backgroundColor: INK.white },
  close: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  ring: {
    alignSelf: 'center',
    width: 36,
    height: 36,
    marginTop: 20,
    borderRadius: 18,
    borderWidth: 1.5,
    borderColor: INK.white,
  },
  button: { alignSelf: 'stretch', height: 48, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 16, fontWeight: '600', color: INK.white },
})
