import { OptionSheet, type OptionSheetProps, PickerOptionItem } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { IconFont, palette, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { usePaleGrounds } from './LoanButton'

interface LoanSheetProps
  extends Pick<OptionSheetProps, 'title' | 'visible' | 'confirmButtonText' | 'maxHeight' | 'onBack' | 'onClose'> {
  canConfirm?: boolean
  isEmpty?: boolean
  /** Shown above the list; does not scroll. */
  header?: ReactNode
  listKey?: number
  /** Does not close the sheet: it may have another page. */
  onConfirm: () => void
}

/**
 * A sheet with a title and one button in the loan's colour. Its children are `RadioRows`, a `PaydayGrid`, or one after
 * the other.
 */
export function LoanSheet({ canConfirm = true, maxHeight = 360, ...sheet }: LoanSheetProps & { children: ReactNode }) {
  const brand = useVeltoCashPrimaryColor()
  const grounds = usePaleGrounds()
  const look = canConfirm
    ? { style: brand.primaryButtonStyle }
    : { style: grounds.disabled, textStyle: brand.secondaryTextStyle }
  return <OptionSheet isEmpty={false} {...sheet} maxHeight={maxHeight} canConfirm={canConfirm} confirmLook={look} />
}

export function RadioMark({ isOn, offColor }: { isOn: boolean; offColor?: string }) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  return (
    <IconFont
      name={isOn ? 'singleSelectedFilled' : 'circle'}
      size={px(20)}
      color={isOn ? primaryColor : (offColor ?? colors.colorTextAssist)}
    />
  )
}

interface RadioRowsProps<Value> {
  /** A text is its own label. */
  options: readonly (Value | { value: Value; label: string })[]
  value?: Value | null
  onMark: (value: Value) => void
  /** Rendered before a row's text. */
  renderLead?: (value: Value) => ReactNode
}

export function RadioRows<Value extends string | number>({
  options,
  value,
  onMark,
  renderLead,
}: RadioRowsProps<Value>) {
  return options.map(each => {
    const option = typeof each === 'object' ? each : { value: each, label: String(each) }
    return (
      <PickerOptionItem
        key={option.value}
        option={option}
        isSelected={option.value === value}
        height={50}
        renderLogo={renderLead && (() => renderLead(option.value))}
        renderIndicator={isSelected => <RadioMark isOn={isSelected} offColor={palette.grey} />}
        onPress={() => onMark(option.value)}
      />
    )
  })
}

/** A sheet with one choice: a press marks a row, the button confirms it. */
export function RadioSheet<Value extends string | number>(props: LoanSheetProps & RadioRowsProps<Value>) {
  const { options, value, onMark, renderLead, ...sheet } = props
  return (
    <LoanSheet {...sheet} isEmpty={options.length === 0}>
      <RadioRows {...{ options, value, onMark, renderLead }} />
    </LoanSheet>
  )
}
