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

/** The host shows a page for this refusal, but the member also needs to see the reason here. */
const TOLD_TOO = 'CFRONT_000020'

interface TrialCashClaimBlockProps {
  /** The initial data. It is then kept in state. */
  data: ExperienceHomeData
  /** The event is over: there are no coins. */
  isEnd?: boolean
  scrollToPart?: (link: string) => void
}

/** The coins to claim, above the balance card. */
export function TrialCashClaimBlock({ data, isEnd, scrollToPart }: TrialCashClaimBlockProps) {
  const navigation = useNavigation<Navigation>()
  const { run } = useOneAtATime()
  const pause = usePause()
  // A task that was completed meanwhile may have won a coin.
  const home = useLoad(() => getExperienceHome().then(dataOf), { given: data, keepsFresh: true })

  async function tellClaimFailure(error: unknown) {
    const { respCode, respMsg } = failureOf(error)
    if (isLeftToHost(error) && respCode !== TOLD_TOO) return
    // The loader has to close first.
    await pause(100)
    Modal.alert({
      title: 'Failure to collect',
      content: respMsg || TRY_AGAIN,
      okText: 'OK',
      icon: <ResultPicture name="fail" size={44} />,
    })
  }

  /** A claim without a reply may have been made nevertheless. Then its coin is gone. */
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
