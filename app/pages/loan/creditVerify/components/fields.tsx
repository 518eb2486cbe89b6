import { useVeltoCashPrimaryColor } from 'app/components/brand'
import {
  type BaseInputHandle,
  type BaseInputProps,
  Box,
  px,
  Text,
  type TextProps,
  useDelayedErrorSetter,
} from 'design-kit'
import { useRef } from 'react'
import { TouchableOpacity } from 'react-native'
import { Arrow, ErrorLine } from '../../components/parts'
import { RadioMark } from '../../components/RadioSheet'
import { InfoField } from '../../creditNodes/personalInfo'

export type FieldProps = Omit<BaseInputProps, 'ref'> & { error?: string | false; disabled?: boolean }

/** A text field whose error the screen holds. */
export function Field({ error, ...input }: FieldProps) {
  const inputRef = useRef<BaseInputHandle>(null)
  useDelayedErrorSetter({ inputRef, errorText: error || '', value: input.value })
  return <InfoField ref={inputRef} {...input} />
}

/** A field whose value is chosen elsewhere. */
export const SelectField = ({ value, ...field }: FieldProps) => (
  <Field placeholder="Please select" addonInputAfter={<Arrow name="down" />} value={value ?? ''} {...field} />
)

export const Hint = (props: TextProps) => <Text variant="fontT2" color="colorTextAssist" {...props} />

/** Words in the loan's colour; with `onPress` a link. */
export function Accent({ style, ...props }: TextProps) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  return <Text role={props.onPress && 'link'} {...props} style={[{ color: primaryColor }, style]} />
}

/** A link on a line of its own, which a finger finds although its letters are small. It takes no more room. */
export const TextLink = ({ style, ...props }: TextProps) => (
  <Accent {...props} style={[{ paddingVertical: px(12), marginVertical: -px(12) }, style]} />
)

/** A question with "Yes" and "No" side by side. */
export function YesOrNo(props: {
  question: string
  value?: boolean
  error?: string | false
  onChange: (answer: boolean) => void
}) {
  return (
    <Box role="radiogroup" aria-label={props.question}>
      <Text variant="fontT2" color="colorTextMain">
        {props.question}
      </Text>
      <Box flexDirection="row">
        {[true, false].map(answer => (
          <TouchableOpacity
            key={String(answer)}
            accessibilityRole="radio"
            aria-checked={answer === props.value}
            activeOpacity={0.6}
            style={{ flex: 1, flexDirection: 'row', alignItems: 'center', gap: px(8), height: px(44) }}
            onPress={() => props.onChange(answer)}
          >
            <RadioMark isOn={answer === props.value} />
            <Text variant="fontT3" color="colorTextMain">
              {answer ? 'Yes' : 'No'}
            </Text>
          </TouchableOpacity>
        ))}
      </Box>
      <ErrorLine text={props.error} />
    </Box>
  )
}

/** At the end of a code's field: the wait, then the link that sends a code. */
export const ResendLink = ({
  seconds,
  hasSent,
  onPress,
}: {
  seconds: number
  hasSent: boolean
  onPress: () => void
}) =>
  seconds > 0 ? (
    <Text variant="fontT3" color="colorTextDisabled">{`${seconds}s`}</Text>
  ) : (
    <TextLink variant="fontT3" onPress={onPress}>
      {hasSent ? 'Resend OTP' : 'Send OTP'}
    </TextLink>
  )
