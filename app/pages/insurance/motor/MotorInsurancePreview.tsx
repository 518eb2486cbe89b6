/*
 * Opens the motor product: it shows the covers, the price and the questions, and takes a
 * registration number to start with. The number can be typed or taken from the member's saved
 * vehicles. On Next it is checked with the back-end, and the answer picks the way on: straight to
 * the quoted order, to the vehicle form for the missing details, or to a message that this vehicle
 * cannot be insured. The product preview and the saved vehicles load separately, so the page works
 * without the latter.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { LoadFailed } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { hasCountNumbers, useOneAtATime } from 'app/utils'
import { Box, Modal, px } from 'design-kit'
import { Chips } from '../components/Chips'
import { MotorCoversCard } from '../components/Covers'
import { Field } from '../components/fields'
import { CardTitle } from '../components/parts'
import { tellInsuranceFailure, useForm } from '../form'
import { ProductPage } from '../order/ProductPage'
import { usePreview } from '../order/usePreview'
import { checkRegistrationNo, getVehicleInfoList, quotation, vehicleInsurancePreview } from '../service'
import type { ProductParams } from '../types'
import { InsuranceFaqList } from './InsuranceFaqList'
import { acceptPrinted } from './model'

interface Props {
  navigation: Navigation
  route: { params?: ProductParams & { isAdd?: boolean } }
}

/**
 * The failure types that are answered with the reminder about an existing policy. Any other
 * refusal gets the general toast.
 */
const HAS_POLICY = [2, 3]

function registrationError(number: string) {
  if (!number) return 'Please enter registration number'
  return hasCountNumbers(number, 2) || hasCountNumbers(number, 3) ? undefined : 'Incorrect registration number'
}

export default function MotorInsurancePreview({ navigation, route }: Props) {
  const params = route.params ?? {}
  const { insuranceCode, insuranceName, isAdd } = params
  const { run } = useOneAtATime()
  const { values, set, typed, passes, scrollRef } = useForm({ registrationNo: '' })
  // The field may hold a trailing blank while the member types, so the check, the navigation and
  // the selected chip all use this trimmed number.
  const registrationNo = values.registrationNo.trim()
  const { preview, load } = usePreview(insuranceCode, vehicleInsurancePreview)
  const vehicles = useLoad(() => getVehicleInfoList(insuranceCode), {
    keepsFresh: true,
    onFailure: tellInsuranceFailure,
  })
  // The first three vehicles are taken before those without a number are dropped, so there may be
  // fewer than three chips. A typed number that is not among them has index -1, which selects
  // none.
  const saved = (vehicles.data?.data ?? []).slice(0, 3).flatMap(vehicle => vehicle.registrationNo ?? [])

  /** A vehicle that is known in full is quoted at once. */
  async function check() {
    const found = dataOf(await checkRegistrationNo(insuranceCode, registrationNo))
    // A quotation needs all three: a positive result, complete details and a channel id. If one is
    // missing, this is falsy and no second request is made.
    const vehicleChannelId = found.result && found.isComplete && found.vehicleInfo?.vehicleChannelId
    // Both returns have a `quote` field, so next() can test it whatever the outcome.
    if (!vehicleChannelId) return { ...found, quote: undefined }
    return { ...found, quote: dataOf(await quotation({ vehicle: { vehicleChannelId }, insuranceCode })) }
  }

  async function next() {
    if (!passes({ registrationNo: registrationError(registrationNo) })) return
    const found = await run(() => withPageLoading(check))
    if (!found) return
    // The order of the branches matters, as the quote is the strongest answer. A vehicle reported
    // as complete but without a channel id has no quote, matches none of the conditions and ends
    // in the toast at the bottom. So does a refusal without a failType, which counts as 0.
    if (found.quote) navigation.navigate('AutoMotorInsurance', { ...found.quote, insuranceCode, insuranceName })
    else if (found.result && !found.isComplete) {
      const data = found.vehicleInfo
      // What is already known goes along as `data`, from which the vehicle form preselects the
      // vehicle type.
      navigation.navigate('MotorInformation', { registrationNo, insuranceCode, insuranceName, isAdd, data })
    } else if (!found.result && HAS_POLICY.includes(found.failType ?? 0)) {
      Modal.alert({
        title: 'Reminder',
        content: "You already have a policy in place. We'll remind you when it's time for renewal.",
        okText: 'Okay',
      })
    } else RNBridge.showShortToast('We cannot insure this vehicle now. Please check the registration number.')
  }

  return (
    <ProductPage
      {...{ navigation, params, preview, scrollRef }}
      load={{ ...load, hasFailed: false }}
      price={preview.premiumInfo}
      disabled={load.isLoading}
      onNext={() => void next().catch(tellInsuranceFailure)}
      below={<InsuranceFaqList data={preview.faqList} />}
    >
      <FormCard>
        <CardTitle>Your Vehicle</CardTitle>
        <Field
          label="Registration Number"
          placeholder="Such as LND482KJ"
          autoCapitalize="characters"
          accept={acceptPrinted(12)}
          {...typed('registrationNo')}
        />
        {saved.length > 0 && (
          <Box marginTop="spacingX6">
            <Chips
              options={saved.map(name => ({ name }))}
              selectedIndex={saved.indexOf(registrationNo)}
              onSelect={index => set('registrationNo', saved[index] ?? '')}
            />
          </Box>
        )}
      </FormCard>
      {load.hasFailed ? (
        <LoadFailed onRetry={load.reload} style={{ marginTop: px(24) }} />
      ) : (
        <MotorCoversCard insuranceCode={insuranceCode} insuranceTermList={preview.insuranceCoversList} />
      )}
    </ProductPage>
  )
}
