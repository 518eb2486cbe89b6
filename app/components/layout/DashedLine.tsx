import { pxToDp } from 'app/utils'
import { View } from 'react-native'

type DashedLineProps = { height?: number; borderWidth?: number; borderColor?: string; backgroundColor?: string }

/** A dashed divider. Phones draw dashes only around a whole box: all but its upper edge is cut off. */
export function DashedLine({
  height = 1,
  borderWidth = 1,
  borderColor = '#E7E7E7',
  backgroundColor = 'transparent',
}: DashedLineProps) {
  return (
    <View style={{ height: pxToDp(height), overflow: 'hidden' }}>
      <View
        style={{
          height: pxToDp(2),
          marginHorizontal: -borderWidth,
          borderWidth,
          borderStyle: 'dashed',
          borderColor,
          backgroundColor,
        }}
      />
    </View>
  )
}
