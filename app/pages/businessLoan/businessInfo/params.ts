import type { Navigation } from 'app/bridge'
import type { NodeRouteParams } from '../route'
import type { ContactOnlyParams } from './record'

export interface BusinessInfoParams extends NodeRouteParams, ContactOnlyParams {
  title?: string
  pageName?: string
  /** Accepted only. */
  enableAutoReport?: boolean
  /** The older page's step, from 0, and how many there are. Without them its bar goes by the host's route. */
  index?: number | string
  steps?: number | string

  /** Where a saved form leads instead of along the route: a host path, else a screen with its parameters. */
  afterSubmitRoutePathOverride?: string
  afterSubmitRouteId?: string | number
  afterSubmitRouteParams?: object
  /** The step to show after "Submit", on a page that stays. */
  afterSubmitStep?: number
  /** "Submit" saves without finishing the node. */
  lockStepNavigation?: boolean

  /** What the host's older route opens its steps with. */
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

/** A link of the host brings its flags as texts. */
export const isAddCreditOf = ({ isAddCredit }: BusinessInfoParams) => !!isAddCredit && isAddCredit !== 'false'
