// By name: a file then runs when it is first used.
export {
  AmountEntry,
  AvailableLine,
  quickAmount,
  rangeError,
  rangeHint,
} from './AmountEntry'
export { Figures } from './Figures'
export { FormField } from './FormField'
export { ButtonPair, type ButtonPairProps, FigureRow, FormCard, InfoMark, PageFoot } from './formParts'
export { GlowPage } from './GlowPage'
export { FilteredHistoryPage } from './history/FilteredHistoryPage'
export { FUND_STATUS_FILTER, FundOrderRow, fundOrderAmount, UNIT_REDEMPTION } from './history/FundOrderRow'
export { HistoryFilters } from './history/HistoryFilters'
export { MonthHistory } from './history/MonthHistory'
export { constructorHeader, constructorList, spanOfMonth } from './history/months'
export { HistoryRow, MonthHeader } from './history/rows'
export { useInterestSwitch, usePricedDay, useTilloraNewcomer } from './hooks'
export { License } from './License'
export { checkLimitByDate, DAILY_LIMIT_CODE, type LevelCheck, passesLevelCheck } from './levelCheck'
export { ArrowLink, SecurityStrip } from './links'
export { MoreMenu, MoreMenuRows } from './MoreMenu'
export { type DetailRow, OrderDetailPage } from './OrderDetailPage'
export { subscribePayResult } from './payResult'
export {
  getFrequency,
  getNextMonthDay,
  type PlanBody,
  PlanOperation,
  type PlanParams,
  type PlanReply,
  type PlanService,
  type SavedPlan,
} from './plan/model'
export { PlanEditor, type PlanTexts } from './plan/PlanEditor'
export { PlanEntry } from './plan/PlanEntry'
export { PlanFigures, PlanListPage, usePlanList } from './plan/PlanList'
export { PlanResultPage } from './plan/PlanResultPage'
export { QuickCapsule } from './QuickCapsule'
export {
  BALANCE_LIMIT_TIP,
  buildOrderResult,
  buildResultModel,
  LOW_BALANCE_TIP,
  MFTransResultModel,
  PURCHASE_PROCESSING_TIP,
  ResultStatus,
  resultRow,
} from './result/model'
export { ResultButtons, ResultHeader, ResultRows } from './result/parts'
export { TransResultPage, useTransResult } from './result/TransResultPage'
export { SavingsAd } from './SavingsAd'
export { type PageLoad, SavingsPage } from './SavingsPage'
export { SavingsStatusBar } from './SavingsStatusBar'
export { ScheduleEditor } from './schedule/ScheduleEditor'
export {
  dayOfMonthText,
  describeSchedule,
  getSavingFrequencyDateByType,
  missingDayError,
  type PickerRow,
  pickRow,
  SaveFrequency,
  type Schedule,
  scheduleFields,
  scheduleOf,
} from './schedule/schedule'
export { RadioRow, SectionTitle } from './statement/parts'
export { StatementForm, type StatementRequest } from './statement/StatementForm'
export { StatementResult } from './statement/StatementResult'
export {
  hasWithdrawalCheckout,
  openTilloraFirst,
  openTransactionDetail,
  openWithdrawalCheckout,
  tellException,
  tellOrderFailure,
  tellRefusal,
} from './steps'
export { type DailyIncome, type IncomeMonth, InterestCard, TotalInterestPage } from './TotalInterestPage'
export { TermsBox, TermsLine, TermsLink, TILLORA_TERMS, type Tick } from './terms'
export { usePayout } from './usePayout'
