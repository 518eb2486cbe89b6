/*
 * Connects the general plan editor to the Wisegain back-end. The editor gets the requests, the
 * texts and the reactions as props and runs the form itself, so this page keeps no state. A plan
 * in the route parameters is passed on for editing. After saving, the result replaces this page in
 * the stack, so going back from there doesn't reopen the filled form.
 */
import type { Navigation } from 'app/bridge'
import { ADMapping } from 'app/components'
import { PlanEditor, type PlanParams, type PlanService, type PlanTexts, SavingsAd } from 'app/components/savings'
import { dataOf } from 'app/request'
import { logClick } from '../analytics'
import { DEFAULT_CASH_LEVEL } from '../constants'
import {
  checkPreAuto,
  createAutoInvestment,
  getBeforePurchaseOrderOld,
  purchaseTrialCal,
  updateAutoInvestment,
} from '../service'
import { tellOfLevel, useFeeExplanation } from '../steps'

/**
 * Defined outside the component, so the editor gets the same object on every render.
 */
const service: PlanService = {
  async getConfig() {
    // The result is renamed below to the fields the editor reads. A missing `cashLevel` is passed
    // on as it is, for `defaultCashLevel` to fill in.
    const config = dataOf(await getBeforePurchaseOrderOld())
    return {
      minAmount: config.minPurchaseAmount,
      cashLevel: config.cashLevel,
      feeRate: config.purchaseFeeRate,
      underlinedFeeRate: config.underlinedPurchaseFeeRate,
    }
  },
  trial: amount => purchaseTrialCal({ amount }),
  // Merges both arguments into one request. `saveNow` stands last, so it wins over a field of that
  // name in the body.
  check: (body, saveNow) => checkPreAuto({ ...body, saveNow }),
  create: createAutoInvestment,
  update: updateAutoInvestment,
}

const TEXTS: PlanTexts = {
  title: 'Recurring Save to Wisegain',
  amount: 'Recurring Save Amount',
  frequency: 'Frequency',
  nextDate: 'Next Save Date',
  saveNow: 'Save Now',
  saveNowNote:
    'Once you activate this switch, the fund will be automatically saved into Wisegain once your recurring save plan is successfully set up. Future save will follow the frequency you’ve selected.',
  planName: 'recurring save plan',
}

interface Props {
  navigation: Navigation
  /** The plan to edit, with `status` 1. */
  route: { params?: PlanParams }
}

export default function TilloraPlusInvestCreate({ navigation, route }: Props) {
  // A hook, so it has to be called here and can't be part of the constants above.
  const explainFee = useFeeExplanation()
  return (
    <PlanEditor
      navigation={navigation}
      plan={route.params}
      service={service}
      texts={TEXTS}
      defaultCashLevel={DEFAULT_CASH_LEVEL}
      footer={<SavingsAd slot={ADMapping.tillPlusAutoSaveBottomAd} />}
      onExplainFee={explainFee}
      onOtherCode={tellOfLevel}
      onConfirm={() => logClick('RecurringSave_Confirm')}
      onSaved={plan => navigation.replace('TilloraPlusInvestResult', plan)}
    />
  )
}
