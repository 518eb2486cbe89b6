/*
 * Loads one order by its number and lays it out as a result header, a card of rows and a help
 * block. The caller supplies `read`, which fetches the order, and `describe`, which turns it into
 * texts, so the page knows nothing of the product. `SavingsPage` takes the load and shows its
 * loader or failure view in place of the content.
 */
import type { Navigation } from 'app/bridge'
import { copyValue } from 'app/bridge/clipboard'
import { dataOf, type ResponseEnvelope, useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, IconRight, px, useTheme } from 'design-kit'
import { customerServiceEntry, TransactionHelpBlock } from '../help/TransactionHelpBlock'
import { Card } from '../layout/Card'
import { LabelRow } from '../layout/LabelRow'
import { type OrderHeaderProps, OrderResultHeader } from '../orders/OrderHeader'
import { OrderResultItem } from '../orders/OrderItem'
import { SavingsPage } from './SavingsPage'

export interface DetailRow {
  /**
   * Also the React key of its row, so two rows of one order must not share a title.
   */
  title: string
  value?: string | number
  isCopyable?: boolean
}

interface OrderDetail {
  /** Its status reads "successful" unless `orderStatusDesc` says otherwise. */
  header: OrderHeaderProps
  rows: DetailRow[]
}

interface OrderDetailPageProps<Order> {
  navigation: Navigation
  title?: string
  /** Without it nothing is loaded. */
  orderNo: string | undefined
  read: (orderNo: string) => Promise<ResponseEnvelope<Order>>
  /**
   * Runs again on every render once the order is there, so it should be quick and free of side
   * effects.
   */
  describe: (order: Order) => OrderDetail
  /** The link to the order's account. */
  account?: { title: string; onPress: () => void }
  onService: () => void
  /** Called instead of copying to the clipboard with the toast "Copy successful". */
  onCopy?: (text: string) => void
}

/** One order of a savings product: its amount and status, its rows, the link to its account, and help. */
export function OrderDetailPage<Order>({
  navigation,
  title = 'Transaction Details',
  orderNo = '',
  read,
  describe,
  account,
  onService,
  onCopy = copyValue,
}: OrderDetailPageProps<Order>) {
  const { colors } = useTheme()
  // A missing number has become '' by now, which keeps the load disabled. The number is also the
  // key, so that another order is a load of its own.
  const load = useLoad(() => read(orderNo).then(dataOf), { key: orderNo, enabled: !!orderNo, keepsFresh: true })
  // Stays undefined until there is data, so `describe` never has to cope with a missing order.
  const detail = load.data && describe(load.data)
  // `isNotGetData` holds only while there is neither an order nor a failure, since a failure has
  // its own view with a retry.
  return (
    <SavingsPage navigation={navigation} title={title} load={load} isNotGetData={!detail && !load.hasFailed}>
      {detail && (
        <Box gap="spacingX6" paddingVertical="spacingX4">
          <OrderResultHeader {...detail.header} />
          <Card paddingHorizontal="spacingX6" paddingVertical="spacingNull">
            {detail.rows.map(row => (
              <Row key={row.title} {...row} onCopy={onCopy} />
            ))}
            {account && (
              <Box
                backgroundColor="colorBackgroundGray"
                borderRadius="borderRadiusX4"
                justifyContent="center"
                height={px(42)}
                marginTop="spacingX2"
                marginBottom="spacingX6"
              >
                <OrderResultItem
                  title={account.title}
                  color={colors.colorTextNormal}
                  iconfontView={<IconRight size={px(16)} color={colors.colorTextAssist} />}
                  itemCallback={() => isFastClick() || account.onPress()}
                />
              </Box>
            )}
          </Card>
          <TransactionHelpBlock
            title="Any Questions about this transaction?"
            entries={[customerServiceEntry(onService)]}
          />
        </Box>
      )}
    </SavingsPage>
  )
}

/**
 * The test is against '' and not for truthiness, so a copyable 0 can still be copied, as "0". A
 * missing value becomes '' and gets no copy action.
 */
const Row = ({ title, value = '', isCopyable, onCopy }: DetailRow & { onCopy: (text: string) => void }) => (
  <LabelRow
    label={title}
    value={value}
    gap="spacingX4"
    minHeight={px(48)}
    paddingVertical="spacingX3"
    onCopy={isCopyable && value !== '' ? () => onCopy(String(value)) : undefined}
  />
)
