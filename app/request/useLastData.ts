import { useRef } from 'react'
import type { ResponseEnvelope } from './types'

/** Returns a function that takes the data out of each reply: from one without data, that of the last one, or `first`. */
export function useLastData<Data>(first: Data) {
  const last = useRef(first)
  return ({ data }: ResponseEnvelope<NonNullable<Data>>) => {
    last.current = data ?? last.current
    return last.current
  }
}
