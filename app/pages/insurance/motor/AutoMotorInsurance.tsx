/*
 * Shows one quoted motor vehicle with its covers and price, and places the order for it. The first
 * quotation arrives in the route parameters, and choosing another vehicle asks the service for a
 * new one. The chosen vehicle drives the load, the load gives the quotation, and the quotation
 * gives the rows, the covers, the price bar and the body of the order. The terms must pass before
 * an order is created.
 */
import type { Navigation } from 'app/bridge'
import { backToPage } from 'app/bridge/back'
import { LoadFailed } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import { Flex, px } from 'design-kit'
import { useState } from 'react'
import { MotorCoversCard } from '../components/Covers'
import { InsurancePage } from '../components/InsurancePage'
import { CardTitle, Link, PriceBar, TextValue } from '../components/parts'
import { useTerms } from '../components/Terms'
import { REFUSAL } from '../constants'
import { tellInsuranceFailure } from '../form'
import { useOrder } from '../order/useOrder'
import { fullName } from '../rules'
import { createMotorInsureOrder, quoteSaved } from '../service'
import type { ProductParams, Quotation, Vehicle } from '../types'

interface Props {
  navigation: Navigation
  route: { params?: ProductParams & Quotation }
}

/** The quoted motor order. */
export default function AutoMotorInsurance({ navigation, route }: Props) {
  // What remains after the code and the name are taken out is the quotation itself, since the
  // previous screen spreads it into the same parameters.
  const { insuranceCode, insuranceName, ...firstQuote } = route.params ?? {}
  const terms = useTerms(insuranceCode)
  const [chosen, setChosen] = useState<Vehicle>(firstQuote.vehicleInfo ?? {})
  // The registration number is the key, so another vehicle means another quotation. The quotation
  // in `given` belongs to the vehicle that the page opened with.
  const load = useLoad<Quotation>(() => quoteSaved(insuranceCode, chosen).then(dataOf), {
    key: chosen.registrationNo,
    given: firstQuote,
    keepsFresh: true,
    onFailure: tellInsuranceFailure,
  })
  const quote = load.data ?? {}
  const { premiumInfo } = quote
  const { placeOrder } = useOrder(navigation, { price: premiumInfo, pricedBy: load, terms })
  // A quotation without vehicle details still leaves the registration number to show and to name
  // in the order.
  const vehicle: Vehicle = quote.vehicleInfo ?? { registrationNo: chosen.registrationNo }

  function changeVehicle() {
    // It may also be edited there, or deleted.
    load.doubt()
    // The list returns the member's choice through setChosen. That changes the key of the load,
    // and the price and covers follow from the new quotation.
    navigation.navigate('InsuranceMotorSelect', {
      insuranceCode,
      insuranceName,
      vehicleId: chosen.id,
      onSelectCallback: setChosen,
    })
  }

  function next() {
    if (!terms.passes()) return
    const { vehicleChannelId, registrationNo } = vehicle
    placeOrder({
      // The premium sent is the amount of the quotation on screen, so it must come from the same
      // quote as the vehicle's channel id.
      create: () => createMotorInsureOrder({ insuranceCode, vehicleChannelId, premium: premiumInfo?.amount }),
      insuranceName,
      insuredName: registrationNo,
      usesKitToast: true,
      refusals: {
        [REFUSAL.VEHICLE_INSURED]: () => ({
          title: 'Reminder',
          content: `This vehicle is insured with ${insuranceName}, and it cannot be insured again until the current policy expires.`,
          onPress: () => backToPage(navigation, 'MotorInsurancePreview', { insuranceCode, insuranceName }),
        }),
      },
    })
  }

  // The order of the keys is the order on screen, and a row with an empty value is left out. A
  // missing make joins as an empty string, so a model "Corolla" alone gives " Corolla", which trim
  // turns into "Corolla".
  const rows = {
    'Registration No.': vehicle.registrationNo,
    Vehicle: [vehicle.vehicleMake, vehicle.vehicleModel].join(' ').trim(),
    'Vehicle Value': vehicle.vehicleValue ? amountFmt(vehicle.vehicleValue) : '',
    Owner: fullName(vehicle).trim(),
  }

  // The page is told that the load has not failed because the failure is shown in place of the
  // covers. The vehicle card and its Change link thus stay within reach when one vehicle cannot be
  // quoted.
  return (
    <InsurancePage
      {...{ navigation, terms }}
      title={insuranceName}
      load={{ ...load, hasFailed: false }}
      foot={<PriceBar price={load.isLoading ? undefined : premiumInfo} onNext={next} />}
    >
      <FormCard paddingBottom="spacingX2">
        <Flex marginBottom="spacingX2">
          <CardTitle>Insured Vehicle</CardTitle>
          <Link text="Change" onPress={changeVehicle} />
        </Flex>
        {Object.entries(rows).map(([title, value]) => !!value && <TextValue key={title} {...{ title, value }} />)}
      </FormCard>
      {load.hasFailed ? (
        <LoadFailed onRetry={load.reload} style={{ marginTop: px(24) }} />
      ) : (
        <MotorCoversCard insuranceCode={insuranceCode} insuranceTermList={quote.insuranceCoversList} />
      )}
    </InsurancePage>
  )
}
