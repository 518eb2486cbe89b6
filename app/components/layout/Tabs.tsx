import RNBridge, { type Navigation } from 'app/bridge'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { type ComponentType, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Page } from '../frame/Page'

interface TabsProps {
  /** Told apart by their labels. */
  tabs: { label: string; component: ComponentType }[]
  navigation: Navigation
  /** The tab that shows first. */
  index?: number
}

/**
 * A whole page of documents, one to a tab, titled as the one that shows. Only that one is drawn, so it loads anew each
 * time. The page makes room for the status bar itself. For tabs within a page take the kit's `Tabs`.
 */
export function Tabs({ tabs, navigation, index = 0 }: TabsProps) {
  const { colors } = useTheme()
  const [chosen, setChosen] = useState(index)
  const shown = tabs[chosen] ?? tabs[0]
  return (
    <Page
      statusBar={{ backgroundColor: colors.colorBackgroundWhite }}
      title={shown?.label}
      onBack={() => RNBridge.pop(navigation)}
    >
      <Flex role="tablist">
        {tabs.map((tab, place) => (
          <Pressable
            key={tab.label}
            accessibilityRole="tab"
            aria-selected={tab === shown}
            onPress={() => setChosen(place)}
            style={[styles.cell, tab === shown && { borderBottomColor: colors.colorPrimary }]}
          >
            <Text
              variant="fontT3"
              textAlign="center"
              fontWeight={tab === shown ? 'bold' : 'normal'}
              color={tab === shown ? 'colorPrimary' : 'colorTextMain'}
            >
              {tab.label}
            </Text>
          </Pressable>
        ))}
      </Flex>
      <Box flex={1}>{shown && <shown.component key={shown.label} />}</Box>
    </Page>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: px(44), justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
})
