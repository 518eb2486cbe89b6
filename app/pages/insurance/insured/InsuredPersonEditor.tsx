/*
 * Provides the sheet for adding a relative, changing a relative's phone or deleting the entry.
 * Confirm checks the fields before save sends them, while Delete asks first; both pass through the
 * same run and end in fail when something throws. The editor neither holds the list nor closes
 * itself: it reports through its callbacks, and the caller has to act on them.
 */
import RNBridge from 'app/bridge'
import { withBlockingLoader, withPageLoading } from 'app/bridge/hostLoader'
import { formatLocalTime, isIOS, useOneAtATime, usePause } from 'app/utils'
import { Box, CloseButton, Flex, px, Separator, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { logClick } from '../analytics'
import { Field, GenderField, NameFields, NO_GENDER, PhoneField } from '../components/fields'
import { MainButton } from '../components/parts'
import { pickDay, tellInsuranceFailure, useForm } from '../form'
import { DIALOG_LEAVES, isConfirmed } from '../order/dialogs'
import { nameErrors, phoneError, withLeadingZero } from '../rules'
import { deleteInsuredInfo, editInsuredInfo, saveInsuredInfo } from '../service'
import type { Insured } from '../types'
import { birthDayError, RELATIONS, relationName } from './model'

/**
 * The close button is placed absolutely, so it takes no width and the title stays centred.
 */
export const InsuredSheetHeader = ({ title, callback }: { title: string; callback: () => void }) => (
  <Flex height={px(52)} justifyContent="center">
    <Text accessibilityRole="header" variant="fontT5" color="colorTextMain">
      {title}
    </Text>
    <CloseButton onPress={callback} style={styles.close} />
  </Flex>
)

/**
 * selectTag is called on a press, not for the preselected entry. The start value of 1 must
 * therefore equal the one the editor keeps in relations.
 */
export function RelationChooser({ selectTag }: { selectTag: (relation: (typeof RELATIONS)[number]) => void }) {
  const { colors } = useTheme()
  const [chosenId, setChosenId] = useState(1)
  return (
    <>
      <Flex gap="spacingX4" paddingVertical="spacingX6">
        {RELATIONS.map(relation => (
          <Pressable
            key={relation.id}
            accessibilityRole="radio"
            aria-checked={relation.id === chosenId}
            onPress={() => {
              setChosenId(relation.id)
              selectTag(relation)
            }}
            style={[
              styles.pill,
              { borderColor: colors[relation.id === chosenId ? 'colorPrimary' : 'colorSeparateLine'] },
            ]}
          >
            <Text variant="fontT2" color={relation.id === chosenId ? 'colorPrimary' : 'colorTextMain'}>
              {relation.name}
            </Text>
          </Pressable>
        ))}
      </Flex>
      <Separator />
    </>
  )
}

const REMOVE = 'Are you sure you want to remove the insured?'

/**
 * Resolves to true or false on both platforms. On iOS a rejected promise counts as "no", so a
 * dialog that fails deletes nothing.
 */
const wantsRemoval = () =>
  isIOS()
    ? RNBridge.showChooseAlear(REMOVE, '', 'Cancel', 'Confirm').then(
        () => true,
        () => false,
      )
    : isConfirmed({ title: 'Confirm', content: REMOVE })

interface EditorProps {
  /** 1 adds a relative; 2 changes the phone of `item`, or deletes it. */
  editMode: 1 | 2
  item?: Insured
  insuredChildType?: string
  onCancel: () => void
  /** Gets the phone as typed. */
  onEditCallback: (mobileNo: string) => void
  onDeleteCallback?: () => void
  /** The change may have been made all the same, when only its reply was lost. */
  onFailure?: () => void
}

/**
 * editMode decides what can be changed: a new relative has all fields open, an existing one only
 * the phone.
 */
export function InsuredPersonEditor(props: EditorProps) {
  const { editMode, item = {}, insuredChildType, onCancel, onEditCallback, onDeleteCallback, onFailure } = props
  const isNew = editMode === 1
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const [relations, setRelations] = useState(1)
  // The form holds strings throughout. A gender of 1 becomes '1' and a missing one '', which
  // confirm reports for a new relative; save turns it back into a number.
  const { values, typed, picked, passes, scrollRef } = useForm({
    firstName: item.firstName ?? '',
    lastName: item.lastName ?? '',
    birthDay: formatLocalTime(item.birthDay, 'YYYY-MM-DD'),
    gender: String(item.gender ?? ''),
    mobileNo: item.mobileNo ?? '',
  })

  // An edit sends the id and phone alone. For a new relative all white space is removed from the
  // names, also within them: "Mary Ann" is sent as "MaryAnn".
  function save() {
    const mobileNo = withLeadingZero(values.mobileNo)
    if (!isNew) return editInsuredInfo({ id: item.id, mobileNo })
    const [firstName, lastName] = [values.firstName, values.lastName].map(name => name.replace(/\s/g, ''))
    const { gender, birthDay } = values
    return saveInsuredInfo({ relations, firstName, lastName, gender: Number(gender), birthDay, mobileNo })
  }

  // Tells the member first, then lets the caller find out what the back-end really holds.
  function fail(error: unknown) {
    tellInsuranceFailure(error)
    onFailure?.()
  }

  function confirm() {
    logClick(isNew ? 'InsuranceDetail_Add_Confirm' : 'InsuranceDetail_Edit_Confirm')
    // For an edit this is false, and spreading false adds nothing, so only the phone is checked.
    const personErrors = isNew && {
      ...nameErrors(values),
      birthDay: birthDayError(values.birthDay, insuredChildType),
      gender: !values.gender && NO_GENDER,
    }
    if (!passes({ ...personErrors, mobileNo: phoneError(values.mobileNo) })) return
    run(async () => {
      await withPageLoading(save)
      // Also when the sheet was closed meanwhile: the list has changed all the same.
      RNBridge.showShortToast(isNew ? 'Added Successfully' : 'Edited Successfully')
      // Reached only if save succeeded. The value has no leading zero added, unlike the one sent.
      onEditCallback(values.mobileNo)
    }).catch(fail)
  }

  // The question lies inside run, so the editor counts as busy while it is open. A "no" ends
  // quietly, without a call to fail.
  const remove = () =>
    run(async () => {
      logClick('InsuranceDetail_Edit_Delete')
      if (!(await wantsRemoval())) return
      // Gives the question time to leave the screen before the loader covers it.
      await pause(DIALOG_LEAVES)
      await withBlockingLoader(() => deleteInsuredInfo(item.id))
      onDeleteCallback?.()
    }).catch(fail)

  return (
    <Box flexShrink={1} paddingHorizontal="spacingX8">
      <InsuredSheetHeader title={isNew ? 'Add Insured' : 'Edit Insured'} callback={onCancel} />
      <ScrollView ref={scrollRef} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        {isNew && <RelationChooser selectTag={({ id }) => setRelations(id)} />}
        {!isNew && <Field label="Relation" value={relationName(item)} editable={false} />}
        <NameFields typed={typed} editable={isNew} />
        {isNew && <Field label="Date of Birth" {...picked('birthDay', () => pickDay('Select Date of Birth'))} />}
        {!isNew && <Field label="Date of Birth" value={values.birthDay} editable={false} />}
        <GenderField typed={typed} editable={isNew} />
        <PhoneField typed={typed} />
      </ScrollView>
      <Flex gap="spacingX6" paddingVertical="spacingX6">
        {!isNew && (
          <Box flex={1}>
            <MainButton type="secondary" title="Delete" onPress={remove} />
          </Box>
        )}
        <Box flex={1}>
          <MainButton title="Confirm" disabled={isRunning} onPress={confirm} />
        </Box>
      </Flex>
    </Box>
  )
}

/**
 * A pill's radius is half its height, 14 of 28, and flex shares the row equally among the
 * relations.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', right: 0 },
  pill: {
    flex: 1,
    height: px(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: px(14),
  },
})
