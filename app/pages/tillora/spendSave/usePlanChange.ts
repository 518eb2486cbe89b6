import RNBridge from 'app/bridge'
import { holdScreenUntilCovered, withBlockingLoader } from 'app/bridge/hostLoader'
import { pageToOrderCS } from 'app/bridge/links'
import { askForPin, passRiskCheck } from 'app/bridge/pin'
import { tellRefusal } from 'app/components/savings'
import { asReceived, failureOf, TRY_AGAIN } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Modal } from 'design-kit'
import { useState } from 'react'
import { type MemberConfigBean, OperateType, type SavingPlanType } from './constants'
import type { EntryPageProps } from './NewUserPage'
import { DEFAULT_FUNDING_SOURCE, planOfStepper, setupError } from './plan'
import { isNeedVerify, type PlanChange } from './service'

const PLAN_REFUSED_CODE = '14003064'

function tellPlanFailure(error: unknown, { operateType }: PlanChange) {
  const { respCode, respMsg } = failureOf(error)
  if (respCode !== PLAN_REFUSED_CODE) return tellRefusal(error, TRY_AGAIN)
  Modal.confirm({
    title: operateType === OperateType.OPEN ? 'Unable to Turn On' : 'Unable to Change Your Plan',
    content: respMsg || 'We cannot complete this request now. Please try again later, or contact us.',
    okText: 'Contact Us',
    onOk: () => pageToOrderCS('spendsave'),
  })
}

async function queryNeedVerify(change: PlanChange) {
  if (!(await askForPin({ path: '/account/authentication', requestCode: 100 }))) return false
  const { data } = await withBlockingLoader(() => isNeedVerify({ ...change, isBlackBox: true }))
  return !data?.isNeedVerify || passRiskCheck(asReceived(data))
}

/**
 * Switches the plan on, changes it or ends it: compliance check, PIN, the request, and the risk page if it is needed.
 */
export function usePlanChange() {
  const { run } = useOneAtATime()
  return (change: PlanChange, onDone: () => void, onFailure: () => void) => {
    // The form must not change until the PIN page covers it.
    holdScreenUntilCovered()
    // The host does not answer if its check stops the member, so this must not be awaited.
    RNBridge.onComplianceVerification(() => {
      run(() => queryNeedVerify(change)).then(
        isDone => isDone && onDone(),
        error => {
          tellPlanFailure(error, change)
          onFailure()
        },
      )
    })
  }
}

export type PlanChanger = ReturnType<typeof usePlanChange>

/**
 * Shared by the setup page and the tabs of the main page: the funding source, and switching on with a stepper's value.
 */
export function useTurnOn(
  config: MemberConfigBean,
  { changePlan, onTurnedOn, handleRefresh }: Pick<EntryPageProps, 'changePlan' | 'onTurnedOn' | 'handleRefresh'>,
  lastSource?: number,
) {
  const [chosenSource, setSource] = useState<number>()
  const source = chosenSource ?? (lastSource || DEFAULT_FUNDING_SOURCE)

  function handleTurnOn(type: SavingPlanType, value: number) {
    const error = setupError(config, type, value)
    if (error || value <= 0) return RNBridge.showShortToast(error)
    const plan = { ...planOfStepper(type, value), payerAccountType: source }
    changePlan({ operateType: OperateType.OPEN, ...plan }, () => onTurnedOn(plan), handleRefresh)
  }
  return { source, setSource, handleTurnOn }
}
