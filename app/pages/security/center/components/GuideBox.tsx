/*
 * Draws security guides as a list, and as a titled card that shows placeholders while they load.
 * GuideBox chooses between the placeholders and GuideList, which passes each guide to
 * SecurityGuideItem together with the whole list. A tap comes back through the callback and opens
 * the guide's link in the host, unless it follows too fast on another.
 */
import { Card } from 'app/components'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconFont, px, Separator, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import type { SecurityGuideBean } from '../../model'
import { openInHost } from '../actions'
import { SecurityGuideItem } from './SecurityGuideItem'
import { ShimmerBlock } from './ShimmerBlock'

export function GuideList({ guides }: { guides: SecurityGuideBean[] }) {
  const isDark = useTheme().theme === 'dark'
  // The index is part of the key because a note may be missing or occur twice.
  return guides.map((guide, index) => (
    <SecurityGuideItem
      key={`${guide.note}${index}`}
      index={index}
      item={guide}
      securityGuides={guides}
      isDarkMode={isDark}
      callback={({ jumpPath }) => !isFastClick() && openInHost(jumpPath)}
    />
  ))
}

/**
 * Three rows in the shape of a guide, with a line above each but the first.
 */
const Placeholders = () =>
  [0, 1, 2].map(row => (
    <Box key={row}>
      {row > 0 && <Separator thin />}
      <Flex gap="spacingX6" paddingVertical="spacingX6">
        <Box flex={1} gap="spacingX4">
          {(['70%', '90%', '50%'] as const).map(width => (
            <ShimmerBlock key={width} width={width} height={px(12)} />
          ))}
        </Box>
        <ShimmerBlock width={px(72)} height={px(72)} />
      </Flex>
    </Box>
  ))

type GuideBoxProps = { isLoading: boolean; guides?: SecurityGuideBean[]; onAll?: () => void }

/** The first guides, for the home. */
export function GuideBox({ isLoading, guides = [], onAll }: GuideBoxProps) {
  const { colors } = useTheme()
  // Once loaded, an empty list removes the whole card, title included. While loading, the card
  // stays even without guides.
  if (!isLoading && guides.length === 0) return null
  return (
    <Card paddingBottom="spacingX2">
      <Flex justifyContent="space-between">
        <Text variant="fontT4_M" color="colorTextMain">
          Security Guide
        </Text>
        {!isLoading && onAll && (
          <Pressable accessibilityRole="button" hitSlop={14} onPress={onAll}>
            <Flex>
              <Text variant="fontT2" color="colorTextNormal">
                All
              </Text>
              <IconFont name="ArrowCenterRight" size={px(14)} color={colors.colorTextNormal} />
            </Flex>
          </Pressable>
        )}
      </Flex>
      <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX2">
        Learn how to prevent funds and account security.
      </Text>
      {isLoading ? <Placeholders /> : <GuideList guides={guides} />}
    </Card>
  )
}
