import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { type BaseInputProps, Box, px, Text, TextLink, type TextProps } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { Arrow, ErrorLine } from '../../components/parts'
import { RadioMark } from '../../components/RadioSheet'
import { InfoField } from '../../creditNodes/personalInfo'

export type FieldProps = BaseInputProps & { disabled?: boolean }

/** A text field. */
export const Field = InfoField

/** A field that opens something to choose its value. */
export const SelectField = ({ value, ...field }: FieldProps) => (
  <Field placeholder="Please select" addonInputAfter={<Arrow name="down" />} value={value ?? ''} {...field} />
)

export const Hint = (props: TextProps) => <Text variant="fontT2" color="colorTextAssist" {...props} />

/** Text in the loan's colour; a link if it has `onPress`. */
export function Accent({ style, ...props }: TextProps) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  return <Text role={props.onPress && 'link'} {...props} style={[{ color: primaryColor }, style]} />
}

/** A link in the loan's colour, on a line of its own. */
export function AccentLink({ style, ...props }: TextProps) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  return <TextLink {...props} style={[{ color: primaryColor }, style]} />
}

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

/** For the end of a one-time code's field: the countdown, then the link that sends another code. */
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
    <AccentLink variant="fontT3" onPress={onPress}>
      {hasSent ? 'Resend OTP' : 'Send OTP'}
    </AccentLink>
  )
