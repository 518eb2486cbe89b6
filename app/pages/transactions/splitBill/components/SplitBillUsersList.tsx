/*
 * Shows a selection of members in little space. One member gets a picture with name and tag;
 * several get overlapping pictures, followed by the number of those left out. An empty or missing
 * list renders nothing.
 */
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Flex, Text, useTheme } from 'design-kit'
import type { Member } from '../service'
import { nameOf } from '../statement'
import { LoadAvatarImage } from './LoadAvatarImage'

interface SplitBillUsersListProps {
  list?: Member[]
  /** The maximum number of pictures. The other members are shown as a number. */
  maxSize: number
}

/** Overlapping pictures of members. The last one picked is first and on top. */
export function SplitBillUsersList({ list = [], maxSize }: SplitBillUsersListProps) {
  const { colors } = useTheme()
  // The border in this colour separates pictures that overlap.
  const ring = { borderColor: colors.iconWhite }
  const [only] = list
  if (!only) return null
  if (list.length === 1) {
    return (
      <Flex>
        <LoadAvatarImage source={{ uri: only.payerHeadPortrait }} style={[styles.avatar, ring]} />
        <Box flex={1} style={styles.text}>
          <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
            {only.payerName || nameOf(only, '')}
          </Text>
          <Text variant="fontT2" color="colorTextAssist" numberOfLines={1}>
            {only.payerKovaloTag}
          </Text>
        </Box>
      </Flex>
    )
  }
  // With seven members and a `maxSize` of 5, this takes the third to the seventh and turns them
  // round, so the seventh comes first, with `zIndex` 7 down to 3, and "+2" follows. `slice` makes
  // a copy, so `reverse` leaves the caller's list alone.
  const shown = list.slice(-maxSize).reverse()
  return (
    <Flex>
      {shown.map(({ payerHeadPortrait }, position) => (
        <Box key={position} style={[position > 0 && styles.overlapping, { zIndex: list.length - position }]}>
          <LoadAvatarImage source={{ uri: payerHeadPortrait }} style={[styles.avatar, ring]} />
        </Box>
      ))}
      {list.length > maxSize && (
        <Box style={[styles.avatar, styles.overlapping, styles.more, ring]}>
          <Text variant="fontT2" style={styles.count}>
            +{list.length - maxSize}
          </Text>
        </Box>
      )}
    </Flex>
  )
}

/**
 * Overlapping by 10, a further picture adds 26 to the width: five take 36 + 4 × 26 = 140.
 */
const styles = AdaptStyleSheet.create({
  avatar: { width: 36, height: 36, borderWidth: 2, borderRadius: pxToDp(18) },
  overlapping: { marginLeft: -10 },
  text: { marginLeft: 8 },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#E6F0FF' },
  count: { color: '#2E7BFF' },
})
