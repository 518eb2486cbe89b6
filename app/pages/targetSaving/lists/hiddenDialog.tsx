/*
 * Tells a member who has hidden a target where to find it again, unless the dialog was silenced a
 * short while ago. The time in storage decides this: it is read before the dialog opens and
 * written by the link at its bottom. Confirm stores nothing, so the dialog comes back next time.
 */
import { readText, writeText } from 'app/platform/storage'
import { intervalDiffDays } from 'app/utils'
import { Box, Button, Modal, Text, TextLink } from 'design-kit'

/** Shared by all members of this phone: when the dialog was opened that the member has silenced. */
const SILENCED_AT = 'lastHiddenTime'
const SILENT_DAYS = 7

const HINT =
  "To view or restore hidden Targets, pull down and tap 'More' to access all Targets. Then select 'Hidden Targets' in the upper right corner."

/** Says where to find a hidden target. */
export async function showTargetHiddenDialog() {
  const now = Date.now()
  const silencedAt = await readText(SILENCED_AT)
  // Without a stored time the dialog is shown. A difference of 7 days is still silent, 8 is not.
  if (silencedAt && intervalDiffDays(silencedAt, now) <= SILENT_DAYS) return
  const dialog = Modal.alert({
    title: 'Target Hidden Successfully',
    showFooter: false,
    content: (
      <Box gap="spacingX8" alignSelf="stretch">
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {HINT}
        </Text>
        <Button block title="Confirm" onPress={() => setTimeout(() => dialog.close(), 100)} />
        <TextLink
          variant="fontT2"
          color="colorTextAssist"
          textAlign="center"
          textDecorationLine="underline"
          onPress={() => writeText(SILENCED_AT, String(now)).then(() => dialog.close())}
        >
          Don’t show again in 7 days
        </TextLink>
      </Box>
    ),
  })
}
