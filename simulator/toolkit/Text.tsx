import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { Text as PlainText, StyleSheet, type TextProps } from 'react-native'

/** The texts to measure before the next frame, each with its smallest allowed scale. */
const waiting = new Map<HTMLElement, number>()

/**
 * Shrinks the glyphs of texts that do not fit on their one line. Font sizes do not change, nor do those of nested
 * texts. All texts are measured together: otherwise the browser would lay out the whole page again for each.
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
  // In a browser, the ref of a text is its DOM element.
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

/** Characters that a font lacks use the phone's other fonts: see fonts.css. */
function withFallback(style: TextProps['style']) {
  const face = StyleSheet.flatten(style)?.fontFamily
  if (!face) return style
  // On Android this is the default font; for a browser it is a separate one.
  return [style, { fontFamily: `${face === 'sans-serif' ? 'Phone' : face}, var(--other-faces)` }]
}

/** The browser's text, with `adjustsFontSizeToFit` as on a phone. */
export function Text({ adjustsFontSizeToFit, style, ...rest }: TextProps) {
  const Drawn = adjustsFontSizeToFit ? FittingText : PlainText
  return <Drawn {...rest} style={withFallback(style)} />
}
