/*
 * Sends the details behind the page's loading indicator, one submission at a time. `onAccepted`
 * runs only for a reply: an empty outcome of `run` is passed over in silence, and a rejection goes
 * to `tellInsuranceFailure`.
 */
import { withPageLoading } from 'app/bridge/hostLoader'
import { useOneAtATime } from 'app/utils'
import { tellInsuranceFailure } from '../form'
import { uploadPhonePngUrl } from '../service'

/** Returns the function that submits a phone's details for review. */
export function useRegistration(onAccepted: () => void) {
  const { run } = useOneAtATime()
  return (details: Parameters<typeof uploadPhonePngUrl>[0]) =>
    void run(() => withPageLoading(() => uploadPhonePngUrl(details))).then(
      reply => reply && onAccepted(),
      tellInsuranceFailure,
    )
}
