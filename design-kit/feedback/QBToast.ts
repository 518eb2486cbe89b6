import { Toast } from './Toast'

/** A short message in the middle of the screen. */
export const QBToast = { show: (text: string) => Toast.middle({ content: text }) }
