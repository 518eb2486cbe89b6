/*
 * Collects the details of a vehicle and passes them to the next step of the purchase. The kind of
 * insurance decides which fields are shown and required, and whether the inspection form or the
 * contact form follows. The lists to pick from come with one configuration request, except the
 * models, which are read for the chosen make. Makes and models are picked in a searchable popup
 * that reports through onSelect, while the other lists return their choice directly to the field.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withReadLoading } from 'app/bridge/hostLoader'
import { FormCard, InfoMark } from 'app/components/savings'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { acceptTypedAmount, decimalToCents } from 'app/utils'
import { deviceHeight, Popup } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { logClick } from '../analytics'
import { Field } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { Hint, MainButton } from '../components/parts'
import { NEM_CX_TYPE } from '../constants'
import { type PickerEntry, pickEntry, pickText, useForm } from '../form'
import { insuranceCodeType } from '../rules'
import { vehicleConfigInfo, vehicleModelListByMake } from '../service'
import { acceptPrinted, entriesOf, type MotorParams, sortedByName, vehicleValueError } from './model'
import { showClassNoModal, showEngineNoModal } from './numberHelp'
import { SectionSearchPicker } from './SectionSearchPicker'

/**
 * Forty years as text, newest first, worked out once when the module loads. In 2025 they run from
 * '2025' down to '1986'.
 */
const YEARS = Array.from({ length: 40 }, (_, back) => String(new Date().getFullYear() - back))

const LISTS = { make: 'Vehicle Make', model: 'Vehicle Model' }

/**
 * The form holds names while the back-end also wants codes, so this looks the code up when the
 * form is submitted. The match is exact, so the name must be kept just as the list gives it. No
 * match, as for a field left empty, gives ''.
 */
const codeOf = (entries: PickerEntry[], name: string) =>
  entries.find(({ stateName }) => stateName === name)?.stateCode ?? ''

/**
 * Expects a trimmed number. The field itself accepts up to 30 characters, so one that is too long
 * can be typed and is reported here.
 */
function chassisError(chassisNo: string) {
  if (!chassisNo) return 'Please enter Chassis No.'
  return chassisNo.length !== 17 && 'Please enter 17 Chassis No.'
}

