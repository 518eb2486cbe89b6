import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing, useAnimatedValue, type ViewStyle } from 'react-native'
import { deviceHeight } from '../helpers'
import { useOverlayTop } from '../page/statusBar'
import { useTheme } from '../theme'

export type ModalPosition = 'bottom' | 'top' | 'center' | 'fullscreen'
export type ModalAnimation = 'slide-up' | 'fade'
export type ModalSettings = {
  /** Controlled by the owner: to close, the modal calls `onClose`. */
  visible?: boolean
  onClose?: () => void
  position?: ModalPosition
  animationType?: ModalAnimation
  /** Milliseconds of the opening and of the closing. */
  duration?: number
  closeable?: boolean
  maskClosable?: boolean
  /** In the place of the theme's. */
  maskColor?: string
  statusBarTranslucent?: boolean
  /** After each animation: true when opened, false when closed. */
  onAnimationEnd?: (opened: boolean) => void
  /** Runs when the hardware back button is pressed, before the modal asks to close. */
  onRequestClose?: () => void
}

export function useModal({
  visible = false,
  onClose,
  position = 'bottom',
  duration = 300,
  maskClosable = true,
  maskColor,
  statusBarTranslucent = true,
  onAnimationEnd,
  onRequestClose,
}: ModalSettings) {
  const { colors, borderRadii } = useTheme()
  const progress = useAnimatedValue(0)
  const [modalVisible, setModalVisible] = useState(visible)
  if (visible && !modalVisible) setModalVisible(true)

  const handleEnd = useEffectEvent(() => {
    if (!visible) setModalVisible(false)
    onAnimationEnd?.(visible)
  })
  /** A moving modal ignores touches: a double tap on its opener would hit the mask, or a button that slides past. */
  const isMoving = useRef(true)
  useEffect(() => {
    if (!modalVisible) return
    isMoving.current = true
    const animation = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: true,
    })
    // A new `visible` stops the running animation: only one that has finished reports its end.
    animation.start(({ finished }) => {
      isMoving.current = false
      if (finished) handleEnd()
    })
    return () => animation.stop()
  }, [visible, modalVisible])

  const overlayTop = useOverlayTop()
  const underStatusBar = statusBarTranslucent ? overlayTop : 0
  const corner = borderRadii.borderRadiusX12
  const wrapStyle: ViewStyle = {
    flexShrink: 1,
    backgroundColor: colors.colorBackgroundWhite,
    ...(position === 'bottom' && { borderTopLeftRadius: corner, borderTopRightRadius: corner }),
    ...((position === 'top' || position === 'fullscreen') && { paddingTop: underStatusBar }),
    ...(position === 'fullscreen' && { height: '100%' }),
  }
  const maskStyle: ViewStyle = { backgroundColor: maskColor ?? colors.colorMask }
  const animationStyleMap = {
    'slide-up': {
      transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [deviceHeight, 0] }) }],
    },
    fade: { opacity: progress },
  }

  // A modal that is already closing does not call `onClose` again.
  const handleClose = () => {
    if (visible) onClose?.()
  }
  return {
    /** True from the start of the opening animation to the end of the closing one. */
    modalVisible,
    opacity: progress,
    maskStyle,
    wrapStyle,
    animationStyleMap,
    handleClose,
    takesTouch: () => visible && !isMoving.current,
    handleMaskClose: () => {
      if (maskClosable && !isMoving.current) handleClose()
    },
    onBackAndroid: () => {
      onRequestClose?.()
      handleClose()
    },
  }
}
