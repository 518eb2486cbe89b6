/*
 * Loads the trending public targets and lays them out as a row of cards that scrolls sideways
 * inside one form card. The reader unwraps the reply, useLoad hands the list to the block, and a
 * tapped card passes its own item back to the block, which logs the tap and picks the destination.
 * Badges are loaded apart from the list and measured before they are drawn, so the cards do not
 * wait for them.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { CachedImageView } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { isIOS, unlessFastClick } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { Image, ScrollView, StyleSheet, TouchableOpacity } from 'react-native'
import { BlockTitle } from '../components/parts'
import { AvatarRow, TargetPicture } from '../components/pictures'
import { logElementClick } from '../events'
import { formatNumber } from '../model'
import { getTrendingTarget } from '../service'
import type { TrendingTarget } from '../types'

/**
 * A reply without a list rejects, so it counts as a failed load. An empty array is a valid answer.
 */
async function readTrending() {
  const { trendingTarget } = dataOf(await getTrendingTarget())
  if (!trendingTarget) throw new Error('The reply has no list')
  return trendingTarget
}

/** Popular public targets. Renders nothing if there are none. */
export function TrendingTargetsBlock() {
  const navigation = useNavigation<Navigation>()
  // The default makes a list that has not arrived look like an empty one, so the block stays
  // invisible instead of showing a spinner or an error.
  const { data: targets = [] } = useLoad(readTrending, { keepsFresh: true })

  const openAll = () => {
    RNBridge.logEvent('TargetSavings_More_Click')
    navigation.navigate('PromotedPublicTargets')
  }
  const open = ({ targetName = '', androidUrl, iosUrl, tsId, publicTsId, isJoined }: TrendingTarget) => {
    logElementClick({ element_name: 'Target_OldUser_Create_Click', taskName: targetName })
    // The item's own pages are used only if both addresses are set. With iosUrl alone, even an
    // iPhone goes to the detail screen.
    if (androidUrl && iosUrl) RNBridge.navigateToPage(isIOS() ? iosUrl : androidUrl)
    else navigation.navigate('PublicSavingTargetDetail', { tsId, publicTsId, isJoined })
  }

  if (targets.length === 0) return null
  return (
    <FormCard marginHorizontal="spacingX8" paddingHorizontal="spacingNull">
      <Box paddingHorizontal="spacingX6">
        <BlockTitle title="Trending Targets" link="More" onPress={openAll} />
      </Box>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {targets.map((item, index) => (
          <HotTargetCard key={item.publicTsId ?? index} item={item} itemEvent={unlessFastClick(open)} />
        ))}
      </ScrollView>
    </FormCard>
  )
}

export const HotTargetCard = ({
  item,
  itemEvent,
}: {
  item: TrendingTarget
  itemEvent: (item: TrendingTarget) => void
}) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => itemEvent(item)} style={styles.card}>
    <TargetPicture uri={item.targetPic} size={136} />
    <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} marginTop="spacingX2">
      {item.targetName}
    </Text>
    <Flex gap="spacingX2">
      <AvatarRow urls={item.iconList} size={16} />
      <Text variant="fontT2" color="colorTextAssist" numberOfLines={1} flexShrink={1}>
        {`${formatNumber(item.joinCount, 1)} users`}
      </Text>
    </Flex>
    {!!item.iconPicUrl && <Badge uri={item.iconPicUrl} />}
  </TouchableOpacity>
)

type Size = { width: number; height: number }

/** The files of badges are three times as large as on screen. */
const measure = (uri: string) =>
  new Promise<Size>((resolve, reject) => {
    // A file of 96 by 48 gives 32 by 16. Passing reject on turns an unreadable image into a failed
    // load.
    void Image.getSize(uri, (width, height) => resolve({ width: width / 3, height: height / 3 }), reject)
  })

function Badge({ uri }: { uri: string }) {
  // Remote images have no size of their own in a layout, so nothing is drawn until the measured
  // size is there.
  const { data: size } = useLoad(() => measure(uri), { key: uri })
  return size && <CachedImageView source={{ uri }} style={[styles.badge, size]} />
}

/**
 * The badge hangs over the card's top right corner. The padding above the row leaves room for it
 * inside the scroll view.
 */
const styles = StyleSheet.create({
  row: { gap: px(12), paddingHorizontal: px(12), paddingTop: px(10) },
  card: { width: px(136), gap: px(4) },
  badge: { position: 'absolute', top: -5, right: -15 },
})
