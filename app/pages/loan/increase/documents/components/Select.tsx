/*
 * Lets the customer pick an item in a sheet and shows the choice in a field. Marking an option
 * changes `pending` alone; confirming copies it to `confirmed`, reports the item to the caller and
 * closes the sheet. `BankSelect` feeds the same control with banks, turning their codes into keys
 * and their names into the shown values.
 */
import { CachedImageView } from 'app/components'
import { px, useTheme } from 'design-kit'
import { useState } from 'react'
import type { CreditLimitCenterBank } from '../../../api/financeService'
import { Arrow } from '../../../components/parts'
import { RadioSheet } from '../../../components/RadioSheet'
import { InfoField } from '../../../creditNodes/personalInfo'

interface SelectProps {
  label?: string
  modalTitle: string
  placeholder: string
  /**
   * `value` is both the shown text and the identity; `key` is merely passed back. Of two items
   * with the same `value`, one option is shown and the first item's `key` is reported.
   */
  dataSource: { key: string; value: string; iconUrl?: string; iconUrlDark?: string }[]
  /**
   * Runs on each opening, before the sheet shows; the document pages pass their retry of the bank
   * list.
   */
  onOpen?: () => void
  onSelectItem: (key: string, value: string, iconUrl: string, iconUrlDark: string) => void
}

/** A field whose value is chosen in a sheet. `value` identifies an item. */
export function Select({ label, modalTitle, placeholder, dataSource, onOpen, onSelectItem }: SelectProps) {
  const { theme } = useTheme()
  const [visible, setVisible] = useState(false)
  // Survives closing the sheet, so the mark is still there when it opens again.
  const [pending, setPending] = useState<string>()
  const [confirmed, setConfirmed] = useState('')
  const itemOf = (value?: string) => dataSource.find(item => item.value === value)

  function open() {
    onOpen?.()
    setVisible(true)
  }

  function confirm() {
    const item = itemOf(pending)
    // With nothing marked, or a marked value that has left `dataSource`, the sheet stays open and
    // nothing is reported.
    if (!item) return
    setConfirmed(item.value)
    onSelectItem(item.key, item.value, item.iconUrl ?? '', item.iconUrlDark ?? '')
    setVisible(false)
  }

  function renderIcon(value: string) {
    // In the dark theme an item without a dark icon falls back to its normal one; with neither, no
    // icon is drawn.
    const uri = (theme === 'dark' && itemOf(value)?.iconUrlDark) || itemOf(value)?.iconUrl
    return !!uri && <CachedImageView source={{ uri }} style={{ width: px(28), height: px(28), borderRadius: px(14) }} />
  }

  return (
    <>
      <InfoField
        label={label}
        placeholder={placeholder}
        value={confirmed}
        addonInputAfter={<Arrow name="down" />}
        onPress={open}
      />
      <RadioSheet
        title={modalTitle}
        visible={visible}
        options={[...new Set(dataSource.map(({ value }) => value))]}
        value={pending}
        renderLead={renderIcon}
        onMark={setPending}
        onConfirm={confirm}
        onClose={() => setVisible(false)}
      />
    </>
  )
}

/**
 * A missing code or name becomes an empty string, and the bank's other fields pass through
 * unchanged, icons included.
 */
export const BankSelect = ({
  banks,
  ...select
}: { banks: CreditLimitCenterBank[] } & Pick<SelectProps, 'onOpen' | 'onSelectItem'>) => (
  <Select
    modalTitle="Select Bank"
    placeholder="Select your bank"
    dataSource={banks.map(({ bankCode = '', bankName = '', ...icons }) => ({
      ...icons,
      key: bankCode,
      value: bankName,
    }))}
    {...select}
  />
)
