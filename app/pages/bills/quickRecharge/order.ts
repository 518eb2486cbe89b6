import { toastFailure } from 'app/request'

/** The options of `usePhoneOrder` that both pages share. */
export const RECHARGE = {
  question: {
    animationType: 'fade',
    title: 'Confirm Mobile Information',
    content: 'Please confirm your mobile number information.',
    okText: 'Continue',
  },
  tell: (error: unknown) => toastFailure(error, 'Failed to create order, please try again.'),
} as const
