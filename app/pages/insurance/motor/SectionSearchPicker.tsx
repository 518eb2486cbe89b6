/*
 * Lets the member find one name in a long list by typing a part of it or by scrolling through
 * lettered sections. The typed text filters the entries, the remaining ones are grouped by first
 * letter, and the groups are flattened into one array of titles and entries for the list. A press
 * hands the whole entry, name and code, to the owner. The entries must arrive sorted, because
 * neither the filter nor the grouping sorts them.
 */
import { Box, FlashList, Flex, IconFont, px, Text, TextField, useTheme } from 'design-kit'
import { useDeferredValue, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { PickerEntry } from '../form'
import { groupByFirstLetter } from './model'

interface InputProps {
  placeholder?: string
  /** The first text. */
  value?: string
  onChangeText: (text: string) => void
}

function InputWithImages({ placeholder = 'Search...', value = '', onChangeText }: InputProps) {
  const { colors } = useTheme()
  // The input keeps its own text, so a later change of `value` has no effect.
  const [text, setText] = useState(value)
  const mark = { size: px(16), color: colors.colorTextAssist }

  // Typing and the clear icon both come through here, so the shown text and the owner's filter
  // stay in step.
  function change(next: string) {
    setText(next)
    onChangeText(next)
  }

  return (
    <Flex gap="spacingX4" backgroundColor="colorBackgroundGray" style={styles.search}>
      <IconFont name="search" {...mark} />
      <TextField
        value={text}
        placeholder={placeholder}
        placeholderTextColor={colors.colorTextDisable}
        autoCorrect={false}
        onChangeText={change}
        style={[styles.input, { color: colors.colorTextMain }]}
      />
      {text !== '' && <IconFont name="close" {...mark} accessibilityLabel="Clear" onPress={() => change('')} />}
    </Flex>
  )
}

const SectionSearchPickerRow = ({ item, onSelect }: { item: PickerEntry; onSelect: (entry: PickerEntry) => void }) => (
  <Pressable accessibilityRole="button" onPress={() => onSelect(item)}>
    <Flex height={60} marginHorizontal="spacingX8" borderBottomWidth={1} borderColor="colorSeparateLine">
      <Text variant="fontT3" color="colorTextMain">
        {item.stateName}
      </Text>
    </Flex>
  </Pressable>
)

const SectionTitle = ({ title }: { title: string }) => (
  <Box backgroundColor="colorBackgroundGray" padding="spacingX8" paddingBottom="spacingX2">
    <Text variant="fontT3_M" color="colorTextMain">
      {title}
    </Text>
  </Box>
)

interface Props {
  data: PickerEntry[]
  title?: string
  onSelect: (entry: PickerEntry) => void
  onCancel: () => void
}

/** A long list of names under their first letters. It fills its parent; its owner hides it. */
export function SectionSearchPicker({ data, title = 'choose section by sort', onSelect, onCancel }: Props) {
  const { colors } = useTheme()
  const [typed, setTyped] = useState('')
  // The field takes each key at once, and the list follows. An iPhone types ’ for the ' of names.
  const search = useDeferredValue(typed).replaceAll('’', "'").trim().toLowerCase()
  // The text may stand anywhere in the name: "rover" finds "Land Rover". An empty search is part
  // of every name and keeps the full list.
  const found = data.filter(({ stateName }) => stateName.toLowerCase().includes(search))
  // Titles are strings and entries are objects, and that difference alone tells them apart below,
  // for the sticky headers, the recycling and the rendering. Audi, Benz and BMW give 'A', Audi,
  // 'B', Benz, BMW, with sticky rows at 0 and 2. In unsorted data a letter would get several
  // headers.
  const rows = groupByFirstLetter(found).flatMap(section => [section.title, ...section.data])

  return (
    <Box flex={1}>
      <Pressable accessibilityRole="button" aria-label={`${title}: close`} onPress={onCancel} style={styles.header}>
        <Text variant="fontT5" color="colorTextMain">
          {title}
        </Text>
        <IconFont name="close" size={px(20)} color={colors.colorTextAssist} style={styles.close} />
      </Pressable>
      <InputWithImages onChangeText={setTyped} />
      <FlashList
        data={rows}
        getItemType={row => typeof row}
        stickyHeaderIndices={rows.flatMap((row, index) => (typeof row === 'string' ? index : []))}
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) =>
          typeof item === 'string' ? <SectionTitle title={item} /> : <SectionSearchPickerRow {...{ item, onSelect }} />
        }
      />
    </Box>
  )
}

/**
 * The close icon is positioned absolutely so that it takes no room in the header and the title
 * stays centred.
 */
const styles = StyleSheet.create({
  header: { height: px(52), alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: px(16) },
  search: { marginHorizontal: px(16), marginBottom: 8, paddingHorizontal: px(12), borderRadius: px(8) },
  input: { flex: 1, height: px(40), padding: 0, fontSize: px(14), outlineWidth: 0 },
})
