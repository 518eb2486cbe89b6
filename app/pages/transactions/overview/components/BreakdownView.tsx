/*
 * Shows the first transactions of one category in one month and leads to the rest. The three props
 * are joined into a key for useLoad, so a change of category, tab or month asks for a new preview.
 * Taps depend on the category: earnings go to the FinanceEarnings page, while for others a row
 * goes to jumpLogic and the header opens a sheet. The sheet's TransactionListView gets the same
 * three props and loads its own data.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { EmptyPicture, LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, amountFormat, mediumFont, numberFont, regularFont, unlessFastClick } from 'app/utils'
import { Box, deviceHeight, IconFont, PageLoading, px, QBActionBar, Text, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { jumpLogic, logView } from '../actions'
import { type TabType, WEALTH_EARNING } from '../constants'
import { readMonth } from '../model'
import { getListTransaction, type TransactionDetailDTO } from '../service'
import { TransactionListView } from './TransactionListView'

interface BreakdownViewProps {
  /** Undefined if the month has no category. */
  businessFlag: string | undefined
  tabType: TabType
  /**
   * A month as "YYYYMM", such as "202603".
   */
  selectDate: string
}

/** The view of the earnings page: single days, or the whole month. */
const DAY = 0
const MONTH = 1

/** The first transactions of a category, with links to all of them. */
export function BreakdownView({ businessFlag, tabType, selectDate }: BreakdownViewProps) {
  const navigation = useNavigation<Navigation>()
  const { colors } = useTheme()
  // Set only by openAll for categories other than earnings. Closing the sheet and leaving it
  // through a row both clear it.
  const [isListOpen, setIsListOpen] = useState(false)
  // For example ",1,202603" for income without a category, since join writes undefined as an empty
  // text.
  const asked = [businessFlag, tabType, selectDate].join()
  const isEarnings = businessFlag === WEALTH_EARNING

  useEffect(() => logView(), [asked])
  // The loading overlay is hidden in finally, so a rejected request removes it as well.
  const preview = useLoad(
    () => getListTransaction({ pageNum: 1, pageSize: 5, businessFlag, tabType, selectDate }).finally(PageLoading.hide),
    { key: asked, keepsPrevious: true, keepsFresh: true },
  )
  // If data is missing at any level there are no rows, so the code below can map and count without
  // a check.
  const rows = preview.data?.data?.transactionDetailDTOList ?? []
  // True only while there is nothing to show yet. A blank space then holds the place and "No Data"
  // is held back. If earlier data is on screen, isLoading just dims it.
  const isUnread = preview.isLoading && !preview.data

  // Day.js counts months from 0, so "202603" has month() 2 and is sent as chooseMonth 3 with
  // chooseYear 2026. If readMonth rejects the text, the page opens without parameters.
  function navigateToFinanceEarnings(typeIndex: number) {
    const month = readMonth(selectDate)
    navigation.navigate(
      'FinanceEarnings',
      month && { chooseMonth: month.month() + 1, chooseYear: month.year(), typeIndex },
    )
  }

  function openAll() {
    RNBridge.logEvent('SavingsPage_HotContent_Click', { element_name: '' })
    if (isEarnings) navigateToFinanceEarnings(MONTH)
    else setIsListOpen(true)
  }

  // Called while rendering, once per row, to make that row's handler. A row of earnings opens the
  // view of single days, whereas openAll asks for the whole month.
  const openRow = (row: TransactionDetailDTO) =>
    unlessFastClick(() => (isEarnings ? navigateToFinanceEarnings(DAY) : jumpLogic(row)))

  // The failure note is independent of the rows and can stand below them. "No Data" needs all
  // three: the first load is over, it has not failed, and there are no rows.
  return (
    <Box backgroundColor="colorBackgroundGray" style={styles.card}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={openAll} style={styles.header}>
        <Text color="colorTextMain" style={styles.heading}>
          Breakdown
        </Text>
        <Text color="colorTextNormal" style={styles.all}>
          All
        </Text>
        <IconFont name="ArrowRight" size={px(14)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      <View style={preview.isLoading && styles.waiting}>
        {rows.map((row, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            activeOpacity={0.6}
            onPress={openRow(row)}
            style={styles.row}
          >
            <Text color="colorTextNormal" numberOfLines={1} style={styles.title}>
              {row.title}
            </Text>
            <Text color="colorTextMain" style={styles.amount}>
              {amountFormat(row.amount)}
            </Text>
            <IconFont name="ArrowRight" size={px(14)} color={colors.colorTextAssist} />
          </TouchableOpacity>
        ))}
        {preview.hasFailed && <LoadFailed onRetry={preview.reload} style={styles.failure} />}
        {isUnread && <View style={styles.unread} />}
        {!isUnread && !preview.hasFailed && rows.length === 0 && (
          <View style={styles.empty}>
            <EmptyPicture size={72} />
            <Text variant="fontT2" color="colorTextAssist">
              No Data
            </Text>
          </View>
        )}
      </View>
      <QBActionBar
        visible={isListOpen}
        title="Transaction Details"
        actionType="none"
        onClose={() => setIsListOpen(false)}
        content={
          <View style={styles.list}>
            <TransactionListView
              businessFlag={businessFlag}
              tabType={tabType}
              selectDate={selectDate}
              onLeave={() => setIsListOpen(false)}
            />
          </View>
        }
      />
    </Box>
  )
}

/**
 * The blank space for the first load, 72, is as high as two rows of 36.
 */
const styles = AdaptStyleSheet.create({
  card: { marginTop: 12, paddingHorizontal: 12, paddingVertical: 4, borderRadius: px(12) },
  header: { flexDirection: 'row', alignItems: 'center', height: 40 },
  heading: { flex: 1, ...mediumFont(14) },
  all: { ...regularFont(12), marginRight: 2 },
  waiting: { opacity: 0.4 },
  row: { flexDirection: 'row', alignItems: 'center', height: 36 },
  title: { flex: 1, ...regularFont(13) },
  amount: { ...numberFont(14), marginLeft: 8, marginRight: 4 },
  unread: { height: 72 },
  empty: { alignItems: 'center', paddingVertical: 12 },
  failure: { marginTop: 0, marginBottom: 16 },
  /** As high as the sheet allows. */
  list: { height: deviceHeight, flexShrink: 1 },
})
