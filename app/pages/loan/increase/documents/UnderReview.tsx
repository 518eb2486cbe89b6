/*
 * Shows an application's submitted files, status and reasons, and lets the customer upload again
 * when that is allowed. `useUnderReview` loads the application by `flowId` and supplies the texts,
 * the flags and the upload handlers. The bank chosen here goes back into that hook, which hands
 * the finished uploads to `onUpload`. That submits them as a new application, whose id is passed
 * to `openReview`.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card, EmptyPage, LoadFailed } from 'app/components'
import { Box, Flex, Text } from 'design-kit'
import { useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { openReview } from '../apply'
import { GreyPage, Label, type LabelProps } from '../components/parts'
import { CreditLimitCenterApplySimpleStatus as Status } from '../constants'
import { Files, Lines } from './components/parts'
import { BankSelect } from './components/Select'
import { FORMATS } from './constants'
import { useUnderReview } from './useUnderReview'
import { submitCreditLimitApply } from './useUpload'

/**
 * Shared by two statuses that look the same and differ in the text sent for them.
 */
const WAITING = { icon: 'Schedule', color: 'colorAssist', ground: 'colorAssistBackground' } as const

/** A label without a `text` shows the back-end's. */
const LABELS: Record<string, LabelProps> = {
  [Status.UNDER_REVIEW]: WAITING,
  [Status.LIMIT_UNCHANGED]: WAITING,
  [Status.APPROVAL]: {
    icon: 'SelectedFill',
    color: 'colorSuccess',
    ground: 'colorSuccessBackground',
    text: 'Approval',
  },
  [Status.FAILED]: { icon: 'CloseFill', color: 'colorError', ground: 'colorErrorBackground' },
}

/** The submitted documents with their status, and a new upload if the back-end allows one. */
export default function UnderReview({
  navigation,
  route,
}: {
  navigation: Navigation
  /**
   * Without a `flowId` the page says "No Documents".
   */
  route: { params?: { flowId?: string } }
}) {
  const flowId = route.params?.flowId
  // Stays empty until a bank is picked; the picker appears only if the new upload is allowed and
  // `needsBank` is set.
  const [bankCode, setBankCode] = useState('')
  const review = useUnderReview({
    flowId,
    bankCode,
    // Uploading takes time, so the focus is checked when it has finished: if the customer has
    // moved to another screen, nothing is submitted. `fileUrls` comes after the spread `task`, so
    // the new files win over any the task might carry.
    onUpload: async (fileUrls, task) =>
      navigation.isFocused() &&
      submitCreditLimitApply({ ...task, fileUrls }, newId => openReview(navigation, task.accountType, newId)),
  })
  // Undefined for a status without an entry, such as `VERIFY` or `UNKNOWN`; no label is drawn
  // then. Below, `label` is spread after `text`, so an entry's own text wins: `APPROVAL` reads
  // "Approval" whatever `buttonName` holds, while `FAILED` reads `buttonName`.
  const label = LABELS[review.applySimpleStatus]

  // The submit button in the foot and the "Upload Again" card hang on the same flag, so they
  // appear together. The documents need loaded data, while the retry notice depends on `hasFailed`
  // alone.
  return (
    <GreyPage
      title={review.pageTitle}
      loading={review.loading}
      foot={
        review.resubmitAllowed && (
          <LoanButton title="Submit & Increase Limit" disabled={!review.canSubmit} onPress={review.onSubmit} />
        )
      }
      onBack={() => RNBridge.pop(navigation)}
    >
      {review.load.data && (
        <Box gap="spacingX6" paddingVertical="spacingX6">
          <Card gap="spacingX6">
            <Flex justifyContent="space-between" flexWrap="wrap" gap="spacingX4">
              {label && <Label text={review.buttonName} {...label} />}
              <Text variant="fontT2" color="colorTextAssist">
                {review.createTime}
              </Text>
            </Flex>
            {review.applySimpleStatus === Status.UNDER_REVIEW && (
              <Lines text="We are reviewing your documents and will let you know the result." />
            )}
            {!!review.failReason && (
              <Text variant="fontT3" color="colorError">
                {review.failReason}
              </Text>
            )}
            {review.existFiles.length > 0 && (
              <Files title="Your Documents" readOnly needShowMaxNums={false} initialUrls={review.existFiles} />
            )}
            {!!review.resubmitAvailableTime && <Lines text={review.resubmitAvailableTime} />}
          </Card>
          {review.resubmitAllowed && (
            <Card gap="spacingX6" title="Upload Again">
              {review.needsBank && (
                <BankSelect
                  banks={review.bankList}
                  onOpen={review.retryBanks}
                  onSelectItem={code => setBankCode(code)}
                />
              )}
              <Files
                title="Upload Files"
                subTitle={FORMATS}
                callBack={review.onUploadFile}
                onUploadingChange={review.onUploadingChange}
              />
            </Card>
          )}
        </Box>
      )}
      {review.load.hasFailed && <LoadFailed onRetry={review.load.reload} />}
      {!flowId && <EmptyPage title="No Documents" />}
    </GreyPage>
  )
}
