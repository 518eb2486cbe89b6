import { ChosenCorner } from 'app/assets/loan/identity'
import { OptionSheet } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { usePause } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import type { AddressAreaNode } from '../../../api/addressDataService'
import { RadioRows, RadioSheet } from '../../../components/RadioSheet'
import { useTileStyle } from '../../../components/tiles'
import { SelectField } from '../../components/fields'
import { codeOf, isSameText } from '../model'

interface Option {
  label: string
  value: string
}

export function RadioGroup(props: { value: string; options: Option[]; onChanged: (value: string) => void }) {
  const { value, options, onChanged } = props
  const selected = options.find(option => isSameText(option.value, value))
  return <RadioRows options={options} value={selected?.value} onMark={onChanged} />
}

interface FieldTexts {
  title: string
  label: string
  value: string
  placeHolder?: string
  errorText?: string | false
}

/** The sheet stays open for this long, so that the user sees the marked option. */
const SHEET_STAYS = 400

/** A press on an option chooses it. `value` is matched against the labels. */
export function SelectWithNoConfirm(
  props: FieldTexts & { options: Option[]; onSelectChanged: (value: string) => void },
) {
  const { title, label, value, placeHolder = 'Please select', errorText, options, onSelectChanged } = props
  const { primaryColor } = useVeltoCashPrimaryColor()
  const tileStyle = useTileStyle()
  const pause = usePause()
  const [visible, setVisible] = useState(false)
  const selected = options.find(option => isSameText(option.label, value))
  const close = () => setVisible(false)

  function choose(option: Option) {
    onSelectChanged(option.value)
    void pause(SHEET_STAYS).then(close)
  }

  return (
    <Box>
      <SelectField {...{ label, value }} placeholder={placeHolder} error={errorText} onPress={() => setVisible(true)} />
      <OptionSheet {...{ title, visible }} maxHeight={420} isEmpty={options.length === 0} onClose={close}>
        {options.map(option => (
          <TouchableOpacity
            key={option.value}
            accessibilityRole="radio"
            aria-checked={option === selected}
            activeOpacity={0.6}
            style={[tileStyle(option === selected), { padding: px(12), marginBottom: px(8) }]}
            onPress={() => choose(option)}
          >
            <Text variant="fontT3" color="colorTextMain">
              {option.label}
            </Text>
            {option === selected && (
              <Box position="absolute" top={-1} right={-1}>
                <ChosenCorner width={px(22)} height={px(18)} color={primaryColor} />
              </Box>
            )}
          </TouchableOpacity>
        ))}
      </OptionSheet>
    </Box>
  )
}

interface AddressSelectProps extends FieldTexts {
  ref?: Ref<{ clearSelection(): void }>
  buttonTitle?: string
  addressOptions?: AddressAreaNode[]
  disabled?: boolean
  onAddressChanged: (areaCode: string) => void
}

/** One level of an address. `value` is a code; the field shows its name, and is empty without it. */
export function KycAddressSelect({
  ref,
  title,
  label,
  value,
  addressOptions = [],
  disabled,
  ...props
}: AddressSelectProps) {
  const [sheet, setSheet] = useState<{ visible: boolean; marked?: string }>({ visible: false })
  const chosen = addressOptions.find(node => isSameText(node.areaCode, value))
  const close = () => setSheet({ ...sheet, visible: false })
  useImperativeHandle(ref, () => ({ clearSelection: () => setSheet(({ visible }) => ({ visible })) }))
  return (
    <Box>
      <SelectField
        {...{ label, disabled }}
        value={chosen?.areaName}
        placeholder={props.placeHolder ?? 'Please select'}
        error={props.errorText}
        onPress={disabled ? undefined : () => setSheet({ visible: true, marked: codeOf(chosen) })}
      />
      <RadioSheet
        title={title}
        visible={sheet.visible}
        maxHeight={300}
        confirmButtonText={props.buttonTitle}
        options={addressOptions.map(node => ({ value: codeOf(node), label: node.areaName ?? '' }))}
        value={sheet.marked}
        onMark={marked => setSheet({ ...sheet, marked })}
        onClose={close}
        onConfirm={() => {
          if (sheet.marked) props.onAddressChanged(sheet.marked)
          close()
        }}
      />
    </Box>
  )
}
