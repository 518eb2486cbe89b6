/*
 * Lets a member set a number by stepping, by typing or by tapping a quick choice. `StepRow` holds
 * the two buttons and `NumberField` the text; `AllowEdit` and `ReadOnly` combine them, the first
 * with a copy of the value of its own, the second controlled by its parent. Typed text passes
 * through `readTyped`, which refuses what is not a short whole number, but neither typing nor
 * stepping is held to the limits.
 */
import { QuickCapsule } from 'app/components/savings'
import { accAdd, accMul, accSub, thousandNumberFilter } from 'app/utils'
import { Box, Flex, IconFont, plainAmount, px, Text, TextField, useTheme } from 'design-kit'
import { type ReactNode, type Ref, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type TextInputInstance, type TextStyle, TouchableOpacity } from 'react-native'
import { formatAmount, limitError } from '../plan'

type Field = TextInputInstance

/**
 * Numbers in strings are not converted: "20", NaN and Infinity all give the fallback.
 */
export const toSafeNumber = (value: unknown, fallback: number) =>
  typeof value === 'number' && Number.isFinite(value) ? value : fallback

/** Much higher than every limit, but short enough for the row. */
const MAX_DIGITS = 7

/** 0 for an empty field; undefined for a text that is refused. */
function readTyped(text: string) {
  // The second argument asks for no decimals. An empty text becomes `Number('')`, which is 0, so
  // that the field can be cleared. A text of eight digits is refused, and the field keeps its
  // former value.
  const typed = plainAmount(text, 0)
  return typed !== undefined && typed.length <= MAX_DIGITS ? Number(typed) : undefined
}

interface NumberFieldProps {
  ref: Ref<Field>
  text: string
  before: string
  after: string
  style?: StyleProp<TextStyle>
  onChangeText?: (text: string) => void
}

/** A field that is as wide as its digits, so that the unit is right beside them. */
function NumberField({ ref, text, before, after, style, onChangeText }: NumberFieldProps) {
  const { colors } = useTheme()
  const font: TextStyle = StyleSheet.flatten([styles.number, { color: colors.colorTextMain }, style]) ?? {}
  // At a font size of 24, "100" gets 3 × 24 × 0.62 = 44.64 plus a small margin. An empty text
  // counts as one digit, so that the field can still be seen and tapped.
  const width = Math.max(text.length, 1) * (font.fontSize ?? 0) * 0.62 + px(4)
  return (
    <>
      {!!before && <Text style={font}>{before}</Text>}
      <TextField
        ref={ref}
        accessibilityLabel={before ? 'Amount' : 'Percentage'}
        keyboardType="number-pad"
        // The parent checks the text.
        accept={typed => typed}
        maxLength={20}
        selectionColor={colors.colorPrimary}
        value={text}
        onChangeText={onChangeText}
        style={[font, styles.field, { width }]}
      />
      {!!after && <Text style={font}>{after}</Text>}
    </>
  )
}

interface QBNumberTextProps {
  children?: string
  style?: StyleProp<TextStyle>
  /** "amount" means naira, any other value a percentage. */
  type?: string
  onChangeText?: (text: string) => void
}

/** An editable number. Does not check it. */
export function QBNumberText({ children = '', style, type, onChangeText }: QBNumberTextProps) {
  const { colors } = useTheme()
  const field = useRef<Field>(null)
  // One of the two is always empty. `NumberField` also takes its accessibility label from
  // `before`: with a currency sign it is "Amount", without one "Percentage".
  const [before, after] = type === 'amount' ? ['₦', ''] : ['', '%']
  return (
    <Flex justifyContent="center">
      <NumberField
        ref={field}
        text={children}
        before={before}
        after={after}
        style={style}
        onChangeText={onChangeText}
      />
      <IconFont
        name="Edit"
        size={px(14)}
        color={colors.colorTextAssist}
        accessibilityLabel="Edit"
        onPress={() => field.current?.focus()}
        style={{ marginLeft: px(6) }}
      />
    </Flex>
  )
}

interface Steps {
  /**
   * All four numbers must be in the same unit, as the step is added to the value and the result
   * compared with the limits. For a plan in fractions, a step of five per cent is 0.05.
   */
  min: number
  max: number
  step: number
  value: number
  onChange: (value: number) => void
}

/** A step may exceed the limits: check the value before you submit it. */
const StepRow = ({ min, max, step, value, onChange, children }: Steps & { children: ReactNode }) => (
  <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" padding="spacingX5">
    <StepButton sign="-" disabled={value <= min} onPress={() => onChange(accSub(value, step))} />
    <Box flex={1} alignItems="center">
      {children}
    </Box>
    <StepButton sign="+" disabled={value >= max} onPress={() => onChange(accAdd(value, step))} />
  </Flex>
)

