import { useLoad } from 'app/request'
import { queryCreditLimitCenterPersonalInfoDetail } from '../../api/financeService'
import { usePersonalInfoForm } from '../../creditNodes/personalInfo'
import { personalInfoOf, savedFormOf } from './model'

/** The form of the task: filled with what its flow holds. When that cannot be read, it starts empty. */
export function usePersonalInfo({ flowId = '' }: { flowId?: string }) {
  const form = usePersonalInfoForm()
  const detail = useLoad(() => queryCreditLimitCenterPersonalInfoDetail({ flowId }), {
    key: flowId,
    enabled: !!flowId,
    onData: ({ data }) => data && form.setParams(personalInfoOf(data)),
  })
  return { ...form, loading: form.loading || detail.isLoading, savedPersonalInfoParams: savedFormOf(form.params) }
}
