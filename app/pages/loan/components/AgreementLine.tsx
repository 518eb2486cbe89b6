/*
 * Shows a sentence of consent beside a tick box, with the agreements' names as links inside it.
 * The component keeps no state: the caller owns `checked` and changes it in `onChange`. An
 * agreement without a name is left out, whatever its link.
 */
import RNBridge from 'app/bridge'
import { CheckBox } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { isFastClick } from 'app/utils'
import { Box, Text } from 'design-kit'
import type { LoanMessageOptions } from './loanMessages'

type AgreementLineProps = Pick<
  LoanMessageOptions,
  'protocolContent' | 'protocolLink' | 'protocolContent2' | 'protocolLink2'
> & { checked: boolean; onChange: (checked: boolean) => void }

/** A tick box to accept up to two agreements; a tap on an agreement opens it. */
export function AgreementLine(props: AgreementLineProps) {
  const { protocolContent, protocolLink, protocolContent2, protocolLink2, checked, onChange } = props
  const { primaryColor } = useVeltoCashPrimaryColor()
  // An undefined link becomes an empty string, so the bridge is handed a string in that case too.
  const linkTo = (text: string, link = '') => (
    <Text
      variant="fontT2"
      accessibilityRole="link"
      style={{ color: primaryColor }}
      onPress={() => {
        // A tap that `isFastClick` reports is dropped, so that a double tap doesn't open the page
        // twice.
        if (!isFastClick()) RNBridge.navigateToPage(link)
      }}
    >
      {text}
    </Text>
  )
  return (
    <Box marginTop="spacingX8">
      <CheckBox checked={checked} onChange={onChange}>
        <Text variant="fontT2" color="colorTextNormal">
          I agree to the {protocolContent && linkTo(protocolContent, protocolLink)}
          {protocolContent2 && <> and the {linkTo(protocolContent2, protocolLink2)}</>}
        </Text>
      </CheckBox>
    </Box>
  )
}
