/*
 * Lays out a page's top bar as a row: the back arrow, the title, and at the right the optional
 * customer-service and record buttons. Back and record presses go to the caller's handlers through
 * `quietly`, while the customer-service button carries out its own action after telling the
 * caller. A centred title gets its place from two sides of equal flex around it; with a left title
 * the sides are only as wide as their content, so the title follows the arrow directly.
 */
import { mediumFont } from 'app/utils'
import { IconArrowLeft, Text, type Theme, useStatusBarHeight, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { quietly } from '../quietly'
import { CustomerService } from './CustomerService'
import { SvgIcon } from './icons'

/**
 * `hitSlop` adds 8 on each side, so a button of 24 by 24 reacts over 40 by 40. The colour comes
 * from `useTheme`, so the bar's `backIconColor` does not reach this icon.
 */
export function RecordButton({
  onPress,
  iconSize = 24,
  buttonSize = 24,
}: {
  onPress?: () => void
  iconSize?: number
  buttonSize?: number
}) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      style={[styles.centred, { width: buttonSize, height: buttonSize }]}
      hitSlop={8}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel="Record"
    >
      <SvgIcon name="record" size={iconSize} color={colors.colorTextMain} />
    </TouchableOpacity>
  )
}

interface NavigationBarProps {
  title?: string
  onBack: () => void
  onShowRecord?: () => void
  /** Called when the customer-service button is pressed, before its own action. */
  onCustomerService?: () => void
  theme: Pick<Theme, 'colors' | 'spacing'>
  /** Needs a `CommonConfigProvider` around it. */
  showCustomerService?: boolean
  showRecord?: boolean
  /** For a coloured page: the colour of the arrow and the customer-service icon. The title is then white. */
  backIconColor?: string
  titleAlign?: 'center' | 'left'
}

/** The bar of pages that render their own top. Leaves room for the status bar. */
export function NavigationBar({
  title,
  onBack,
  onShowRecord,
  onCustomerService,
  theme: { colors, spacing },
  showCustomerService = true,
  showRecord = true,
  backIconColor,
  titleAlign = 'center',
}: NavigationBarProps) {
  const statusBarHeight = useStatusBarHeight()
  const ink = backIconColor ?? colors.colorTextMain
  const isCentred = titleAlign === 'center'

  // The padding counts as part of the height, so the status bar has to be added to both. With a
  // status bar of 24 the bar is 80 high and leaves 56 for its content.
  return (
    <View style={[styles.row, { paddingTop: statusBarHeight, height: statusBarHeight + 56 }]}>
      <View style={isCentred && styles.side}>
        <TouchableOpacity
          style={[styles.centred, styles.back]}
          onPress={() => quietly(onBack)}
          accessibilityRole="button"
          accessibilityLabel="Back"
        >
          <IconArrowLeft size={24} color={ink} />
        </TouchableOpacity>
      </View>
      <Text
        numberOfLines={1}
        accessibilityRole="header"
        style={[
          styles.title,
          mediumFont(18, backIconColor ? '#ffffff' : colors.colorTextMain, titleAlign),
          isCentred ? { marginHorizontal: spacing.spacingX2 } : { marginLeft: spacing.spacingX1 },
        ]}
      >
        {title}
      </Text>
      <View style={[styles.row, styles.end, isCentred && styles.side]}>
        <View style={[styles.row, { marginRight: spacing.spacingX4 }]}>
          {showCustomerService && (
            <CustomerService color={ink} onPress={onCustomerService} style={{ marginRight: spacing.spacingX8 }} />
          )}
          {showRecord && <RecordButton onPress={() => quietly(onShowRecord)} />}
        </View>
      </View>
    </View>
  )
}

/**
 * In the centred form the flex values are 1, 2 and 1: a row 400 wide splits into about 100, 200
 * and 100, less the margins of the title. Both sides need the same flex, or the title would move
 * off centre when buttons are hidden. `back` is 44 square and so does without a `hitSlop`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  side: { flex: 1 },
  end: { justifyContent: 'flex-end' },
  back: { width: 44, height: 44, marginLeft: 7, marginRight: 2 },
  title: { flex: 2, lineHeight: 23.4 },
})