/**
 * The sign is both the text and the key to the spoken label. Opacity is set on the box around the
 * button, since `TouchableOpacity` animates its own.
 */
function StepButton({ sign, disabled, onPress }: { sign: string; disabled: boolean; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <Box opacity={disabled ? 0.5 : 1}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={sign === '+' ? 'More' : 'Less'}
        disabled={disabled}
        hitSlop={8}
        onPress={onPress}
        style={[styles.step, { backgroundColor: colors.colorBackgroundWhite }]}
      >
        <Text variant="fontT6" color="colorPrimary">
          {sign}
        </Text>
      </TouchableOpacity>
    </Box>
  )
}

/** The stepper in the sheet that changes a plan; in naira or in whole per cent. */
export function AllowEdit({
  min = 50,
  max = 1000,
  step = 1,
  value,
  onChange,
  type = 'amount',
}: Partial<Steps> & { type?: string }) {
  const { colors } = useTheme()
  const field = useRef<Field>(null)
  // A missing or unusable value starts at the minimum.
  const given = toSafeNumber(value, min)
  // `given` remembers which prop `current` was derived from. This lets the stepper work even if
  // the parent never passes the new value back.
  const [held, setHeld] = useState({ given, current: given })
  // A new value from the parent replaces what was typed. It is set during render, so the old
  // number is not painted first; the comparison stops the loop.
  if (held.given !== given) setHeld({ given, current: given })
  const { current } = held
  // The error is shown but blocks nothing: `change` reports values out of range too.
  const error = limitError(type === 'amount', current, { min, max })

  // Undefined is a refused text. Nothing is set then, so the controlled field stays as it was.
  const change = (next: number | undefined) => {
    if (next === undefined) return
    setHeld({ given, current: next })
    onChange?.(next)
  }
  return (
    <Box>
      <StepRow min={min} max={max} step={step} value={current} onChange={change}>
        <Flex>
          <NumberField
            ref={field}
            text={String(current)}
            before={type === 'amount' ? '₦' : ''}
            after={type === 'percentage' ? '%' : ''}
            onChangeText={text => change(readTyped(text))}
          />
        </Flex>
        <Text variant="fontT2" color={error ? 'colorError' : 'colorTextAssist'} textAlign="center">
          {error ?? (type === 'amount' ? 'Amount' : 'Percentage')}
        </Text>
      </StepRow>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={8}
        onPress={() => field.current?.focus()}
        style={styles.freeEdit}
      >
        <IconFont name="Edit" size={px(14)} color={colors.colorPrimary} />
        <Text variant="fontT2" color="colorPrimary">
          Free Edit
        </Text>
      </TouchableOpacity>
    </Box>
  )
}

/** The stepper of the setup, with quick choices. Values are naira, or fractions that are shown as whole per cent. */
export function ReadOnly({ tags = [], type = 'amount', ...steps }: Steps & { tags?: number[]; type?: string }) {
  const { value, onChange } = steps
  const isAmount = type === 'amount'
  // A fraction of 0.2 is shown as 20; naira are shown as they are.
  const shown = (number: number) => (isAmount ? number : accMul(number, 100))
  // Goes the other way from `shown`: the member types whole per cent, and the parent must get a
  // value in its own unit.
  const take = (text: string) => {
    const typed = readTyped(text)
    if (typed !== undefined) onChange(isAmount ? typed : formatAmount(typed))
  }
  return (
    <Box gap="spacingX5">
      <StepRow {...steps}>
        <QBNumberText type={type} onChangeText={take}>
          {String(shown(value))}
        </QBNumberText>
      </StepRow>
      <Flex gap="spacingX4">
        {tags.map((tag, index) => (
          <QuickCapsule
            key={tag}
            isEqualWidth
            index={index}
            item={isAmount ? `₦${thousandNumberFilter(tag)}` : `${shown(tag)}%`}
            checked={tag === value}
            itemEvent={() => onChange(tag)}
          />
        ))}
      </Flex>
    </Box>
  )
}

const styles = StyleSheet.create({
  number: { fontFamily: 'KovaloNum-Regular', fontSize: px(24) },
  field: { padding: 0, textAlign: 'center', outlineWidth: 0 },
  step: { width: px(36), height: px(36), borderRadius: px(18), alignItems: 'center', justifyContent: 'center' },
  freeEdit: { alignSelf: 'flex-end', marginTop: px(10), flexDirection: 'row', alignItems: 'center', gap: px(4) },
})
