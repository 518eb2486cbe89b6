import { useKeyboardHeight } from 'app/utils'
import { Fragment, type ReactNode, useRef, useState } from 'react'
import type { ScrollViewInstance, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { FreeTextBox } from './FreeTextBox'
import { OptionSheet, type OptionSheetProps } from './OptionSheet'
import { type PickerOption, PickerOptionItem } from './PickerOptionItem'

export interface PickerPopupProps<Option extends PickerOption = PickerOption> extends OptionSheetProps {
  options: Option[]
  selectedValue?: Option['value']
  /** A press then only marks an option, and the button confirms it. */
  showConfirmButton?: boolean
  /** The first text in the box of an "input" option. */
  customInputValue?: string
  maxLength?: number
  style?: { optionStyle?: StyleProp<ViewStyle>; optionTextStyle?: StyleProp<TextStyle> }
  renderOption?: (option: Option, isSelected: boolean, onPress: () => void) => ReactNode
  /** A press has marked an option that still waits for the button. */
  onMark?: (option: Option) => void
  onSelect?: (option: Option) => void
  /** Follows `onSelect` when the button has chosen: listen to one of the two. */
  onConfirm?: (option: Option) => void
}

/** A sheet with one choice. An "input" option always needs the button, and is passed on with `data.customInput`. */
export function PickerPopup<Option extends PickerOption>({
  options,
  selectedValue,
  showConfirmButton = false,
  customInputValue = '',
  maxLength = 128,
  style,
  renderOption,
  onMark,
  onSelect,
  onConfirm,
  ...sheet
}: PickerPopupProps<Option>) {
  const list = useRef<ScrollViewInstance>(null)
  const keyboardHeight = useKeyboardHeight()
  // What the user did since the sheet opened. It stays while the sheet slides away.
  const [draft, setDraft] = useState<{ visible: boolean; value?: Option['value']; text?: string }>({ visible: false })
  if (draft.visible !== sheet.visible) setDraft(sheet.visible ? { visible: true } : { ...draft, visible: false })

  const marked = options.find(({ value }) => value === (draft.value ?? selectedValue))
  const text = draft.text ?? customInputValue
  const takesText = marked?.type === 'input'

  function press(option: Option) {
    if (option.disabled) return
    setDraft({ ...draft, value: option.value })
    if (showConfirmButton || option.type === 'input') return onMark?.(option)
    onSelect?.(option)
    sheet.onClose()
  }

  function confirm() {
    if (!marked) return
    const chosen = takesText ? { ...marked, data: { ...marked.data, customInput: text.trim() } } : marked
    onSelect?.(chosen)
    onConfirm?.(chosen)
    sheet.onClose()
  }

  return (
    <OptionSheet
      {...sheet}
      listRef={list}
      isEmpty={options.length === 0}
      onConfirm={showConfirmButton || takesText ? confirm : undefined}
      canConfirm={!!marked && !marked.disabled && (!takesText || text.trim() !== '')}
    >
      {options.map(option => (
        <Fragment key={option.value}>
          {renderOption?.(option, option === marked, () => press(option)) ?? (
            <PickerOptionItem
              option={option}
              isSelected={option === marked}
              height={50}
              style={style?.optionStyle}
              textStyle={style?.optionTextStyle}
              onPress={() => press(option)}
            />
          )}
          {option === marked && takesText && (
            <FreeTextBox
              value={text}
              placeholder={option.label}
              maxLength={maxLength}
              marginBottom={keyboardHeight && Math.max(0.3 * keyboardHeight, 80)}
              onChange={typed => setDraft({ ...draft, text: typed })}
              onLayout={() => option === options.at(-1) && list.current?.scrollToEnd()}
            />
          )}
        </Fragment>
      ))}
    </OptionSheet>
  )
}
