import { useLoad } from 'app/request'
import { ok_str } from 'app/utils'
import { useState } from 'react'
import { loadStatementBanks, type StatementBank } from '../../form/uploads'
import { type PageData, useOptimizedRouteNode } from '../../route'
import { useNodeFields } from '../frame'
import { useSameBankWithinMonthTip } from './sameBankTip'

const NO_BANKS: StatementBank[] = []

/** Append the bank's name to `guidePrefix` to get the address of its guide. */
const bankFields = ({ name = '', code = '', pdf_case_img = '' }: StatementBank = {}, guidePrefix = '') => ({
  bankName: name,
  bankCode: String(code),
  bankPdfExampleUrl: pdf_case_img,
  bankDescUrl: guidePrefix && name && name !== 'Others' ? guidePrefix + encodeURIComponent(name) : '',
})

/** If the bank is no longer in the list, it has to be selected again. */
const readStatement = (data: PageData, banks: StatementBank[]) => ({
  ...bankFields(
    banks.find(({ code }) => code && String(code) === String(data.bankCode)),
    ok_str(data, 'tipsUrl'),
  ),
  statementProof: ok_str(data, 'pdfUrlList.0'),
  /** The file was protected on an earlier visit, but its password is not stored. */
  isProtected: false,
  showSkip: data.nodeConfig?.jump === true,
})

export function useStatementData() {
  const { apiResponseData, loading, refreshPageData } = useOptimizedRouteNode()
  const banks = useLoad(loadStatementBanks)
  const bankList = banks.data?.banks ?? NO_BANKS
  const [fields, edit] = useNodeFields('statement', data => readStatement(data, bankList))
  const [password, setPassword] = useState<string>()
  const filePassword = password ?? (fields.isProtected ? '' : ok_str(apiResponseData, 'filePassword'))
  const { checkSameBankTipAfterSelect } = useSameBankWithinMonthTip()
  const isLoading = banks.isLoading || loading.initial

  function enter(password: string, file?: { statementProof: string }) {
    setPassword(password)
    edit({ ...file, isProtected: !!password })
  }

  function onBankListSelect(bank: StatementBank) {
    const guidePrefix = ok_str(apiResponseData, 'tipsUrl') || banks.data?.tipsUrl
    const chosen = bankFields(bank, bank.name === 'ALAT' ? '' : guidePrefix)
    edit(chosen)
    void checkSameBankTipAfterSelect(chosen)
  }

  return {
    state: {
      ...fields,
      filePassword,
      lacksPassword: fields.isProtected && !filePassword,
      bankList,
      isLoading,
      isInitialized: !isLoading,
    },
    /**
     * The load of the banks. An empty list counts as a failure, because the page cannot be completed without a bank.
     */
    banks: { ...banks, hasFailed: !banks.isLoading && bankList.length === 0 },
    onBankListSelect,
    reloadData: () => Promise.all([banks.reload(), refreshPageData()]),
    setBankName: (bankName: string) => edit({ bankName }),
    setBankCode: (bankCode: string) => edit({ bankCode }),
    setBankPdfExampleUrl: (bankPdfExampleUrl: string) => edit({ bankPdfExampleUrl }),
    setBankDescUrl: (bankDescUrl: string) => edit({ bankDescUrl }),
    setStatementProof: (statementProof: string) => enter(filePassword, { statementProof }),
    setFilePassword: (password: string) => enter(password),
    setShowSkip: (showSkip: boolean) => edit({ showSkip }),
  }
}
