/*
 * Draws a confirm dialog: a card with an optional title, content and buttons over a dimmed screen.
 * Two wrappers decide when it is mounted: one starts from a `visible` prop, the other is opened
 * and closed through a ref handle. Both pass the config and a `hide` function to the same inner
 * component, which exists only while the dialog shows. The user's answers share one path there,
 * which hides the dialog and then runs the matching callback. Hiding through the handle runs no
 * callback.
 */
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, CloseButton, Overlay, Text, useTheme } from 'design-kit'
import { isValidElement, type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react'
import {
  Animated,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native'
import { useShown } from './useShown'

/**
 * Without labels there are no buttons. If `maskClosable` and `showCloseIcon` are false as well,
 * the back button is the user's only way out.
 */
export interface ConfirmConfig {
  title?: string
  /** A text, or an element that is rendered unchanged. */
  content?: ReactNode
  /** The primary button's label. Without it there is no such button. */
  okText?: string
  /**
   * The secondary button's label. An empty string counts as no label, so it gives no button
   * either.
   */
  cancelText?: string
  /** Whether a tap outside the card closes the dialog; true by default. */
  maskClosable?: boolean
  /**
   * True by default. With the mark but no title, a text content gets a top margin, so that it
   * starts below the mark.
   */
  showCloseIcon?: boolean
  /**
   * For the area around the card. It comes after the default style, so a `paddingHorizontal` here
   * replaces the default 16.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * For the card itself, also after the defaults: `maxWidth: '100%'` lifts the card's usual width
   * limit.
   */
  contentContainerStyle?: StyleProp<ViewStyle>
  onOk?: () => void
  onCancel?: () => void
  /** The user closed the dialog without a button: with the close mark, a tap outside the card, or the back button. */
  onClose?: () => void
}

/**
 * `show` replaces the whole config, so no field of an earlier dialog remains. If a dialog is still
 * mounted, the new config appears in it without a second fade.
 */
export interface ConfirmModalHandle {
  show(config: ConfirmConfig): void
  hide(): void
}

/** The themed confirm dialog, for screens that render it themselves. Closes after an answer. */
export function CustomConfirmModal({ visible = false, ...config }: ConfirmConfig & { visible?: boolean }) {
  // The wrapper keeps its own state, so the dialog can close after an answer without the parent
  // changing `visible`.
  const [shown, setShown] = useShown(visible)
  return shown && <Dialog {...config} hide={() => setShown(false)} />
}

/** The same dialog, opened by its ref. */
export function CustomConfirmModalWithRef({ ref }: { ref: Ref<ConfirmModalHandle> }) {
  const [config, setConfig] = useState<ConfirmConfig | null>(null)
  // With the empty dependency list the handle stays the same object while this is mounted. The
  // manager in customConfirm.ts relies on that, because it compares handles by identity.
  useImperativeHandle(ref, () => ({ show: setConfig, hide: () => setConfig(null) }), [])
  return config && <Dialog {...config} hide={() => setConfig(null)} />
}

/**
 * Holds no open or closed state of its own: it leaves the screen by calling `hide`, which makes
 * the wrapper unmount it.
 */
function Dialog({
  title,
  content,
  okText,
  cancelText,
  maskClosable = true,
  showCloseIcon = true,
  containerStyle,
  contentContainerStyle,
  onOk,
  onCancel,
  onClose,
  hide,
}: ConfirmConfig & { hide: () => void }) {
  const { theme } = useTheme()
  // Hide it first: the action may open the next dialog.
  const answer = (action?: () => void) => () => {
    hide()
    action?.()
  }
  // Shared by the close mark, the mask and the back button. `maskClosable` switches off only the
  // mask.
  const close = answer(onClose)

  const opacity = useAnimatedValue(0)
  // Runs once for each mount. The cleanup stops the animation if the dialog closes within the 200
  // ms.
  useEffect(() => {
    const fadeIn = Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: true })
    fadeIn.start()
    return () => fadeIn.stop()
  }, [])

  // Long texts scroll, so that the buttons stay visible.
  const body =
    typeof content === 'string' ? (
      <ScrollView bounces={false} style={[styles.scroll, !title && showCloseIcon && styles.belowIcon]}>
        <Text color="colorTextNormal" style={styles.text}>
          {content}
        </Text>
      </ScrollView>
    ) : (
      content
    )

  // The container lets touches beside the card through to the mask behind it. The mask stays when
  // `maskClosable` is false, only without an action. Content that is neither a text nor a single
  // element, such as null, a number or an array, is left out.
  return (
    <Overlay statusBarTranslucent onBack={close}>
      <Animated.View style={[styles.screen, { opacity }]}>
        <Pressable
          style={[StyleSheet.absoluteFill, styles.mask]}
          onPress={maskClosable ? close : undefined}
          accessible={false}
          tabIndex={-1}
          testID="confirm-mask"
        />
        <View style={[styles.container, containerStyle]} pointerEvents="box-none">
          <Box
            backgroundColor={theme === 'dark' ? 'colorBackgroundGray' : 'colorBackgroundWhite'}
            style={[styles.card, contentContainerStyle]}
          >
            {showCloseIcon && <CloseButton size={pxToDp(20)} onPress={close} style={styles.close} />}
            {!!title && (
              <Text color="colorTextMain" marginVertical="spacingX4" paddingRight="spacingX8" style={styles.title}>
                {title}
              </Text>
            )}
            {isValidElement(body) && (
              <Box flexShrink={1} marginBottom="spacingX6">
                {body}
              </Box>
            )}
            {!!(okText || cancelText) && (
              <View style={styles.buttons}>
                {!!cancelText && <Button label={cancelText} onPress={answer(onCancel)} />}
                {!!cancelText && !!okText && <View style={styles.gap} />}
                {!!okText && <Button primary label={okText} onPress={answer(onOk)} />}
              </View>
            )}
          </Box>
        </View>
      </Animated.View>
    </Overlay>
  )
}

/**
 * Two buttons share the row equally. A long label stays on one line and shrinks to at most 85% of
 * its size, so from 14 to 11.9.
 */
function Button({ label, primary = false, onPress }: { label: string; primary?: boolean; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: primary ? colors.colorPrimary : colors.colorPrimarySecondary },
        pressed && styles.pressed,
      ]}
    >
      <Text
        color={primary ? 'colorPrimaryAssist' : 'colorPrimary'}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.85}
        style={styles.label}
      >
        {label}
      </Text>
    </Pressable>
  )
}

/**
 * The screen's vertical padding and the container's `maxHeight` bound the card's height. The card
 * and its content may shrink within that, and `flexGrow: 0` keeps a short text from stretching the
 * card.
 */
const styles = AdaptStyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center', paddingVertical: 48 },
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  container: { width: '100%', maxHeight: '100%', paddingHorizontal: 16, alignItems: 'center' },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: pxToDp(340),
    padding: 24,
    borderRadius: pxToDp(24),
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)',
  },
  close: {
    position: 'absolute',
    top: 16,
    right: 16,
    zIndex: 1,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontFamily: 'sans-serif-medium', fontWeight: '500', fontSize: 18, lineHeight: 23.4, textAlign: 'center' },
  scroll: { flexGrow: 0 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  belowIcon: { marginTop: 24 },
  buttons: { flexDirection: 'row', width: '100%', paddingTop: 4 },
  gap: { width: 8 },
  button: {
    flex: 1,
    height: 48,
    paddingHorizontal: 4,
    borderRadius: pxToDp(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
  label: {
    fontFamily: 'sans-serif-medium',
    fontWeight: '500',
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
    includeFontPadding: false,
  },
})
