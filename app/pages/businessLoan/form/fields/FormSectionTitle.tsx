/*
 * Draws a section heading from a title or children, with sizes scaled from design units and the
 * font weight set to suit the platform.
 */
import { getPlatformFontStyle } from 'app/utils'
import { px, Text, type TextProps } from 'design-kit'
import type { TextStyle } from 'react-native'

export interface FormSectionTitleProps
  extends Pick<
    TextProps,
    | 'children'
    | 'color'
    | 'textAlign'
    | 'marginTop'
    | 'marginBottom'
    | 'marginLeft'
    | 'marginRight'
    | 'style'
    | 'testID'
  > {
  /**
   * Shown only when children is null or undefined.
   */
  title?: string
  /** In design units, as the line height. */
  fontSize?: number
  fontWeight?: TextStyle['fontWeight']
  lineHeight?: number
}

export function FormSectionTitle({
  title,
  children,
  fontSize = 16,
  fontWeight = '500',
  color = 'colorTextMain',
  textAlign = 'left',
  lineHeight,
  style,
  ...rest
}: FormSectionTitleProps) {
  // A lineHeight that is absent or 0 stays undefined, leaving the height to the text component.
  const font = {
    fontSize: px(fontSize),
    ...getPlatformFontStyle(fontWeight),
    lineHeight: lineHeight ? px(lineHeight) : undefined,
  }
  // The caller's style comes after font in the list, so it wins where both set the same property.
  return (
    <Text {...rest} color={color} textAlign={textAlign} style={[font, style]}>
      {children ?? title}
    </Text>
  )
}
