import { Dimensions, StyleSheet } from 'react-native'

export { isIOS } from './platform'

const { width, height } = Dimensions.get('window')

export const deviceWidth = width
export const deviceHeight = height

/** Hairlines are one physical pixel wide. */
export const ONE_PIXEL = StyleSheet.hairlineWidth

/** Screens are designed 360 units wide; `px` turns those units into the device's. */
export const px = (units: number) => (units * width) / 360
