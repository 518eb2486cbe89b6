/*
 * Shows the interest earned with trial cash, month by month, under a card with the totals. The
 * totals arrive with the route, while the months are loaded here, so neither is computed from the
 * other. A press on a day leads to the detail page of that day's order.
 */
import type { Navigation } from 'app/bridge'
import { InterestCard, TotalInterestPage } from 'app/components/savings'
import { useLoad } from 'app/request'
import { getAmountWithCurrency, unlessFastClick } from 'app/utils'
import { Modal, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { openTilloraHome } from '../links'
import { type ExperienceHomeData, queryIncomeList } from './service'

/**
 * Explains to a member without any interest yet when the first will come.
 */
const showDialog = () =>
  Modal.alert({
    title: 'Notice',
    content:
      'Once you claim and activate Trial Cash, the interest generated will be credited to your Tillora account around 5:30 am from the next day!',
    okText: 'Earn more trial cash',
  })

/** The interest that trial cash has earned. */
export default function TotalInterest({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: ExperienceHomeData }
}) {
  // A reply without data becomes an empty list, so both cases open the notice: a length of 0 is
  // falsy, a length of 3 stops at `||`. A request that throws never reaches the `?? []`.
  const load = useLoad(async () => (await queryIncomeList()).data ?? [], {
    onData: months => months.length || showDialog(),
  })
  return (
    <TotalInterestPage
      navigation={navigation}
      title="Total Interest of Trail Cash"
      load={load}
      header={
        <TotalInterestHeader
          totalAmount={params?.experienceGoldTotalIncome}
          yesterdayInterest={params?.experienceGoldYesterdayIncome}
        />
      }
      months={load.data}
      onDay={({ orgOrderNo }) => navigation.navigate('TrialCashDetail', { orderNo: orgOrderNo })}
    />
  )
}

/** Both in minor units. */
function TotalInterestHeader({ totalAmount, yesterdayInterest }: { totalAmount?: number; yesterdayInterest?: number }) {
  // Compared with undefined, not by truthiness: a yesterday's interest of 0 is formatted as an
  // amount, and only an absent one gives "--".
  const { colors } = useTheme()
  return (
    <InterestCard
      title="Trial Cash Interest"
      totalAmount={totalAmount}
      yesterdayInterest={yesterdayInterest === undefined ? '--' : getAmountWithCurrency(yesterdayInterest)}
    >
      <TouchableOpacity
        accessibilityRole="link"
        onPress={unlessFastClick(openTilloraHome)}
        style={[styles.link, { backgroundColor: colors.colorBackgroundGray }]}
      >
        <Text variant="fontT2" color="colorTextNormal" textAlign="center">
          All your interest is paid into your Tillora account.
        </Text>
        <Text variant="fontT2" color="colorPrimary">
          {'View >'}
        </Text>
      </TouchableOpacity>
    </InterestCard>
  )
}

const styles = StyleSheet.create({
  link: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: px(10),
    padding: px(10),
    gap: px(2),
    borderRadius: px(12),
  },
})
