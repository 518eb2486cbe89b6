/*
 * Shows the insured persons as a radio list and keeps its own copy of them, so that an edit or a
 * deletion appears without another read. One state value decides which sheet is up, the own record
 * or the editor, so the two are never open together. A save, a deletion and a failure in the
 * editor each tell the parent that the list changed; an added person or a failure also reads the
 * list again. When the chosen person turns out to be gone, the parent gets an empty record to
 * select.
 */
import { withReadLoading } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { Box, Flex, IconFont, Popup, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, ScrollView } from 'react-native'
import { logClick } from '../analytics'
import { Link, MainButton } from '../components/parts'
import { withLeadingZero } from '../rules'
import { getInsuredList } from '../service'
import type { Insured } from '../types'
import { OwnRecordSheet } from './InsuredPersonCard'
import { InsuredPersonEditor } from './InsuredPersonEditor'
import { displayName, isRelative } from './model'

interface Props {
  /** The member's own record comes first. */
  insuredList: Insured[]
  selectedInsuredId?: Insured['id']
  insuredChildType?: string
  /** Gets an empty record when the chosen person was deleted. */
  onSelect: (person: Insured) => void
  /** The list has changed on the back-end, in whatever way. */
  onDeleteCallback: () => void
  onEdited?: (person: Insured) => void
}

/** The content of the sheet in which the member chooses who is insured. */
export function InsuredPersonList(props: Props) {
  const { insuredList, selectedInsuredId, insuredChildType, onSelect, onDeleteCallback: onChanged, onEdited } = props
  const { colors } = useTheme()
  // The prop only seeds this state. A later `insuredList` doesn't reach a mounted list, so the
  // handlers below have to keep the copy up to date themselves.
  const [persons, setPersons] = useState(insuredList)
  const [sheet, setSheet] = useState<'own' | 'editor'>()
  // `item` stays while the editor closes. `count` changes each time it opens, so that it starts a new form.
  const [editing, setEditing] = useState<{ count: number; item?: Insured }>({ count: 0 })
  const { item } = editing
  const close = () => setSheet(undefined)

  // Without a person the editor opens to add one, and `item` is then undefined; `onSaved` relies
  // on that to tell the two cases apart.
  function edit(person?: Insured) {
    logClick(person ? 'InsuranceDetail_Modify_Edit' : 'InsuranceDetail_Modify_Add')
    setEditing({ count: editing.count + 1, item: person })
    setSheet('editor')
  }

  function view() {
    logClick('InsuranceDetail_Modify_View')
    setSheet('own')
  }

  // Takes over the list as the back-end has it now. If the chosen id is missing from it, the sheet
  // closes and the selection is emptied, since the parent would otherwise keep a person who no
  // longer exists.
  const reread = () =>
    withReadLoading(async () => {
      const { data = [] } = await getInsuredList()
      // An empty reply leaves the old rows and the selection alone.
      if (data.length === 0) return
      setPersons(data)
      // The own record has no id, so an undefined `selectedInsuredId` matches it and the selection
      // stands.
      if (data.some(({ id }) => id === selectedInsuredId)) return
      close()
      onSelect({})
    })

  // After a failure the rows may no longer match the back-end, so they are read again. An error of
  // that read is swallowed, and the parent is told without waiting for it.
  function onFailure() {
    reread().catch(() => {})
    onChanged()
  }

  // An edited person is patched in place, with the phone number as the one field that changes. An
  // added person has no id here yet, so the list is read again to get the complete record.
  function onSaved(phone: string) {
    close()
    if (item) {
      const edited = { ...item, mobileNo: withLeadingZero(phone) }
      setPersons(persons.map(person => (person.id === item.id ? edited : person)))
      onEdited?.(edited)
    } else reread().catch(toastFailure)
    onChanged()
  }

  function onDeleted() {
    close()
    // `close` changes only `sheet`, so `item` still names the person who was being edited.
    setPersons(persons.filter(({ id }) => id !== item?.id))
    onChanged()
    if (item?.id === selectedInsuredId) onSelect({})
  }

  return (
    <Box flexShrink={1} paddingHorizontal="spacingX8" paddingBottom="spacingX6" gap="spacingX8">
      <ScrollView style={{ maxHeight: px(300) }}>
        {persons.map(person => {
          // With nothing selected, both ids are undefined for the own record, and its row shows as
          // chosen.
          const isChosen = person.id === selectedInsuredId
          return (
            <Flex key={person.id ?? 'own'} gap="spacingX6" borderBottomWidth={1} borderColor="colorSeparateLine">
              <Pressable
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => onSelect(person)}
                style={{ flex: 1 }}
              >
                <Flex height={px(49)} gap="spacingX4">
                  <IconFont
                    name={isChosen ? 'CheckboxFill' : 'CheckboxOutline'}
                    size={px(18)}
                    color={isChosen ? colors.colorPrimary : colors.colorTextAssist}
                  />
                  <Text flex={1} variant="fontT3" color="colorTextMain" numberOfLines={2}>
                    {displayName(person)}
                  </Text>
                </Flex>
              </Pressable>
              {isRelative(person) ? (
                <Link text="Edit" hasArrow={false} onPress={() => edit(person)} />
              ) : (
                <Link text="View" hasArrow={false} onPress={view} />
              )}
            </Flex>
          )
        })}
      </ScrollView>
      <MainButton title="Add" onPress={() => edit()} />
      <OwnRecordSheet visible={sheet === 'own'} item={persons[0]} onClose={close} />
      <Popup avoidsKeyboard header={false} visible={sheet === 'editor'} onClose={close}>
        <InsuredPersonEditor
          key={editing.count}
          editMode={item ? 2 : 1}
          item={item}
          insuredChildType={insuredChildType}
          onCancel={close}
          onEditCallback={onSaved}
          onDeleteCallback={onDeleted}
          onFailure={onFailure}
        />
      </Popup>
    </Box>
  )
}
