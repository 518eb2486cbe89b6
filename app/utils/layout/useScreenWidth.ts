import { Dimensions, useWindowDimensions } from 'react-native'

/** The window's width as it changes. Before its first layout a window reports 0: then this returns the screen's width. */
export function useScreenWidth(): number {
  const { width } = useWindowDimensions()
  return width || Dimensions.get('window').width || Dimensions.get('screen').width
}
