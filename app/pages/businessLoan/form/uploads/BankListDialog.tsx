import { OptionSheet, PickerOptionItem } from 'app/components'
import { fromJson } from 'app/utils'
import { deviceHeight, px } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { queryPdfBankList } from '../../api'

/** A bank whose statements are accepted. */
export interface StatementBank {
  code?: string
  name?: string
  icon?: string
  /** A picture of one of its statements. */
  pdf_case_img?: string
}

/** Returns an empty list if it cannot be parsed. */
export function parseBankListFromResponse(reply?: { keyValueJson?: string }): StatementBank[] {
  const list = fromJson(reply?.keyValueJson)
  return Array.isArray(list) ? list.filter(Boolean) : []
}

/** Rejects when the request fails. */
export async function loadStatementBanks() {
  const { data } = await queryPdfBankList()
  return { banks: parseBankListFromResponse(data), tipsUrl: data?.tipsUrl }
}

export interface BankListHandle {
  /** `lastBankId` is the name of the bank to mark. */
  show(options?: { lastBankId?: string }): void
}

interface BankListDialogProps {
  ref: Ref<BankListHandle>
  dataSource?: StatementBank[]
  /** Gets undefined if "Confirm" is pressed without a selected bank. */
  onSelect?: (bank?: StatementBank) => void
}

export function BankListDialog({ ref, dataSource = [], onSelect }: BankListDialogProps) {
  const [visible, setVisible] = useState(false)
  const [marked, setMarked] = useState('')
  useImperativeHandle(ref, () => ({
    show(options) {
      if (options?.lastBankId) setMarked(options.lastBankId)
      setVisible(true)
    },
  }))

  function confirm() {
    setVisible(false)
    onSelect?.(dataSource.find(({ name }) => name === marked))
  }

  return (
    <OptionSheet
      title="Banks"
      visible={visible}
      isEmpty={dataSource.length === 0}
      maxHeight={((deviceHeight * 2) / 3 - 100) / px(1)}
      onConfirm={confirm}
      onClose={() => setVisible(false)}
    >
      {dataSource.map(({ code = '', name = '', icon }, index) => (
        <PickerOptionItem
          key={`${code} ${name}`}
          option={{ value: code, label: name, icon }}
          selectionStyle="dot"
          isSelected={!!name && name === marked}
          testID={`bank-option-${index}`}
          onPress={() => setMarked(name)}
        />
      ))}
    </OptionSheet>
  )
}

BankListDialog.displayName = 'BankListDialog'
