/*
 * Shows the member's entry in one draw as a card with a badge, the outcome text, the prize and the
 * rows of facts. All of it comes from one load by draw id, and a tap on the prize opens that draw
 * with the same id.
 */
import type { Navigation } from 'app/bridge'
import { CachedImageView, Card, LoadFailed } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { AdaptStyleSheet } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { RewardsPage } from '../components/RewardsPage'
import { CustomerServiceIcon } from './components/CustomerServiceIcon'
import { EntryRows } from './components/EntryRows'
import { NOT_WON_BADGE } from './constants'
import { getPrizeTransactionDetail } from './service'

/** The member's entry in one draw. */
export default function KovaPrizeWishDetail({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { lotteryId?: string } }
}) {
  const lotteryId = params?.lotteryId
  const read = useLoad(() => getPrizeTransactionDetail(lotteryId).then(dataOf), { key: lotteryId, keepsFresh: true })
  const entry = read.data

  // The prize tile is there even without an entry, with blank text, because its link needs only
  // the id from the route. The badge and the rows wait for the entry. An empty lotteryIcon falls
  // back to NOT_WON_BADGE, and a failure is added below the card.
  return (
    <RewardsPage useScroll hasGreyBar title="Wish Details" navRight={<CustomerServiceIcon />} loading={read.isLoading}>
      <Card paddingHorizontal="spacingX6" gap="spacingX8" style={styles.card}>
        {entry && (
          <CachedImageView
            source={{ uri: entry.lotteryIcon || NOT_WON_BADGE }}
            testID="outcome-badge"
            style={styles.badge}
          />
        )}
        <Text variant="fontT2" color="colorTextMain" textAlign="center">
          {entry?.lotteryDesc}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => navigation.navigate('KovaPrizeDetail', { lotteryId })}
        >
          <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX4" gap="spacingX5">
            <CachedImageView source={{ uri: entry?.prizeImg }} style={styles.prize} />
            <Text variant="fontT2" color="colorTextMain" flex={1}>
              {entry?.prizeContent}
            </Text>
          </Flex>
        </TouchableOpacity>
        {entry && <EntryRows entry={entry} navigation={navigation} />}
      </Card>
      {read.hasFailed && <LoadFailed onRetry={read.reload} style={styles.failure} />}
    </RewardsPage>
  )
}

/**
 * The badge is 40 high with a top of -20, so half of it stands out above the card. The card's
 * margin of 28 leaves room for that half, and its padding of 30 starts the text 10 below the
 * badge.
 */
const styles = AdaptStyleSheet.create({
  card: { marginTop: 28, paddingTop: 30 },
  badge: { position: 'absolute', top: -20, alignSelf: 'center', width: 40, height: 40, borderRadius: px(20) },
  prize: { width: 54, height: 54, borderRadius: px(6) },
  failure: { marginTop: 24 },
})
