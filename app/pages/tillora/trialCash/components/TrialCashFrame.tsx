/*
 * Puts a page's content into a purple frame: a light status bar, a title bar with a link to the
 * rules, and a scroll view. The children are drawn over a gradient that lies at the top of the
 * scrolled content and moves with it. The `ref` goes to the scroll view itself, so a page can
 * scroll to one of its parts.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { NavigatorBar } from 'app/components'
import { SavingsStatusBar } from 'app/components/savings'
import { unlessFastClick } from 'app/utils'
import { Box, type ColorToken, LinearGradient, palette, px, Text, useTheme } from 'design-kit'
import type { ReactNode, Ref } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * The colour is a parameter because the link has no background of its own.
 */
export const RulesLink = ({ color }: { color: ColorToken }) => (
  <TouchableOpacity
    accessibilityRole="link"
    hitSlop={14}
    onPress={unlessFastClick(() => pageToWebView('/h5/tillora/trial-rule'))}
  >
    <Text variant="fontT3" color={color}>
      Rules
    </Text>
  </TouchableOpacity>
)

/** The purple page of a member's trial cash. */
export function TrialCashFrame({ ref, children }: { ref?: Ref<ScrollViewInstance>; children: ReactNode }) {
  const navigation = useNavigation<Navigation>()
  const { colors } = useTheme()
  // Padding inside the scrolled content lets it pass under the bottom inset, yet its end can still
  // be scrolled clear.
  const { bottom } = useSafeAreaInsets()
  return (
    <Box flex={1} backgroundColor="colorBackgroundWhite">
      <SavingsStatusBar isLight />
      <NavigatorBar
        navigation={navigation}
        title="Tillora Trial Cash"
        theme="light"
        headerRight={<RulesLink color="iconWhite" />}
        style={{ backgroundColor: palette.purple }}
      />
      <ScrollView ref={ref} contentContainerStyle={{ paddingBottom: bottom }}>
        <LinearGradient colors={[palette.purple, '#9673FF', colors.colorBackgroundWhite]} style={styles.sky} />
        {children}
      </ScrollView>
    </Box>
  )
}

/**
 * Absolute, so the gradient takes no room above the children.
 */
const styles = StyleSheet.create({ sky: { position: 'absolute', top: 0, left: 0, right: 0, height: px(420) } })
