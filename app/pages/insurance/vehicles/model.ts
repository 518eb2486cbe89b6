/*
 * Gives the vehicle pages typed fields in place of a raw record. The list creates it with a
 * navigation so that `on_edit` can open the edit page; that page receives the raw `data` and
 * builds its own model from it.
 */
import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { ok_num, ok_str, VXModel } from 'app/utils'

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
  /**
   * A numeric code, which the edit page translates into a name.
   */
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

  /**
   * An arrow function keeps `this`, so it can be passed directly as `onPress`. Without a
   * navigation no page opens, but the click is still logged.
   */
  on_edit = () => {
    const navigation = this.navigation as Navigation | undefined
    navigation?.navigate('InsuranceMotorEdit', { data: this.data })
    logClickEvent('CarInformationList_Edit', 'InsuranceElementClick')
  }
}
