import type { Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { ok_num, ok_str, VXModel } from 'app/utils'
import type { ColorToken } from 'design-kit'
import { CLICK, logClick } from './analytics'
import { InsuranceType, PolicyStatus, warrantyPage } from './constants'
import { openProduct } from './navigation'
import { dayText } from './rules'

/** A product that can be bought. */
export class PIInsuranceRoughModel extends VXModel {
  insuranceType = ok_num(this.data, 'insuranceType')
  insuranceCode = ok_str(this.data, 'insuranceCode')
  insuranceName = ok_str(this.data, 'insuranceName')
  introduction = ok_str(this.data, 'introduction')
  headerImageUrl = ok_str(this.data, 'headerImageUrl')
  premiumDesc = ok_str(this.data, 'premiumDesc')
  premiumDurationDesc = ok_str(this.data, 'premiumDurationDesc')
  logoUrl = ok_str(this.data, 'orgLogoImageUrl')

  on_jump = () => {
    const { insuranceType, insuranceCode, insuranceName, logoUrl: topIconUrl } = this
    openProduct(this.navigation as Navigation | undefined, insuranceType, { insuranceCode, insuranceName, topIconUrl })
    logClick('InsuranceMarket_Get', insuranceName, CLICK)
  }
}

const STATUSES: Record<number, { text: string; color: ColorToken }> = {
  [PolicyStatus.Inactive]: { text: 'Inactive', color: 'colorTextMain' },
  [PolicyStatus.Active]: { text: 'Active', color: 'colorTextMain' },
  [PolicyStatus.Expired]: { text: 'Expired', color: 'colorTextNormal' },
  [PolicyStatus.Pending]: { text: 'Pending', color: 'colorTargetStatus3' },
  [PolicyStatus.Suspension]: { text: 'Suspension', color: 'colorTextAssist' },
}

const NO_DATE = 1

/** A policy that the member holds or held. */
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
  status_kv = STATUSES[this.policyStatus] ?? ({ text: ' ', color: 'colorTextNormal' } as const)
  effect_duration =
    this.effectTime === NO_DATE || this.expireTime === NO_DATE
      ? 'Updating...'
      : `${dayText(this.effectTime)} - ${dayText(this.expireTime)}`

  openDetail = () => {
    const { policyNo, orderId, insuranceName } = this
    const navigation = this.navigation as Navigation | undefined
    navigation?.navigate('MyPolicies', { policyNo, orderId, insuranceName, isLocalJump: true })
  }

  on_jump = () => {
    // A screen warranty is managed on the web.
    if (this.insuranceCode.includes('spx')) return pageToWebView(warrantyPage(this.orderId))
    logClick('InsuranceMyPolicy_Detail', this.insuranceName, CLICK)
    if (this.insuranceType in InsuranceType) this.openDetail()
  }
}
