/*
 * Shows a list of choices in a modal: an optional title, one scrolling row per item, and a cancel
 * button outside the card. A press goes from the row, which supplies its text and type, to
 * `choose`, which adds the index, reports the choice and then calls `onCancel`. The sheet keeps no
 * state of its own. Its owner controls `visible`, and has to clear it in `onCancel` for the sheet
 * to go away.
 */
import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ONE_PIXEL, px } from '../helpers'
import { Label } from '../Label'
import { Modal } from '../modal'
import { Box, Flex, Text } from '../primitives'
import { type ColorToken, useTheme } from '../theme'

/**
 * Sets the text colour of a row that has no `render`. Only "disabled" also changes behaviour: the
 * row takes no press.
 */
export type ActionSheetItemType = 'default' | 'emphasis' | 'disabled' | 'danger'

/**
 * A missing text reaches callbacks as an empty string and a missing type as "default".
 */
export type ActionSheetItem = {
  text?: string
  type?: ActionSheetItemType
  icon?: ReactNode
  /** Draws the row's whole content. */
  render?: (text: string, type: ActionSheetItemType) => ReactNode
}

/** A pressed item; `index` is its place in the list. */
export type ActionSheetChoice = { index: number; text: string; type: ActionSheetItemType }

export type QBActionSheetProps = {
  visible?: boolean
  title?: ReactNode
  items?: ActionSheetItem[]
  /** For items that have none of their own. */
  icon?: ReactNode
  cancelText?: string
  activeOpacity?: number
  maskClosable?: boolean
  headerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  /**
   * Not called for the cancel button, which runs `onCancel` alone.
   */
  onPress?: (item: ActionSheetChoice) => void
  /** Also runs after each press on an item: the one place in which owners hide the sheet. */
  onCancel?: () => void
}

/**
 * Keyed by the whole union, so a new item type does not compile until it has a colour here.
 */
const COLORS: Record<ActionSheetItemType, ColorToken> = {
  default: 'colorTextMain',
  emphasis: 'colorLink',
  disabled: 'colorTextDisable',
  danger: 'colorError',
}

/** Choices in a card at the bottom of the screen, with a cancel button under it. */
export function QBActionSheet({
  visible,
  title,
  items = [],
  icon,
  cancelText = 'Cancel',
  activeOpacity = 0.9,
  maskClosable = true,
  headerStyle,
  titleStyle,
  onPress,
  onCancel,
}: QBActionSheetProps) {
  const { colors, spacing, borderRadii } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // Shared by the rows and the cancel button, which adds its own margin and rounded corners.
  const rowStyle = [styles.row, { backgroundColor: colors.white, borderTopColor: colors.colorSeparateLine }]

  // The order matters: the owner learns the choice before it is told to hide the sheet. Since
  // `onCancel` follows here too, it cannot by itself tell a cancel from a choice.
  const choose = (item: ActionSheetChoice) => {
    onPress?.(item)
    onCancel?.()
  }
  // The bottom padding is the larger of 16 and the safe area: an inset of 34 gives 34, an inset of
  // 0 gives 16. Row keys join text and index, so two items called "Save" become "Save_0" and
  // "Save_1" and do not clash.
  return (
    <Modal
      visible={visible}
      maskClosable={maskClosable}
      closeable={false}
      onClose={onCancel}
      bodyContainerStyle={[styles.body, { paddingBottom: Math.max(16, bottom) }]}
    >
      <Box borderRadius="borderRadiusX6" flexShrink={1} style={styles.card}>
        {!!title && (
          <Box
            padding="spacingX6"
            backgroundColor="white"
            alignItems="center"
            justifyContent="center"
            style={headerStyle}
          >
            <Label
              accessibilityRole="header"
              variant="fontT3"
              color="colorTextAssist"
              numberOfLines={1}
              style={titleStyle}
            >
              {title}
            </Label>
          </Box>
        )}
        <ScrollView bounces={false} style={styles.rows}>
          {items.map((item, index) => (
            <Item
              key={`${item.text}_${index}`}
              {...item}
              icon={item.icon ?? icon}
              activeOpacity={activeOpacity}
              style={rowStyle}
              onPress={(text, type) => choose({ index, text, type })}
            />
          ))}
        </ScrollView>
      </Box>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={activeOpacity}
        onPress={onCancel}
        style={[rowStyle, { marginTop: spacing.spacingX6, borderRadius: borderRadii.borderRadiusX5 }]}
      >
        <Text variant="fontT4" color="colorTextMain">
          {cancelText}
        </Text>
      </TouchableOpacity>
    </Modal>
  )
}

type ItemProps = ActionSheetItem & {
  activeOpacity: number
  style: StyleProp<ViewStyle>
  onPress: (text: string, type: ActionSheetItemType) => void
}

/**
 * The icon arrives already resolved: the sheet's own icon stands in for an item whose icon is null
 * or undefined. `render` replaces icon and text alike, but the press, the disabled state and the
 * label stay with the row.
 */
function Item({ text = '', type = 'default', icon, render, activeOpacity, style, onPress }: ItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text || undefined}
      accessibilityState={{ disabled: type === 'disabled' }}
      activeOpacity={activeOpacity}
      disabled={type === 'disabled'}
      onPress={() => onPress(text, type)}
      style={style}
    >
      {render ? (
        render(text, type)
      ) : (
        <Flex>
          {!!icon && (
            <Box marginRight="spacingX4" style={styles.icon}>
              {icon}
            </Box>
          )}
          <Text variant="fontT4" color={COLORS[type]} textAlign="center" numberOfLines={1} flexShrink={1}>
            {text}
          </Text>
        </Flex>
      )}
    </TouchableOpacity>
  )
}

/**
 * `flexGrow: 0` keeps a short list as tall as its rows, where a ScrollView would otherwise grow; a
 * long list shrinks with the card and scrolls. The card clips the square rows to its rounded
 * corners.
 */
const styles = StyleSheet.create({
  body: { backgroundColor: 'transparent', marginHorizontal: 16 },
  card: { overflow: 'hidden' },
  rows: { flexGrow: 0 },
  row: { height: px(56), alignItems: 'center', justifyContent: 'center', borderTopWidth: ONE_PIXEL },
  icon: { width: 24, height: 24 },
})
