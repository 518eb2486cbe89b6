/*
 * Draws the icons from a single table of path data. An entry names the square that it is drawn on,
 * its default colour, and a filled area, lines or both; `SvgIcon` looks it up by name and scales
 * the square to the wanted size. The components at the end only fix the name, and entries without
 * such a component are reached through `SvgIcon` itself.
 */
import { palette } from 'design-kit'
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'

interface IconProps {
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

interface Figure {
  /** The width and height of the square that it is drawn on, and its default size. */
  box: number
  color: string
  /** Filled with the colour. */
  area?: string
  /** Drawn `weight` wide, in the colour or in `ink`. */
  lines?: string
  weight?: number
  /**
   * Not affected by the `color` of the props, so a white mark stays white when the area under it
   * is recoloured.
   */
  ink?: string
}

/**
 * A circle as path data, made of two half arcs because a single arc cannot end where it starts.
 * `ring(8, 6)` starts at the leftmost point, 2 8, runs 12 to the right and then 12 back.
 */
const ring = (centre: number, radius: number) =>
  `M${centre - radius} ${centre}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`

const INK = palette.navy

/**
 * Tiny strokes such as `v.1` become dots through the round line caps, for example the point of an
 * exclamation mark. `satisfies` checks the entries against `Figure` but keeps the exact keys, from
 * which `IconName` is derived.
 */
const FIGURES = {
  customerService: {
    box: 24,
    color: INK,
    lines:
      'M5 11a7 7 0 0 1 14 0M5 11h2v6H5a2 2 0 0 1-2-2v-2a2 2 0 0 1 2-2zm14 0h-2v6h2a2 2 0 0 0 2-2v-2a2 2 0 0 0-2-2zm0 6c0 2.5-3 3.5-6.5 3.5',
  },
  record: {
    box: 24,
    color: INK,
    lines: 'M7 3h10a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3zM8 9h8M8 14h5',
  },
  warningCircle: { box: 48, color: palette.red, lines: `${ring(24, 20)}M24 14v12M24 33v.1`, weight: 3.5 },
  warningCircleSmall: { box: 16, color: palette.orange, lines: `${ring(8, 6.2)}M8 5v3.6M8 10.8v.1`, weight: 1.2 },
  infoWarning: { box: 16, color: palette.orange, lines: `${ring(8, 6.67)}M8 5.3v3.4M8 10.6v.15`, weight: 1 },
  check: { box: 24, color: palette.green, area: 'M3.5 12.5l1.6-1.6 4.4 4.4 9.4-9.4 1.6 1.6-11 11z' },
  backArrow: { box: 20, color: palette.grey, lines: 'M7 3.5L3.5 7 7 10.5M3.5 7H12a4.5 4.5 0 0 1 0 9H7' },
  search: { box: 20, color: palette.grey, lines: `${ring(9, 6)}M13.5 13.5L17 17` },
  warningOutline: { box: 24, color: palette.orange, lines: 'M12 3.5L21.5 20h-19zM12 10v4.5M12 17.2v.1' },
  warningFill: {
    box: 16,
    color: palette.orange,
    area: 'M7.1 2a1 1 0 0 1 1.8 0l6.2 11a1 1 0 0 1-.9 1.5H1.8A1 1 0 0 1 .9 13z',
    lines: 'M8 6v3.5M8 11.9v.1',
    ink: 'white',
  },
  bulletPoint: { box: 8, color: palette.purple, area: ring(4, 4) },
  close: { box: 20, color: palette.grey, lines: 'M5.14 5.14l9.72 9.72M14.86 5.14l-9.72 9.72', weight: 1.25 },
  refresh: {
    box: 24,
    color: palette.purple,
    lines: 'M4 11a8 8 0 0 1 14.5-3.6M19 3.5V8h-4.5M20 13a8 8 0 0 1-14.5 3.6M5 20.5V16h4.5',
    weight: 1.8,
  },
  reviewIcon: { box: 24, color: palette.orange, area: ring(12, 10), lines: 'M12 7v5.5l3.5 2', weight: 2, ink: 'white' },
  errorIcon: { box: 24, color: palette.red, area: ring(12, 10), lines: 'M12 7v6M12 16.8v.1', weight: 2, ink: 'white' },
  arrowIcon: { box: 16, color: palette.grey, lines: 'M6 3.5L10.5 8 6 12.5' },
  infoCircle16: { box: 16, color: palette.purple, lines: `${ring(8, 6.5)}M8 7.5V11M8 5.1v.1`, weight: 1.2 },
} satisfies Record<string, Figure>

type IconName = keyof typeof FIGURES

/**
 * The cast is needed because `Object.keys` is typed as returning plain strings.
 */
export const iconNames = Object.keys(FIGURES) as IconName[]

export function SvgIcon({ name, size, color, style }: IconProps & { name: IconName }) {
  // The wider type lets the optional fields be read from any entry. It also admits undefined, so a
  // name that gets past the type check at run time renders nothing instead of throwing.
  const figure: Figure | undefined = FIGURES[name]
  if (!figure) return null
  const { box, area, lines, weight = 1.5, ink } = figure
  const paint = color ?? figure.color
  return (
    <Svg width={size ?? box} height={size ?? box} viewBox={`0 0 ${box} ${box}`} fill="none" style={style}>
      {area && <Path d={area} fill={paint} />}
      {lines && (
        <Path d={lines} stroke={ink ?? paint} strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round" />
      )}
    </Svg>
  )
}

/**
 * `name` comes after the spread, so a `name` among the props cannot replace the fixed one.
 */
const icon = (name: IconName) => (props: IconProps) => <SvgIcon {...props} name={name} />

/**
 * These are created once, when the module loads. Calling `icon` during a render would give a new
 * component type each time, and React would mount the icon afresh.
 */
export const CustomerServiceIcon = icon('customerService')
export const WarningCircleIcon = icon('warningCircle')
export const WarningCircleSmallIcon = icon('warningCircleSmall')
export const InfoWarningIcon = icon('infoWarning')
export const CheckIcon = icon('check')
export const BackArrowIcon = icon('backArrow')
export const SearchIcon = icon('search')
export const WarningOutlineIcon = icon('warningOutline')
export const WarningFillIcon = icon('warningFill')
export const BulletPointIcon = icon('bulletPoint')
export const CloseIcon = icon('close')
export const RefreshIcon = icon('refresh')
