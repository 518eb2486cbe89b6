/*
 * Lets the user choose a bank, upload a PDF of the account statement and submit both as proof. The
 * bank is local state filled from a loaded list, while the file's URL is read from the business
 * info under the key statementProof. LoanBusinessStatementPDF collects the two and passes them to
 * onSubmitAction; PDFUpload supplies the surrounding WithBusinessInfo and turns them into the API
 * call. Submitting needs a bank with both code and name, an upload that finished in this form, and
 * a URL.
 */
import { useHostLoader } from 'app/bridge/hostLoader'
import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, Button, px, Text } from 'design-kit'
import { useRef, useState } from 'react'
import { UploadFile } from '../../../businessInfo/photo/UploadFile'
import type { BusinessInfo } from '../../../businessInfo/record'
import { useBusinessInfo } from '../../../businessInfo/store'
import { SelectInput } from '../../../form/pickers'
import { BankListDialog, type BankListHandle, loadStatementBanks, type StatementBank } from '../../../form/uploads'
import type { useBusinessInformationApi } from '../../../shared/businessInfo/useBusinessInformationApi'
import { KeepsFresh, WithBusinessInfo } from '../store'
import { Sample } from './Sample'

/** Must be inside a `BusinessInfoProvider`. `onSubmitAction` also gets the URL of the visible file. */
export function LoanBusinessStatementPDF(props: { onSubmitAction: (bankCode: string, statement: string) => unknown }) {
  const { statementProof: statement } = useBusinessInfo()
  const list = useLoad(loadStatementBanks)
  const banks = useRef<BankListHandle>(null)
  // Starts without a bank, so code and name fall back to empty strings below and keep the button
  // disabled. Closing the dialog without a choice leaves the earlier bank in place.
  const [bank, setBank] = useState<StatementBank>({})
  // Kept apart from the URL: a statement that was already in the store when the form opened does
  // not enable the button until UploadFile reports success here.
  const [isUploaded, setIsUploaded] = useState(false)
  // The sample depends on the bank. The upload field shows no sample tile until a bank with a
  // pdf_case_img is chosen.
  const { code = '', name = '', pdf_case_img: sample } = bank
  // Ties the loader to the loading of the bank list only, not to the upload or the submit.
  useHostLoader(list.isLoading)

  return (
    <Box gap="spacingX6">
      <Text variant="fontT4_M" color="colorTextMain">
        Past 30-days Statement PDF
      </Text>
      <Text variant="fontT2" color="colorTextNormal">
        Simply download your 30-days statement of account from your bank app, select your bank below, and view the
        sample on the right.
      </Text>
      <SelectInput
        label="Bank"
        placeholder="Select the bank"
        value={name}
        marginBottom="spacingNull"
        containerStyle={{ marginHorizontal: -px(16) }}
        onPress={() => banks.current?.show({ lastBankId: name })}
      />
      <Box gap="spacingX2">
        <Text variant="fontT2" color="colorTextMain">
          Upload Statement PDF
        </Text>
        <Text variant="fontT2" color="colorTextNormal">
          PDF format only (10 MB max)
        </Text>
      </Box>
      <UploadFile keyName="statementProof" fileType="pdf" callBack={setIsUploaded}>
        {!!sample && <Sample url={sample} size={120} />}
      </UploadFile>
      <Button
        block
        title="Submit"
        disabled={!code || !name || !isUploaded || !statement}
        onPress={() => props.onSubmitAction(code, statement ?? '')}
      />
      <BankListDialog ref={banks} dataSource={list.data?.banks} onSelect={chosen => chosen && setBank(chosen)} />
    </Box>
  )
}

interface PdfUploadProps {
  applyId?: string
  isSubmitting?: boolean
  /**
   * Typed from the API hook, so both stay in agreement.
   */
  submitPDFProof: ReturnType<typeof useBusinessInformationApi>['submitPDFProof']
  /** Ignored: the fields of the form are sent. */
  businessInfo?: BusinessInfo
  onValidationFailed?: (message?: string) => void
}

/**
 * Adds the wrapper itself, because LoanBusinessStatementPDF, unlike its CAC counterpart, expects
 * its surroundings to provide the business info.
 */
export function PDFUpload({ applyId, isSubmitting, submitPDFProof, onValidationFailed }: PdfUploadProps) {
  const { run } = useOneAtATime()
  // Two guards work together: isSubmitting reflects what the caller knows, and `run` covers
  // presses that come before that prop has changed. The API takes a list of URLs, so the single
  // statement is wrapped in an array.
  const submit = (bankCode: string, statement: string) =>
    isSubmitting || run(() => submitPDFProof({ applyId, pdfUrlList: [statement], bankCode }, onValidationFailed))
  return (
    <WithBusinessInfo>
      <KeepsFresh />
      <LoanBusinessStatementPDF onSubmitAction={submit} />
    </WithBusinessInfo>
  )
}
