/*
 * Lets the user tick who shares the bill and add people from the phone's contacts. The list and
 * the visibility belong to the caller; the sheet only reports changes as functions from the old
 * list to the new one. Adding a contact closes the sheet, waits for the host's contact page,
 * merges the number into the list and opens the sheet again.
 */
import RNBridge from 'app/bridge'
import { getPhoneNumberWithoutCountryCode, pickContactNumber } from 'app/bridge/phone'
import { AdaptStyleSheet, digitsOnly, isFastClick, pxToDp, validLocalNumber } from 'app/utils'
import { Box, Button, Flex, IconFont, Popup, Text, useTheme } from 'design-kit'
import { ScrollView, TouchableOpacity } from 'react-native'
import { type Person, pick } from '../people'
import { nameOf } from '../statement'
import { LoadAvatarImage } from './LoadAvatarImage'

interface MembersSheetProps {
  visible: boolean
  people: Person[]
  /**
   * Takes a function rather than a finished list, because the list may have changed while a
   * contact was being picked.
   */
  onChange: (change: (people: Person[]) => Person[]) => void
  /** Opens the sheet again after a contact was picked: it cannot stay open below the host's page. */
  onOpen: () => void
  onClose: () => void
}

/** The people who share the bill: the requester, members of a group, and contacts of the phone. */
export function MembersSheet({ visible, people, onChange, onOpen, onClose }: MembersSheetProps) {
  // Finds the person by object identity, so it must be an entry of the current list. That entry is
  // replaced by a copy and the others keep their identity.
  const toggle = (person: Person) =>
    onChange(all => all.map(each => (each === person ? { ...each, isPicked: !each.isPicked } : each)))

  async function addContact() {
    // Drops a quick second press, which would otherwise ask for the contact page twice.
    if (isFastClick()) return
    onClose()
    const picked = await pickContactNumber()
    // Contacts contain blanks, brackets and country codes.
    const local = getPhoneNumberWithoutCountryCode(digitsOnly(picked))
    // Checked against the host's country. A falsy result means that the digits are no valid number
    // there.
    const payerPhone = validLocalNumber(local, RNBridge.getCountryLocale())
    // A valid number goes to `pick`, an unusable one gives a toast, and if nothing was picked the
    // list stays as it is without a message.
    if (payerPhone) onChange(all => pick(all, [{ payerPhone }]))
    else if (picked) RNBridge.showLongToast('This contact has no valid mobile number.')
    onOpen()
  }

  // A person added from the contacts brings only a phone number, so the row falls back to its
  // index as key.
  return (
    <Popup visible={visible} title="Split bill with" titleStyle={styles.title} onClose={onClose}>
      <ScrollView style={styles.list}>
        {people.map((person, index) => (
          <PersonRow key={person.payerMemberId ?? index} person={person} onPress={() => toggle(person)} />
        ))}
      </ScrollView>
      <Flex style={styles.buttons}>
        <Box flex={1}>
          <Button block type="secondary" title="Add Contact" onPress={addContact} />
        </Box>
        <Box flex={1}>
          <Button block title="Done" onPress={onClose} />
        </Box>
      </Flex>
    </Popup>
  )
}

/**
 * Holds no state of its own: the icon and the checkbox state for screen readers both follow
 * `isPicked`.
 */
function PersonRow({ person, onPress }: { person: Person; onPress: () => void }) {
  const { colors } = useTheme()
  const { isPicked, owner, payerHeadPortrait } = person
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isPicked }}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.row}
    >
      <LoadAvatarImage source={{ uri: payerHeadPortrait }} style={styles.avatar} />
      <Text variant="fontT3" color="colorTextMain" numberOfLines={1} flex={1}>
        {owner ? 'You' : nameOf(person, '')}
      </Text>
      <IconFont
        name={isPicked ? 'checkCircleFilled' : 'circle'}
        size={pxToDp(20)}
        color={isPicked ? colors.colorPrimary : colors.colorTextDisable}
      />
    </TouchableOpacity>
  )
}

/**
 * `list` is as high as its rows and shrinks when there are too many, so the buttons below stay in
 * view.
 */
const styles = AdaptStyleSheet.create({
  title: { justifyContent: 'center' },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingHorizontal: 16 },
  avatar: { width: 36, height: 36, marginRight: 12, borderRadius: pxToDp(18) },
  buttons: { gap: pxToDp(12), paddingVertical: 12, paddingHorizontal: 16 },
})
