import { PickerPopup } from 'app/components'
import { useOneAtATime, usePause } from 'app/utils'
import { type BaseInputHandle, Box } from 'design-kit'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native'
import type { FormFieldHandle } from '../fields/FormItemTextInput'
import { type FieldErrorProps, useFieldError } from '../fields/useFieldError'
import { SelectInput, type SelectInputProps } from './SelectInput'

export interface FormItemOption {
  code: string
  name: string
  /** The key, if that is not `code`. */
  value?: string | number
  label?: string
  disabled?: boolean
  /** The caller's own data. */
  data?: unknown
}

export interface FormItemPickerHandle extends FormFieldHandle {
  /** Returns the option that is marked in the open sheet, but not confirmed yet. */
  getSelectedOption: () => FormItemOption | null
}

export interface FormItemPickerProps
  extends FieldErrorProps,
    Pick<SelectInputProps, 'label' | 'placeholder' | 'required' | 'disabled' | 'testID'> {
  ref?: Ref<FormItemPickerHandle>
  options: FormItemOption[]
  /** The key of the selected option, compared as text. */
  value?: string | number | null
  /** The selected option's name by default. */
  displayValue?: string | null
  onChange?: (option: FormItemOption) => void
  title?: string
  showConfirmButtons?: boolean
  /** After a press, the sheet opens as soon as this is false. */
  loading?: boolean
  /** Awaited before the sheet opens: load the options here. */
  onFocus?: () => unknown
  dismissKeyboardOnOpen?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

const KEYBOARD_LEAVES = 300

/** A form field with one choice. */
export function BusinessLoanFormItemPicker({ ref, ...props }: FormItemPickerProps) {
  const { label, loading, onChange, onFocus, dismissKeyboardOnOpen, testID } = props
  const pause = usePause()
  const { run } = useOneAtATime()
  const [sheet, setSheet] = useState<'closed' | 'waiting' | 'open'>('closed')
  if (sheet === 'waiting' && !loading) setSheet('open')
  const [pending, setPending] = useState<FormItemOption | null>(null)

  const key = String(props.value ?? '')
  const rows = props.options.map(option => ({
    value: String(option.value ?? option.code),
    label: option.name || option.label || '',
    disabled: option.disabled,
    option,
  }))
  const text = props.displayValue ?? rows.find(({ value }) => value === key)?.label ?? ''
  const field = useRef<BaseInputHandle>(null)
  const { error, noteEdit } = useFieldError(props, text)

  /** The parent reports a failed load. The sheet opens with the options that it has. */
  const prepare = () => Promise.resolve(onFocus?.()).catch(() => {})

  const press = () =>
    run(async () => {
      if (dismissKeyboardOnOpen) Keyboard.dismiss()
      if (onFocus) await prepare()
      if (dismissKeyboardOnOpen) await pause(KEYBOARD_LEAVES)
      setSheet('waiting')
    })

  function choose(option: FormItemOption) {
    noteEdit()
    setPending(null)
    onChange?.(option)
  }

  function close() {
    setSheet('closed')
    setPending(null)
  }

  useImperativeHandle(ref, () => ({
    focus() {
      void prepare()
      if (!dismissKeyboardOnOpen) return setSheet('open')
      Keyboard.dismiss()
      void pause(KEYBOARD_LEAVES).then(() => setSheet('open'))
    },
    blur: close,
    clear: () => choose({ code: '', name: '' }),
    setErrors: errors => field.current?.setErrors(errors),
    clearErrors: () => field.current?.setErrors([]),
    getSelectedOption: () => pending,
  }))

  return (
    <Box marginBottom="spacingX6" style={props.containerStyle}>
      <SelectInput
        label={label}
        placeholder={props.placeholder}
        value={text}
        required={props.required}
        disabled={props.disabled}
        error={error}
        inputRef={field}
        marginBottom="spacingNull"
        onPress={press}
        testID={testID}
      />
      <PickerPopup
        title={props.title ?? label}
        visible={sheet === 'open'}
        options={rows}
        selectedValue={key}
        loading={loading}
        showConfirmButton={props.showConfirmButtons}
        onMark={({ option }) => setPending(option)}
        onSelect={({ option }) => choose(option)}
        onClose={close}
        testID={testID && `${testID}-popup`}
      />
    </Box>
  )
}
