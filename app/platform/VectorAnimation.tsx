import { type StyleProp, View, type ViewStyle } from 'react-native'
import { onDemand } from './onDemand'

// The library runs when the first animation plays.
const Player = onDemand(() => import('lottie-react-native'))

interface VectorAnimationProps {
  /** The content of an animation file of the layer, or the address of a file from the host. */
  source: object | string
  loop?: boolean
  resizeMode?: 'contain' | 'cover'
  /** Gives it its size. */
  style: StyleProp<ViewStyle>
  /** It has played to its end; never for a loop. */
  onFinish?: () => void
  /** The file cannot be played: the box stays empty. */
  onFailure?: () => void
}

/** Plays a vector animation from its start. The platform draws the frames: the screen does no work for them. */
export function VectorAnimation({
  source,
  loop = false,
  resizeMode,
  style,
  onFinish,
  onFailure,
}: VectorAnimationProps) {
  return (
    <View style={[{ pointerEvents: 'none' }, style]}>
      <Player
        autoPlay
        source={typeof source === 'string' ? { uri: source } : (source as never)}
        loop={loop}
        resizeMode={resizeMode ?? 'contain'}
        style={{ width: '100%', height: '100%' }}
        onAnimationFinish={isCancelled => !isCancelled && onFinish?.()}
        onAnimationFailure={() => onFailure?.()}
      />
    </View>
  )
}
