import { CachedImageView, OptionSheet, PickerOptionItem } from 'app/components'
import { listIn, useLoad } from 'app/request'
import { Box, px } from 'design-kit'
import { useRef, useState } from 'react'
import { RadioMark } from '../../../components/RadioSheet'
import { type DialogControls, type DialogRef, useDialog } from '../../../components/useDialog'
import { AccentLink, SelectField } from '../../components/fields'
import { type CardBank, queryCardBanks } from '../../service'

export const BankLogo = ({ bank }: { bank?: CardBank }) =>
  !!bank?.bankUrl && (
    <CachedImageView source={{ uri: bank.bankUrl }} style={{ width: px(24), height: px(24), borderRadius: px(12) }} />
  )

interface SelectBankDialogProps {
  ref: DialogRef
  bankList: CardBank[]
  curIndex: number
  onChange: (bank: CardBank) => void
}

function SelectBankDialog({ ref, bankList, curIndex, onChange }: SelectBankDialogProps) {
  const { visible, hide } = useDialog(ref)
  return (
    <OptionSheet title="Select Bank" visible={visible} isEmpty={bankList.length === 0} onClose={hide}>
      {bankList.map((bank, at) => (
        <PickerOptionItem
          key={bank.bankCode ?? bank.bankName}
          option={{ value: at, label: bank.bankName ?? '', disabled: bank.available === false }}
          isSelected={at === curIndex}
          height={50}
          renderLogo={() => <BankLogo bank={bank} />}
          renderIndicator={isOn => <RadioMark isOn={isOn} />}
          onPress={() => {
            hide()
            onChange(bank)
          }}
        />
      ))}
    </OptionSheet>
  )
}

/** Shows users whether their bank is supported. Only the bank that was `found` for the card's number is used. */
export function BankCardFragment({ found }: { found?: CardBank }) {
  const dialog = useRef<DialogControls>(null)
  const [choice, setChoice] = useState({ found, bank: found })
  if (choice.found !== found) setChoice({ found, bank: found ?? choice.bank })
  const { bank } = choice
  const banks = useLoad(queryCardBanks)
  const bankList = listIn(banks.data?.data) ?? []
  if (banks.hasFailed) {
    return (
      <AccentLink variant="fontT2" onPress={banks.reload}>
        The list of banks was not loaded. Retry
      </AccentLink>
    )
  }
  if (bankList.length === 0) return null
  return (
    <Box>
      <SelectField
        showOptionalText
        label="Bank"
        value={bank?.bankName}
        addonInputBefore={<BankLogo bank={bank} />}
        onPress={() => dialog.current?.show()}
      />
      <SelectBankDialog
        ref={dialog}
        bankList={bankList}
        curIndex={bankList.findIndex(({ bankCode }) => bankCode === bank?.bankCode)}
        onChange={chosen => setChoice({ found, bank: chosen })}
      />
    </Box>
  )
}
