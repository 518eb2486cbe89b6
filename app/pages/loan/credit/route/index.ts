/** The steps of a credit application: their screens, who opens them, and how a screen goes on or back. */
export { CreditManagerProvider } from './CreditManagerProvider'
export * from './CreditRouteSession'
export { bindCreditRun, type CreditRun } from './creditRun'
export * from './driver'
export * from './host'
export * from './pages'
export * from './RouteListManager'
export * from './useCreditRoute'
