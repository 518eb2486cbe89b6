import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useOneAtATime } from 'app/utils'
import { Box } from 'design-kit'
import { DataSafeView } from '../../components/DataSafeView'
import { LoanButton } from '../../components/LoanButton'
import { PlainPage } from '../../creditNodes'
import { PersonalInfoForm } from '../../creditNodes/personalInfo'
import { applyAndReview, type TaskParams, tellApplyFailed } from '../apply'
import { usePersonalInfo } from './usePersonalInfo'

interface Props {
  navigation: Navigation
  route: { params?: TaskParams & { flowId?: string } }
}

export default function PersonalInfoIncrease({ navigation, route }: Props) {
  const { accountType, materialType, flowId } = route.params ?? {}
  const form = usePersonalInfo({ flowId })
  const { run, isRunning } = useOneAtATime()

  function submit() {
    if (!form.validateForSubmit()) return
    run(() => applyAndReview(navigation, { accountType, materialType, flowId, ...form.getSubmitPayload() })).catch(
      tellApplyFailed,
    )
  }

  return (
    <PlainPage
      title="Personal Information"
      avoidsKeyboard
      loading={form.loading}
      foot={
        <>
          <DataSafeView />
          <LoanButton
            title="Submit & Increase Limit"
            disabled={form.hasFailed}
            loading={isRunning || form.isUploading}
            onPress={submit}
          />
        </>
      }
      onBack={() => RNBridge.pop(navigation)}
    >
      {/* The fields take their values once. */}
      <Box paddingVertical="spacingX6">{!form.loading && !form.hasFailed && <PersonalInfoForm form={form} />}</Box>
      {form.hasFailed && <LoadFailed onRetry={form.reload} />}
    </PlainPage>
  )
}
