/*
 * Shows a booking page in a web view and turns its payment messages into orders. The two addresses
 * from the route are resolved first, and unless both pass, a notice takes the place of the web
 * view. From then on the web page drives the screen: its navigation events update the back
 * handling or close the screen, and an accepted message goes to `handleToPay`, which creates an
 * order and gives `useCheckout` the function that opens the cashier.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { pageToCashier } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { LoadFailed } from 'app/components'
import { ORDER_TYPE, TRANS_TYPE } from 'app/constants'
import { type WebPage, WebView } from 'app/platform/WebView'
import { dataOf, toastSorry } from 'app/request'
import { isAndroid, useNavigationBar } from 'app/utils'
import { Box, KeyboardArea, NavBar, Text, useStatusBarHeight } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { BillPage } from '../components/BillPage'
import { createTripOrder } from '../giftCard/service'
import { light } from '../look'
import {
  isAllowedTripUrl,
  isTrustedMessageOrigin,
  resolveTripWebViewUrl,
  TRIP_EXIT_URL,
  TRIP_ORIGINS,
} from './addresses'

interface TripParams {
  /** Of the booking page. */
  url?: string
  /** An address on the host that may ask for a payment. */
  host?: string
  /**
   * These four go into the order as they came, undefined included. `billerName` is also one of the
   * lines for the cashier.
   */
  billerId?: string
  billerName?: string
  itemId?: string
  itemName?: string
}

/**
 * Adds a viewport as wide as the device and turns zooming off. The script ends in `true` because
 * the web view expects an injected script to end in a plain value.
 */
const FIT_TO_PHONE = `(function () {
  var meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0';
  document.head.appendChild(meta);
})(); true;`

/** The travel partner's booking page, whose bookings are paid at the host's checkout. */
export default function TripBookingWebView({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: TripParams }
}) {
  const { url, host, billerId, billerName, itemId, itemName } = route.params ?? {}
  // Both results are undefined unless the text is an https address on an allowed host, so the one
  // check before the web view covers a missing parameter as well as a foreign address.
  const pageUrl = resolveTripWebViewUrl(url)
  const trustedUrl = resolveTripWebViewUrl(host)
  const { navigationBarHeight } = useNavigationBar()
  const paddingTop = useStatusBarHeight()
  const webPage = useRef<WebPage>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  // Runs again when `canGoBack` changes. What `registerBackHandler` returns becomes the effect's
  // cleanup, so the handler does not outlive the web page's history.
  useEffect(() => {
    // The iPhone's swipe leaves the screen: the page has no bar.
    if (canGoBack && isAndroid()) return registerBackHandler(navigation, () => webPage.current?.goBack())
  }, [canGoBack, navigation])
  // The booking page itself asks the partner what has been paid.
  const { pay } = useCheckout({ onReturn() {} })

  // The message's text goes into the order unread. Nobody waits for the promise, so a failure has
  // to end here, in the toast.
  const handleToPay = (tripComExtraInfo: string) =>
    void pay(async () => {
      const order = await withPageLoading(() =>
        createTripOrder({
          billerId,
          billerName,
          paymentItemId: itemId,
          paymentItemName: itemName,
          transType: TRANS_TYPE.TRIP,
          tripComExtraInfo,
          isBlackBox: true,
        }).then(dataOf),
      )
      // The defaults replace undefined fields, not null ones. `orderNo` gets no default and is
      // passed on as the reply has it.
      const { businessAmount = 0, calculationExtInfo = '', fullName = '', phone = '' } = order
      const lines = [
        { key: 'Biller Name', value: billerName ?? '' },
        { key: 'Account Name', value: fullName },
        { key: 'User Id', value: phone },
      ]
      return {
        orderNo: order.orderNo,
        // Keeps the amount and the lines of this order, while the order number comes in as an
        // argument.
        open: orderNo =>
          pageToCashier(
            businessAmount,
            orderNo,
            TRANS_TYPE.TRIP,
            ORDER_TYPE.UTILITIES_SERVICE,
            calculationExtInfo,
            lines,
          ),
      }
    }).catch(toastSorry)

  // Without `trustedUrl` no message could match and the page could not ask for a payment, so it is
  // required too. This return stands after the hooks because React needs them to run in the same
  // order at each render.
  if (!pageUrl || !trustedUrl) {
    return (
      <BillPage navigation={navigation} color={light.white}>
        <Box flex={1} justifyContent="center" padding="spacingX16">
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            Unable to load trip page. Please try again later.
          </Text>
        </Box>
      </BillPage>
    )
  }
  return (
    // On iOS a web page keeps its own fields above the keyboard.
    <KeyboardArea enabled={isAndroid()}>
      <Box flex={1} style={{ paddingTop, paddingBottom: navigationBarHeight }}>
        <WebView
          ref={webPage}
          source={{ uri: pageUrl }}
          originWhitelist={TRIP_ORIGINS}
          injectedJavaScript={FIT_TO_PHONE}
          onShouldStartLoadWithRequest={request => isAllowedTripUrl(request.url)}
          onNavigationStateChange={state => {
            // Feeds the effect above, which takes over the back action while the web page has
            // history.
            setCanGoBack(state.canGoBack)
            // The whole address must match: the exit address with a query or a longer path does
            // not close the screen.
            if (state.url === TRIP_EXIT_URL) RNBridge.pop(navigation)
          }}
          renderError={() => (
            <Box backgroundColor="white" style={StyleSheet.absoluteFill}>
              <NavBar onBack={() => RNBridge.pop(navigation)} />
              <LoadFailed onRetry={() => webPage.current?.reload()} />
            </Box>
          )}
          onMessage={({ nativeEvent: message }) => {
            // Host names are compared, not paths, so a message from another page of the same host
            // counts, while one from a different allowed host is ignored. An empty message starts
            // no order.
            if (message.data && isTrustedMessageOrigin(message.url, trustedUrl)) handleToPay(message.data)
          }}
        />
      </Box>
    </KeyboardArea>
  )
}
