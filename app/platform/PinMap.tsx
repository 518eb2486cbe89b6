import { useEffect, useRef, useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import StreetMap, { Marker } from 'react-native-maps'

export interface Position {
  latitude: number
  longitude: number
}

export interface PinMapProps {
  /** The camera moves whenever this is another record. */
  center: Position
  pin?: Position
  /** The address of the pin's picture. */
  pinPicture: string
  /** Keeps the pin's picture fresh, which costs work on every frame. */
  redrawsPin?: boolean
  /** Gets the place that was tapped, or to which the pin was dragged. Without it the map is a fixed preview. */
  onPick?: (position: Position) => void
}

const SPAN = { latitudeDelta: 0.02, longitudeDelta: 0.0421 }

/** Screens take `MapView`, which loads this. */
export default function PinMap({ center, pin, pinPicture, redrawsPin, onPick }: PinMapProps) {
  const map = useRef<StreetMap>(null)
  const shown = useRef(center)
  const [hasPicture, setHasPicture] = useState(false)

  useEffect(() => {
    if (shown.current !== center) map.current?.animateCamera({ center })
    shown.current = center
  }, [center])

  return (
    <StreetMap
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={{ ...center, ...SPAN }}
      scrollEnabled={!!onPick}
      zoomEnabled={!!onPick}
      toolbarEnabled={false}
      onPress={({ nativeEvent }) => onPick?.(nativeEvent.coordinate)}
    >
      {pin && (
        <Marker
          coordinate={pin}
          draggable={!!onPick}
          tracksViewChanges={redrawsPin || !hasPicture}
          onDragEnd={({ nativeEvent }) => onPick?.(nativeEvent.coordinate)}
        >
          <Image
            source={{ uri: pinPicture }}
            fadeDuration={0}
            onLoadEnd={() => setHasPicture(true)}
            style={{ width: 32, height: 40 }}
          />
        </Marker>
      )}
    </StreetMap>
  )
}
