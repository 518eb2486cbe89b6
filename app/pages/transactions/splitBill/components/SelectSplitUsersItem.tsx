/*
 * A card that sums up who shares the bill and, when pressed anywhere, calls `onPress`. It keeps no
 * selection itself: with people it shows their pictures and the note, without them a prompt. The
 * pictures are left to `SplitBillUsersList`, limited to five, so seven people appear as five
 * pictures and "+2".
 */
import { Card } from 'app/components'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, IconFont, IconRight, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import type { Member } from '../service'
import { SplitBillUsersList } from './SplitBillUsersList'

interface SelectSplitUsersItemProps {
  /**
   * Missing and empty are treated alike: the prompt appears, and the note is left out even if one
   * was passed.
   */
  splitUsers?: Member[]
  /** A note below the selected people. */
  splitUsersTips?: string
  /**
   * The icons and pictures have no press handlers of their own, so a press on them counts as one
   * on the card.
   */
  onPress: () => void
}

/** The people who share the bill. A press opens the selection. */
export function SelectSplitUsersItem({ splitUsers, splitUsersTips, onPress }: SelectSplitUsersItemProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onPress}>
      <Card flexDirection="row" alignItems="center" minHeight={56} paddingVertical="spacingX6">
        <IconFont name="Friends" size={pxToDp(24)} color={colors.colorPrimary} />
        <Box flex={1} style={styles.content}>
          {splitUsers?.length ? (
            <>
              <SplitBillUsersList list={splitUsers} maxSize={5} />
              <Text variant="fontT2" color="colorTextDisable" style={styles.tips}>
                {splitUsersTips}
              </Text>
            </>
          ) : (
            <Text variant="fontT3" color="colorTextAssist">
              Split bill with
            </Text>
          )}
        </Box>
        <IconRight size={pxToDp(16)} color={colors.colorTextAssist} />
      </Card>
    </TouchableOpacity>
  )
}

const styles = AdaptStyleSheet.create({
  content: { marginHorizontal: 12 },
  tips: { marginTop: 6 },
})
