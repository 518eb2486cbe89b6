import RNBridge from 'app/bridge'
import type { ConfirmProps } from 'design-kit'

/** For a failure without words. */
export const NO_ORDER = 'Failed to create order, please try again.'

/** Asks whether a number of another network is right; `events` are those of the three ways out. */
export const confirmInformation =
  (events: Record<'ok' | 'cancel' | 'close', string>) =>
  (message: string | undefined, answer: (isRight: boolean) => void): ConfirmProps => {
    const end = (event: string, isRight: boolean) => () => {
      RNBridge.logEvent(event, { event_type: 'Click_Event' })
      answer(isRight)
    }
    return {
      animationType: 'fade',
      title: 'Confirm Mobile Information',
      content: message || 'Please confirm your mobile number information.',
      okText: 'Continue',
      cancelText: 'Change',
      onOk: end(events.ok, true),
      onCancel: end(events.cancel, false),
      onClose: end(events.close, false),
    }
  }
