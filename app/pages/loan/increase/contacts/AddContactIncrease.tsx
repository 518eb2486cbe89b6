/*
 * Connects the contact form to an application for the limit task named in the route's parameters.
 * Valid contacts go to `applyAndReview` with the task's account and material type, and errors from
 * the check or the application come back through `onFailure`. The bar's back button and the
 * system's share one `close`.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { isVerdict } from 'app/request'
import { applyAndReview, type TaskParams, tellApplyFailed } from '../apply'
import { ContactForm } from './components/ContactForm'

/** Two contacts as an application of the limit centre. */
export default function AddContactIncrease({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: TaskParams }
}) {
  const { accountType, materialType } = route.params ?? {}
  const close = () => RNBridge.pop(navigation)
  useBackHandler(navigation, close)
  return (
    <ContactForm
      notice="The phone number needs to be verified, please ensure that the phone number is real and be reached"
      onSubmit={contacts => applyAndReview(navigation, { accountType, materialType, contacts })}
      onFailure={error => {
        tellApplyFailed(error)
        // Any other error leaves the form open with its entries, so Next can be pressed again.
        if (isVerdict(error)) close()
      }}
      onBack={close}
    />
  )
}
