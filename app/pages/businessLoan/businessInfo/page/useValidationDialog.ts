/*
 * Lets other code open the page's validation dialog by sending a device event. The hook hands out
 * the ref for the dialog and listens only while its screen is in front, so a covered page neither
 * shows the error nor acknowledges it.
 */
import { onDeviceEvent, sendDeviceEvent } from 'app/bridge'
import { type ReactNode, useEffect, useRef } from 'react'
import type { ValidationErrorHandle } from '../../form/uploads'
import { getAddressBusinessDefaultMessage, getAddressBusinessErrorTitle } from '../../shared/businessInfo/addressErrors'
import { quietly } from '../../shared/quietly'
import { useIsScreenInFront } from '../../shared/useIsScreenInFront'

interface ValidationErrorEvent {
  code?: string
  msg?: string
  onConfirm?: unknown
  okText?: string
  cancelText?: string
  icon?: ReactNode
  ackId?: unknown
}

function show(dialog: ValidationErrorHandle | null, event: ValidationErrorEvent) {
  const { code, msg, onConfirm, okText, cancelText, icon } = event
  // Anything but a function is dropped, and the dialog then gets no handler for its button.
  const onOk = typeof onConfirm === 'function' ? () => onConfirm() : undefined
  const message = msg || getAddressBusinessDefaultMessage(code)
  dialog?.show(getAddressBusinessErrorTitle(code), message, { okText, cancelText, onOk, icon })
  // The acknowledgement returns the sender's id, so it can be matched to the event. It is sent
  // after the call to the dialog.
  quietly(() => sendDeviceEvent('businessInfo:validationError:ack', { id: event.ackId }))
}

/** The ref of the page's dialog. While the page is in front, error events open that dialog. */
export function useValidationDialog() {
  const dialog = useRef<ValidationErrorHandle>(null)
  const isInFront = useIsScreenInFront()

  useEffect(() => {
    if (!isInFront) return
    // The returned value becomes the effect's cleanup, which ends the subscription when the screen
    // is covered or unmounted.
    return onDeviceEvent('businessInfo:validationError', event => show(dialog.current, event as ValidationErrorEvent))
  }, [isInFront])

  return dialog
}
