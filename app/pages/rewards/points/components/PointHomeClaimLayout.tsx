/*
 * Draws the claimable points as a row of floating coins that scrolls sideways, next to a button
 * that claims them all and the total. Short lists are filled up with grey blank coins, which
 * cannot be tapped. Nothing is claimed here: a tap passes the coin's entry to the parent, while
 * the button passes nothing, so the parent decides what "all" means.
 */
import { CoinPicture, PointerPicture } from 'app/assets/point/pictures'
import { hexToRgba } from 'app/utils'
import { Box, Button, LinearGradient, Sliding, Text, useTheme } from 'design-kit'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import type { ClaimablePoints, PointAccountDetail } from '../service'

/**
 * Each pair runs from left to right across the card. The first colour also paints the pointer, so
 * that it joins the card's left edge; the second is the one that the coins fade into.
 */
const GROUNDS = { light: ['#E7DEFF', '#F7F4FF'], dark: ['#332161', '#262036'] } as const
const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }

/** Adds blank coins, so that there are always three. */
function coinsOf(entries: ClaimablePoints[] = []): ClaimablePoints[] {
  // One entry gives slice(0), so two blanks; two give slice(1), so one; three or more give none.
  // An empty or absent list gets no blanks and stays empty.
  const blanks = entries.length ? ['1', '2'].slice(entries.length - 1) : []
  return [...entries, ...blanks.map(bizId => ({ bizId, pointCount: 0, bizType: '', willExpired: false }))]
}

interface Props {
  detail?: PointAccountDetail
  /**
   * Receives entries of the account only, because blank coins have no press handler.
   */
  onItemPress: (entry: ClaimablePoints) => void
  onClaimAllPress: () => void
}

/** The points that can be claimed. Sizes are not scaled. */
export function PointHomeClaimLayout({ detail, onItemPress, onClaimAllPress }: Props) {
  // The theme's name is the key into GROUNDS, so another theme would need its own pair there.
  const [from, to] = GROUNDS[useTheme().theme]
  const coins = coinsOf(detail?.response?.claimablePointInfoList).map((item, index) => ({ item, index }))
  // The key joins bizId and index because a bizId may be absent, and the blanks use plain "1" and
  // "2". The fade over the right edge starts from the same colour at zero opacity and lets touches
  // through, so a coin beneath it can still be tapped.
  return (
    <View>
      <View style={styles.pointer}>
        <PointerPicture color={from} />
      </View>
      <LinearGradient colors={[from, to]} locations={[0, 0.55]} {...ACROSS} style={styles.card}>
        <Box flex={1}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.coins}>
            {coins.map(({ item, index }) => (
              <FloatingCoin
                key={`${item.bizId}-${index}`}
                item={item}
                index={index}
                onPress={() => onItemPress(item)}
              />
            ))}
          </ScrollView>
          <LinearGradient colors={[hexToRgba(to, 0), to]} {...ACROSS} style={styles.fade} />
        </Box>
        <View style={styles.side}>
          <Button size="middle" title="Claim All" onPress={onClaimAllPress} style={styles.all} />
          <Text fontSize={11} color="colorTextNormal">
            {detail?.response?.totalPoint} to be claimed
          </Text>
        </View>
      </LinearGradient>
    </View>
  )
}

/** Neighbouring coins move in opposite directions. */
function FloatingCoin({ item, index, onPress }: { item: ClaimablePoints; index: number; onPress: () => void }) {
  // The default is only for display. The check below reads item.pointCount itself, so an entry
  // without a count shows 0 but keeps its button.
  const { pointCount = 0, bizType, willExpired } = item
  // Even positions slide to 4 and odd ones to -4. The count shrinks from size 18 to 14 at three
  // digits: 99 is still large, 100 is not. Font scaling is off because the coin itself has a fixed
  // size.
  return (
    <Sliding vertical returns from={0} to={index % 2 ? -4 : 4} duration={1000}>
      {item.pointCount === 0 ? (
        <View style={styles.coin}>
          <CoinPicture size={32} tone="grey" sign="naira" />
        </View>
      ) : (
        <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.coin}>
          <CoinPicture size={32} />
          <Text
            color="colorTextWhite"
            fontSize={pointCount > 99 ? 14 : 18}
            allowFontScaling={false}
            style={styles.count}
          >
            {pointCount}
          </Text>
          <Text fontSize={11} color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit>
            {bizType}
          </Text>
          {willExpired && (
            <Text fontSize={10} color="colorPrimary" numberOfLines={1}>
              Will Expire
            </Text>
          )}
        </TouchableOpacity>
      )}
    </Sliding>
  )
}

/**
 * The count lies over the picture: its line height of 32 equals the picture's size, which centres
 * it vertically, and the coin's alignItems centres it horizontally.
 */
const styles = StyleSheet.create({
  pointer: { marginLeft: 14, marginBottom: -0.5 },
  card: { minHeight: 88, borderRadius: 12, flexDirection: 'row' },
  coins: { paddingHorizontal: 4, paddingTop: 16, paddingBottom: 8 },
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 16, pointerEvents: 'none' },
  side: { paddingLeft: 4, paddingRight: 12, alignItems: 'center', justifyContent: 'center', gap: 6 },
  all: { alignSelf: 'center' },
  coin: { width: 60, alignItems: 'center', gap: 2 },
  count: { position: 'absolute', top: 0, lineHeight: 32, fontFamily: 'KovaloNum-Regular' },
})
