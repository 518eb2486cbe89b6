import { behindHostLoader } from 'app/bridge/hostLoader'
import { Card, LoadFailed } from 'app/components'
import { completeAddressInfo, queryMemberAddress } from 'app/pages/security/identity/memberService'
import { toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Text } from 'design-kit'
import { useState } from 'react'
import { AddressDataService } from '../../api/addressDataService'
import { LoanButton } from '../../components/LoanButton'
import { Field } from '../components/fields'
import { KycAddressSelect } from './components/choices'
import { KycPage } from './components/KycPage'
import { addressFormOf, codeOf, type KycProps, type NO_ADDRESS } from './model'
import { logFailure } from './useKycRun'

/** The member's home address, as the last thing before the result. */
export default function LoanKycCompleteAddress({ navigation, route: { params } }: KycProps) {
  const { run, isRunning } = useOneAtATime()
  const tree = useLoad(() => AddressDataService.getAddressData())
  const member = useLoad(queryMemberAddress, {
    onFailure: error => logFailure('InitAddressInfo', error, 'LoanKycCompleteAddress'),
  })
  const [changed, setChanged] = useState<typeof NO_ADDRESS>()
  const [hasTried, setHasTried] = useState(false)

  const form = changed ?? addressFormOf(tree.data ?? [], member.data?.data)
  const state = tree.data?.find(node => codeOf(node) === form.state)
  const city = state?.children?.find(node => codeOf(node) === form.city)
  const area = city?.children?.find(node => codeOf(node) === form.area)
  const street = form.address.trim()
  // Some local government areas are not divided further.
  const lacksArea = !area && (!city || !!city.children?.length)

  function save() {
    setHasTried(true)
    if (!state || !city || lacksArea || !street) return
    const codes = { stateCode: form.state, areaCode: form.city, lgaCode: form.area }
    const names = { stateName: state.areaName ?? '', areaName: city.areaName ?? '', lgaName: area?.areaName ?? '' }
    run(() => behindHostLoader(() => completeAddressInfo({ ...codes, ...names, street }))).then(
      isSaved => isSaved && navigation.replace('LoanKycResult', params),
      toastFailure,
    )
  }

  return (
    <KycPage
      navigation={navigation}
      title="Home Address"
      loading={member.isLoading}
      foot={<LoanButton title="Next" disabled={!tree.data} loading={isRunning} onPress={save} />}
    >
      {tree.hasFailed && <LoadFailed onRetry={() => void Promise.all([tree.reload(), member.reload()])} />}
      {tree.data && (
        <>
          <Text variant="fontT2" color="colorTextNormal">
            {member.data?.data?.approved
              ? 'This address is approved already. If you change it, we will check it again.'
              : 'Please enter the address at which you live now.'}
          </Text>
          <Card gap="spacingX8">
            <KycAddressSelect
              title="Select State"
              label="State"
              value={form.state}
              addressOptions={tree.data}
              errorText={hasTried && !state && 'Please select'}
              onAddressChanged={code => code !== form.state && setChanged({ ...form, state: code, city: '', area: '' })}
            />
            <KycAddressSelect
              title="Select LGA"
              label="LGA"
              value={form.city}
              addressOptions={state?.children}
              disabled={!state}
              errorText={hasTried && !city && 'Please select'}
              onAddressChanged={code => code !== form.city && setChanged({ ...form, city: code, area: '' })}
            />
            <KycAddressSelect
              title="Select Area"
              label="Area"
              value={form.area}
              addressOptions={city?.children}
              disabled={!city?.children?.length}
              errorText={hasTried && lacksArea && 'Please select'}
              onAddressChanged={code => setChanged({ ...form, area: code })}
            />
            <Field
              label="Address Details"
              placeholder="e.g. 32, Kolawole Street"
              maxLength={200}
              value={form.address}
              error={hasTried && !street && 'Please enter the address details'}
              onChangeText={address => setChanged({ ...form, address })}
            />
          </Card>
        </>
      )}
    </KycPage>
  )
}
