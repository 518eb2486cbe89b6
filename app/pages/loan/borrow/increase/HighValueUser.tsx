/*
 * Shows where a member's reassessment stands and offers the one step that fits. `queryResult`
 * reads the job and works out whether it is locked, `useHighValueUser` adds the start of a new
 * job, and the screen picks its view and button from both. Starting a job ends with a fresh read,
 * so the view follows the server's status. A start that fails opens a dialog, from which it can be
 * tried again.
 */
import { Celebration } from 'app/assets/loan/home/offers'
import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { RAISE_JOB_STATUS, RN_ROUTER } from 'app/constants'
import { toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, IconFont, palette, px, Text } from 'design-kit'
import { useRef } from 'react'
import { queryHighValueUser, type Reassessment, startReassessment } from '../../api/reassessmentService'
import { CardText, CardTitle, CentredCard } from '../../components/CentredCard'
import { LoanButton } from '../../components/LoanButton'
import { ProvideBy } from '../../components/ProvideBy'
import { type DialogControls, type DialogRef, useDialog } from '../../components/useDialog'
import { GreyBorrowPage } from '../components/GreyBorrowPage'
import { DoubleIncreaseRate, Landing, LockUp } from './components/reassessment'

const { NotApplied, Pending, Success, Failed } = RAISE_JOB_STATUS

const NOT_ASSESSED: Reassessment = { raiseJobStatus: NotApplied }

async function queryResult() {
  const result = (await queryHighValueUser()).data
  // Locked while the next application lies in the future, and also after a failed job, whatever
  // its timestamp. A missing timestamp becomes NaN, which is never greater than the present time,
  // so it does not lock.
  const isLocked = Number(result?.nextApplyTimestamp) > Date.now() || result?.raiseJobStatus === Failed
  return { result, isLocked }
}

/** Nothing polls: an assessment that is pending is read again when the member comes back. */
function useHighValueUser() {
  const load = useLoad(queryResult, { keepsFresh: true })
  const { run, isRunning } = useOneAtATime()
  // The fallback only serves until the first read has ended. After that `result` can still be
  // undefined, when the reply held no data.
  const { result, isLocked } = load.data ?? { result: NOT_ASSESSED, isLocked: false }
  return {
    result,
    isLocked,
    loading: load.isLoading || isRunning,
    load,
    /** Rejects if the assessment could not be started. If the reply was lost, a reload shows whether it was. */
    onGet: () =>
      run(() =>
        startReassessment().then(load.reloadStale, async failure => {
          // This handler runs when the start itself was rejected. If the reread shows a status,
          // the job exists and the failure is dropped; otherwise the first error goes on to the
          // caller, not one about the reread.
          if (!(await load.reloadStale())?.result?.raiseJobStatus) throw failure
        }),
      ),
  }
}

const VIEWS = { Landing, LockUp, AmountRate: DoubleIncreaseRate }

const GRADIENT = { colors: ['#e2d4ff', '#FFFFFF'], start: { x: 0, y: 0 }, end: { x: 0, y: 1 } }

/** Lets a premium member have the credit offer assessed again. */
export default function HighValueUser({ navigation }: { navigation: Navigation }) {
  const { result, isLocked, loading, load, onGet } = useHighValueUser()
  const failure = useRef<DialogControls>(null)
  const status = result?.raiseJobStatus
  // The status is tested before the lock, so the lock view needs a job status. A pending or
  // successful job that is not locked goes to the rate view, which has its own text for no
  // changes.
  const View = VIEWS[!status ? 'Landing' : isLocked ? 'LockUp' : 'AmountRate']

  function onPress() {
    // After a success the button leads on to borrowing and starts no new assessment.
    if (status === Success) navigation.navigate(RN_ROUTER.LoanBorrowVeltoLoan)
    else onGet().catch(() => failure.current?.show())
  }

  // Left out when loading failed, so that nobody can start a job from an unknown state.
  const foot = (
    <>
      <ProvideBy />
      <LoanButton
        title={status === Success ? 'Borrow Now' : result ? 'Get' : 'Reassessment'}
        marginTop="spacingX2"
        loading={loading || status === Pending}
        disabled={isLocked}
        onPress={onPress}
      />
    </>
  )

  return (
    <GreyBorrowPage
      useScroll
      title=""
      statusBar={{ barStyle: 'dark-content', backgroundColor: '#e2d4ff' }}
      linearGradient={GRADIENT}
      contentStyle={undefined}
      foot={!load.hasFailed && foot}
    >
      <Celebration />
      <Box gap="spacingX2" marginTop="spacingX4" marginBottom="spacingX10">
        <Text fontSize={px(24)} fontWeight="700" color="colorTextMain" textAlign="center">
          Your premium offer
        </Text>
        {!status && (
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            Ask us to review your credit again
          </Text>
        )}
      </Box>
      {load.hasFailed ? <LoadFailed onRetry={load.reload} style={{ marginTop: 0 }} /> : <View {...result} />}
      <ModalFailed ref={failure} init={() => void onGet().catch(error => toastFailure(error))} />
    </GreyBorrowPage>
  )
}

/**
 * Its retry reports a second failure as a toast and does not open the dialog again.
 */
function ModalFailed({ ref, init }: { ref: DialogRef; init: () => void }) {
  const { visible, hide } = useDialog(ref)
  return (
    <CentredCard visible={visible} onClose={hide}>
      <IconFont name="CloseFill" size={px(44)} color={palette.red} style={{ alignSelf: 'center' }} />
      <CardTitle>Failed</CardTitle>
      <CardText>Sorry, your assessment failed. Try again later</CardText>
      <LoanButton
        title="Try Now"
        marginTop="spacingX8"
        onPress={() => {
          hide()
          init()
        }}
      />
    </CentredCard>
  )
}
