export { deposit, subscribePayResult } from './deposit'
