import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin, passRiskCheck } from 'app/bridge/pin'
import { untilInFront } from 'app/bridge/sight'
import { asReceived, isVerdict, markTold, TRY_AGAIN } from 'app/request'
import { isIOS, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { type LevelCheck, passesLevelCheck } from '../levelCheck'
import { tellOrderFailure, tellRefusal } from '../steps'
import type { PlanBody, PlanReply, PlanService } from './model'

export interface PlanSaving {
  navigation: Navigation
  service: PlanService
  /** Called for an unknown level code, which then ends the save. Without it, unknown codes pass. */
  onOtherCode?: (check: LevelCheck) => void
  /** Called when a new plan is refused, instead of the toast. */
  onCreateRefused?: (error: unknown) => void
}

const NEEDS_RISK_CHECK = 0
const REFUSED_FOR_RISK = 2

const tell = (error: unknown) => tellRefusal(error, TRY_AGAIN)

/** Level check, PIN, create or update, risk page. `save` resolves with the plan once it is saved, and never rejects. */
export function usePlanSaving({ navigation, service, onOtherCode, onCreateRefused = tell }: PlanSaving) {
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()

  async function validateLevelOp(body: PlanBody, saveNow: 1 | null) {
    const { data } = await withPageLoading(() => service.check(body, saveNow))
    if (!data) throw new Error('The level is not known')
    await untilInFront(navigation)
    return isOpen.current && passesLevelCheck(data, navigation, onOtherCode)
  }

  async function handleToPin() {
    // The host's page cannot open on iOS while the loader leaves.
    if (isIOS()) await pause(200)
    return (await askForPin()) && isOpen.current
  }

  function tellWhyNotCreated(error: unknown): never {
    if (isVerdict(error)) onCreateRefused(error)
    else tellOrderFailure(error, 'plans')
    throw markTold(error)
  }

  async function investOperate(body: PlanBody, saveNow: 1 | null) {
    const reply = await withPageLoading(() =>
      body.autoSaveTaskId ? service.update(body) : service.create({ ...body, saveNow }).catch(tellWhyNotCreated),
    )
    await untilInFront(navigation)
    if (!isOpen.current) return
    const plan = (reply.data ?? {}) as PlanReply
    if (plan.status === REFUSED_FOR_RISK) {
      RNBridge.showShortToast(reply.respMsg || 'Failed to set Auto-Invest plan due to risk factor violation')
    } else if (plan.status !== NEEDS_RISK_CHECK || (await passRiskCheck(asReceived(plan)))) return plan
  }

  const save = (body: PlanBody, saveNow: 1 | null) =>
    run(async () => {
      if ((await validateLevelOp(body, saveNow)) && (await handleToPin())) return investOperate(body, saveNow)
    }).catch(tell)

  return { save, isRunning }
}
