import { Dimensions, useWindowDimensions } from 'react-native'

/** The window's width as it changes. A window that has not been laid out yet reports 0: the screen then stands in. */
export function useScreenWidth(): number {
  const { width } = useWindowDimensions()
  return width || Dimensions.get('window').width || Dimensions.get('screen').width
}
