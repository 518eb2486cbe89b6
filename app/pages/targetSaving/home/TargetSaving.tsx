import { useIsFocused } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { SavingsPage } from 'app/components/savings'
import { toastFailure, useLoad } from 'app/request'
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

async function readEntry() {
  const { data } = await getCustomerInfoHome()
  // The words of such a reply speak of success.
  return data ?? Promise.reject({ respMsg: 'System Error, please try again.' })
}

/** The entry of target savings: a newcomer's page, or the home of one who saves. */
export default function TargetSaving({ navigation, route }: Props) {
  const { barStyle } = useTheme()
  const isFocused = useIsFocused()
  // The member may come back with a first target, created or joined.
  const entry = useLoad(readEntry, {
    keepsFresh: true,
    onData: data => void setTargetConfig(data).catch(() => {}),
    onFailure: error => toastFailure(error),
  })
  const isBehindHost = useOpeningLoader(route.params, entry.isLoading)
  const { data } = entry
  const isNewUser = !!data?.isNewCustomer

  useEffect(() => {
    if (isFocused) RNBridge.setIOSStatusBarStyle(false, true)
  }, [isFocused, isNewUser])

  if (!data) {
    return <SavingsPage navigation={navigation} title="Target Savings" load={isBehindHost ? undefined : entry} />
  }
  const Page = isNewUser ? TargetSavingsNewUser : TargetSavingsHome
  return (
    <PageContainer
      iosBottomSafeArea={false}
      statusBar={{
        barStyle,
        backgroundColor: 'rgba(0,0,0,0)',
        translucent: true,
      }}
    >
      <Page navigation={navigation} data={data} />
    </PageContainer>
  )
}
