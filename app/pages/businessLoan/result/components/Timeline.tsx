/*
 * Draws steps from top to bottom, each with an icon, its texts and a line towards the next step.
 * The status type is left to the caller: `toTimelineNodes` turns the numeric status into it with
 * one function, and `Timeline` gets the matching icon from another. The icons come from a small
 * factory and share one drawing.
 */
import { RichTextRenderer } from 'app/components'
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, palette, px, Text, useTheme } from 'design-kit'
import type { ComponentType } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import type { ProcessingNode } from '../model'

/**
 * Used for the lines and the inactive dot, so the two blend into one stroke.
 */
const LINE_INK = palette.silver

/**
 * Call this at module level only. A call during rendering would create a new component type each
 * time, and React would mount the icon anew. Coordinates refer to the 24 by 24 view box and scale
 * with `size`: a radius of 9 gives a disc 18 wide at size 24 and 9 wide at size 12.
 */
function stepIcon(fill: string, radius: number, sign?: string) {
  return function StepIcon({ size = px(24) }: { size?: number }) {
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Circle cx={12} cy={12} r={radius} fill={fill} />
        {!!sign && <Path d={sign} fill="none" stroke="#FFF" strokeWidth={2} strokeLinecap="round" />}
      </Svg>
    )
  }
}

export const InactiveIcon = stepIcon(LINE_INK, 4)
export const PendingIcon = stepIcon('#FFC90C', 9, 'M12 7.5V12m0 0h4')
export const FinishedIcon = stepIcon(palette.green, 9, 'M8 12.3l2.8 2.7m0 0L16 9.5')

export interface TimelineNode<Status> extends Omit<ProcessingNode, 'status'> {
  title: string
  status: Status
}

/**
 * A missing title becomes an empty string, which `Timeline` leaves out. `statusOf` also receives
 * undefined for a step without a status and has to map it. `nodeOrder` is only copied; nothing is
 * sorted by it.
 */
export const toTimelineNodes = <Status,>(steps: ProcessingNode[], statusOf: (status?: number) => Status) =>
  steps.map(
    ({ title = '', subTitle, status, nodeOrder }): TimelineNode<Status> => ({
      title,
      subTitle,
      status: statusOf(status),
      nodeOrder,
    }),
  )

export interface TimelineProps<Status> {
  nodes: TimelineNode<Status>[]
  showConnectingLines?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * Rows are 16 units apart, so an overhang of 16 ends the line exactly at the top of the next row,
 * and a larger one runs into it. The last row has no line.
 */
interface Look<Status> {
  iconOf: (status: Status) => ComponentType<{ size?: number }>
  /** In design units. */
  iconSize: number
  /**
   * In design units: the distance between the row's top and the start of the line, and how far the line extends below
   * the row.
   */
  line: { top: number; overhang: number }
}

/** The steps of a review, in the given order. */
export function Timeline<Status>(props: TimelineProps<Status> & Look<Status>) {
  // The text is pushed down until its first line is centered on the icon: for an icon of 24 units
  // by (24 - 18.2) / 2 = 2.9. A subtitle without a title takes the title's style, which keeps this
  // true for it.
  const { nodes, showConnectingLines = true, containerStyle, iconOf, iconSize, line } = props
  const { colors } = useTheme()
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" style={[styles.card, containerStyle]}>
      {nodes
        .map((node, place) => ({ ...node, place, Icon: iconOf(node.status) }))
        .map(({ title, subTitle, place, Icon }) => (
          <View key={place} style={styles.row}>
            <View style={styles.rail}>
              {showConnectingLines && place < nodes.length - 1 && (
                <View style={[styles.line, { top: px(line.top), bottom: -px(line.overhang) }]} />
              )}
              <View>
                <Icon size={px(iconSize)} />
              </View>
            </View>
            <Box flex={1} gap="spacingX1" style={{ paddingTop: px((iconSize - 18.2) / 2) }}>
              {!!title && (
                <Text color={subTitle ? 'colorTextMain' : 'colorTextNormal'} style={styles.title}>
                  {title}
                </Text>
              )}
              {!!subTitle && (
                <RichTextRenderer
                  htmlContent={subTitle}
                  textStyle={[title ? styles.subTitle : styles.title, { color: colors.colorTextNormal }]}
                  linkStyle={{ color: colors.colorLink }}
                />
              )}
            </Box>
          </View>
        ))}
    </Box>
  )
}

/**
 * The title's line height of 18.2 also stands in the padding computed in `Timeline`; change both
 * together.
 */
const styles = AdaptStyleSheet.create({
  card: { marginTop: 12, paddingHorizontal: 12, paddingTop: 16 },
  row: { flexDirection: 'row', marginBottom: 16 },
  rail: { width: 24, marginRight: 6, alignItems: 'center' },
  line: { position: 'absolute', width: 1, backgroundColor: LINE_INK },
  title: { ...mediumFont(14), lineHeight: 18.2 },
  subTitle: { fontSize: 12, lineHeight: 15.6 },
})
