/*
 * Shows a public target as a bordered card: picture, name and progress above, and three figures
 * for members, total saved and amount per member below. The whole card is one button that opens
 * the detail page.
 */
import type { Navigation } from 'app/bridge'
import { getAmountWithCurrency } from 'app/utils'
import { Box, Flex, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import { CaptionedFigure } from '../components/parts'
import { TargetPicture } from '../components/pictures'
import { ProgressRow } from '../components/TargetProgressBar'
import { formatNumber, showRateText } from '../model'
import type { PublicTargetSummary } from '../types'

/**
 * `navigation` is optional: without it the card looks the same, but a tap does nothing.
 */
export function PublicTargetCard({ item, navigation }: { item: PublicTargetSummary; navigation?: Navigation }) {
  const { colors } = useTheme()
  // The detail page receives both ids and the joined flag from the list item. `schedulingRate`
  // feeds the bar and its text, so the two cannot disagree.
  const { tsId, publicTsId, isJoined, schedulingRate } = item
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation?.navigate('PublicSavingTargetDetail', { tsId, publicTsId, isJoined })}
      style={[styles.card, { borderColor: colors.colorSeparateLineDark }]}
    >
      <Flex gap="spacingX5">
        <TargetPicture uri={item.targetPic} size={44} />
        <Box flex={1} gap="spacingX2">
          <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
            {item.targetName}
          </Text>
          <ProgressRow progress={schedulingRate} text={showRateText(schedulingRate)} />
        </Box>
      </Flex>
      <Flex>
        <CaptionedFigure value={formatNumber(item.joinCount, 1)} caption="Members" />
        <CaptionedFigure value={`₦${formatNumber(item.saveTotalAmount)}`} caption="Total Saved" align="center" />
        <CaptionedFigure
          value={getAmountWithCurrency(item.perMemberAmount)}
          caption="Target per Member"
          align="right"
        />
      </Flex>
    </Pressable>
  )
}

/**
 * The top margin separates the cards, so a list that uses them needs no separator of its own.
 */
const styles = StyleSheet.create({
  card: { gap: px(12), marginTop: px(12), padding: px(12), borderWidth: ONE_PIXEL, borderRadius: px(12) },
})
