/** The credit engine: starts applications of every type, and leads the user through their steps to the result. */
export { CreditManager } from './CreditManager'
export type { CreditErrorRecord } from './errors'
export type { CreditCallback } from './handlers/BaseHandler'
export { CreditInfo } from './records'
