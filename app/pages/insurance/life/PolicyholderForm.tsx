/*
 * Asks for the details that the insurer needs beyond the insured person's record and hands back
 * both merged into one. The configuration read for the product supplies the choices, and the
 * button appears only once it is there. The same form serves two flows: `isForLife` adds two
 * fields along with their checks, and `price` turns the plain button into a price bar. What
 * happens after a valid form is up to the caller's `onDone`.
 */
import type { Navigation } from 'app/bridge'
import { FormCard } from 'app/components/savings'
import { asReceived, dataOf, useLoad } from 'app/request'
import { AddressField, EmailField, Field } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { Hint, MainButton, PriceBar } from '../components/parts'
import { askForState, pickText, useForm } from '../form'
import { emailError, fullName, namesIn, namesOf } from '../rules'
import { getLifeInsureConfigInfo } from '../service'
import type { Insured, LifeConfig, Price, Purchase } from '../types'

interface Props {
  navigation: Navigation
  purchase: Purchase
  /** For a form whose button also places the order. */
  price?: Price
  /** Life cover also asks for marital status and occupation. */
  isForLife?: boolean
  /** Called before any check. */
  onPress?: () => void
  /** Gets the insured person, completed with the form's details. */
  onDone: (insured: Insured, config: LifeConfig) => void
}

export function PolicyholderForm({ navigation, purchase, price, isForLife = false, onPress, onDone }: Props) {
  const { insuranceCode, insured } = purchase
  // Only the email is taken over from the insured person; the rest has to be entered, apart from
  // the medical challenge, which gets a default below.
  const { values, set, typed, picked, passes, scrollRef } = useForm({
    stateName: '',
    lga: '',
    address: '',
    maritalStatus: '',
    occupation: '',
    email: insured?.email ?? '',
    medicalChallenge: '',
  })
  // The first medical challenge on the list is preselected once the configuration arrives. An
  // empty or missing list leaves the field blank, and the check in `next` then stops the form.
  const load = useLoad(() => getLifeInsureConfigInfo(insuranceCode).then(dataOf), {
    onData: ({ medicalChallengeList }) => set('medicalChallenge', medicalChallengeList?.[0] ?? ''),
  })
  // The fallback lets the pickers below be built before the read has finished.
  const config = load.data ?? {}
  // `details` is the form without the two life fields, so that cover which doesn't ask for them
  // doesn't send them as empty text either.
  const { maritalStatus, occupation, ...details } = values

  // Reports the tap, checks the fields and then hands the person over. The caller's `onPress` runs
  // even when the form turns out to be incomplete.
  function next() {
    onPress?.()
    // When `isForLife` is false, the two life checks come out as false and can't block a form that
    // never shows those fields. Address and occupation are trimmed for the check, so spaces alone
    // don't count.
    const isComplete = passes({
      stateName: !details.stateName && 'Please select State',
      lga: !details.lga && 'Please select LGA',
      address: !details.address.trim() && 'Please Enter address',
      maritalStatus: isForLife && !maritalStatus && 'Please select maritalStatus',
      occupation: isForLife && !occupation.trim() && 'Please Enter Occupation',
      email: emailError(details.email, 'Please Enter email'),
      medicalChallenge: !details.medicalChallenge && 'Please select Medical Challenge',
    })
    // The form is spread last, so an email corrected here replaces the one on record. Without an
    // insured person nothing is spread first, and the result holds the form's values alone.
    if (isComplete) onDone({ ...(insured && asReceived(insured)), ...(isForLife ? values : details) }, config)
  }

  // The areas depend on the state, so until one is picked the tap asks for it instead of opening a
  // list.
  const pickArea = () =>
    values.stateName ? pickText('LGA', namesIn(config.areaList, values.stateName)) : askForState()

  return (
    <InsurancePage
      scrollRef={scrollRef}
      navigation={navigation}
      title="Policyholder Information"
      load={load}
      foot={
        load.data && (price ? <PriceBar price={price} onNext={next} /> : <MainButton title="Next" onPress={next} />)
      }
    >
      <Hint>{`The insurer needs these details of ${fullName(insured).trim() || 'the policyholder'}`}</Hint>
      <FormCard>
        <Field label="State" {...picked('stateName', () => pickText('State', namesOf(config.areaList)), 'lga')} />
        <Field label="LGA" {...picked('lga', pickArea)} />
        <AddressField typed={typed} />
        {isForLife && (
          <>
            <Field
              label="Marital Status"
              {...picked('maritalStatus', () => pickText('Marital Status', config.maritalStatusList))}
            />
            <Field label="Occupation" placeholder="Please enter occupation" maxLength={50} {...typed('occupation')} />
          </>
        )}
        <EmailField typed={typed} />
        <Field
          label="Medical Challenge"
          {...picked('medicalChallenge', () => pickText('Medical Challenge', config.medicalChallengeList))}
        />
      </FormCard>
    </InsurancePage>
  )
}
