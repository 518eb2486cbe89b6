import { readText, writeText } from 'app/platform/storage'
import { getPixelRatio } from 'app/utils/layout/scaling'
import { useEffect, useEffectEvent } from 'react'
import RNBridge, { onPageResume } from './index'

// What the bridge offers and no screen uses.

export const showLoadingDialog = (message: string) => ({ group: 'loadingDialog', id: 'show', args: { message } })

export const showRichTextAlertView = (addition: unknown) => ({
  group: 'richTextAlertView',
  id: 'show',
  args: { addition },
})

/**
 * Runs `callback` each time the user returns from a page of the host, while the screen is open; its failure is ignored.
 * `useOnComeBack` covers all kinds of return.
 */
export function useOnPageResume(callback: () => unknown) {
  const resume = useEffectEvent(async () => {
    try {
      await callback()
    } catch {
      // The screen keeps what it shows.
    }
  })
  useEffect(() => onPageResume(() => void resume()), [])
}

const KEY = 'ScreenScale'

/**
 * Phones of one brand let the user change the display scale. Calls back with the ratio of the scale first seen and the
 * present one, the smaller over the larger, when they differ.
 */
export async function getAndSetPageScale(onScale: (ratio: number) => void): Promise<void> {
  try {
    if (JSON.parse(RNBridge.getPhoneInfo()).manufacturer?.toLowerCase() !== 'xiaomi') return
    const scale = getPixelRatio()
    const stored = await readText(KEY)
    if (stored === null) {
      await writeText(KEY, String(scale))
      return
    }
    const first = Number(stored)
    if (first > 0 && first !== scale) onScale(Number((Math.min(first, scale) / Math.max(first, scale)).toFixed(1)))
  } catch {
    // The screen keeps its own scale.
  }
}
