/*
 * Renders up to three small texts under a result, or nothing if all of them are missing. The title
 * is plain, the subtitle goes through the rich text renderer, and the bottom text takes either way
 * depending on a flag.
 */
import { RichTextRenderer } from 'app/components'
import { Box, px, Text, useTheme } from 'design-kit'
import type { StyleProp, ViewStyle } from 'react-native'
import type { RouteDetailBottom } from '../model'

export interface NoticeProps {
  bottomSection?: RouteDetailBottom
  containerStyle?: StyleProp<ViewStyle>
}

interface Settings {
  /** If false, the bottom text shows its tags. */
  hasRichBottomText?: boolean
  /**
   * Goes into the style as given, unlike the text sizes, which pass through `px`.
   */
  paddingBottom?: number
}

/** The small print at the foot of a result. */
export function Notice({ bottomSection, containerStyle, hasRichBottomText, paddingBottom }: NoticeProps & Settings) {
  const { colors } = useTheme()
  const { title, subTitle, bottomText } = bottomSection ?? {}
  if (!title && !subTitle && !bottomText) return null

  // Shared by the plain and the rich texts, so they look alike.
  const textStyle = { fontSize: px(12), lineHeight: px(16), color: colors.colorTextAssist }
  const rich = (text: string) => (
    <RichTextRenderer htmlContent={text} textStyle={textStyle} linkStyle={{ color: colors.colorLink }} />
  )
  return (
    <Box gap="spacingX2" style={[{ paddingBottom }, containerStyle]}>
      {!!title && <Text style={textStyle}>{title}</Text>}
      {!!subTitle && rich(subTitle)}
      {!!bottomText && (hasRichBottomText ? rich(bottomText) : <Text style={textStyle}>{bottomText}</Text>)}
    </Box>
  )
}
