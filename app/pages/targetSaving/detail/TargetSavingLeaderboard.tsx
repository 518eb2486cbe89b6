/*
 * Lists the members of a public target with their saved amount and progress. The `tsId` of the
 * route keys a single load, and its rows go to the list in the order received, with no sorting
 * here. The same load drives the page's state and the pull-to-refresh. `Member` draws one row and
 * fills in for a missing name or remark.
 */
import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { SavingsPage } from 'app/components/savings'
import { useLoad } from 'app/request'
import { getAmountWithCurrency, numberFont } from 'app/utils'
import { Box, FlashList, Flex, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Avatar } from '../components/pictures'
import { ProgressRow } from '../components/TargetProgressBar'
import { getSecText, showRateText } from '../model'
import { getLeaderboard } from '../service'
import type { LeaderboardRow } from '../types'

interface Props {
  navigation: Navigation
  /** The member's own target within the public one. */
  route: { params?: { tsId?: string } }
}

/** The members of a public target, as the back-end ranks them. */
export default function TargetSavingLeaderboard({ navigation, route }: Props) {
  // An empty id leaves the load disabled, so no request goes out without a target.
  const tsId = route.params?.tsId ?? ''
  const { bottom } = useSafeAreaInsets()
  // An answer without data is stored as an empty board, which keeps it distinct from a load that
  // has not answered yet.
  const board = useLoad(async () => (await getLeaderboard(tsId)).data ?? [], {
    key: tsId,
    enabled: !!tsId,
    dropsWhileBusy: true,
    keepsFresh: true,
  })

  // Tied to the id and not to the load, so a refresh isn't counted as another view. It is logged
  // on mount and again if the route changes to a different target.
  useEffect(() => {
    logScreenView('TargetDetails_Leaderboad_View', 'evetType')
  }, [tsId])

  // The page's own scrolling is switched off because the list scrolls itself. The bottom inset is
  // padding inside the list, so the last row can scroll clear of the system bar.
  return (
    <SavingsPage isWhite isNotUseScroll navigation={navigation} title="Leaderboard" load={board}>
      <FlashList
        data={board.data ?? []}
        renderItem={({ item }) => <Member member={item} />}
        refreshing={board.isPulling}
        onRefresh={board.pull}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </SavingsPage>
  )
}

/**
 * `schedulingRate` feeds both the bar and its text, so the two can't disagree about a member's
 * progress.
 */
function Member({ member }: { member: LeaderboardRow }) {
  // Without a remark its line is left out altogether, whereas a missing name shows as two dashes
  // to keep the row recognisable.
  const remark = getSecText(member)
  return (
    <Box gap="spacingX3" paddingVertical="spacingX6">
      <Flex gap="spacingX5">
        <Avatar url={member.icon} size={px(40)} />
        <Box flex={1} gap="spacingX1">
          <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
            {member.nickName || '--'}
          </Text>
          {!!remark && (
            <Text variant="fontT2" color="colorTextAssist">
              {remark}
            </Text>
          )}
        </Box>
        <Text color="colorSuccess" style={numberFont(px(14))}>
          {`+${getAmountWithCurrency(member.actualSaveTotalAmount)}`}
        </Text>
      </Flex>
      <ProgressRow progress={member.schedulingRate} text={showRateText(member.schedulingRate)} />
    </Box>
  )
}
