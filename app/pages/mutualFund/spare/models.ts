import type { Navigation } from 'app/bridge'
import { colorForNum } from 'app/components/funds'
import { ok_int, ok_num, ok_str, rateFmt, VXModel } from 'app/utils'

// Records as objects that bring their texts and colours, and open their pages.

const stackOf = (model: VXModel) => model.navigation as Navigation | undefined

const ratePair = (rate: number) => ({ text: rateFmt(rate, true), color: colorForNum(rate) })

export enum MFFundRiskLevelEnum {
  L1 = 1,
  L2,
  L3,
  L4,
  L5,
}

/** By level, which does not run from low to high. */
const RISK_WORDS = ['Moderate', 'Moderately Conservative', 'Moderately Aggressive', 'Aggressive', 'Conservative']

/** One fund of a list. */
export class MFFundRoughDetailModel extends VXModel {
  fundId = ok_str(this.data, 'fundId')
  fundName = ok_str(this.data, 'fundName')
  fundType = ok_num(this.data, 'fundType')
  returnType = ok_str(this.data, 'returnType')
  fundManager = `By ${ok_str(this.data, 'fundManager')}`
  riskLevel = ok_int(this.data, 'riskLevel')
  ytdRate = ok_num(this.data, 'returnRate')
  ytd_kv = ratePair(this.ytdRate)

  override overrideInitStorageProps() {
    if (this.riskLevel in MFFundRiskLevelEnum) return
    this.riskLevel = MFFundRiskLevelEnum.L1
    this.isValidData = false
  }

  get risk_desc() {
    return RISK_WORDS[this.riskLevel - 1]
  }

  on_jump_invest = () => stackOf(this)?.navigate('FundPurchase', { fundId: this.fundId, fundName: this.fundName })

  on_jump_detail = () => {
    const { fundId, fundName, fundType } = this
    stackOf(this)?.navigate('FundDetail', { fundId, fundName, fundType })
  }
}
