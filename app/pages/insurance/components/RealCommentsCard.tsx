/*
 * Lists comments in the order given, folded at first to the leading few, with a button that
 * unfolds and folds the rest. The fold state lives in the card and is lost when it unmounts.
 */
import { FormCard } from 'app/components/savings'
import { formatLocalTime } from 'app/utils'
import { Box, Flex, IconFont, px, Separator, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import type { Comment } from '../types'
import { CardTitle } from './parts'

/**
 * Two comments are shown in full without a button; with three, the first two and the button
 * appear.
 */
const FOLDED = 2

export function RealCommentsCard({ data = [] }: { data?: Comment[] }) {
  const { colors } = useTheme()
  const [isFolded, setIsFolded] = useState(true)
  // Must stay below the hooks. Returning before them would change the number of hooks once an
  // empty list is filled, which React does not allow.
  if (data.length === 0) return null

  // Name, time and text together form the key, so two comments may share a name as long as another
  // part differs. A missing `renewMonth` is shown as 0 months.
  return (
    <FormCard>
      <CardTitle>Real Comments</CardTitle>
      {(isFolded ? data.slice(0, FOLDED) : data).map(({ fullName, gmtCreated, renewMonth = 0, comments }) => (
        <Box key={`${fullName}${gmtCreated}${comments}`} marginTop="spacingX8">
          <Flex>
            <Text flex={1} variant="fontT2_M" color="colorTextMain">
              {fullName}
            </Text>
            <Text variant="fontT2" color="colorTextAssist">
              {formatLocalTime(gmtCreated, 'DD/MM/YYYY')}
            </Text>
          </Flex>
          <Flex gap="spacingX2" marginTop="spacingX1">
            <IconFont name="Security" size={px(12)} color={colors.colorPrimary} />
            <Text variant="fontT2" color="colorPrimary">{`stay on plan for ${renewMonth} months`}</Text>
          </Flex>
          <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX5" marginBottom="spacingX8">
            {comments}
          </Text>
          <Separator />
        </Box>
      ))}
      {data.length > FOLDED && (
        <Pressable accessibilityRole="button" hitSlop={8} onPress={() => setIsFolded(!isFolded)}>
          <Flex justifyContent="center" gap="spacingX2" paddingTop="spacingX6">
            <Text variant="fontT2" color="colorTextAssist">
              {isFolded ? 'More' : 'Fold'}
            </Text>
            <IconFont name={isFolded ? 'Arrowdown' : 'ArrowUp'} size={px(12)} color={colors.colorTextAssist} />
          </Flex>
        </Pressable>
      )}
    </FormCard>
  )
}
