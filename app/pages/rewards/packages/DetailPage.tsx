/*
 * Shows one order of a coupon package, read by the order number in the route's params. orderIn
 * lets a refusal that contains an order count as data, marked with isRefused, so the page can draw
 * such an order but must not present it as successful. Missing fields pass to the rows as
 * undefined, and a failed read adds a Retry button to the header.
 */
import { PackageIcon } from 'app/assets/coupon-package/pictures'
import { copyToClipboard } from 'app/bridge/clipboard'
import { pageToCustomerService } from 'app/bridge/links'
import { Card, customerServiceEntry, OrderResultHeader, OrderResultItem, TransactionHelpBlock } from 'app/components'
import { useLoad } from 'app/request'
import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { Box, Button, IconFont, px, useTheme } from 'design-kit'
import { RewardsPage } from '../components/RewardsPage'
import { orderIn } from '../model'
import { couponPackageOrderDetails } from './service'

/** One order of a coupon package. */
export default function DetailPage({ route: { params } }: { route: { params?: { orderNo?: string } } }) {
  const { colors } = useTheme()
  // Without an order number this is empty, which also sets enabled to false for the read below.
  const asked = params?.orderNo ?? ''
  const read = useLoad(() => orderIn(couponPackageOrderDetails(asked)), {
    key: asked,
    enabled: !!asked,
    keepsFresh: true,
  })
  // The empty object stands in while loading, after a failure and for a reply without an order, so
  // the fields below can be read in each case.
  const order = read.data?.order ?? {}
  // As a const of its own it keeps its narrowed type inside the onPress closure of the copy icon;
  // order.orderNo would not.
  const { orderNo } = order
  // Decides whether a missing status text may be shown as a status. An accepted order of {
  // payAmount: 100 } gives true, and the header says 'successful'. The same data in a refusal
  // gives false, so the status is hidden; a refusal with the text 'Failed' still shows that text.
  const isRead = !!read.data?.order && !read.data.isRefused

  // The amount is '--' unless an order was read, so that a failure does not look like a sum of
  // money.
  return (
    <RewardsPage useScroll hasGreyBar loadingMask title="Transaction Detail" loading={read.isLoading}>
      <Box gap="spacingX6" paddingVertical="spacingX6">
        <OrderResultHeader
          url={order.iconurl}
          fallback={<PackageIcon size={px(40)} />}
          title={order.payeeName}
          amount={read.data?.order ? getAmountWithCurrency(order.payAmount) : '--'}
          orderStatusDesc={order.orderStatusDesc ?? ''}
          hidesStatus={!isRead && !order.orderStatusDesc}
        >
          {read.hasFailed && <Button type="text" title="Retry" onPress={read.reload} style={{ alignSelf: 'center' }} />}
        </OrderResultHeader>
        <Card paddingHorizontal="spacingNull" gap="spacingX10">
          <OrderResultItem title="Item Name" value={order.couponName} />
          <OrderResultItem title="Transaction Type" value={order.transTypeDesc} />
          <OrderResultItem title="Payment Method" value={order.paymentMethodDesc} />
          <OrderResultItem
            title="Transaction ID"
            value={orderNo}
            iconfontView={
              !!orderNo && (
                <IconFont
                  name="Copy"
                  size={px(16)}
                  color={colors.colorTextNormal}
                  accessibilityLabel="Copy"
                  onPress={() => copyToClipboard(orderNo)}
                />
              )
            }
          />
          <OrderResultItem
            title="Completion Time"
            value={formatLocalTime(order.payFinishTime, 'MMM DD, YYYY hh:mm A')}
          />
          <OrderResultItem title="Beneficiary Account" value={order.beneficiaryAccount} />
        </Card>
        <TransactionHelpBlock
          title="Any Questions about this transaction?"
          entries={[customerServiceEntry(() => pageToCustomerService('couponPackage'))]}
        />
      </Box>
    </RewardsPage>
  )
}
