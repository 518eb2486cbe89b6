export {
  DigitBox,
  WaiverActionButton,
  WaiverBadge,
  WaiverHomeCountdown,
  WaiverHomeOutstandingBlock,
  WaiverSummaryText,
} from './blocks'
export { useWaiverCountdown, useWaiverInfo } from './hooks'
export * from './model'
