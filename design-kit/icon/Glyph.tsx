import { px } from '../helpers'
import { type ColorToken, useTheme } from '../theme'
import { type GlyphName, IconFont } from './IconFont'

type GlyphProps = { name: GlyphName; size?: number; color?: ColorToken }

/** An icon that takes its size in design units, and its colour by name. */
export function Glyph({ name, size = 16, color = 'colorTextAssist' }: GlyphProps) {
  const { colors } = useTheme()
  return <IconFont name={name} size={px(size)} color={colors[color]} />
}
