/*
 * Shows a packaged product and starts its purchase for the member. Choosing a package changes the
 * product code, and the preview, the terms and the order all follow that code. The insured person
 * comes from the preview or, failing that, from the member's list, which is read silently in the
 * background. From here the purchase goes either to the accident form, which places the order
 * itself, or through a check to the policyholder step of life cover.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { useState } from 'react'
import { logClick } from '../analytics'
import { PackageCoverListView } from '../components/Covers'
import { useTerms } from '../components/Terms'
import { InsuranceType } from '../constants'
import { InsuredLine, OwnRecordSheet } from '../insured/InsuredPersonCard'
import { useInsuredPersons } from '../insured/useInsuredPersons'
import { passesPreOrderCheck } from '../order/dialogs'
import { PlanCard, ProductPage } from '../order/ProductPage'
import { usePreview } from '../order/usePreview'
import { isLifeCode } from '../rules'
import { getInsureV2Preview } from '../service'
import type { ProductParams } from '../types'

/** Cover that is sold in packages, each a product of its own, and for the member alone. */
export default function LifeInsurancePreview(props: { navigation: Navigation; route: { params?: ProductParams } }) {
  const { navigation } = props
  const params = props.route.params ?? {}
  const { insuranceName } = params
  const { run } = useOneAtATime()
  const pause = usePause()
  const list = useInsuredPersons()
  const [renews, setRenews] = useState(false)
  // The preview is asked for without a person. If its reply has no first name for the insured, the
  // list is read as a second source; otherwise that read is skipped.
  const product = usePreview(
    params.insuranceCode,
    code => getInsureV2Preview({ insuranceCode: code, insured: {}, isSelf: true }),
    { onData: ({ insured }) => insured?.firstName || list.refresh() },
  )
  const { subject: insuranceCode, preview, option } = product
  const { packageList = [] } = preview
  const terms = useTerms(insuranceCode)
  // The preview's person wins if it has a first name; an unnamed one is passed over for the first
  // in the list. It is undefined until one of the two has arrived.
  const known = preview.insured?.firstName ? preview.insured : list.persons[0]
  // This is -1 while no package matches the code, for instance before the packages load; the view
  // below then gets 0.
  const packageIndex = packageList.findIndex(offered => offered.insuranceCode === insuranceCode)

  async function next() {
    logClick('InsuranceDetail_Next', insuranceName)
    // Without an option there is neither a duration nor a price to order with.
    if (!option || !terms.passes()) return
    // An order needs an insured person, so load it now if the silent load has failed.
    const insured = known ?? (await run(() => withPageLoading(list.own)).catch(toastFailure))
    // The load has failed, and the toast has already told the member.
    if (!insured) return
    const { durationType, amount, paymentAmount } = option
    // This is the part that the check before the order needs; the switch becomes 1 or 0.
    // `purchase` adds the name and the price for the next screens.
    const body = { renewalSwitch: Number(renews), durationType, insuranceCode, insured }
    const purchase = { ...body, insuranceName, amount, paymentAmount }
    // Health cover with a life code skips the check below and goes to the short form, which asks
    // for no beneficiary. Other products move on only if the check returns a truthy result.
    if (preview.insuranceType === InsuranceType.Health && isLifeCode(insuranceCode)) {
      navigation.navigate('AccidentPolicyInfo', purchase)
    } else if (await run(() => passesPreOrderCheck(body, 'InsuranceHome', navigation, pause))) {
      navigation.navigate('PolicyholderInfo', purchase)
    }
  }

  return (
    <ProductPage
      {...{ navigation, params, preview, terms }}
      load={product.load}
      price={option}
      onNext={() => void next()}
    >
      <PackageCoverListView
        isShowPoint
        insuranceCode={insuranceCode}
        insuranceTermList={preview.insuranceCoversList}
        packageList={packageList}
        packageIndex={Math.max(packageIndex, 0)}
        setCoversIndex={index => product.change(packageList[index]?.insuranceCode)}
      />
      <PlanCard title="Insured Information" chips="pairs" {...{ product, renews, setRenews }}>
        <InsuredLine insured={known} text="View" onPress={list.show} />
      </PlanCard>
      <OwnRecordSheet visible={list.isShown} item={list.persons[0] ?? known} onClose={list.hide} />
    </ProductPage>
  )
}
