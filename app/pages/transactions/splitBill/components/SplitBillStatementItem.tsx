/*
 * Draws one row of the statement: picture, name, payment state and amount. Whether the share is
 * paid is decided once by `isPaid` and then steers the label, the colours and the chip with
 * points, so these cannot disagree. The name depends on the reading member and comes from
 * `nameOf`. The row has no state and no actions.
 */
import { AdaptStyleSheet, amountFormat, pxToDp } from 'app/utils'
import { Box, Flex, palette, Text } from 'design-kit'
import Svg, { Circle, Path } from 'react-native-svg'
import type { Share } from '../service'
import { isPaid, nameOf } from '../statement'
import { LoadAvatarImage } from './LoadAvatarImage'

/** A member's share of the bill. */
export function SplitBillStatementItem({ share, memberId }: { share: Share; memberId: string }) {
  // A share without points counts as 0, which hides the chip.
  const { payerHeadPortrait, owner, awardPoint = 0, orderAmount } = share
  // The chip needs a paid share as well as points: with `awardPoint` 5, a paid share shows "Earned
  // 5 Point" and an unpaid one shows only "UnPaid". Since both conditions are booleans, no stray 0
  // is rendered.
  const paid = isPaid(share)
  return (
    <Flex style={styles.row}>
      <LoadAvatarImage source={{ uri: payerHeadPortrait }} style={styles.avatar} />
      <Box flex={1} style={styles.text}>
        <Flex>
          <Text variant="fontT3" color="colorTextMain" numberOfLines={1} flexShrink={1}>
            {nameOf(share, memberId)}
          </Text>
          {owner && <RequesterBadge />}
        </Flex>
        <Flex style={styles.status}>
          <Text variant="fontT2" color={paid ? 'colorPrimary' : 'colorTextAssist'}>
            {paid ? 'Paid' : 'UnPaid'}
          </Text>
          {paid && awardPoint > 0 && (
            <Flex backgroundColor="colorAssistBackground" style={styles.chip}>
              <Coin />
              <Text variant="fontT1" color="colorAssist">
                Earned {awardPoint} Point
              </Text>
            </Flex>
          )}
        </Flex>
      </Box>
      <Text color={paid ? 'colorPrimary' : 'colorTextMain'} style={styles.amount}>
        ₦ {amountFormat(orderAmount)}
      </Text>
    </Flex>
  )
}

/** A flag for the member who has asked the others to share the bill. */
const RequesterBadge = () => (
  <Svg accessibilityLabel="Requester" width={pxToDp(16)} height={pxToDp(16)} viewBox="0 0 16 16" style={styles.badge}>
    <Circle cx={8} cy={8} r={8} fill={palette.purple} />
    <Path d="M5.6 12V4.2h5.6L9.8 6.4l1.4 2.2H6.8V12z" fill="#FFFFFF" />
  </Svg>
)

/**
 * Later shapes cover earlier ones, so the order matters: the dark disc, the lighter one that
 * leaves a rim of 1.8, and the star on top.
 */
const Coin = () => (
  <Svg width={pxToDp(12)} height={pxToDp(12)} viewBox="0 0 12 12" style={styles.coin}>
    <Circle cx={6} cy={6} r={6} fill="#FFB400" />
    <Circle cx={6} cy={6} r={4.2} fill="#FFD24D" />
    <Path d="M6 3.6l.75 1.55 1.7.2-1.25 1.18.32 1.68L6 7.4l-1.52.81.32-1.68L3.55 5.35l1.7-.2z" fill="#FFFFFF" />
  </Svg>
)

/**
 * The middle column takes the free width, which keeps the amount at the right. `avatar` is a
 * circle because its radius is half of its side, 20 of 40; `chip` has less padding on the left,
 * where the coin stands.
 */
const styles = AdaptStyleSheet.create({
  row: { paddingVertical: 12, paddingHorizontal: 16 },
  avatar: { width: 40, height: 40, borderRadius: pxToDp(20) },
  text: { marginHorizontal: 12 },
  badge: { marginLeft: 4 },
  status: { marginTop: 4 },
  chip: { marginLeft: 8, paddingVertical: 2, paddingLeft: 4, paddingRight: 6, borderRadius: pxToDp(8) },
  coin: { marginRight: 4 },
  amount: { fontFamily: 'KovaloNum-Regular', fontSize: 14 },
})
