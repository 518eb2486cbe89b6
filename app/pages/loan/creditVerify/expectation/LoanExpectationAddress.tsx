/*
 * Draws an address page with two select rows, a text field and a confirm button that stays
 * disabled. The text field has no value or change handler from here, so what is typed does not
 * reach this component.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Box } from 'design-kit'
import { LoanButton } from '../../components/LoanButton'
import { Arrow } from '../../components/parts'
import { PlainPage } from '../../creditNodes'
import { Accent, Field, SelectField } from '../components/fields'

/**
 * Lets the select rows be drawn with a press handler while a press changes nothing.
 */
const openNothing = () => {}

/** The layout of an address form. It collects and sends nothing. */
export default function LoanExpectationAddress({ navigation }: { navigation: Navigation }) {
  // Going back pops the page directly, with no draft to store first.
  return (
    <PlainPage
      avoidsKeyboard
      title="Complete the Address"
      foot={<LoanButton disabled title="Confirm" />}
      onBack={() => RNBridge.pop(navigation)}
    >
      <Box gap="spacingX8" paddingTop="spacingX8" paddingBottom="spacingX4">
        <SelectField label="state" placeholder="Please Select" onPress={openNothing} />
        <SelectField label="LDA/Area" placeholder="Please Select" onPress={openNothing} />
        <Field label="Address Details" placeholder="e.g. 32, Kolawole Street" addonInputAfter={<Arrow name="down" />} />
      </Box>
      <Accent variant="fontT2">*Including Street, House NO. or landmark or nearest bus stop</Accent>
    </PlainPage>
  )
}
