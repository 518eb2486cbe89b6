import { useRoute } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { useLoad } from 'app/request'
import { fromJson, nn_str, useIsOpen } from 'app/utils'
import { keepAsker } from 'app/utils/interaction/byItself'
import { useTheme } from 'design-kit'
import { queryAppMainConfig } from '../api/homeService'
import { LoanHomeProvideBy } from './LoanHomeProvideBy'

/** Apps after 6.11.0 have their own configuration. */
const sceneOf = (versionCode: number) => (versionCode > 61100 ? 'APP_MAIN_CONFIG_250715' : 'APP_MAIN_CONFIG_240927')

/**
 * The logo of the loan's provider, for the foot of a screen. Takes no room until it has loaded. With `isHidden` it
 * loads while the screen's own data does, not after it.
 */
export function ProvideBy({ isHidden }: { isHidden?: boolean }) {
  const params = useRoute().params as { isDarkMode?: unknown } | undefined
  const { theme } = useTheme()
  const isOpen = useIsOpen()
  const { data: logos } = useLoad(async () => {
    const query = keepAsker(queryAppMainConfig)
    const scene = sceneOf(await RNBridge.getVersionToNumber())
    if (!isOpen.current) return
    const { data } = await query({ scenes: [scene] })
    return fromJson(data?.[scene]) as { logo?: unknown; logoDark?: unknown } | undefined
  })

  // Only a screen that the host has opened has this parameter.
  const address = params?.isDarkMode || theme === 'dark' ? logos?.logoDark : logos?.logo
  return !isHidden && <LoanHomeProvideBy logoLight={nn_str(address)} />
}
