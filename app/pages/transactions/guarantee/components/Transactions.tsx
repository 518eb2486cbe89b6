/*
 * Lists the transactions of a claim in a popup. The two props `data` and `onRetry` together encode
 * four states: loading, failed, empty and filled. Each transaction becomes a row with a picture, a
 * name, a time and an amount. Nothing is fetched here; a retry goes back to the caller.
 */
import { EmptyPage, LoadFailed, LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet, amountFormat, formatLocalTime, numberFont, pxToDp } from 'app/utils'
import { Box, Flex, IconFont, Loading, ONE_PIXEL, Popup, Text, useTheme } from 'design-kit'
import { ScrollView } from 'react-native'
import type { ClaimOrder } from '../service'

/**
 * Data wins over `onRetry`: if a reload fails while older rows are there, the rows stay and no
 * failure is shown.
 */
interface TransactionsProps {
  /** Undefined until they have loaded. */
  data?: ClaimOrder[]
  /** Set if they could not load. */
  onRetry?: () => unknown
  visible?: boolean
  onClose?: () => void
}

/** The transactions that a claim covers. */
export function Transactions({ data, onRetry, visible = false, onClose }: TransactionsProps) {
  // Undefined data shows the loader, or the failure once `onRetry` is set; `[]` shows the empty
  // page. So a caller must not pass `[]` while still loading, or the user would read "No
  // transactions". Orders carry no id, hence the index as key.
  return (
    <Popup visible={visible} title="View Transactions" titleStyle={styles.title} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.list}>
        {data?.map((order, index) => (
          <Transaction key={index} {...order} />
        ))}
        {data?.length === 0 && <EmptyPage title="No transactions" containerStype={styles.empty} />}
        {!data && (onRetry ? <LoadFailed onRetry={onRetry} style={{ marginTop: 0 }} /> : <Loading />)}
      </ScrollView>
    </Popup>
  )
}

/**
 * The URL of the picture is also its key. Rows are keyed by index, so a row can be given another
 * order; a new URL then mounts a fresh image, and no loading or failed state carries over from the
 * previous one.
 */
function Transaction({ orderAmount, orderTypeName, orderCreatedTime, companyIconUrl }: ClaimOrder) {
  const { colors } = useTheme()
  return (
    <Flex style={[styles.row, { borderColor: colors.colorSeparateLine }]}>
      <LoadWithDefaultImage
        key={companyIconUrl}
        source={{ uri: companyIconUrl }}
        fallback={<RefundPicture />}
        style={styles.picture}
      />
      <Box flex={1} style={styles.text}>
        <Text variant="fontT3" color="colorTextMain" numberOfLines={2}>
          {orderTypeName}
        </Text>
        <Text variant="fontT2" color="colorTextAssist" style={styles.time}>
          {formatLocalTime(orderCreatedTime, 'DD MMM,YYYY,HH:mm')}
        </Text>
      </Box>
      <Text color="colorTextMain" style={styles.amount}>
        {amountFormat(orderAmount)}
      </Text>
    </Flex>
  )
}

/**
 * Uses the same `picture` style as the image it replaces, so the text beside it does not move when
 * the fallback appears.
 */
function RefundPicture() {
  const { colors } = useTheme()
  return (
    <Box alignItems="center" justifyContent="center" backgroundColor="colorPrimarySecondary" style={styles.picture}>
      <IconFont name="Withdraw" size={pxToDp(20)} color={colors.colorPrimary} />
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  title: { justifyContent: 'center' },
  list: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16, gap: 12 },
  empty: { paddingTop: 12 },
  row: { padding: 12, borderWidth: ONE_PIXEL, borderRadius: 12 },
  picture: { width: 36, height: 36, borderRadius: pxToDp(18) },
  text: { marginHorizontal: 12 },
  time: { marginTop: 2 },
  amount: numberFont(14),
})
