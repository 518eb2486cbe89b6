import { type ComponentType, isValidElement, type ReactNode } from 'react'
import { Animated, Pressable, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { IconFont } from '../icon/IconFont'
import { Overlay } from '../overlay/Overlay'
import { Box } from '../primitives'
import { useTheme } from '../theme'
import { type ModalPosition, type ModalSettings, useModal } from './useModal'

export type ModalProps = ModalSettings & {
  maskVisible?: boolean
  /** False hides it; an element replaces the kit's header. */
  header?: ReactNode
  headerStyle?: StyleProp<ViewStyle>
  /** Drawn in the kit's header, after the close control. */
  headerContent?: ReactNode
  bodyContainerStyle?: StyleProp<ViewStyle>
  onShow?: () => void
  children?: ReactNode
}

const CONTROL = { box: px(24), glyph: px(20) }

export function CloseControl({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Close"
      hitSlop={10}
      onPress={onPress}
      style={[styles.control, style]}
    >
      <IconFont name="close" size={CONTROL.glyph} color={colors.colorTextAssist} />
    </TouchableOpacity>
  )
}

export type SpaceProps = { position: ModalPosition; children: ReactNode }

function Screen({ position, children }: SpaceProps) {
  return <View style={[styles.screen, places[position]]}>{children}</View>
}

/** A sheet or dialog of its owner: it shows while `visible`, and asks to be closed by `onClose`. */
export function ModalView({ Space = Screen, ...props }: ModalProps & { Space?: ComponentType<SpaceProps> }) {
  const {
    position = 'bottom',
    animationType = 'slide-up',
    maskVisible = true,
    closeable = true,
    header = true,
    headerStyle,
    headerContent,
    bodyContainerStyle,
    onShow,
    statusBarTranslucent = true,
    children,
  } = props
  const modal = useModal(props)
  if (!modal.modalVisible) return null

  return (
    <Overlay statusBarTranslucent={statusBarTranslucent} onBack={modal.onBackAndroid} onShow={onShow}>
      {maskVisible && <Animated.View style={[StyleSheet.absoluteFill, modal.maskStyle, { opacity: modal.opacity }]} />}
      <Space position={position}>
        {/* The space around the body lies over the mask, so it takes the taps. */}
        {maskVisible && (
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={modal.handleMaskClose}
            style={StyleSheet.absoluteFill}
            testID="mask"
          />
        )}
        {/* A moving body takes no presses. When it closes, that includes a tap that has already begun. */}
        <Animated.View
          pointerEvents={props.visible ? 'auto' : 'none'}
          onStartShouldSetResponderCapture={() => !modal.takesTouch()}
          style={[modal.wrapStyle, bodyContainerStyle, modal.animationStyleMap[animationType]]}
        >
          {isValidElement(header)
            ? header
            : header !== false && (
                <Box paddingHorizontal="spacingX6" style={[styles.header, headerStyle]}>
                  {closeable && <CloseControl onPress={modal.handleClose} style={styles.corner} />}
                  {headerContent}
                </Box>
              )}
          {children}
        </Animated.View>
      </Space>
    </Overlay>
  )
}

export const places: Record<ModalPosition, ViewStyle> = {
  bottom: { justifyContent: 'flex-end' },
  top: { justifyContent: 'flex-start' },
  fullscreen: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { minHeight: px(38), alignItems: 'center', justifyContent: 'center' },
  control: { width: CONTROL.box, height: CONTROL.box, alignItems: 'center', justifyContent: 'center' },
  /** Above the header's content, which may reach under it. */
  corner: { position: 'absolute', top: px(12), right: px(12), zIndex: 1 },
})
