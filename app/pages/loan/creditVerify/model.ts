import { getSignedInUser, type Navigation } from 'app/bridge'
import { failureOf, toastFailure } from 'app/request'
import { Toast } from 'design-kit'
import type { CreditStepParams } from '../credit/route'

export interface StepProps<More = unknown> {
  navigation: Navigation
  route: { params?: CreditStepParams & More }
}

export const ownPhoneNumber = () => getSignedInUser().phoneNumber ?? ''

/** The host writes numbers with "+234" before them. */
export const withoutPrefix = (phoneNumber: string) => phoneNumber.slice(4)

export const reasonOf = (error: unknown) => failureOf(error).respMsg || 'Unknown Error'

export const toastLong = (content: string) => void Toast.middle({ content, duration: Toast.LONG })

/** Shows the back-end's message, unless the host has taken over. */
export const toastRefusal = (error: unknown) => toastFailure(error, 'Unknown Error', toastLong)
