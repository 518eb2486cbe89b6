import { useLatest } from 'design-kit'
import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SvgUri, SvgXml } from 'react-native-svg'

type SvgImageViewProps = {
  uri?: string | null
  /** The drawing as text, for want of a `uri`. */
  xml?: string
  style?: StyleProp<ViewStyle>
  /** Keeps the drawing's proportions; otherwise it is stretched to its box. */
  resizeToFitContent?: boolean
  /** Width divided by height, for a drawing that does not state its size. */
  contentAspectRatio?: number
  onLoad?: () => void
  onError?: (error: Error) => void
}

const openingTag = (xml: string) => xml.match(/<svg\b[^>]*>/i)?.[0] ?? ''

/** The last attribute whose name ends so counts. */
const sideIn = (tag: string, name: string) =>
  Number([...tag.matchAll(new RegExp(`${name}\\s*=\\s*["']([\\d.]+)["']`, 'gi'))].at(-1)?.[1])

/** The proportions that a drawing states by its size or its view box. */
export function aspectRatioOf(xml: string): number | undefined {
  const tag = openingTag(xml)
  const viewBox = xml.match(/viewBox\s*=\s*"([^"]*)"/i)?.[1]?.match(/[-+]?\d+(?:\.\d+)?/g) ?? []
  const [boxWidth, boxHeight] = viewBox.length === 4 ? viewBox.slice(2).map(Number) : []
  const width = sideIn(tag, 'width') || boxWidth
  const height = sideIn(tag, 'height') || boxHeight
  return width && height && width > 0 && height > 0 ? width / height : undefined
}

/** Without a view box a drawing keeps its own size, however large its box is. */
function missingViewBox(xml: string) {
  const tag = openingTag(xml)
  const [width, height] = [sideIn(tag, '\\swidth'), sideIn(tag, '\\sheight')]
  return width && height && !/viewBox/i.test(tag) ? { viewBox: `0 0 ${width} ${height}` } : undefined
}

/** A vector picture from an address or from its text, filling its box. */
export default function SvgImageView(props: SvgImageViewProps) {
  const { uri, xml, style, resizeToFitContent = false, contentAspectRatio = 0, onLoad, onError } = props
  const latest = useLatest({ onLoad, onError })
  // Stable functions: with new ones the drawing would load again. It reports errors while it renders.
  const [events] = useState(() => ({
    onLoad: () => latest.current.onLoad?.(),
    onError: (error: Error) => queueMicrotask(() => latest.current.onError?.(error)),
  }))

  const ratio = contentAspectRatio > 0 ? contentAspectRatio : xml ? aspectRatioOf(xml) : undefined
  const drawing = {
    width: '100%',
    height: '100%',
    preserveAspectRatio: resizeToFitContent ? 'xMidYMid meet' : 'none',
  }
  return (
    <View style={[style, resizeToFitContent && ratio !== undefined && { aspectRatio: ratio }]}>
      {uri ? (
        <SvgUri key={uri} uri={uri} {...events} {...drawing} />
      ) : (
        <SvgXml xml={xml ?? ''} onError={events.onError} {...drawing} {...missingViewBox(xml ?? '')} />
      )}
    </View>
  )
}
