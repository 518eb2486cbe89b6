import type { Navigation } from 'app/bridge'
import { useCoverTeller } from 'design-kit'
import { useEffect } from 'react'

/**
 * iOS tells a screen when a page covers it, whoever has opened that, and when the screen can be seen again. What covers
 * the screen on top of the stack is a page of the host: the layer's dialogs hide meanwhile.
 */
export function useHostCover(navigation: Navigation) {
  const tellCover = useCoverTeller()
  useEffect(() => {
    const stops = [
      navigation.addListener(
        'transitionStart',
        ({ data }) => data.closing && navigation.isFocused() && tellCover(true),
      ),
      // Not at its start: the member may let go of the swipe that takes the host's page away.
      navigation.addListener('transitionEnd', ({ data }) => data.closing || tellCover(false)),
      navigation.addListener('gestureCancel', () => tellCover(false)),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation])
}
