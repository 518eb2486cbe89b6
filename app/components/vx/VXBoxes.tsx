/*
 * Builds two touchable containers, a row and a column, from one factory that differs only in the
 * flex direction it is given.
 */
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface VXBoxProps<T> {
  style?: StyleProp<ViewStyle>
  onAction?: (assocObj: T) => void
  /** Passed to `onAction`. */
  assocObj?: T
  disabled?: boolean
  children?: ReactNode
  testID?: string
}

/**
 * `direction` comes last in the style list, so a caller's `style` cannot turn a row into a column.
 */
const box = (direction: ViewStyle) =>
  function VXBox<T = unknown>({ style, onAction, assocObj, disabled = !onAction, children, testID }: VXBoxProps<T>) {
    // Any falsy child, such as 0 or an empty string, leaves out the whole box.
    if (!children) return null
    return (
      <Pressable
        testID={testID}
        accessible={!!onAction}
        accessibilityRole={onAction && 'button'}
        disabled={disabled}
        onPress={() => onAction?.(assocObj as T)}
        style={[styles.box, style, direction]}
      >
        {children}
      </Pressable>
    )
  }

/**
 * Must stay above the `box` calls, which read it while the module loads.
 */
const styles = StyleSheet.create({
  box: { justifyContent: 'flex-start', alignItems: 'center', alignContent: 'flex-start', flexWrap: 'nowrap' },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
})

/** Touchable containers without a look of their own. */
export const VXRow = box(styles.row)
export const VXColumn = box(styles.column)
