/*
 * Draws a map as a fixed background and converts between pixels and coordinates at one constant
 * scale. The map keeps its centre in state and shares it through context, from which each marker
 * works out its own position. Moving the camera therefore shifts the markers, while the streets
 * stay where they are.
 */
import { createContext, type MouseEvent, type Ref, use, useImperativeHandle, useState } from 'react'
import type { Camera, LatLng, MapMarkerProps, MapViewProps } from 'react-native-maps'

const DEGREES_PER_POINT = 0.0001
const Center = createContext<LatLng>({ latitude: 0, longitude: 0 })

const STREETS = [
  'repeating-linear-gradient(62deg, transparent 0 150px, #FBE3A1 150px 157px)',
  'repeating-linear-gradient(8deg, transparent 0 46px, #FFF 46px 50px)',
  'repeating-linear-gradient(98deg, transparent 0 64px, #FFF 64px 68px)',
  'radial-gradient(circle at 18% 30%, #CBE8CF 0 44px, transparent 45px)',
  'radial-gradient(circle at 100% 100%, #BFDDF5 0 90px, transparent 91px)',
  '#ECEBE6',
].join()

type Props = MapViewProps & { ref?: Ref<{ animateCamera: (camera: Partial<Camera>) => void }> }

/** Streets of an imaginary town. A tap selects the place under it. */
export default function MapView({ ref, initialRegion, onPress, children }: Props) {
  const [center, setCenter] = useState<LatLng>(initialRegion ?? { latitude: 0, longitude: 0 })
  // Made anew on each render, so a camera without a centre keeps the current one.
  useImperativeHandle(ref, () => ({ animateCamera: camera => setCenter(camera.center ?? center) }))

  function press({ currentTarget, clientX, clientY }: MouseEvent) {
    // `currentTarget` is the map even if the click lands on a marker's content. Screen y grows
    // downwards and latitude upwards, hence the minus: 100 px right of the middle and 50 px above
    // it adds 0.01 to the longitude and 0.005 to the latitude.
    const { left, top, width, height } = currentTarget.getBoundingClientRect()
    const coordinate = {
      latitude: center.latitude - (clientY - top - height / 2) * DEGREES_PER_POINT,
      longitude: center.longitude + (clientX - left - width / 2) * DEGREES_PER_POINT,
    }
    onPress?.({ nativeEvent: { coordinate } } as never)
  }

  const look = { position: 'absolute', inset: 0, overflow: 'hidden', background: STREETS } as const
  return (
    <div {...{ onClick: press }} data-testid="map" style={look}>
      <Center value={center}>{children}</Center>
    </div>
  )
}

export function Marker({ coordinate, children }: MapMarkerProps) {
  const center = use(Center)
  // The reverse of the map's `press`: a longitude 0.01 east of the centre lies 100 px right of the
  // middle. The `translate` below puts the pin's bottom centre on that point.
  const left = `calc(50% + ${(coordinate.longitude - center.longitude) / DEGREES_PER_POINT}px)`
  const top = `calc(50% + ${(center.latitude - coordinate.latitude) / DEGREES_PER_POINT}px)`
  return (
    <div data-testid="map-pin" style={{ position: 'absolute', left, top, translate: '-50% -100%' }}>
      {children}
    </div>
  )
}
