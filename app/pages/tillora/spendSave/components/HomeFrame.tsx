/*
 * Lays out a Spend & Save page: a coloured bar, a scrolling column of cards ending in the licence
 * line, and an optional foot that stays in place below it. The bottom inset of the screen goes to
 * exactly one of the two, the foot if there is one and the scrolled content otherwise. The bar
 * carries a menu with help, customer service and interest settings unless the page turns it off.
 */
import type { Navigation } from 'app/bridge'
import { pageToOrderCS, pageToWebView } from 'app/bridge/links'
import { NavigatorBar } from 'app/components'
import { License, MoreMenu, MoreMenuRows, SavingsStatusBar } from 'app/components/savings'
import { Box, KeyboardArea, LinearGradient, palette, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * Handed to `MoreMenu` as a component and not as an element, so the menu renders it and has to
 * supply `onClose`.
 */
export const SSMoreDialog = ({ onClose }: { onClose: () => void }) => (
  <MoreMenuRows
    onClose={onClose}
    rows={[
      { text: 'FAQ', icon: 'questionCircle', onPress: () => pageToWebView('/h5/faq/faqList?id=106') },
      { text: 'Customer Service', icon: 'service', onPress: () => pageToOrderCS('spendsave') },
      { text: 'Interest Setting', icon: 'InterestSet', onPress: () => pageToWebView('/tillora/interest-setting') },
    ]}
  />
)

/**
 * Shared by the bar and the top of the gradient. The two must match, or an edge would show where
 * they meet.
 */
const BRAND = palette.purple

interface HomeFrameProps {
  navigation: Navigation
  title?: string
  hasMenu?: boolean
  /** Fixed below the content, for the main button. */
  foot?: ReactNode
  children: ReactNode
}

/** Scrolling cards below a bar in the brand's colour, which fades out behind the first card. */
export function HomeFrame({ navigation, title = 'Spend & Save', hasMenu = true, foot, children }: HomeFrameProps) {
  const { colors } = useTheme()
  // With an inset of 34, a foot gets 34 plus its own `px(12)`; without a foot the scrolled content
  // gets the 34, so that its end is not covered.
  const { bottom } = useSafeAreaInsets()
  // `keyboardShouldPersistTaps` lets a button in the content react to the first tap while the
  // keyboard is open, where the default would use that tap to close the keyboard.
  return (
    <KeyboardArea style={{ backgroundColor: colors.colorBackgroundGray }}>
      <SavingsStatusBar isLight />
      <NavigatorBar
        navigation={navigation}
        title={title}
        theme="light"
        style={{ backgroundColor: BRAND }}
        headerRight={hasMenu && <MoreMenu color={colors.iconWhite} Content={SSMoreDialog} />}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, !foot && { paddingBottom: bottom }]}
      >
        <LinearGradient
          colors={[BRAND, BRAND, colors.colorBackgroundGray]}
          locations={[0, 0.45, 1]}
          style={styles.glow}
        />
        {children}
        <License style={{ marginTop: 'auto' }} />
      </ScrollView>
      {foot && (
        <Box
          backgroundColor="colorBackgroundWhite"
          gap="spacingX5"
          paddingHorizontal="spacingX8"
          paddingTop="spacingX6"
          style={{ paddingBottom: bottom + px(12) }}
        >
          {foot}
        </Box>
      )}
    </KeyboardArea>
  )
}

/**
 * `flexGrow` stretches short content to the full height, which gives the licence's automatic top
 * margin room to push it to the bottom. The glow is positioned absolutely, so it takes no space
 * from the cards, and it comes before them in the tree so that they are drawn over it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: px(16) },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: px(280) },
})
