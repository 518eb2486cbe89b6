/*
 * Lays out cells in rows that wrap after `columns` places. A cell with a title becomes a button
 * holding the title and, if given, a figure; one without a title stays blank but keeps its place.
 * The caller supplies the colours and the press handler of each cell, and the grid holds no state.
 */
import { type ColorToken, px, Text, useTheme } from 'design-kit'
import { View } from 'react-native'
import { VXButton, VXStyleSheet } from '../vx'

export interface PeriodCell {
  /**
   * Leave it out or empty to pad a row, for example before the first day of a month.
   */
  title?: string
  /** The figure under the title; a cell without one centres its title. */
  text?: string
  /**
   * In design units, 10 when missing; it goes through `px`.
   */
  textSize?: number
  /**
   * Fills the cell; without it the button gets no background from here.
   */
  ground?: ColorToken
  /**
   * Colours the figure alone, not the title.
   */
  ink?: ColorToken
  /** Its title is then white. */
  isSelected?: boolean
  /**
   * Without it the button is disabled.
   */
  onPress?: () => void
}

interface PeriodGridProps {
  cells: PeriodCell[]
  /**
   * Each width is rounded down to two decimals so that a full row fits: 7 columns give 14.28%
   * each, 99.96% together. Rounded up, the last cell would wrap.
   */
  columns: number
  /** Lower cells with bolder titles. */
  isDays?: boolean
}

/** Days, months or years as cells, each with its figure. */
export function PeriodGrid({ cells, columns, isDays }: PeriodGridProps) {
  const { colors } = useTheme()
  return (
    <View style={styles.grid}>
      {cells.map(({ title, text, textSize = 10, ground, ink, isSelected, onPress }, index) => (
        <View key={index} style={[styles.place, { width: `${Math.floor(10_000 / columns) / 100}%` }]}>
          {!!title && (
            <VXButton
              disabled={!onPress}
              hitExpand={0}
              pressedAlpha={0.8}
              onAction={onPress}
              style={[styles.cell, { height: px(isDays ? 44 : 56) }, ground && { backgroundColor: colors[ground] }]}
            >
              <Text
                adjustsFontSizeToFit
                variant={isDays ? 'fontT2_M' : 'fontT2'}
                color={isSelected ? 'colorTextWhite' : 'colorTextMain'}
                numberOfLines={1}
              >
                {title}
              </Text>
              {text !== undefined && (
                <Text
                  adjustsFontSizeToFit
                  color={ink ?? 'colorTextMain'}
                  fontSize={px(textSize)}
                  numberOfLines={1}
                  style={styles.text}
                >
                  {text}
                </Text>
              )}
            </VXButton>
          )}
        </View>
      ))}
    </View>
  )
}

const styles = VXStyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 6 },
  place: { padding: 1 },
  cell: { borderRadius: 8, alignItems: 'center' },
  text: { lineHeight: 13, marginTop: 2 },
})
