import { type Navigation, receiveNotify } from 'app/bridge'
import { useBlockingLoader, useOpeningLoader } from 'app/bridge/hostLoader'
import { onShowImagePopAd } from 'app/components'
import { SavingsPage } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { isIOS, onAutoCheckKey } from 'app/utils'
import { useEffect, useState } from 'react'
import { tilloraPlusAccountInfo } from '../service'
import { TilloraPlusHomeBody } from './TilloraPlusHomeBody'
import { TilloraPlusNewUserSave } from './TilloraPlusNewUserSave'

interface Props {
  navigation: Navigation
  route: {
    params?: {
      /** "newCustomer" shows the offer to anybody, until a save was paid. */
      operateType?: string
      /** The host shows its own loading dialog, until it is told to hide it. */
      useLoading?: boolean | string
    }
  }
}

/** The entry of Wisegain: the form for a first save, or the member's holding. */
export default function TilloraPlusHome({ navigation, route: { params } }: Props) {
  const account = useLoad(() => tilloraPlusAccountInfo().then(dataOf), { keepsFresh: true })
  const hostWaits = useOpeningLoader(params, account.isLoading)
  const [hasPaid, setHasPaid] = useState(false)
  const isOffered = onAutoCheckKey('operateType', params) === 'newCustomer' && !hasPaid

  useEffect(() => {
    onShowImagePopAd(isIOS() ? '56EF1FF921D84DB5A3E9626C616074A1' : '9C7C7D8FFFF747478A280B2EFF5315B1')
    return receiveNotify('NoticeFundPurchasePayResult', () => {
      account.doubt()
      void account.refresh().then(() => setHasPaid(true))
    })
  }, [])

  // The form stays mounted below this loader, so an amount that was cleared after a payment stays cleared.
  useBlockingLoader(account.isLoading && !!account.data)

  if (!account.data) return <SavingsPage navigation={navigation} load={hostWaits ? undefined : account} />
  const page = { navigation, data: account.data }
  return isOffered || account.data.isNewCustomer ? (
    <TilloraPlusNewUserSave {...page} />
  ) : (
    <TilloraPlusHomeBody {...page} account={account} />
  )
}
