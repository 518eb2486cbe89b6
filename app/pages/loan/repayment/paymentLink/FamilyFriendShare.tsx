/*
 * Provides the header for asking others to repay, the line with a due date, and the card of one
 * payment link. The card keeps the current time in its state and renews it each second while the
 * link is valid. The state of the button and the digits of the countdown are both derived from
 * that one value, so they change together. Sharing itself is left to the caller, who receives the
 * link through `onShare`.
 */
import { Figure } from 'app/components'
import {
  AdaptStyleSheet,
  clockOf,
  fetchShareDateWithColor,
  getAmountWithCurrency,
  useInterval,
  useToday,
} from 'app/utils'
import { Box, Flex, IconFont, px, Text } from 'design-kit'
import { Fragment, useState } from 'react'
import { View } from 'react-native'
import { LoanButton } from '../../components/LoanButton'
import { Heading, Note } from '../components/parts'
import { ACCOUNT_BANDS } from './model'

export const FamilyFriendHeader = () => (
  <Flex alignSelf="center" width={px(300)} height={px(64)} gap="spacingX6">
    <Box flex={1} gap="spacingX2">
      <Heading size={20}>Ask Family & Friends</Heading>
      <Note>They can repay for you with one link</Note>
    </Box>
    <IconFont name="Friends" size={px(44)} color="#875CFF" />
  </Flex>
)

/**
 * `!!` turns an empty text into `false`, so that no lone icon shows where there is no date to
 * tell.
 */
export const DueLine = ({ text, color, isStrong = true }: { text: string; color: string; isStrong?: boolean }) =>
  !!text && (
    <Flex gap="spacingX2">
      <IconFont name="Calendar" size={px(16)} color={color} />
      <Text variant="fontT2" fontWeight={isStrong ? '500' : '400'} style={{ color }}>
        {text}
      </Text>
    </Flex>
  )

/** `left` is in ms. */
function Validity({ left }: { left: number }) {
  // Draws a box for each unit in the order in which `clockOf` returns them, with a colon before
  // each one but the first.
  return (
    <Flex role="timer" gap="spacingX1">
      {Object.entries(clockOf(left)).map(([unit, digits], index) => (
        <Fragment key={unit}>
          {index > 0 && <Note>:</Note>}
          <View style={styles.box}>
            <Text variant="fontT1_M" color="iconWhite">
              {digits}
            </Text>
          </View>
        </Fragment>
      ))}
    </Flex>
  )
}

interface FamilyFriendShareProps {
  accountType: number
  /**
   * In hundredths of a naira. From 1e8, which is ₦1,000,000, the figure is set smaller to fit the
   * card. A missing amount becomes NaN in that comparison and takes the smaller size too.
   */
  amount?: number
  repaymentTimestamp: number
  paymentLink: string
  /**
   * In ms since the epoch, as it is compared with `Date.now()`.
   */
  validTimestamp: number
  onShare: (paymentLink: string) => void
}

/** A payment link, and the time until it expires. */
export function FamilyFriendShare(props: FamilyFriendShareProps) {
  const { accountType, amount, repaymentTimestamp, paymentLink, validTimestamp, onShare } = props
  // Undefined for an account type that has no band. The strip then stays without text and colour,
  // which is why its fields are read with `?.`.
  const band = ACCOUNT_BANDS[accountType]
  // Passes the function itself, so the clock is read once for the first render and not again at
  // each one.
  const [now, setNow] = useState(Date.now)
  const isLive = validTimestamp > now
  // `isLive` comes from `now`, so the tick that reaches the expiry also disables the button and
  // sets the delay to null.
  useInterval(() => setNow(Date.now()), isLive ? 1000 : null)
  const [color, due] = fetchShareDateWithColor(repaymentTimestamp, useToday())
  return (
    <Box backgroundColor="white" borderRadius="borderRadiusX8" style={styles.card}>
      <View style={[styles.band, { backgroundColor: band?.ground }]}>
        <Heading size={12} style={{ color: band?.color }}>
          {band?.text}
        </Heading>
      </View>
      <Note>Help with Repayment Amount</Note>
      <Figure size={Number(amount) < 1e8 ? 40 : 32} numberOfLines={1} adjustsFontSizeToFit>
        {getAmountWithCurrency(amount)}
      </Figure>
      <DueLine text={due} color={color} />
      <LoanButton title="Share" disabled={!isLive} style={styles.button} onPress={() => onShare(paymentLink)} />
      <Flex gap="spacingX3">
        <Note>Countdown of Validity Period</Note>
        <Validity left={validTimestamp - now} />
      </Flex>
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  card: {
    width: 302,
    minHeight: px(223),
    alignSelf: 'center',
    alignItems: 'center',
    gap: px(6),
    paddingHorizontal: 16,
    paddingBottom: 14,
  },
  band: {
    height: 24,
    paddingHorizontal: 20,
    marginBottom: 4,
    justifyContent: 'center',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  button: { height: 44, marginVertical: 4, borderRadius: px(22) },
  box: {
    minWidth: px(18),
    height: 18,
    paddingHorizontal: 2,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000',
  },
})
