/*
 * Sells coupon packages and lets the member subscribe to them. One read of the home data feeds the
 * switch, the packages and the purchase history, and a countdown that ends asks for it again. A
 * purchase creates the order first, settles its amount and only then hands the checkout a way to
 * open the cashier; the result leads to the order's detail page. A change of the subscription goes
 * through the same checkout hook and, once accepted, is written into the shown home data without a
 * new read.
 */
import { CouponsPicture } from 'app/assets/coupon-package/pictures'
import type { Navigation } from 'app/bridge'
import { CashierShowExtra, openNewCashier } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { Card, LoadFailed } from 'app/components'
import { dataOf, dataOr, listIn, toastFailure } from 'app/request'
import { AdaptStyleSheet, boldFont } from 'app/utils'
import { Box, Flex, Modal, px, Switch, Text, useTheme } from 'design-kit'
import { PosterPage } from '../components/PosterPage'
import { useSwitchPage } from '../useSwitchPage'
import { CouponItemCommonLayout } from './components/CouponItemCommonLayout'
import { CouponPackageLayout } from './components/CouponPackageLayout'
import { PurchaseHistoryLayout } from './components/PurchaseHistoryLayout'
import {
  type CouponPackage,
  CouponPackageHome,
  changeSubscription,
  couponPackageOrderDetails,
  createCouponPackageOrder,
  getCouponPackageHome,
} from './service'

// UNCONFIRMED(operations): the guide, and what the dialog says of the subscription.
const GUIDE = [
  '1. The coupons are added to My Coupons as soon as your payment is complete.',
  '2. Each coupon can be used once, within the time shown on it.',
  '3. A package cannot be refunded or passed on to someone else.',
]
const SUBSCRIPTION = 'We will tell you whenever a new package goes on sale. You can switch this off at any time.'

/**
 * The spread order matters: the defaults of CouponPackageHome come first, so a field that the
 * reply contains replaces its default and one that it lacks keeps it.
 */
const readHome = async () => ({ ...new CouponPackageHome(), ...(await getCouponPackageHome().then(dataOr({}))) })

/** The new order, with its amount: if the reply lacks it, that of the package, or else of the order's detail. */
async function createOrder({ packageId, salePrice }: CouponPackage) {
  // The price shown on the button is sent along as amount, in the same unit as salePrice.
  const order = dataOf(await createCouponPackageOrder({ packageId, amount: salePrice, isBlackBox: true }))
  // An amount of 0 in the reply is kept, because ?? moves on to the package's price only for null
  // or undefined.
  const orderAmount = order.orderAmount ?? salePrice
  // The detail is read only when both amounts are missing and there is a number to ask for. With a
  // reply of just orderNo 'CB1' and no salePrice, the amount becomes the detail's payAmount.
  // Without an orderNo the amount stays undefined, and buy stops there.
  if (orderAmount !== undefined || !order.orderNo) return { ...order, orderAmount }
  return { ...order, orderAmount: dataOf(await couponPackageOrderDetails(order.orderNo)).payAmount }
}

