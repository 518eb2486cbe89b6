import type { Navigation } from 'app/bridge'
// biome-ignore lint/style/noRestrictedImports: only tests load this file
import { routes } from 'app/main/routes'
import { Text } from 'design-kit'
import { useState } from 'react'
import { CreditStepPage } from '../../components/CreditStepPage'

/** For tests of the engine: two steps that ask next to nothing take the places of the real ones. */

const PersonalInfoV2 = ({ navigation }: { navigation: Navigation }) => (
  <CreditStepPage navigation={navigation} name="PersonalInfoV2" title="Personal Information">
    <Text>Full Name</Text>
  </CreditStepPage>
)

function BankAuth({ navigation }: { navigation: Navigation }) {
  const [isDone, setIsDone] = useState(false)
  return (
    <CreditStepPage navigation={navigation} name="BankAuth" title="Bank Authorization" isDone={isDone}>
      <Text onPress={() => setIsDone(true)}>I agree</Text>
    </CreditStepPage>
  )
}

routes.PersonalInfoV2 = { screen: async () => ({ default: PersonalInfoV2 }) }
routes.BankAuth = { screen: async () => ({ default: BankAuth }) }
