/*
 * Lists the transactions of one category in a month, with their count and total on top. The rows
 * and the count come from useTransactionList, the total from a separate request for the month's
 * categories, so either can arrive first. A tap on a row first lets the parent close its sheet and
 * then opens the transaction.
 */
import RNBridge from 'app/bridge'
import { EmptyPage, PagedList } from 'app/components'
import { useLoad } from 'app/request'
import {
  AdaptStyleSheet,
  amountFormat,
  formatLocalTime,
  getAmountWithCurrency,
  numberFont,
  pxToDp,
  regularFont,
  unlessFastClick,
} from 'app/utils'
import { Box, IconFont, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { LogoPicture } from '../../components/LogoPicture'
import { jumpLogic, logView } from '../actions'
import { TabType } from '../constants'
import { getExpenseOverview, getIncomeOverview, type TransactionDetailDTO } from '../service'
import { useTransactionList } from '../useTransactionList'

interface TransactionListViewProps {
  businessFlag: string | undefined
  tabType: TabType
  selectDate: string
  /** Called before a transaction opens on a page of the host, which an open sheet could cover. */
  onLeave?: () => void
}

/** All income or all expense categories of the month. */
const getCategories = async (tabType: TabType, selectDate: string) =>
  tabType === TabType.EXPENSE
    ? (await getExpenseOverview({ selectDate })).data?.commonExpenseOverviewDTOList
    : (await getIncomeOverview({ selectDate })).data?.commonIncomeOverviewDTOList

/**
 * Takes the total from the category's entry and does not add up rows, since the list is paged and
 * may hold only some of them. If a flag occurs twice, the last entry counts. The result is
 * undefined without a category, while nothing is loaded, or if the month lacks the category.
 */
function useCategoryTotal({ businessFlag, tabType, selectDate }: TransactionListViewProps) {
  const { data: categories } = useLoad(() => getCategories(tabType, selectDate), { key: selectDate })
  return businessFlag ? categories?.findLast(each => each.businessFlag === businessFlag)?.amount : undefined
}

/** All transactions of a category in a month. */
export function TransactionListView(props: TransactionListViewProps) {
  const { businessFlag, tabType, selectDate, onLeave } = props
  const list = useTransactionList({ businessFlag, tabType, selectDate })
  const total = useCategoryTotal(props)
  useEffect(() => logView(), [])

  // Makes the handler for one row while the list renders. Row gets it ready-made and adds no
  // wrapper of its own.
  const open = (row: TransactionDetailDTO) =>
    unlessFastClick(() => {
      onLeave?.()
      jumpLogic(row)
    })
  // Nothing waits for the pull here, which void makes explicit. PagedList follows its progress
  // through the list object.
  const refresh = () => {
    RNBridge.logEvent('mycoupons_manual_refresh')
    void list.pull()
  }

  // Only a missing count or total reads "--"; 0 is shown as a value.
  return (
    <View style={styles.list}>
      <View style={styles.summary}>
        <Text color="colorTextNormal" style={styles.fact}>
          Count:{list.count ?? '--'}
        </Text>
        <Text color="colorTextNormal" style={styles.fact}>
          Total:{total == null ? '--' : getAmountWithCurrency(total)}
        </Text>
      </View>
      <PagedList
        list={list}
        empty={<EmptyPage containerStype={styles.empty} />}
        renderItem={({ item }) => <Row row={item} onPress={open(item)} />}
        showsVerticalScrollIndicator={false}
        onRefresh={refresh}
      />
    </View>
  )
}

/**
 * One transaction: logo, title over time, and amount. The dividing line lies inside the touchable,
 * so it belongs to the tap area.
 */
function Row({
  row: { icon, title, createTime, amount },
  onPress,
}: {
  row: TransactionDetailDTO
  onPress: () => void
}) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onPress}>
      <View style={styles.row}>
        <LogoPicture url={icon} size={32} />
        <View style={styles.description}>
          <Text color="colorTextMain" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text color="colorTextAssist" numberOfLines={1} style={styles.time}>
            {formatLocalTime(createTime, 'MMM DD, YYYY h:mm:ss A')}
          </Text>
        </View>
        <Text color="colorTextMain" style={styles.amount}>
          {amountFormat(amount)}
        </Text>
        <IconFont name="ArrowRight" size={pxToDp(14)} color={colors.colorTextAssist} />
      </View>
      <Box backgroundColor="colorSeparateLine" style={styles.line} />
    </TouchableOpacity>
  )
}

/**
 * The list fills its parent, so the parent needs a height of its own; BreakdownView's sheet
 * content provides one. In a row, the description takes the width left over, and long titles are
 * cut before they can push the amount out.
 */
const styles = AdaptStyleSheet.create({
  list: { flex: 1 },
  summary: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: 8 },
  fact: { ...regularFont(13), lineHeight: 18 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  description: { flex: 1, marginHorizontal: 10 },
  title: { ...regularFont(14), lineHeight: 20 },
  time: { ...regularFont(11), lineHeight: 16 },
  amount: { ...numberFont(14), marginRight: 4 },
  line: { height: 0.5 },
  empty: { paddingTop: 48 },
})
