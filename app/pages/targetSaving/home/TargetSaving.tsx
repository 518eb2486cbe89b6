import { useIsFocused } from '@react-navigation/native'
import RNBridge, { type Navigation, useOnReturn } from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { PageContainer, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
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
    onData: ({ data }) => {
      if (data) setTargetConfig(data).catch(() => {})
      // The words of such a reply speak of success.
      else RNBridge.showShortToast('System Error, please try again.')
    },
    onFailure: error => toastFailure(error),
  })
  const isBehindHost = useOpeningLoader(route.params, entry.isLoading)
  // Whoever comes back may have created or joined a first target. What cannot be read then changes nothing.
  const [hasReturned, setHasReturned] = useState(false)
  const fresh = useLoad(() => getCustomerInfoHome().then(dataOf), { enabled: hasReturned })
  useOnReturn(navigation, () => (hasReturned ? fresh.refresh() : setHasReturned(true)))

  const data = fresh.data ?? entry.data?.data ?? {}
  const isNewUser = (entry.hasFailed && !fresh.data) || !!data.isNewCustomer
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
