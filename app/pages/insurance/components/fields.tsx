/*
 * Renders the inputs that insurance forms share. A form hands its `typed` to a component, which
 * calls it with a fixed name and gets back that entry's spot, value, error and change handler.
 * Text inputs go through `Field`, which puts the spot on an outer box and the rest on a memoised
 * `FormField`. Gender takes another path: its chooser works with numbers, and `GenderField`
 * converts between these and the form's text.
 */
import { FormField } from 'app/components/savings'
import { acceptLocalDigits } from 'app/utils'
import {
  type BaseInputProps,
  Box,
  ErrorText,
  Flex,
  IconFont,
  palette,
  px,
  Text,
  useLatest,
  useTheme,
  withoutBlanks,
} from 'design-kit'
import { memo, type Ref, useState } from 'react'
import { Pressable, type StyleProp, type TextStyle, type ViewInstance, type ViewStyle } from 'react-native'
import type { Form } from '../form'

/**
 * The spread comes last, so a caller can replace these defaults. The main text colour is set only
 * for a field with `onPress`.
 */
const SteadyField = memo(function SteadyField(props: BaseInputProps) {
  const { colors } = useTheme()
  return (
    <FormField
      labelPosition="top"
      accessibilityLabel={String(props.label)}
      editableTextColor={props.onPress && colors.colorTextMain}
      {...props}
    />
  )
})

/** `spot` tells the form where the field is. */
type FieldProps = BaseInputProps & { spot?: Ref<ViewInstance> }

/** A form creates new handlers for each key. This keeps them stable, so that only the changed field re-renders. */
export function Field({ spot, onChangeText, onPress, ...props }: FieldProps) {
  // The wrappers look the handler up when they are called, so a key press reaches the one from the
  // latest render. Each is passed on only if the caller gave a handler, because `SteadyField`
  // chooses its text colour by whether `onPress` exists.
  const latest = useLatest({ onChangeText, onPress })
  const type = (text: string) => latest.current.onChangeText?.(text)
  const press: typeof onPress = (...args) => latest.current.onPress?.(...args)
  return (
    <Box ref={spot} marginTop="spacingX4">
      <SteadyField {...props} onChangeText={onChangeText && type} onPress={onPress && press} />
    </Box>
  )
}

/** An accented letter is a letter and its accents. */
const acceptName = (text: string) => (/^([\w\s-]|[\u0300-\u036f])*$/.test(text.normalize('NFD')) ? text : undefined)

/**
 * `typed` takes the name as its argument, so a form may hold more names than the component asks
 * for, but not fewer.
 */
type Typed<Name extends string> = { typed: Form<Name>['typed']; editable?: boolean }

/**
 * `acceptName` splits off accents before it tests the whole text: "José" becomes "Jose" plus
 * U+0301 and passes, while "Ann!" gives undefined. An empty name passes too, so a required name
 * needs its own check.
 */
export const NameFields = ({ typed, editable }: Typed<'firstName' | 'lastName'>) => (
  <>
    <Field
      label="First Name"
      placeholder="Please enter first name"
      accept={acceptName}
      maxLength={20}
      editable={editable}
      {...typed('firstName')}
    />
    <Field
      label="Last Name"
      placeholder="Please enter last name"
      accept={acceptName}
      maxLength={20}
      editable={editable}
      {...typed('lastName')}
    />
  </>
)

/**
 * `field` is spread after `typed`, so a screen can override anything here, even the form's value
 * or error.
 */
export const PhoneField = ({ typed, ...field }: Typed<'mobileNo'> & BaseInputProps) => (
  <Field
    label="Phone"
    placeholder="Please enter phone number"
    keyboardType="numeric"
    accept={acceptLocalDigits}
    {...typed('mobileNo')}
    {...field}
  />
)

/**
 * `isOptional` changes only the placeholder. Whether an empty email is refused depends on the
 * errors that the screen gives to the form's `passes`.
 */
export const EmailField = ({ typed, isOptional }: Typed<'email'> & { isOptional?: boolean }) => (
  <Field
    label="Email"
    placeholder={isOptional ? 'Optional' : 'Please enter email'}
    keyboardType="email-address"
    autoCapitalize="none"
    accept={withoutBlanks(50)}
    {...typed('email')}
  />
)

export const AddressField = ({ typed }: Typed<'address'>) => (
  <Field label="Address" placeholder="Please enter address" {...typed('address')} />
)

export const NO_GENDER = 'Please select gender-1'

interface GenderVProps {
  /** The initial choice: 1 male, 0 female, less than 0 none. */
  checkIndex: number
  /**
   * Left out, it counts as false and the options can't be pressed.
   */
  enable?: boolean
  itemCallback?: (gender: number) => void
  error?: string
  frameStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
}

export function GenderV({ checkIndex, enable, itemCallback, error, frameStyle, titleStyle, valueStyle }: GenderVProps) {
  const { colors } = useTheme()
  // `checkIndex` is read on the first render only. After that the choice lives here, and a new
  // `checkIndex` does not move it.
  const [chosen, setChosen] = useState(checkIndex)

  // A disabled chooser still shows its choice: the filled icon stays, but in silver instead of
  // blue.
  const option = (name: string, gender: number) => (
    <Pressable
      accessibilityRole="radio"
      aria-checked={gender === chosen}
      disabled={!enable}
      hitSlop={12}
      onPress={() => {
        // Runs on each press, even if this option is already chosen.
        itemCallback?.(gender)
        setChosen(gender)
      }}
    >
      <Flex gap="spacingX3">
        <Text variant="fontT3" color="colorTextMain" style={valueStyle}>
          {name}
        </Text>
        <IconFont
          name={gender === chosen ? 'singleSelectedFilled' : 'circle'}
          size={px(18)}
          color={gender === chosen && enable ? '#0084FF' : palette.silver}
        />
      </Flex>
    </Pressable>
  )

  return (
    <Box style={frameStyle}>
      <Flex
        gap="spacingX12"
        height={px(52)}
        style={{ borderBottomWidth: 1, borderColor: error ? colors.colorError : colors.colorSeparateLine }}
      >
        <Text flex={1} variant="fontT3" color="colorTextMain" style={titleStyle}>
          Gender
        </Text>
        {option('Male', 1)}
        {option('Female', 0)}
      </Flex>
      {!!error && <ErrorText marginTop="spacingX2">{error}</ErrorText>}
    </Box>
  )
}

/** The chooser as a line of a form, which holds the gender as a text. */
export const GenderField = ({ typed, editable = true }: Typed<'gender'>) => {
  // An empty value has to be caught before `Number`, since `Number('')` is 0 and would select
  // Female. So '' becomes -1 and selects nothing, while the text '0' is truthy and becomes 0.
  const { spot, value, error, onChangeText } = typed('gender')
  return (
    <Box ref={spot}>
      <GenderV
        checkIndex={value ? Number(value) : -1}
        enable={editable}
        error={error}
        itemCallback={gender => onChangeText(String(gender))}
      />
    </Box>
  )
}
