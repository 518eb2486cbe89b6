/*
 * Pages through the member's entries of one type and shows each as a row that opens the details of
 * that entry. The paging hook calls the request and hands its whole state to the list component,
 * which renders the rows or the empty text. A row finds the words and colours of its badge in a
 * table by status.
 */
import type { Navigation } from 'app/bridge'
import { CachedImageView, Card, PagedList } from 'app/components'
import { listIn, usePagedRows } from 'app/request'
import { AdaptStyleSheet, dateFmt } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import {
  getKovaPrizeHistory,
  type HistoryItem,
  type HistoryType,
  KovaPrizeHistoryItemStatus as Status,
} from '../service'
import { NoDraws } from './KovaPrizeHomeList'

/**
 * The const assertion keeps the colour names as literal types; as plain strings they would no
 * longer fit props that take colour tokens.
 */
const STATUSES = {
  [Status.notWon]: { text: 'Not Won', ink: 'colorTextNormal', ground: 'colorBackgroundGray' },
  [Status.won]: { text: 'Won', ink: 'colorSuccess', ground: 'colorSuccessBackground' },
  [Status.pending]: { text: 'Awaiting Draw', ink: 'colorAssist', ground: 'colorAssistBackground' },
} as const

/** The member's entries of one tab. */
export function List({ type, navigation }: { type: HistoryType; navigation: Navigation }) {
  // The hook gets rows but no total, and a short page as the sign of the end: 45 entries come as
  // 20, 20 and 5, and 5 is less than the page size.
  const entries = usePagedRows(
    async ({ pageNum, pageSize }) => ({
      rows: listIn((await getKovaPrizeHistory(type, pageNum, pageSize)).data, 'list'),
    }),
    { pageSize: 20, end: 'shortPage', keepsFresh: true },
  )
  // The draw id is both the key of a row and the parameter of the page it opens, so the rows rely
  // on one entry per draw.
  return (
    <PagedList
      list={entries}
      empty={<NoDraws text="No wishes here yet." />}
      keyExtractor={({ lotteryId }) => String(lotteryId)}
      renderItem={({ item }) => (
        <Row item={item} onPress={() => navigation.navigate('KovaPrizeWishDetail', { lotteryId: item.lotteryId })} />
      )}
    />
  )
}

function Row({ item, onPress }: { item: HistoryItem; onPress: () => void }) {
  // A missing status and one outside the table both give undefined, and the row then has no badge.
  // The comparison with undefined lets a status of 0 reach the table.
  const status = item.status === undefined ? undefined : STATUSES[item.status]
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={styles.row}>
      <Card flexDirection="row" alignItems="center" padding="spacingX5" gap="spacingX5">
        <CachedImageView source={{ uri: item.prizeImg }} style={styles.picture} />
        <Box flex={1} gap="spacingX2" alignItems="flex-start">
          <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
            {item.prizeContent}
          </Text>
          {!!item.drawTime && (
            <Text variant="fontT1" color="colorTextAssist">
              Draw time: {dateFmt(item.drawTime)}
            </Text>
          )}
          {status && (
            <Text variant="fontT1_M" color={status.ink} backgroundColor={status.ground} style={styles.status}>
              {status.text}
            </Text>
          )}
        </Box>
      </Card>
    </TouchableOpacity>
  )
}

const styles = AdaptStyleSheet.create({
  row: { paddingHorizontal: 12, paddingTop: 10 },
  picture: { width: 60, height: 60, borderRadius: px(8) },
  status: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: px(4), overflow: 'hidden' },
})
