// When a dialog of the layer hides, and why. On iOS it lies on the window itself (`Overlay.ios.tsx`): over the host's pages
// and pickers too, whose touches it would take. So it hides while its container is covered, which is
// - from a question of the host, such as a picker, to its answer, on Android too: `asked`, `askedWith`;
// - while a page of the host lies over it, of which only iOS tells: `useHostCover`;
// - never longer than until a touch gets through: `Coverable`.
import type { ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { type ReactNode, useContext, useEffect, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { create } from 'zustand'
import { ContainerId, frontId } from './portal'

/** Each question and page of the host, and the container under it. One that ends leaves the others. */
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

/** Covers the container in front, until the returned function runs. */
export function coverContainer(): () => void {
  const question = cover(frontId())
  return () => uncover(cover => cover === question)
}

/** For a question of the host that a promise answers. */
export async function asked<Answer>(answer: Promise<Answer>) {
  const end = coverContainer()
  try {
    return await answer
  } finally {
    end()
  }
}

/** For a question of the host that is answered by the one or the other call. */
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
 * For each screen. iOS tells it when a page covers it, whoever has opened that, and when it can be seen again. What covers
 * the screen on top of the stack is a page of the host.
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
      // Not at its start: the member may let go of the swipe that takes the host's page away.
      navigation.addListener('transitionEnd', ({ data }) => data.closing || endPage()),
      navigation.addListener('gestureCancel', endPage),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation, id])
}

/** Whether the host shows nothing over the container in front, as far as it is known. */
export const isUncovered = () => !isCovering(frontId())(useCovers.getState())
/** Calls back when that may have changed. Returns what ends this. */
export const onCoverChange = useCovers.subscribe

/** The container of each overlay that hides while it is covered. */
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

/** What the host shows has come by then, and takes the touches, in ms. */
const HOST_VIEW_COMES = 1000

/**
 * The screens of a container. A touch that gets here proves that nothing covers them, whether its end was told or not.
 * Where an overlay hides, the touch was for that: what lies behind does not get it.
 */
export function Coverable({ children }: { children?: ReactNode }) {
  const id = useContext(ContainerId)
  const noticeTouch = () => {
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
