/*
 * Shows enterprises in a searchable popup, grouped under headings, and hands the tapped record to
 * the caller. Typing only changes the text in the box; submitting the search sets the filter, and
 * the matches are grouped and flattened into the rows of one list. The caller owns visibility and
 * choice, so it must close the popup itself after a pick.
 */
import { Box, deviceHeight, FlashList, Glyph, Popup, px, SearchBar } from 'design-kit'
import { useState } from 'react'
import { Body, Hint, Tap } from '../components/parts'
import { DefaultEmptyView } from '../components/StoreList'
import type { Enterprise } from '../model'
import { groupByAttributeFirstLetter } from './model'

interface Props {
  visible: boolean
  options: Enterprise[]
  /** The id of the chosen one. */
  value?: Enterprise['id']
  onChange: (record: Enterprise) => void
  onClose: () => void
}

export function EnterprisePicker({ visible, options, value, onChange, onClose }: Props) {
  const [typed, setTyped] = useState('')
  // Trimmed and lower-cased when set, since the filter compares it with lower-cased names: " ABC "
  // finds "Abc Foods".
  const [sought, setSought] = useState('')
  const found = options.filter(({ attributeName = '' }) => attributeName.toLowerCase().includes(sought))
  // Strings are headings and objects are records, which is how the list tells them apart. Two
  // records under A and one under B make five rows.
  const rows = groupByAttributeFirstLetter(found).flatMap(({ letter, records }) => [letter, ...records])

  // Both must go: resetting only the text would leave the list filtered under an empty box.
  function clear() {
    setTyped('')
    setSought('')
  }

  return (
    <Popup
      visible={visible}
      onClose={onClose}
      title="Select"
      titleStyle={{ justifyContent: 'center' }}
      height={deviceHeight * 0.8}
    >
      <Box paddingHorizontal="spacingX8" paddingBottom="spacingX6">
        <SearchBar
          value={typed}
          onChange={setTyped}
          onSearch={text => setSought(text.trim().toLowerCase())}
          onClean={clear}
        />
      </Box>
      <Box flex={1}>
        <FlashList
          data={rows}
          keyboardShouldPersistTaps="handled"
          getItemType={row => typeof row}
          ListEmptyComponent={<DefaultEmptyView title="No Result" />}
          renderItem={({ item }) =>
            typeof item === 'string' ? (
              <Box
                backgroundColor="colorBackgroundGray"
                paddingHorizontal="spacingX8"
                height={px(24)}
                justifyContent="center"
              >
                <Hint>{item}</Hint>
              </Box>
            ) : (
              <Tap onPress={() => onChange(item)} style={{ minHeight: px(48), paddingHorizontal: px(16) }}>
                <Body flex={1}>{item.attributeName}</Body>
                {value !== undefined && item.id === value && <Glyph name="confirm" size={20} color="colorSuccess" />}
              </Tap>
            )
          }
        />
      </Box>
    </Popup>
  )
}
