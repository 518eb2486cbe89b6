import { type BusinessLoanPageProps, BusinessLoanPageType, type ValidationStatus } from '../../route'

interface Validation {
  isFormValid?: boolean
  fieldErrors?: Record<string, string>
}

type Source = (Pick<BusinessLoanPageProps, 'pageMetadata' | 'stepInfo'> & { validation?: Validation }) | null

export const convertValidationStatus = (validation?: Validation | null): ValidationStatus | undefined =>
  validation
    ? {
        isValid: validation.isFormValid === true,
        fieldErrors: validation.fieldErrors ?? {},
        globalErrors: [],
        lastValidationTime: Date.now(),
      }
    : undefined

export const convertValidationStatusBatch = (list: (Validation | null | undefined)[]) =>
  list.flatMap(validation => convertValidationStatus(validation) ?? [])

/** If a field has two messages, the later one is used. */
export const mergeValidationStatuses = (list: ValidationStatus[]): ValidationStatus => ({
  isValid: list.every(({ isValid }) => isValid),
  fieldErrors: Object.assign({}, ...list.map(({ fieldErrors }) => fieldErrors)),
  globalErrors: list.flatMap(({ globalErrors = [] }) => globalErrors),
  lastValidationTime: list.length ? Math.max(...list.map(status => status.lastValidationTime ?? 0)) : Date.now(),
})

interface PagePropsOptions extends Pick<BusinessLoanPageProps, 'pageType' | 'enableAutoConfig'> {
  /** Only used if `enableAutoConfig` is false. */
  fallbackTitle?: string
  extraProps?: BusinessLoanPageProps
}

/** Creates the page frame's props from a node's provider. */
export const createRouteNodePageProps = (
  source?: Source,
  { pageType = BusinessLoanPageType.FORM, enableAutoConfig = true, fallbackTitle, extraProps }: PagePropsOptions = {},
): BusinessLoanPageProps => ({
  pageType,
  enableAutoConfig,
  pageMetadata: source?.pageMetadata,
  stepInfo: source?.stepInfo,
  validationStatus: convertValidationStatus(source?.validation),
  ...(!enableAutoConfig && fallbackTitle && { title: fallbackTitle }),
  ...extraProps,
})

const preset = (pageType: BusinessLoanPageType) => (source?: Source, fallbackTitle?: string) =>
  createRouteNodePageProps(source, { pageType, fallbackTitle })

export const RouteNodePagePresets = {
  FORM: preset(BusinessLoanPageType.FORM),
  MAIN: preset(BusinessLoanPageType.MAIN),
  RESULT: preset(BusinessLoanPageType.RESULT),
  PRE_APPLICATION: preset(BusinessLoanPageType.PRE_APPLICATION),
}
