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

/** The entry of Lockora: the offer for members who have never used it, otherwise the saver's home. */
export default function LockoraHome({ navigation, route }: Props) {
  const member = useLoad(async () => !!(await isNewUser()).data, { keepsFresh: true })
  // For a new member the dialog stays until the offer has loaded, which then hides it.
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

  // The form stays mounted below this loader, so an amount that was cleared after a payment stays cleared.
  useBlockingLoader(member.isLoading && member.data !== undefined)

  if (member.data === undefined) return <SavingsPage navigation={navigation} load={nLoad ? undefined : member} />
  if (member.data) return <NewUser navigation={navigation} callBack={recheck} nLoad={nLoad} />
  return <LockoraOldUserPage navigation={navigation} />
}
