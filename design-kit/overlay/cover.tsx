// Hides the layer's dialogs while the host shows something over them. On iOS a dialog is drawn on the window itself
// (`Overlay.ios.tsx`): it would lie over the host's pages and pickers too, and take their touches. So a dialog hides while
// its container counts as covered:
// - while the host asks something, for example in a picker. On Android too: `asked`, `askedWith`.
// - while a page of the host lies over the container. Only iOS reports that: `useHostCover`.
// A touch that reaches the layer's screens proves that nothing covers them any more: `Coverable`.
import type { ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { type ReactNode, useContext, useEffect, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { create } from 'zustand'
import { ContainerId, frontId, noteTouched } from './portal'

/** A question or a page of the host, and the container under it. There may be several at a time. */
type Cover = { container?: string; since: number; isPage?: boolean }
const useCovers = create<Cover[]>(() => [])

const isCovering = (id?: string) => (covers: Cover[]) => covers.some(({ container }) => container === id)

function cover(container?: string, isPage?: boolean) {
  const added = { container, since: Date.now(), isPage }
  useCovers.setState(covers => [...covers, added], true)
  return added
}

function uncover(isMeant: (cover: Cover) => boolean | undefined) {
  if (useCovers.getState().some(isMeant)) useCovers.setState(covers => covers.filter(cover => !isMeant(cover)), true)
}

/** Marks the container in front as covered, until the returned function is called. */
export function coverContainer(): () => void {
  const question = cover(frontId())
  return () => uncover(cover => cover === question)
}

/** Hides the dialogs until the promise with the host's answer settles. */
export async function asked<Answer>(answer: Promise<Answer>) {
  const end = coverContainer()
  try {
    return await answer
  } finally {
    end()
  }
}

/** The same for a host method that takes two callbacks: pass it the two that this returns. */
export function askedWith<Result, Failure extends unknown[]>(
  onResult: (result: Result) => void,
  onFailure: (...failure: Failure) => void,
) {
  const end = coverContainer()
  return [
    (result: Result) => {
      end()
      onResult(result)
    },
    (...failure: Failure) => {
      end()
      onFailure(...failure)
    },
  ] as const
}

/**
 * Every screen uses this. iOS reports when any page covers the screen, and when the screen is visible again. A page that
 * covers the screen on top of the stack is a page of the host.
 */
export function useHostCover(navigation: Pick<NativeStackNavigationProp<ParamListBase>, 'addListener' | 'isFocused'>) {
  const id = useContext(ContainerId)
  useEffect(() => {
    const endPage = () => uncover(({ container, isPage }) => isPage && container === id)
    const stops = [
      navigation.addListener(
        'transitionStart',
        ({ data }) => data.closing && navigation.isFocused() && cover(id, true),
      ),
      // Not on `transitionStart`: the member may cancel the swipe that closes the host's page.
      navigation.addListener('transitionEnd', ({ data }) => data.closing || endPage()),
      navigation.addListener('gestureCancel', endPage),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation, id])
}

/** Whether the container in front is free of questions and pages of the host, as far as the layer knows. */
export const isUncovered = () => !isCovering(frontId())(useCovers.getState())
/** Calls back when that may have changed. Returns the unsubscribe function. */
export const onCoverChange = useCovers.subscribe

/** The container of each mounted overlay that hides while covered. */
const hiding: (string | undefined)[] = []

/** For an overlay that has to hide while the host covers its container. */
export function useIsCovered(): boolean {
  const id = useContext(ContainerId)
  useLayoutEffect(() => {
    hiding.push(id)
    return () => void hiding.splice(hiding.indexOf(id), 1)
  }, [id])
  return useCovers(isCovering(id))
}

/** How long the host may take to show something that then takes all touches, in ms. */
const HOST_VIEW_COMES = 1000

/**
 * Wraps the screens of a container. A touch that arrives here proves that nothing covers them any more, even if the
 * host has not reported that: hidden overlays show again. The touch was meant for such an overlay, so the screens do
 * not get it.
 */
export function Coverable({ children }: { children?: ReactNode }) {
  const id = useContext(ContainerId)
  const noticeTouch = () => {
    noteTouched(id)
    if (!isCovering(id)(useCovers.getState())) return false
    uncover(({ container, since }) => container === id && Date.now() - since > HOST_VIEW_COMES)
    return hiding.includes(id)
  }
  return (
    <View style={styles.container} onStartShouldSetResponderCapture={noticeTouch}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ container: { flex: 1 } })
