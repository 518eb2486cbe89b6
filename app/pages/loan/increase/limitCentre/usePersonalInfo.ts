import { useLoad } from 'app/request'
import { queryCreditLimitCenterPersonalInfoDetail } from '../../api/financeService'
import { noneIfRefused, usePersonalInfoRecord } from '../../creditNodes/personalInfo'
import { personalInfoOf, savedFormOf } from './model'

/** The form of the task, with the data of its flow. */
export function usePersonalInfo({ flowId = '' }: { flowId?: string }) {
  const form = usePersonalInfoRecord()
  const detail = useLoad(() => queryCreditLimitCenterPersonalInfoDetail({ flowId }).catch(noneIfRefused), {
    key: flowId,
    enabled: !!flowId,
    onData: ({ data }) => data && form.setParams(personalInfoOf(data)),
  })
  return {
    ...form,
    loading: form.loading || detail.isLoading,
    hasFailed: detail.hasFailed,
    reload: detail.reload,
    savedPersonalInfoParams: savedFormOf(form.params),
  }
}
