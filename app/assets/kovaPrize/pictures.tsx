/*
 * Holds two kinds of drawing: SVG sources as strings, built by `svg`, and one component made with
 * react-native-svg. The strings carry a size of their own, while `WinningHeaderPicture` fills
 * whatever box its parent gives it.
 */
import Svg, { Circle, Path } from 'react-native-svg'

/**
 * The size is written both as width and height and as the viewBox, so one unit is one pixel until
 * a viewer scales it. `shapes` goes in as it is and has to be valid SVG markup.
 */
const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`

/** On top of the menu. */
export const kzPopuBgTopArrow = svg(12, 7, '<path d="M0 7L4.9 1.3a1.5 1.5 0 0 1 2.2 0L12 7Z" fill="#FFFFFF"/>')

/** Joins the pale half of a fee strip to the dark one. */
export const kzItemIconBg = svg(
  11,
  28,
  '<path d="M1 0h10v28H1Z" fill="#6A35FF"/><path d="M0 0h10L5 13h3L1 28H0Z" fill="#F0ECFC"/>',
)

/**
 * The lid turns 12 degrees anticlockwise about (56, 44), close to its own middle at (54, 41), so
 * it tilts in place. The pale band is painted last, over the box.
 */
export const kzEmptyListDefault = svg(
  112,
  112,
  `<ellipse cx="56" cy="96" rx="38" ry="6" fill="#E6E6EE"/><rect x="28" y="52" width="56" height="42" rx="5" fill="#DAD0F7"/>
  <rect x="22" y="34" width="64" height="14" rx="4" fill="#C9B5FF" transform="rotate(-12 56 44)"/><path d="M51 52h10v42H51Z" fill="#F6F6FA"/>
  <path d="M90 20v10m-5-5h10M20 20v6m-3-3h6" stroke="#C9B5FF" stroke-width="2.5" stroke-linecap="round"/>`,
)

/** A cup among confetti, 274 by 110. */
export const WinningHeaderPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 274 110">
    <Path d="M108 26H92c0 20 8 28 22 30M166 26h16c0 20-8 28-22 30" fill="none" stroke="#F2A91F" strokeWidth={7} />
    <Path d="M131 72h12v24h-12Z" fill="#F2A91F" />
    <Path d="M106 14h62v30a31 33 0 0 1-62 0ZM118 92h38l8 18h-54Z" fill="#FFCF4D" />
    <Path d="M137 28l4.7 9.5l10.5 1.5l-7.6 7.4l1.8 10.5l-9.4-5l-9.4 5l1.8-10.5l-7.6-7.4l10.5-1.5Z" fill="#FFFFFF" />
    <Path d="M52 44l12 8M212 36l10-10M70 90l-12 4" stroke="#FF6B9A" strokeWidth={5} strokeLinecap="round" />
    <Path d="M70 18l4 10M208 84l14 4M238 58l8-4" stroke="#38D79F" strokeWidth={5} strokeLinecap="round" />
    <Circle cx={32} cy={74} r={4} fill="#FFCF4D" />
    <Circle cx={196} cy={12} r={4} fill="#C9B5FF" />
  </Svg>
)
