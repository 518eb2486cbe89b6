import { useNavigation } from '@react-navigation/native'
import { StarPicture } from 'app/assets/trialCash/pictures'
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { ResultPicture } from 'app/components'
import { dataOf, failureOf, isLeftToHost, isVerdict, TRY_AGAIN, useLoad } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { Box, Flex, Modal } from 'design-kit'
import { claim, type ExperienceHomeData, getExperienceHome, type UnclaimedCoin } from '../service'
import { type Claim, TrialCashCoinRow } from './coins'
import { TrialCashBalanceCard } from './TrialCashBalanceCard'

/** Of the refusals that the host answers with a page of its own, the one whose reason the member reads here too. */
const TOLD_TOO = 'CFRONT_000020'

interface TrialCashClaimBlockProps {
  /** What it starts with: it then keeps a record of its own. */
  data: ExperienceHomeData
  /** The event is over: there are no coins. */
  isEnd?: boolean
  scrollToPart?: (link: string) => void
}

/** The coins to claim, over the balance card. */
export function TrialCashClaimBlock({ data, isEnd, scrollToPart }: TrialCashClaimBlockProps) {
  const navigation = useNavigation<Navigation>()
  const { run } = useOneAtATime()
  const pause = usePause()
  // A task that was done meanwhile has won a coin.
  const home = useLoad(() => getExperienceHome().then(dataOf), { given: data, keepsFresh: true })

  async function tellClaimFailure(error: unknown) {
    const { respCode, respMsg } = failureOf(error)
    if (isLeftToHost(error) && respCode !== TOLD_TOO) return
    // The loader has to be gone first.
    await pause(100)
    Modal.alert({
      title: 'Failure to collect',
      content: respMsg || TRY_AGAIN,
      okText: 'OK',
      icon: <ResultPicture name="fail" size={44} />,
    })
  }

  /** A claim without a reply may have been made all the same: its coin is then gone. */
  async function unlessClaimed(id: UnclaimedCoin['virtualCoinId'], failure: unknown) {
    const reading = isLeftToHost(failure) ? undefined : home.refresh()
    const fresh = isVerdict(failure) ? undefined : await reading
    if (!fresh || fresh.unclaimedList?.some(coin => coin.virtualCoinId === id)) throw failure
  }

  const claimCoin: Claim = (virtualCoinId, rewardSource) =>
    run(() =>
      withPageLoading(async () => {
        try {
          const reply = await claim({ virtualCoinId, rewardSource, isBlackBox: true })
          if (!reply.data) return
          home.setData(({ unclaimedList, ...shown }) => ({
            ...shown,
            unclaimedList: unclaimedList?.filter(coin => coin.virtualCoinId !== virtualCoinId),
          }))
          await home.refresh()
        } catch (failure) {
          await unlessClaimed(virtualCoinId, failure)
        }
      }),
    ).catch(tellClaimFailure)

  return (
    <Box alignItems="center">
      <Flex width="100%" justifyContent="space-between" alignItems="flex-start" paddingHorizontal="spacingX14">
        <StarPicture size={14} />
        <StarPicture size={8} />
        <StarPicture size={18} />
      </Flex>
      {!isEnd && <TrialCashCoinRow data={home.data ?? {}} callBack={claimCoin} scrollToPart={scrollToPart} />}
      <TrialCashBalanceCard data={home.data ?? {}} navigation={navigation} />
    </Box>
  )
}
