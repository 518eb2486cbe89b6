/*
 * Shows three guides to a higher limit under a strip of tabs. The state holds the selected entry
 * of the tab list itself, and that entry supplies both the label to highlight and the component to
 * draw. The route can choose the first tab, after which only presses change it.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { getScrollViewProps, useScreenWidth } from 'app/utils'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { CreditPage } from '../../creditUse/components/CreditPage'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { BusinessIdentityGuideSheet } from './BusinessIdentityGuideSheet'
import { FinancialProofBankSheet } from './FinancialProofBankSheet'
import { KovaloActivityGuideSheet } from './KovaloActivityGuideSheet'
import { useGuidePalette } from './palette'

/**
 * The order is part of the page's contract, since the route chooses a tab by index: 2 opens the
 * last one. The labels are also used as keys and must differ.
 */
const TABS = [
  { label: 'Business Identity', Sheet: BusinessIdentityGuideSheet },
  { label: 'Financial Proof', Sheet: FinancialProofBankSheet },
  { label: 'Kovalo Activity', Sheet: KovaloActivityGuideSheet },
] as const

function Tab({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress: () => void }) {
  const { colors, theme } = useTheme()
  const { textMain, textSub } = useGuidePalette()
  const width = useScreenWidth()
  // A width of 339 gives 11, 340 gives 12 and 380 gives 13.
  const fontSize = width < 340 ? 11 : width < 380 ? 12 : 13
  const [selectedInk, idleInk] = theme === 'dark' ? [textMain, textSub] : [colors.colorPrimary, textMain]
  // The 24 is the strip's padding on both sides, and 8 is kept free for each tab. On a screen 360
  // wide each label gets (360 - 24 - 24) / 3 = 104. A longer label shrinks to fit, down to 0.82 of
  // its size.
  const fit = { fontSize, lineHeight: fontSize + 5, maxWidth: Math.floor((width - 24 - 8 * TABS.length) / TABS.length) }
  // The indicator keeps its place without a colour when the tab is idle, so a label does not move
  // on selection.
  return (
    <Pressable accessibilityRole="tab" aria-selected={isSelected} onPress={onPress} style={styles.tab}>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.82}
        fontWeight={isSelected ? '600' : '400'}
        style={[fit, { color: isSelected ? selectedInk : idleInk }]}
      >
        {label}
      </Text>
      <Box style={[styles.indicator, isSelected && { backgroundColor: colors.colorPrimary }]} />
    </Pressable>
  )
}

interface Props {
  navigation: Navigation
  /** Only a number chooses the tab. */
  route: { params?: { initialTab?: unknown } }
}

function BusinessLoanCreditIncreaseGuideInner({ navigation, route }: Props) {
  const { pageBg } = useGuidePalette()
  // The strict comparison rejects the text '1', and an index out of range finds nothing: both give
  // the first tab. Later changes of the parameter have no effect, as this is only the initial
  // state.
  const [selected, setSelected] = useState(TABS.find((_, index) => index === route.params?.initialTab) ?? TABS[0])
  // The key makes a new scroll view for each tab, so a sheet starts at its top. Any state inside
  // the previous sheet is lost.
  return (
    <CreditPage title="" backgroundColor={pageBg} onBack={() => RNBridge.pop(navigation)}>
      <Flex role="tablist" style={styles.strip}>
        {TABS.map(tab => (
          <Tab key={tab.label} label={tab.label} isSelected={tab === selected} onPress={() => setSelected(tab)} />
        ))}
      </Flex>
      <ScrollView key={selected.label} {...getScrollViewProps({ contentContainerStyle: styles.sheet })}>
        <selected.Sheet />
      </ScrollView>
    </CreditPage>
  )
}

/** How a merchant gets a higher limit. */
export default function BusinessLoanCreditIncreaseGuide(props: Props) {
  return (
    <CommonConfigProvider>
      <BusinessLoanCreditIncreaseGuideInner {...props} />
    </CommonConfigProvider>
  )
}

/**
 * The strip's horizontal padding is counted in the width of the tab labels, so change both
 * together.
 */
const styles = StyleSheet.create({
  strip: { minHeight: 48, paddingHorizontal: 12 },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 10 },
  indicator: { width: 24, height: 3, marginTop: 8, borderRadius: 1.5 },
  sheet: { paddingHorizontal: px(16), paddingTop: px(4), paddingBottom: px(32) },
})
