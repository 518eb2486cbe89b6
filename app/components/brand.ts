import { getLoanBankAuthVersionCode, knownVersionCode, readHeaderVersionCode } from 'app/bridge/versionCode'
import { useTheme } from 'design-kit'
import { useEffect, useState } from 'react'

/** From this app version on, loan screens have the colours of the partner bank's loan brand. */
export const APP_VERSION_7_10 = 71000

export const VELTO_CASH_SECONDARY_BACKGROUND = '#EBFDFC'
export const VELTO_CASH_DISABLED_BUTTON_BACKGROUND = '#B1E5E2'

type BrandColors = Record<'colorPrimary' | 'colorVeltoCashPrimary', string>

export const getCreditPrimaryColor = (versionCode: number, colors: BrandColors) =>
  versionCode >= APP_VERSION_7_10 ? colors.colorVeltoCashPrimary : colors.colorPrimary

const filled = (color: string) => ({ backgroundColor: color, borderColor: color })

export const getCreditPrimaryButtonStyle = filled

/** Before 7.10 loan screens have the kit's own colours: the three functions below then return undefined. */
export const getCreditSecondaryButtonStyle = (isAtLeast710: boolean) =>
  isAtLeast710 ? filled(VELTO_CASH_SECONDARY_BACKGROUND) : undefined
export const getCreditDisabledButtonStyle = (isAtLeast710: boolean) =>
  isAtLeast710 ? filled(VELTO_CASH_DISABLED_BUTTON_BACKGROUND) : undefined
export const getCreditSecondaryTextStyle = (isAtLeast710: boolean, color: string) =>
  isAtLeast710 ? { color } : undefined

/** The app version as one number: 7.10.0 is 71000; 0 until it is known. */
export function useVersion(): number {
  const [versionCode, setVersionCode] = useState(knownVersionCode)
  useEffect(() => {
    void getLoanBankAuthVersionCode().then(setVersionCode)
  }, [])
  return versionCode
}

/** The colours and button styles of loan screens. */
export function useVeltoCashPrimaryColor() {
  const { colors } = useTheme()
  const versionCode = useVersion() || readHeaderVersionCode()
  const isAppV710OrAbove = versionCode >= APP_VERSION_7_10
  const primaryColor = getCreditPrimaryColor(versionCode, colors)
  return {
    versionCode,
    isAppV710OrAbove,
    primaryColor,
    loadingPrimaryColor: primaryColor,
    primaryButtonStyle: getCreditPrimaryButtonStyle(primaryColor),
    secondaryButtonStyle: getCreditSecondaryButtonStyle(isAppV710OrAbove),
    disabledButtonStyle: getCreditDisabledButtonStyle(isAppV710OrAbove),
    secondaryTextStyle: getCreditSecondaryTextStyle(isAppV710OrAbove, primaryColor),
  }
}
