import { CommonActions, StackActions } from '@react-navigation/native'
import { type Navigation, resetTo } from 'app/bridge'

/**
 * Opens and closes the screens of credit steps. Every function returns whether the stack has changed, and none throws:
 * a stack in a closed container accepts commands, but does not change.
 */

/** A screen in a nested navigator also has a parent. */
type Handle = Pick<Navigation, 'getState' | 'dispatch'> & { getParent?(): unknown }

const MOST_PARENTS = 8

/** The nearest navigator with screens, or the screen's own if none is found. */
export function resolveStackNavigation<Own extends Handle>(navigation: Own): Handle {
  let handle: Handle | undefined = navigation
  for (let depth = 0; handle && depth < MOST_PARENTS; depth++) {
    try {
      if (handle.getState().routes.length) return handle
    } catch {
      // Ask the parent.
    }
    handle = handle.getParent?.() as Handle | undefined
  }
  return navigation
}

/** The identity step opens several of these on top of each other. */
export const KYC_INNER_SCREENS = [
  'LoanKycHome',
  'LoanKycVerify',
  'LoanKycResult',
  'LoanKycVerifyBirthday',
  'LoanKycCollectPEP',
  'LoanKycCompleteAddress',
  'LoanKycCollectNIN',
]

/** All screens of the step that `screen` belongs to. */
export const getInnerScreensForCreditNode = (screen?: string) =>
  !screen || KYC_INNER_SCREENS.includes(screen) ? KYC_INNER_SCREENS : [screen]

/** Closes all screens above `index`. */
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

/** Runs a change of the stack. Returns false if it throws. */
function change(navigation: Handle | undefined, run: (stack: Handle) => boolean): boolean {
  try {
    return navigation !== undefined && run(resolveStackNavigation(navigation))
  } catch {
    return false
  }
}

/** The outermost navigator: its state changes whenever any stack changes. */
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

/** The index of the screen below the current step's: -1 if there is none, the top if that is not the step's. */
function indexBeneath(stack: Handle, screen?: string) {
  const { routes, index: top } = stack.getState()
  const screens = getInnerScreensForCreditNode(screen)
  return routes.findLastIndex(({ name }, index) => index <= top && !screens.includes(name))
}

/** Goes back to the previous step. If that is not on this stack, closes the current step's screens. */
export const popToPreviousCreditNode = (navigation?: Handle, leftScreen?: string, previousScreen?: string) =>
  change(navigation, stack => {
    const { routes, index: top } = stack.getState()
    const previous = routes.findLastIndex(({ name }, index) => index < top && name === previousScreen)
    return previous >= 0 ? truncateStackToIndex(stack, previous) : popOutOfCurrentNodeScreens(stack, leftScreen)
  })

/** Closes the screens of a step. If there are no others, the lowest one stays. */
export const popOutOfCurrentNodeScreens = (navigation?: Handle, leftScreen?: string) =>
  change(navigation, stack => truncateStackToIndex(stack, Math.max(indexBeneath(stack, leftScreen), 0)))

/** Whether the stack only contains the screens of one step. */
export const isStepAloneOnStack = (navigation?: Handle, screen?: string) =>
  change(navigation, stack => indexBeneath(stack, screen) < 0)

export const resetToLoanHome = (navigation?: Handle) =>
  change(navigation, stack => {
    resetTo(stack, 'LoanHome')
    return true
  })
