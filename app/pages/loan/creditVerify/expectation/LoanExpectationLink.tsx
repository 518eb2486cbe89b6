/*
 * Offers to link the chosen outside app while the answers of the preceding page are still being
 * saved. The shared intentionSave promise decides what happens: success enables both ways on,
 * failure closes the page.
 */
import RNBridge from 'app/bridge'
import { CachedImageView } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { px } from 'design-kit'
import { DataSafeView } from '../../components/DataSafeView'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { Verdict } from '../../creditNodes'
import { AccentLink } from '../components/fields'
import type { StepProps } from '../model'
import { linkOutsideApp, type OutsideApp } from '../service'
import { useStep } from '../useStep'
import { intentionSave } from './model'

/** Links the app that was chosen with the expectation, and finishes that step once its answers are saved. */
export default function LoanExpectationLink({ navigation, route }: StepProps<OutsideApp>) {
  // The fallback name also goes into the link request, not just into the texts.
  const { applyId, appName = 'your app', appLogoImgUrl } = route.params ?? {}
  const { pageTitle, routeNext } = useStep(navigation, 'LoanExpectation', { entersStep: false })
  const { run, isRunning } = useOneAtATime()
  const close = () => RNBridge.pop(navigation)
  // With a save that has already settled this resolves at once. On failure the page pops back to
  // the expectation form, which awaits the same promise and shows the toast.
  const { data: isSaved = false } = useLoad(() => intentionSave.outcome().then(() => true), { onFailure: close })

  // Linking comes first: if it fails, routeNext is not reached, and the applicant can try again or
  // continue without it. Passing false skips the request.
  const finish = (links: boolean) =>
    void run(async () => {
      if (links) await linkOutsideApp({ applyId, appName })
      await routeNext()
    }).catch(toastFailure)

  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      buttonTitle="Link and Continue"
      footNote={<DataSafeView />}
      isDone={isSaved}
      isBusy={isRunning}
      onPress={() => finish(true)}
      onBack={close}
    >
      <Verdict
        picture={
          <CachedImageView
            source={{ uri: appLogoImgUrl }}
            style={{ width: px(64), height: px(64), borderRadius: px(16) }}
          />
        }
        title={`Link ${appName}`}
        text={`Allow Kovalo to consider your ${appName} account when it assesses your application.`}
      >
        {isSaved && (
          <AccentLink variant="fontT3" textAlign="center" onPress={() => finish(false)}>
            Continue without linking
          </AccentLink>
        )}
      </Verdict>
    </CreditStepFrame>
  )
}
