import RNBridge, { getMemberId } from 'app/bridge'
import { getConfigByKey, saveConfigByKey } from 'app/bridge/commands'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { Agreement, ResultPicture } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { is_obj, isToday, ok_num, useOneAtATime } from 'app/utils'
import { Modal } from 'design-kit'
import { getIsJoinRanking, joinRanking } from './service'

/** Joins or leaves. Rejects when that fails. */
export async function authorizeRanking(join: boolean) {
  await withBlockingLoader(() => joinRanking(join))
  if (!join) return
  Modal.alert({
    icon: <ResultPicture name="success" size={48} />,
    title: 'Successful',
    content:
      'You have successfully joined the Trading Leaderboard! Starting tomorrow, you can view your latest investment ranking and have the chance to make it into the top 100!',
  })
}

/** `state.data` says whether the member has joined. It is undefined while that is unknown. */
export function useJoinState(onRead?: (isJoined: boolean) => void) {
  const { run } = useOneAtATime()
  const state = useLoad(async () => (await getIsJoinRanking()).data?.joinRanking === 1, {
    keepsFresh: true,
    onData: onRead,
  })

  /** Resolves with true on success. */
  const change = (join: boolean) =>
    run(async () => {
      // If only the reply was lost, the change has been made.
      await authorizeRanking(join).finally(state.doubt)
      state.setData(join)
      return true
    }).catch(toastFailure)

  return { state, change }
}

const GUIDE_KEY = 'fund_ranking_authorize_guide'

/** Whether the consent sheet is due, once a day for each member. If it resolves with true, it counts as shown. */
export async function isGuideDue() {
  const reply = await RNBridge.nativeBridge(getConfigByKey(GUIDE_KEY)).catch(() => undefined)
  if (!reply) return false
  const shownAt = is_obj(reply.entry) ? reply.entry : {}
  const member = getMemberId()
  if (isToday(ok_num(shownAt, member), Date.now())) return false
  RNBridge.nativeBridge(saveConfigByKey(GUIDE_KEY, JSON.stringify({ ...shownAt, [member]: Date.now() }))).catch(
    () => {},
  )
  return true
}

export const ConsentFormLink = ({ color }: { color: string }) => (
  <Agreement
    link="/tillora/agreement?version=saving/Personal-Data-Consent-Form&title=Personal%20Data%20Consent%20Form"
    linkDescribe=" Personal Data Consent Form"
    style={{ color, textDecorationColor: color }}
  />
)
