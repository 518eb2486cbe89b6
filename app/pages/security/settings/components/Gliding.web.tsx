import { type ComponentRef, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import type { GlidingProps } from './Gliding'

function move(element: HTMLElement | null, offset: number, duration = 0) {
  if (element)
    Object.assign(element.style, {
      transition: `transform ${duration}ms ease-in-out`,
      transform: `translateX(${offset}px)`,
    })
}

/** Uses an animation of the browser: React Native's own would re-render for each step here. */
export function Gliding({ ref, ...rest }: GlidingProps) {
  // In a browser the ref of a view is its element.
  const view = useRef<ComponentRef<typeof View> & HTMLElement>(null)
  useImperativeHandle(ref, () => ({
    glideTo: (offset, duration) => move(view.current, offset, duration),
    moveTo: offset => move(view.current, offset),
    stop(tell) {
      const offset = view.current ? new DOMMatrix(getComputedStyle(view.current).transform).m41 : 0
      move(view.current, offset)
      tell(offset)
    },
  }))
  return <View {...rest} ref={view} />
}
