/**
 * Defines the vocabulary of the form's errors and the pure functions that the displays and the
 * error handler share. Errors can come from server records, field records or plain texts.
 * getAllErrors gathers all of these sources, while processErrorMessages picks one of them for a
 * display. shouldHideError decides separately, from the field's value, whether an error is still
 * shown; it does not look at the messages.
 */
export const ERROR_SEVERITY = { ERROR: 'error', WARNING: 'warning', INFO: 'info' } as const
export const ERROR_DISPLAY_TYPE = { INLINE: 'inline', BANNER: 'banner', TOOLTIP: 'tooltip', MODAL: 'modal' } as const
export const ERROR_CLEAR_CONDITION = {
  NON_EMPTY: 'nonEmpty',
  ANY_CHANGE: 'anyChange',
  CUSTOM: 'custom',
  NEVER: 'never',
} as const
export const ERROR_SOURCE_TYPE = { API: 'api', VALIDATION: 'validation', CUSTOM: 'custom', FIELD: 'field' } as const

type ValueOf<Table> = Table[keyof Table]
export type ErrorSeverity = ValueOf<typeof ERROR_SEVERITY>
export type ErrorDisplayType = ValueOf<typeof ERROR_DISPLAY_TYPE>
export type ErrorClearCondition = ValueOf<typeof ERROR_CLEAR_CONDITION>

export interface FieldErrorInfo {
  message?: string
  /** Takes precedence over `message`. */
  userFriendlyMessage?: string
  i18nKey?: string
  severity?: 'low' | 'medium' | 'high' | 'critical'
  displayStrategy?: 'inline' | 'banner'
}

export interface ApiErrorTextInfo {
  hasError?: boolean
  message?: string
}

/** The possible sources of a field's errors. The server's records come first, plain texts last. */
export interface ErrorSourceFields {
  apiErrorTextInfos?: ApiErrorTextInfo[]
  apiErrorTextInfo?: ApiErrorTextInfo
  fieldErrorInfos?: FieldErrorInfo[]
  fieldErrorInfo?: FieldErrorInfo
  errors?: string[]
  error?: string | null
  /** If true, the displays show a record's `i18nKey`. */
  enableI18n?: boolean
}

export interface ErrorEvent {
  id: string
  message: string
  severity: ErrorSeverity
  source: ValueOf<typeof ERROR_SOURCE_TYPE>
  timestamp: number
}

/**
 * A flagged record without a text gives '', which still counts as an error.
 */
const flagged = (infos: (ApiErrorTextInfo | undefined)[]) =>
  infos.flatMap(info => (info?.hasError ? [info.message ?? ''] : []))

/**
 * With `enableI18n` the key itself is returned, without a translation.
 */
const textOf = (info: FieldErrorInfo, enableI18n?: boolean) =>
  (enableI18n && info.i18nKey) || info.userFriendlyMessage || info.message || ''

/**
 * Calls textOf without `enableI18n`, so it yields texts and not keys. A field record counts only
 * if it has a `message`, even though its friendlier text is then preferred.
 */
export function getAllErrors(sources: ErrorSourceFields) {
  const { apiErrorTextInfos, apiErrorTextInfo, fieldErrorInfos, fieldErrorInfo, errors, error } = sources
  const all = [
    ...flagged([...(apiErrorTextInfos ?? []), apiErrorTextInfo]),
    ...[...(fieldErrorInfos ?? []), fieldErrorInfo].flatMap(info => (info?.message ? [textOf(info)] : [])),
    ...(errors ?? []),
  ]
  // Only the single `error` is checked for a duplicate; repeats within the lists stay. This keeps
  // the result of createUnifiedErrorProps, where `error` is also the first of `errors`, from being
  // counted twice.
  return error && !all.includes(error) ? [...all, error] : all
}

export const getFirstError = (sources: ErrorSourceFields): string | null => getAllErrors(sources)[0] ?? null

export const hasError = (sources: ErrorSourceFields) => getAllErrors(sources).length > 0

/** The messages of a display. Unlike above, it only uses the first source that is present, even an empty one. */
export function processErrorMessages(sources: ErrorSourceFields) {
  const { apiErrorTextInfos, apiErrorTextInfo, fieldErrorInfos, fieldErrorInfo, errors, error, enableI18n } = sources
  // A filled list ends the search even if none of its records is flagged, and the display then
  // shows nothing. The single record on the next line ends it only if it is flagged.
  if (apiErrorTextInfos?.length) return flagged(apiErrorTextInfos)
  if (apiErrorTextInfo?.hasError) return flagged([apiErrorTextInfo])
  if (fieldErrorInfos?.length) return fieldErrorInfos.map(info => textOf(info, enableI18n))
  if (fieldErrorInfo) return [textOf(fieldErrorInfo, enableI18n)]
  // Returns the caller's own array, so it must not be changed.
  if (errors?.length) return errors
  return error ? [error] : []
}

export interface ClearRule<Value = unknown> {
  /** If undefined, the error never disappears. Null counts as a value. */
  currentValue?: Value
  clearOnInput?: boolean
  clearCondition?: ErrorClearCondition
  customClearCondition?(value: Value): boolean
}

export function shouldHideError(rule: ClearRule) {
  const { currentValue, clearOnInput = true, clearCondition = 'nonEmpty' } = rule
  if (!clearOnInput || currentValue === undefined) return false
  // 0, false and null count as empty here and leave the error visible, as does ' '. The string '0'
  // hides it.
  if (clearCondition === 'nonEmpty') return !!currentValue && String(currentValue).trim() !== ''
  // Without a function the error stays.
  if (clearCondition === 'custom') return !!rule.customClearCondition?.(currentValue)
  return clearCondition === 'anyChange'
}

export interface UnifiedErrorSettings extends ErrorSourceFields, ClearRule {
  fieldName?: string
  apiData?: object
  visible: boolean
  severity: ErrorSeverity
  displayType: ErrorDisplayType
  maxLines: number
}

export function createUnifiedErrorProps(
  error?: string | string[] | null,
  fieldName?: string,
  apiData?: object,
  overrides: Partial<UnifiedErrorSettings> = {},
): UnifiedErrorSettings {
  // Accepts one text or a list: 'A' becomes ['A']. Null and '' give undefined, but an empty list
  // stays an empty list.
  const errors = error ? [error].flat() : undefined
  // The overrides come last and replace single settings. An override of `errors` alone leaves
  // `error` at the first of the original texts.
  return {
    error: errors?.[0],
    errors,
    fieldName,
    apiData,
    visible: true,
    severity: 'error',
    displayType: 'inline',
    clearOnInput: true,
    clearCondition: 'nonEmpty',
    maxLines: 3,
    enableI18n: false,
    ...overrides,
  }
}
