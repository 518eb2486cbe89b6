import { NavigationContext } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { Box } from 'design-kit'
import { type ReactNode, use, useEffect } from 'react'
import { compareVersions, useAppVersion } from '../shared/versions'
import { VersionCheckPage } from './VersionCheckPage'

interface Props {
  minVersion: number
  /** The text that asks for the update. */
  message: string
  /** The screen's own back action, used while the upgrade page shows. */
  onBack: () => void
  children: ReactNode
}

/** Replaces its children with the upgrade page in an older app. An app whose version cannot be read is accepted. */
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
