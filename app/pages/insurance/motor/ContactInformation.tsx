/*
 * Collects the address and identity of the vehicle's owner and sends them with everything the
 * earlier steps gathered. The route parameters bring the vehicle, the areas to choose from, the
 * known details of the member and, for one kind of insurance, the inspection. After the checks
 * pass, a single quotation request carries it all. A purchase then goes on to the quoted order,
 * while a vehicle that is only being added leads back to the list of vehicles.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { backToPage } from 'app/bridge/back'
import { withPageLoading } from 'app/bridge/hostLoader'
import { FormCard } from 'app/components/savings'
import { dataOf, dataOr } from 'app/request'
import { formatLocalTime, useOneAtATime } from 'app/utils'
import { digits } from 'design-kit'
import { logClick } from '../analytics'
import { AddressField, EmailField, Field, GenderField, NameFields, PhoneField } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { Hint, MainButton } from '../components/parts'
import { NEM_CX_TYPE } from '../constants'
import { askForState, pickDay, pickEntry, pickText, tellInsuranceFailure, useForm } from '../form'
import { replaceScreens } from '../navigation'
import { emailError, insuranceCodeType, nameErrors, phoneError } from '../rules'
import { quotation } from '../service'
import type { Area } from '../types'
import { areaEntries, type MotorParams } from './model'

/**
 * Gives the name of the area and not its code, as the form keeps and sends names. It gives
 * undefined when nothing is picked.
 */
const pickArea = async (title: string, areas?: Area[]) => (await pickEntry(title, areaEntries(areas)))?.stateName

/** The owner of the vehicle. It ends with the quotation, by which the back-end also saves the vehicle. */
export default function ContactInformation({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: MotorParams }
}) {
  const { insuranceCode, insuranceName, registrationNo, isAdd, motorInfo, inspection, userAddress, insured } =
    route.params ?? {}
  // This decides which fields are compulsory: CX_LW needs a city and shows no ID fields, while the
  // other kinds need an ID type and number and may leave the city empty.
  const needsId = insuranceCodeType(insuranceCode) !== NEM_CX_TYPE.CX_LW
  const { run } = useOneAtATime()
  const { values, set, typed, picked, passes, scrollRef } = useForm({
    stateName: '',
    cityName: '',
    address: insured?.address ?? '',
    email: insured?.email ?? '',
    firstName: insured?.firstName ?? '',
    lastName: insured?.lastName ?? '',
    birthDay: formatLocalTime(insured?.birthDay, 'YYYY-MM-DD'),
    gender: String(insured?.gender ?? ''),
    mobileNo: insured?.mobileNo ?? '',
    idType: '',
    idNumber: '',
  })
  // These three are taken out because they are not sent as typed: the gender becomes a number, and
  // the ID type and number become bvn or nin. The rest goes into the contact unchanged.
  const { idType, idNumber, gender, ...owner } = values
  // Areas are matched by name, because the form holds no code. Before a state is chosen there are
  // no cities, so the City field asks for the state instead of opening a list.
  const cities = userAddress?.find(({ areaName }) => areaName === owner.stateName)?.children

  async function pickIdType() {
    const type = await pickText('ID Type', ['BVN', 'NIN'])
    // The number stays; its error named the other type.
    if (type) set('idNumber', idNumber)
    return type
  }

  // A failed request is not caught here. The button's handler passes the rejection to
  // tellInsuranceFailure, so another caller would have to do the same.
  async function next() {
    logClick('ContactInformation_Next')
    // The vehicle form passes an empty object when the back-end knows no details, and that gets
    // through. Only a missing object stops the member here.
    if (!insured) return RNBridge.showShortToast('need user info')
    const isComplete = passes({
      stateName: !owner.stateName && 'Please select state',
      cityName: !needsId && !owner.cityName && 'Please select city',
      address: !owner.address.trim() && 'Please Enter address',
      email: emailError(owner.email),
      ...nameErrors(owner),
      birthDay: !owner.birthDay && 'Please select date of birth',
      mobileNo: phoneError(owner.mobileNo),
      idType: needsId && !idType && 'Please select ID Type',
      idNumber: needsId && idNumber.length !== 11 && `Please enter 11-digit ${idType} number`,
    })
    if (!isComplete) return

    // With type NIN and number 12345678901, bvn is '' and nin is '12345678901'. When no ID is
    // needed, both are null.
    const numberOf = (type: string) => (needsId ? (idType === type ? idNumber : '') : null)
    const contact = {
      ...owner,
      gender: gender ? Number(gender) : undefined,
      bvn: numberOf('BVN'),
      nin: numberOf('NIN'),
    }
    // The registration number comes after the spread, so the one from the route wins over any in
    // motorInfo. Kinds without an inspection step send an empty object.
    const body = { insuranceCode, contact, vehicle: { ...motorInfo, registrationNo }, inspection: inspection ?? {} }
    // A vehicle that is only added needs no price.
    const quote = await run(() => withPageLoading(() => quotation(body).then(isAdd ? dataOr({}) : dataOf)))
    // An added vehicle gets `{}` as its fallback, which is truthy, so an answer without data still
    // counts as success and reaches the navigation below.
    if (!quote) return
    if (!isAdd) {
      // The vehicle is saved, so remove the forms: the member must not go back to them, least of all after paying.
      const forms = inspection ? 3 : 2
      // The count must match the forms that were opened: the vehicle form and this one make two,
      // and the inspection form between them makes three. A new step in this flow has to change
      // it.
      replaceScreens(navigation, forms, 'AutoMotorInsurance', { ...quote, insuranceCode, insuranceName })
    } else if (navigation.getState().routes.some(({ name }) => name === 'InsuranceMotorSelect')) {
      // The step back is taken only if the list is among the open screens, hence the search of the
      // navigation state first.
      backToPage(navigation, 'InsuranceMotorSelect')
    }
  }

  return (
    <InsurancePage
      scrollRef={scrollRef}
      navigation={navigation}
      title="Contact Information"
      foot={<MainButton title="Next" onPress={() => next().catch(tellInsuranceFailure)} />}
    >
      <Hint>Where the vehicle is kept, and who owns it</Hint>
      <FormCard>
        <Field label="State" {...picked('stateName', () => pickArea('State', userAddress), 'cityName')} />
        <Field
          label="City"
          {...picked('cityName', () => (owner.stateName ? pickArea('City', cities) : askForState()))}
        />
        <AddressField typed={typed} />
        <EmailField typed={typed} isOptional />
      </FormCard>
      <FormCard>
        <NameFields typed={typed} />
        <Field label="Date of Birth" {...picked('birthDay', () => pickDay('Select Date of Birth'))} />
        <GenderField typed={typed} />
        <PhoneField typed={typed} />
        {needsId && (
          <>
            <Field label="ID Type" {...picked('idType', pickIdType)} />
            <Field
              label="ID Number"
              placeholder="11 digits"
              keyboardType="numeric"
              accept={digits(11)}
              {...typed('idNumber')}
            />
          </>
        )}
      </FormCard>
    </InsurancePage>
  )
}
