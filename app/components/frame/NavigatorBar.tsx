import RNBridge, { type Navigation } from 'app/bridge'
import { adjustRatio, fontRatio, mediumFont } from 'app/utils'
import { Flex, IconFont, palette, Text, useStatusBarHeight } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export type NavigatorBarProps = {
  title?: string
  /** The back arrow leaves its screen. */
  navigation?: Navigation
  /** Called instead by the back arrow. */
  onBack?: () => void
  /** The colour of the text and icons, not of the page: "light" is for dark and coloured pages. */
  theme?: string
  /** Each replaces its part of the bar; `false` leaves it out. */
  headerLeft?: ReactNode
  headerCenter?: ReactNode
  headerRight?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The header of a screen that is drawn under the status bar. */
export function NavigatorBar({
  title,
  navigation,
  onBack,
  theme,
  headerLeft,
  headerCenter,
  headerRight,
  style,
}: NavigatorBarProps) {
  const marginTop = useStatusBarHeight()
  const ink = theme === 'light' ? '#FFFFFF' : palette.navy
  return (
    <View style={[{ margin: 0, backgroundColor: 'transparent' }, style]}>
      <Flex
        style={{
          marginTop,
          marginHorizontal: adjustRatio(16),
          paddingTop: adjustRatio(16),
          paddingBottom: adjustRatio(12),
        }}
      >
        {headerLeft ?? (
          <IconFont
            name="arrowLeft"
            size={adjustRatio(24)}
            color={ink}
            accessibilityLabel="Back"
            onPress={onBack ?? (() => navigation && RNBridge.pop(navigation))}
          />
        )}
        {headerCenter ?? (
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            style={{
              flex: 1,
              marginHorizontal: adjustRatio(8),
              lineHeight: adjustRatio(28),
              ...mediumFont(fontRatio(18), ink),
            }}
          >
            {title}
          </Text>
        )}
        {headerRight}
      </Flex>
    </View>
  )
}
