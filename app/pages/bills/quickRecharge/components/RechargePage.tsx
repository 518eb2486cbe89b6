/*
 * Lays out a recharge page around a card that the caller supplies: header, optional discount
 * strip, pay button, loader and the dialog shown on leaving. It holds no data about the order;
 * state comes in as props and presses go out as callbacks. If onRetry is given, the failure notice
 * takes the place of the card and the pay button disappears. The strip's countdown is the one part
 * with its own state, and it reports the end through onDiscountEnd.
 */
import { useOnComeBack } from 'app/bridge'
import { LoadFailed, Page } from 'app/components'
import { AdaptStyleSheet, amountFormat, mediumFont, numberFont, pxToDp, regularFont } from 'app/utils'
import { Button, IconFont, LinearGradient, PageLoading, palette, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Keyboard, View } from 'react-native'
import { CountdownTimer } from '../../components/CountdownTimer'
import type { Detention } from '../useDetention'
import { BillDetentionModal } from './BillDetentionModal'

interface RechargePageProps {
  title: string
  headline: string
  picture: ReactNode
  /**
   * Connects three places: leave handles the back button of the page, isShown and timeLeft feed
   * the dialog, and close hides it.
   */
  detention: Detention
  /** When the discount ends, if there is one. */
  deadline?: number
  /**
   * Can be reached in two ways: the countdown runs out on screen, or the user comes back after the
   * deadline.
   */
  onDiscountEnd: () => void
  onOtherProducts: () => void
  isLoading: boolean
  /** Called when the phone's back button hides the loader. */
  onLeaveLoader?: () => void
  /** Only passed if the load has failed, so that there is nothing to choose from. */
  onRetry?: () => void
  /** The amount on the pay button, in minor units, if it is known. */
  amount?: number
  onPay: () => void
  /**
   * Besides the spinner on the button, this stops touches on the card, so number and package stay
   * as they were when the order was placed.
   */
  isPaying: boolean
  isPayDisabled?: boolean
  /** The content of the card. */
  children: ReactNode
}

/** The frame of both quick recharge pages. */
export function RechargePage({ detention, deadline, onOtherProducts, onRetry, ...props }: RechargePageProps) {
  const { colors } = useTheme()
  // The loader needs a moment to cover the button.
  const isPayDisabled = props.isPayDisabled || props.isLoading
  // Only an unknown amount gives an empty text, and the button then reads just 'Pay'. An amount of
  // 0 is still formatted and shown.
  const amount = props.amount === undefined ? '' : `₦${amountFormat(props.amount)}`
  return (
    <>
      <Page
        statusBar={{ translucent: true }}
        title={props.title}
        onBack={detention.leave}
        linearGradient={{
          colors: [colors.colorPrimarySecondary, colors.colorBackgroundGray],
          locations: [0, 0.35],
        }}
        useScroll
        avoidsKeyboard
        foot={
          !onRetry && (
            <Button
              block
              accessibilityLabel={`Pay ${amount}`.trim()}
              disabled={isPayDisabled}
              loading={props.isPaying}
              onPress={() => {
                // The keyboard goes first, so that it does not cover what the payment shows next.
                Keyboard.dismiss()
                props.onPay()
              }}
              title={
                <Text color={isPayDisabled ? 'whiteDisable' : 'whiteFont'} style={styles.pay}>
                  Pay <Text style={styles.payAmount}>{amount}</Text>
                </Text>
              }
            />
          )
        }
      >
        <View style={styles.header}>
          <View style={styles.headerText}>
            <Text color="colorTextMain" style={styles.headline}>
              {props.headline}
            </Text>
            <Text color="colorTextNormal" style={styles.note}>
              For yourself or a friend
            </Text>
          </View>
          {props.picture}
        </View>
        {!!deadline && (
          <LinearGradient
            colors={[palette.purple, '#A385FF']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.offer}
          >
            <IconFont name="CouponsFill" size={pxToDp(16)} color={colors.iconWhite} />
            <Text color="colorTextWhite" numberOfLines={1} style={styles.offerText}>
              Special offer ends in
            </Text>
            <Countdown key={deadline} deadline={deadline} onEnd={props.onDiscountEnd} />
          </LinearGradient>
        )}
        {onRetry ? (
          <LoadFailed onRetry={onRetry} style={styles.failure} />
        ) : (
          // Do not allow changes during the payment.
          <View
            pointerEvents={props.isPaying ? 'none' : 'auto'}
            style={[styles.card, { backgroundColor: colors.colorBackgroundWhite }]}
          >
            {props.children}
          </View>
        )}
      </Page>
      <PageLoading loading={props.isLoading} statusBarTranslucent onBack={props.onLeaveLoader} />
      <BillDetentionModal
        visible={detention.isShown}
        countdownTime={detention.timeLeft}
        onClose={detention.close}
        onGetItNow={detention.close}
        onOtherProducts={() => {
          // Close before moving on: the data page's handler waits 300 ms for a dialog to
          // disappear, and that wait is of use only if the closing has already begun.
          detention.close()
          onOtherProducts()
        }}
      />
    </>
  )
}

/**
 * The starting time is computed once, when the component mounts. The parent therefore uses the
 * deadline as key, so that a new deadline mounts a new countdown instead of continuing the old
 * one.
 */
function Countdown({ deadline, onEnd }: { deadline: number; onEnd: () => void }) {
  // A countdown from 0 would never end.
  const [timeLeft, setTimeLeft] = useState(() => Math.max(deadline - Date.now(), 1))
  // The countdown pauses in the background.
  useOnComeBack(() => {
    // Measured against the clock rather than the paused countdown. If 60000 ms were left and the
    // user was away for 20000, this gives 40000.
    const left = deadline - Date.now()
    // With the deadline reached or passed there is nothing left to count, so the end is reported
    // directly instead of through the timer.
    if (left > 0) setTimeLeft(left)
    else onEnd()
  })
  return (
    <CountdownTimer
      milliseconds={timeLeft}
      onFinish={onEnd}
      numberBoxStyle={styles.offerBox}
      textStyle={styles.offerDigits}
      separatorStyle={styles.offerSeparator}
    />
  )
}

/**
 * The strip is 56 high and its negative margin pulls the card up over the lowest 16, which leaves
 * 40 in view. The bottom padding of 16 keeps the text centred in that visible part, so height,
 * margin and padding have to change together.
 */
const styles = AdaptStyleSheet.create({
  pay: mediumFont(16),
  payAmount: numberFont(20),
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 8 },
  headerText: { flex: 1, marginRight: 12 },
  headline: mediumFont(22),
  note: { ...regularFont(14), marginTop: 6 },
  /** Continues below the card, because the card's corners are round. */
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginBottom: -16,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderTopLeftRadius: pxToDp(16),
    borderTopRightRadius: pxToDp(16),
    overflow: 'hidden',
  },
  offerText: { ...mediumFont(13), flex: 1, marginHorizontal: 8 },
  offerBox: { backgroundColor: '#FFFFFF' },
  offerDigits: { color: palette.purple },
  offerSeparator: { color: '#FFFFFF' },
  card: { paddingBottom: 4, borderRadius: pxToDp(16) },
  failure: { marginTop: 24 },
})
