// By name: a page runs only the widgets that it draws.
export { BusinessInformationErrorCard, UnifiedBanner } from './Banner'
export { CustomerService, type CustomerServiceActionResult } from './CustomerService'
export { HeroBackdrop, PreLandingHero, PreLandingHeroAmount } from './Hero'
export {
  BackArrowIcon,
  BulletPointIcon,
  CheckIcon,
  CloseIcon,
  CustomerServiceIcon,
  type IconName,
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
