/*
 * Draws two filter tabs and, below them, the children, over which the panel of one tab can open.
 * The choice belongs to the parent: picking an option closes the panel and reports a complete new
 * choice through onChange. Only the open panel is kept as state here. Options are recognised by
 * object identity, so the choice has to hold the very objects listed in the constants.
 */
import { Beneath } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, TouchableOpacity } from 'react-native'
import { CATEGORIES, type FilterOption, FLOW_TYPES } from '../constants'

/**
 * Both parts are always set; "no filter" is an option whose value is 0, not undefined.
 */
export type Choice = { flow: FilterOption; category: FilterOption }

type Props = { choice: Choice; onChange: (choice: Choice) => void; children: ReactNode }

/** The two filters above the statement. An open panel covers the children. */
export function Filters({ choice, onChange, children }: Props) {
  const { colors } = useTheme()
  // Holds the name of the open tab, or undefined when both are closed. One value for both tabs
  // means that two panels cannot be open together.
  const [panel, setPanel] = useState<keyof Choice>()
  const { flow, category } = choice
  // An unset category reads "Category" instead of its own key, "All Categories". The flow tab
  // shows its key in either case, so unset it reads "All Records".
  const tabs = [
    { name: 'flow', title: flow.key, icon: 'down' },
    { name: 'category', title: category.value ? category.key : 'Category', icon: 'filter' },
  ] as const

  // Merges the change into the current choice, so picking "Earned" keeps a category such as
  // "Airtime".
  function choose(change: Partial<Choice>) {
    setPanel(undefined)
    onChange({ ...choice, ...change })
  }

  // The tick compares objects, not values: a copy of an option with the same value would not be
  // marked as selected.
  const flowList = FLOW_TYPES.map(option => (
    <TouchableOpacity
      key={option.value}
      accessibilityRole="button"
      accessibilityState={{ selected: option === flow }}
      onPress={() => choose({ flow: option })}
      style={styles.flow}
    >
      <Text variant="fontT3" color="colorTextMain">
        {option.key}
      </Text>
      {option === flow && <IconFont name="confirm" size={px(18)} color={colors.colorPrimary} />}
    </TouchableOpacity>
  ))

  const categoryGroups = CATEGORIES.map(({ title, data }) => (
    <Box key={title} paddingVertical="spacingX4" gap="spacingX4">
      <Text variant="fontT3" fontWeight="700" color="colorTextMain">
        {title}
      </Text>
      <Flex flexWrap="wrap" gap="spacingX4">
        {data.map(option => (
          <TouchableOpacity
            key={option.value}
            accessibilityRole="button"
            accessibilityState={{ selected: option === category }}
            onPress={() => choose({ category: option })}
          >
            <Text
              variant="fontT2"
              color={option === category ? 'colorTextWhite' : 'colorTextMain'}
              backgroundColor={option === category ? 'colorPrimary' : 'colorBackgroundGray'}
              style={styles.chip}
            >
              {option.key}
            </Text>
          </TouchableOpacity>
        ))}
      </Flex>
    </Box>
  ))

  // The tabs lie outside the covered area, so they still work while a panel is open: tapping the
  // same tab closes it, tapping the other switches panels. Inside the mask, the close area comes
  // before the scroll view and so lies under it; taps on the panel reach the options, and taps
  // beside it close the panel.
  return (
    <Box flex={1}>
      <Flex>
        {tabs.map(({ name, title, icon }) => {
          // A value of 0 filters nothing and is falsy, so the tab takes the primary colour only
          // while its filter is in effect.
          const ink = choice[name].value ? 'colorPrimary' : 'colorTextAssist'
          return (
            <TouchableOpacity
              key={name}
              accessibilityRole="button"
              accessibilityState={{ expanded: panel === name }}
              onPress={() => setPanel(panel === name ? undefined : name)}
              style={styles.tab}
            >
              <Text variant="fontT3" color={ink}>
                {title}
              </Text>
              <IconFont name={icon} size={px(14)} color={colors[ink]} />
            </TouchableOpacity>
          )
        })}
      </Flex>
      <Box flex={1}>
        <Beneath isCovered={!!panel}>{children}</Beneath>
        {panel && (
          <Box accessibilityViewIsModal backgroundColor="colorMask" style={StyleSheet.absoluteFill}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Close"
              onPress={() => setPanel(undefined)}
              style={StyleSheet.absoluteFill}
            />
            <ScrollView style={[styles.panel, { backgroundColor: colors.colorBackgroundWhite }]}>
              <Box paddingHorizontal="spacingX8" paddingBottom="spacingX4">
                {panel === 'flow' ? flowList : categoryGroups}
              </Box>
            </ScrollView>
          </Box>
        )}
      </Box>
    </Box>
  )
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the panel as high as its options, leaving the
 * mask below free to tap. The chip needs overflow hidden because iOS otherwise does not clip a
 * text's background to its rounded corners.
 */
const styles = AdaptStyleSheet.create({
  tab: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: px(4) },
  panel: { flexGrow: 0, borderBottomLeftRadius: px(16), borderBottomRightRadius: px(16) },
  flow: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chip: { paddingHorizontal: 14, paddingVertical: 9, borderRadius: px(8), overflow: 'hidden' },
})
