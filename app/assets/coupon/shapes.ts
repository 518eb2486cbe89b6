const shape = (width: number, outline: string) => (fill: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="106" viewBox="0 0 ${width} 106"><path fill-rule="evenodd" fill="${fill}" d="${outline}"/></svg>`

/** The two halves of a ticket. Side by side, their notches meet as half circles. */
const left = shape(228, 'M12 0H222a6 6 0 0 0 6 6V100a6 6 0 0 0-6 6H12A12 12 0 0 1 0 94V12A12 12 0 0 1 12 0Z')
const right = shape(100, 'M6 0H88a12 12 0 0 1 12 12V94a12 12 0 0 1-12 12H6a6 6 0 0 0-6-6V6A6 6 0 0 0 6 0Z')

export const itemLeft = left('#F0ECFC')
export const itemLeftDark = left('#332161')
export const itemRight = right('#7150F4')
export const itemRightDark = right('#875CFF')

/** For coupons that are used or expired. */
export const itemLeftOther = left('#F6F6FA')
export const itemLeftOtherDark = left('#121212')
export const itemRightOther = right('#DAD0F7')
export const itemRightOtherDark = right('#3D3653')
