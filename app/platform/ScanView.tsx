/*
 * Shows the host's barcode camera and turns its change events into plain calls with the code. The
 * view is drawn only if the host has registered it, and inside a guard in case drawing fails.
 * Events pass through a parser that yields nothing for malformed data, so the caller gets strings
 * only.
 */
import { Contained as ScanViewGuard } from 'design-kit'
import { Image, type ImageSourcePropType, requireNativeComponent, UIManager, type ViewProps } from 'react-native'

/**
 * The numbers go to the host as they stand, so they must keep their values.
 */
export enum ScanType {
  SCAN_FULL_SCREEN = 1,
  SCAN_BOX = 2,
}

export enum BoxType {
  ROUND = 1,
  HORN = 2,
}

type Measure =
  'boxSize' | 'round' | 'boxStrokeWidth' | 'lineWidth' | 'lineHeight' | 'lineTop' | 'hornWidth' | 'hornLength'
type Motion = 'animatorWidth' | 'animatorDistance' | 'animatorTime'
type Colour = 'mantleColor' | 'boxStrokeColor' | 'lineColor' | 'hornColor' | 'successColor' | 'pointViewColor'

/** Passed on to the host's view, which defines them. */
interface Settings extends Partial<Record<Measure | Motion, number> & Record<Colour, string>> {
  style?: ViewProps['style']
  /** Lets go of the camera. */
  release?: boolean
  pause?: boolean
  isContinuous?: boolean
  scanType?: ScanType
  boxType?: BoxType
  cancelText?: string
}

interface ScanViewProps extends Settings {
  lineImg?: ImageSourcePropType
  trailingBitmap?: ImageSourcePropType
  onScan: (code: string) => void
}

type ScanEvent = { nativeEvent?: { codes?: string } }
type HostProps = Settings & { lineImg: unknown; trailingBitmap: unknown; onChange: (event: ScanEvent) => void }

const NAME = 'QBRNScanner'
const Scanner = requireNativeComponent<HostProps>(NAME)

export function isScannerRegistered() {
  try {
    // Where the platform has no such query, the view counts as registered, and the guard around it
    // has to catch a failure.
    return !UIManager.hasViewManagerConfig || UIManager.hasViewManagerConfig(NAME)
  } catch {
    return false
  }
}

function codeOf({ nativeEvent }: ScanEvent): unknown {
  try {
    // `codes` is JSON text of a list, of which only the first entry counts:
    // [{"codeString":"A1"},{"codeString":"B2"}] gives "A1". Missing text and an empty list both
    // throw here, and end as undefined.
    return JSON.parse(nativeEvent?.codes ?? '')[0].codeString
  } catch {
    return undefined
  }
}

const resolved = (picture?: ImageSourcePropType) => (picture ? Image.resolveAssetSource(picture) : null)

/** The host's camera, which reads barcodes; nothing on a host without it. A scan that cannot be read is ignored. */
export function ScanView({ onScan, lineImg, trailingBitmap, ...settings }: ScanViewProps) {
  if (!isScannerRegistered()) return null
  const read = (event: ScanEvent) => {
    const code = codeOf(event)
    if (typeof code === 'string') onScan(code)
  }
  return (
    <ScanViewGuard>
      <Scanner {...settings} lineImg={resolved(lineImg)} trailingBitmap={resolved(trailingBitmap)} onChange={read} />
    </ScanViewGuard>
  )
}
