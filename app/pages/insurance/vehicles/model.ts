import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { decimalToCents, ok_num, ok_str, VXModel } from 'app/utils'
import { Modal } from 'design-kit'
import { VALUE_TOO_HIGH, VEHICLE_VALUE } from '../constants'
import { namesIn, namesOf } from '../rules'
import type { Area } from '../types'
import { PIMotorEditDateItem, PIMotorEditGroup, PIMotorEditInputItem, PIMotorEditSelectItem } from './items'

/** A saved vehicle, with its owner. */
export class PIMotorDetailModel extends VXModel {
  id = ok_num(this.data, 'id')
  registrationNo = ok_str(this.data, 'registrationNo')
  vehicleMake = ok_str(this.data, 'vehicleMake')
  vehicleMakeId = ok_num(this.data, 'vehicleMakeId')
  vehicleModel = ok_str(this.data, 'vehicleModel')
  vehicleModelId = ok_num(this.data, 'vehicleModelId')
  /** In minor units. */
  vehicleValue = ok_num(this.data, 'vehicleValue')
  color = ok_str(this.data, 'color')
  chassisNo = ok_str(this.data, 'chassisNo')
  engineNo = ok_str(this.data, 'engineNo')
  bodyType = ok_num(this.data, 'bodyType')
  manuYear = ok_str(this.data, 'manuYear')
  isCommercial = ok_num(this.data, 'isCommercial')
  firstName = ok_str(this.data, 'firstName')
  lastName = ok_str(this.data, 'lastName')
  gender = ok_num(this.data, 'gender')
  birthDay = ok_str(this.data, 'birthDay')
  mobileNo = ok_str(this.data, 'mobileNo')
  email = ok_str(this.data, 'email')
  stateName = ok_str(this.data, 'stateName')
  cityName = ok_str(this.data, 'cityName')
  address = ok_str(this.data, 'address')

  on_edit = () => {
    const navigation = this.navigation as Navigation | undefined
    navigation?.navigate('InsuranceMotorEdit', { data: this.data })
    logClickEvent('CarInformationList_Edit', 'InsuranceElementClick')
  }
}

const chosenName = ({ source, index = 0 }: PIMotorEditSelectItem): [string, string] => {
  const name = source[index] ?? ''
  return [name, name]
}

function shown(title: string, text: string, key?: string) {
  const item = new PIMotorEditInputItem(title, { key, isDisable: true })
  item.onSetOriginText(text)
  return item
}

/** The form of the edit page: value and address can be changed, the rest is only shown. */
export function buildForm(vehicle: PIMotorDetailModel, areas: Area[] = []) {
  const option = { maxLength: 17, keyboardType: 'decimal-pad', isAmountStyle: true } as const
  const value = new PIMotorEditInputItem('Vehicle Value', { key: 'vehicleValue', option })
  const address = new PIMotorEditInputItem('Address', { key: 'address', option: { maxLength: 50 } })
  const state = new PIMotorEditSelectItem('State', {
    key: 'stateName',
    source: namesOf(areas),
    map: (item, hasMoved) => {
      if (hasMoved) city.onResetSource(namesIn(areas, chosenName(item)[0]))
      return chosenName(item)
    },
  })
  const city: PIMotorEditSelectItem = new PIMotorEditSelectItem('City', {
    key: 'cityName',
    map: chosenName,
    depend: () => {
      if (!state.value) Modal.alert({ title: 'Reminder', content: state.hold, okText: 'Confirm' })
      return !!state.value
    },
  })
  const gender = new PIMotorEditSelectItem('Gender', {
    isDisable: true,
    source: ['Male', 'Famale'],
    map: item => [chosenName(item)[0], item.index === 0 ? 1 : 0],
  })
  const birthDay = new PIMotorEditDateItem('Date of Birth', { isDisable: true })

  value.onSetOriginText(vehicle.vehicleValue)
  address.onSetOriginText(vehicle.address)
  state.onSetOriginIndex(state.source.indexOf(vehicle.stateName))
  city.onResetSource(namesIn(areas, vehicle.stateName))
  city.onSetOriginIndex(city.source.indexOf(vehicle.cityName))
  gender.onSetOriginIndex(vehicle.gender === 1 ? 0 : 1)
  birthDay.onSetOriginStamp(vehicle.birthDay)

  const groups = [
    new PIMotorEditGroup(' ', [value, state, city, address]),
    new PIMotorEditGroup(' ', [
      shown('Vehicle Make', vehicle.vehicleMake),
      shown('Vehicle Model', vehicle.vehicleModel, 'model'),
      shown('Chassis No.', vehicle.chassisNo),
      shown('Body Type', { 1: 'Saloon', 2: 'SUV' }[vehicle.bodyType] ?? ''),
      shown('Color', vehicle.color),
      shown('Manu. Year', vehicle.manuYear),
      shown('Engine No.', vehicle.engineNo),
    ]),
    new PIMotorEditGroup(' ', [
      shown('First Name', vehicle.firstName),
      shown('Last Name', vehicle.lastName),
      gender,
      birthDay,
    ]),
  ]
  const items = groups.flatMap(group => group.items)

  return {
    groups,
    /** Something was changed, and no row shows an error. */
    onCheckSubmitStatus() {
      const checks = items.map(item => item.onCheckSubmit(true))
      return checks.some(({ isCanSubmit }) => isCanSubmit) && !checks.some(({ isHasError }) => isHasError)
    },
    /** The first error, which also stays on its row. The value's range is checked whether it was changed or not. */
    onCheckSubmitError() {
      const amount = decimalToCents(value.text)
      if (amount < VEHICLE_VALUE.least) value.onResetError('Vehicle value can not be less than 1,000,000')
      if (amount > VEHICLE_VALUE.most) value.onResetError(VALUE_TOO_HIGH)
      return items.find(item => item.onCheckError(true).errorDesc)?.error
    },
    body() {
      const { stateName, cityName, address, vehicleValue, email, id } = vehicle
      const changes = items.map(item => item.onExtractKV(true))
      return Object.assign({ stateName, cityName, address, vehicleValue, email, id }, ...changes) as object
    },
  }
}
