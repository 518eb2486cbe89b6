/*
 * Shows the offer's terms as gradient cards, two to a row, under a decorated heading. The card
 * width is computed, not left to flex: a guess from the screen width serves the first render, then
 * the layout event stores the real row width and the cards are drawn again. Labels and values are
 * tidied by the two exported helpers, and colours come from one of two tables with the same keys.
 */
import { mediumFont } from 'app/utils'
import { Box, Flex, LinearGradient, palette, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Image, type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { PrivilegeCell } from '../../api'
import { MeasuredGradientText } from '../../shared/components'
import { BusinessLoanPreIcon, BusinessLoanPreUI as UI } from '../../shared/landingConstants'

/**
 * A blank or missing upText falls back to the text at the same position in the constants, so the
 * order of the cells matters. Past the end of that list the result is an empty string, and the
 * card leaves the line out.
 */
export const getAssistLabel = (cell: PrivilegeCell | undefined, index: number) =>
  cell?.upText?.trim() || UI.PRIVILEGE_ASSIST_FALLBACKS[index] || ''

/**
 * Turns "  up to  5 days " into "UP TO 5 DAYS". The default stands in for undefined only.
 */
export const formatPrivilegeValue = (text = '') => text.trim().replace(/\s+/g, ' ').toUpperCase()

const LIGHT = {
  card: UI.PRIVILEGE_CARD_GRADIENT_LIGHT.COLORS,
  panel: UI.PRIVILEGE_CARD_GRADIENT_LIGHT.COLORS[1],
  label: UI.PRIVILEGE_CARD_TITLE_COLOR,
  assist: palette.grey,
  value: UI.PRIVILEGE_VALUE_GRADIENT.COLORS,
}
/**
 * The value takes a list of colours, so a flat colour is written as the same one twice.
 */
const DARK: typeof LIGHT = {
  card: UI.PRIVILEGE_CARD_GRADIENT_DARK.COLORS,
  panel: UI.PRIVILEGE_CARD_V2_INNER_BG_DARK,
  label: UI.PRIVILEGE_CARD_TITLE_COLOR_DARK,
  assist: UI.PRIVILEGE_CARD_V2_ASSIST_DARK,
  value: [UI.PRIVILEGE_CARD_V2_VALUE_DARK, UI.PRIVILEGE_CARD_V2_VALUE_DARK],
}

/**
 * Used both in the width calculation and as the column gap in the styles. The two must stay equal
 * or the pair no longer fills the row.
 */
const GAP = 8
const RIGHT = { x: 1, y: 0 }

/** The terms of the offer, two in a row. */
export function PrivilegeFeatureGrid({ sections, isDarkMode }: { sections?: PrivilegeCell[]; isDarkMode?: boolean }) {
  const { spacing } = useTheme()
  const screen = useWindowDimensions()
  const [rowWidth, setRowWidth] = useState(screen.width - 4 * spacing.spacingX8)
  // Has to come after the hooks: sections may arrive on a later render, and the hook order must
  // not change then.
  if (!sections?.length) return null

  const inks = isDarkMode ? DARK : LIGHT
  // Rounded down so that two cards and the gap never exceed the row: 301 gives 146 each, and 146 +
  // 8 + 146 = 300.
  const width = Math.floor((rowWidth - GAP) / 2)
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Ignores an empty layout and differences of up to half a point, which would only cause
    // another render. From 296, a measured 296.3 is dropped but 300 is stored.
    if (layout.width > 0 && Math.abs(layout.width - rowWidth) > 0.5) setRowWidth(layout.width)
  }
  // Keys use the position because nothing here guarantees that titles differ.
  const cards = sections.map((cell, index) => ({ ...cell, key: `priv-${index}`, assist: getAssistLabel(cell, index) }))

  return (
    <Box width="100%" onLayout={measure}>
      <Flex justifyContent="center" marginBottom="spacingX8">
        <Image source={{ uri: BusinessLoanPreIcon.LANDING_LEFT_PLANT }} style={styles.plant} />
        <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
          Exclusive Privileges
        </Text>
        <Image source={{ uri: BusinessLoanPreIcon.LANDING_RIGHT_PLANT }} style={styles.plant} />
      </Flex>
      <View style={styles.cards}>
        {cards.map(({ key, title, subTitle, assist }) => (
          <LinearGradient key={key} colors={inks.card} style={[styles.card, { width }]}>
            <View style={styles.labelArea}>
              <Text numberOfLines={2} style={[styles.label, { color: inks.label }]}>
                {title}
              </Text>
            </View>
            <View style={[styles.panel, { backgroundColor: inks.panel }]}>
              {!!assist && (
                <Text numberOfLines={1} style={[styles.assist, { color: inks.assist }]}>
                  {assist}
                </Text>
              )}
              <MeasuredGradientText
                text={formatPrivilegeValue(subTitle)}
                colors={inks.value}
                end={RIGHT}
                fontSize={20}
                lineHeight={24}
                letterSpacing={0.8}
                fontFamily="Roboto-Bold"
                fontWeight="700"
                containerStyle={styles.value}
              />
            </View>
          </LinearGradient>
        ))}
      </View>
    </Box>
  )
}

const styles = StyleSheet.create({
  plant: { width: 24, height: 24 },
  title: { ...mediumFont(14), lineHeight: 18.2, marginHorizontal: 4 },
  // A measured width may be rounded up. Without a spare point, the second card would wrap.
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, marginRight: -1 },
  card: { borderRadius: 12, marginBottom: GAP },
  labelArea: { height: 40, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6, paddingTop: 2 },
  label: { maxWidth: 116, paddingHorizontal: 8, fontSize: 12, lineHeight: 17, fontWeight: '500', textAlign: 'center' },
  panel: {
    height: 78,
    marginHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  assist: { marginBottom: 4, fontSize: 12, lineHeight: 17, letterSpacing: 0.2 },
  value: { minHeight: 29, marginTop: 2 },
})
