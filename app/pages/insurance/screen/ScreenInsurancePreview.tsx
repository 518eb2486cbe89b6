/*
 * Offers the screen warranty for the phone that runs the app. The make and model, read from the
 * host, go into both the preview request and the order, so the phone that is priced is also the
 * one insured. `usePreview` supplies the preview and the chosen `option`; `useOrder` takes that
 * price, the terms and the function that loads the price again. `next` lets an order through once
 * there is an option and the terms pass.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { failureOf, isLeftToHost, REQ_SUCCESS, TRY_AGAIN } from 'app/request'
import { decimalToCents, fromJson, ok_str } from 'app/utils'
import { Modal } from 'design-kit'
import { useState } from 'react'
import { logClick, logView } from '../analytics'
import { CoverListView } from '../components/Covers'
import { TextValue } from '../components/parts'
import { useTerms } from '../components/Terms'
import { PlanCard, ProductPage } from '../order/ProductPage'
import { holderRefusals, useOrder } from '../order/useOrder'
import { usePreview } from '../order/usePreview'
import { createBrokenInsureOrder, getInsureBrokenPreviewV2 } from '../service'
import type { ProductParams } from '../types'

const NOT_COVERED =
  'Screen Warranty isn’t available for your device just yet. \n\nWe’re adding more models soon, and yours will be included in the upcoming plans. Thanks for your patience!'

function thisPhone() {
  // The host hands over the phone's details as JSON text, so they are parsed before the two fields
  // are read.
  const phone = fromJson(RNBridge.getPhoneInfo())
  return { phoneMake: ok_str(phone, 'manufacturer'), phoneModel: ok_str(phone, 'model') }
}

/** Rejects with a reply that has no data. */
const readPreview = (phone: Parameters<typeof getInsureBrokenPreviewV2>[0]) =>
  getInsureBrokenPreviewV2(phone).then(reply => (reply.data ? reply : Promise.reject(reply)))

/** The screen warranty, for the very phone that runs the app. */
export default function ScreenInsurancePreview(props: { navigation: Navigation; route: { params?: ProductParams } }) {
  const { navigation } = props
  const params = props.route.params ?? {}
  const { insuranceCode } = params
  // `thisPhone` is passed, not called, so React runs it for the first render and later renders
  // keep the same object.
  const [phone] = useState(thisPhone)
  const deviceName = `${phone.phoneMake} ${phone.phoneModel}`
  const terms = useTerms(insuranceCode)
  const [renews, setRenews] = useState(false)
  const leave = () => RNBridge.pop(navigation)

  const product = usePreview({ insuranceCode, ...phone }, readPreview, {
    // A reply without premiums still counts as data: it means there is nothing to sell for this
    // model. Both ways of closing the message leave the page, and the view is logged only when
    // there is a price.
    onData: ({ premiumList, insuranceName: name }) =>
      premiumList?.length
        ? logView('evet_Type', { screen_name: 'Insurance_Detail' }, name)
        : Modal.alert({ content: NOT_COVERED, okText: 'OKay', onPress: leave, onClose: leave }),
    // The chain stops at the first true part, so the toast is shown only for a failure that is not
    // left to the host and has no success code. A reply that `readPreview` rejected for its lack
    // of data can carry that code, and then stays silent.
    onFailure: error =>
      isLeftToHost(error) || failureOf(error).respCode === REQ_SUCCESS || RNBridge.showShortToast(TRY_AGAIN),
  })
  const { preview, option } = product
  // Until the preview brings a name, the one from the route is used.
  const insuranceName = preview.insuranceName ?? params.insuranceName

  const { placeOrder } = useOrder(navigation, {
    price: option,
    pricedBy: product.load,
    terms,
    businessType: 'screen',
  })

  function next() {
    logClick('InsuranceDetail_Next', insuranceName)
    if (!option || !terms.passes()) return
    const { durationType, amount } = option
    // UNCONFIRMED(back-end): the unit of `amount`. Page and checkout take it as kobo, `phoneValue` as naira.
    const phoneValue = decimalToCents(amount)
    placeOrder({
      // `Number` turns the renewal choice into 1 or 0, as `renewalSwitch` is a number in the
      // request.
      create: () =>
        createBrokenInsureOrder({ renewalSwitch: Number(renews), durationType, insuranceCode, ...phone, phoneValue }),
      insuranceName,
      insuredName: deviceName,
      refusals: holderRefusals(navigation),
    })
  }

  return (
    <ProductPage
      {...{ navigation, preview, terms }}
      params={{ ...params, insuranceName }}
      load={product.load}
      price={option}
      onNext={next}
    >
      <PlanCard title="Your Plan" {...{ product, renews, setRenews }}>
        <TextValue title="Device" value={deviceName} frameStyle={{ paddingBottom: 0 }} />
      </PlanCard>
      <CoverListView isShowPoint insuranceCode={insuranceCode} insuranceTermList={preview.insuranceCoversList} />
    </ProductPage>
  )
}
