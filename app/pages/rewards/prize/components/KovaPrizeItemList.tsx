/*
 * Offers further draws as tiles in a row that scrolls sideways. The request waits for the current
 * draw's id and has that id as its key. Its result is copied into local state, from which the
 * tiles are drawn. A press logs the draw and opens its detail.
 */
import type { Navigation } from 'app/bridge'
import { CachedImageView, Card } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet } from 'app/utils'
import { px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { ScrollView, TouchableOpacity } from 'react-native'
import { logPrizeClick } from '../analytics'
import { type Draw, getPrizeList } from '../service'
import { FeeStrip, feeTexts } from './FeeStrip'

/** The `sourcePage` of the result screen. */
export const ON_RESULT = 1

interface Props {
  /** The current draw, which is left out. */
  lotteryId?: string
  /**
   * Decides only the name of the logged event. Any value but ON_RESULT, and a missing one too,
   * counts as the detail page.
   */
  sourcePage?: number
  navigation: Navigation
}

/** Other open draws. Renders nothing until there are some. */
export function KovaPrizeItemList({ lotteryId, sourcePage, navigation }: Props) {
  const { colors } = useTheme()
  // Kept after an empty reply or a failure.
  const [draws, setDraws] = useState<Draw[]>([])
  useLoad(() => getPrizeList({ excludeLotteryId: lotteryId, isSupportHide: true }), {
    key: lotteryId,
    enabled: !!lotteryId,
    // A missing or empty list stops at the && and does not reach setDraws. After a change of
    // lotteryId the earlier tiles therefore stay until a reply with draws arrives.
    onData: ({ data }) => data?.length && setDraws(data),
  })
  // Has to come after the hooks, which React expects in the same order in every render.
  if (draws.length === 0) return null

  // Passes on the id alone, so the tile's own data does not travel to the detail page.
  function open(draw: Draw) {
    logPrizeClick(sourcePage === ON_RESULT ? 'KovaPrize_Result_item' : 'KovaPrize_Detail_item', draw.lotteryId)
    navigation.navigate('KovaPrizeDetail', { lotteryId: draw.lotteryId })
  }

  // A missing name is replaced by a space, which keeps the line's height, so that the strips of
  // neighbouring tiles stay level. A missing count reads as 0 entries.
  return (
    <Card paddingHorizontal="spacingNull" paddingVertical="spacingX6" gap="spacingX5">
      <Text accessibilityRole="header" variant="fontT3_M" color="colorTextMain" marginHorizontal="spacingX6">
        More Wishes Await
      </Text>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
      >
        {draws.map((draw, index) => (
          <TouchableOpacity
            key={draw.lotteryId ?? index}
            accessibilityRole="button"
            onPress={() => open(draw)}
            style={styles.tile}
          >
            <CachedImageView
              source={{ uri: draw.prizeImg }}
              style={[styles.picture, { backgroundColor: colors.colorBackgroundGray }]}
            />
            <Text variant="fontT2" color="colorTextMain" numberOfLines={1}>
              {draw.prizeName || ' '}
            </Text>
            <Text variant="fontT1" color="colorTextAssist">
              {draw.registerCount ?? 0} Entries
            </Text>
            <FeeStrip size="tile" texts={feeTexts(draw.registrationAmount, 'Check')} />
          </TouchableOpacity>
        ))}
      </ScrollView>
    </Card>
  )
}

/**
 * The tile is as wide as its square picture, so longer names are cut at the picture's edge.
 */
const styles = AdaptStyleSheet.create({
  tiles: { paddingHorizontal: 12, gap: px(8) },
  tile: { width: 124, gap: px(4) },
  picture: { width: 124, height: 124, borderRadius: px(8) },
})
