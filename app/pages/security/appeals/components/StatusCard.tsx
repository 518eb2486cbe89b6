/*
 * Shows how an appeal stands: its status and time, any remarks, and a row that leads to the appeal
 * materials. `LOOKS` gives the glyph and color for a status, while the wording comes with the
 * record. Pressing the row hands the record to `clickAppeal`, so the page decides whether and how
 * the form opens.
 */
import { Card } from 'app/components'
import { useToday } from 'app/utils'
import { Box, type ColorToken, Flex, type GlyphName, IconFont, px, Separator, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { APPEAL_STATUS, type FrozenRecord } from '../../model'
import { CONTACT_SERVICE, getTimeFormat1 } from '../records'

/**
 * The two open states share one look. A status that is not listed loses the whole status line,
 * description included, and only the time remains.
 */
const LOOKS: Record<number, { glyph: GlyphName; color: ColorToken } | undefined> = {
  [APPEAL_STATUS.UNDER_REVIEW]: { glyph: 'warningFilled', color: 'colorAssist' },
  [APPEAL_STATUS.WAITING_FOR_USER]: { glyph: 'warningFilled', color: 'colorAssist' },
  [APPEAL_STATUS.APPROVED]: { glyph: 'SelectedFill', color: 'colorSuccess' },
  [APPEAL_STATUS.REJECTED]: { glyph: 'CloseFill', color: 'colorError' },
}

type StatusCardProps = { detailItem: FrozenRecord; clickAppeal: (record: FrozenRecord) => void }

export function StatusCard({ detailItem, clickAppeal }: StatusCardProps) {
  const { colors, theme } = useTheme()
  const { ufOrderStatus = 0, ufOrderStatusDesc, freezeTime, lastRejectSubmitInfo } = detailItem
  const look = LOOKS[ufOrderStatus]
  // The suggestion does not depend on the status: it shows whenever the record carries a reason,
  // and a missing or empty one gives no remark.
  const suggestion = lastRejectSubmitInfo?.reSubmitReason
  // A rejection adds the advice to contact the service. The separator is left out for an approved
  // appeal, though the materials row still follows; that row is absent only when no appeal was
  // made.
  return (
    <Card gap="spacingX6">
      <Box gap="spacingX2">
        {look && (
          <Flex gap="spacingX4">
            <IconFont name={look.glyph} size={px(20)} color={colors[look.color]} />
            <Text variant="fontT4_M" color={look.color} flex={1}>
              {ufOrderStatusDesc}
            </Text>
          </Flex>
        )}
        <Text variant="fontT2" color="colorTextAssist" marginLeft="spacingX14">
          {getTimeFormat1(freezeTime, useToday())}
        </Text>
      </Box>
      {!!suggestion && <Remark title="Suggested Additions:" text={suggestion} />}
      {ufOrderStatus === APPEAL_STATUS.REJECTED && <Remark text={CONTACT_SERVICE} />}
      {ufOrderStatus !== APPEAL_STATUS.APPROVED && (
        <Separator thin style={{ backgroundColor: theme === 'dark' ? '#292929' : '#EDEDED' }} />
      )}
      {ufOrderStatus !== APPEAL_STATUS.NOT_MADE && (
        <Pressable accessibilityRole="button" hitSlop={12} onPress={() => clickAppeal(detailItem)}>
          <Flex justifyContent="space-between">
            <Text variant="fontT3" color="colorTextMain">
              Appeal Materials
            </Text>
            <IconFont name="right" size={px(16)} color={colors.colorTextAssist} />
          </Flex>
        </Pressable>
      )}
    </Card>
  )
}

/**
 * The title is optional, since the rejection's remark has none.
 */
const Remark = ({ title, text }: { title?: string; text: string }) => (
  <Box gap="spacingX2" padding="spacingX6" borderRadius="borderRadiusX4" backgroundColor="colorBackgroundGray">
    {title && (
      <Text variant="fontT2_M" color="colorTextMain">
        {title}
      </Text>
    )}
    <Text variant="fontT2" color="colorPrimary" lineHeight={px(17)}>
      {text}
    </Text>
  </Box>
)
