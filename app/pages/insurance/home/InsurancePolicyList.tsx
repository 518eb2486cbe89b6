/*
 * Lists the user's policies page by page and opens the past ones in a popup. Both lists read
 * through the same request, the history with an extra `type`. The history is fetched when its
 * button is pressed, kept for later presses and dropped when the user comes back to the screen.
 * The loader belongs to the home: this code asks for it through `onHudCB` and sees its state in
 * `hud`.
 */
import { type Navigation, useOnComeBack } from 'app/bridge'
import { EmptyPage, PagedList } from 'app/components'
import { PageFoot } from 'app/components/savings'
import { toastFailure, usePagedRows } from 'app/request'
import { isIOS, unlessFastClick, useOneAtATime } from 'app/utils'
import { Box, deviceHeight, Popup, px } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CLICK, logClick } from '../analytics'
import { MainButton } from '../components/parts'
import { openDetail, openPolicy } from '../model'
import { openRenewal } from '../navigation'
import { getPolicyList } from '../service'
import type { Policy } from '../types'
import { PolicyCard } from './PolicyCard'

interface HistoryProps {
  data: Policy[]
  onClose: () => void
  navigation: Navigation
}

function InsurancePolicyHistoryList({ data, onClose, navigation }: HistoryProps) {
  // Wraps an action so that the popup closes first. The list stays mounted under the next screen,
  // so an open popup would still be there on return, and the history would not be cleared, since
  // that is skipped while it shows.
  const leaving = (open: () => void) => () => {
    onClose()
    open()
  }
  return (
    <ScrollView
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      style={{ height: deviceHeight * 0.6 }}
      contentContainerStyle={{ paddingHorizontal: px(16), paddingBottom: px(12) }}
    >
      {data.map((policy, index) => {
        // The index stands in as the key for a policy without an order id.
        const { orderId, insuranceName } = policy
        return (
          <PolicyCard
            isPast
            key={orderId || index}
            policy={policy}
            onPress={leaving(() => openDetail(navigation, policy))}
            onRenew={leaving(() => navigation.navigate('Renew', { orderId, insuranceName }))}
          />
        )
      })}
      {data.length === 0 && <EmptyPage containerStype={{ paddingTop: px(96) }} />}
    </ScrollView>
  )
}

const LOADING = 5

interface Props {
  navigation: Navigation
  /** The home's loader: 5 while it shows, else 0. */
  hud: number
  /**
   * Called with 5 before the history is fetched and with 0 when the request ends, whether it
   * succeeds or fails.
   */
  onHudCB?: (status: number) => void
}

export function InsurancePolicyList({ navigation, hud, onHudCB }: Props) {
  const { run } = useOneAtATime()
  const { bottom } = useSafeAreaInsets()
  const [history, setHistory] = useState<Policy[]>([])
  const [showsHistory, setShowsHistory] = useState(false)
  // An answer without a list counts as an empty page. A failed request is not caught here, so each
  // caller has to deal with it.
  const read = async (page: Parameters<typeof getPolicyList>[0]) => (await getPolicyList(page)).data?.list ?? []
  const policies = usePagedRows(async ({ pageNum, pageSize }) => ({ rows: await read({ pageNum, pageSize }) }), {
    pageSize: 20,
    end: 'shortPage',
    keepsFresh: true,
  })
  // A policy of the history may have been renewed meanwhile.
  useOnComeBack(() => showsHistory || setHistory([]))

  // A failed read skips the popup and ends in the toast, while `finally` still takes the loader
  // away. Without that, `hud` would stay at 5 and block later presses.
  const openHistory = () =>
    run(async () => {
      // The loader does not stop touches, so a press while it shows is ignored here.
      if (hud !== 0) return
      // A history that was already read opens without a request. An empty one can't be told from
      // one not yet read, so it is fetched again on each press.
      if (history.length === 0) {
        onHudCB?.(LOADING)
        await read({ pageNum: 1, pageSize: 30, type: 2 })
          .then(setHistory)
          .finally(() => onHudCB?.(0))
      }
      // Comes after the awaited read, so the popup opens with its rows or, if there are none, with
      // the empty page.
      setShowsHistory(true)
    }).catch(toastFailure)

  // The log entry is written before leaving. Past policies don't come through here: they go
  // straight to the `Renew` screen.
  function renew(policy: Policy) {
    logClick('PolicyList_Renew', policy.insuranceName, CLICK)
    openRenewal(navigation, policy)
  }

  // The foot adds the bottom inset on iOS only, and its white box extends the background under it.
  return (
    <>
      <PagedList
        list={policies}
        empty={<EmptyPage title="You have no policy yet" remark="Find your cover in the market." />}
        renderItem={({ item }) => (
          <PolicyCard
            policy={item}
            onPress={unlessFastClick(() => openPolicy(navigation, item))}
            onRenew={() => renew(item)}
          />
        )}
        contentContainerStyle={{ paddingHorizontal: px(16), paddingBottom: px(12) }}
        showsVerticalScrollIndicator={false}
      />
      <Box backgroundColor="colorBackgroundWhite" style={{ paddingBottom: isIOS() ? bottom : 0 }}>
        <PageFoot>
          <MainButton type="secondary" title="Policy History" onPress={openHistory} />
        </PageFoot>
      </Box>
      <Popup title="Policy History" visible={showsHistory} onClose={() => setShowsHistory(false)}>
        <InsurancePolicyHistoryList data={history} navigation={navigation} onClose={() => setShowsHistory(false)} />
      </Popup>
    </>
  )
}
