/*
 * Tells the applicant that the application has arrived and will be decided later; it neither loads
 * nor polls anything. Back and Done share one way out. ResultService opens the LoanReviewing
 * screen when a card application has no pendingUrl.
 */
import type { Navigation } from 'app/bridge'
import { IconFont, px } from 'design-kit'
import { LoanButton, useLoanAccent } from '../components/LoanButton'
import { PlainPage, useWayToLoanHome } from './components/PlainPage'
import { Verdict } from './components/Verdict'

/** Shown after an application that is not decided at once. */
export default function LoanReviewing({ navigation }: { navigation: Navigation }) {
  const leave = useWayToLoanHome(navigation)
  const accent = useLoanAccent()
  return (
    <PlainPage title="Result" onBack={leave} foot={<LoanButton title="Done" onPress={leave} />}>
      <Verdict
        picture={<IconFont name="scheduleFilled" size={px(72)} color={accent} />}
        title="Application Submitted"
        text="We are reviewing your application. View the result on the Loan page later."
      />
    </PlainPage>
  )
}