export default function MotorInformation({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: MotorParams }
}) {
  const params = route.params ?? {}
  const { insuranceCode } = params
  const kind = insuranceCodeType(insuranceCode)
  // Vehicles insured by value need a body type and a value. The others need a vehicle type and an
  // engine number instead.
  const isByValue = kind === NEM_CX_TYPE.CX_LW
  const { values, set, typed, picked, passes, scrollRef } = useForm({
    make: '',
    model: '',
    chassisNo: '',
    engineNo: '',
    bodyType: '',
    color: '',
    manuYear: '',
    value: '',
    vehicleType: '',
  })
  // Makes and models keep their codes beside the form, because the models are read by the code of
  // the make and their list is not kept after the popup closes.
  const [codes, setCodes] = useState<Record<keyof typeof LISTS, PickerEntry['stateCode']>>({ make: '', model: '' })
  const [picker, setPicker] = useState({
    list: 'make' as keyof typeof LISTS,
    entries: [] as PickerEntry[],
    openings: 0,
  })
  const [showsPicker, setShowsPicker] = useState(false)
  const load = useLoad(() => vehicleConfigInfo(insuranceCode).then(dataOf), {
    // Preselects the type of a vehicle that the back-end already knows in part. Ids are compared
    // as text, since one side may be a number and the other a string. The form stores the name,
    // from which codeOf finds the code again.
    onData: ({ vehicleTypeList }) =>
      set(
        'vehicleType',
        vehicleTypeList?.find(({ id }) => String(id) === String(params.data?.vehicleType))?.name ?? '',
      ),
  })
  const config = load.data ?? {}
  const bodyTypes = entriesOf(config.bodyTypeList)
  const vehicleTypes = entriesOf(config.vehicleTypeList)

  // Each opening raises the counter, which is the key of the picker. React then mounts a new
  // picker, so the search text of the last opening is gone.
  function search(list: keyof typeof LISTS, entries: PickerEntry[]) {
    Keyboard.dismiss()
    setPicker({ list, entries, openings: picker.openings + 1 })
    setShowsPicker(true)
  }

  // Resolves to undefined, because the choice is not known yet: onSelect sets the field later.
  // Names are compared without outer blanks, because the sections are formed from the trimmed name
  // and " Audi" has to stand beside the other names in A.
  const searchMakes = async () =>
    void search(
      'make',
      sortedByName(entriesOf(config.vehicleMakeList), name => name.trim()),
    )

  // The make must come first, as its code is a parameter of the request. On a failure a toast is
  // shown and the picker stays closed.
  async function searchModels() {
    if (!values.make) return void RNBridge.showShortToast('Please select vehicle make')
    const read = () => vehicleModelListByMake(insuranceCode, codes.make).then(dataOf)
    const models = await withReadLoading(read).catch(toastFailure)
    return void (models && search('model', sortedByName(entriesOf(models))))
  }

  // `picker.list` tells whether the entry is a make or a model, so it has to match the list on
  // show. A new make clears the model, which belonged to the old one. The old model code may
  // linger in `codes`, but next() refuses an empty model, and picking one replaces its name and
  // code together.
  function onSelect({ stateName, stateCode }: PickerEntry) {
    setShowsPicker(false)
    set(picker.list, stateName)
    if (picker.list === 'make') set('model', '')
    setCodes({ ...codes, [picker.list]: stateCode })
  }

  const pickName = (title: string, entries: PickerEntry[]) => async () => (await pickEntry(title, entries))?.stateName

  function next() {
    logClick('MotorInformation_Next')
    const { make, model, bodyType, color, manuYear, value, vehicleType } = values
    // The fields allow a blank at the end while the member types, so both numbers are trimmed
    // before they are checked and sent.
    const [chassisNo, engineNo] = [values.chassisNo.trim(), values.engineNo.trim()]
    // A rule that does not apply to this kind yields false, so a field that is not on screen
    // cannot block the member.
    const isComplete = passes({
      make: !make && 'Please select vehicle make',
      model: !model && 'Please select vehicle Model',
      chassisNo: chassisError(chassisNo),
      bodyType: isByValue && !bodyType && 'Please select Body Type',
      color: !color && 'Please select Color',
      manuYear: !manuYear && 'Please select Year',
      value: isByValue && vehicleValueError(value),
      vehicleType: !isByValue && !vehicleType && 'Please select Vehicle Type',
      engineNo: !isByValue && !engineNo && 'Please enter Engine No.',
    })
    if (!isComplete) return
    // Later steps do not load the configuration again: the areas and the member's details go along
    // as parameters. The empty fallbacks matter, since the contact form stops if `insured` is
    // missing altogether.
    navigation.navigate(kind === NEM_CX_TYPE.CX_ENHANCED_3RD ? 'InspectionInformation' : 'ContactInformation', {
      ...params,
      motorInfo: {
        vehicleMakeCode: codes.make,
        vehicleMake: make,
        vehicleModel: model,
        vehicleModelCode: codes.model,
        chassisNo,
        engineNo,
        bodyType: codeOf(bodyTypes, bodyType),
        color,
        manuYear,
        vehicleValue: decimalToCents(value),
        vehicleType: codeOf(vehicleTypes, vehicleType),
      },
      userAddress: config.areaList ?? [],
      channelsAreaList: config.channelsAreaList ?? [],
      insured: config.insured ?? {},
    })
  }

  return (
    <InsurancePage
      scrollRef={scrollRef}
      navigation={navigation}
      title="Vehicle Information"
      load={load}
      foot={load.data && <MainButton title="Next" onPress={next} />}
    >
      <Hint>{`Enter the details of ${params.registrationNo ?? 'your vehicle'} as they are on its papers`}</Hint>
      <FormCard>
        <Field label={LISTS.make} {...picked('make', searchMakes)} />
        <Field label={LISTS.model} {...picked('model', searchModels)} />
        <Field
          label="Chassis No."
          placeholder="17 characters"
          autoCapitalize="characters"
          accept={acceptPrinted(30)}
          addonInputAfter={<InfoMark label="Chassis No." onPress={showClassNoModal} />}
          {...typed('chassisNo')}
        />
        {isByValue && <Field label="Body Type" {...picked('bodyType', pickName('Body Type', bodyTypes))} />}
        <Field label="Color" {...picked('color', () => pickText('Color', config.colorList))} />
        <Field label="Year" {...picked('manuYear', () => pickText('Year', YEARS))} />
        {isByValue ? (
          <Field
            label="Vehicle Value (₦)"
            placeholder="1,000,000 - 40,000,000"
            keyboardType="decimal-pad"
            accept={acceptTypedAmount}
            {...typed('value')}
          />
        ) : (
          <Field label="Vehicle Type" {...picked('vehicleType', pickName('Vehicle Type', vehicleTypes))} />
        )}
        <Field
          label="Engine No."
          placeholder={isByValue ? 'Optional' : 'Please enter'}
          autoCapitalize="characters"
          accept={acceptPrinted(30)}
          addonInputAfter={<InfoMark label="Engine No." onPress={showEngineNoModal} />}
          {...typed('engineNo')}
        />
      </FormCard>
      <Popup header={false} height={deviceHeight * 0.88} visible={showsPicker} onClose={() => setShowsPicker(false)}>
        <SectionSearchPicker
          key={picker.openings}
          data={picker.entries}
          title={LISTS[picker.list]}
          onSelect={onSelect}
          onCancel={() => setShowsPicker(false)}
        />
      </Popup>
    </InsurancePage>
  )
}