/** Bundles of coupons on sale, and those that the member has bought. */
export default function CouponPackagePage({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  // Sales that end together ask for one reload.
  const home = useSwitchPage(readHome, { dropsWhileBusy: true })
  // Passed to the countdown of each package, which calls it when its time is up.
  const refreshHome = () => void home.refresh()

  const { pay, run } = useCheckout({
    // It is a shop: the same package may be bought again.
    onReturn: () => {},
    onResult: ({ orderNo }) => navigation.navigate('CouponPackageOrderDetail', { orderNo }),
  })

  // The function given to pay returns the order number and an open callback, so the order exists
  // before the cashier is opened. A failure in any of these steps ends in toastFailure.
  const buy = (item: CouponPackage) =>
    pay(async () => {
      // The loader spans the whole of createOrder, including the second request that it may make
      // for the amount.
      const created = await withPageLoading(() => createOrder(item))
      // A missing transType reaches the cashier as an empty string, which the tests check.
      const { orderNo, orderAmount, transType = '', calculationExtInfo } = created
      // Stops before the cashier opens when no source named an amount. Only undefined is refused,
      // so an amount of 0 passes.
      if (orderAmount === undefined) throw new Error('There is no order to pay')
      const extras = [CashierShowExtra('Item Name', item.packageName ?? 'Coupon Package')]
      return { orderNo, open: order => openNewCashier(orderAmount, order, transType, calculationExtInfo, extras) }
    }).catch(toastFailure)

  const subscribe = (isOn: boolean) =>
    void run(async () => {
      // The flag changes below only after this request has succeeded. If it fails, setData is
      // skipped and home.answerFailedChange decides what the page shows.
      await withPageLoading(() => changeSubscription(isOn ? '1' : '0'))
      home.setData(shown => ({ ...shown, subscriptionSwitch: isOn }))
    }).catch(home.answerFailedChange)

  // Only switching on asks first; switching off calls subscribe(false) directly. Nothing is sent
  // and home.data stays as it is until the member confirms.
  const askToSubscribe = () =>
    Modal.confirm({
      icon: <CouponsPicture width={px(120)} />,
      title: 'Never miss a package',
      content: SUBSCRIPTION,
      okText: 'Subscribe',
      onOk: () => subscribe(true),
    })

  // A default home stands in until the first read is done, so that taking it apart cannot fail.
  // The purchases are split off here because the next line must search the rest alone.
  const { couponOrderDTOs, ...sale } = home.data ?? new CouponPackageHome()
  // The tests send the packages as `sales` instead of couponPackageDTOs and still expect them on
  // the page. With couponOrderDTOs left in, there would be a second list that could be taken for
  // the packages.
  const packages = listIn(sale, 'couponPackageDTOs') ?? []
  // The failure card and the home data have separate conditions, so both can be on screen if older
  // data is still there. The buying guide depends on neither and is drawn while loading too.
  return (
    <PosterPage navigation={navigation} title="Coupon Packages" color={colors.colorPrimary} loading={home.isLoading}>
      <Flex style={styles.top}>
        <Box flex={1} gap="spacingX3">
          <Text style={styles.slogan}>Pay less on every bill</Text>
          <Text variant="fontT2" color="colorPrimaryDisabled">
            Many coupons in one package
          </Text>
        </Box>
        <CouponsPicture width={px(150)} />
      </Flex>
      <Box gap="spacingX6" style={styles.cards}>
        {home.hasFailed && (
          <Card padding="spacingNull">
            <LoadFailed onRetry={home.reload} style={styles.failure} />
          </Card>
        )}
        {home.data && (
          <>
            <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" padding="spacingX6">
              <Text variant="fontT3_M" color="colorPrimary" flex={1}>
                Subscribe to coupon packages
              </Text>
              <Switch
                accessibilityLabel="Subscription"
                checked={home.data.subscriptionSwitch}
                activeBackground={colors.colorSuccess}
                onChange={isOn => (isOn ? askToSubscribe() : subscribe(false))}
              />
            </Flex>
            {packages.map((item, place) => (
              <CouponPackageLayout
                key={item.packageId ?? place}
                item={item}
                refreshHome={refreshHome}
                onBuy={() => buy(item)}
              />
            ))}
            {packages.length === 0 && (
              <CouponItemCommonLayout title="Flash Sale">
                <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginVertical="spacingX8">
                  No package is on sale right now.
                </Text>
              </CouponItemCommonLayout>
            )}
            <PurchaseHistoryLayout navigation={navigation} list={couponOrderDTOs} />
          </>
        )}
        <CouponItemCommonLayout title="Buying Guide">
          {GUIDE.map(line => (
            <Text key={line} variant="fontT2" color="colorTextMain">
              {line}
            </Text>
          ))}
        </CouponItemCommonLayout>
      </Box>
    </PosterPage>
  )
}

/**
 * The negative top margin of cards equals the bottom padding of top, so the first card slides up
 * over the poster by 24 without covering its text.
 */
const styles = AdaptStyleSheet.create({
  top: { minHeight: px(250), paddingTop: 92, paddingBottom: 24, paddingHorizontal: 16, gap: px(8) },
  slogan: boldFont(24, '#FFFFFF'),
  cards: { marginTop: -24, marginHorizontal: 16, marginBottom: 16 },
  failure: { marginTop: 16, marginBottom: 24 },
})
