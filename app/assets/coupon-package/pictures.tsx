/*
 * Draws a ticket once and reuses it in several places, sizes and colours: twice in a fan, and once
 * small on a disc. `Ticket` returns a bare group, so it has to stand inside an `Svg`, and its `at`
 * places it in that drawing's units.
 */
import Svg, { Circle, G, Path } from 'react-native-svg'

/**
 * 120 by 64, with a half circle of radius 8 bitten out of the middle of each short side.
 */
const TICKET =
  'M0 8a8 8 0 0 1 8-8h104a8 8 0 0 1 8 8v16a8 8 0 0 0 0 16v16a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V40a8 8 0 0 0 0-16Z'

const Ticket = ({ at, fill, ink }: { at: string; fill: string; ink: string }) => (
  <G transform={at}>
    <Path d={TICKET} fill={fill} />
    <Path d="M84 7v50" stroke={ink} strokeWidth={2} strokeDasharray="4 4" />
    <Path d="M33 45V19l20 26V19M27 29h32M27 36h32" stroke={ink} strokeWidth={4} strokeLinejoin="round" fill="none" />
  </G>
)

/** A fan of coupons. */
export const CouponsPicture = ({ width }: { width: number }) => (
  <Svg width={width} height={width * 0.75} viewBox="0 0 160 120">
    <Ticket at="translate(8 36) rotate(-16)" fill="#C9B5FF" ink="#8F66FF" />
    <Ticket at="translate(32 40) rotate(6)" fill="#FFD66B" ink="#C9761B" />
    <Circle cx={146} cy={18} r={7} fill="#FFD66B" />
    <Circle cx={12} cy={110} r={4} fill="#38D79F" />
  </Svg>
)

/**
 * At a scale of 0.2 the ticket is 24 by 12.8, so offsets of 8 and 13.6 centre it in the square of
 * 40.
 */
export const PackageIcon = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={20} fill="#6A35FF" />
    <Ticket at="translate(8 13.6) scale(0.2)" fill="#FFD66B" ink="#C9761B" />
  </Svg>
)

/** Hangs from the top of a card, under its title. */
export const titleRibbon = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 222 30"><path d="M0 0h222l-12 23a13 13 0 0 1-11 7H23a13 13 0 0 1-11-7Z" fill="#8F66FF"/></svg>`
