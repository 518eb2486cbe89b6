import { CommonActions, StackActions } from '@react-navigation/native'
import { type Navigation, resetTo } from 'app/bridge'

/**
 * How the screens of credit steps come onto the stack and leave it. Every function tells whether it changed the stack,
 * and never throws: a stack whose container has closed takes commands and stays as it is.
 */

/** A screen that belongs to a navigator within the stack also has that navigator's parent. */
type Handle = Pick<Navigation, 'getState' | 'dispatch'> & { getParent?(): unknown }

const MOST_PARENTS = 8

/** The nearest navigator around a screen that has screens; the screen's own handle when none tells. */
export function resolveStackNavigation<Own extends Handle>(navigation: Own): Handle {
  let handle: Handle | undefined = navigation
  for (let depth = 0; handle && depth < MOST_PARENTS; depth++) {
    try {
      if (handle.getState().routes.length) return handle
    } catch {
      // Its parent may still know.
    }
    handle = handle.getParent?.() as Handle | undefined
  }
  return navigation
}

/** One step of loan identity checks opens several of these on top of each other. */
export const KYC_INNER_SCREENS = [
  'LoanKycHome',
  'LoanKycVerify',
  'LoanKycResult',
  'LoanKycVerifyBirthday',
  'LoanKycCollectPEP',
  'LoanKycCompleteAddress',
  'LoanKycCollectNIN',
]

/** All screens that belong to the step that shows as `screen`. */
export const getInnerScreensForCreditNode = (screen?: string) =>
  !screen || KYC_INNER_SCREENS.includes(screen) ? KYC_INNER_SCREENS : [screen]

/** Makes the screen at `index` the top. */
export function truncateStackToIndex(stack: Handle, index: number): boolean {
  const { routes, index: top } = stack.getState()
  if (index < 0 || index >= top) return false
  try {
    stack.dispatch(index === 0 ? StackActions.popToTop() : StackActions.pop(top - index))
  } catch {
    const kept = routes.slice(0, index + 1).map(({ name, params }) => ({ name, params }))
    stack.dispatch(CommonActions.reset({ index, routes: kept }))
  }
  return stack.getState().index === index
}

/** Runs a change of the stack around a screen; one that fails changed nothing. */
function change(navigation: Handle | undefined, run: (stack: Handle) => boolean): boolean {
  try {
    return navigation !== undefined && run(resolveStackNavigation(navigation))
  } catch {
    return false
  }
}

/** The navigator around all others: whatever changes on a stack changes its state. */
function resolveRootNavigation(navigation: Handle): Handle {
  const parent = navigation.getParent?.() as Handle | undefined
  return parent ? resolveRootNavigation(parent) : navigation
}

export const openScreen = (navigation: Navigation | undefined, open: (stack: Navigation) => void) =>
  navigation !== undefined &&
  change(navigation, () => {
    const root = resolveRootNavigation(navigation)
    const before = root.getState()
    open(navigation)
    return root.getState() !== before
  })

/** The screen beneath those of the step on top: -1 when there is none, the top itself when it is not the step's. */
function indexBeneath(stack: Handle, screen?: string) {
  const { routes, index: top } = stack.getState()
  const screens = getInnerScreensForCreditNode(screen)
  return routes.findLastIndex(({ name }, index) => index <= top && !screens.includes(name))
}

/** Goes from a step back to the previous one. When that one is not on this stack, the step's own screens close. */
export const popToPreviousCreditNode = (navigation?: Handle, leftScreen?: string, previousScreen?: string) =>
  change(navigation, stack => {
    const { routes, index: top } = stack.getState()
    const previous = routes.findLastIndex(({ name }, index) => index < top && name === previousScreen)
    return previous >= 0 ? truncateStackToIndex(stack, previous) : popOutOfCurrentNodeScreens(stack, leftScreen)
  })

/** Closes the screens of a step. Where they are all there is, the lowest one stays. */
export const popOutOfCurrentNodeScreens = (navigation?: Handle, leftScreen?: string) =>
  change(navigation, stack => truncateStackToIndex(stack, Math.max(indexBeneath(stack, leftScreen), 0)))

/** Whether the stack has nothing but the screens of one step. */
export const isStepAloneOnStack = (navigation?: Handle, screen?: string) =>
  change(navigation, stack => indexBeneath(stack, screen) < 0)

export const resetToLoanHome = (navigation?: Handle) =>
  change(navigation, stack => {
    resetTo(stack, 'LoanHome')
    return true
  })
