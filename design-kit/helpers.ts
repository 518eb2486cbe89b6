import { Dimensions, StyleSheet } from 'react-native'

export { isIOS } from './platform'

const { width, height } = Dimensions.get('window')

export const deviceWidth = width
export const deviceHeight = height

/** Hairlines are one physical pixel wide. */
export const ONE_PIXEL = StyleSheet.hairlineWidth

/** Screens are designed 360 units wide; `px` turns those units into the device's. */
export const px = (units: number) => (units * width) / 360

/** The `hitSlop` that makes a control of `size` as wide as a thumb needs (44 units). */
export const touchSlop = (size: number) => Math.max(0, (44 - size) / 2)

export const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function'
