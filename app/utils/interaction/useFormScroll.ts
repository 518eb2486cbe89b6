import { useRef, useState } from 'react'
import type { ScrollViewInstance, ViewInstance } from 'react-native'

/** Room above the field, in the phone's units: its heading stays visible, even if a bar covers the top of the page. */
const MARGIN = 100

/** For a form that may be longer than the screen: scrolls to the first error when a press is refused. */
export function useFormScroll<Name extends string>() {
  const scrollRef = useRef<ScrollViewInstance>(null)
  const [fields] = useState(() => new Map<Name, ViewInstance | null>())

  function scrollTo(name: Name) {
    const content = scrollRef.current?.getInnerViewRef()
    if (!content) return
    fields.get(name)?.measureLayout(content, (_x, y) => scrollRef.current?.scrollTo({ y: Math.max(0, y - MARGIN) }))
  }

  return {
    /** The `ref` of the scroll view: `scrollProps={{ ref: scrollRef }}` of a `Page`. */
    scrollRef,
    /** The `ref` of the view around a field. */
    at: (name: Name) => (field: ViewInstance | null) => void fields.set(name, field),
    /** Returns true when there are no errors. Otherwise scrolls to the first, in the order of the record's keys. */
    passes(errors: Partial<Record<Name, unknown>>) {
      const refused = (Object.keys(errors) as Name[]).find(name => errors[name])
      if (refused !== undefined) scrollTo(refused)
      return refused === undefined
    },
  }
}
