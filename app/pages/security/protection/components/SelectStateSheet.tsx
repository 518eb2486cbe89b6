/*
 * Lets the member choose states in a sheet, grouped by letter, up to a maximum. The sheet works on
 * a draft: presses change only the state inside `Choice`, and the page learns of it when "Confirm"
 * is pressed. Closing in another way drops the draft, because `Choice` is mounted anew when
 * `visible` or the page's selection changes.
 */
import { mediumFont } from 'app/utils'
import { Box, Button, deviceHeight, Flex, Modal, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { StateOption } from '../../model'
import { getStateKey, groupStates, includesState, MAX_STATES, withoutState } from '../states'

type SelectStateSheetProps = {
  visible: boolean
  states: StateOption[]
  selected: StateOption[]
  onClose: () => void
  onConfirm: (selection: StateOption[]) => void
}

export function SelectStateSheet(props: SelectStateSheetProps) {
  const { visible, selected, onClose } = props
  const { bottom } = useSafeAreaInsets()
  return (
    <Modal
      visible={visible}
      onClose={onClose}
      bodyContainerStyle={[styles.sheet, { paddingBottom: bottom }]}
      headerStyle={{ minHeight: px(48) }}
      headerContent={
        <Text accessibilityRole="header" color="colorTextMain" style={mediumFont(px(18))}>
          Select State
        </Text>
      }
    >
      {/* The key resets the selection to the page's each time the sheet opens. */}
      <Choice key={[visible, ...selected.map(getStateKey)].join()} {...props} />
    </Modal>
  )
}

function Choice({ states, selected, onClose, onConfirm }: SelectStateSheetProps) {
  // Read on mount only, so later changes of `selected` arrive through the new key. A longer list
  // is cut to its first MAX_STATES entries, which keeps the draft within the limit from the start.
  const [selection, setSelection] = useState(selected.slice(0, MAX_STATES))
  /** Counts the refused presses while the message shows. Each of them restarts its time. */
  const [refusals, setRefusals] = useState(0)
  // A new count runs the cleanup, which stops the old timer, and then starts another 2 seconds.
  // With refused presses at 0 s and 1.5 s the message goes at 3.5 s. A boolean would stay true on
  // the second press and the message would go at 2 s.
  useEffect(() => {
    if (!refusals) return
    const timer = setTimeout(setRefusals, 2000, 0)
    return () => clearTimeout(timer)
  }, [refusals])

  // Removal is tested first, so a chosen state can be taken out even when the draft is full. Only
  // a further state is refused, and the draft then stays as it is.
  const toggle = (state: StateOption) => {
    if (includesState(selection, state)) setSelection(withoutState(selection, state))
    else if (selection.length < MAX_STATES) setSelection([...selection, state])
    else setRefusals(refusals + 1)
  }
  // An empty draft, as after "Reset", is confirmed like any other.
  const confirm = () => {
    onConfirm(selection)
    onClose()
  }

  return (
    <Box flex={1}>
      <ScrollView contentContainerStyle={{ paddingHorizontal: px(16) }}>
        {groupStates(states).map(group => (
          <Box key={group.letter} gap="spacingX4" marginBottom="spacingX8">
            <Text variant="fontT3_M" color="colorTextNormal">
              {group.letter}
            </Text>
            <Flex flexWrap="wrap" gap="spacingX4">
              {group.states.map(state => (
                <Chip
                  key={getStateKey(state)}
                  name={state.stateName}
                  isChosen={includesState(selection, state)}
                  onPress={() => toggle(state)}
                />
              ))}
            </Flex>
          </Box>
        ))}
      </ScrollView>
      <Flex gap="spacingX6" paddingHorizontal="spacingX8" paddingVertical="spacingX6">
        <Button flex={1} type="secondary" title="Reset" onPress={() => setSelection([])} />
        <Button flex={1} title="Confirm" onPress={confirm} />
      </Flex>
      {refusals > 0 && (
        <Box
          accessibilityRole="alert"
          backgroundColor="colorMask"
          borderRadius="borderRadiusX6"
          padding="spacingX6"
          style={styles.message}
        >
          <Text variant="fontT3" color="iconWhite">
            You can select up to 6 states
          </Text>
        </Box>
      )}
    </Box>
  )
}

/**
 * The border is 1 wide in both looks and merely transparent when not chosen, so a chip keeps its
 * size when it is pressed.
 */
const Chip = ({ name, isChosen, onPress }: { name?: string; isChosen: boolean; onPress: () => void }) => (
  <Pressable accessibilityRole="checkbox" aria-checked={isChosen} onPress={onPress}>
    <Box
      backgroundColor={isChosen ? 'colorPrimarySecondary' : 'colorBackgroundGray'}
      borderColor={isChosen ? 'colorPrimary' : 'transparent'}
      style={styles.chip}
    >
      <Text variant={isChosen ? 'fontT2_M' : 'fontT2'} color={isChosen ? 'colorPrimary' : 'colorTextMain'}>
        {name}
      </Text>
    </Box>
  </Pressable>
)

/**
 * The message lies over the chips, and `pointerEvents: 'none'` lets presses through to those below
 * it.
 */
const styles = StyleSheet.create({
  sheet: { height: deviceHeight * 0.88, maxHeight: deviceHeight * 0.88 },
  chip: {
    minWidth: px(103),
    height: px(36),
    paddingHorizontal: px(8),
    borderRadius: px(8),
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: { position: 'absolute', top: '40%', alignSelf: 'center', pointerEvents: 'none' },
})
