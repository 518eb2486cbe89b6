/*
 * Offers to turn on auto-save for Tillora, with its benefits, a box for the terms and one button.
 * The button checks the box, sends the change through useOneAtATime, and reports the outcome in a
 * toast. onClose is called after success alone, so after a refusal or an error the member still
 * has the sheet and can try again.
 */
import RNBridge from 'app/bridge'
import { Agreement, CheckBox } from 'app/components'
import { updateAutoTransferConfig } from 'app/components/savings/service'
import { isLeftToHost, isVerdict, TRY_AGAIN } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, Button, Flex, type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'

/**
 * The text also serves as the React key of its row, so no two rows may have the same text.
 */
const BENEFITS: [GlyphName, string][] = [
  ['Grow', 'Upgrade to stress-free earning! '],
  ['Withdraw', 'Withdraw from Tillora Anytime'],
  ['Assets', 'Spend like Kovalo Balance'],
]

/** The content of a sheet. `source` tells the back-end where auto-save was turned on. */
export function TilloraAutoSaveOffer({ source = '', onClose }: { source?: string; onClose: () => void }) {
  const { colors } = useTheme()
  // isRunning drives the loading state of the button while the change is being sent.
  const { run, isRunning } = useOneAtATime()
  // The box starts ticked; a member who clears it is stopped before the request.
  const [isAgreed, setIsAgreed] = useState(true)

  const updateAutoTransferConfigOp = async () => {
    if (!isAgreed) return RNBridge.showShortToast('Please agree to the terms')
    // An error that is left to the host gets no toast here. Of the others, a verdict reads
    // "Failed" and the rest ask the member to try again.
    const isOn = await run(() => updateAutoTransferConfig({ isAutoTransfer: 1, source })).catch(error => {
      if (!isLeftToHost(error)) RNBridge.showShortToast(isVerdict(error) ? 'Failed' : TRY_AGAIN)
    })
    // The catch handler returns nothing, so after an error isOn is undefined and the success path
    // is skipped.
    if (!isOn) return
    RNBridge.showShortToast('Successfully')
    onClose()
  }

  return (
    <Box gap="spacingX8" paddingBottom="spacingX8">
      <Text variant="fontT3" color="colorTextMain">
        {'We recommend that you activate Tillora Auto Save to '}
        <Text variant="fontT3_M" color="colorPrimary">
          gain more interest!
        </Text>
      </Text>
      {BENEFITS.map(([icon, text]) => (
        <Flex key={text} gap="spacingX5">
          <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX8" padding="spacingX4">
            <IconFont name={icon} size={px(16)} color={colors.colorPrimary} />
          </Box>
          <Text variant="fontT3" color="colorTextMain" flex={1}>
            {text}
          </Text>
        </Flex>
      ))}
      <CheckBox checked={isAgreed} onChange={setIsAgreed}>
        <Text variant="fontT1" color="colorTextNormal" lineHeight={px(16)}>
          I have read and agreed
          <Agreement
            linkDescribe=" Terms & Conditions for Tillora Auto Saving"
            link="/h5/conditions/ng/auto-transfer"
            params={{ extra_title: 'Terms and Conditions' }}
          />
        </Text>
      </CheckBox>
      <Button block title="Turn on Now" loading={isRunning} onPress={updateAutoTransferConfigOp} />
    </Box>
  )
}
