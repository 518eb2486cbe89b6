/*
 * Turns raw product and policy records into objects with ready fields and an `on_jump` that opens
 * the matching page. The fields are filled from `this.data` while the object is built, after the
 * base constructor and from top to bottom, so a field that uses another must stay below it. Both
 * classes hand themselves to the helpers of `../model` for the navigation.
 */
import type { Navigation } from 'app/bridge'
import { ok_num, ok_str, VXModel } from 'app/utils'
import { statusColor } from '../home/PolicyCard'
import { coverPeriod, openOffer, openPolicy, statusText } from '../model'

/** A product as one object that opens its page. */
export class PIInsuranceRoughModel extends VXModel {
  insuranceType = ok_num(this.data, 'insuranceType')
  insuranceCode = ok_str(this.data, 'insuranceCode')
  insuranceName = ok_str(this.data, 'insuranceName')
  introduction = ok_str(this.data, 'introduction')
  headerImageUrl = ok_str(this.data, 'headerImageUrl')
  premiumDesc = ok_str(this.data, 'premiumDesc')
  premiumDurationDesc = ok_str(this.data, 'premiumDurationDesc')
  logoUrl = ok_str(this.data, 'orgLogoImageUrl')

  /**
   * The spread carries the field names of this class, so the logo is added again under
   * `orgLogoImageUrl`, the name it has in the record.
   */
  on_jump = () => openOffer(this.navigation as Navigation | undefined, { ...this, orgLogoImageUrl: this.logoUrl })
}

/**
 * Used for `effectTime` and `expireTime`; `effect_duration` reads both dates again without it.
 */
const NO_DATE = 1

/** A policy as one object that has its texts, and opens its page. */
export class PIHoldPolicyRoughModel extends VXModel {
  insuranceType = ok_num(this.data, 'insuranceType')
  insuranceCode = ok_str(this.data, 'insuranceCode')
  insuranceName = ok_str(this.data, 'insuranceName')
  insuredName = ok_str(this.data, 'insuredName')
  policyNo = ok_str(this.data, 'policyNo')
  orderId = ok_str(this.data, 'orderId')
  expireRemind = ok_str(this.data, 'expireRemind')
  expireRemindButton = ok_str(this.data, 'expireRemindButton')
  routerType = ok_num(this.data, 'routerType')
  policyStatus = ok_num(this.data, 'policyStatus')
  effectTime = ok_num(this.data, 'effectDate', NO_DATE)
  expireTime = ok_num(this.data, 'expireDate', NO_DATE)
  /**
   * Needs `policyStatus` above it. A status without a text gets a single space.
   */
  status_kv = { text: statusText(this.policyStatus) || ' ', color: statusColor(this.policyStatus) }
  effect_duration = coverPeriod({
    effectDate: ok_num(this.data, 'effectDate'),
    expireDate: ok_num(this.data, 'expireDate'),
  })

  on_jump = () => openPolicy(this.navigation as Navigation | undefined, this)
}
