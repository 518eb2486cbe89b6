import { Contained } from 'design-kit'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { onDemand } from './onDemand'
import type { PinMapProps } from './PinMap'

export type { Position } from './PinMap'

// The library runs when the first map shows.
// UNCONFIRMED(host): that it holds a key for the map service, which Android needs in the app's manifest.
const PinMap = onDemand(() => import('./PinMap'))

/** A street map with at most one pin. Its box stays empty while the library loads, and when it cannot. */
export function MapView({ style, ...props }: PinMapProps & { style: StyleProp<ViewStyle> }) {
  return (
    <View style={[style, !props.onPick && { pointerEvents: 'none' }]}>
      <Contained>
        <PinMap {...props} />
      </Contained>
    </View>
  )
}
