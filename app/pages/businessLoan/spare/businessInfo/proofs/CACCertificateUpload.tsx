/*
 * Lets the user upload a photo of the CAC certificate and submit it as proof. The photo itself
 * lives in the business info store: UploadFile works under the key cacCertificatePhoto, and
 * CertificateForm reads the URL back from there. On submit the URL goes up through onSubmitAction
 * to CACCertificateUpload, which adds the application's id and calls the API function it was
 * given. The form has to be rendered below WithBusinessInfo, which LoanBusinessStatementCAC takes
 * care of.
 */
import type { DialogControls } from 'app/pages/loan/components/useDialog'
import { Box, Button, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { HelpButton, SAMPLE_SIZE } from '../../../businessInfo/photo/PhotoUploadSection'
import { UploadFile } from '../../../businessInfo/photo/UploadFile'
import type { BusinessInfo } from '../../../businessInfo/record'
import { useBusinessInfoStore } from '../../../businessInfo/store'
import { CAC_SAMPLES, CACCertificateHelpDialog } from '../../../form/uploads'
import type { useBusinessInformationApi } from '../../../shared/businessInfo/useBusinessInformationApi'
import { KeepsFresh, WithBusinessInfo } from '../store'
import { Sample } from './Sample'

function CertificateForm({ onSubmit }: { onSubmit: (photo: string) => unknown }) {
  const { colors } = useTheme()
  const { info, isUploading } = useBusinessInfoStore()
  // The submit button depends on this value and on `outdated`. After a failed upload the two are
  // equal, so the old photo can't be sent in place of the intended one. A successful upload clears
  // the mark, and a different photo in the store also ends the match.
  const photo = info.cacCertificatePhoto
  const help = useRef<DialogControls>(null)
  /** The photo that a failed upload was supposed to replace. */
  const [outdated, setOutdated] = useState<string>()
  return (
    <Box gap="spacingX6">
      <Box flexDirection="row" alignItems="center" gap="spacingX2">
        <Text variant="fontT4_M" color="colorTextMain">
          CAC Certificate Photo
        </Text>
        <HelpButton color={colors.colorTextNormal} onPress={() => help.current?.show()} />
      </Box>
      <Text variant="fontT2" color="colorTextNormal">
        Please upload a clear photo of the official CAC certificate or a screenshot of the CAC certificate.
      </Text>
      <UploadFile
        keyName="cacCertificatePhoto"
        fileType="image"
        size={SAMPLE_SIZE}
        callBack={isDone => setOutdated(isDone ? undefined : photo)}
      >
        <Sample url={CAC_SAMPLES.CERTIFICATE} size={SAMPLE_SIZE} />
      </UploadFile>
      <Button
        block
        title="Submit"
        disabled={!photo || photo === outdated || isUploading}
        onPress={() => onSubmit(photo ?? '')}
      />
      <CACCertificateHelpDialog ref={help} />
    </Box>
  )
}

/** `onSubmitAction` gets the URL of the visible photo. */
export const LoanBusinessStatementCAC = ({ onSubmitAction }: { onSubmitAction: (photo: string) => unknown }) => (
  <WithBusinessInfo>
    <KeepsFresh />
    <CertificateForm onSubmit={onSubmitAction} />
  </WithBusinessInfo>
)

interface CertificateUploadProps {
  applyId?: string
  isSubmitting?: boolean
  /**
   * Typed from the API hook itself, so a change of its signature shows up here as a type error.
   */
  submitCACProof: ReturnType<typeof useBusinessInformationApi>['submitCACProof']
  /** Ignored: the fields of the form are sent. */
  businessInfo?: BusinessInfo
  /**
   * Handed on to submitCACProof by position, this one before onAuthFailed, so their order in the
   * call matters.
   */
  onOcrFailed?: () => void
  onAuthFailed?: () => void
}

/**
 * `on` gathers the remaining props, of which just the two callbacks are used.
 */
export function CACCertificateUpload({ applyId, isSubmitting, submitCACProof, ...on }: CertificateUploadProps) {
  // While isSubmitting is true a press does nothing. Unlike PDFUpload, this component has no lock
  // of its own, so the caller must set isSubmitting to hold back repeated presses.
  const submit = (cacProof: string) =>
    isSubmitting || submitCACProof({ cacProof, scene: 2, applyId }, on.onOcrFailed, on.onAuthFailed)
  return <LoanBusinessStatementCAC onSubmitAction={submit} />
}
