import type { Navigation } from 'app/bridge'
import { failureOf, useLoad } from 'app/request'
import { Button, Toast } from 'design-kit'
import { applyJoinDebit } from '../../applicationService'
import { Picture } from '../components/Picture'
import { PlainPage, useWayToLoanHome } from '../components/PlainPage'
import { Verdict } from '../components/Verdict'
import { TEAL_BUTTON } from './Dialog'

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

/** Hands the application for multiple loans in, once, and shows what came of it. */
export default function JoinDebitEducationResult({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { applyId?: string } }
}) {
  const leave = useWayToLoanHome(navigation)
  const reply = useLoad(() => applyJoinDebit({ applyId: route.params?.applyId }), {
    onFailure: error => void Toast.failed({ content: failureOf(error).respMsg || 'Unknown error' }),
  })
  const { picture, title, text, button } = STATES[reply.data?.data?.success === true ? 'SUCCESS' : 'FAILED']

  return (
    <PlainPage loading={reply.isLoading} onBack={leave}>
      {!reply.isLoading && (
        <Verdict picture={<Picture name={picture} width={60} />} title={title} text={text}>
          <Button block title={button} style={TEAL_BUTTON} onPress={leave} />
        </Verdict>
      )}
    </PlainPage>
  )
}
