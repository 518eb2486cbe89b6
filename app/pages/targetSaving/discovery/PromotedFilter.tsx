/*
 * Draws category chips for a filter and reports a tapped category through `callBack`. Folded, it
 * shows the chosen category first and fills the rest of one row in list order; unfolded, it shows
 * the whole list in its given order. A tap marks the chip, folds the list and then informs the
 * parent, while the arrow below only folds and unfolds.
 */
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import Flame from 'lucide-react-native/icons/flame'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import type { CategoryFilter } from '../types'

/**
 * Goes together with the cell width of 33.33% in the styles: a different count needs a different
 * width, or the folded list no longer fills exactly one row.
 */
const IN_A_ROW = 3

interface PromotedFilterProps {
  data: CategoryFilter[]
  callBack: (category: CategoryFilter) => void
}

/** One row of categories, the chosen one first, which unfolds into all of them. The first looks chosen from the start. */
export function PromotedFilter({ data, callBack }: PromotedFilterProps) {
  const { colors } = useTheme()
  const [tapped, setTapped] = useState<CategoryFilter>()
  const [isExpanded, setIsExpanded] = useState(false)
  // Before a tap this is only a visual default, and `callBack` is not called for it. A parent that
  // filters therefore has to choose its own starting value.
  const chosen = tapped ?? data[0]
  // An empty list has no first category, so nothing is drawn. The return has to stay below the
  // hooks, which must run in every render.
  if (!chosen) return null
  // With A, B, C, D and C chosen, the folded row is C, A, B, and the unfolded list is A, B, C, D
  // with C marked in its place. Categories are compared by reference, not by name.
  const chips = isExpanded ? data : [chosen, ...data.filter(category => category !== chosen)].slice(0, IN_A_ROW)

  const choose = (category: CategoryFilter) => {
    setTapped(category)
    setIsExpanded(false)
    callBack(category)
  }

  return (
    <Box alignItems="center" gap="spacingX3">
      <Flex flexWrap="wrap" alignSelf="stretch" style={styles.grid}>
        {chips.map(category => {
          const isChosen = category === chosen
          return (
            <Box key={`${category.targetCategory} ${category.name}`} style={styles.cell}>
              <TouchableOpacity
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => choose(category)}
                style={[
                  styles.chip,
                  isChosen
                    ? { borderColor: colors.colorPrimary, backgroundColor: colors.colorPrimarySecondary }
                    : { borderColor: colors.colorBackgroundGray, backgroundColor: colors.colorBackgroundGray },
                ]}
              >
                {/hot/i.test(category.name ?? '') && (
                  <Flame size={px(14)} color={colors.colorError} fill={colors.colorAssist} />
                )}
                <Text
                  variant="fontT2"
                  color={isChosen ? 'colorPrimary' : 'colorTextMain'}
                  fontWeight={isChosen ? '600' : undefined}
                  numberOfLines={1}
                  flexShrink={1}
                >
                  {category.name}
                </Text>
              </TouchableOpacity>
            </Box>
          )
        })}
      </Flex>
      {data.length > IN_A_ROW && (
        <IconFont
          name={isExpanded ? 'up' : 'down'}
          size={px(16)}
          color={colors.colorTextAssist}
          accessibilityLabel={isExpanded ? 'Fewer categories' : 'All categories'}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </Box>
  )
}

/**
 * The negative margin of 6 cancels the outer padding of the cells, so the first and last chips
 * line up with the edges, while neighbours stand 12 apart.
 */
const styles = StyleSheet.create({
  grid: { marginHorizontal: -6, rowGap: 6 },
  cell: { width: '33.33%', paddingHorizontal: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(2),
    height: px(32),
    paddingHorizontal: px(4),
    borderWidth: 1,
    borderRadius: px(8),
  },
})
