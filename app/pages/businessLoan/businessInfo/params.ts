import type { Navigation } from 'app/bridge'
import type { NodeRouteParams } from '../route'
import type { ContactOnlyParams } from './record'

export interface BusinessInfoParams extends NodeRouteParams, ContactOnlyParams {
  title?: string
  pageName?: string
  /** Ignored. */
  enableAutoReport?: boolean
  /** The older page's step, from 0, and the number of steps. Without them the bar shows the host's route. */
  index?: number | string
  steps?: number | string

  /**
   * The page to open after a save, instead of the next step of the route: a host path, or else a screen and its
   * parameters.
   */
  afterSubmitRoutePathOverride?: string
  afterSubmitRouteId?: string | number
  afterSubmitRouteParams?: object
  /** The step to show after "Submit", if the page stays open. */
  afterSubmitStep?: number
  /** "Submit" saves without finishing the node. */
  lockStepNavigation?: boolean

  /** These are set by the host's older route. */
  customerTag?: string
  routePath?: string
  routeId?: string | number
  routeInfo?: unknown
  loanProduct?: string
  isAddCredit?: boolean | string
}

export interface BusinessInfoScreenProps {
  navigation: Navigation
  route: { params?: BusinessInfoParams }
}

/** In a link of the host, flags are texts. */
export const isAddCreditOf = ({ isAddCredit }: BusinessInfoParams) => !!isAddCredit && isAddCredit !== 'false'
