export {
  WaiverActionButton,
  WaiverBadge,
  WaiverHomeCountdown,
  WaiverHomeOutstandingBlock,
  WaiverSummaryText,
} from './blocks'
export { runningWaiverOf, useWaiverCountdown, useWaiverInfo } from './hooks'
export * from './model'
export { WaiverValidityRow } from './WaiverValidityRow'
