/*
 * Draws the placeholder for a target list without rows: a picture, a title and a remark.
 * EMPTY_TEXTS holds the wording for each list type, and a caller spreads one of its entries into
 * the props of TargetEmptyView.
 */
import { NoTargetsPicture } from 'app/assets/targetSaving/pictures'
import { Box, px, Text, useTheme } from 'design-kit'
import { ListType } from '../constants'

/**
 * One object for both the Active and the HomeActive entry, so an edit here changes the two lists
 * together.
 */
const ACTIVE = {
  title: 'No active target yet',
  remark: 'Create a new target now and earn high interest\nrewards upon completion!',
}
const ENDED_REMARK = 'Achieve your goals\nand see your success stories unfold here!'

export const EMPTY_TEXTS = {
  [ListType.Active]: ACTIVE,
  [ListType.Ended]: { title: 'No ended targets yet\u00a0', remark: ENDED_REMARK },
  [ListType.Hidden]: { title: 'No hidden targets', remark: 'You can view and restore hidden targets here' },
  [ListType.HomeActive]: ACTIVE,
  [ListType.HomeEnded]: { title: 'No ended target yet', remark: ENDED_REMARK },
}

/**
 * The defaults apply to a prop that is left out; an entry of EMPTY_TEXTS replaces both.
 */
export function TargetEmptyView({
  title = 'No active target yet',
  remark = 'Create a new target now and earn high interest rewards upon completion!',
}) {
  const { theme } = useTheme()
  return (
    <Box alignItems="center" gap="spacingX3" padding="spacingX12">
      <Box opacity={theme === 'dark' ? 0.4 : 1}>
        <NoTargetsPicture size={px(100)} />
      </Box>
      <Text variant="fontT3" color="colorTextMain">
        {title}
      </Text>
      <Text variant="fontT2" color="colorTextAssist" textAlign="center">
        {remark}
      </Text>
    </Box>
  )
}
