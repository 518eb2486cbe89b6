/*
 * Draws one row of a form and passes the user's input to its item, which holds the text, the value
 * and the error. An input item becomes a text field, while date and select items open a picker
 * through `pick`. As items are mutated in place, React sees no change: each edit must end in
 * `refreshSuper`, which `focus` calls too. A change therefore goes to the item first and to the
 * page afterwards.
 */
import RNBridge from 'app/bridge'
import { useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, ONE_PIXEL, px, Text, TextField, useTheme } from 'design-kit'
import { useState } from 'react'
import { Keyboard, Pressable, StyleSheet } from 'react-native'
import { pickText } from '../form'
import { PIMotorEditDateItem, PIMotorEditInputItem, type PIMotorEditItem, PIMotorEditSelectItem } from './items'

/**
 * A dismissed or failed picker yields undefined and leaves the row as it was, its error included.
 */
async function pickDate(item: PIMotorEditDateItem) {
  const now = Date.now()
  // A missing value or a text that is no number becomes NaN, and the picker then starts at the
  // present. The range ends now, so later days are not offered.
  const picker = { selectDate: Number(item.value) || now, startDate: 0, endDate: now, title: item.hold }
  const time = await RNBridge.showDatePickerByMode(picker).catch(() => undefined)
  if (time === undefined) return
  item.onClearError()
  // A time of 0 or less clears the error but keeps the old date.
  if (time > 0) item.onResetDateStamp(time)
}

async function pickFromList(item: PIMotorEditSelectItem) {
  // Only an explicit false blocks the picker; without `depend` the result is undefined and it
  // opens.
  if (item.settings.depend?.(item) === false) return
  const text = await pickText(item.hold, item.source, item.index)
  if (text === undefined) return
  item.onClearError()
  // The picker returns a text, so its position is looked up; with equal texts the first one wins.
  const index = item.source.indexOf(text)
  // Choosing the current entry again changes nothing, so rows that depend on this one keep their
  // values.
  if (index >= 0 && index !== item.index) item.onResetSelectIndex(index)
}

/**
 * The keyboard is closed first, in case a text field still has it open. An item's own `select`
 * takes the place of the host's picker, and an input item falls through without effect.
 */
async function pick(item: PIMotorEditItem) {
  Keyboard.dismiss()
  if (item instanceof PIMotorEditDateItem) return item.settings.select ? item.settings.select() : pickDate(item)
  if (item instanceof PIMotorEditSelectItem) return item.settings.select ? item.settings.select() : pickFromList(item)
}

interface Props {
  item: PIMotorEditItem
  isLastRow: boolean
  /** Called when the item has changed, so that the page can re-render. */
  refreshSuper: () => void
  focusCb?: (item: PIMotorEditItem | undefined, isFocused: boolean) => void
}

/** One item of a form, as a labelled row. */
export function PIViewEdit({ item, isLastRow, refreshSuper, focusCb }: Props) {
  // The item is mutated, so a memoised row would not update.
  'use no memo'
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  const [isFocused, setIsFocused] = useState(false)
  // A disabled row shows a blank prompt, so an empty one does not ask for input.
  const { isDisable, text = '' } = item
  const prompt = isDisable ? ' ' : item.hold
  const ink = isDisable ? colors.colorTextNormal : text ? colors.colorTextMain : colors.colorTextDisable
  const line = isLastRow ? 'transparent' : colors.colorSeparateLine

  // The page learns which item has the focus, or gets undefined when it is lost.
  function focus(hasFocus: boolean) {
    setIsFocused(hasFocus)
    focusCb?.(hasFocus ? item : undefined, hasFocus)
    refreshSuper()
  }

  function input(field: PIMotorEditInputItem) {
    // `isAmountStyle` is for this row alone and is taken out, so that the rest can be spread onto
    // the text field.
    const { isAmountStyle, ...option } = field.option
    const type = (typed: string) => {
      field.onClearError()
      field.onResetInputText(typed)
      refreshSuper()
    }
    // The item finishes the text before the redraw that `focus` causes, so an amount appears
    // written out at once: 2000000.5 becomes 2,000,000.50.
    const leave = () => {
      field.onEndEditing()
      focus(false)
    }
    return (
      <Flex flex={1}>
        {isAmountStyle && !!text && <Text style={[styles.text, { color: ink }]}>₦</Text>}
        <TextField
          {...option}
          accessibilityLabel={field.title}
          value={text}
          editable={!isDisable}
          placeholder={prompt}
          placeholderTextColor={colors.colorTextDisable}
          multiline={!isDisable && !isAmountStyle}
          submitBehavior="blurAndSubmit"
          returnKeyType="done"
          onChangeText={type}
          onFocus={() => isDisable || focus(true)}
          onBlur={leave}
          style={[styles.text, styles.input, { color: ink }]}
        />
        {isFocused && !!text && (
          <IconFont
            name="CloseFill"
            size={px(18)}
            color={colors.colorTextDisable}
            accessibilityLabel="Clear"
            onPress={() => type('')}
          />
        )}
      </Flex>
    )
  }

  const choose = () =>
    run(async () => {
      // The row is highlighted while its picker is open. The second call redraws the page once the
      // item holds the new choice.
      focus(true)
      await pick(item)
      focus(false)
    })

  // The item keeps its row's position and height.
  return (
    <Box onLayout={({ nativeEvent: { layout } }) => item.onResetLayout(layout.y, layout.height)}>
      <Flex gap="spacingX4" style={[styles.row, { borderColor: isFocused ? colors.colorTextMain : line }]}>
        <Text width={px(92)} variant="fontT3" color={isDisable ? 'colorTextNormal' : 'colorTextMain'}>
          {item.title}
        </Text>
        {item instanceof PIMotorEditInputItem ? (
          input(item)
        ) : (
          <Pressable
            accessibilityRole="button"
            aria-label={item.title}
            disabled={isDisable}
            onPress={choose}
            style={styles.choice}
          >
            <Text flex={1} style={[styles.text, { color: ink }]}>
              {text || prompt}
            </Text>
            {!isDisable && <IconFont name="down" size={px(18)} color={colors.colorTextAssist} />}
          </Pressable>
        )}
      </Flex>
      {!!item.error && (
        <Text variant="fontT2" color="colorError" marginVertical="spacingX2">
          {item.error}
        </Text>
      )}
    </Box>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: px(48), borderBottomWidth: ONE_PIXEL },
  text: { fontSize: px(14) },
  input: { flex: 1, minWidth: 0, paddingVertical: px(8), paddingHorizontal: 0, outlineWidth: 0 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
})
