/*
 * Asks where, when and by whom a vehicle was inspected, as a step between the vehicle form and the
 * contact form. It sends nothing to the back-end: the answers join the route parameters, and the
 * contact form includes them in its quotation request.
 */
import type { Navigation } from 'app/bridge'
import { FormCard } from 'app/components/savings'
import { logClick } from '../analytics'
import { AddressField, Field, PhoneField } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { Hint, MainButton } from '../components/parts'
import { pickDay, pickEntry, useForm } from '../form'
import { nameError, phoneError } from '../rules'
import { areaEntries, type MotorParams } from './model'

export default function InspectionInformation(props: { navigation: Navigation; route: { params?: MotorParams } }) {
  const { navigation } = props
  const params = props.route.params ?? {}
  // The length is tested because the vehicle form passes an empty array when there are no channel
  // areas, and `??` would keep that empty list. The member's own areas then fill the picker.
  const states = areaEntries(params.channelsAreaList?.length ? params.channelsAreaList : params.userAddress)
  const { values, typed, picked, passes, scrollRef } = useForm({
    address: '',
    state: '',
    officer: '',
    mobileNo: '',
    date: '',
  })

  function next() {
    logClick('ContactInformation_Next')
    const { address, state, officer, mobileNo, date } = values
    // Each entry is an error text, or a falsy value when the field is in order.
    const isComplete = passes({
      address: !address.trim() && 'Please Enter address',
      state: !state && 'Please select state',
      officer: nameError(officer, 'Please Enter Inspector'),
      mobileNo: phoneError(mobileNo, 'Please enter Inspector’s phone', 'Please enter 11-digits'),
      date: !date && 'Please select Inspection Date',
    })
    const inspection = {
      inspectionAddress: address,
      inspectionState: state,
      inspectionOfficer: officer,
      inspectionMobileNo: mobileNo,
      inspectionDate: date,
    }
    // All earlier parameters must travel on, because the contact form reads the vehicle, the areas
    // and the member's details from them. The mere presence of `inspection` also tells that form
    // to remove three screens instead of two after the quotation.
    if (isComplete) navigation.navigate('ContactInformation', { ...params, inspection })
  }

  return (
    <InsurancePage
      scrollRef={scrollRef}
      navigation={navigation}
      title="Inspection Information"
      foot={<MainButton title="Next" onPress={next} />}
    >
      <Hint>Where, when and by whom the vehicle was inspected</Hint>
      <FormCard>
        <AddressField typed={typed} />
        <Field label="State" {...picked('state', async () => (await pickEntry('State', states))?.stateName)} />
        <Field label="Inspector" placeholder="Please enter the name" maxLength={40} {...typed('officer')} />
        <PhoneField label="Inspector’s Phone" typed={typed} />
        <Field label="Inspection Date" {...picked('date', () => pickDay('Select Inspection Date'))} />
      </FormCard>
    </InsurancePage>
  )
}
