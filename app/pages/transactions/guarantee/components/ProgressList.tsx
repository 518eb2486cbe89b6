import { AdaptStyleSheet, formatLocalTime, pxToDp } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import type { ClaimNode } from '../service'

/** The steps of a claim. Those that it has not reached yet have no time, and stand back. */
export function ProgressList({ data }: { data: ClaimNode[] }) {
  if (!data.length) return null
  return (
    <Box backgroundColor="colorBackgroundGray" style={styles.list}>
      {data.map(({ nodeName, nodeDesc, nodeTime }, index) => (
        <Flex key={index} alignItems="stretch">
          <Box alignItems="center" style={styles.track}>
            <Box backgroundColor={nodeTime ? 'colorPrimary' : 'colorSeparateLineDark'} style={styles.dot} />
            {index < data.length - 1 && (
              <Box
                flex={1}
                backgroundColor={data[index + 1]?.nodeTime ? 'colorPrimary' : 'colorSeparateLineDark'}
                style={styles.line}
              />
            )}
          </Box>
          <Box flex={1} style={index < data.length - 1 && styles.step}>
            <Flex alignItems="flex-start">
              <Text variant="fontT3" color={nodeTime ? 'colorTextMain' : 'colorTextAssist'} flex={1}>
                {nodeName}
              </Text>
              <Text variant="fontT2" color="colorTextAssist" style={styles.time}>
                {formatLocalTime(nodeTime, 'MMM DD, HH:mm')}
              </Text>
            </Flex>
            {!!nodeDesc && (
              <Text variant="fontT2" color="colorTextNormal" style={styles.description}>
                {nodeDesc}
              </Text>
            )}
          </Box>
        </Flex>
      ))}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  list: { marginBottom: 20, padding: 12, borderRadius: 8 },
  track: { width: 8, marginRight: 10, paddingTop: 5 },
  dot: { width: 8, height: 8, borderRadius: pxToDp(4) },
  line: { width: 1, marginTop: 3, marginBottom: -2 },
  step: { paddingBottom: 16 },
  time: { marginLeft: 8, lineHeight: 17 },
  description: { marginTop: 2, lineHeight: 16 },
})
