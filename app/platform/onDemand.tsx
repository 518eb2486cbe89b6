import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react'
import { create } from 'zustand'

/**
 * A component whose code runs when it is first drawn; `placeholder` stands in until then, and a failure is thrown where it
 * is drawn. React's `lazy` would hold it back for another 300 ms.
 */
export function onDemand<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  placeholder: ReactNode = null,
) {
  // A store's change is drawn in one go: what a screen asks of the back-end leaves before its first picture is laid out.
  const useCode = create<{ Loaded?: ComponentType<Props> }>(() => ({}))

  return function OnDemand(props: Props) {
    const { Loaded } = useCode()
    const [failure, setFailure] = useState<{ error: unknown }>()
    useLayoutEffect(() => {
      if (Loaded) return
      load()
        .then(code => useCode.setState({ Loaded: code.default }))
        .catch(error => setFailure({ error }))
    }, [Loaded])
    if (failure) throw failure.error
    return Loaded ? <Loaded {...props} /> : placeholder
  }
}
