/*
 * Asks for the merchant's POS brands, several at a time, with free text for a brand outside the
 * dictionary. The stored entries are matched to the loaded dictionary to find what is ticked,
 * which logo is shown and what was typed. On a change, `answerOf` turns the chosen options back
 * into record fields.
 */
import { LoadFailed, type PickerOption } from 'app/components'
import { Box, px } from 'design-kit'
import { Image, StyleSheet } from 'react-native'
import { DICT_FIELD_NAMES } from '../../api'
import { MultiSelectPicker } from '../../form/pickers'
import { useCommonDict } from '../../form/pickers/useCommonDict'
import type { OnDataChange, OptionValue } from '../record'
import { DictDataManager, optionValueOf } from './DictDataManager'

/**
 * Matches anywhere in the name and ignores case, so "Others" counts as well as "other".
 */
const isOther = (name: string) => name.toLowerCase().includes('other')

/** An "other" brand comes last, under the name that was typed for it. */
function answerOf(chosen: PickerOption[]) {
  // If "Brand A" (code 3) and "Others" (code 9, typed "Zed") are chosen, `posName` becomes 3
  // "Brand A", 9 "Zed", and `otherPosName` is "Zed". With nothing typed, the last entry keeps the
  // label "Others".
  const other = chosen.find(({ label }) => isOther(label))
  const otherPosName = other?.data?.customInput ?? ''
  const brands = chosen.filter(({ label }) => !isOther(label)).map(({ value, label }) => optionValueOf(value, label))
  return {
    posName: other ? [...brands, optionValueOf(other.value, otherPosName || other.label)] : brands,
    otherPosName,
  }
}

const Logo = ({ uri }: { uri: string }) => (
  <Box
    borderRadius="borderRadiusX6"
    borderWidth={0.667}
    borderColor="colorSeparateLine"
    marginRight="spacingX2"
    overflow="hidden"
  >
    <Image source={{ uri }} resizeMode="contain" style={{ width: px(24), height: px(24) }} />
  </Box>
)

interface Props {
  posName?: OptionValue[]
  otherPosName?: string
  onDataChange?: OnDataChange
  testID?: string
}

export function PickPOSBrand({ posName = [], otherPosName = '', onDataChange, testID }: Props) {
  const { data, loading, error, refresh } = useCommonDict({ fieldNames: [DICT_FIELD_NAMES.POS_NAME] })
  const brands = new DictDataManager(data).getSimpleOptions()
  const others = brands.filter(({ name }) => isOther(name))
  // Compared by code, because the stored value may be the typed name, which the dictionary does
  // not contain. The stored code is a number and the option's a string, hence the conversion.
  const otherOf = (entry: OptionValue) => others.find(({ code }) => code === String(entry.code))
  const brandOf = (entry: OptionValue) => otherOf(entry) ?? brands.find(({ name }) => name === entry.value)

  // Stays empty until the dictionary has items, so no stored answer is displayed before then.
  const named = brands.length > 0 ? posName.filter(({ value }) => value) : []
  const single = named.length === 1 ? named[0] : undefined
  // Used for the logo alone. The second search ignores case, for a stored name that is spelled
  // with other capitals than the dictionary's.
  const shown =
    single && (brandOf(single) ?? brands.find(({ name }) => name.toLowerCase() === single.value.toLowerCase()))
  // An "other" entry that still has the dictionary's own name means that nothing was typed:
  // "Others" gives undefined here and `otherPosName` is used instead, while "Zed" gives "Zed".
  const typed = posName.find(entry => otherOf(entry) && entry.value !== others[0]?.name)?.value

  return (
    <MultiSelectPicker
      label="What brand of POS?"
      title="Select POS brands"
      options={brands.map(({ code, name, icon }) => ({ value: code, label: name, logo: icon }))}
      selectedValues={posName.flatMap(entry => brandOf(entry)?.code ?? [])}
      displayValue={named.length > 1 ? `You have selected ${named.length} brands` : single?.value}
      addonInputBefore={shown?.icon ? <Logo uri={shown.icon} /> : undefined}
      inputOptionCodes={others.map(({ code }) => code)}
      customInputValue={typed || otherPosName}
      customInputPlaceholder={others[0]?.name ?? 'Others'}
      disabled={loading}
      loading={loading}
      error={error}
      renderError={() => <LoadFailed onRetry={refresh} style={styles.failure} />}
      onChange={chosen => onDataChange?.(answerOf(chosen))}
      testID={testID}
    />
  )
}

const styles = StyleSheet.create({ failure: { marginTop: 0, marginBottom: px(24) } })
