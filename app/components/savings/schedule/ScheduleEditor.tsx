/*
 * Lets the member pick a saving frequency and, unless it is daily, a day. The component is
 * controlled: it reads the schedule from `value` and hands each change to `onChange` as a whole
 * new object. A tap on a frequency replaces just that field, while a tap on the day field opens a
 * picker of the host and stores the answer under the weekday or the day of the month.
 */
import { savingFrequencyType } from 'app/constants'
import { getDayWithCode, useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native'
import { FormField } from '../FormField'
import {
  dayOfMonthText,
  missingDayError,
  SaveFrequency,
  type Schedule,
  showDayOfMonthDialog,
  showDayOfWeekDialog,
} from './schedule'

interface ScheduleEditorProps {
  value: Schedule
  onChange: (schedule: Schedule) => void
  label?: string
  /** The chosen frequency is filled with the primary colour, or outlined with a tick in its corner. */
  look?: 'filled' | 'ticked'
  /** Marks a day that is missing: true once the member has tried to go on. */
  showsError?: boolean
}

/** Chooses how often a plan saves, and on which day. The screen keeps the schedule, and shows dates and trials itself. */
export function ScheduleEditor(props: ScheduleEditorProps) {
  const { value, onChange, label = 'Saving Frequency', look = 'filled', showsError } = props
  const { run } = useOneAtATime()
  // False means monthly below, since a daily plan shows no day field and so cannot reach
  // `pickDay`.
  const isWeekly = value.frequency === SaveFrequency.Weekly

  const pickDay = async () => {
    Keyboard.dismiss()
    // Only the monthly picker opens at the present choice; with day 0 it starts at the 1st.
    const day = await run(() => (isWeekly ? showDayOfWeekDialog() : showDayOfMonthDialog(value.dayOfMonth)))
    // Leaving a picker gives 0, which must not overwrite the day. The other day is kept: choosing
    // 3 for a weekly plan with `dayOfMonth` 5 gives weekday 3 and still 5, so a switch to monthly
    // shows the 5th again.
    if (day) onChange(isWeekly ? { ...value, weekday: day } : { ...value, dayOfMonth: day })
  }

  // Changing the frequency clears neither day; `scheduleFields` later takes just the one that
  // belongs to the chosen frequency.
  return (
    <Box gap="spacingX8">
      <Box gap="spacingX5">
        <Text variant="fontT2" color="colorTextMain">
          {label}
        </Text>
        <Flex accessibilityRole="radiogroup" gap="spacingX5">
          {savingFrequencyType.map(({ key, value: title }) => (
            <Choice
              key={key}
              title={title}
              isTicked={look === 'ticked'}
              isChosen={key === value.frequency}
              onPress={() => onChange({ ...value, frequency: key })}
            />
          ))}
        </Flex>
      </Box>
      {value.frequency !== SaveFrequency.Daily && (
        <FormField
          label={isWeekly ? 'Day of the Week' : 'Day of the Month'}
          placeholder="Please select"
          value={isWeekly ? (getDayWithCode(value.weekday) ?? '') : dayOfMonthText(value)}
          error={showsError ? missingDayError(value) : undefined}
          onPress={pickDay}
        />
      )}
    </Box>
  )
}

interface ChoiceProps {
  title: string
  isTicked: boolean
  isChosen: boolean
  onPress: () => void
}

/**
 * One radio button of the group. It keeps no state, so a tap shows only once the parent passes a
 * new `isChosen`.
 */
function Choice({ title, isTicked, isChosen, onPress }: ChoiceProps) {
  const { colors } = useTheme()
  // The ticked look has a border in both states, so choosing it changes the colour and does not
  // shift the layout.
  const box = isTicked
    ? { borderWidth: 1, borderColor: isChosen ? colors.colorPrimary : colors.colorSeparateLineDark }
    : { backgroundColor: isChosen ? colors.colorPrimary : colors.colorBackgroundGray }
  // White ink is readable only on the filled box; the ticked one has no fill, so its title takes
  // the primary colour.
  const chosenInk = isTicked ? 'colorPrimary' : 'colorTextWhite'
  return (
    <TouchableOpacity accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={[styles.choice, box]}>
      <Text variant="fontT3_M" color={isChosen ? chosenInk : 'colorTextMain'}>
        {title}
      </Text>
      {isTicked && isChosen && (
        <Box backgroundColor="colorPrimary" style={styles.tick}>
          <IconFont name="confirm" size={px(10)} color={colors.colorTextWhite} />
        </Box>
      )}
    </TouchableOpacity>
  )
}

/**
 * `overflow: 'hidden'` trims the tick to the rounded corner of the box, and its absolute position
 * keeps the title centred.
 */
const styles = StyleSheet.create({
  choice: {
    flex: 1,
    height: px(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(8),
    overflow: 'hidden',
  },
  tick: { position: 'absolute', right: 0, bottom: 0, padding: px(2), borderTopLeftRadius: px(8) },
})
