import { Image } from 'react-native'

export interface Size {
  width: number
  height: number
}

/** The size of a picture with this width, or else with this height. Undefined if neither is above 0. */
export function fitted(natural: Size, { width, height }: Size): Size | undefined {
  if (width > 0) return { width, height: (width * natural.height) / natural.width }
  if (height > 0) return { width: (height * natural.width) / natural.height, height }
}

/** Loads a remote picture's natural size. Returns a function that cancels the callbacks. */
export function askNaturalSize(uri: string, onSize: (natural: Size) => void, onError?: () => void) {
  let isWanted = true
  Image.getSize(
    uri,
    (width, height) => isWanted && width > 0 && height > 0 && onSize({ width, height }),
    () => isWanted && onError?.(),
  )
  return () => {
    isWanted = false
  }
}
