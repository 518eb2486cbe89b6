import { useIsFocused } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { toastFailure, useLoad } from 'app/request'
import { useOnRefocus } from 'app/utils'
import { PageContainer, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { setTargetConfig } from '../config'
import { getCustomerInfoHome } from '../service'
import { TargetSavingsHome } from './TargetSavingsHome'
import { TargetSavingsNewUser } from './TargetSavingsNewUser'

interface Props {
  navigation: Navigation
  /** `useLoading`: the host shows a loading dialog of its own, which this screen ends. */
  route: { params?: { useLoading?: boolean } }
}

/** The entry of target savings: a newcomer's page, or the home of one who saves. */
export default function TargetSaving({ navigation, route }: Props) {
  const { barStyle } = useTheme()
  const isFocused = useIsFocused()
  const entry = useLoad(getCustomerInfoHome, {
    onData: ({ data, respMsg }) => {
      if (data) setTargetConfig(data).catch(() => {})
      RNBridge.showShortToast(data ? undefined : respMsg || 'System Error, please try again.')
    },
    onFailure: error => toastFailure(error),
  })
  const isBehindHost = useOpeningLoader(route.params, entry.isLoading)
  // Whoever comes back may have created or joined a first target.
  useOnRefocus(() =>
    getCustomerInfoHome().then(
      reply => reply.data && entry.setData(reply),
      () => {},
    ),
  )

  const data = entry.data?.data ?? {}
  const isNewUser = entry.hasFailed || !!data.isNewCustomer
  const Page = isNewUser ? TargetSavingsNewUser : TargetSavingsHome

  useEffect(() => {
    if (isFocused) RNBridge.setIOSStatusBarStyle(false, true)
  }, [isFocused, isNewUser])

  return (
    <PageContainer
      iosBottomSafeArea={false}
      loading={entry.isLoading && !isBehindHost}
      statusBar={{
        barStyle,
        backgroundColor: 'rgba(0,0,0,0)',
        translucent: true,
      }}
    >
      {!entry.isLoading && <Page navigation={navigation} data={data} />}
    </PageContainer>
  )
}
