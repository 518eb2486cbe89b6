/*
 * Draws the top of a statement, above the list of shares: the picture, caption and amount, then an
 * optional remark and badge, and a white card with the number of members. `describeHeader` chooses
 * the wording and the amount from the bill and the reading member, so this component only lays
 * them out. The configuration contributes nothing but an optional picture.
 */
import { WrapImageView } from 'app/components'
import { AdaptStyleSheet, amountFormat, pxToDp } from 'app/utils'
import { Box, ONE_PIXEL, Text } from 'design-kit'
import type { SplitBill, SplitBillConfig } from '../service'
import { describeHeader } from '../statement'
import { LoadAvatarImage } from './LoadAvatarImage'

interface SplitBillStatementHeaderProps {
  split: SplitBill
  config: SplitBillConfig
  /** The member who is reading the statement. */
  memberId: string
}

/**
 * The same bill can read differently for the requester and for a payer, which is why `memberId` is
 * passed on.
 */
export function SplitBillStatementHeader({ split, config, memberId }: SplitBillStatementHeaderProps) {
  // `isOver` only turns the amount from the primary colour to grey; the amount itself is shown
  // either way.
  const { caption, amount, note, badge, isOver } = describeHeader(split, memberId)
  // Needs both a bill with `mystery` and an icon in the configuration. The result may be falsy
  // without being `false`, so it is turned into a boolean before rendering: React Native does not
  // accept a bare number or string outside a `Text`. The remark and the note are guarded the same
  // way.
  const mysteryJoinIcon = split.mystery && config.keyValue?.mysteryJoinIcon
  return (
    <Box backgroundColor="colorBackgroundGray" alignItems="center" style={styles.header}>
      <LoadAvatarImage source={{ uri: split.splitMemberHeadPortrait }} style={styles.avatar} />
      <Text variant="fontT3" color="colorTextMain" textAlign="center" numberOfLines={2} style={styles.caption}>
        {caption}
      </Text>
      <Text
        color={isOver ? 'colorTextAssist' : 'colorPrimary'}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.amount}
      >
        ₦ {amountFormat(amount)}
      </Text>
      {!!split.splitRemark && (
        <Text variant="fontT3" color="colorTextNormal" textAlign="center" style={styles.remark}>
          "{split.splitRemark}"
        </Text>
      )}
      {badge && (
        <Box backgroundColor="colorTextAssist" style={styles.badge}>
          <Text variant="fontT2" color="whiteFont">
            {badge}
          </Text>
        </Box>
      )}
      <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
        {!!mysteryJoinIcon && <WrapImageView src={mysteryJoinIcon} width={328} style={styles.mystery} />}
        <Box backgroundColor="colorSeparateLine" style={styles.divider} />
        <Text variant="fontT3" color="colorTextMain" style={styles.members}>
          Share between {split.splitNum} members
        </Text>
        {!!note && (
          <Text variant="fontT2" color="colorTextAssist" style={styles.note}>
            {note}
          </Text>
        )}
      </Box>
    </Box>
  )
}

/**
 * `badge` is placed absolutely at the right edge, so it takes no room in the column, and only its
 * left corners are round. `card` stretches against the centring of the header and has round
 * corners only at the top, so it runs on into the rows below.
 */
const styles = AdaptStyleSheet.create({
  header: { paddingTop: 24 },
  avatar: { width: 56, height: 56, borderRadius: pxToDp(28) },
  caption: { marginTop: 12, marginHorizontal: 48 },
  amount: { marginTop: 4, marginHorizontal: 16, fontFamily: 'KovaloNum-Regular', fontSize: 32 },
  remark: { marginTop: 8, marginHorizontal: 32, lineHeight: 20 },
  badge: {
    position: 'absolute',
    top: 16,
    right: 0,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderTopLeftRadius: pxToDp(12),
    borderBottomLeftRadius: pxToDp(12),
  },
  card: {
    alignSelf: 'stretch',
    marginTop: 24,
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  mystery: { marginBottom: 16 },
  divider: { height: ONE_PIXEL, marginBottom: 16 },
  members: { fontWeight: 'bold' },
  note: { marginTop: 4, lineHeight: 16 },
})
