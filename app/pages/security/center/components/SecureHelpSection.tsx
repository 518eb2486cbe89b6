/*
 * Shows a card with up to three ways to get help and, if there are disputes, a badge that leads to
 * them. A tap on either is dropped if it comes too fast, then logged, then given to the caller's
 * handler or else opened in the host.
 */
import { BillPicture } from 'app/assets/order/pictures'
import { Card, GridView } from 'app/components'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { SecurityPicture } from '../../components/SecurityPicture'
import { iconOf, type SecureHelp, type SecureHelpEntry } from '../../model'
import { logCenterClick, openInHost } from '../actions'
import { squareOf } from './pictures'

type SecureHelpSectionProps = {
  data?: SecureHelp
  /** Without these two the host opens the links. */
  onEntryPress?: (entry: SecureHelpEntry) => void
  onDisputePress?: () => void
}

/**
 * Both the number of columns and the limit on entries, so the grid stays at one row: of 5 entries
 * the first 3 are shown.
 */
const SLOTS = 3

export function SecureHelpSection({ data, onEntryPress, onDisputePress }: SecureHelpSectionProps) {
  const { colors } = useTheme()
  // The entries decide whether there is a card. Disputes without entries show nothing.
  if (!data?.entries.length) return null
  const { title, disputeCount, disputeTip, disputeJumpPath, entries } = data

  const openDisputes = () => {
    // Comes before the log, so that a double tap is not counted twice.
    if (isFastClick()) return
    logCenterClick('DisputeRequests')
    if (onDisputePress) onDisputePress()
    else openInHost(disputeJumpPath)
  }
  const openEntry = (entry: SecureHelpEntry) => {
    if (isFastClick()) return
    // The title is logged for an entry without a code.
    logCenterClick(entry.code || entry.title)
    if (onEntryPress) onEntryPress(entry)
    else openInHost(entry.jumpPath)
  }

  return (
    <Card gap="spacingX8">
      <Flex justifyContent="space-between" gap="spacingX4">
        <Text variant="fontT4_M" color="colorTextMain">
          {title}
        </Text>
        {disputeCount > 0 && (
          <Pressable accessibilityRole="button" hitSlop={10} style={{ flexShrink: 1 }} onPress={openDisputes}>
            <Flex
              gap="spacingX2"
              paddingVertical="spacingX2"
              paddingHorizontal="spacingX4"
              borderRadius="borderRadiusX6"
              backgroundColor="colorAssistBackground"
            >
              <IconFont name="Schedule" size={px(12)} color={colors.colorAssist} />
              <Text variant="fontT2" color="colorAssist" flexShrink={1}>
                {disputeTip || (disputeCount === 1 ? '1 Dispute Request' : `${disputeCount} Dispute Requests`)}
              </Text>
              <IconFont name="ArrowRight" size={px(12)} color={colors.colorAssist} />
            </Flex>
          </Pressable>
        )}
      </Flex>
      <GridView
        numColumns={SLOTS}
        data={entries.slice(0, SLOTS)}
        itemSpacing={{ horizontal: px(8) }}
        itemContainerStyle={{ justifyContent: 'flex-start', alignItems: 'stretch' }}
        renderItem={entry => (
          <Pressable accessibilityRole="button" style={{ alignItems: 'center' }} onPress={() => openEntry(entry)}>
            <EntryIcon entry={entry} />
            <Text variant="fontT2" color="colorTextMain" textAlign="center" numberOfLines={2} marginTop="spacingX4">
              {entry.title}
            </Text>
          </Pressable>
        )}
      />
    </Card>
  )
}

/**
 * A named icon wins over a picture, and a picture that cannot be shown gives way to the bill. With
 * neither, an empty box of the same size keeps the title level with its neighbours.
 */
function EntryIcon({ entry }: { entry: SecureHelpEntry }) {
  // Worked out before the first return because it calls a hook, which must run on every render.
  const uri = iconOf(entry, useTheme().theme === 'dark')
  if (entry.iconName) return <IconFont name={entry.iconName} size={px(24)} />
  return uri ? (
    <SecurityPicture uri={uri} size={24} fallback={<BillPicture size={px(24)} />} />
  ) : (
    <Box style={squareOf(24)} />
  )
}
