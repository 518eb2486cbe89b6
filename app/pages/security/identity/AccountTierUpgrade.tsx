/*
 * Runs the account tier upgrade as a small state machine inside one route. Verification leads to
 * the address form if the reply asks for an address, otherwise straight to the result; a saved
 * address also leads to the result. Each page is mounted only while it is current, so its local
 * state is lost on leaving. The verification reply is kept here because the result page needs it
 * later.
 */
import type { Navigation } from 'app/bridge'
import { useState } from 'react'
import { TierUpgradeAddress } from './components/TierUpgradeAddress'
import { TierUpgradeResult } from './components/TierUpgradeResult'
import { TierUpgradeVerify } from './components/TierUpgradeVerify'
import type { PreCheck } from './memberService'
import { readUpgradeLink } from './model'

type Props = { navigation: Navigation; route: { params?: { routerUri?: string } } }

/** Three pages in one screen; each starts afresh whenever it shows. */
export default function AccountTierUpgrade({ navigation, route }: Props) {
  const link = readUpgradeLink(route.params?.routerUri)
  const [page, setPage] = useState<'home' | 'info' | 'result'>('home')
  // Survives the address step, which neither reads nor changes it.
  const [verifyInfo, setVerifyInfo] = useState<PreCheck>({})

  const verified = (info: PreCheck) => {
    setVerifyInfo(info)
    setPage(info.needAddress ? 'info' : 'result')
  }
  const toVerify = () => setPage('home')

  if (page === 'home') return <TierUpgradeVerify link={link} onVerified={verified} />
  if (page === 'info')
    return <TierUpgradeAddress navigation={navigation} onBack={toVerify} onSaved={() => setPage('result')} />
  return <TierUpgradeResult link={link} verifyInfo={verifyInfo} onContinue={toVerify} />
}
