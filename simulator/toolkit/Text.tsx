import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { Text as PlainText, type TextProps } from 'react-native'

/** Shrinks the glyphs of a text that its one line would cut; sizes, also those of texts inside it, stay as they are. */
function fit(text: HTMLElement, smallest: number) {
  const { style } = text
  if (style.fontSizeAdjust) style.fontSizeAdjust = ''
  const share = text.clientWidth / text.scrollWidth
  // Most texts fit, and need no second look: the browser would lay out the whole page again for each.
  if (!(share < 1)) return
  style.fontSizeAdjust = 'from-font'
  const natural = Number(getComputedStyle(text).fontSizeAdjust)
  style.fontSizeAdjust = natural ? String(natural * Math.max(share, smallest)) : ''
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

/** The browser's text, which can shrink to fit its line as a phone's does. */
export const Text = ({ adjustsFontSizeToFit, ...rest }: TextProps) =>
  adjustsFontSizeToFit ? <FittingText {...rest} /> : <PlainText {...rest} />
