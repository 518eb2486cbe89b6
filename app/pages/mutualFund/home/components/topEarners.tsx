/*
 * Draws two entrances to the leaderboard: a card with portraits and incomes for the market, and a
 * compact row for the portfolio. Both take the same props and share one hook, which logs the view
 * and supplies the press handler, while the event names keep the two places apart. The list has
 * three states that matter: undefined while loading, empty, and filled. Only the empty one hides
 * an entrance.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { ArrowLink, FormCard } from 'app/components/savings'
import { Box, Flex, IconRight, px, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { TouchableOpacity } from 'react-native'
import { Avatar } from '../../components/Avatar'
import { shortIncome } from '../../leaderboard/format'
import type { Trader } from '../../leaderboard/service'

interface EntranceProps {
  navigation: Navigation
  /** An empty list hides the entrance. Until they have loaded it has no portraits. */
  items?: Trader[]
}

/**
 * Used by both entrances, so a change of wording reaches both.
 */
const INVITATION = 'View Top 100 by Total Return'

/** Logs that the entrance shows, and returns the function that opens the leaderboard. */
function useEntrance({ navigation, items }: EntranceProps, viewEvent: string, clickEvent: string) {
  // An undefined list also gives true, because undefined !== 0. The entrance therefore counts as
  // shown while its portraits still load.
  const isShown = items?.length !== 0
  // Depends on the flag and not on the list, so the arrival of the portraits does not log a second
  // view: the flag is true before and after.
  useEffect(() => {
    if (isShown) RNBridge.logViewEvent(viewEvent)
  }, [isShown, viewEvent])
  return () => {
    navigation.navigate('FundLeaderboard')
    RNBridge.logClickEvent(clickEvent)
  }
}

/**
 * With an empty list a gap of 10 remains in place of the card and its margins. The hook runs
 * before that early return, since React needs the same hooks in each render.
 */
export function TopEarners(props: EntranceProps) {
  const { items } = props
  const open = useEntrance(props, 'FundMarket_LeaderboardEntrance_View', 'FundMarket_LeaderboardEntrance_Click')
  if (items?.length === 0) return <Box height={px(10)} />
  return (
    <FormCard backgroundColor="colorPrimarySecondary" marginTop="spacingX8" marginBottom="spacingX8" gap="spacingX6">
      <Flex justifyContent="space-between">
        <Text variant="fontT3_M" color="colorTextMain">
          Top Earners
        </Text>
        <ArrowLink text={INVITATION} color="colorTextNormal" onPress={open} />
      </Flex>
      {items && (
        <Flex justifyContent="space-around">
          {items.map(({ ranking, icon, totalIncome }, index) => (
            <Box key={`${ranking} ${index}`} alignItems="center">
              <Avatar ranking={ranking} url={icon} />
              <Text variant="fontT1_M" color="colorTextMain" lineHeight={px(16)} maxFontSizeMultiplier={1}>
                {shortIncome(totalIncome)}
              </Text>
            </Box>
          ))}
        </Flex>
      )}
    </FormCard>
  )
}

/**
 * Here the whole card is one link, and an empty list leaves no gap. The portraits overlap by 8,
 * and zIndex falls from left to right: five items get 5, 4, 3, 2, 1, so each lies above its right
 * neighbour. The position in the key keeps two members of equal ranking apart.
 */
export function MyTopEarners(props: EntranceProps) {
  const { items } = props
  const { colors } = useTheme()
  const open = useEntrance(props, 'MyPortfolio_LeaderboardEntrance_View', 'MyPortfolio_LeaderboardEntrance_Click')
  if (items?.length === 0) return null
  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={0.7} onPress={open}>
      <FormCard flexDirection="row" alignItems="center">
        <Box flex={1} gap="spacingX1">
          <Text variant="fontT3_M" color="colorPrimary" lineHeight={px(18)}>
            Top Earners
          </Text>
          <Text variant="fontT2" color="colorTextMain" lineHeight={px(16)}>
            {INVITATION}
          </Text>
        </Box>
        {items?.map(({ ranking, icon }, index) => (
          <Box key={`${ranking} ${index}`} zIndex={items.length - index} style={index > 0 && { marginLeft: -px(8) }}>
            <Avatar ranking={ranking} url={icon} size={28} rankingSize={12} />
          </Box>
        ))}
        <IconRight size={px(16)} color={colors.colorTextAssist} />
      </FormCard>
    </TouchableOpacity>
  )
}
