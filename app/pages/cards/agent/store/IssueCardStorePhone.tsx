/*
 * Edits the shop's phone number. The field works on the local digits alone: the country code is
 * taken off the number from the route and put back on saving.
 */
import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { Card } from 'app/components'
import { acceptLocalDigits, formatPhoneNumber, getPhoneNumberWithoutCountryCode } from 'app/utils'
import { Button, Input } from 'design-kit'
import { useEffect, useState } from 'react'
import { logView } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { PHONE_PREFIX } from '../constants'
import { isMobileNumber } from '../model'
import { useSaveStore } from './useSaveStore'

export default function IssueCardStorePhone({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { shopPhone?: string } }
}) {
  // The route's number is just the starting value; later changes of the params do not reach the
  // field.
  const [typed, setTyped] = useState(getPhoneNumberWithoutCountryCode(route.params?.shopPhone))
  const { save, isSaving } = useSaveStore(navigation)

  useEffect(() => logView('IssueCardStorePhone', 'IssueCardStorePhoneView'), [])

  function confirm() {
    logClickEvent('Confirm', 'IssueCardStorePhoneClick')
    // Stored with the prefix, the form in which the route hands it over. There is no check here,
    // because the button stays disabled until `isMobileNumber` accepts the input.
    void save({ shopPhone: formatPhoneNumber(PHONE_PREFIX, typed) })
  }

  return (
    <AgentPage
      avoidsKeyboard
      title="Shop Mobile Number"
      foot={<Button block title="Confirm" disabled={!isMobileNumber(typed)} loading={isSaving} onPress={confirm} />}
    >
      <Card gap="spacingX6">
        <Input.Base
          label="New Shop Mobile Number"
          placeholder="Enter 10-11 digit mobile number"
          keyboardType="phone-pad"
          wingBlank={false}
          accept={acceptLocalDigits}
          value={typed}
          onChangeText={setTyped}
        />
      </Card>
    </AgentPage>
  )
}
