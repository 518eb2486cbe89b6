/*
 * Forms the foot of the leaderboard, which changes with the consent: a member who has joined sees
 * their own rank and figure, one who has not sees a button to join. The rank is loaded for the
 * list and period on screen, and its figure is formatted by the same function as the list rows, so
 * the two agree in style.
 */
import { PageFoot } from 'app/components/savings'
import { dataOf } from 'app/request'
import { isIOS, numberFont } from 'app/utils'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { PROVIDER_LINE } from '../../components/ProviderFooter'
import { useKeptLoad } from '../../hooks'
import { ConsentFormLink } from '../consent'
import { type DateType, myRanking, RankType } from '../service'
import { rankedFigure } from './FundRankList'

interface RankFooterProps {
  /** Undefined while it is unknown. */
  isJoined?: boolean
  rankType: RankType
  dateType: DateType
  onJoin: () => void
}

/** The member's own rank in the list on screen, or a button to join. */
export function RankFooter({ isJoined, rankType, dateType, onJoin }: RankFooterProps) {
  const { theme } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // The key combines rank type and period, so switching either one asks for another rank. The last
  // argument is true only for a member known to have joined; unknown and refused both pass false.
  const own = useKeptLoad(`${rankType}_${dateType}`, () => myRanking({ rankType, dateType }).then(dataOf), !!isJoined)

  // The tests differ on purpose between false and falsy: the join button needs an explicit false,
  // so it does not flash up while the answer is unknown, whereas the provider line also shows
  // during that time. A missing or zero rank reads '--', and the figure waits until data is there.
  // The bottom inset is added on iOS only.
  return (
    <Box
      backgroundColor={theme === 'dark' ? 'whiteBg' : 'colorTextMain'}
      borderTopLeftRadius="borderRadiusX6"
      borderTopRightRadius="borderRadiusX6"
      style={{ paddingBottom: isIOS() ? bottom : 0 }}
    >
      <PageFoot gap="spacingX4">
        {isJoined && (
          <Flex justifyContent="center" gap="spacingX6" height={px(24)}>
            <Text variant="fontT3" color="colorTextWhite">
              My Ranking
            </Text>
            <Text color="colorTextWhite" style={numberFont(px(16))}>
              {own.data?.ranking ? `No.${own.data.ranking}` : '--'}
            </Text>
            {own.data && (
              <Text color="colorTextWhite" style={numberFont(px(16))}>
                {rankedFigure(own.data, rankType === RankType.ReturnRate).text}
              </Text>
            )}
          </Flex>
        )}
        {isJoined === false && (
          <>
            <Button block title="Join the Leaderboard" onPress={onJoin} />
            <Text variant="fontT2" color="colorTextWhite" textAlign="center">
              By joining I agree to the
              <ConsentFormLink color="#FFFFFF" />
            </Text>
          </>
        )}
        {!isJoined && (
          <Text variant="fontT1" color="colorTextWhite" textAlign="center" opacity={0.4}>
            {PROVIDER_LINE}
          </Text>
        )}
      </PageFoot>
    </Box>
  )
}
