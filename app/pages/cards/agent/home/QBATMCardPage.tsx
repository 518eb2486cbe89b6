import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { onDeviceEvent } from 'app/bridge/notices'
import { ADMapping, LoadFailed, WhenRead } from 'app/components'
import { writeText } from 'app/platform/storage'
import { dataOf, dataOr, useLoad } from 'app/request'
import { formatMobileNumber, useOneAtATime } from 'app/utils'
import { Flex, Glyph, NoticeBar, px } from 'design-kit'
import { useEffect } from 'react'
import { RefreshControl } from 'react-native'
import { acceptRetrieval, tellFailure, tellSuccess } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { QBCardIssuanceProcessView, QBIssueCardBenefitView } from '../components/Benefits'
import { ServiceIcon } from '../components/ContactBD'
import { InstructionsIcon } from '../components/InstructionsIcon'
import { ISSUE_CARD_REFRESH_CODE, SERVED_BY_BD, STORAGE_KEYS } from '../constants'
import { preCardInspection, preIssuanceInspection } from '../inspections'
import { type AgentHomeInfo, CommissionWalletDTO } from '../model'
import { issueCard, queryNotice } from '../service'
import { CommissionBoxView } from './CommissionBoxView'
import { PartnerLevelChangeDialog, SellAndEarnDialog } from './dialogs'
import {
  MyCardEntryRow,
  QBCardIssuedCardBenefitView,
  QBCardRecentlyIssuedView,
  QBCardStockWaitPayView,
  QBIssueCardManagementView,
} from './sections'
import { usePrompts } from './usePrompts'

const RECENT = { cardChannelStatus: null, pageNum: 1, pageSize: 5 }

/** The agent's start screen. */
export default function QBATMCardPage({ navigation }: { navigation: Navigation }) {
  const { run } = useOneAtATime()
  const prompts = usePrompts(navigation)
  const home = useLoad(() => issueCard.agentIndexInfo({ isPop: true }).then(dataOr({})), { keepsFresh: true })
  const wallet = useLoad(() => issueCard.queryCommissionWallet({}).then(dataOf), { keepsFresh: true })
  const recent = useLoad(() => issueCard.querySellCardRecord(RECENT).then(dataOr([])), { keepsFresh: true })
  const notice = useLoad(() => queryNotice().then(dataOf))
  const homeInfo = home.data

  const load = (how: 'reload' | 'pull' | 'refresh') =>
    void Promise.all([home[how](), wallet.refresh(), recent.refresh()])

  async function answerPrompts(info: AgentHomeInfo) {
    const accepted = await prompts.raise(info)
    if (!accepted) return
    await run(() =>
      withPageLoading(() => acceptRetrieval(accepted.retrieveOrderNo)).then(() => tellSuccess('Accepted'), tellFailure),
    )
    // Also after a failure: an acceptance whose reply was lost may have been made all the same.
    load('reload')
  }

  useEffect(() => {
    if (!homeInfo) return
    void writeText(STORAGE_KEYS.bdPhone, homeInfo.bdPhone ?? '')
    answerPrompts(homeInfo).catch(tellFailure)
  }, [homeInfo])

  useEffect(() => onDeviceEvent(ISSUE_CARD_REFRESH_CODE.ISSUE_CARD, () => load('refresh')), [])
  useEffect(() => onDeviceEvent(ISSUE_CARD_REFRESH_CODE.RESTOCK_CARD, () => load('refresh')), [])

  return (
    <AgentPage
      title="Card Partner"
      loading={home.isLoading}
      refreshControl={<RefreshControl refreshing={home.isPulling} onRefresh={() => load('pull')} />}
      navRight={
        <Flex gap="spacingX8">
          <InstructionsIcon navigation={navigation} data={homeInfo} />
          <ServiceIcon isBD={homeInfo?.type === SERVED_BY_BD} bdPhone={homeInfo?.bdPhone} format={formatMobileNumber} />
        </Flex>
      }
      notice={
        !!notice.data?.content && (
          <NoticeBar
            animation
            mode="close"
            text={notice.data.content}
            duration={8000}
            height={px(32)}
            icon={<Glyph name="notification" color="colorPrimary" />}
            style={{ backgroundColor: '#FFFFFF' }}
          />
        )
      }
    >
      {home.hasFailed && <LoadFailed onRetry={() => load('reload')} />}
      {homeInfo && (
        <>
          <MyCardEntryRow
            level={homeInfo.grade}
            onClick={() => navigation.navigate('IssueCardStoreHome', { level: homeInfo.grade })}
          />
          <QBIssueCardManagementView navigation={navigation} homeInfo={homeInfo} />
          {homeInfo.agentApplyDTO && <QBCardStockWaitPayView navigation={navigation} order={homeInfo.agentApplyDTO} />}
          <WhenRead load={wallet}>
            {walletInfo => <CommissionBoxView walletInfo={{ ...new CommissionWalletDTO(), ...walletInfo }} />}
          </WhenRead>
          <QBCardIssuedCardBenefitView slotId={ADMapping.atmCard.slotId} />
          <WhenRead load={recent}>
            {list =>
              (list.length > 0 || !!homeInfo.agentCardStat?.issuedNum) && (
                <QBCardRecentlyIssuedView navigation={navigation} list={list} />
              )
            }
          </WhenRead>
          <QBIssueCardBenefitView />
          <QBCardIssuanceProcessView />
          <PartnerLevelChangeDialog
            visible={prompts.dialog === 'level'}
            data={prompts.changedLevel}
            onClose={prompts.close}
            onIssue={() => preIssuanceInspection({ navigation, homeInfo })}
            onRestore={() => preCardInspection({ navigation, homeInfo })}
          />
          <SellAndEarnDialog visible={prompts.dialog === 'campaign'} onClose={prompts.close} />
        </>
      )}
    </AgentPage>
  )
}
