import { AnimatedIconLoading } from 'app/components'
import { Box, Flex, palette, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { COPY } from '../constants'

const STEP_MS = 2000

/** The steps follow a timer, not the real review, and stop at the last one. */
export function ReviewStepList({ style }: { style?: StyleProp<ViewStyle> }) {
  const accent = useLoanAccent()
  const [active, setActive] = useState(0)

  useEffect(() => {
    if (active === COPY.reviewSteps.length - 1) return
    const timer = setTimeout(() => setActive(active + 1), STEP_MS)
    return () => clearTimeout(timer)
  }, [active])

  return (
    <Box alignItems="center" gap="spacingX8" style={style}>
      {COPY.reviewSteps.map((text, place) => (
        <Flex key={text} gap="spacingX2">
          {place === active && <AnimatedIconLoading size={px(16)} color={accent} />}
          <Text
            variant="fontT3"
            style={{ color: place === active ? accent : place < active ? palette.navy : palette.silver }}
          >
            {text}
          </Text>
        </Flex>
      ))}
    </Box>
  )
}
