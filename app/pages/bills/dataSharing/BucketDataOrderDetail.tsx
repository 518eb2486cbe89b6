/*
 * Shows one commission, fetched by the order number in the route's parameters. The page component
 * owns the request, the loading mask and the retry; Detail gets the loaded record and lays out the
 * amounts, the destination and the link to the order behind it. Both take their colours from
 * useTheme.
 */
import type { Navigation } from 'app/bridge'
import { copyToClipboard, tellCopied } from 'app/bridge/clipboard'
import { pageToAppPage } from 'app/bridge/links'
import {
  Card,
  LabelRow,
  LoadFailed,
  OrderDetailHeader,
  OrderDetailItem,
  Page,
  TransactionHelpBlock,
} from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { formatLocalTime, getAmountWithCurrency, unlessFastClick } from 'app/utils'
import { Box, IconFont, px, useTheme } from 'design-kit'
import { commissionLogo } from './constants'
import { type BucketDataCommissionDetail, getBucketDataOrderDetail } from './service'

const copy = (text: string) => copyToClipboard(text, tellCopied)

/** One commission: its amounts, where it went, and the order that earned it. */
export default function BucketDataOrderDetail({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { orderNo?: string } }
}) {
  const { colors } = useTheme()
  const detail = useLoad(() => getBucketDataOrderDetail({ orderNo: route.params?.orderNo }).then(dataOf), {
    keepsFresh: true,
  })

  return (
    <Page
      useScroll
      scrollProps={{ showsVerticalScrollIndicator: false }}
      loading={detail.isLoading}
      loadingMask
      style={{ backgroundColor: colors.colorBackgroundGray }}
      statusBar={{ backgroundColor: colors.colorBackgroundWhite }}
      title="Transaction Details"
      navStyle={{ backgroundColor: colors.colorBackgroundWhite }}
    >
      {detail.hasFailed && <LoadFailed onRetry={detail.reload} />}
      {detail.data && <Detail detail={detail.data} navigation={navigation} />}
    </Page>
  )
}

/**
 * Rows without a value are left out: the WHT line needs a tax above 0, "Credited to" a payment
 * method, and "Transaction ID" a number or a link. The `!!` matters because React Native does not
 * accept a bare string outside a Text, which an empty value would otherwise leave behind.
 */
function Detail({ detail, navigation }: { detail: BucketDataCommissionDetail; navigation: Navigation }) {
  const { colors } = useTheme()
  // The defaults spare the rows below their checks for undefined: a missing tax becomes 0 and
  // hides its line, and with a missing orderNo a tap on the copy row does nothing.
  const { orderNo = '', withholdingTax = 0, paymentMethodDesc, shareOrderNo = '', shareOrderUrl } = detail
  // Formatted once for both the header and the "Credited Amount" line, so the two agree. The tax
  // is not subtracted here: amount, tax and credited amount are three separate values of the
  // reply.
  const credited = getAmountWithCurrency(detail.payAmount)
  // The icon has no press handler of its own; the row's itemCallback does the work.
  const icon = (name: 'Copy' | 'right') => <IconFont name={name} size={px(14)} color={colors.colorTextAssist} />

  return (
    <Box paddingVertical="spacingX8" style={{ gap: px(12) }}>
      <OrderDetailHeader
        title={detail.orderTitle}
        amount={credited}
        url={commissionLogo()}
        orderStatusDesc={detail.statusDesc}
      >
        <AmountLine title="Amount" value={getAmountWithCurrency(detail.businessAmount)} />
        {withholdingTax > 0 && <AmountLine title="WHT" value={`- ${getAmountWithCurrency(withholdingTax)}`} />}
        <AmountLine title="Credited Amount" value={credited} isSum />
      </OrderDetailHeader>
      <Card padding="spacingNull">
        <OrderDetailItem title="Transaction Type" value="Commission" />
        {!!paymentMethodDesc && <OrderDetailItem title="Credited to" value={paymentMethodDesc} />}
        <OrderDetailItem
          title="Commission ID"
          value={orderNo}
          rightIconFont={icon('Copy')}
          itemCallback={() => orderNo && copy(orderNo)}
        />
        <OrderDetailItem title="Completion Time" value={formatLocalTime(detail.completeTime, 'HH:mm, MMM DD, YYYY')} />
        {!!(shareOrderUrl || shareOrderNo) && (
          <OrderDetailItem
            title="Transaction ID"
            value={shareOrderNo}
            rightIconFont={icon('right')}
            itemCallback={unlessFastClick(() => pageToAppPage(shareOrderUrl, navigation))}
          />
        )}
      </Card>
      <TransactionHelpBlock customerUrl={detail.faqUrl} orderNo={orderNo} showFeedback={false} />
    </Box>
  )
}

/**
 * isSum gives the value the main text colour, so the credited total stands out from the lines that
 * lead to it.
 */
const AmountLine = ({ title, value, isSum }: { title: string; value: string; isSum?: boolean }) => (
  <LabelRow
    label={title}
    value={value}
    valueColor={isSum ? 'colorTextMain' : 'colorTextAssist'}
    alignSelf="stretch"
    height={px(30)}
  />
)
