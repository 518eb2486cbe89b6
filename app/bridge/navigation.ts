import type { ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

/** The layer's stack, as a screen sees it. */
export type Navigation = Pick<
  NativeStackNavigationProp<ParamListBase>,
  | 'navigate'
  | 'push'
  | 'replace'
  | 'goBack'
  | 'canGoBack'
  | 'pop'
  | 'popTo'
  | 'popToTop'
  | 'dispatch'
  | 'getState'
  | 'addListener'
  | 'isFocused'
  | 'setOptions'
  | 'setParams'
>
