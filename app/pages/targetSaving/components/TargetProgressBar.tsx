import { LinearProgressBar as TargetProgressBar } from 'app/components'
import { Flex, px, Text } from 'design-kit'

/** A progress bar, followed by a text. */
export const ProgressRow = ({ progress, text }: { progress?: number; text: string }) => (
  <Flex gap="spacingX4">
    <TargetProgressBar progress={progress} />
    <Text variant="fontT2" color="colorTextNormal" textAlign="right" minWidth={px(45)}>
      {text}
    </Text>
  </Flex>
)
