/*
 * Collects one beneficiary and passes the entry on in one of two ways. Without a `type` this is a
 * step of the purchase, and the entry travels to the confirmation screen as a route parameter.
 * With a `type` that screen is already there, so the entry goes back through its `benefiOperate`
 * callback together with the index and the kind of change.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { Box, Flex } from 'design-kit'
import { logClick } from '../analytics'
import { EmailField, Field, GenderField, NameFields, NO_GENDER, PhoneField } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { Hint, MainButton } from '../components/parts'
import { pickDay, pickText, useForm } from '../form'
import { replaceScreens } from '../navigation'
import { convertToMidnight, emailError, nameErrors, phoneError } from '../rules'
import { getLifeInsureConfigInfo } from '../service'
import type { Beneficiary, Purchase } from '../types'
import { acceptShare, type BenefiOperate, shareError } from './model'

interface Params extends Purchase {
  relationList?: string[]
  /** Missing for the first beneficiary; "edit" for `item`; anything else adds one to the list. */
  type?: string
  index?: number
  item?: Beneficiary
  /**
   * The caller decides this, because only it knows how many beneficiaries there are.
   */
  canDel?: boolean
  benefiOperate?: BenefiOperate
}

const ADULT = 18

export default function BeneficiaryInfo({ navigation, route }: { navigation: Navigation; route: { params?: Params } }) {
  const params = route.params ?? {}
  const { type, index = 0, item = {}, canDel, benefiOperate } = params
  // This read runs even when the relations came with the route; its list then replaces the passed
  // one once it arrives.
  const config = useLoad(() => getLifeInsureConfigInfo(params.insuranceCode).then(dataOf))
  // With a passed list the form shows at once. Without one the page gets `config` as its load, and
  // the buttons stay away until there are relations to pick from.
  const relations = config.data?.relationList ?? params.relationList
  // The form holds text only, so numbers are converted on the way in: a share of 33.3 becomes
  // "33.3", and a missing one becomes an empty field instead of "undefined".
  const { values, typed, picked, passes, scrollRef } = useForm({
    relation: item.relation ?? '',
    percent: String(item.percent ?? ''),
    firstName: item.firstName ?? '',
    lastName: item.lastName ?? '',
    birthDay: item.birthDay ?? '',
    gender: String(item.gender ?? ''),
    email: item.email ?? '',
    mobileNo: item.mobileNo ?? '',
  })

  // Leaves the screen and then reports the entry. For an added entry the index is just the default
  // 0, which `changedList` ignores when it appends.
  function handBack(entry: Beneficiary, change?: string) {
    // A second tap, while the screen is leaving, would add or delete once more.
    if (!navigation.isFocused()) return
    RNBridge.pop(navigation)
    benefiOperate?.(entry, index, change)
  }

  function confirm() {
    logClick('Beneficiary_Add_Confirm')
    // A filled field gives false or undefined here, a failing one its message.
    const isComplete = passes({
      relation: !values.relation && 'Please select relationship with me',
      percent: shareError(values.percent),
      ...nameErrors(values),
      birthDay: !values.birthDay && 'Please select date of birth',
      gender: !values.gender && NO_GENDER,
      email: emailError(values.email, 'Please Enter email'),
      mobileNo: phoneError(values.mobileNo),
    })
    if (!isComplete) return
    // Only the gender is turned back into a number. The share stays text, such as "50", so whoever
    // adds up shares must convert it first.
    const entry = { ...values, gender: Number(values.gender) }
    // The route's own `type` is handed on as the change, so "edit" replaces the entry at `index`
    // and "add" appends. The first beneficiary has no list to go back to yet, so the confirmation
    // screen opens with the whole purchase.
    if (type) handBack(entry, type)
    else replaceScreens(navigation, 2, 'LifeInsuranceInfo', { ...params, beneficiaryEntity: entry })
  }

  const foot = (
    <Flex gap="spacingX6">
      {type === 'edit' && canDel && (
        <Box flex={1}>
          <MainButton type="secondary" title="Remove" onPress={() => handBack(item, 'delete')} />
        </Box>
      )}
      <Box flex={1}>
        <MainButton title="Confirm" onPress={confirm} />
      </Box>
    </Flex>
  )

  return (
    <InsurancePage
      scrollRef={scrollRef}
      navigation={navigation}
      title="Beneficiary"
      load={relations ? undefined : config}
      foot={relations && foot}
    >
      <Hint>Please enter your beneficiary information for claim purpose</Hint>
      <FormCard>
        <Field label="Relationship with me" {...picked('relation', () => pickText('Relationship', relations))} />
        <Field
          label="Percentage (%)"
          placeholder="Please enter percentage"
          keyboardType="decimal-pad"
          accept={acceptShare}
          maxLength={6}
          {...typed('percent')}
        />
        <NameFields typed={typed} />
        <Field
          label="Date of Birth"
          {...picked('birthDay', () => pickDay('Select Date of Birth', convertToMidnight(ADULT)))}
        />
        <GenderField typed={typed} />
        <EmailField typed={typed} />
        <PhoneField typed={typed} />
      </FormCard>
    </InsurancePage>
  )
}
