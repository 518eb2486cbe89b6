/*
 * Shows a priced insurance plan, lets the member change the insured person and the payment option,
 * and then either places the order or moves on to the beneficiary form. `usePreview` holds the
 * current person, the loaded preview and the chosen option, and the page, the price and the order
 * body are all derived from it. Back may first show an offer, whose callback continues with the
 * same `next` as the page's button. Back and the payment picker share one `run` guard.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { useOneAtATime, usePause } from 'app/utils'
import { Popup, useLatest } from 'design-kit'
import { useState } from 'react'
import { logClick } from '../analytics'
import { CoverListView } from '../components/Covers'
import { Field } from '../components/fields'
import { useTerms } from '../components/Terms'
import { BENEFICIARY_PRODUCT, REFUSAL } from '../constants'
import { pickEntry } from '../form'
import { InsuredLine } from '../insured/InsuredPersonCard'
import { InsuredPersonList } from '../insured/InsuredPersonList'
import { ageKeyOf, isRelative } from '../insured/model'
import { useInsuredPersons } from '../insured/useInsuredPersons'
import { confirmsInsured, getInsureRetainOp } from '../order/dialogs'
import { PlanCard, ProductPage } from '../order/ProductPage'
import { holderRefusals, useOrder } from '../order/useOrder'
import { usePreview } from '../order/usePreview'
import { fullName, getDurationTextByType } from '../rules'
import { createInsureOrder, getInsureV2Preview } from '../service'
import type { Insured, ProductParams } from '../types'

/**
 * The person the preview starts with. As a module constant it is the same object on every render.
 */
const MEMBER: Insured = {}

/** Accident and health cover, for the member or a relative. */
export default function InsurancePreview(props: { navigation: Navigation; route: { params?: ProductParams } }) {
  const { navigation } = props
  const params = props.route.params ?? {}
  const { insuranceCode, insuranceName } = params
  const { run } = useOneAtATime()
  const pause = usePause()
  const terms = useTerms(insuranceCode)
  const list = useInsuredPersons()
  const [renews, setRenews] = useState(false)
  // Turns true at the first Back that gets through and is never reset, so the offer appears at
  // most once while the page stays mounted.
  const [wasHeldBack, setWasHeldBack] = useState(false)
  // `isSelf` is worked out from the very person being sent, so the two fields of a request agree.
  const product = usePreview(MEMBER, insured =>
    getInsureV2Preview({ insuranceCode, insured, isSelf: !isRelative(insured) }),
  )
  const { preview, option } = product
  const { placeOrder, isOrdering } = useOrder(navigation, { price: option, pricedBy: product.load, terms })
  // A chosen relative is used as chosen. Otherwise the person returned by the preview takes
  // precedence, and the local subject fills in until there is one.
  const insured = isRelative(product.subject) ? product.subject : (preview.insured ?? product.subject)

  function next() {
    logClick('InsuranceDetail_Next', insuranceName)
    // Without an option there is no price or duration to order. The terms are tested only after
    // that, because `||` stops at the first true operand.
    if (!option || !terms.passes()) return
    const { amount, paymentAmount, durationType } = option
    const { insurancePopUpData } = preview
    // The switch is sent as a number: 1 when renewal is on, 0 when it is off.
    const body = { renewalSwitch: Number(renews), durationType, insuranceCode, insured }
    // This product creates no order here. The next screen receives the body together with the name
    // and price, and places the order once it has a beneficiary.
    if (insuranceCode === BENEFICIARY_PRODUCT) {
      const purchase = { ...body, insuranceName, amount, paymentAmount }
      return navigation.navigate('InsuranceBeneficiary', { ...purchase, insurancePopUpData })
    }
    placeOrder({
      before: () => confirmsInsured({ insured, period: insurancePopUpData, dash: ' - ' }, pause),
      create: () => createInsureOrder(body),
      insuranceName,
      insuredName: fullName(preview.insured ?? insured),
      refusals: {
        ...holderRefusals(navigation),
        [REFUSAL.GENDER]: respMsg => ({ content: respMsg || 'The insured gender is not support.' }),
      },
    })
  }
  // The offer can stay open while the page renders again. Reading `current` at the time of the
  // press calls the newest `next`, with the present option and renewal choice, not the one
  // captured when Back was pressed.
  const latestNext = useLatest(next)

  // The first Back shows an offer that may keep the member, but not over a checkout that is opening.
  const back = () =>
    void run(async () => {
      if (isOrdering) return
      // Only the first Back can have an amount. On later ones, or while no option is loaded, it is
      // undefined, so the offer is skipped and the page closes.
      const amount = wasHeldBack ? undefined : option?.amount
      // Set before the offer is awaited, so the next Back leaves the page whatever comes of this
      // one.
      setWasHeldBack(true)
      const stays = amount && (await getInsureRetainOp(insuranceCode, amount, () => latestNext.current(), navigation))
      if (!stays) RNBridge.pop(navigation)
    })
  // The page's own back control gets the same function, so both ways of leaving lead through the
  // offer.
  useBackHandler(navigation, back)

  function modify() {
    logClick('InsuranceDetail_Modify')
    list.show()
  }

  function choose(person: Insured) {
    list.hide()
    // A deleted person must not stay on the page, even if the next preview fails.
    if (Object.keys(person).length === 0) product.startAgain()
    else product.change(person)
  }

  async function chooseMethod() {
    // The position in the list serves as the code, so a picked entry leads straight back to its
    // option: the second method has code 1 and selects option 1. A filtered or sorted list would
    // break this link.
    const methods = product.options.map(({ durationName = '' }, stateCode) => ({ stateCode, stateName: durationName }))
    const method = await run(() => pickEntry('Payment Method', methods, product.optionIndex))
    // Tests the entry and not its code, because the first method has code 0. Without an entry the
    // present selection stays.
    if (method) product.selectOption(Number(method.stateCode))
  }

  return (
    <>
      <ProductPage
        {...{ navigation, params, preview, terms }}
        load={product.load}
        price={option}
        onBack={back}
        onNext={next}
      >
        <CoverListView isShowPoint insuranceCode={insuranceCode} insuranceTermList={preview.insuranceCoversList} />
        <PlanCard
          title="Insured Information"
          chips={preview.isPeriodPay ? 'none' : 'row'}
          {...{ product, renews, setRenews }}
        >
          <InsuredLine insured={insured} text="Modify" onPress={modify} />
          {preview.isPeriodPay && (
            <>
              <Field
                label="Payment Method"
                placeholder="Please select"
                editable={false}
                value={option?.durationName ?? ''}
                onPress={() => void chooseMethod()}
              />
              <Field
                label="Policy Period"
                placeholder="Please select"
                editable={false}
                value={option ? getDurationTextByType(option.durationType) : ''}
              />
            </>
          )}
        </PlanCard>
      </ProductPage>
      <Popup title="Select the Insured" visible={list.isShown} onClose={list.hide}>
        <InsuredPersonList
          key={list.openings}
          insuredList={list.persons}
          selectedInsuredId={insured.id}
          insuredChildType={ageKeyOf(insuranceCode)}
          onSelect={choose}
          onDeleteCallback={list.refresh}
          onEdited={person => person.id === insured.id && product.amend(person)}
        />
      </Popup>
    </>
  )
}
