/*
 * Shows the messages of one source and tells its listeners when they appear or are hidden. Each
 * render derives the messages and the hidden state from the props alone, so the owner of the
 * errors has to remove them. An effect then reports to the listeners, and the ref gives access to
 * the current messages. The variants at the end only fix the display type.
 */
import { useLatest } from 'design-kit'
import { type Ref, useEffect, useImperativeHandle } from 'react'
import { ErrorLines, type ErrorLook } from './ErrorLines'
import { type ClearRule, type ErrorEvent, type ErrorSourceFields, processErrorMessages, shouldHideError } from './model'

interface ErrorDisplayHandle {
  /** These two do nothing: the display only shows the errors in its props. */
  showError: (messages: string | string[]) => void
  hideError: () => void
  /**
   * Asks the owner to clear the error through `onErrorClear`. Without a `fieldName` it does
   * nothing.
   */
  clearError: () => void
  getCurrentError: () => string | null
  getAllErrors: () => string[]
}

interface UniversalErrorDisplayProps extends ErrorSourceFields, ClearRule, ErrorLook {
  ref?: Ref<ErrorDisplayHandle>
  fieldName?: string
  /** If false, every render reports its messages again. */
  enableCache?: boolean
  onErrorShow?: (event: ErrorEvent) => void
  onErrorHide?: (event: ErrorEvent) => void
  onErrorClear?: (fieldName: string) => void
}

/** A field's errors, until its value hides them. */
export function UniversalErrorDisplay({ ref, ...props }: UniversalErrorDisplayProps) {
  const { fieldName, visible = true, severity = 'error', enableCache = true } = props
  const { testID = 'universal-error-display', onErrorClear } = props
  const messages = processErrorMessages(props)
  const isHidden = shouldHideError(props)

  // Has no dependency list, so the getters see the messages of the latest render.
  useImperativeHandle(ref, () => ({
    showError() {},
    hideError() {},
    clearError() {
      if (fieldName) onErrorClear?.(fieldName)
    },
    getCurrentError: () => messages[0] ?? null,
    // A copy, because `messages` can be the very array that was passed as `errors`.
    getAllErrors: () => [...messages],
  }))

  // A new listener must not report the messages again: if it sets its parent's state, that would be an endless loop.
  const latest = useLatest({ messages, listeners: props })
  // Compares messages by their text, so a new array with the same content is not reported again.
  // `props` is a new object in each render, which makes the effect run each time.
  const content = enableCache ? JSON.stringify(messages) : props
  useEffect(() => {
    const { messages, listeners } = latest.current
    const event = { severity, source: 'custom', timestamp: Date.now() } as const
    // `visible` being false reports nothing. A value that hides errors is reported even if there
    // are no messages, but only for a named field.
    if (visible && !isHidden) {
      // Messages reported in the same run share this id.
      const id = `${fieldName || 'unknown'}-${event.timestamp}`
      for (const message of messages) listeners.onErrorShow?.({ ...event, id, message })
    } else if (isHidden && fieldName) {
      listeners.onErrorHide?.({ ...event, id: `${fieldName}-hidden`, message: '' })
      listeners.onErrorClear?.(fieldName)
    }
  }, [content, visible, isHidden, fieldName, severity])

  return <ErrorLines {...props} messages={messages} visible={visible && !isHidden} testID={testID} boxTestID={testID} />
}

export const InlineErrorDisplay = (props: UniversalErrorDisplayProps) => (
  <UniversalErrorDisplay {...props} displayType="inline" />
)

export const BannerErrorDisplay = (props: UniversalErrorDisplayProps) => (
  <UniversalErrorDisplay {...props} displayType="banner" />
)

export { InlineErrorDisplay as FieldErrorDisplay }
