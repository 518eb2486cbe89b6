/** The steps of a credit application: which screens they are, who walks them, and how a step's screen moves. */
export { CreditManagerProvider } from './CreditManagerProvider'
export * from './CreditRouteSession'
export { bindCreditRun, type CreditRun } from './creditRun'
export * from './driver'
export * from './host'
export * from './pages'
export * from './RouteListManager'
export * from './useCreditRoute'
