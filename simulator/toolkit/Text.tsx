import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { Text as PlainText, StyleSheet, type TextProps } from 'react-native'

/** The texts to look at before the next picture, each with the smallest scale that it takes. */
const waiting = new Map<HTMLElement, number>()

/**
 * Shrinks the glyphs of texts that their one line would cut; sizes, also those of texts inside them, stay as they are. All
 * are measured in one go: the browser would lay out the whole page again for each.
 */
function fitWaiting() {
  const texts = [...waiting]
  waiting.clear()
  for (const [{ style }] of texts) if (style.fontSizeAdjust) style.fontSizeAdjust = ''
  const cut = texts
    .map(([text, smallest]) => ({ text, smallest, share: text.clientWidth / text.scrollWidth }))
    .filter(({ share }) => share < 1)
  for (const { text, smallest, share } of cut) {
    text.style.fontSizeAdjust = 'from-font'
    const natural = Number(getComputedStyle(text).fontSizeAdjust)
    text.style.fontSizeAdjust = natural ? String(natural * Math.max(share, smallest)) : ''
  }
}

function fit(text: HTMLElement, smallest: number) {
  if (!waiting.size) requestAnimationFrame(fitWaiting)
  waiting.set(text, smallest)
}

function FittingText({ minimumFontScale = 0, onLayout, ...rest }: TextProps) {
  const ref = useRef<ComponentRef<typeof PlainText>>(null)
  // In a browser a text is its element.
  const refit = () => ref.current && fit(ref.current as unknown as HTMLElement, minimumFontScale)
  useLayoutEffect(() => void refit())
  return (
    <PlainText
      {...rest}
      ref={ref}
      onLayout={event => {
        refit()
        onLayout?.(event)
      }}
    />
  )
}

/** The signs that a named face lacks come from the phone's other faces: see fonts.css. */
function withFallback(style: TextProps['style']) {
  const face = StyleSheet.flatten(style)?.fontFamily
  if (!face) return style
  // On Android this names the face of all other texts; to a browser it is one more.
  return [style, { fontFamily: `${face === 'sans-serif' ? 'Phone' : face}, var(--other-faces)` }]
}

/** The browser's text, which can shrink to fit its line as a phone's does. */
export function Text({ adjustsFontSizeToFit, style, ...rest }: TextProps) {
  const Drawn = adjustsFontSizeToFit ? FittingText : PlainText
  return <Drawn {...rest} style={withFallback(style)} />
}
