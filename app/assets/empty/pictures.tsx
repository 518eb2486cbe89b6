import type { ReactNode } from 'react'
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'

type PictureProps = { size: number }

const DISC = '#F0ECFC'
const SHADE = '#D6C9FF'
const BRAND = '#6A35FF'

/** All placeholders share a soft disc, an object on it and a mark that tells what is the matter. */
function Picture({ size, children, mark }: PictureProps & { children: ReactNode; mark: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120" fill="none">
      <Circle cx={60} cy={60} r={50} fill={DISC} />
      <Circle cx={15} cy={34} r={4} fill={SHADE} />
      <Circle cx={107} cy={26} r={3} fill={SHADE} />
      {children}
      <Circle cx={86} cy={84} r={17} fill={DISC} />
      <Circle cx={86} cy={84} r={14} fill={BRAND} />
      <Path d={mark} stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  )
}

/** Nothing to show: an empty sheet. */
export const NoDataPicture = ({ size }: PictureProps) => (
  <Picture size={size} mark="M80 84h12">
    <Rect x={42} y={24} width={46} height={62} rx={6} fill={SHADE} />
    <Path d="M40 30h30l12 12v44a6 6 0 0 1-6 6H40a6 6 0 0 1-6-6V36a6 6 0 0 1 6-6Z" fill="#FFFFFF" />
    <Path d="M70 30l12 12H74a4 4 0 0 1-4-4Z" fill={SHADE} />
    <Path d="M43 54h30M43 65h30M43 76h18" stroke={DISC} strokeWidth={5} strokeLinecap="round" />
  </Picture>
)

/** A page that this version does not know: a phone that has to refresh. */
export const NotFoundPicture = ({ size }: PictureProps) => (
  <Picture size={size} mark="M86 77v13M80 85l6 6l6-6">
    <Rect x={38} y={20} width={44} height={78} rx={8} fill={SHADE} />
    <Rect x={42} y={27} width={36} height={62} rx={3} fill="#FFFFFF" />
    <Path d="M56 93.5h8" stroke="#FFFFFF" strokeWidth={2.5} strokeLinecap="round" />
    <G stroke={BRAND} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M70 52a10.5 10.5 0 1 0 .5 5" />
      <Path d="M71 44.5v8h-8" />
    </G>
  </Picture>
)

/** The load went wrong: a cloud. */
export const LoadFailedPicture = ({ size }: PictureProps) => (
  <Picture size={size} mark="M86 76.5v8.5M86 91v.2">
    <Path d="M44 78a15 15 0 0 1-1-30a20 20 0 0 1 38-4a17 17 0 0 1 3 34Z" fill={SHADE} />
    <Path d="M38 84a15 15 0 0 1-1-30a20 20 0 0 1 38-4a17 17 0 0 1 3 34Z" fill="#FFFFFF" />
  </Picture>
)

/** No connection: waves without a sender. */
export const NoNetworkPicture = ({ size }: PictureProps) => (
  <Picture size={size} mark="M81 79l10 10M91 79l-10 10">
    <G strokeWidth={8} strokeLinecap="round">
      <Path d="M28 52a46 46 0 0 1 64 0" stroke={SHADE} />
      <Path d="M39 64a30 30 0 0 1 42 0" stroke="#FFFFFF" />
      <Path d="M50 76a15 15 0 0 1 20 0" stroke="#FFFFFF" />
    </G>
    <Circle cx={60} cy={88} r={5} fill="#FFFFFF" />
  </Picture>
)
