// Exported by name, so that a page only runs the widgets that it uses.

export { BUSINESS_LOAN_ANNOUNCEMENT_MARQUEE_INSTANCE_IDS, BusinessLoanAnnouncementMarquee } from './AnnouncementMarquee'
export { Announcements } from './Announcements'
export {
  ANTI_FRAUD_FLOATING_ENTRY_DEFAULT_TOP,
  AntiFraudFloatingEntry,
  shouldShowAntiFraudFloatingEntry,
} from './AntiFraudFloatingEntry'
export { AntiFraudTipsModal } from './AntiFraudTipsModal'
export { BusinessInformationErrorCard, UnifiedBanner } from './Banner'
export { BaseGradientSurface } from './BaseGradientSurface'
export { CustomerService, type CustomerServiceActionResult } from './CustomerService'
export { DecoratedHeader, DecoratedHeaderBackground } from './DecoratedHeader'
export { GradientWarningBanner } from './GradientWarningBanner'
export { HeroBackdrop, PreLandingHero, PreLandingHeroAmount } from './Hero'
export {
  BackArrowIcon,
  BulletPointIcon,
  CheckIcon,
  CloseIcon,
  CustomerServiceIcon,
  InfoWarningIcon,
  iconNames,
  RefreshIcon,
  SearchIcon,
  SvgIcon,
  WarningCircleIcon,
  WarningCircleSmallIcon,
  WarningFillIcon,
  WarningOutlineIcon,
} from './icons'
export { MeasuredGradientText } from './MeasuredGradientText'
export { NavigationBar, RecordButton } from './NavigationBar'
export { NoticeBox } from './NoticeBox'
export { VersionDisplay } from './VersionDisplay'
