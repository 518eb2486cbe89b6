/*
 * Shows the trial cash a member has received, in one tab for valid and one for expired entries.
 * Both tabs use the same list component, and the statement type decides what is requested and how
 * an entry looks. The banner above them leads to the interest page and passes on the home data
 * that came with the route.
 */
import { TrialGiftPicture } from 'app/assets/trialCash/pictures'
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { EmptyPage, PagedList } from 'app/components'
import { SavingsPage } from 'app/components/savings'
import { listIn, usePagedRows } from 'app/request'
import { formatLocalTime, isFastClick, numberFont, shortAmount } from 'app/utils'
import { Box, Flex, IconCoupons, LinearGradient, ONE_PIXEL, px, Tabs, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { RulesLink } from './components/TrialCashFrame'
import { type ExperienceHomeData, queryList, type StatementEntry, StatementType } from './service'

/**
 * Outside the component, so the scene functions keep their identity when the page renders again.
 */
const SCENES = [
  { key: '1', title: 'Valid', scene: () => <TrialCashStatementList type={StatementType.Valid} /> },
  { key: '2', title: 'Expired', scene: () => <TrialCashStatementList type={StatementType.Expired} /> },
]

/** The trial cash that the member has received. */
export default function TrialCashHistory({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: ExperienceHomeData }
}) {
  const { colors } = useTheme()
  useScreenView('Kovalo_TrialCashStatement', 'evetType')

  // The page's side padding is set to 0, so the banner and the entries bring their own margin of
  // px(16). The banner replaces this page, so going back from the interest page does not return
  // here. Spreading absent params gives an empty object, and the interest page then shows "--" for
  // yesterday.
  return (
    <SavingsPage
      isWhite
      isNotUseScroll
      navigation={navigation}
      title="Statement"
      navRight={<RulesLink color="colorPrimary" />}
      viewStyle={{ paddingHorizontal: 0 }}
    >
      <TouchableOpacity
        accessibilityRole="link"
        activeOpacity={0.8}
        onPress={() => isFastClick() || navigation.replace('TotalInterest', { ...params })}
      >
        <LinearGradient
          colors={[colors.colorPrimarySecondary, colors.colorBackgroundWhite]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.banner}
        >
          <TrialGiftPicture size={40} />
          <Box flex={1} gap="spacingX2">
            <Text variant="fontT1" color="colorTextNormal" lineHeight={px(14)}>
              Explore Kovalo Tillora with Trial Cash. The Trial Cash itself is not withdrawable, but the interest earned
              from it is real and can be withdrawn.
            </Text>
            <Text variant="fontT1_M" color="colorPrimary">
              {'Check your interest earned >>'}
            </Text>
          </Box>
        </LinearGradient>
      </TouchableOpacity>
      <Tabs lazy scenes={SCENES} indicatorStyle={styles.indicator} />
    </SavingsPage>
  )
}

function TrialCashStatementList({ type }: { type: StatementType }) {
  // The type is part of the request and is also the key, so the two tabs never share a key. The
  // `rows` wrapper is the shape that the paging hook receives for every page.
  const list = usePagedRows(
    async ({ pageNum, pageSize }) => ({ rows: listIn((await queryList({ type, pageNum, pageSize })).data, 'list') }),
    { key: type, pageSize: 20, end: 'shortPage' },
  )
  return (
    <PagedList
      list={list}
      empty={<EmptyPage title="No Trial Cash" containerStype={{ paddingTop: px(96) }} />}
      renderItem={({ item }) => <TrialCashStatementItem item={item} type={type} />}
    />
  )
}

const dayOf = (time: StatementEntry['incomeBeginDate']) => formatLocalTime(time, 'MMM DD, YYYY')

/**
 * The sign comes from the tab and not from the amount: the same amount has a "+" under Valid and a
 * "-" under Expired.
 */
function TrialCashStatementItem({ item, type }: { item: StatementEntry; type: StatementType }) {
  const { colors } = useTheme()
  const isValid = type === StatementType.Valid
  return (
    <Flex borderColor="colorSeparateLine" style={styles.entry}>
      <IconCoupons size={px(24)} color={isValid ? colors.colorAssist : colors.colorTextDisable} />
      <Box flex={1} gap="spacingX2">
        <Text variant="fontT4" color="colorTextMain" fontWeight="600" numberOfLines={1}>
          {item.rewardSourceName}
        </Text>
        <Text
          variant="fontT2"
          color="colorTextAssist"
        >{`${dayOf(item.incomeBeginDate)} - ${dayOf(item.incomeEndDate)}`}</Text>
      </Box>
      <Text color="colorTextMain" style={numberFont(px(16))}>
        {(isValid ? '+' : '-') + shortAmount(item.amount)}
      </Text>
    </Flex>
  )
}

/**
 * An entry has a fixed height, which is why its name is held to one line.
 */
const styles = StyleSheet.create({
  banner: {
    marginHorizontal: px(16),
    padding: px(12),
    borderRadius: px(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(10),
  },
  indicator: { width: px(48), height: px(2), borderRadius: px(10) },
  entry: { height: px(68), marginHorizontal: px(16), gap: px(10), borderBottomWidth: ONE_PIXEL },
})
