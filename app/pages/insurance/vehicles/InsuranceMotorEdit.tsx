/*
 * Lets a member change the value, state, city and address of a saved vehicle, and shows its other
 * details as plain rows. The record from the route is turned into `saved`, which both fills the
 * form and is what later edits are compared with. The loaded configuration supplies the areas from
 * which the state and city lists are worked out again on each render. A submission is checked, its
 * value is turned into minor units and sent, and after a short success message the page closes.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { FormCard } from 'app/components/savings'
import { dataOf, isLeftToHost, useLoad } from 'app/request'
import { acceptTypedAmount, amountFormat, decimalToCents, numToCents, useOneAtATime, usePause } from 'app/utils'
import { Modal, Text, Toast } from 'design-kit'
import { AddressField, Field } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { MainButton, TextValue } from '../components/parts'
import { VALUE_TOO_HIGH, VEHICLE_VALUE } from '../constants'
import { pickText, useForm } from '../form'
import { namesIn, namesOf } from '../rules'
import { editVehicleInfo, vehicleConfigInfo } from '../service'
import { PIMotorDetailModel } from './model'

/** How long the success shows before the page is left, in ms. */
const SUCCESS_SHOWS = 2000

/**
 * The names match the keys of `saved`. Submit looks at these for a change and for open errors, so
 * a new editable field has to be added in both places.
 */
const FIELDS = ['vehicleValue', 'stateName', 'cityName', 'address'] as const

/**
 * Applies to a changed address: 50 characters pass and 51 do not.
 */
const LONGEST_ADDRESS = 50

/**
 * A code that is not listed here shows as an empty text in the details.
 */
const BODY_TYPES: Record<number, string> = { 1: 'Saloon', 2: 'SUV' }

/**
 * Gives a message, or `false` if the value is accepted. The typed text is converted first because
 * the limits are in minor units. Both comparisons are strict, so a value equal to either limit
 * passes.
 */
function valueError(typed: string) {
  const value = decimalToCents(typed)
  if (value < VEHICLE_VALUE.least) return 'Vehicle value can not be less than 1,000,000'
  return value > VEHICLE_VALUE.most && VALUE_TOO_HIGH
}

/**
 * Opens the picker on the current choice. `indexOf` gives -1 for a name that is not in the list,
 * and `Math.max` makes that 0: with the names A and B, B starts at 1, while an unknown C starts at
 * 0, on A.
 */
const pickName = (title: string, names: string[], chosen: string) =>
  pickText(title, names, Math.max(names.indexOf(chosen), 0))

/**
 * The titles are the keys of the object and also the React keys, so two rows of one card cannot
 * share a title. Rows appear in the order in which they are written.
 */
const Details = ({ rows }: { rows: Record<string, string> }) => (
  <FormCard paddingVertical="spacingX2">
    {Object.entries(rows).map(([title, value]) => (
      <TextValue key={title} {...{ title, value }} />
    ))}
  </FormCard>
)

