/*
 * Shows the totals of money in and out above the latest transactions, with a title row that leads
 * to the full list. The totals and the list are two separate loads with the same query, so neither
 * waits for the other: the totals show dashes while they are missing, and the list is drawn
 * through `WhenRead`. Hiding the amounts masks the totals, while the rows are drawn without regard
 * to that flag.
 */
import type { Navigation } from 'app/bridge'
import { EmptyNote, WhenRead } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { amountFormat } from 'app/utils'
import { Box, type ColorToken, Flex, IconRight, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { Fragment } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { MASK } from '../../components/accountViews'
import { LATEST, queryAmountSummary, queryTransactions } from '../service'
import { RenderItemView } from './history'

/**
 * A copy, so the shared `LATEST` keeps its own page size for its other users.
 */
const RECENT = { ...LATEST, pageSize: 5 }

interface RecentTransactionViewProps {
  navigation: Navigation
  /** Hides the totals too, because their difference is the balance. */
  isShown: boolean
  style?: StyleProp<ViewStyle>
  allTransactionsClick: () => void
}

/** The latest entries, below the totals since the start. */
export function RecentTransactionView({
  navigation,
  isShown,
  style,
  allTransactionsClick,
}: RecentTransactionViewProps) {
  const { colors } = useTheme()
  // An answer without data becomes an empty object, and the list then defaults to an empty array.
  // The user sees the "No Recent Transaction" note in that case, the same as for an account
  // without entries.
  const recent = useLoad(() => queryTransactions(RECENT).then(dataOr({})), { keepsFresh: true })
  const totals = useLoad(() => queryAmountSummary(RECENT).then(dataOr({})), { keepsFresh: true })

  // `RenderItemView` is called as a plain function and not mounted as a component, so the key sits
  // on the surrounding `Fragment`. For the same reason it must not use hooks: the number of calls
  // changes with the number of records. A record without `payId` falls back to its position as the
  // key.
  return (
    <FormCard padding="spacingNull" overflow="hidden" style={style}>
      <TouchableOpacity accessibilityRole="button" onPress={() => allTransactionsClick()} style={styles.title}>
        <Text variant="fontT4_M" color="colorTextMain" flex={1}>
          Recent Transactions
        </Text>
        <IconRight size={px(16)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      <Flex flexWrap="wrap" columnGap="spacingX6" paddingHorizontal="spacingX8" paddingBottom="spacingX6">
        <Total label="Money In" amount={totals.data?.totalMoneyIn} isShown={isShown} dot="colorSuccess" />
        <Total label="Money Out" amount={totals.data?.totalMoneyOut} isShown={isShown} dot="colorAssist" />
      </Flex>
      <WhenRead load={recent}>
        {({ list: records = [] }) => (
          <>
            {records.map((record, index) => (
              <Fragment key={record.payId ?? index}>{RenderItemView(navigation, record)}</Fragment>
            ))}
            {records.length === 0 && (
              <Box borderColor="colorSeparateLine" style={styles.empty}>
                <EmptyNote text="No Recent Transaction" />
              </Box>
            )}
          </>
        )}
      </WhenRead>
    </FormCard>
  )
}

interface TotalProps {
  label: string
  amount?: number
  isShown: boolean
  dot: ColorToken
}

/**
 * The flag is checked first, so the mask also covers totals that have not loaded. When shown, a
 * missing amount and an amount of 0 look the same: both give "Money In: ₦ --", and only other
 * values are formatted.
 */
const Total = ({ label, amount, isShown, dot }: TotalProps) => (
  <Flex gap="spacingX2">
    <Box width={px(6)} height={px(6)} borderRadius="borderRadiusX2" backgroundColor={dot} />
    <Text variant="fontT2" color="colorTextNormal">
      {`${label}: ${isShown ? `₦${amount ? amountFormat(amount) : ' --'}` : MASK}`}
    </Text>
  </Flex>
)

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', height: px(44), paddingLeft: px(16), paddingRight: px(12) },
  empty: {
    height: px(168),
    marginHorizontal: px(16),
    borderTopWidth: ONE_PIXEL,
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(8),
  },
})
