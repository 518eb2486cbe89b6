import type { ColorToken } from 'design-kit'
import type { ResultStatus, SecurityCheckBanner } from '../model'

/** The colour of each grade, and its default texts. */
export const GRADES: Record<ResultStatus, Required<SecurityCheckBanner> & { color: ColorToken }> = {
  pass: {
    title: 'Your account is secure',
    content: 'Make your account more secure with extra checks.',
    button: 'View Now',
    color: 'colorSuccess',
  },
  warning: {
    title: 'Security Tips',
    content: 'Complete the settings to strengthen your account security.',
    button: 'Go Now',
    color: 'colorTargetStatus3',
  },
  error: {
    title: 'Security Alert',
    content: 'We found unusual activity involving your account or funds.',
    button: 'Review Issue',
    color: 'colorError',
  },
}
