import { dataOf, useLoad } from 'app/request'
import { Modal } from 'design-kit'
import type { DialogTexts } from '../model'
import {
  type BusinessCode,
  queryNightAndBulkSettings,
  querySecurityItemPage,
  updateWalletSwitch,
  type WalletSwitchChange,
} from '../service'
import { FACE_SCENE } from './constants'
import { trackTransactionProtectionEvent as track } from './tracking'
import { useProtectionChange } from './useProtectionChange'

/** The question before a change: its default texts, and its analytics events. */
interface Question {
  title: string
  content: string
  cancelText: string
  okText: string
  events: Record<'view' | 'ok' | 'cancel' | 'close', string>
}

function ask({ events, ...own }: Question, { title, content, buttonName }: DialogTexts, onOk: () => void) {
  track(events.view)
  Modal.confirm({
    title: title || own.title,
    content: content || own.content,
    cancelText: buttonName?.[0] || own.cancelText,
    okText: buttonName?.[1] || own.okText,
    onCancel: () => track(events.cancel),
    onClose: () => track(events.close),
    onOk() {
      track(events.ok)
      onOk()
    },
  })
}

/**
 * Shared by the USSD lock and the location guard: the server's page of items, and the function that changes its switch.
 */
export function useWalletSwitch(businessCode: BusinessCode) {
  const page = useLoad(() => querySecurityItemPage({ businessCode }).then(dataOf), { keepsFresh: true })
  // The page does not wait for these: without them, a change uses the face check.
  const settings = useLoad(() => queryNightAndBulkSettings().then(dataOf), { keepsFresh: true })
  const reload = () => {
    void settings.reload()
    return page.reload()
  }
  const change = useProtectionChange(FACE_SCENE.WALLET_SWITCH, { doubt: page.doubt, reload })

  return {
    page,
    reload,
    loading: page.isLoading,
    ask: (question: Question, onOk: () => void) => ask(question, page.data?.popUpDTO ?? {}, onOk),
    /** Resolves with whether the change was saved. */
    submit: async (body: Pick<WalletSwitchChange, 'switchFlag' | 'configData'>, onSaved: () => void) =>
      !change.leavesToAuthenticate(settings.data?.authenJumpUrl) &&
      !!(await change.send(faceToken => updateWalletSwitch({ businessCode, faceToken, ...body }), onSaved)),
  }
}
