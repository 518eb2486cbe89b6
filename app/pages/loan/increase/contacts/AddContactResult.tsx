/*
 * Tells the customer that the contacts are being verified, and leads back to the finance page. The
 * button and the bar's back button both use `toCentre`, so neither returns to the form.
 */
import type { Navigation } from 'app/bridge'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { useTheme } from 'design-kit'
import { LoanButton } from '../../components/LoanButton'
import { CreditPicture, Verdict } from '../../creditNodes'
import { GlowingPage } from '../components/parts'

export default function AddContactResult({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  const { isAppV710OrAbove } = useVeltoCashPrimaryColor()
  // Both suffixes are optional and their order is fixed: a green brand in the dark theme gives
  // `contacts-verifying-green-dark`.
  const picture = `contacts-verifying${isAppV710OrAbove ? '-green' : ''}${theme === 'dark' ? '-dark' : ''}`

  function toCentre() {
    // `popTo` drops the screens above an existing `FinanceManager`; without one in the stack, it
    // is opened anew.
    if (navigation.getState().routes.some(({ name }) => name === 'FinanceManager')) navigation.popTo('FinanceManager')
    else navigation.navigate('FinanceManager')
  }

  return (
    <GlowingPage onBack={toCentre}>
      <Verdict
        picture={<CreditPicture name={picture} width={96} />}
        title="We are verifying the information"
        text="The system is currently validating the contact details. This process may take some time, please be patient."
      >
        <LoanButton title="Return to Home" onPress={toCentre} />
      </Verdict>
    </GlowingPage>
  )
}
