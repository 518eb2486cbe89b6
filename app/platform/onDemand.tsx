import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react'
import { create } from 'zustand'

/**
 * Returns a component whose code loads when it first mounts; `placeholder` shows until then. If loading fails, the
 * component throws. React's `lazy` would show it 300 ms later.
 */
export function onDemand<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  placeholder: ReactNode = null,
) {
  // A store's change renders synchronously: a screen sends its first requests before its first layout.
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
