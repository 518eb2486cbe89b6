import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { behindHostLoader, useHostLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { untilInFront } from 'app/bridge/sight'
import { useVersion } from 'app/components/brand'
import { toastFailure, useLoad } from 'app/request'
import { usePause, wait } from 'app/utils'
import { isIOS } from 'design-kit'
import { useRef } from 'react'
import { initApplyLog, loanRoute, saveContact, submit } from '../../api/applicationService'
import { queryKovaloCardRaisedQuota } from '../../api/homeService'
import type { DialogControls } from '../../components/useDialog'
import { handIn } from '../../credit/handIn'
import { ownPath } from '../../shared/links'
import { CONTACT_VERIFY, CreditLimitCenterMaterialType, TASK_SOURCE } from '../constants'
import { ContactForm } from './components/ContactForm'
import { Dialog } from './components/Dialog'
import type { Contact } from './useContactForm'

interface Params {
  /** "KOVALO_CARD", in any case: the contacts raise the card's limit, and the screen opens the application itself. */
  source?: string
  /** An application that the caller has opened. */
  applyId?: string
  /** The web path of the card's result page. */
  resultUrl?: string
  from?: string
}

/** How long a screen or a dialog takes to go, in ms. */
const LEAVES = 300

const tell = (error: unknown) => toastFailure(error, 'Unknown error', RNBridge.showLongToast)

/** Puts a web page in the place of the screen; each host wants its own order. */
async function replaceByWebPage(navigation: Navigation, path: string, versionCode: number, from?: string) {
  if (!isIOS()) {
    pageToWebView(path)
    RNBridge.pop(navigation)
  } else if (versionCode < 61800 || from === 'AmountCenter') {
    RNBridge.pop(navigation)
    // Outlasts the screen on purpose.
    if (versionCode >= 61800) await wait(LEAVES)
    pageToWebView(path)
  } else {
    pageToWebView(path)
    RNBridge.popPrevAnimation(false)
  }
}

async function openApplication(product: string) {
  const { data } = await initApplyLog({ product })
  if (!data?.applyId) throw new Error('No application was created')
  return data.applyId
}

/** Two contacts that raise the cash loan's amount, or the card's limit. */
export default function IncreaseContact({ navigation, route }: { navigation: Navigation; route: { params?: Params } }) {
  const { source, applyId: givenId, from } = route.params ?? {}
  const resultUrl = ownPath(route.params?.resultUrl)
  const isCard = source?.toUpperCase() === 'KOVALO_CARD'
  const loanProduct = isCard ? CreditLimitCenterMaterialType.KOVALO_CARD_CONTACT_VERIFY : CONTACT_VERIFY
  const versionCode = useVersion()
  const pause = usePause()
  const retain = useRef<DialogControls<{ creditQuota?: number }>>(null)

  const enabled = isCard && versionCode >= (isIOS() ? 61100 : 60900)
  const creditQuota = useLoad(() => queryKovaloCardRaisedQuota(), { enabled }).data?.data?.creditQuota ?? 0
  const log = useLoad(() => openApplication(loanProduct), { enabled, onFailure: tell })
  const ownId = log.data
  const steps = useLoad(() => loanRoute({ applySource: TASK_SOURCE, loanProduct, applyId: ownId }), {
    enabled: !!ownId,
    onFailure: tell,
  })
  useHostLoader(log.isLoading || steps.isLoading)

  const close = () => RNBridge.pop(navigation)
  const back = () => (creditQuota > 0 ? retain.current?.show({ creditQuota }) : close())
  useBackHandler(navigation, back)

  async function send(contacts: Contact[]) {
    // One that could not be opened is asked for again.
    const applyId = givenId || ownId || (isCard ? await log.reload() : undefined)
    if (isCard && !applyId) return
    await behindHostLoader(async () => {
      await saveContact({ applyId, contacts, loanProduct })
      const request = { applyId, loanProduct, phoneLockIsInstall: false, phoneLockIsActive: false }
      await handIn(applyId, () => submit(request))
    })
    await untilInFront(navigation)
    if (!navigation.isFocused()) return
    if (givenId) navigation.replace('IncreaseContactResult')
    else if (isCard && resultUrl)
      await replaceByWebPage(navigation, `${resultUrl}?applyId=${applyId}`, versionCode, from)
    else {
      RNBridge.showLongToast('Success')
      close()
    }
  }

  return (
    <ContactForm
      notice="Add contacts to increase your credit limit, please ensure that the phone number is real and be reached"
      disabled={isCard && !ownId && !log.hasFailed}
      onSubmit={send}
      onFailure={tell}
      onBack={back}
    >
      <Dialog ref={retain} onExit={() => void pause(LEAVES).then(close)} />
    </ContactForm>
  )
}
