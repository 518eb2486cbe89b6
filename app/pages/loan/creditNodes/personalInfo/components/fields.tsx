import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { AdaptStyleSheet, mediumFont, numberFont } from 'app/utils'
import { type BaseInputProps, Box, Input, palette, Text, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { Arrow } from '../../../components/parts'
import { RadioSheet } from '../../../components/RadioSheet'
import { useTileStyle } from '../../../components/tiles'

export const FieldTitle = ({ children }: { children: string }) => (
  <Text variant="fontT2" color="colorTextMain" marginBottom="spacingX4">
    {children}
  </Text>
)

export const InfoField = ({ disabled, ...input }: BaseInputProps & { disabled?: boolean }) => (
  <Input.Base
    wingBlank={false}
    editable={!disabled}
    editableTextColor={palette.silver}
    labelTextStyle={styles.label}
    inputStyle={styles.input}
    {...input}
  />
)

export const AddressField = (props: Parameters<typeof InfoField>[0]) => (
  <InfoField
    placeholder="E.g 32 Kolawole street, Sabo, Lagos"
    description="*Including Street number/Street name/Area/State"
    {...props}
  />
)

export interface ChoiceProps {
  disabled?: boolean
  onChange?: (choice: string) => void
}

interface SheetFieldProps extends ChoiceProps {
  ref?: Ref<{ show(): void }>
  label: string
  placeholder: string
  title: string
  options: string[]
  value?: string
}

/** A field whose value is chosen in a sheet. The sheet keeps a selection that was not confirmed. */
export function SheetField({ ref, label, placeholder, title, options, value, disabled, onChange }: SheetFieldProps) {
  const [visible, setVisible] = useState(false)
  const [draft, setDraft] = useState({ value, marked: value })
  if (draft.value !== value) setDraft({ value, marked: value })
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }))

  const confirm = () => {
    if (draft.marked) onChange?.(draft.marked)
    setVisible(false)
  }
  return (
    <>
      <InfoField
        {...{ label, placeholder, disabled }}
        value={value ?? ''}
        addonInputAfter={!disabled && <Arrow name="down" />}
        onPress={disabled ? undefined : () => setVisible(true)}
      />
      <RadioSheet
        {...{ title, visible, options }}
        value={draft.marked}
        onMark={marked => setDraft({ value, marked })}
        onConfirm={confirm}
        onClose={() => setVisible(false)}
      />
    </>
  )
}

interface TilesProps extends ChoiceProps {
  title: string
  options: string[]
  value?: string
  columns: 2 | 3
  /** The options are words, not figures. */
  areWords?: boolean
}

export function Tiles({ title, options, value, columns, areWords, disabled, onChange }: TilesProps) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  const tileStyle = useTileStyle()
  return (
    <Box>
      <FieldTitle>{title}</FieldTitle>
      <Box flexDirection="row" flexWrap="wrap" gap="spacingX6" opacity={disabled ? 0.4 : 1}>
        {options.map(option => (
          <TouchableOpacity
            key={option}
            accessibilityRole="radio"
            aria-checked={option === value}
            activeOpacity={0.6}
            disabled={disabled}
            style={[styles.tile, { flexBasis: columns === 2 ? '40%' : '25%' }, tileStyle(option === value)]}
            onPress={() => onChange?.(option)}
          >
            <Text
              style={[
                areWords ? styles.tileWords : styles.tileText,
                { color: option === value ? primaryColor : colors.colorTextMain },
              ]}
            >
              {option}
            </Text>
          </TouchableOpacity>
        ))}
      </Box>
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  label: { fontSize: 12 },
  input: { fontSize: 14 },
  tile: { flexGrow: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  tileText: numberFont(12),
  tileWords: mediumFont(12),
})
