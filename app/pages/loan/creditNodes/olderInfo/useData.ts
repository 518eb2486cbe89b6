import { asReceived, useLoad } from 'app/request'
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

/** The saved answers, and the available languages. */
export function useData(applyId?: string) {
  const [params, setParams] = useState(EMPTY)
  const [hasMissed, setHasMissed] = useState(false)
  const languages = useLoad(
    async () => (await querySysConfig({ type: 'CREDIT_LANGUAGE', multiLanguage: false })).data?.[0]?.values ?? [],
    { key: applyId, enabled: !!applyId, onFailure: () => setHasMissed(true) },
  )
  const saved = useLoad(() => queryPersonalInfo({ applyId }), {
    key: applyId,
    // If the languages load late, the member may already have given answers: do not overwrite them.
    enabled: !!languages.data && !hasMissed,
    onData({ data }) {
      if (!data) return
      const { createTime: _created, updateTime: _updated, ...answers } = asReceived(data)
      setParams(answers)
    },
  })
  return {
    params,
    setParams,
    /** The saved record replaces all answers, so the form waits for it. */
    isLoading: saved.isLoading || (languages.isLoading && !hasMissed),
    languageData: languages.data ?? [],
    reloadLanguages: languages.reload,
  }
}
