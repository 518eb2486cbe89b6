import type { PageMetadata, StepInfo } from '../data/fields'

export interface ValidationStatus {
  isValid: boolean
  fieldErrors?: Record<string, string>
  globalErrors?: string[]
  topMsg?: string
  lastValidationTime?: number
}

/** The data that a node's page passes to its frame. */
export interface AutoConfigProps {
  /** Uses the title, steps bar and top error of the three records below. */
  enableAutoConfig?: boolean
  /** Switches each of the three off. */
  autoConfig?: {
    autoTitle?: boolean
    autoSteps?: boolean
    autoError?: boolean
    /** Keyed by the step's index. */
    stepNameMapping?: Record<string, string>
    errorFormatter?: (errors: string[]) => string
  }
  pageMetadata?: PageMetadata
  stepInfo?: StepInfo
  validationStatus?: ValidationStatus
  /** The page's own message. Those of the node and of the validation take precedence. */
  topMsg?: string
}

export const stepNamesOf = (count: number, names?: Record<number, string | undefined>) =>
  Array.from({ length: count }, (_, index) => names?.[index] || `Step ${index + 1}`)

export function resolveAutoConfig(props: AutoConfigProps) {
  const {
    autoConfig = {},
    pageMetadata,
    stepInfo,
    validationStatus,
    topMsg,
  }: AutoConfigProps = props.enableAutoConfig ? props : {}
  const { autoTitle = true, autoSteps = true, autoError = true, stepNameMapping = {} } = autoConfig
  const { errorFormatter = errors => errors.join('; ') } = autoConfig

  const autoTotalSteps = stepInfo?.totalLength ?? 0
  const autoShowSteps = autoSteps && autoTotalSteps > 0
  const hasNames = autoShowSteps && Object.keys(stepNameMapping).length > 0
  const globalErrors = validationStatus?.globalErrors ?? []
  const message =
    pageMetadata?.topMsg ||
    validationStatus?.topMsg ||
    (topMsg?.trim() && topMsg) ||
    (globalErrors.length ? errorFormatter(globalErrors) : undefined)

  return {
    autoTitle: (autoTitle && pageMetadata?.title) || undefined,
    autoShowSteps,
    autoCurrentStep: stepInfo?.currentIndex ?? 0,
    autoTotalSteps,
    autoStepNames: hasNames ? stepNamesOf(autoTotalSteps, stepNameMapping) : undefined,
    autoShowTopError: autoError && (!!message || validationStatus?.isValid === false),
    autoTopError: autoError ? message : undefined,
  }
}
