/*
 * Shows the dialogs of the kit in two manners. Those of the first group are opened by calls on
 * Modal, collected in a map from button title to function. The others are elements in the tree,
 * shown and hidden by state held in Dialogs.
 */
import { Box, Button, IconFont, Input, Modal, type ModalPosition, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * Twenty copies of the same sentences, enough text to show how an alert copes with content taller
 * than usual.
 */
const LONG_TEXT = 'Your savings earn interest every day. You can withdraw whenever you want, without any fee. '.repeat(
  20,
)

/**
 * Resolves to true after 1.5 seconds. As the onOk of a confirm it stands in for a slow request.
 */
const wait = () => new Promise(resolve => setTimeout(() => resolve(true), 1500))

/**
 * A hook because it needs the theme colours for an icon. Each key is used as both the title and
 * the React key of a button, so keys must differ, and their order is the order of the buttons. A
 * new entry gets its button without further changes.
 */
function useDialogs() {
  const { colors } = useTheme()
  return {
    Alert: () =>
      Modal.alert({ title: 'Card frozen', content: 'Unfreeze your card to pay with it again.', okText: 'Got it' }),
    'With an icon': () =>
      Modal.alert({
        icon: <IconFont name="checkCircleFilled" size={48} color={colors.colorSuccess} />,
        content: 'Your PIN has been changed.',
      }),
    'Long text': () => Modal.alert({ title: 'Terms', content: LONG_TEXT }),
    Confirm: () => Modal.confirm({ title: 'Leave this page?', content: 'What you have typed will be lost.' }),
    'Buttons stacked': () =>
      Modal.confirm({
        title: 'Keep earning?',
        content: 'Leave your money for 12 more days to get the whole interest.',
        btnLayout: 'vertical',
        okText: 'Keep saving',
        cancelText: 'Withdraw now',
      }),
    'OK takes a while': () => Modal.confirm({ content: 'Pay ₦5,000.00 to Chidinma?', okText: 'Pay', onOk: wait }),
    // The prompt receives its own Input element, and onOk gives the typed text straight back.
    Prompt: () =>
      Modal.prompt({ title: 'Name this goal', input: <Input placeholder="New phone" />, onOk: text => text }),
    Tip: () => Modal.tip({ title: 'Did you know?', content: 'Invite a friend and you both get ₦500.' }),
  }
}

export function Dialogs() {
  const dialogs = useDialogs()
  // One value says both whether the modal is open and where it stands: undefined means closed.
  // Pressing "At top" sets 'top', and closing sets undefined, so visible and position can't
  // disagree.
  const [position, setPosition] = useState<ModalPosition>()
  // Kept apart from position because Modal.WithInput is a separate element; opening it leaves the
  // other modal as it is.
  const [withInput, setWithInput] = useState(false)
  return (
    <>
      <Specimen title="Modal.alert, confirm, prompt and tip" inRow>
        {Object.entries(dialogs).map(([title, show]) => (
          <Button key={title} size="large" type="secondary" title={title} onPress={show} />
        ))}
      </Specimen>
      <Specimen title="Modal at the bottom, the top, in the middle and over all" inRow>
        {(['bottom', 'top', 'center', 'fullscreen'] as const).map(place => (
          <Button key={place} size="large" type="secondary" title={`At ${place}`} onPress={() => setPosition(place)} />
        ))}
        <Button size="large" type="secondary" title="With a field" onPress={() => setWithInput(true)} />
      </Specimen>
      <Modal visible={!!position} position={position} onClose={() => setPosition(undefined)}>
        <Box padding="spacingX12">
          <Text color="colorTextMain">Whatever a screen wants to show here.</Text>
        </Box>
      </Modal>
      <Modal.WithInput visible={withInput} onClose={() => setWithInput(false)}>
        <Box paddingHorizontal="spacingX8" paddingBottom="spacingX12">
          <Input label="Nickname" placeholder="What shall we call you?" />
        </Box>
      </Modal.WithInput>
    </>
  )
}
