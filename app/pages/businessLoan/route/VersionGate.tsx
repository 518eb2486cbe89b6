import { NavigationContext } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { Box } from 'design-kit'
import { type ReactNode, use, useEffect } from 'react'
import { compareVersions, useAppVersion } from '../shared/versions'
import { VersionCheckPage } from './VersionCheckPage'

interface Props {
  minVersion: number
  /** Asks for the update. */
  message: string
  /** The screen's own way back, for as long as the screen itself does not show. */
  onBack: () => void
  children: ReactNode
}

/** Shows the upgrade page in the place of its children on an older app. One whose version cannot be read is let through. */
export function VersionGate({ minVersion, message, onBack, children }: Props) {
  const navigation = use(NavigationContext) as Navigation | undefined
  const version = useAppVersion()
  const isHeldBack = version === undefined || (version > 0 && !compareVersions(version, minVersion))

  useEffect(() => {
    if (isHeldBack && navigation) return registerBackHandler(navigation, onBack)
  }, [isHeldBack, navigation])

  if (!isHeldBack) return children
  if (version === undefined) return <Box flex={1} backgroundColor="colorBackgroundWhite" />
  return <VersionCheckPage versionCheckResult={{ updateMessage: message }} navigation={navigation} onBack={onBack} />
}
