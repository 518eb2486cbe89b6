/*
 * Collects one kind of document and submits it as an application to raise the limit. The route's
 * name picks the texts, hints and sample from `DOCUMENT_PAGES`, so the three screens share this
 * code. `useUpload` gathers the files and says when they can be submitted; pressing the button
 * leads to `onUpload`, which sends the file addresses with the task's types. The new application's
 * id then goes to `openReview`.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { Box, Separator, Text } from 'design-kit'
import { useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { openReview, type TaskParams } from '../apply'
import { GreyPage, Label } from '../components/parts'
import { popToPage } from '../model'
import { Files, Lines, Sample } from './components/parts'
import { BankSelect } from './components/Select'
import { DEFAULT_BOOST, DOCUMENT_PAGES, type DocumentPage, type DocumentSource, STATEMENT_STEPS } from './constants'
import { submitCreditLimitApply, useUpload } from './useUpload'

interface Props {
  navigation: Navigation
  /**
   * `name` has to be a key of `DOCUMENT_PAGES`. `isFromReslut` changes where the bar's back button
   * leads: to `LoanLimitCenter` instead of one screen back.
   */
  route: { name: DocumentSource; params?: TaskParams & { quotaBoost?: string; isFromReslut?: boolean } }
}

/** `Statement`, `Payslips` and `Offer`: the documents that raise a limit. */
export default function UploadPage({ navigation, route: { name: source, params = {} } }: Props) {
  const { accountType, materialType, quotaBoost, isFromReslut } = params
  const page: DocumentPage = DOCUMENT_PAGES[source]
  // Statements alone need a bank. This decides whether the picker is shown, whether a choice is
  // required and whether the code is sent.
  const needsBank = source === 'Statement'
  const [bankCode, setBankCode] = useState('')
  // For `Payslips`, `extraEnabled` is true from the start. For `Statement` it is false while
  // `bankCode` is empty and turns true once a bank is confirmed.
  const upload = useUpload({
    source,
    extraEnabled: !needsBank || !!bankCode,
    // The focus is read after the upload, so a customer who has left the screen meanwhile submits
    // nothing. Spreading `false` adds no field, so `selectedBankCode` is absent for the other
    // documents rather than empty.
    onUpload: async fileUrls =>
      navigation.isFocused() &&
      submitCreditLimitApply(
        { accountType, materialType, ...(needsBank && { selectedBankCode: bankCode }), fileUrls },
        flowId => openReview(navigation, accountType, flowId),
      ),
  })
  // Undefined until a bank is chosen. The general `STATEMENT_STEPS` are shown then, and also for a
  // bank whose `content` is empty.
  const bank = upload.bankList.find(each => each.bankCode === bankCode)

  return (
    <GreyPage
      foot={<LoanButton title="Submit & Increase Limit" disabled={!upload.canSubmit} onPress={upload.onSubmit} />}
      onBack={() => (isFromReslut ? popToPage(navigation, 'LoanLimitCenter') : RNBridge.pop(navigation))}
    >
      <Box gap="spacingX6" paddingBottom="spacingX8">
        <Box gap="spacingX4" marginBottom="spacingX2">
          <Text accessibilityRole="header" variant="fontT6" fontWeight="600" color="colorTextMain">
            {page.title}
          </Text>
          <Text variant="fontT3" color="colorTextNormal">
            {page.subTitle}
          </Text>
          <Label icon="UpdateFill" color="colorAssist" text={quotaBoost || DEFAULT_BOOST} />
        </Box>
        {needsBank && (
          <Card gap="spacingX4">
            <BankSelect banks={upload.bankList} onOpen={upload.retryBanks} onSelectItem={code => setBankCode(code)} />
            <Text variant="fontT3_M" color="colorTextMain" marginTop="spacingX2">
              How to get your bank statement?
            </Text>
            <Lines text={bank?.content || STATEMENT_STEPS} />
          </Card>
        )}
        <Card gap="spacingX6">
          <Files
            title={page.uploadTitle}
            subTitle={page.uploadHint}
            callBack={upload.onUploadFile}
            onUploadingChange={upload.onUploadingChange}
          />
          {!!page.note && <Separator />}
          {!!page.note && <Lines text={page.note} />}
        </Card>
        {page.requirements && (
          <Card title="Requirements" gap="spacingX4">
            <Lines text={page.requirements.map((text, place) => `${place + 1}. ${text}`).join('\n')} />
          </Card>
        )}
        {page.sample && <Sample {...page.sample} />}
      </Box>
    </GreyPage>
  )
}
