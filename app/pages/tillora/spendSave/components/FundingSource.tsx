/*
 * Shows the current funding source in a settings row and lets the user change it in a sheet of
 * radio options. The selection inside the sheet is a draft that reaches the owner only through the
 * confirm button; cancelling or closing reports nothing. The radio mark is exported as well, for
 * use as a plain picture or as a control of its own.
 */
import { ButtonPair } from 'app/components/savings'
import { IconFont, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { FUNDING_SOURCES, getTextWithPayerAccountType } from '../plan'
import { SettingRow } from './SettingRow'
import { Sheet, SheetTitle } from './Sheet'

/**
 * Marks "nothing selected" and must differ from each code in `FUNDING_SOURCES`, or that option
 * would appear checked from the start and be dropped on confirmation.
 */
const NONE = -1

interface FundingSourceCheckProps {
  checked?: boolean
  disabled?: boolean
  onChange?: (checked: boolean) => void
}

export function FundingSourceCheck({ checked = false, disabled = false, onChange }: FundingSourceCheckProps) {
  const { colors } = useTheme()
  const mark = (
    <IconFont
      name={checked ? 'singleSelectedFilled' : 'circle'}
      size={px(20)}
      color={checked ? colors.colorPrimary : colors.colorTextAssist}
    />
  )
  // Without a handler the mark is only an icon. Rows that are pressable themselves rely on this,
  // since a nested control would catch the press meant for the row.
  if (disabled || !onChange) return mark
  return (
    <Pressable accessibilityRole="radio" aria-checked={checked} hitSlop={12} onPress={() => onChange(!checked)}>
      {mark}
    </Pressable>
  )
}

interface FundingSourceDialogProps {
  value?: number
  onCancel: () => void
  /** Called with -1 if nothing is selected. */
  onConfirm: (code: number) => void
}

export function FundingSourceDialog({ value, onCancel, onConfirm }: FundingSourceDialogProps) {
  const { colors } = useTheme()
  // `||` turns both undefined and 0 into `NONE`, so neither checks an option. The value is read
  // when the dialog mounts; a later change of the prop does not move the selection.
  const [selected, setSelected] = useState(value || NONE)
  return (
    <>
      <SheetTitle title="Funding Source" onClose={onCancel} />
      {FUNDING_SOURCES.map(({ code, text }, index) => (
        <Pressable
          key={code}
          accessibilityRole="radio"
          aria-checked={code === selected}
          onPress={() => setSelected(code)}
          style={[styles.option, index > 0 && { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine }]}
        >
          <FundingSourceCheck checked={code === selected} />
          <Text variant="fontT4" color="colorTextMain">
            {text}
          </Text>
        </Pressable>
      ))}
      <ButtonPair onCancel={onCancel} onConfirm={() => onConfirm(selected)} />
    </>
  )
}

/** The funding source. A press opens the sheet to choose another one. */
export function FundingSourceRow({ value, onChange }: { value?: number; onChange: (code: number) => void }) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  // The sheet closes in either case, but `NONE` is held back: confirming without a selection
  // leaves the owner's value as it was.
  const confirm = (code: number) => {
    close()
    if (code !== NONE) onChange(code)
  }
  return (
    <>
      <SettingRow label="Funding Source" value={getTextWithPayerAccountType(value)} onPress={() => setIsOpen(true)} />
      <Sheet visible={isOpen} onClose={close}>
        <FundingSourceDialog value={value} onCancel={close} onConfirm={confirm} />
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  option: { height: px(52), flexDirection: 'row', alignItems: 'center', gap: px(10) },
})
