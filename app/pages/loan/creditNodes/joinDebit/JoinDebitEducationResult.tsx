/*
 * Applies for multiple loans when the screen loads and turns the answer into one of two verdicts.
 * The load runs `apply`, which settles a refusal by asking for the member's current standing. The
 * resulting state picks picture and texts from `STATES`, and a reason, if there is one, goes to a
 * toast. Other errors leave no verdict but a retry that runs the load again. The button and the
 * back action share one handler.
 */
import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { failureOf, useLoad } from 'app/request'
import { Button, Toast } from 'design-kit'
import { applyJoinDebit } from '../../api/applicationService'
import { isRefusal } from '../../credit/refusal'
import { CreditPicture } from '../components/CreditPicture'
import { PlainPage, useWayToLoanHome } from '../components/PlainPage'
import { Verdict } from '../components/Verdict'
import { TEAL_BUTTON } from './Dialog'
import { queryJoinDebitStatus } from './service'

/**
 * The keys are the states that `apply` returns, so its result indexes this table directly.
 */
const STATES = {
  SUCCESS: {
    picture: 'unlocked',
    title: 'Multiple Loans Unlocked!',
    text: 'Congratulations! You can now borrow multiple loans with higher loan amounts.',
    button: 'Borrow',
  },
  FAILED: {
    picture: 'locked',
    title: 'Multiple qualification audits failed',
    text: 'Please continue to pay your loan on time and we will evaluate your application in real time.',
    button: 'Ok',
  },
}

/** Resolves with the outcome of an application for multiple loans. Rejects if nothing was decided. */
async function apply(applyId?: string): Promise<{ state: keyof typeof STATES; reason?: string }> {
  try {
    const { data } = await applyJoinDebit({ applyId })
    // Only a literal true counts as success. A reply without data becomes FAILED with no reason,
    // so no toast appears.
    return { state: data?.success === true ? 'SUCCESS' : 'FAILED' }
  } catch (error) {
    // Rethrown so that the screen offers a retry instead of a failure verdict.
    if (!isRefusal(error)) throw error
    // The reply to an earlier application may have been lost.
    if ((await queryJoinDebitStatus()).opened) return { state: 'SUCCESS' }
    // `||` also replaces an empty message, so a refusal has a text to toast.
    return { state: 'FAILED', reason: failureOf(error).respMsg || 'Unknown error' }
  }
}

/** Submits the application for multiple loans once, and shows the outcome. */
export default function JoinDebitEducationResult({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { applyId?: string } }
}) {
  const leave = useWayToLoanHome(navigation)
  const outcome = useLoad(() => apply(route.params?.applyId), {
    onData: ({ reason }) => reason && void Toast.failed({ content: reason }),
  })
  const shown = outcome.data && STATES[outcome.data.state]

  return (
    <PlainPage loading={outcome.isLoading} onBack={leave}>
      {shown && (
        <Verdict picture={<CreditPicture name={shown.picture} width={60} />} title={shown.title} text={shown.text}>
          <Button block title={shown.button} style={TEAL_BUTTON} onPress={leave} />
        </Verdict>
      )}
      {outcome.hasFailed && <LoadFailed onRetry={outcome.reload} />}
    </PlainPage>
  )
}
