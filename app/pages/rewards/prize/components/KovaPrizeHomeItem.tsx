/*
 * Shows one draw as a row and carries out what its button offers. The row opens the detail, while
 * the button either does the same or sets a reminder for a draw that is not open yet. A successful
 * reminder is laid over the item in local state, so the row changes without a reload. Failures go
 * to one handler, which chooses between a reload, a dialog and a toast. While the draw's countdown
 * runs, it stands in place of the button.
 */
import type { Navigation } from 'app/bridge'
import { CachedImageView } from 'app/components'
import { failureOf, isVerdict, toastFailure } from 'app/request'
import { AdaptStyleSheet, thousandNumberFilter, useCountdown, useOneAtATime } from 'app/utils'
import { Box, Flex, Modal, px, Text } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Pressable, TouchableOpacity } from 'react-native'
import { logPrizeClick } from '../analytics'
import { DRAW_HAS_CHANGED, PREMIUM_ONLY } from '../constants'
import { formatCountDown, getStatusText, timeTagOf } from '../model'
import { type Draw, LotteryStatus, MemberStatus, subscribeKovaPrizeLottery } from '../service'
import { FeeStrip, feeTexts } from './FeeStrip'

type Props = { item: Draw; navigation: Navigation; refresh: () => unknown }

/** One draw on the home. */
export function KovaPrizeHomeItem({ item, navigation, refresh }: Props) {
  const { run, isRunning } = useOneAtATime()
  // The change that a reminder has made, until the home reloads.
  const [subscribed, setSubscribed] = useState<{ of: Draw; draw: Draw }>()
  // The local change counts only while the prop is the very object it was made from. When a reload
  // brings a new object, the comparison fails and the back-end's version shows again, so nothing
  // has to clear the state.
  const draw = subscribed?.of === item ? subscribed.draw : item
  const { lotteryId, lotteryStatus, registerCount = 0 } = draw
  const isNotOpen = lotteryStatus === LotteryStatus.NotOpen
  const timeTag = timeTagOf(draw)

  // A changed draw reloads the home and says nothing more, because the new list already tells the
  // story. An error that is not a verdict reloads as well but goes on to a message.
  function tellPrizeRefusal(error: unknown) {
    const { respCode, respMsg: content } = failureOf(error)
    // A reminder without a reply may have been set nevertheless.
    if (!isVerdict(error) || respCode === DRAW_HAS_CHANGED) void refresh()
    if (respCode === DRAW_HAS_CHANGED) return
    // Without a text from the back-end the dialog would be blank, so the toast takes over.
    if (!content) return toastFailure(error)
    if (respCode !== PREMIUM_ONLY) Modal.alert({ content, okText: 'OK' })
    else Modal.alert({ content, okText: 'Go', onPress: () => navigation.navigate('KovaloPremium') })
  }

  const remindLottery = (id: string) =>
    run(async () => {
      const { data } = await subscribeKovaPrizeLottery(id)
      // The button's texts are overwritten even if the reply has none. The old ones would
      // otherwise stay, whereas undefined makes the strip fall back to getStatusText, which then
      // reads "Subscribed".
      setSubscribed({ of: item, draw: { ...item, memberStatus: MemberStatus.Subscribed, buttonDTO: data?.buttonDTO } })
    }).catch(tellPrizeRefusal)

  const openDetail = () => navigation.navigate('KovaPrizeDetail', { lotteryId })

  // A reminder is sent in one case only: the draw is not open and the member has not subscribed
  // yet. Without an id the press does nothing then.
  function pressButton() {
    if (!isNotOpen || draw.memberStatus === MemberStatus.Subscribed) openDetail()
    else if (lotteryId) void remindLottery(lotteryId)
  }

  // Serves both the row and its title. Only presses on draws that are not open yet are logged
  // here.
  function pressRow() {
    if (isNotOpen) logPrizeClick('KovaPrize_Homepage_Item', lotteryId)
    openDetail()
  }

  // The outer Pressable is no accessibility element of its own, since it would swallow its
  // children for a screen reader. The title therefore repeats the row's action in the role of a
  // button, beside the strip with its separate action.
  return (
    <Pressable accessible={false} onPress={pressRow} style={styles.row}>
      <CachedImageView source={{ uri: draw.prizeImg }} style={styles.picture} />
      <Box flex={1} justifyContent="space-between">
        <Pressable accessibilityRole="button" onPress={pressRow}>
          <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
            {draw.prizeContent}
          </Text>
        </Pressable>
        {!!timeTag && (
          <Text
            variant="fontT1"
            color="colorPrimary"
            backgroundColor="colorPrimarySecondary"
            numberOfLines={1}
            style={styles.tag}
          >
            {timeTag}
          </Text>
        )}
        <Flex gap="spacingX2">
          <Text variant="fontT1" color="colorTextNormal" numberOfLines={1} flex={1}>
            {draw.sellingMessage}
          </Text>
          {registerCount > 0 && (
            <Text variant="fontT1" color="colorTextAssist" numberOfLines={1}>
              {thousandNumberFilter(registerCount)} Entries
            </Text>
          )}
        </Flex>
        <AfterCountdown milliseconds={draw.drawCountDown}>
          {lotteryStatus === LotteryStatus.Closed ? (
            <Notice>
              <Text variant="fontT3" color="whiteDisable">
                Entries Closed
              </Text>
            </Notice>
          ) : (
            <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} hitSlop={8} onPress={pressButton}>
              <FeeStrip
                size="row"
                texts={draw.buttonDTO ?? feeTexts(draw.registrationAmount, getStatusText(draw))}
                loading={isRunning}
              />
            </TouchableOpacity>
          )}
        </AfterCountdown>
      </Box>
    </Pressable>
  )
}

/**
 * The common frame of the two states that offer no button: a closed draw and a running countdown.
 */
const Notice = ({ children }: { children: ReactNode }) => (
  <Flex height={px(28)} justifyContent="center" backgroundColor="colorPrimaryDisabled" borderRadius="borderRadiusX4">
    {children}
  </Flex>
)

/** Replaces its children while there is time left. Its ticks re-render nothing else. */
function AfterCountdown({ milliseconds = 0, children }: { milliseconds?: number; children: ReactNode }) {
  // Cuts the time to whole seconds, so 3,725,900 ms count as 3,725 s. Less than one second gives
  // 0, and the children show at once.
  const total = Math.floor(milliseconds / 1000)
  // Called before the early return because hooks must run in every render. The seconds left are
  // rounded up, so 1,500 ms read as two seconds. If they come to 0 before isFinished is set, the
  // total is shown, as formatCountDown would return an empty text.
  const { remaining, isFinished } = useCountdown({ milliseconds: total * 1000 })
  if (total <= 0 || isFinished) return children
  return (
    <Notice>
      <Text variant="fontT2" color="colorPrimary" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.5}>
        {formatCountDown(Math.ceil(remaining / 1000) || total)}
      </Text>
    </Notice>
  )
}

/**
 * The row's height is the picture's 100 plus a padding of 8 above and below, so a change to one of
 * them affects the others.
 */
const styles = AdaptStyleSheet.create({
  row: { height: 116, paddingVertical: 8, paddingHorizontal: 12, flexDirection: 'row', gap: px(10) },
  picture: { width: 100, height: 100, borderRadius: px(8) },
  tag: { alignSelf: 'flex-start', paddingHorizontal: 4, paddingVertical: 2, borderRadius: px(4), overflow: 'hidden' },
})
