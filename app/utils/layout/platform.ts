import { isIOS } from 'design-kit/platform'
import { Dimensions } from 'react-native'

export { isIOS }

export const isAndroid = () => !isIOS()

/** iPhones with a home indicator at the foot of the screen: they are more than twice as tall as they are wide. */
export function isiPhoneX() {
  const { width, height } = Dimensions.get('window')
  return isIOS() && Math.max(width, height) > 2 * Math.min(width, height)
}
