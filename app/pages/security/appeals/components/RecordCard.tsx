/*
 * Draws one row of the freeze list, with its type, time, status tag and button. The tag and the
 * button's label both follow from `checkStatus` and `ufOrderStatus`. The card and the button call
 * the same `onOpen`, and what opening means is left to the list page.
 */
import { Card } from 'app/components'
import { useToday } from 'app/utils'
import { Box, Button, px, Text } from 'design-kit'
import { Pressable } from 'react-native'
import { type PillLook, StatusPill } from '../../components/StatusPill'
import { APPEAL_STATUS, type FrozenRecord } from '../../model'
import { cannotAppeal, getTimeFormat1, isBarred, typeOf } from '../records'

type Tag = PillLook & { text: string }

const BARRED: Tag = { text: 'Unable to Appeal', color: 'colorTextNormal', ground: 'colorBackgroundGray' }
/**
 * A status without an entry, such as one not yet appealed, shows no tag.
 */
const TAGS: Record<number, Tag | undefined> = {
  [APPEAL_STATUS.UNDER_REVIEW]: { text: 'Under Review', color: 'colorAssist', ground: 'colorAssisBackground' },
  [APPEAL_STATUS.WAITING_FOR_USER]: {
    text: 'Waiting for Response',
    color: 'colorAssist',
    ground: 'colorAssisBackground',
  },
  [APPEAL_STATUS.APPROVED]: { text: 'Approved', color: 'colorSuccess', ground: 'colorSuccessBackground' },
  [APPEAL_STATUS.REJECTED]: { text: 'Rejected', color: 'colorError', ground: 'colorErrorBackground' },
}
/**
 * Typed as `number[]` so that `includes` accepts any status number.
 */
const NOTHING_TO_DO: number[] = [APPEAL_STATUS.UNDER_REVIEW, APPEAL_STATUS.APPROVED, APPEAL_STATUS.REJECTED]

export function RecordCard({ record, onOpen }: { record: FrozenRecord; onOpen: () => void }) {
  const { ufOrderStatus = 0, freezeTime } = record
  // The bar is tested before the status, but it leaves rejections out: with `checkStatus` 3, a
  // rejected record keeps its Rejected tag and one under review reads Unable to Appeal.
  const tag = isBarred(record) ? BARRED : TAGS[ufOrderStatus]
  const isToRead = cannotAppeal(record) || NOTHING_TO_DO.includes(ufOrderStatus)
  // `isToRead` comes first, so a record that waits for the user but has `checkStatus` 3 says View,
  // not Respond.
  const action = isToRead ? 'View' : ufOrderStatus === APPEAL_STATUS.WAITING_FOR_USER ? 'Respond' : 'Appeal'
  // `accessible={false}` keeps the card from becoming one element for screen readers, which leaves
  // the button inside within reach.
  return (
    <Pressable accessible={false} onPress={onOpen}>
      <Card flexDirection="row" alignItems="center" gap="spacingX4" marginBottom="spacingX6">
        <Box flex={1} gap="spacingX4">
          <Text variant="fontT4_M" color="colorTextMain">
            {typeOf(record) ?? 'Freeze'}
          </Text>
          <Text variant="fontT2" color="colorTextAssist">
            Freezing Time: {getTimeFormat1(freezeTime, useToday())}
          </Text>
        </Box>
        <Box alignItems="flex-end" gap="spacingX4">
          {tag && <StatusPill {...tag} />}
          <Button
            size="small"
            type={isToRead ? 'secondary' : 'primary'}
            title={action}
            style={{ alignSelf: 'flex-end', minWidth: px(72) }}
            onPress={onOpen}
          />
        </Box>
      </Card>
    </Pressable>
  )
}
