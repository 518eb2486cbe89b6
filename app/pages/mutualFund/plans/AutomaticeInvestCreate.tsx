/*
 * Creates, edits or restarts an automatic investment plan for one fund. The shared `PlanEditor`
 * does the form work; this screen gives it the fund's texts, requests and error handling.
 * `params.status` tells an existing plan from a new one. Once the plan is saved, it goes to the
 * result screen together with the fund and the origin of the visit.
 */
import type { Navigation } from 'app/bridge'
import {
  PlanEditor,
  PlanOperation,
  type PlanParams,
  type PlanService,
  type PlanTexts,
  type SavedPlan,
  SectionTitle,
  tellRefusal,
} from 'app/components/savings'
import { dataOf, failureOf, TRY_AGAIN } from 'app/request'
import { onAutoCheckKey } from 'app/utils'
import { Modal } from 'design-kit'
import { useReducer } from 'react'
import { logFundClick } from '../analytics'
import { FundTerms } from '../components/FundTerms'
import { DEFAULT_CASH_LEVEL, FUND_CLOSED_CODE, FUND_CLOSED_REMINDER, type FundParams } from '../constants'
import { fundOf } from '../navigation'
import {
  createAutoInvestment,
  getProductBeforeOrder,
  investCheckPreAuto,
  purchaseTrialCal,
  updateAutoInvestment,
} from '../service'

const TEXTS: PlanTexts = {
  title: 'Auto-Invest',
  amount: 'Auto-Invest Amount',
  frequency: 'Investment Frequency',
  nextDate: 'Next Purchase Date',
  saveNow: 'Invest Now',
  saveNowNote:
    "Once you activate this switch, the mutual fund will be automatically purchased as soon as your auto-invest plan is successfully set up. Future investments will be made based on the frequency you've chosen.",
  planName: 'Automatic Invest Plan',
}

/**
 * An operation without an entry here, or no operation at all, falls back to the title in `TEXTS`.
 */
const TITLES: Record<number, string> = {
  [PlanOperation.Edit]: 'Edit Auto-Invest',
  [PlanOperation.Restart]: 'Restart Auto-Invest',
}

/**
 * Binds the fund to the editor's requests, since the editor's own bodies don't carry it. It is
 * called while rendering, so the editor gets a new object each time.
 */
const serviceOf = (fundId?: string): PlanService => ({
  async getConfig() {
    // 1 asks for the settings of a plan; 2 would ask for those of a single purchase.
    const { fundConfig, cashLevel } = dataOf(await getProductBeforeOrder(1))
    return { minAmount: fundConfig?.purchaseMinAmount, feeRate: fundConfig?.purchaseFeeRate, cashLevel }
  },
  trial: amount => purchaseTrialCal({ fundId, amount }),
  check: body => investCheckPreAuto({ fundId, ...body }),
  create: body => createAutoInvestment({ fundId, ...body }),
  update: body => updateAutoInvestment({ fundId, ...body }),
})

/**
 * Only the code for a closed fund opens this dialog, with the server's message or, if that is
 * empty, a fixed one. Other failures go to `tellRefusal`.
 */
function tellWhyNotCreated(error: unknown) {
  const { respCode, respMsg } = failureOf(error)
  if (respCode === FUND_CLOSED_CODE) Modal.confirm({ title: 'Reminder', content: respMsg || FUND_CLOSED_REMINDER })
  else tellRefusal(error, TRY_AGAIN)
}

interface Props {
  navigation: Navigation
  /** `from` is "h5" when a web page has opened this screen. */
  route: { params?: FundParams & PlanParams & { from?: string } }
}

export default function AutomaticeInvestCreate({ navigation, route: { params } }: Props) {
  const { fundId, fundName } = fundOf(params)
  const from = onAutoCheckKey('from', params)
  // Serves as the editor's `key`: going from 0 to 1 mounts a fresh form. It counts new plans only,
  // so an edited one keeps its form.
  const [plansMade, countPlan] = useReducer((count: number) => count + 1, 0)

  function showResult(plan: SavedPlan) {
    // The editor stays mounted below the result. A new `key` empties it, so that nobody creates the same plan again.
    if (!params?.status) countPlan()
    // The fund and `from` come after the spread and so win over fields of the saved plan. The
    // result screen shows the fund's name and needs `from` to choose its way out.
    navigation.navigate('AutomaticeInvestResult', { ...plan, fundId, fundName, from })
  }

  return (
    <PlanEditor
      key={plansMade}
      navigation={navigation}
      plan={params}
      service={serviceOf(fundId)}
      texts={{ ...TEXTS, title: TITLES[params?.status ?? 0] ?? TEXTS.title }}
      defaultCashLevel={DEFAULT_CASH_LEVEL}
      header={!!fundName && <SectionTitle>{fundName}</SectionTitle>}
      terms={<FundTerms />}
      onConfirm={() => logFundClick('AutoInvest_Confirm', fundName)}
      onCreateRefused={tellWhyNotCreated}
      onSaved={showResult}
    />
  )
}
