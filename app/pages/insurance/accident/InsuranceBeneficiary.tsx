/*
 * Collects a beneficiary's name, phone number and email, then places the insurance order. The
 * purchase arrives in the route parameters, and this screen adds only the beneficiary to it.
 * Confirming validates the form first and then hands `placeOrder` the checks to await, the request
 * to send and the answers to refusals. The order's `reset` and the same-phone refusal both clear
 * the phone field through the form's `set`.
 */
import type { Navigation } from 'app/bridge'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { FormCard } from 'app/components/savings'
import { usePause } from 'app/utils'
import { useEffect } from 'react'
import { logClick, logView } from '../analytics'
import { EmailField, NameFields, PhoneField } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { Hint, PriceBar } from '../components/parts'
import { REFUSAL } from '../constants'
import { useForm } from '../form'
import { confirmsInsured, passesPreOrderCheck } from '../order/dialogs'
import { holderRefusals, useOrder } from '../order/useOrder'
import { emailError, fullName, nameErrors, phoneError, withLeadingZero } from '../rules'
import { createInsureOrder } from '../service'
import type { FreePeriod, Purchase } from '../types'

interface Props {
  navigation: Navigation
  route: { params?: Purchase & { insurancePopUpData?: FreePeriod } }
}

export default function InsuranceBeneficiary({ navigation, route }: Props) {
  // Without parameters the purchase becomes an empty object, so the destructuring below gives
  // undefined fields instead of throwing.
  const purchase = route.params ?? {}
  const { insuranceCode, insuranceName, insured, renewalSwitch, durationType, insurancePopUpData } = purchase
  const pause = usePause()
  const { values, set, setError, typed, passes, scrollRef } = useForm({
    firstName: '',
    lastName: '',
    mobileNo: '',
    email: '',
  })
  const { placeOrder } = useOrder(navigation, { price: purchase, reset: () => set('mobileNo', '') })

  useEffect(() => logView('evetType', { screen_name: 'Beneficiary' }), [])

  function confirm() {
    logClick('Beneficiary_Add_Confirm')
    const { mobileNo, email } = values
    // The errors of all fields are gathered into one object before the test, and a failed test
    // ends here, before any request is sent.
    if (!passes({ ...nameErrors(values), mobileNo: phoneError(mobileNo), email: emailError(email) })) return
    // One beneficiary, sent as a list. The adjusted phone number stands after the spread so that
    // it replaces the typed one.
    const beneficiaryList = [{ ...values, mobileNo: withLeadingZero(mobileNo) }]
    // Built once and used by both the pre-order check and the order, so the two carry the same
    // values.
    const body = { renewalSwitch, durationType, insuranceCode, insured, beneficiaryList }
    // `before` works in sequence: the insured person is confirmed only if the pre-order check has
    // passed.
    placeOrder({
      before: async () =>
        (await passesPreOrderCheck(body, 'rn_module_name=InsuranceHome', navigation, pause)) &&
        confirmsInsured({ insured, period: insurancePopUpData, dash: '-' }, pause),
      create: () => createInsureOrder(body),
      withLoader: withBlockingLoader,
      insuranceName,
      insuredName: fullName(insured),
      refusals: {
        ...holderRefusals(navigation),
        // Stands after the spread, so it wins if the holder refusals have the same code. An empty
        // server message also falls back to the fixed text.
        [REFUSAL.SAME_PHONE]: respMsg => ({
          title: 'Reminder',
          content: respMsg || "Beneficiary's phone number should be different from the insured person's.",
          onPress: () => set('mobileNo', ''),
        }),
      },
    })
  }

  /** A field that is emptied says so at once. */
  const required: typeof typed = name => {
    const field = typed(name)
    const onChangeText = (text: string) => {
      // The field's own handler goes first, so the message set below comes after whatever that
      // handler does to the error.
      field.onChangeText(text)
      if (!text) setError(name, WHEN_EMPTIED[name])
    }
    return { ...field, onChangeText }
  }

  return (
    <InsurancePage
      scrollRef={scrollRef}
      navigation={navigation}
      title="Beneficiary"
      foot={<PriceBar price={purchase} title="Confirm" onNext={confirm} />}
    >
      <Hint>Please enter your beneficiary information for claim purpose</Hint>
      <FormCard>
        <NameFields typed={required} />
        <PhoneField typed={required} />
        <EmailField typed={typed} isOptional />
      </FormCard>
    </InsurancePage>
  )
}

/**
 * Keyed by form field name. A field that uses `required` needs an entry here, or `setError` gets
 * undefined. The email has none because it is optional and keeps the plain `typed`.
 */
const WHEN_EMPTIED: Record<string, string> = {
  firstName: 'Please Enter First Name',
  lastName: 'Please enter last name',
  mobileNo: 'Please enter phone number',
}
