// UNCONFIRMED(back-end): the types and ids of system nodes.

/** Nodes of these types have no screen: the layer completes them. */
export const SYSTEM_NODE_TYPES = ['permission', 'validation', 'data_sync', 'SYSTEM_SUBMIT']

/** These two have their own handler, whatever their type. */
export const SYSTEM_NODE_IDS = { PERMISSION: 'permission', COMMON_REPORT: 'deviceInfo' } as const

/** The type of the nodes that the merchant completes on a screen. */
export const USER_NODE_TYPE = 'USER_SUBMIT'

export enum RouteStatus {
  PENDING = 'pending',
  COMPLETED = 'completed',
}

export enum RouteOperation {
  INIT = 'routeInitApply',
  CONFIRM = 'nodeConfirm',
  SUBMIT = 'routeSubmit',
  DETAIL = 'routeDetail',
}

/** Where the merchant goes after a confirm. */
export enum NavigationResult {
  STAY = 'skip-navigation',
  NEXT_NODE = 'next-node',
  SUBMIT_ROUTE = 'submit-route',
}
