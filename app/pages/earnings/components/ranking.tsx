/*
 * Draws the parts of an earnings ranking and a card that shows its first places. The head and the
 * row hold no state and load nothing, so a full list can use them as well as the card here. The
 * card loads a short ranking, hands the member's rank to the head and the entries to the rows, and
 * links to the whole ranking.
 */
import { useNavigation } from '@react-navigation/native'
import { MedalPicture } from 'app/assets/mutualFund/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { VXStyleSheet } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { boldFont, getAmountWithCurrency } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { listOf } from '../model'
import { getSavingIncomeRanking, type IncomeRankingEntry, type SavingIncomeRanking } from '../reportService'
import { LinkRow } from './parts'

/**
 * Used twice: as the number of entries that the card asks for, and as the last place that gets a
 * medal instead of a number.
 */
const MEDALS = 3

/**
 * The titles line up with the cells of RankingRow because both use three equal columns with the
 * same alignment. "as const" keeps each side a literal type, which textAlign needs.
 */
const COLUMNS = [
  ['Ranking', 'left'],
  ['User', 'center'],
  ['Earnings', 'right'],
] as const

/** The member's own rank, with `children` below it, and the column titles. */
export function RankingHead({
  myRanking = '--',
  children,
}: Pick<SavingIncomeRanking, 'myRanking'> & { children: ReactNode }) {
  // The default "--" replaces an undefined rank only; a rank of 0 would be shown as 0.
  return (
    <>
      <Box style={styles.own}>
        <Text color="colorTextMain" style={styles.words}>
          My Ranking{' '}
          <Text color="colorPrimary" style={styles.large}>
            {myRanking}
          </Text>
        </Text>
        {children}
      </Box>
      <Flex marginTop="spacingX6" marginBottom="spacingX2">
        {COLUMNS.map(([name, side]) => (
          <Text key={name} variant="fontT2" color="colorTextAssist" textAlign={side} flex={1}>
            {name}
          </Text>
        ))}
      </Flex>
    </>
  )
}

/** `place` counts from 1. */
export function RankingRow({ entry, place }: { entry: IncomeRankingEntry; place: number }) {
  // The place sits centred in a box of fixed width at the left of its column, so medals and
  // numbers share one axis. A long amount shrinks to stay on its single line.
  return (
    <Flex style={styles.row}>
      <Box flex={1}>
        <Box style={styles.place}>
          {place <= MEDALS ? (
            <MedalPicture place={place} size={22} />
          ) : (
            <Text variant="fontT2" color="colorTextMain">
              {place}
            </Text>
          )}
        </Box>
      </Box>
      <Text variant="fontT2" color="colorTextMain" textAlign="center" flex={1}>
        {entry.mobileNo}
      </Text>
      <Text adjustsFontSizeToFit variant="fontT2" color="colorTextMain" numberOfLines={1} textAlign="right" flex={1}>
        {getAmountWithCurrency(entry.monthIncome)}
      </Text>
    </Flex>
  )
}

/**
 * Asks with "first" set and names no month, unlike the full list, which sends a year and a month
 * for each page.
 */
const getSavingIncomeRankingOp = () => getSavingIncomeRanking({ first: true, pageSize: MEDALS }).then(dataOf)

/** The first places of last month. Takes no room until they have loaded. */
export function RankingCard() {
  const navigation = useNavigation<Navigation>()
  const { data } = useLoad(getSavingIncomeRankingOp)
  // Once there is data, the card shows even if the list in it is empty: the head then stands
  // without rows. The place of a row is capped at 3, so entries 1, 2 and 3 get their own medals,
  // and a fourth, should the server send more than asked, would repeat the third.
  if (!data) return null

  function openRanking() {
    RNBridge.logEvent('EarningsReport_RankDetail_Click')
    navigation.navigate('FinanceReportRanking')
  }

  return (
    <FormCard paddingHorizontal="spacingX8" paddingBottom="spacingX2">
      <LinkRow hint="Details" onPress={openRanking}>
        <Text color="colorTextMain" flex={1} style={styles.large}>
          Earnings Ranking
        </Text>
      </LinkRow>
      <RankingHead myRanking={data.myRanking}>
        <Text variant="fontT2" color="colorTextAssist" textAlign="center" marginTop="spacingX1">
          See our highest investment earners in Kovalo
        </Text>
      </RankingHead>
      {listOf(data.incomeRankingList?.list).map((entry, index) => (
        <RankingRow key={index} entry={entry} place={Math.min(index + 1, MEDALS)} />
      ))}
    </FormCard>
  )
}

/**
 * The "large" style serves both the member's rank and the title of the card, so a change to it
 * shows in both.
 */
const styles = VXStyleSheet.create({
  own: {
    alignItems: 'center',
    marginTop: 12,
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: '#F0ECFC',
  },
  words: boldFont(14),
  large: boldFont(16),
  row: { height: 44 },
  place: { width: 42, alignItems: 'center' },
})
