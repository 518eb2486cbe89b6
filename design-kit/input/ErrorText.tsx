import { useEffect } from 'react'
import { AccessibilityInfo } from 'react-native'
import { isIOS } from '../platform'
import { Text, type TextProps } from '../primitives'

/** What is wrong with a field. Screen readers say it when it appears. */
export function ErrorText({ children, ...look }: Omit<TextProps, 'children'> & { children: string }) {
  useEffect(() => {
    // Android reads out live regions by itself.
    if (isIOS()) AccessibilityInfo.announceForAccessibility(children)
  }, [children])
  return (
    <Text accessibilityLiveRegion="polite" variant="fontT2" color="colorError" {...look}>
      {children}
    </Text>
  )
}
