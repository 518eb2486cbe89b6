/*
 * Pictures and icons for the security check, coloured by the grade of a result. The components
 * that take a `status` look up its colour name in `GRADES` and resolve it through the theme, so a
 * grade keeps the same colour in the shield and in the small icon. The menu icon is separate: it
 * shows an image from an address and remembers which address failed.
 */
import { ShieldPicture } from 'app/assets/security/pictures'
import shield from 'app/assets/security/shield.json'
import { CachedImageView } from 'app/components'
import { VectorAnimation } from 'app/platform/VectorAnimation'
import { Box, IconFont, palette, px, useTheme } from 'design-kit'
import { useState } from 'react'
import type { ImageStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import type { ResultStatus } from '../../model'
import { GRADES } from '../grades'

export const squareOf = (size: number) => ({ width: px(size), height: px(size) })

export const ShieldAnimation = ({ size }: { size: number }) => (
  <VectorAnimation loop source={shield} style={squareOf(size)} />
)

/** The shield in the colour of a grade; grey without one. */
export function VerdictPicture({ status }: { status?: ResultStatus }) {
  const { colors } = useTheme()
  // A missing status must be tested before the lookup, because `GRADES` has no entry for it.
  // Without a status the shield is grey with a lock, 'pass' gives a tick, and 'warning' and
  // 'error' both give the alert mark.
  const color = colors[status ? GRADES[status].color : 'gray300']
  return <ShieldPicture size={px(150)} color={color} mark={!status ? 'lock' : status === 'pass' ? 'tick' : 'alert'} />
}

/**
 * The size is used as given, without `px`, so callers scale it themselves, as `GradeIcon` does
 * with `px(24)`.
 */
export const SecurityWarningIcon = ({ size = 21, color = palette.orange }: { size?: number; color?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 21 21">
    <Path
      fill={color}
      fillRule="evenodd"
      d="M10.5 1l8 3v6c0 5-3.3 8.3-8 10-4.7-1.7-8-5-8-10V4zM9.5 6.2a1 1 0 0 1 2 0v4.6a1 1 0 0 1-2 0zM10.5 13.2a1.2 1.2 0 1 1 0 2.4a1.2 1.2 0 0 1 0-2.4z"
    />
  </Svg>
)

/** The warning icon of a grade. A pass has none. */
export function GradeIcon({ status }: { status: ResultStatus }) {
  const { colors } = useTheme()
  // For 'pass' this returns `false`, which React renders as nothing.
  return status !== 'pass' && <SecurityWarningIcon size={px(24)} color={colors[GRADES[status].color]} />
}

/** A picture of the server, or the app's mark when it is missing or fails. */
export function MenuItemIcon({ uri, style }: { uri?: string; style: ImageStyle }) {
  const { colors } = useTheme()
  // Holds the address that failed rather than a yes or no. If the parent passes another `uri`, it
  // no longer equals this one, so the new picture gets its own attempt without a reset.
  const [failedUri, setFailedUri] = useState<string>()
  if (uri && uri !== failedUri) {
    return <CachedImageView source={{ uri }} resizeMode="contain" style={style} onError={() => setFailedUri(uri)} />
  }
  return (
    <Box alignItems="center" justifyContent="center" style={style}>
      <IconFont name="Logo" size={px(24)} color={colors.colorPrimary} />
    </Box>
  )
}
