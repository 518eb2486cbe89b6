/*
 * Shows a member's picture, with a drawn figure as the fallback in the same style. The address is
 * also the React key, so a new address mounts a fresh image instead of reusing the state of the
 * last one.
 */
import { LoadWithDefaultImage } from 'app/components'
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native'
import Svg, { Circle, Ellipse, Rect } from 'react-native-svg'

interface LoadAvatarImageProps {
  source: { uri?: string | null }
  style?: StyleProp<ImageStyle>
}

/** The picture of a member, or a default one. */
export const LoadAvatarImage = ({ source, style }: LoadAvatarImageProps) => (
  <LoadWithDefaultImage key={source.uri} source={source} fallback={<DefaultAvatar style={style} />} style={style} />
)

/**
 * The drawing scales with the box. Clipping keeps it inside rounded corners, and the shoulders,
 * which reach down to 47.5 of 40, are cut at the edge.
 */
const DefaultAvatar = ({ style }: Pick<LoadAvatarImageProps, 'style'>) => (
  <View style={[style as ViewStyle, { overflow: 'hidden' }]}>
    <Svg width="100%" height="100%" viewBox="0 0 40 40">
      <Rect width={40} height={40} fill="#E7DEFF" />
      <Circle cx={20} cy={15.5} r={6.5} fill="#8F66FF" />
      <Ellipse cx={20} cy={36} rx={13} ry={11.5} fill="#8F66FF" />
    </Svg>
  </View>
)
