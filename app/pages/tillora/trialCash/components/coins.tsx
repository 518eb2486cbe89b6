/*
 * Draws the coins a member can claim and the advertisements around them. The row picks the layout
 * and the coin to point at from the number of coins, and hands a tap on a coin up to the claim
 * callback. It changes no data itself: a coin goes when the parent passes a list without it. When
 * the list is empty, an advertisement grows in its place.
 */
import { HandPicture, TrialCoinPicture } from 'app/assets/trialCash/pictures'
import { ADBanner, ADMapping, SingleAdBanner } from 'app/components'
import { isFastClick, isIOS, numberFont, shortAmount } from 'app/utils'
import { Box, px, Swaying, Text } from 'design-kit'
import { useEffect } from 'react'
import {
  Animated,
  Easing,
  Pressable,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native'
import { logHomeClick, logHomeView } from '../analytics'
import type { ExperienceHomeData, UnclaimedCoin } from '../service'

/**
 * Returns nothing, so a coin neither waits for the claim nor learns its outcome. Failures are the
 * callback's concern.
 */
export type Claim = (virtualCoinId: UnclaimedCoin['virtualCoinId'], rewardSource: UnclaimedCoin['rewardSource']) => void

/**
 * Shared, so that the coins and the small advertisement float alike.
 */
const FLOAT = { y: px(-5), duration: 1200 }

interface TrialCashCoinItemProps {
  item: UnclaimedCoin
  index: number
  callBack: Claim
  style?: StyleProp<ViewStyle>
  /** Shows a hand that points at it. */
  showHander?: boolean
  /**
   * If false, both the coin and its hand stand still.
   */
  showAnimate?: boolean
}

export function TrialCashCoinItem({
  item,
  index,
  callBack,
  style,
  showHander,
  showAnimate = true,
}: TrialCashCoinItemProps) {
  const { virtualCoinId, rewardSource, rewardSourceName, virtualCoinAmount } = item
  // Logs on mount and again when the hand comes or goes. If the first of three coins is claimed,
  // the hand passes from the old second coin to the old third, and both log once more.
  useEffect(() => {
    logHomeView('Kovalo_TrialCashOld_Claim_view', { transfer_task: rewardSource })
  }, [showAnimate, showHander])

  // The guard comes first, so a dropped tap is neither logged nor claimed.
  function press() {
    if (isFastClick()) return
    logHomeClick('Kovalo_TrialCashOld_Claim_click', { transfer_task: rewardSource })
    callBack(virtualCoinId, rewardSource)
  }

  // The hand is part of the floating coin, so its own swaying adds to the coin's movement.
  const hand = showHander && <HandPicture size={28} />
  const coin = (
    <>
      <View style={styles.coin}>
        <View style={StyleSheet.absoluteFill}>
          <TrialCoinPicture size={48} />
        </View>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>{`₦${shortAmount(virtualCoinAmount)}`}</Text>
        {hand && (
          <View style={styles.hand}>
            {showAnimate ? (
              <Swaying scale={1.2} duration={1200}>
                {hand}
              </Swaying>
            ) : (
              hand
            )}
          </View>
        )}
      </View>
      <Text variant="fontT1" color="iconWhite" fontWeight="700" textAlign="center" numberOfLines={2}>
        {rewardSourceName}
      </Text>
    </>
  )
  return (
    <Pressable accessibilityRole="button" testID={`coin-${index}`} onPress={press} style={[styles.place, style]}>
      {showAnimate ? <Swaying {...FLOAT}>{coin}</Swaying> : coin}
    </Pressable>
  )
}

interface TrialCashCoinRowProps {
  data: ExperienceHomeData
  callBack: Claim
  /** Called for the advertisement's links to a part of the page. */
  scrollToPart?: (link: string) => void
}

/** The coins to claim, or an advertisement if there are none left. */
export function TrialCashCoinRow({
  data: { unclaimedList: coins = [] },
  callBack,
  scrollToPart,
}: TrialCashCoinRowProps) {
  // Returning early is fine here because this component calls no hooks.
  if (coins.length === 0) return <AfterLastCoin scrollToPart={scrollToPart} />
  // From three coins on, the second stands higher than the others.
  const isArc = coins.length > 2
  // The raised coin in an arc, otherwise the last one: index 0 of one coin, 1 of two, and 1 of
  // three or more.
  const pointedAt = isArc ? 1 : coins.length - 1
  // The row aligns its items at the bottom, so a bottom margin lifts a coin. One or two coins are
  // lifted by 20 each; of four, index 1 is lifted by 40 and the rest by 0.
  const raiseOf = (index: number) => (isArc ? (index === 1 ? 40 : 0) : 20)
  return (
    <View style={[styles.row, { marginBottom: px(isArc ? -10 : 5) }]}>
      {coins.map((coin, index) => (
        <TrialCashCoinItem
          key={coin.virtualCoinId ?? index}
          item={coin}
          index={index}
          callBack={callBack}
          showHander={index === pointedAt}
          style={{ marginBottom: px(raiseOf(index)) }}
        />
      ))}
    </View>
  )
}

/**
 * Mounted only while there are no coins, so it grows anew each time the last one goes.
 */
function AfterLastCoin({ scrollToPart }: Pick<TrialCashCoinRowProps, 'scrollToPart'>) {
  const scale = useAnimatedValue(0.2)
  useEffect(() => {
    logHomeView('Kovalo_TrialCashOld_Start_view')
    const growing = Animated.timing(scale, { toValue: 1, duration: 600, easing: Easing.linear, useNativeDriver: true })
    growing.start()
    // Claiming can bring a new coin, which unmounts this while it still grows.
    return () => growing.stop()
  }, [])
  return (
    <Animated.View style={[styles.afterLast, { transform: [{ scale }] }]}>
      <ADBanner
        slotId={ADMapping.trialCashAfterGetCoin.slotId}
        layout={{ width: px(230), height: px(61) }}
        eventName="Kovalo_TrialCashOld_Banner5_click"
        dealJumpByPath={scrollToPart}
      />
    </Animated.View>
  )
}

/** A small floating advertisement at the edge of the balance card. */
export function TrialCashCoinAd() {
  // The slot component differs by platform; both get the same slot and size.
  const Slot = isIOS() ? ADBanner : SingleAdBanner
  useEffect(() => {
    logHomeView('Kovalo_TrialCashOld_Claim_view')
  }, [])
  return (
    <Box position="absolute" top={px(35)} left={px(-16)}>
      <Swaying {...FLOAT}>
        <Slot slotId={ADMapping.trialCashCoin.slotId} layout={{ width: px(60), height: px(77) }} />
      </Swaying>
    </Box>
  )
}

/**
 * The negative bottom margins pull the balance card up under the row or the advertisement. The
 * card is rendered later and would cover them without `zIndex`.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    marginTop: px(15),
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'flex-end',
    zIndex: 1,
  },
  place: { flexShrink: 1, maxWidth: px(96) },
  coin: {
    width: px(48),
    height: px(48),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: px(2),
  },
  amount: { ...numberFont(px(11), '#F07800'), maxWidth: px(42), marginTop: px(-2) },
  hand: { position: 'absolute', right: px(-18), bottom: px(-5) },
  afterLast: { marginTop: px(13), marginBottom: px(-10), zIndex: 1 },
})
