import { useRoute } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { useLoad } from 'app/request'
import { fromJson, nn_str, useIsOpen } from 'app/utils'
import { keepAsker } from 'app/utils/interaction/byItself'
import { useTheme } from 'design-kit'
import { queryAppMainConfig } from '../api/homeService'
import { LoanHomeProvideBy } from './LoanHomeProvideBy'

/** Apps after 6.11.0 have a configuration of their own. */
const sceneOf = (versionCode: number) => (versionCode > 61100 ? 'APP_MAIN_CONFIG_250715' : 'APP_MAIN_CONFIG_240927')

/**
 * The logo of whoever provides the loan, for the foot of a screen. It takes no room until it is known. With `isHidden`
 * it loads beside the screen's own data, and not after it.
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

  // Only the screen that the host has opened has the parameter.
  const address = params?.isDarkMode || theme === 'dark' ? logos?.logoDark : logos?.logo
  return !isHidden && <LoanHomeProvideBy logoLight={nn_str(address)} />
}
