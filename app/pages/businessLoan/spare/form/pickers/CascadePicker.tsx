/*
 * Lets the user walk down a tree of options, one level per step, and reports the path once it
 * ends. A press on the input opens the sheet, each choice either goes one level down or finishes,
 * and only finishing calls `onChange`. The path in progress is kept apart from the finished one,
 * so closing the sheet half-way reports nothing. The parent owns `values`; the finished path is
 * remembered only to show names for those codes.
 */
import { OptionSheet, PickerOptionItem } from 'app/components'
import { Button, IconFont, px, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import type { FormFieldHandle } from '../../../form/fields/FormItemTextInput'
import { SelectInput, type SelectInputProps } from '../../../form/pickers/SelectInput'

export interface CascadeOption {
  code: string
  name: string
  children?: CascadeOption[]
}

interface CascadePickerProps
  extends Pick<SelectInputProps, 'label' | 'placeholder' | 'required' | 'disabled' | 'testID'> {
  ref?: Ref<Pick<FormFieldHandle, 'focus' | 'blur' | 'clear'>>
  /** Only the first level uses its `options`. Deeper levels show the children of the selected option. */
  levels: { name?: string; options?: CascadeOption[] }[]
  values?: string[]
  onChange?: (codes: string[], path: CascadeOption[]) => void
  error?: string
}

const codesOf = (path: CascadeOption[]) => path.map(({ code }) => code)

/** One choice on each of several levels. */
export function BusinessLoanCascadePicker({
  ref,
  levels,
  values,
  onChange,
  placeholder,
  error,
  ...field
}: CascadePickerProps) {
  const { colors } = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  /** The selected options above the visible level. */
  const [above, setAbove] = useState<CascadeOption[]>([])
  const [finished, setFinished] = useState<CascadeOption[]>([])

  // The depth follows from the path: with two options in `above`, the sheet shows the children of
  // the second one as level 2.
  const level = above.length
  const options = (level === 0 ? levels[0]?.options : above[level - 1]?.children) ?? []
  // Names are known only for a path finished here. If `values` differs from it, for example ["A",
  // "C"] against a finished ["A", "B"], the input shows the codes themselves, "A > C".
  const isCurrent = JSON.stringify(codesOf(finished)) === JSON.stringify(values)
  const names = isCurrent ? finished.map(({ name }) => name) : values

  function close() {
    setIsOpen(false)
    setAbove([])
  }

  function finish(path: CascadeOption[]) {
    setFinished(path)
    onChange?.(codesOf(path), path)
    close()
  }

  function choose(option: CascadeOption) {
    // Going deeper needs both children and a further entry in `levels`. With three levels, an
    // option with children at level 1 opens level 2 (1 < 2), but at level 2 it ends the path.
    if (option.children?.length && level < levels.length - 1) setAbove([...above, option])
    else finish([...above, option])
  }

  // Without a dependency list the handle is rebuilt at each render, so `clear` uses the current
  // `onChange`. Clearing reports two empty lists.
  useImperativeHandle(ref, () => ({
    focus: () => setIsOpen(true),
    blur: () => setIsOpen(false),
    clear: () => finish([]),
  }))

  return (
    <>
      <SelectInput
        {...field}
        placeholder={placeholder || `Select your ${levels[0]?.name?.toLowerCase() || 'option'}`}
        value={names?.join(' > ')}
        error={error}
        onPress={() => setIsOpen(true)}
      />
      <OptionSheet
        title={`Select ${levels[level]?.name || 'Option'}`}
        visible={isOpen}
        isEmpty={options.length === 0}
        onClose={close}
        header={
          level > 0 && (
            <Button
              size="small"
              title={`Back to ${levels[level - 1]?.name || 'Option'}`}
              marginLeft="spacingX8"
              marginBottom="spacingX4"
              onPress={() => setAbove(above.slice(0, -1))}
            />
          )
        }
      >
        {options.map(option => (
          <PickerOptionItem
            key={option.code}
            option={{ value: option.code, label: option.name }}
            height={50}
            renderIndicator={() =>
              !!option.children?.length && <IconFont name="down" size={px(18)} color={colors.colorTextNormal} />
            }
            onPress={() => choose(option)}
          />
        ))}
      </OptionSheet>
    </>
  )
}
