/*
 * Holds the pieces that the borrow sheets are built from: the popup with its shared spacing, the
 * selection mark, a small badge and a row for one plan. They keep no state; the sheet that uses
 * them passes in what is chosen and handles the tap.
 */
import { Box, IconFont, Popup, type PopupProps, palette, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'

/** A sheet of the borrow screens. */
export const Sheet = (props: PopupProps) => (
  <Popup titleStyle={styles.title} bodyContainerStyle={styles.body} {...props} />
)

/**
 * `color` applies to the chosen mark; the open circle is grey.
 */
export const ChoiceMark = ({ isChosen, color }: { isChosen: boolean; color: string }) => (
  <IconFont name={isChosen ? 'SelectedFill' : 'CircleOutline'} size={px(20)} color={isChosen ? color : palette.grey} />
)

export const Badge = ({ children }: { children: string }) => (
  <Box backgroundColor="colorAssistBackground" borderRadius="borderRadiusX2" style={styles.badge}>
    <Text variant="fontT1_M" color="colorAssist">
      {children}
    </Text>
  </Box>
)

interface PlanChoiceProps {
  title: string
  badge?: ReactNode
  detail: string
  /**
   * Greys the texts, adds 'To be unlocked' and disables the press.
   */
  isLocked: boolean
  isChosen: boolean
  color: string
  onPress: () => void
}

/** One plan in a sheet. A locked plan cannot be selected. */
export function PlanChoice({ title, badge, detail, isLocked, isChosen, color, onPress }: PlanChoiceProps) {
  // Locked wins over chosen: if the caller's index points at a locked plan, it is drawn unmarked,
  // and `aria-checked` says the same.
  const isMarked = isChosen && !isLocked
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isMarked}
      disabled={isLocked}
      onPress={onPress}
      style={styles.choice}
    >
      <Box flex={1} gap="spacingX2">
        <Box flexDirection="row" alignItems="center" gap="spacingX3">
          <Text variant="fontT3_M" color={isLocked ? 'colorTextDisable' : 'colorTextMain'}>
            {title}
          </Text>
          {badge}
        </Box>
        <Text variant="fontT3" color={isLocked ? 'colorTextDisable' : 'colorTextNormal'}>
          {detail}
        </Text>
      </Box>
      {isLocked && (
        <Text variant="fontT2" color="colorTextNormal">
          To be unlocked
        </Text>
      )}
      <ChoiceMark isChosen={isMarked} color={color} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  title: { justifyContent: 'center' },
  body: { paddingHorizontal: px(16), paddingBottom: px(12) },
  badge: { paddingHorizontal: px(6), paddingVertical: px(2) },
  choice: { flexDirection: 'row', alignItems: 'center', gap: px(8), paddingVertical: px(12) },
})
