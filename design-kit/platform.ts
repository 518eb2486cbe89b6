import { Platform } from 'react-native'

/** Always called: a function is true wherever it is tested without its brackets. */
export const isIOS = () => Platform.OS === 'ios'
