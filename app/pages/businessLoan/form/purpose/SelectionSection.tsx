/*
 * Draws a titled card with tiles to choose from and a hint below them. The parent owns the choice,
 * as a position in `items`: a pressed tile reports its index, and the parent has to pass it back
 * as `selectedIndex`, which colours the tile and removes the hint. `SelectionSection` joins the
 * three parts, which also work on their own.
 */
import { Card } from 'app/components'
import { mediumFont, numberFont } from 'app/utils'
import { Box, ErrorText, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { PAGE_CONFIG, STYLE_CONFIG } from './constants'

/**
 * This `GRID_ITEM` holds the text sizes of a tile. The tile's height is in
 * `STYLE_CONFIG.GRID_ITEM`, a different object.
 */
const { FORM_LABEL, GRID_ITEM } = STYLE_CONFIG.TYPOGRAPHY

/** An amount or a purpose has a `usage`, a frequency has a `type`, a term has a `day`. */
export type DisplayField = 'usage' | 'type' | 'day'
/**
 * All texts are optional, so a tile stays blank if its item lacks the one that `displayField`
 * names.
 */
export type SelectionItem = { id?: string | number } & Partial<Record<DisplayField, string>>

interface SectionProps {
  title: string
  containerStyle?: StyleProp<ViewStyle>
}

export const FormSection = ({ title, containerStyle, children }: SectionProps & { children: ReactNode }) => (
  <Card padding="spacingNull" style={[styles.section, containerStyle]}>
    <Text color="colorTextMain" style={styles.title}>
      {title}
    </Text>
    {children}
  </Card>
)

interface GridProps {
  items: SelectionItem[]
  /** -1 is none. */
  selectedIndex: number
  /**
   * Gets the position in `items`, not the item's id. Pressing the chosen tile reports it again; it
   * does not clear the choice.
   */
  onItemSelect: (index: number) => void
  displayField: DisplayField
  containerStyle?: StyleProp<ViewStyle>
}

export function SelectionGrid({ items, selectedIndex, onItemSelect, displayField, containerStyle }: GridProps) {
  const { colors } = useTheme()
  // Only the `day` texts use the number font. Both helpers take the same scaled size.
  const font = (displayField === 'day' ? numberFont : mediumFont)(px(GRID_ITEM.FONT_SIZE))
  // Both looks set just colours. The border width is in `styles.cell`, so a tile keeps its size
  // when it is chosen.
  const chosen = { backgroundColor: colors.colorPrimarySecondary, borderColor: colors.colorPrimary }
  const idle = { backgroundColor: colors.colorBackgroundWhite, borderColor: colors.colorTextDisable }
  return (
    <Box style={[styles.grid, containerStyle]}>
      {items.map((item, index) => (
        <Pressable
          key={`selection-item-${item.id ?? index}`}
          accessibilityRole="radio"
          aria-checked={index === selectedIndex}
          onPress={() => onItemSelect(index)}
          style={[styles.cell, index === selectedIndex ? chosen : idle]}
        >
          <Text color={index === selectedIndex ? 'colorPrimary' : 'colorTextMain'} style={[font, styles.cellText]}>
            {item[displayField]}
          </Text>
        </Pressable>
      ))}
    </Box>
  )
}

/**
 * Needs both `show` and an index of exactly -1, so the hint goes away on a choice even if the
 * parent leaves `show` on.
 */
export function ErrorHint({
  show,
  selectedIndex,
  message = PAGE_CONFIG.ERROR_MESSAGES.REQUIRED_FIELD,
}: {
  show?: boolean
  selectedIndex: number
  message?: string
}) {
  if (!show || selectedIndex !== -1) return null
  return <ErrorText style={styles.hint}>{message}</ErrorText>
}

/** Tiles with one choice, and a hint while nothing is selected. */
export function SelectionSection({
  title,
  containerStyle,
  showError,
  ...grid
}: SectionProps & GridProps & { showError?: boolean }) {
  // `containerStyle` is taken out of the props before the rest goes to the grid, so it styles the
  // card and not the tiles.
  return (
    <FormSection title={title} containerStyle={containerStyle}>
      <SelectionGrid {...grid} />
      <ErrorHint show={showError} selectedIndex={grid.selectedIndex} />
    </FormSection>
  )
}

/**
 * Two tiles of 48% fill a row and leave 4% between them, so a third one wraps. The tiles' top
 * margin separates the rows, and also the first row from the title.
 */
const styles = StyleSheet.create({
  section: { marginTop: px(12), padding: px(16) },
  title: { fontSize: px(FORM_LABEL.FONT_SIZE), lineHeight: px(FORM_LABEL.LINE_HEIGHT) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  cell: {
    width: '48%',
    minHeight: px(STYLE_CONFIG.GRID_ITEM.HEIGHT),
    marginTop: px(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: px(8),
  },
  cellText: { lineHeight: px(GRID_ITEM.LINE_HEIGHT), textAlign: 'center' },
  hint: { lineHeight: px(20) },
})
