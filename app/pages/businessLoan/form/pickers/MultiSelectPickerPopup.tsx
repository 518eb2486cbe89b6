/*
 * Lets the merchant tick several options in a sheet, and add their own words where an option asks
 * for them. Changes go into a draft laid over the parent's values; the parent hears of them only
 * on confirmation. Ticks and typed text therefore vanish when the sheet is closed and opened
 * again. The chosen options, their order and the place of the text box are all derived from the
 * draft on each render.
 */
import { FreeTextBox, OptionSheet, type OptionSheetProps, type PickerOption, PickerOptionItem } from 'app/components'
import { useKeyboardHeight, usePause } from 'app/utils'
import { palette, px } from 'design-kit'
import { Fragment, type ReactNode, useRef, useState } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'

type Value = PickerOption['value']

export interface MultiSelectPickerPopupProps extends OptionSheetProps {
  options: PickerOption[]
  selectedValues?: Value[]
  /** Options that ask for the user's own words. They share one text. */
  inputOptionCodes?: Value[]
  customInputValue?: string
  /** Called before `onConfirm`. Closing the sheet does not change the text. */
  onCustomInputChange?: (text: string) => void
  customInputPlaceholder?: string
  maxLength?: number
  renderOption?: (option: PickerOption, isSelected: boolean, onToggle: () => void) => ReactNode
  /** In the order of `options`; may be empty. The parent closes the sheet. */
  onConfirm: (selected: PickerOption[]) => void
}

const SCROLLS_AFTER = 200

export function MultiSelectPickerPopup({
  options,
  selectedValues,
  inputOptionCodes,
  customInputValue = '',
  onCustomInputChange,
  customInputPlaceholder = 'Please specify',
  maxLength = 128,
  maxHeight = 400,
  renderOption,
  onConfirm,
  ...sheet
}: MultiSelectPickerPopupProps) {
  const list = useRef<ScrollViewInstance>(null)
  const pause = usePause()
  const hasKeyboard = useKeyboardHeight() > 0
  // The changes since the sheet was opened. Kept during the closing animation.
  const [draft, setDraft] = useState<{ visible: boolean; values?: Value[]; text?: string }>({ visible: false })
  // Setting state during the render makes React render again before showing anything, so a
  // reopened sheet does not flash the old draft. Opening drops the draft; closing changes only its
  // flag, so the ticks do not jump back during the animation.
  if (draft.visible !== sheet.visible) setDraft(sheet.visible ? { visible: true } : { ...draft, visible: false })

  // An undefined draft field means "not touched yet" and shows the parent's value. With
  // `selectedValues` of ['a'], ticking b stores the whole list ['a', 'b'], which from then on
  // hides later changes of the prop until the sheet is reopened. Unticking everything stores [],
  // which counts as touched.
  const values = draft.values ?? selectedValues ?? []
  const text = draft.text ?? customInputValue
  const takesText = ({ value }: PickerOption) => !!inputOptionCodes?.includes(value)
  // Holds the very objects of `options`, which lets the rendering below compare options by
  // identity.
  const selected = options.filter(({ value }) => values.includes(value))
  // The first chosen option that takes text. The box appears under this one alone, even if several
  // such options are ticked.
  const written = selected.find(takesText)

  // The check for disabled options is here so that it also covers options drawn by `renderOption`.
  // A disabled option that was already selected stays selected and is confirmed with the rest.
  function toggle({ value, disabled }: PickerOption) {
    if (disabled) return
    setDraft({
      ...draft,
      values: values.includes(value) ? values.filter(other => other !== value) : [...values, value],
    })
  }

  // Without a chosen text option the text becomes empty, so unticking that option also clears the
  // parent's text. The parent is told only of a real difference: for a stored "Rent", typing "
  // Rent " is trimmed and reports nothing. Each chosen option that takes text is copied with the
  // words in `data.customInput`; the objects in `options` stay unchanged.
  function confirm() {
    const customInput = written ? text.trim() : ''
    if (customInput !== customInputValue) onCustomInputChange?.(customInput)
    onConfirm(
      selected.map(option => (takesText(option) ? { ...option, data: { ...option.data, customInput } } : option)),
    )
  }

  return (
    <OptionSheet {...sheet} maxHeight={maxHeight} listRef={list} isEmpty={options.length === 0} onConfirm={confirm}>
      {options.map(option => (
        <Fragment key={option.value}>
          {renderOption?.(option, selected.includes(option), () => toggle(option)) ?? (
            <PickerOptionItem
              option={{ ...option, icon: option.logo }}
              isSelected={selected.includes(option)}
              selectionStyle="checkbox"
              height={50}
              renderLogo={option.logo ? undefined : () => <LogoFrame hasDots={takesText(option)} />}
              onPress={() => toggle(option)}
            />
          )}
          {option === written && (
            <FreeTextBox
              value={text}
              placeholder={customInputPlaceholder}
              maxLength={maxLength}
              marginBottom={hasKeyboard ? 60 : 20}
              onChange={typed => setDraft({ ...draft, text: typed })}
              onLayout={() => void pause(SCROLLS_AFTER).then(() => list.current?.scrollToEnd())}
            />
          )}
        </Fragment>
      ))}
      {written && <View style={styles.keyboardRoom} />}
    </OptionSheet>
  )
}

/** Replaces a missing logo, so that the labels are aligned. */
const LogoFrame = ({ hasDots }: { hasDots: boolean }) => (
  <View style={styles.frame}>{hasDots && [1, 2, 3].map(dot => <View key={dot} style={styles.dot} />)}</View>
)

const styles = StyleSheet.create({
  keyboardRoom: { height: px(100) },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(2),
    width: px(24),
    height: px(24),
    borderRadius: px(12),
    borderWidth: 1,
    borderColor: '#F2F2F2',
    backgroundColor: '#FFFFFF',
  },
  dot: { width: px(2), height: px(2), borderRadius: px(1), backgroundColor: palette.navy },
})
