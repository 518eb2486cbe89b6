/*
 * Draws the two kinds of coupon row on a bill page: a strip with the values already held, and one
 * or two cards with a "Claim" button. The strip reports a press and does nothing else. A card
 * sends the claim itself and then tells its listener how it ended: made, or without an answer. The
 * lists stay with the parent, so a claimed card disappears when the parent removes it from `data`.
 */
import { isVerdict, toastFailure } from 'app/request'
import { AdaptStyleSheet, shortAmount, useOneAtATime, wholeNaira } from 'app/utils'
import { Box, Flex, IconFont, px, Text } from 'design-kit'
import { ActivityIndicator, ScrollView, TouchableOpacity, View } from 'react-native'
import { FIGURES, light } from '../look'
import { type CouponStatisticsItem, claimCouponInApp, type PullNewCoupon } from './service'

const Ticket = () => <IconFont name="CouponsFill" size={px(16)} color={light.colorPrimary} />

interface ActionProps {
  title: string
  /**
   * Read out by a screen reader in place of the short title.
   */
  label: string
  width?: number
  isBusy?: boolean
  onPress: () => void
}

/**
 * `width` is in design units and stays the same while busy, so the spinner takes the place of the
 * title without moving its neighbours. A busy button can't be pressed.
 */
function Action({ title, label, width = 47, isBusy, onPress }: ActionProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={10}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.action, { width: px(width) }]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={light.colorPrimary} />
      ) : (
        <Text variant="fontT2_M" color="colorPrimary">
          {title}
        </Text>
      )}
    </TouchableOpacity>
  )
}

/** The values of the user's coupons, without duplicates. */
export function ModelCouponListItemView(props: { couponItems: CouponStatisticsItem[]; showCoupon: () => void }) {
  // Values of 100, 200 and 100 give the chips 100 and 200. Their being unique lets the value serve
  // as the key. A coupon without a value counts as 0.
  const values = [...new Set(props.couponItems.map(({ nominaValue = 0 }) => nominaValue))]
  return (
    <View style={styles.card}>
      <Ticket />
      <Text variant="fontT2" color="colorTextMain">
        Coupon
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {values.map(value => (
          <Text key={value} variant="fontT2" color="colorPrimary" style={styles.chip}>
            {wholeNaira(value)}
          </Text>
        ))}
      </ScrollView>
      <Action title="View" label="View coupons" onPress={props.showCoupon} />
    </View>
  )
}

/**
 * After a click, at most one of the other two follows. When the server has refused the claim,
 * neither does: the user sees the message and the card stays.
 */
interface ClaimListener {
  onClaimCouponClick: (coupon: PullNewCoupon) => void
  onClaimCouponSuccess: (couponCode: string) => void
  /** Called if there was no reply to the claim: it may have been made nevertheless. */
  onClaimCouponUnanswered: () => void
}

/**
 * Shows no more than two cards, even if `data` is longer. `isSingle` depends on the full length,
 * so a lone coupon gets the wide layout and two or more get the narrow one.
 */
export function ModelClaimCouponItem(props: { transType?: string; data: PullNewCoupon[]; listener: ClaimListener }) {
  const { transType, data, listener } = props
  return (
    <Flex style={{ gap: px(8) }}>
      {data.slice(0, 2).map((coupon, place) => (
        <ModelClaimCouponItemView
          key={coupon.couponCode ?? place}
          data={coupon}
          transType={transType}
          isSingle={data.length === 1}
          {...listener}
        />
      ))}
    </Flex>
  )
}

/**
 * Takes the listener's callbacks as plain props: the parent spreads them in, and the card gathers
 * them again as `listener`.
 */
interface ClaimCardProps extends ClaimListener {
  data: PullNewCoupon
  transType?: string
  isSingle: boolean
}

export function ModelClaimCouponItemView({ data, transType, isSingle, ...listener }: ClaimCardProps) {
  const { run, isRunning } = useOneAtATime()
  const { actNo, couponCode } = data
  // A name of blanks alone becomes '' and is left out like a missing one.
  const name = data.couponName?.trim()

  async function handleClaimCoupon() {
    // The click is reported inside `run`, just before the request, so it belongs to a claim that
    // really starts and doesn't wait for its outcome.
    const claimed = await run(() => {
      listener.onClaimCouponClick(data)
      return claimCouponInApp({ showLocation: transType, phone: '', actCode: actNo, couponCode })
    }).catch(error => {
      // The handler returns nothing, so after an error `claimed` is undefined and the success
      // below is not reported.
      toastFailure(error)
      // A verdict is a definite answer, so the lists still hold. Any other error leaves open
      // whether the claim went through, and the parent has to read them again.
      if (!isVerdict(error)) listener.onClaimCouponUnanswered()
    })
    // An empty result is not taken for a success. A missing code goes out as '', which the parent
    // matches in the same way.
    if (claimed) listener.onClaimCouponSuccess(couponCode ?? '')
  }

  return (
    <View style={[styles.card, { flex: 1 }, !isSingle && styles.half]}>
      <Box flex={1} style={isSingle && styles.beside}>
        <Flex style={{ gap: px(4) }}>
          <Ticket />
          <Text variant="fontT4_M" color="colorPrimary" numberOfLines={1} style={styles.amount}>
            ₦{shortAmount(data.nominaValue)}
          </Text>
        </Flex>
        {!!name && (
          <Text variant={isSingle ? 'fontT2' : 'fontT1'} color="colorTextAssist" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        )}
      </Box>
      <Action
        title="Claim"
        label="Claim coupon"
        width={isSingle ? 47 : 43}
        isBusy={isRunning}
        onPress={() => void handleClaimCoupon()}
      />
    </View>
  )
}

/**
 * `half` is a little higher than `card` because the name then stands under the amount; `beside`
 * puts it next to the amount on a lone card. Amount and name may shrink, so that long ones are cut
 * off before they push the button out.
 */
const styles = AdaptStyleSheet.create({
  card: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(4),
    paddingHorizontal: 12,
    borderRadius: px(12),
    backgroundColor: light.white,
  },
  half: { height: 56 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: px(8) },
  amount: { ...FIGURES, flexShrink: 1 },
  name: { flexShrink: 1 },
  chips: { alignItems: 'center', gap: px(6), paddingLeft: 4 },
  chip: {
    ...FIGURES,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: px(4),
    overflow: 'hidden',
    backgroundColor: light.colorPrimarySecondary,
  },
  action: {
    height: 28,
    alignItems: 'flex-end',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderLeftColor: light.colorSeparateLine,
  },
})
