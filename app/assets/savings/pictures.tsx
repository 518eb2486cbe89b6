/*
 * Makes round account icons out of font glyphs, and draws a jar of coins. `px` is applied in here,
 * so a caller that scales the size first would scale it twice. In the jar each stack is painted
 * from the bottom up, 7 units a coin, so that a coin overlaps the one below it.
 */
import { Box, type GlyphName, IconFont, px } from 'design-kit'
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'

/** Sizes are design units. */
type Sized = { size: number }

/**
 * Returns a component, so call it once at module level: a call during render would make a new
 * component type each time, and React would remount the icon. The radius equals the full width,
 * more than the half that a circle needs.
 */
export const accountIcon =
  (glyph: GlyphName, ground: string) =>
  ({ size }: Sized) => (
    <Box
      alignItems="center"
      justifyContent="center"
      style={{ width: px(size), height: px(size), borderRadius: px(size), backgroundColor: ground }}
    >
      <IconFont name={glyph} size={px(size * 0.58)} color="#FFFFFF" />
    </Box>
  )

/**
 * Three of these icons share one ground, so there the glyph alone tells them apart.
 */
export const SpendSaveIcon = accountIcon('AutoSave', '#6A35FF')
export const TilloraIcon = accountIcon('Grow', '#1BC286')
export const LockoraIcon = accountIcon('LockFill', '#6A35FF')
export const WisegainIcon = accountIcon('finance', '#4221A1')
export const KovaloBalanceIcon = accountIcon('Assets', '#6A35FF')

/** A jar into which coins drop, for a coloured ground. */
export const CoinJarPicture = ({ size }: Sized) => (
  <Svg width={px(size)} height={px(size)} viewBox="0 0 100 100">
    <Circle cx={50} cy={14} r={10} fill="#FFC940" />
    <Circle cx={50} cy={14} r={6} fill="none" stroke="#F59E0B" strokeWidth={2} />
    <Rect x={29} y={28} width={42} height={9} rx={4} fill="#FFFFFF" opacity={0.9} />
    <Path
      d="M32 37h36c0 7 12 9 12 22v23a14 14 0 0 1-14 14H34a14 14 0 0 1-14-14V59c0-13 12-15 12-22z"
      fill="#FFFFFF"
      opacity={0.28}
    />
    {[86, 79, 72].map(y => (
      <Ellipse key={y} cx={39} cy={y} rx={13} ry={5} fill="#FFC940" stroke="#F59E0B" strokeWidth={1.5} />
    ))}
    {[86, 79, 72, 65, 58].map(y => (
      <Ellipse key={y} cx={61} cy={y} rx={13} ry={5} fill="#FFD666" stroke="#F59E0B" strokeWidth={1.5} />
    ))}
    <Path
      d="M86 22l2 5 5 2-5 2-2 5-2-5-5-2 5-2zM12 34l1.5 3.5 3.5 1.5-3.5 1.5L12 44l-1.5-3.5L7 39l3.5-1.5z"
      fill="#FFFFFF"
      opacity={0.8}
    />
  </Svg>
)
