/*
 * Shows errors from several kinds of records or plain texts through ErrorLines. FormErrorDisplay
 * renames its props to the sources that processErrorMessages knows, which then picks one source to
 * show. The inline and banner variants only preset the display type. FieldErrorDisplay adds the
 * rule that lets a field's value hide the error.
 */
import { ErrorLines, type ErrorLook } from './ErrorLines'
import { type ClearRule, type ErrorSourceFields, processErrorMessages, shouldHideError } from './model'

export interface FieldErrorTextInfo {
  hasError?: boolean
  errorMessage?: string
}

interface FormErrorDisplayProps
  extends ErrorLook,
    Pick<ErrorSourceFields, 'fieldErrorInfo' | 'fieldErrorInfos' | 'enableI18n'> {
  message?: string | null
  messages?: string[]
  fieldErrorTextInfo?: FieldErrorTextInfo
  fieldErrorTextInfos?: FieldErrorTextInfo[]
}

/**
 * Only the name of the text differs. A record that is not flagged still yields no message.
 */
const asApiInfo = ({ hasError, errorMessage }: FieldErrorTextInfo) => ({ hasError, message: errorMessage })

/** Errors that no edit hides, inline or as a banner. Their severity does not change their look. */
export function FormErrorDisplay({ testID = 'form-error-display', ...props }: FormErrorDisplayProps) {
  const { fieldErrorTextInfo, fieldErrorTextInfos, fieldErrorInfo } = props
  const messages = processErrorMessages({
    ...props,
    apiErrorTextInfos: fieldErrorTextInfos?.map(asApiInfo),
    apiErrorTextInfo: fieldErrorTextInfo && asApiInfo(fieldErrorTextInfo),
    errors: props.messages,
    error: props.message,
  })
  // The strategy of the single record beats the prop, so even BannerErrorDisplay is inline if the
  // record says so. Other types are skipped: 'tooltip' without a strategy gives undefined, and
  // ErrorLines then uses 'inline'.
  const form = [fieldErrorInfo?.displayStrategy, props.displayType].find(type => type === 'inline' || type === 'banner')
  return <ErrorLines {...props} messages={messages} displayType={form} severity="error" testID={testID} />
}

export const InlineErrorDisplay = (props: FormErrorDisplayProps) => <FormErrorDisplay {...props} displayType="inline" />

export const BannerErrorDisplay = (props: FormErrorDisplayProps) => <FormErrorDisplay {...props} displayType="banner" />

interface FieldErrorDisplayProps
  extends ClearRule,
    Pick<ErrorSourceFields, 'error' | 'errors'>,
    Pick<ErrorLook, 'visible' | 'testID' | 'style'> {
  fieldName?: string
}

/**
 * What is left in `rule` are the fields of ClearRule. Without a `currentValue` the error stays
 * visible.
 */
export function FieldErrorDisplay({
  fieldName,
  error,
  errors,
  visible = true,
  testID,
  style,
  ...rule
}: FieldErrorDisplayProps) {
  return (
    <InlineErrorDisplay
      message={error}
      messages={errors}
      visible={visible && !shouldHideError(rule)}
      testID={testID ?? `field-error-${fieldName}`}
      style={style}
    />
  )
}
