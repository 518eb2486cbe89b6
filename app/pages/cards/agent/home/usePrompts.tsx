import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { pageToWebView } from 'app/bridge/links'
import { DialogTitle } from 'app/components'
import { readText, writeText } from 'app/platform/storage'
import { isDueOncePer, useOneAtATime, usePause } from 'app/utils'
import { Box, type ConfirmProps, Modal } from 'design-kit'
import { useState } from 'react'
import { CardPartnerLevel, DIALOG_CLOSES, STORAGE_KEYS, WEB_PAGES } from '../constants'
import { preIssuanceInspection, stockOf } from '../inspections'
import type { AgentHomeInfo } from '../model'

const AT_RISK = 5

/** A confirm that has not opened after this many ms never will. */
const NEVER_SHOWN = 10_000

/** Resolves with undefined if the kit is showing another confirm. */
const confirm = (props: ConfirmProps) =>
  new Promise<'ok' | 'cancel' | 'close' | undefined>(resolve => {
    const answers = { onOk: () => resolve('ok'), onCancel: () => resolve('cancel'), onClose: () => resolve('close') }
    const dropped = setTimeout(() => resolve(undefined), NEVER_SHOWN)
    Modal.confirm({ ...props, ...answers, onShow: () => clearTimeout(dropped) })
  })

function cardsToKeepLevel({ grade, gardeSaleCardNum = [], saleCardNum = 0 }: AgentHomeInfo) {
  if (grade !== CardPartnerLevel.Pro && grade !== CardPartnerLevel.Master) return 0
  return (gardeSaleCardNum[grade - CardPartnerLevel.Pro] ?? 0) - saleCardNum
}

const warnOfDowngrade = (homeInfo: AgentHomeInfo) =>
  confirm({
    content: (
      <Box>
        <DialogTitle>You're at risk of downgrade.</DialogTitle>
        <DialogTitle>
          Issue more <DialogTitle color="colorPrimary">{cardsToKeepLevel(homeInfo)}</DialogTitle> cards to keep grade.
        </DialogTitle>
      </Box>
    ),
    cancelText: 'Learn More',
    okText: 'Issue Card',
  })

/** Shows the confirms for a new home record one after another, but only while the home is on top. */
export function usePrompts(navigation: Navigation) {
  const [dialog, setDialog] = useState<'level' | 'campaign'>()
  /**
   * The record that reported the change, because later ones may not. Once it is set, the dialog does not open again.
   */
  const [changedLevel, setChangedLevel] = useState<AgentHomeInfo>()
  const { run } = useOneAtATime()
  const pause = usePause()

  /**
   * Resolves with false if a web page has opened on top of the home. The reload on return then shows the other
   * confirms.
   */
  async function askOfDowngrade(homeInfo: AgentHomeInfo) {
    const answer = await warnOfDowngrade(homeInfo)
    if (answer === 'ok') {
      // Without stock, another dialog may open.
      if (!stockOf(homeInfo)) await pause(DIALOG_CLOSES)
      preIssuanceInspection({ navigation, homeInfo })
      logClickEvent('Issue Card', 'Level_Will_Downgrade_Dialog')
    } else if (answer === 'cancel') {
      pageToWebView(WEB_PAGES.levelBenefits)
      logClickEvent('Learn More', 'Level_Will_Downgrade_Dialog')
      return false
    }
    await pause(DIALOG_CLOSES)
    return true
  }

  /** Each retrieval is asked about once on this phone, whatever the answer. */
  async function isRetrievalAccepted(retrieveOrderNo = '') {
    const key = STORAGE_KEYS.retrievalAnswered + retrieveOrderNo
    const stored = await readText(key)
    if (stored === undefined || stored === 'true' || !navigation.isFocused()) return false
    const answer = await confirm({
      title: 'Card Retrieval Request',
      content: 'You have a pending card retrieval request. Please confirm promptly.',
      okText: 'Accept',
    })
    if (answer) await writeText(key, 'true')
    return answer === 'ok'
  }

  async function raise(homeInfo: AgentHomeInfo) {
    if (!navigation.isFocused()) return
    const { copyWritingType, lastGrade, retrieveDTO, agentCardStat } = homeInfo
    const hasYetToSell = stockOf(homeInfo) > 0 && agentCardStat?.issuedNum === 0

    if (copyWritingType === AT_RISK && (await isDueOncePer('month', STORAGE_KEYS.downgradeRisk))) {
      if (!(await askOfDowngrade(homeInfo))) return
    } else if (lastGrade && !changedLevel) {
      setChangedLevel(homeInfo)
      setDialog('level')
    } else if (hasYetToSell && !retrieveDTO && !dialog && (await isDueOncePer('week', STORAGE_KEYS.sellAndEarn))) {
      setDialog('campaign')
    }
    return retrieveDTO && (await isRetrievalAccepted(retrieveDTO.retrieveOrderNo)) ? retrieveDTO : undefined
  }

  return {
    dialog,
    changedLevel: changedLevel ?? {},
    close: () => setDialog(undefined),
    /** Resolves with the retrieval that the agent has accepted, if any. */
    raise: (homeInfo: AgentHomeInfo) => run(() => raise(homeInfo)),
  }
}
