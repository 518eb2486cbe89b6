/*
 * Edits the emergency contact of a mutual fund account. The option lists are loaded together with
 * the saved contact, the member's changes are laid over it, and the merged contact is both shown
 * and sent. `ProfilePage` gets `check` and `save`: the first decides whether the fields are valid
 * and makes their errors visible, the second sends the contact.
 */
import { FormField } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { acceptLocalDigits, emailValidator } from 'app/utils'
import { digits, withoutBlanks } from 'design-kit'
import { useState } from 'react'
import { logFundClick } from '../analytics'
import { ProfilePage, type ProfileProps } from './components/AccountPage'
import { OptionChips, optionOf, PickedOption } from './components/choices'
import { contactCreateOrEdit, type EmergencyContact, getEmergencyContact, getEmergencyContactBaseData } from './service'

/** The contact may live abroad: after a "+", all but Nigeria's own country code stays. */
function acceptPhone(text: string) {
  // Looks for a "+" with no digit before it and no 234 after it. "+44" goes on below, while "+234"
  // and a number starting with 0 are treated as local. "+23" still counts as foreign until the 4
  // is typed.
  if (!/^\D*\+(?!234)/.test(text)) return acceptLocalDigits(text)
  const number = digits(15)(text)
  // Puts back the "+" that `digits` leaves out. An undefined result is passed on as it is, or the
  // field would receive "+undefined".
  return number === undefined ? undefined : `+${number}`
}

/** Returns only the first error. Both fields may be empty. */
function faultOf({ email, phoneNo }: EmergencyContact): { email?: string; phoneNo?: string } | undefined {
  if (email && !emailValidator(email)) return { email: 'Invalid email address' }
  const phone = phoneNo?.trim() ?? ''
  // Ten characters pass with any start, eleven only with a leading 0, and nine or fewer fail.
  const isInvalid = phone.length < 10 || (phone.length === 11 && !phone.startsWith('0'))
  // An empty number also has fewer than ten characters, so `phoneNo &&` is what keeps the field
  // optional. A number of blanks only is still an error.
  return phoneNo && isInvalid ? { phoneNo: 'Invalid phone number' } : undefined
}

export default function MutualFundEmergencyContact({ navigation, route }: ProfileProps) {
  // Holds only the fields edited on this page, so the saved contact shows through for the rest.
  const [changes, setChanges] = useState<EmergencyContact>({})
  const [wasTried, setWasTried] = useState(false)
  // Only mode 1 fetches a saved contact, and `Number` also accepts the mode as text. Otherwise the
  // form starts empty.
  const load = useLoad(async () => ({
    ...dataOf(await getEmergencyContactBaseData()),
    saved: Number(route.params?.mode) === 1 ? (await getEmergencyContact()).data : undefined,
  }))
  const { genderList, relationshipList, saved } = load.data ?? {}
  const { name = '', email = '', phoneNo = '', residentialAddress = '', ...chosen } = { ...saved, ...changes }
  const relationship = optionOf(relationshipList, chosen.relationship)
  const gender = chosen.gender || null
  // The relationship is sent as the key of a listed option. If no option is found for it, null is
  // sent.
  const contact = { name, gender, residentialAddress, phoneNo, email, relationship: relationship?.key ?? null }
  const fault = wasTried ? faultOf(contact) : undefined

  // Builds the handler for one field. The update works on the latest changes, so two edits in a
  // row do not overwrite each other.
  const change = (field: keyof EmergencyContact) => (value: unknown) =>
    setChanges(before => ({ ...before, [field]: value }))

  function check() {
    // UNCONFIRMED(analytics): this element.
    logFundClick('EmergencyContact_Submit')
    setWasTried(true)
    // Calls `faultOf` directly, because `fault` still belongs to the render before `setWasTried`
    // and is undefined on the first attempt.
    return !faultOf(contact)
  }

  return (
    <ProfilePage
      navigation={navigation}
      title="Emergency Contact"
      tip="We only contact this person if we cannot reach you about your investments."
      load={load}
      canSave={!!name.trim()}
      check={check}
      save={() => contactCreateOrEdit(contact)}
    >
      <FormField required label="Full Name" placeholder="Enter full name" value={name} onChangeText={change('name')} />
      <OptionChips label="Gender" options={genderList} chosen={[gender]} onPress={change('gender')} />
      <PickedOption
        label="Relationship"
        options={relationshipList}
        shown={relationship?.value}
        onPick={({ key }) => change('relationship')(key)}
      />
      <FormField
        label="Phone Number"
        placeholder="Enter phone number"
        keyboardType="phone-pad"
        accept={acceptPhone}
        value={phoneNo}
        onChangeText={change('phoneNo')}
        error={fault?.phoneNo}
      />
      <FormField
        label="Email Address"
        placeholder="Enter email address"
        keyboardType="email-address"
        autoCapitalize="none"
        accept={withoutBlanks()}
        value={email}
        onChangeText={change('email')}
        error={fault?.email}
      />
      <FormField
        label="Residential Address"
        placeholder="Enter address"
        value={residentialAddress}
        onChangeText={change('residentialAddress')}
      />
    </ProfilePage>
  )
}
