/*
 * Draws a notice that is open from its first render and closes itself: its visibility is state of
 * its own, which nothing outside can set. The close control flips that state, `ModalView` plays
 * the closing animation, and `onAnimationEnd` reports false; in dialogs.tsx that report removes
 * the component from its slot. Apart from it, no callback tells the caller that the user has left.
 */
import { type ReactNode, useState } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native'
import { px, touchSlop } from '../helpers'
import { IconFont } from '../icon/IconFont'
import { isText } from '../Label'
import { Box, Flex, Text } from '../primitives'
import { useTheme } from '../theme'
import { type ModalProps, ModalView } from './ModalView'

type Styled = { content?: ReactNode; style?: StyleProp<ViewStyle> }
export type TipProps = Pick<ModalProps, 'position' | 'statusBarTranslucent' | 'onAnimationEnd'> & {
  /** "defined" draws `definedContent` alone; otherwise the tip is a card of the picture, the title and the content. */
  type?: 'defined'
  /**
   * Read only when `type` is "defined". Without a `content` in it the body stays empty, but the
   * close control is still drawn.
   */
  definedContent?: Styled
  img?: ImageSourcePropType
  title?: ReactNode
  content?: ReactNode
  resourceStyle?: StyleProp<ImageStyle>
  contentWrapStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  /**
   * `content` takes the place of the icon, yet the touch area is still computed from `iconSize`,
   * 32 by default, so a control of another size needs its own number here.
   */
  closeIcon?: Styled & { iconSize?: number }
}

/** A card with its close control below it. */
export function TipContainer({
  type,
  definedContent,
  img,
  title,
  content,
  resourceStyle,
  contentWrapStyle,
  contentStyle,
  closeIcon,
  position = 'center',
  statusBarTranslucent,
  onAnimationEnd,
}: TipProps) {
  const { colors } = useTheme()
  const [visible, setVisible] = useState(true)
  // Only starts the closing. The component has to stay mounted until the animation has ended, or
  // the tip would vanish at once.
  const close = () => setVisible(false)
  const iconSize = closeIcon?.iconSize ?? 32
  return (
    <ModalView
      visible={visible}
      onClose={close}
      position={position}
      maskClosable={false}
      closeable={false}
      statusBarTranslucent={statusBarTranslucent}
      onAnimationEnd={onAnimationEnd}
      bodyContainerStyle={styles.body}
    >
      {type === 'defined' ? (
        definedContent?.content && <Box style={definedContent.style}>{definedContent.content}</Box>
      ) : (
        <Box
          backgroundColor="colorBackgroundWhite"
          borderRadius="borderRadiusX2"
          style={[styles.card, contentWrapStyle]}
        >
          <Box marginBottom="spacingX6" style={contentStyle}>
            {img && (
              <Flex justifyContent="center">
                <Image source={img} style={resourceStyle} />
              </Flex>
            )}
            {!!title && (
              <Flex justifyContent="center" marginVertical="spacingX6">
                <Text accessibilityRole="header" variant="fontT6" color="gray500" textAlign="center">
                  {title}
                </Text>
              </Flex>
            )}
            {isText(content) ? (
              <Flex justifyContent="center">
                <Text variant="fontT3" color="gray500" textAlign="center">
                  {content}
                </Text>
              </Flex>
            ) : (
              content
            )}
          </Box>
        </Box>
      )}
      <Flex justifyContent="center" marginTop="spacingX6" style={closeIcon?.style}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Close"
          activeOpacity={0.5}
          hitSlop={touchSlop(iconSize)}
          onPress={close}
        >
          {closeIcon?.content ?? <IconFont name="closeCircle" size={iconSize} color={colors.iconWhite} />}
        </TouchableOpacity>
      </Flex>
    </ModalView>
  )
}

/**
 * The body is transparent so that the white of the card ends above the close control. Clipping
 * keeps a picture within the card's rounded corners.
 */
const styles = StyleSheet.create({
  body: { marginHorizontal: px(32), backgroundColor: 'transparent' },
  card: { overflow: 'hidden' },
})
