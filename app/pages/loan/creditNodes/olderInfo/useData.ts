import { useLoad } from 'app/request'
import { useState } from 'react'
import {
  type ConfigOption,
  type OlderPersonalInfo,
  queryPersonalInfo,
  querySysConfig,
} from '../../api/applicantService'

const EMPTY: OlderPersonalInfo = {
  languageType: null,
  loanAmount: '',
  loanPeriod: '',
  loanIntention: '',
  workStatus: '',
  occupation: '',
  incomeRange: '',
  incomePayDayOfMonth: '',
}

export const getLanguageName = (options: ConfigOption[], value: unknown) =>
  options.find(({ keyValue }) => Number(keyValue) === Number(value))?.keyText ?? ''

/** The answers, as far as they were saved before, and the languages on offer. */
export function useData(applyId?: string) {
  const [params, setParams] = useState(EMPTY)
  const [hasMissed, setHasMissed] = useState(false)
  const languages = useLoad(
    async () => (await querySysConfig({ type: 'CREDIT_LANGUAGE', multiLanguage: false })).data?.[0]?.values ?? [],
    { key: applyId, enabled: !!applyId, onFailure: () => setHasMissed(true) },
  )
  const saved = useLoad(() => queryPersonalInfo({ applyId }), {
    key: applyId,
    // Languages that come late find the member's own answers.
    enabled: !!languages.data && !hasMissed,
    onData({ data }) {
      if (!data) return
      const { createTime: _created, updateTime: _updated, ...answers } = data
      setParams(answers)
    },
  })
  return {
    params,
    setParams,
    /** What was saved takes the place of all answers, so none may be given before it. */
    isLoading: saved.isLoading || (languages.isLoading && !hasMissed),
    languageData: languages.data ?? [],
    reloadLanguages: languages.reload,
  }
}