/** Of a saved vehicle only the value and the owner's address can be changed. */
export default function InsuranceMotorEdit({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { data?: object } }
}) {
  const { run } = useOneAtATime()
  const pause = usePause()
  // Built without a navigation, since just the fields are read here and `on_edit` is not used.
  const vehicle = PIMotorDetailModel.init(route.params?.data)
  // The value is stored as formatted text, because the form compares texts. It must have the same
  // format that `writeOutValue` produces, or leaving the field untouched would look like a change.
  const saved = {
    vehicleValue: amountFormat(vehicle.vehicleValue),
    stateName: vehicle.stateName,
    cityName: vehicle.cityName,
    address: vehicle.address,
  }
  const { values, set, setError, errorOf, typed, picked, passes, scrollRef } = useForm(saved)
  const load = useLoad(() => vehicleConfigInfo().then(dataOf))
  const areas = load.data?.areaList
  // The cities follow the state now in the form, not the saved one.
  const [states, cities] = [namesOf(areas), namesIn(areas, values.stateName)]

  // An emptied field does not count as a change, so clearing the address and nothing else leaves
  // Submit disabled.
  const isChanged = FIELDS.some(name => values[name] && values[name] !== saved[name])
  /** What the vehicle never had may stay empty. */
  const misses = (name: (typeof FIELDS)[number]) => !values[name] && !!saved[name]

  /** Formats the value like the saved one, with kobo, so that typing the same value again is no change. */
  function writeOutValue() {
    // Runs when the field loses focus. A text that gives no number stays as typed and gets the
    // message, while an empty field passes its own empty text as the error.
    const value = numToCents(values.vehicleValue)
    if (value !== undefined) set('vehicleValue', amountFormat(value))
    else setError('vehicleValue', values.vehicleValue && 'Incorrect Vehicle Value Entry')
  }

  async function pickCity() {
    // Tests the list rather than just a non-empty name, because a saved state that is no longer
    // listed has no cities to offer. In that case the alert is shown and the result is
    // `undefined`, so no city is picked.
    if (states.includes(values.stateName)) return pickName('Please select city', cities, values.cityName)
    return void Modal.alert({ title: 'Reminder', content: 'Please select state', okText: 'Confirm' })
  }

  function submit() {
    // Each entry is a message or a falsy value. An address longer than the limit that was already
    // saved passes while it is unchanged, so it does not stop a member who only corrects the
    // value.
    const isComplete = passes({
      vehicleValue: valueError(values.vehicleValue),
      cityName: misses('cityName') && 'Please select city',
      address: misses('address')
        ? 'Please enter address'
        : values.address !== saved.address &&
          values.address.length > LONGEST_ADDRESS &&
          `Please use at most ${LONGEST_ADDRESS} characters`,
    })
    if (!isComplete) return
    const { id, email } = vehicle
    // The number must come after the spread, or the formatted text from the form would replace it.
    // `id` and `email` are taken from the vehicle because the form does not hold them.
    const change = { ...values, vehicleValue: decimalToCents(values.vehicleValue), email, id }
    // The pause and the closing of the page belong to the same run as the request, so the
    // submission is not finished while the success message shows. A failure skips both and keeps
    // the page open with what was typed.
    run(async () => {
      await withPageLoading(() => editVehicleInfo(change))
      Toast.success({ content: 'Submitted successfully' })
      await pause(SUCCESS_SHOWS)
      RNBridge.pop(navigation)
    }).catch(error => isLeftToHost(error) || Toast.failed({ content: 'Submitted fail' }))
  }

  return (
    <InsurancePage
      {...{ navigation, load, scrollRef }}
      title="Edit Vehicle"
      foot={load.data && <MainButton title="Submit" disabled={!isChanged || FIELDS.some(errorOf)} onPress={submit} />}
    >
      <FormCard>
        <Field
          label="Vehicle Value"
          placeholder="Please enter vehicle value"
          keyboardType="decimal-pad"
          accept={acceptTypedAmount}
          addonInputBefore={
            <Text variant="fontT4_M" color="colorTextMain">
              ₦
            </Text>
          }
          {...typed('vehicleValue')}
          onBlur={writeOutValue}
        />
        <Field
          label="State"
          {...picked('stateName', () => pickName('Please select state', states, values.stateName), 'cityName')}
          placeholder="Please select state"
          // A state that is no longer on the list has to be selected again.
          value={states.includes(values.stateName) ? values.stateName : ''}
        />
        <Field
          label="City"
          {...picked('cityName', pickCity)}
          placeholder="Please select city"
          value={cities.includes(values.cityName) ? values.cityName : ''}
        />
        <AddressField typed={typed} />
      </FormCard>
      <Details
        rows={{
          'Vehicle Make': vehicle.vehicleMake,
          'Vehicle Model': vehicle.vehicleModel,
          'Chassis No.': vehicle.chassisNo,
          'Body Type': BODY_TYPES[vehicle.bodyType] ?? '',
          Color: vehicle.color,
          'Manu. Year': vehicle.manuYear,
          'Engine No.': vehicle.engineNo,
        }}
      />
      <Details
        rows={{
          'First Name': vehicle.firstName,
          'Last Name': vehicle.lastName,
          Gender: vehicle.gender === 1 ? 'Male' : 'Famale',
          'Date of Birth': vehicle.birthDay,
        }}
      />
    </InsurancePage>
  )
}
