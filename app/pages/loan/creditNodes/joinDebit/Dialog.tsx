/*
 * Shows one of a fixed set of notices on a centred card, chosen by the key passed to `show`, and
 * exports the button style that the page behind it uses too. The card closes with its button or
 * through its own `onClose`.
 */
import { Box, Button, IconFont, palette, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { CardText, CardTitle, CentredCard } from '../../components/CentredCard'
import { type DialogRef, useDialog } from '../../components/useDialog'

export const TEAL_BUTTON = {
  backgroundColor: palette.teal,
  borderColor: palette.teal,
  height: px(44),
  borderRadius: px(12),
}

/**
 * The keys are the values that `noticeFor` in the education page returns. A new reason needs an
 * entry here, or the card appears without a text.
 */
const NOTICES: Record<string, ReactNode> = {
  typeOpened:
    'You have already opened the qualification for borrowing multiple transactions in the current period, so there is no need to apply again',
  typeAccount: (
    <>
      Your current account status is <Text style={{ color: palette.red }}>abnormal or frozen</Text>, please return to
      normal state after application
    </>
  ),
  typeApply: 'You have submitted your application today, please do not submit it again',
}

/** Says why multiple loans cannot be applied for now. */
export function Dialog({ ref }: { ref?: DialogRef<string> }) {
  // Without a key the notice for an already opened qualification is used, the one that goes
  // without the "Application failed" title.
  const { visible, content: type = 'typeOpened', hide } = useDialog(ref)
  return (
    <CentredCard visible={visible} dim={0.7} onClose={hide}>
      <Box alignItems="center" marginTop="spacingX4">
        <IconFont name="waringCircle" size={px(44)} color={palette.navy} />
      </Box>
      {type !== 'typeOpened' && <CardTitle>Application failed</CardTitle>}
      <CardText>{NOTICES[type]}</CardText>
      <Button block title="Ok" marginTop="spacingX8" style={TEAL_BUTTON} onPress={hide} />
    </CentredCard>
  )
}
