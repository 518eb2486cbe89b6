import { isValidElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CloseButton } from '../button/CloseButton'
import { deviceHeight, px } from '../helpers'
import { IconFont } from '../icon/IconFont'
import { Label } from '../Label'
import { Modal, type ModalProps } from '../modal'
import { KeyboardSpace } from '../modal/ModalWithInput'
import { NavBar, type NavBarProps } from '../page/NavBar'
import { palette } from '../palette'
import { Box, Flex } from '../primitives'

export type PopupProps = Omit<ModalProps, 'position'> & {
  position?: 'bottom' | 'center' | 'fullscreen'
  title?: ReactNode
  /** Of the box around the title: a centred `justifyContent` centres it. */
  titleStyle?: StyleProp<ViewStyle>
  /** Of the bar that heads the full-screen form. */
  navbarProps?: NavBarProps
  /** For bodies with text fields: the sheet stays above the keyboard. */
  avoidsKeyboard?: boolean
  /** For a sheet that keeps its height whatever it holds, also beyond the usual limit. */
  height?: number
  /** For a sheet that may grow beyond the usual limit. */
  maxHeight?: number
  /** For a sheet with several pages: an arrow before the title. */
  onBack?: () => void
}

/**
 * A sheet with a title and a close icon. It grows with its body up to 70 % of the screen's height. At the bottom it
 * keeps its body off the system's own bar.
 */
export function Popup({
  title = '',
  header = true,
  headerStyle,
  titleStyle,
  navbarProps,
  avoidsKeyboard,
  height,
  maxHeight = height,
  bodyContainerStyle,
  position = 'bottom',
  maskVisible = true,
  statusBarTranslucent = true,
  onBack,
  onClose,
  children,
  ...modalProps
}: PopupProps) {
  const { bottom } = useSafeAreaInsets()
  const isFull = position === 'fullscreen'
  const body = (
    <Box flexShrink={1} style={[(isFull || !!height) && styles.fill, bodyContainerStyle]}>
      {children}
    </Box>
  )
  return (
    <Modal
      {...modalProps}
      Space={avoidsKeyboard ? KeyboardSpace : undefined}
      onClose={onClose}
      position={position}
      header={false}
      maskVisible={maskVisible && !isFull}
      statusBarTranslucent={statusBarTranslucent}
      bodyContainerStyle={position === 'center' && styles.card}
    >
      {isFull ? (
        <Box style={styles.full}>
          <NavBar
            {...navbarProps}
            title={title}
            navLeft={<CloseButton size={px(24)} style={styles.left} onPress={onClose} />}
          />
          {body}
        </Box>
      ) : (
        <Box
          style={[
            styles.sheet,
            position === 'bottom' && { paddingBottom: bottom },
            !!height && { height },
            !!maxHeight && { maxHeight },
          ]}
        >
          {isValidElement(header)
            ? header
            : header !== false &&
              header !== null && (
                <Header title={title} titleStyle={titleStyle} style={headerStyle} onBack={onBack} onClose={onClose} />
              )}
          {body}
        </Box>
      )}
    </Modal>
  )
}

type HeaderProps = Pick<PopupProps, 'title' | 'titleStyle' | 'onBack' | 'onClose'> & { style?: StyleProp<ViewStyle> }

function Header({ title, titleStyle, style, onBack, onClose }: HeaderProps) {
  return (
    <Flex
      paddingHorizontal="spacingX6"
      borderTopLeftRadius="borderRadiusX12"
      borderTopRightRadius="borderRadiusX12"
      style={[styles.header, style]}
    >
      {onBack && (
        <IconFont
          name="arrowLeft"
          size={px(24)}
          color={palette.grey}
          accessibilityLabel="Previous page"
          style={styles.back}
          onPress={onBack}
        />
      )}
      <Flex flex={1} style={titleStyle}>
        <Label accessibilityRole="header" variant="fontT5" color="colorTextMain" numberOfLines={2} style={styles.title}>
          {title}
        </Label>
      </Flex>
      <CloseButton style={styles.corner} onPress={onClose} />
    </Flex>
  )
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  full: { height: '100%' },
  sheet: { maxHeight: deviceHeight * 0.7 },
  card: { borderRadius: px(24), marginHorizontal: px(16) },
  header: { height: px(48) },
  /** Room for the close icon, on both sides so that a centred title stays centred. */
  title: { maxWidth: px(280) },
  corner: { position: 'absolute', right: px(12), zIndex: 10 },
  back: { position: 'absolute', left: px(12), zIndex: 10 },
  left: { width: px(24), marginRight: px(12) },
})
