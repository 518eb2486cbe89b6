/*
 * Edits one of the store's two addresses, the shop's or the shipping one. The route brings the
 * address under neutral field names, together with its type, and both only seed the form. On
 * submit, `storeFieldsOf` uses the type to turn the form back into the store's own field names,
 * and `useSaveStore` sends them.
 */
import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { Card } from 'app/components'
import { Button, Input, px } from 'design-kit'
import { useEffect, useState } from 'react'
import { logView } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { AreaPicker, NO_PLACE, type Place } from '../components/AreaPicker'
import { Hint } from '../components/parts'
import type { StoreAddressType } from '../constants'
import { type StoreAddress, storeFieldsOf } from './model'
import { useSaveStore } from './useSaveStore'

const TITLES = { shop: 'Shop Address', shipping: 'Shipping Address' }
const PLACEHOLDERS = ['Please select', 'Please select', 'Please select']

export default function IssueCardStoreAddress({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { type?: StoreAddressType; data?: StoreAddress } }
}) {
  // Without params the form starts empty. A missing type makes `storeFieldsOf` write the shop's
  // fields.
  const { type, data = {} } = route.params ?? {}
  const [fullAddress, setFullAddress] = useState(data.fullAddress ?? '')
  // The order state, city, area is fixed: the values are taken out by position below.
  const [place, setPlace] = useState<Place>([
    { name: data.stateName, code: data.stateId },
    { name: data.cityName, code: data.cityId },
    { name: data.areaName, code: data.areaId },
  ])
  const { save, isSaving } = useSaveStore(navigation)
  const [state, city, area] = place

  useEffect(() => logView('IssueCardStoreAddress', 'IssueCardStoreAddressView'), [])

  function submit() {
    logClickEvent('Submit', 'IssueCardStoreAddressClick')
    const address = {
      stateId: state?.code,
      stateName: state?.name,
      cityId: city?.code,
      cityName: city?.name,
      // Missing fields would keep the area of the former address.
      areaId: area?.code ?? '',
      areaName: area?.name ?? '',
      fullAddress,
    }
    // With the shipping type, `stateId` is saved as `shippingStateId`, and so on for the other
    // fields.
    void save(storeFieldsOf(address, type))
  }

  // The area may lack a code only if it is `NO_PLACE` itself. An area not yet chosen has no code
  // either but is a different value, so it keeps the button disabled. A full address of spaces
  // alone does not count.
  const isComplete = state?.code && city?.code && (area?.code || area === NO_PLACE) && fullAddress.trim()
  return (
    <AgentPage
      avoidsKeyboard
      title={type ? TITLES[type] : ' Address'}
      foot={<Button block title="Submit" disabled={!isComplete} loading={isSaving} onPress={submit} />}
    >
      <Card gap="spacingX4" paddingTop="spacingX2">
        <AreaPicker value={place} onChange={setPlace} errorRow="missing" placeholders={PLACEHOLDERS} />
        <Input.Base
          label="Full Address"
          placeholder="e.g. 32, Kolawole Street"
          wingBlank={false}
          maxLength={100}
          style={{ marginTop: px(8) }}
          value={fullAddress}
          onChangeText={setFullAddress}
        />
        <Hint color="colorPrimary">* Including Street, house NO. or landmark or nearest bus stop</Hint>
      </Card>
    </AgentPage>
  )
}
