/*
 * Shows the outcome of an insurance order. The route parameters go to a result hook, together with
 * a function that turns the reply, or its absence, into a page model, and the page draws that
 * model with one extra element under its rows. For a screen cover, the buttons and that element
 * lead on to registering the device.
 */
import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { TransResultPage, useTransResult } from 'app/components/savings'
import { isFastClick, onAutoCheckKey } from 'app/utils'
import { Box } from 'design-kit'
import { logView } from '../analytics'
import { Link, Notice } from '../components/parts'
import { type OrderResult, obtainResultModel } from './resultModel'

interface Props {
  navigation: Navigation
  /** A `businessType` of "screen" leads on to registering the phone. */
  route: { params?: { transType?: string; orderId?: string; businessType?: string } }
}

export default function InsuranceTransResult({ navigation, route }: Props) {
  const transType = onAutoCheckKey('transType', route.params)
  const orderId = onAutoCheckKey('orderId', route.params) ?? ''
  const isWarranty = onAutoCheckKey('businessType', route.params) === 'screen'
  const register = () => navigation.navigate('ScreenInsuranceInfo', { orderId, transType })

  const result = useTransResult(
    (data?: OrderResult) => {
      const model = obtainResultModel(transType, orderId, data, navigation)
      // This list replaces the model's own buttons instead of joining them, so a screen cover
      // shows none of those that `obtainResultModel` chose.
      const bottom_kvs = [{ text: 'Register Now', type: 1, onAction: register }]
      return isWarranty ? Object.assign(model, { bottom_kvs }) : model
    },
    {
      onRead: ({ data: { insuranceName = '', orderStatus = '' } }) =>
        logView('event_type', { screen_name: 'Insurance_BuyResult' }, `name=${insuranceName}&status=${orderStatus}`),
    },
  )
  const link = result.model.content_view

  const notice = (
    <Notice
      text="Your device needs to be Registered before warranty activation."
      action={{ title: 'Register', onPress: register }}
    />
  )
  // A truthy `isFastClick()` ends the expression early, so that press does not open the detail
  // page.
  const detailLink = !!link.text && (
    <Box alignItems="center" padding="spacingX7">
      <Link text={link.text} onPress={() => isFastClick() || link.onAction()} />
    </Box>
  )
  // A failed load takes the place of both the notice and the detail link, because it comes first
  // in `underRows`.
  const retry = result.load.hasFailed && <LoadFailed onRetry={result.load.reload} />

  return (
    <TransResultPage
      navigation={navigation}
      result={result}
      showsWithoutRecord={!!result.model.request_api && !!orderId}
      underRows={retry || (isWarranty ? notice : detailLink)}
    />
  )
}
