import type { Navigation } from 'app/bridge'
import { useBlockingLoader, useOpeningLoader } from 'app/bridge/hostLoader'
import { SavingsPage, subscribePayResult } from 'app/components/savings'
import { useLoad } from 'app/request'
import { useEffect } from 'react'
import { LockoraOldUserPage } from './home/LockoraOldUserPage'
import { NewUser } from './newUser/NewUser'
import { isNewUser } from './service'

interface Props {
  navigation: Navigation
  /** With `useLoading` the host shows its own loading dialog, until it is told to hide it. */
  route: { params?: { useLoading?: boolean | string } }
}

/** The way into Lockora: the offer for who has never used it, else the saver's home. */
export default function LockoraHome({ navigation, route }: Props) {
  const member = useLoad(async () => !!(await isNewUser()).data, { keepsFresh: true })
  // For a new member the dialog stays until the offer has come, which then takes it down.
  const nLoad = useOpeningLoader(route.params, member.isLoading || !!member.data)
  const recheck = () => void member.refresh()
  useEffect(
    () =>
      subscribePayResult(() => {
        member.doubt()
        recheck()
      }),
    [],
  )

  // The form stands behind it: what a payment has emptied is not filled again.
  useBlockingLoader(member.isLoading && member.data !== undefined)

  if (member.data === undefined) return <SavingsPage navigation={navigation} load={nLoad ? undefined : member} />
  if (member.data) return <NewUser navigation={navigation} callBack={recheck} nLoad={nLoad} />
  return <LockoraOldUserPage navigation={navigation} />
}
