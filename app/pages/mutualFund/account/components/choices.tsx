/*
 * Two ways to choose from a list of options: a field that opens a picker, and chips that stay in
 * view. Both compare keys as text through `isSameKey`, and both leave it to the caller to keep
 * what was chosen.
 */
import { FormField, pickRow, QuickCapsule } from 'app/components/savings'
import { useOneAtATime } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { Keyboard } from 'react-native'
import type { Option, OptionKey } from '../service'

/** Keys come as numbers and as texts. */
export const isSameKey = (one: unknown, other: unknown) => String(one) === String(other)

/**
 * Options without a key are skipped, or a search for undefined would match them as the text
 * "undefined".
 */
export const optionOf = (options: Option[] | undefined, key: unknown) =>
  options?.find(option => option.key !== undefined && isSameKey(option.key, key))

interface ChoiceProps {
  label: string
  options?: Option[]
}

/** A field that opens the host's picker. */
export function PickedOption(props: ChoiceProps & { shown?: string; onPick: (option: Option) => void }) {
  const { label, options = [], shown = '', onPick } = props
  const { run } = useOneAtATime()
  async function pick() {
    Keyboard.dismiss()
    // The picker's rows carry keys as text, so key 3 leaves as "3".
    const rows = options.map(({ key, value = '' }) => ({ stateCode: String(key), stateName: value }))
    const row = await run(() => pickRow(label, rows))
    // Finds the option again, so that `onPick` gets the key in its first type, 3 and not "3".
    // Without a row nothing is picked.
    const option = row && optionOf(options, row.stateCode)
    if (option) onPick(option)
  }
  return <FormField label={label} placeholder="Please select" value={shown} onPress={pick} />
}

/** A few options side by side. */
export const OptionChips = ({
  label,
  options = [],
  chosen,
  onPress,
}: ChoiceProps & { chosen: unknown[]; onPress: (key: OptionKey) => void }) => (
  <Box gap="spacingX5">
    <Text variant="fontT2" color="colorTextMain">
      {label}
    </Text>
    <Flex flexWrap="wrap" gap="spacingX5">
      {options.map(({ key = '', value = '' }, index) => (
        <QuickCapsule
          key={key}
          item={value}
          index={index}
          checked={chosen.some(other => isSameKey(other, key))}
          itemEvent={() => onPress(key)}
        />
      ))}
    </Flex>
  </Box>
)
