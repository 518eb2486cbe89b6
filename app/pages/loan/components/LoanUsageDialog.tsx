import { OptionSheet, PickerOptionItem } from 'app/components'
import { IconFont, px, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { useVeltoCashPrimaryColor } from '../brand'

export interface LoanUsage {
  id: string | number
  usage: string
}

export interface LoanUsageDialogHandle {
  show: (content: { dataSource: LoanUsage[]; lastIndex?: number }) => void
}

interface LoanUsageDialogProps {
  ref?: Ref<LoanUsageDialogHandle>
  title?: string
  /** Without a usable `lastIndex` nothing is marked, in place of the first row. */
  allowNoSelection?: boolean
  disableWhenNoSelection?: boolean
  onLoanUsageSelect: (usage: LoanUsage | null) => void
}

/** A sheet with one choice, in the loan's colour. */
export function LoanUsageDialog({
  ref,
  title = 'Loan Usage',
  allowNoSelection,
  disableWhenNoSelection,
  onLoanUsageSelect,
}: LoanUsageDialogProps) {
  const { colors } = useTheme()
  const brand = useVeltoCashPrimaryColor()
  const [sheet, setSheet] = useState({ visible: false, usages: [] as LoanUsage[], index: -1 })
  const marked = sheet.usages[sheet.index] ?? null
  const canConfirm = !!marked || !disableWhenNoSelection
  const close = () => setSheet({ ...sheet, visible: false })

  useImperativeHandle(ref, () => ({
    show({ dataSource, lastIndex }) {
      const last = lastIndex ?? -1
      setSheet({ visible: true, usages: dataSource, index: dataSource[last] ? last : allowNoSelection ? -1 : 0 })
    },
  }))

  return (
    <OptionSheet
      title={title}
      visible={sheet.visible}
      isEmpty={sheet.usages.length === 0}
      canConfirm={canConfirm}
      confirmLook={
        canConfirm
          ? { style: brand.primaryButtonStyle }
          : { style: brand.disabledButtonStyle, textStyle: brand.secondaryTextStyle }
      }
      onClose={close}
      onConfirm={() => {
        close()
        onLoanUsageSelect(marked)
      }}
    >
      {sheet.usages.map(({ id, usage }, index) => (
        <PickerOptionItem
          key={id}
          option={{ value: id, label: usage }}
          isSelected={index === sheet.index}
          height={50}
          renderIndicator={isSelected => (
            <IconFont
              name={isSelected ? 'CircleFill' : 'CircleOutline'}
              size={px(20)}
              color={isSelected ? brand.primaryColor : colors.colorTextDisable}
            />
          )}
          onPress={() => setSheet({ ...sheet, index })}
        />
      ))}
    </OptionSheet>
  )
}
