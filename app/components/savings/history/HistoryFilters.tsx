/*
 * Puts a row of filter buttons above a list and drops the options of the tapped one over that
 * list. Which button is open is kept here, but the chosen keys belong to the parent: a pick goes
 * out through `onChoose` and comes back as `chosen`. The list stays mounted under the open
 * options.
 */
import { Box, Flex, IconFont, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native'
import { Beneath } from '../../frame/BottomSheet'

export interface HistoryFilter {
  /** Shown before "All", if "All" alone would be unclear. */
  subject?: string
  /** The button's text while no filter is set; by default the first option's label. */
  title?: string
  /** The first one means "no filter". */
  options: { label: string; key: string }[]
  /** The key that was chosen; one that no option has marks none. */
  chosen?: string
  /**
   * Called for the first option too, and again for an option that is already chosen.
   */
  onChoose: (key: string) => void
}

/** Buttons side by side above a list. Each drops its options over the list, which is the child. */
export function HistoryFilters({ filters, children }: { filters: HistoryFilter[]; children: ReactNode }) {
  const { colors } = useTheme()
  // The position is kept rather than the filter itself, so the open options and their tick follow
  // the current props.
  const [openAt, setOpenAt] = useState<number>()
  // Compared with undefined, because 0 is the first button.
  const open = openAt === undefined ? undefined : filters[openAt]
  const close = () => setOpenAt(undefined)

  return (
    <Box flex={1}>
      <Flex backgroundColor="colorBackgroundWhite" borderBottomWidth={ONE_PIXEL} borderColor="colorSeparateLine">
        {filters.map(({ subject, title, options: [all, ...others], chosen }, index) => {
          // The first option is left out of the search, so choosing it looks the same as no
          // choice. With the options All '0' and Successful '2', '2' gives a coloured
          // "Successful", while '0' or undefined gives the plain title.
          const narrowing = others.find(({ key }) => key === chosen)
          const color = narrowing ? colors.colorPrimary : colors.colorTextNormal
          // While options are open, a tap on any button closes them, so changing to another filter
          // takes two taps. The key is the label of the second option, as the first is often "All"
          // in several filters; that second label must differ between filters.
          return (
            <TouchableOpacity
              key={others[0]?.label}
              accessibilityRole="button"
              accessibilityState={{ expanded: openAt === index }}
              onPress={() => setOpenAt(open ? undefined : index)}
              style={styles.button}
            >
              {!!subject && !narrowing && (
                <Text variant="fontT3" color="colorTextAssist">
                  {subject}
                </Text>
              )}
              <Text variant="fontT3" numberOfLines={1} flexShrink={1} style={{ color }}>
                {narrowing?.label ?? title ?? all?.label}
              </Text>
              <IconFont name={openAt === index ? 'up' : 'down'} size={px(14)} color={color} />
            </TouchableOpacity>
          )
        })}
      </Flex>
      <Box flex={1}>
        <Beneath isCovered={!!open}>{children}</Beneath>
        {open && (
          <Box accessibilityViewIsModal style={StyleSheet.absoluteFill}>
            <Box backgroundColor="colorBackgroundWhite" paddingHorizontal="spacingX8">
              {open.options.map(({ label, key }, index) => (
                <TouchableOpacity
                  key={label}
                  accessibilityRole="menuitem"
                  accessibilityState={{ selected: key === open.chosen }}
                  onPress={() => {
                    // Nothing is ticked before the first pick, since `chosen` is then undefined
                    // and matches no key.
                    open.onChoose(key)
                    close()
                  }}
                  style={[
                    styles.option,
                    index > 0 && { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine },
                  ]}
                >
                  <Text variant="fontT3" color="colorTextMain" flex={1}>
                    {label}
                  </Text>
                  {key === open.chosen && <IconFont name="confirm" size={px(18)} color={colors.colorPrimary} />}
                </TouchableOpacity>
              ))}
            </Box>
            <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={close} style={styles.veil} />
          </Box>
        )}
      </Box>
    </Box>
  )
}

/**
 * `veil` fills what the options leave free of the list's area, and a tap on it closes them without
 * a choice. The filter buttons lie outside that area and stay within reach.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: px(44),
    paddingHorizontal: px(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(4),
  },
  option: { height: px(48), flexDirection: 'row', alignItems: 'center' },
  veil: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
})
