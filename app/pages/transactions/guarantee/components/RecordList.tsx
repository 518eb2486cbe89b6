/*
 * Shows the claims of one tab as cards, below the capsule tabs that switch between open and
 * completed ones. It holds no state: the tab and the pages come in through `data`, and taps, pulls
 * and reaching the end go out through the callbacks. The props match what `useApplicationRecords`
 * returns, with `onItem` added for opening a claim.
 */
import { Card, EmptyPage, PagedList, type PagedListProps } from 'app/components'
import { FeedbackStatusEnum } from 'app/constants'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Flex, ONE_PIXEL, QBCapsuleTabs, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ItemView } from '../../components/ItemView'
import { type ApplicationRecord, lookOf, TABS } from '../model'

interface RecordListProps {
  data: {
    /**
     * The `closeFlag` of an entry in `TABS`, not its index. The tabs want text ids, so it goes out
     * as "1" and comes back through `Number` as 1.
     */
    tab: number
    pages: PagedListProps<ApplicationRecord>['list']
  }
  onTab: (tab: number) => void
  onItem: (record: ApplicationRecord) => void
  onRefresh: () => void
  onEndReached: () => void
}

export function RecordList({ data: { tab, pages }, onTab, onItem, onRefresh, onEndReached }: RecordListProps) {
  const { bottom } = useSafeAreaInsets()
  // A claim without a number falls back to its index as key. `refreshing` is fixed at false, so
  // the list is never told that a refresh is running. The bottom inset is added to the content, so
  // the last card can scroll clear of the system's bar.
  return (
    <>
      <Box backgroundColor="colorBackgroundWhite" style={styles.tabs}>
        <QBCapsuleTabs
          items={TABS.map(({ closeFlag, title }) => ({ id: String(closeFlag), title }))}
          activeKey={String(tab)}
          onChange={id => onTab(Number(id))}
        />
      </Box>
      <PagedList
        list={pages}
        empty={<EmptyPage title="No applications yet" remark="Your applications will show here" />}
        keyExtractor={(record, index) => record.feedbackNo ?? String(index)}
        renderItem={({ item }) => <RecordCard record={item} onPress={() => onItem(item)} />}
        refreshing={false}
        onRefresh={onRefresh}
        onEndReached={onEndReached}
        contentContainerStyle={{ paddingBottom: bottom + pxToDp(16) }}
      />
    </>
  )
}

/**
 * The date, time and amount are text that `describeRecord` has already formatted, so they are
 * shown as they are and must not be formatted again.
 */
function RecordCard({ record, onPress }: { record: ApplicationRecord; onPress: () => void }) {
  const { colors } = useTheme()
  const { status, feedbackNo, applicationDate, createTime, applicationAmount } = record
  // How a claim has ended shows on its own page, beside the granted amount.
  const hasEnded = status === FeedbackStatusEnum.Successful || status === FeedbackStatusEnum.Rejected
  // `lookOf` gets no amount here and assumes 0, which would turn a successful claim into
  // "Processing". Leaving out ended claims avoids that wrong label. For them, and for a missing
  // status, `look` is false and the header shows the date alone.
  const look = status != null && !hasEnded && lookOf(status)
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onPress} style={styles.place}>
      <Card paddingBottom="spacingX2">
        <Flex style={[styles.header, { borderColor: colors.colorSeparateLine }]}>
          <Text variant="fontT3_M" color="colorTextMain">
            {applicationDate}
          </Text>
          {look && (
            <Text variant="fontT2" color={look.color} flex={1} textAlign="right" style={styles.status}>
              {look.name}
            </Text>
          )}
        </Flex>
        <ItemView label="Application ID" value={feedbackNo} />
        <ItemView label="Application Time" value={createTime} />
        <ItemView label="Application Amount" value={applicationAmount} />
      </Card>
    </TouchableOpacity>
  )
}

const styles = AdaptStyleSheet.create({
  tabs: { paddingTop: 4, paddingBottom: 12, paddingHorizontal: 16 },
  place: { paddingTop: 12, paddingHorizontal: 16 },
  header: { justifyContent: 'space-between', paddingBottom: 12, borderBottomWidth: ONE_PIXEL },
  status: { marginLeft: 12 },
})
