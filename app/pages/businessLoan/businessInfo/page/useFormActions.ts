/*
 * Drives the form from step to step and out of the page. A press goes through one gate, then
 * through the checks of the step, then to the adapter's save, and only a successful save moves the
 * user on. "Next" stays within the form, while "Submit" ends the node, follows an override from
 * the parameters, or turns to a given step. The page may close during any wait, so the flow looks
 * at isOpen before it goes on to leave or turn the page.
 */
import RNBridge, { type Navigation, runTimeRoute } from 'app/bridge'
import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { useFormScroll, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import type { ValidationErrorHandle } from '../../form/uploads'
import { NodeElementName } from '../../route'
import type { BusinessInfoAdapter } from '../adapters'
import { getNextStep, STEP_CONFIG } from '../constants'
import { useHasNoAreas } from '../contact/useHasNoAreas'
import type { BusinessInfoParams } from '../params'
import { isContactOnly } from '../record'
import { filterFieldsByStep } from '../stepFields'
import { useBusinessInfo } from '../store'
import {
  type Check,
  DESCRIPTION_CHECKS,
  isStepFilled,
  PHOTO_CHECK,
  SIMPLIFIED_CHECKS,
  useBusinessInfoStep2Validation,
} from './checks'
import { getUnifiedScenario, useBusinessInfoTracking } from './tracking'

const { BASIC_INFO, CONTACT_DETAIL, DESCRIPTION_INFO, MAX_STEP } = STEP_CONFIG

/**
 * The form stays locked for this long, in ms, while the next page opens. The older service opens it 2 s after a save.
 */
const NEXT_PAGE_COMES = { routeNode: HOST_PAGE_COMES, legacy: 2500 }

/**
 * Opens the page in the parameters, and returns false if there is none. The host opens a name that is no screen of the
 * layer. An address is ignored, because a link from outside may have set it.
 */
function leaveByOverride(navigation: Navigation, params: BusinessInfoParams) {
  const { afterSubmitRoutePathOverride: path, afterSubmitRouteParams } = params
  // A route id of 12 becomes "12", while "a/b" does not match and leaves the name empty. The empty
  // list stands in for the null of a failed match.
  const [name = ''] = String(params.afterSubmitRouteId || '').match(/^\w+$/) ?? []
  const screens: string[] = navigation.getState().routeNames
  // The path wins over the id. A screen of this layer replaces the form, so going back does not
  // return to it.
  if (path) RNBridge.jump2NextRouter(path)
  else if (screens.includes(name)) navigation.replace(runTimeRoute(name), afterSubmitRouteParams)
  else if (name) RNBridge.navigateToPage(name)
  return !!(path || name)
}

interface Form {
  navigation: Navigation
  params: BusinessInfoParams
  adapter: BusinessInfoAdapter
  /** The short form: two steps. */
  isSimplified: boolean
  dialog: RefObject<ValidationErrorHandle | null>
}

/** The current step, and the actions of "Next" and "Submit". */
export function useFormActions({ navigation, params, adapter, isSimplified, dialog }: Form) {
  const info = useBusinessInfo()
  const hasNoAreas = useHasNoAreas(info)
  const isStep2Only = isContactOnly(params)
  const [step, setStep] = useState<number>(isStep2Only ? CONTACT_DETAIL : BASIC_INFO)
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()
  const { scrollRef, at, passes: scrollsPast } = useFormScroll<string>()
  const checkPhoto = useBusinessInfoStep2Validation(info, dialog)
  const { trackButtonClick, trackPageShow } = useBusinessInfoTracking({
    currentStep: step,
    nodeModuleParameter: { scenario: getUnifiedScenario(params.scenario), agentModuleSource: 'BusinessInformation' },
  })

  // The first step's page view is reported by the node, or by the older page.
  const viewed = useRef(step)
  const trackView = useEffectEvent(trackPageShow)
  // On mount both values are equal and nothing is sent. Later, a change from step 0 to 1 sends one
  // view, with the name of the new step.
  useEffect(() => {
    if (viewed.current !== step) trackView()
    viewed.current = step
  }, [step])

  function show(next: number) {
    setStep(next)
    scrollRef.current?.scrollTo({ y: 0, animated: true })
  }

  // Opens one dialog, for the first failing check, and hands that field to the scroller.
  function passes(checks: Check[]) {
    const failed = checks.find(check => !check.passes(info))
    if (!failed) return true
    dialog.current?.show(failed.title, failed.message)
    return scrollsPast({ [failed.field]: failed })
  }

  // The photo check opens its own dialogs. The page is tested after the wait, so a closed page
  // saves nothing.
  const passesPhoto = async () => scrollsPast({ [PHOTO_CHECK.field]: !(await checkPhoto()) }) && isOpen.current

  async function next() {
    const asksPremise = isSimplified && step === BASIC_INFO
    // The local checks come first, so no photo is sent to the service while another answer is
    // missing.
    if (asksPremise && !(passes(SIMPLIFIED_CHECKS) && (await passesPhoto()))) return
    const fields = filterFieldsByStep(info, step, { includeSimplifiedMergedFields: asksPremise })
    const options = { forceNavigate: step === MAX_STEP, isFromSave: true, isFinalSubmit: false }
    const isSaved = await adapter.save(fields, options)
    // A failed save shows the same step again, scrolled to the top. In the short form the next
    // step is capped at the contact step.
    show(isSaved ? Math.min(getNextStep(step), isSimplified ? CONTACT_DETAIL : MAX_STEP) : step)
  }

  async function confirm() {
    const { afterSubmitRoutePathOverride, afterSubmitRouteId, afterSubmitStep, lockStepNavigation } = params
    // Only the routeNode mode honours overrides. An overridden save is not the final one, so
    // isFinalSubmit becomes false below.
    const isOverridden =
      adapter.mode === 'routeNode' && !!(afterSubmitRoutePathOverride || afterSubmitRouteId || lockStepNavigation)
    if (step === DESCRIPTION_INFO) {
      if (!passes(DESCRIPTION_CHECKS[adapter.mode])) return
      // A page opened for contact data alone does not ask for the photo. Otherwise its presence is
      // tested before the service is asked.
      if (!isStep2Only && !(passes([PHOTO_CHECK]) && (await passesPhoto()))) return
    }
    const options = { forceNavigate: true, isFromSave: false, isFinalSubmit: !isOverridden }
    if (!(await adapter.save(filterFieldsByStep(info, step), options)) || !isOpen.current) return

    const hasLeft = isOverridden && leaveByOverride(navigation, params)
    const mayTurn = params.displayMode === 'STEP2_ONLY' || lockStepNavigation
    // With lockStepNavigation set, afterSubmitStep 0 and no target page, hasLeft is false and the
    // form returns to step 0. The typeof test matters because 0 is a valid step. In the other
    // cases the pause keeps the action running, and with it the lock on the form.
    if (!hasLeft && mayTurn && typeof afterSubmitStep === 'number') show(afterSubmitStep)
    else await pause(NEXT_PAGE_COMES[adapter.mode])
  }

  // A press during a save is dropped before it is tracked. The lock lasts until the promise of the
  // action settles, so an action must return everything it waits for.
  function press(element: string, action: () => Promise<void>) {
    if (adapter.isSubmitting) return
    void run(() => {
      trackButtonClick('1', element)
      Keyboard.dismiss()
      return action()
    })
  }

  return {
    ...{ step, scrollRef, at },
    /** Do not allow changes while a save is running. */
    isLocked: isRunning,
    isBusy: isRunning || adapter.isSubmitting,
    isFilled: isStepFilled(info, step, hasNoAreas),
    endsOnThisStep: step === CONTACT_DETAIL && (isStep2Only || isSimplified),
    onNext: () => press(NodeElementName.NEXT, next),
    onSubmit: () => press(NodeElementName.CONFIRM, confirm),
  }
}
