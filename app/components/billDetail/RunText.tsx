import { type ColorToken, Text, type TextProps, useTheme } from 'design-kit'
import type { DetailColor, DetailTextRun } from './format'

/** The server's colour for the current theme. Never falls back to the other theme's, which might not be legible. */
export const inkOf = (color: DetailColor | undefined, isDark: boolean) =>
  (isDark ? color?.darkFontColor : color?.fontColor) || undefined

type RunTextProps = Omit<TextProps, 'color' | 'children'> & {
  run: DetailTextRun | undefined
  /** Used when the server sends none. */
  color: ColorToken
}

/** A text of the server, in its own colour. */
export function RunText({ run, color, style, ...rest }: RunTextProps) {
  const { colors, theme } = useTheme()
  return (
    <Text {...rest} style={[style, { color: inkOf(run?.fontColor, theme === 'dark') ?? colors[color] }]}>
      {run?.content}
    </Text>
  )
}
