export { isCashOrInstallmentNeedApply, KingKongCard, KingKongRow } from './KingKongRow'
export { LoanHomeAdSection } from './LoanHomeAdSection'
export { LoanNotifyBar } from './LoanNotifyBar'
export {
  installmentMultiLoan,
  MULTI_LOAN_BANNER_GAP,
  MULTI_LOAN_BANNER_HEIGHT,
  MultiLoanCtaLight,
  MultiLoanHomeBanner,
} from './MultiLoan'
export { OutstandingCard } from './outstanding/OutstandingCard'
export { calculateDueStatus, OutstandingCardListItem } from './outstanding/OutstandingCardListItem'
export {
  ButtonOnBottomCard,
  ButtonOnBottomCard as ButtonOnBottomWithFrozenCard,
  ButtonOnBottomV3Card,
  ButtonOnBottomWithApplyCard,
  ButtonOnRightCard,
  ButtonOnRightCard as ButtonOnRightWithFrozenCard,
  ButtonOnRightWithApplyCard,
  ButtonOnRightWithInfoCard,
  ExpandedCard,
} from './products/buttonCards'
export {
  ExtraWithAppointedDayCard,
  ExtraWithAppointedDayV2Card,
  ExtraWithAppointedDayV3Card,
  ExtraWithButtonCard,
  ExtraWithButtonV2Card,
  ExtraWithButtonV3Card,
  ExtraWithSubInfoCard,
  ExtraWithSubInfoCard as ExtraWithDeclinedCard,
  ExtraWithSubInfoCard as ExtraWithProcessingCard,
} from './products/extraCards'
export { DEPRECATED_STYLES, GroupTitle, ProductCardList } from './products/ProductCardList'
export {
  AppointedDayInfo,
  AppointedDayInfo as AppointedDayInfoV2,
  AppointedDayInfo as AppointedDayInfoV3,
} from './products/panels'
export {
  SimpleCard,
  SimpleCard as SimpleWithFrozenCard,
  SimpleWithButtonCard,
  TitileWithSubInfoCard,
  TitileWithSubInfoCard as TitleWithDeclinedCard,
  TitileWithSubInfoCard as TitleWithProcessingCard,
} from './products/simpleCards'
export { RichOrPlainText, stripHtmlTags } from './RichOrPlainText'
export { DEFAULT_THEME_CONFIG } from './theme/defaults'
