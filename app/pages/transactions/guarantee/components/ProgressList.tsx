/*
 * Draws the steps of a claim as a timeline, in the order of the data. Whether a step has a time
 * decides the colour of its dot, its name and the line that leads to it.
 */
import { AdaptStyleSheet, formatLocalTime, pxToDp } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { TimelineStep } from '../../components/TimelineStep'
import type { ClaimNode } from '../service'

/**
 * A missing time and a time of 0 both count as not reached. The last step has no successor, hence
 * the `undefined` in the type.
 */
const colorOf = (node: ClaimNode | undefined) => (node?.nodeTime ? 'colorPrimary' : 'colorSeparateLineDark')

/** The steps of a claim. Future steps have no time, and are pale. */
export function ProgressList({ data }: { data: ClaimNode[] }) {
  if (!data.length) return null
  // The line below a step takes the colour of the next one. With three steps of which two have a
  // time, the first line is coloured, the second is pale and the last step gets `false`, so no
  // line. Nodes carry no id, so the index is the key.
  return (
    <Box backgroundColor="colorBackgroundGray" style={styles.list}>
      {data.map((node, index) => (
        <TimelineStep
          key={index}
          mark={
            <Box alignItems="center" justifyContent="center" style={styles.mark}>
              <Box backgroundColor={colorOf(node)} style={styles.dot} />
            </Box>
          }
          line={index < data.length - 1 && colorOf(data[index + 1])}
        >
          <Flex alignItems="flex-start">
            <Text variant="fontT3" color={node.nodeTime ? 'colorTextMain' : 'colorTextAssist'} flex={1}>
              {node.nodeName}
            </Text>
            <Text variant="fontT2" color="colorTextAssist" style={styles.time}>
              {formatLocalTime(node.nodeTime, 'MMM DD, HH:mm')}
            </Text>
          </Flex>
          {!!node.nodeDesc && (
            <Text variant="fontT2" color="colorTextNormal" style={styles.description}>
              {node.nodeDesc}
            </Text>
          )}
        </TimelineStep>
      ))}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  list: { marginBottom: 20, padding: 12, borderRadius: 8 },
  mark: { width: 18, height: 18 },
  dot: { width: 8, height: 8, borderRadius: pxToDp(4) },
  time: { marginLeft: 8, lineHeight: 17 },
  description: { marginTop: 2, lineHeight: 16 },
})
