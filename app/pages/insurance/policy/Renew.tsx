/*
 * Previews the renewal of an order and places a new order for it. The preview supplies the price,
 * the covers, the insured person and the duration; the price and the load also go to `useOrder`,
 * and the insurance code to `useTerms`. Pressing the price bar runs the terms check and then hands
 * `placeOrder` a function that creates the renewal order with the chosen switch.
 */
import type { Navigation } from 'app/bridge'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { Modal } from 'design-kit'
import { useState } from 'react'
import { logClick } from '../analytics'
import { RenewalBox } from '../components/AutoRenewal'
import { CoverListView } from '../components/Covers'
import { InsurancePage } from '../components/InsurancePage'
import { PriceBar, TextValue } from '../components/parts'
import { useTerms } from '../components/Terms'
import { tellInsuranceFailure } from '../form'
import { useOrder } from '../order/useOrder'
import { fullName, getDurationTextByType } from '../rules'
import { createRenewalOrder, getRenewalPreview } from '../service'

interface Props {
  navigation: Navigation
  route: { params?: { orderId?: string; insuranceName?: string } }
}

export default function Renew({ navigation, route }: Props) {
  const { orderId, insuranceName: givenName } = route.params ?? {}
  // Auto-renewal starts on, so an untouched form sends 1 for the switch.
  const [renews, setRenews] = useState(true)
  const load = useLoad(() => getRenewalPreview(orderId).then(dataOf), {
    keepsFresh: true,
    onFailure: tellInsuranceFailure,
  })
  // The name from the route stands in until the preview brings one; the other fields stay
  // undefined till then.
  const { insuranceName = givenName, insuranceCode, insured, premiumDTO, insuranceCoversList } = load.data ?? {}
  // The same value is shown and sent with the order. A 2 reads "1 Quarter", a number outside the
  // table such as 3 reads "1 Year", and 0 or a missing value reads "--".
  const durationType = premiumDTO?.renewalIndex
  const terms = useTerms(insuranceCode)
  const { placeOrder } = useOrder(navigation, { price: premiumDTO, pricedBy: load, terms })

  function setAutoRenewal(isOn: boolean) {
    // Turning on takes effect at once, while turning off has to be confirmed.
    if (isOn) return setRenews(true)
    Modal.confirm({
      title: 'Sure you want to turn off Auto-Renewal',
      content: 'Claims will not be able to processed when policies expired.',
      okText: 'Keep it on',
      cancelText: 'Turn off',
      // The cancel button is the one that turns renewal off. "Keep it on" needs no handler, as
      // `renews` has not changed yet.
      onCancel: () => setRenews(false),
    })
  }

  function next() {
    logClick('InsuranceRenewPolicy_Next', insuranceName)
    if (!terms.passes()) return
    placeOrder({
      // Passed as a function, so no order is created until `placeOrder` calls it. `Number` turns
      // true into 1 and false into 0.
      create: () => createRenewalOrder({ orderId, renewalSwitch: Number(renews), durationType }),
      insuranceName,
      insuredName: fullName(insured),
    })
  }

  const foot = !load.isLoading && <PriceBar price={premiumDTO} onNext={next} />
  return (
    <InsurancePage title="Renew Policy" {...{ navigation, load, terms, foot }}>
      <FormCard paddingTop="spacingX2">
        <TextValue title="Insurance Name" value={insuranceName} />
        <TextValue title="Insured" value={fullName(insured)} />
        <TextValue title="Duration" value={durationType ? getDurationTextByType(durationType) : '--'} />
        <RenewalBox isOn={renews} onChange={setAutoRenewal} />
      </FormCard>
      {!!insuranceCoversList?.length && (
        <CoverListView isShowPoint insuranceCode={insuranceCode} insuranceTermList={insuranceCoversList} />
      )}
    </InsurancePage>
  )
}
