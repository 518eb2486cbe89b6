/*
 * Collects the CAC certificate and a status report, has them checked, and hands both to the route.
 * `useCacDocuments` holds the files, the answer about the report and the checks; this page
 * connects it to the upload sections and dialogs. The answer decides which report is asked for,
 * and until there is one no report section appears. Submitting runs the final check first and
 * returns the answers only if it passes.
 */
import { Text } from 'design-kit'
import { useRef, useState } from 'react'
import type { DialogControls } from '../../../loan/components/useDialog'
import {
  CAC_SAMPLES,
  CACCertificateHelpDialog,
  CACStatusReportHelpDialog,
  ValidationErrorDialog,
  type ValidationErrorHandle,
} from '../../form/uploads'
import { NodeElementName, useOptimizedRouteNode } from '../../route'
import { behindHostLoader } from '../../shared/host'
import { ChoiceChips } from '../components/ChoiceChips'
import { NodeCard } from '../components/sections'
import { NodeFoot, NodePage, NodeScreen, type NodeScreenProps, useNodeClicks, useNodeSubmit } from '../frame'
import { UploadSection } from './UploadSection'
import { useCacDocuments } from './useCacDocuments'

/**
 * "No" is a real answer with the value false, so the page compares with undefined to find out
 * whether the question was answered.
 */
const ANSWERS = [
  { label: 'Yes', value: true },
  { label: 'No', value: false },
]

function BusinessLoanCAC() {
  const { confirm, isSubmitting } = useNodeSubmit(useOptimizedRouteNode().handleConfirmAndNext)
  const track = useNodeClicks('cac')
  const objection = useRef<ValidationErrorHandle>(null)
  const certificateHelp = useRef<DialogControls>(null)
  const reportHelp = useRef<DialogControls>(null)
  // The ref is read when an objection is raised, not now: the dialog mounts only after this first
  // render. The optional call does nothing while no dialog is mounted.
  const documents = useCacDocuments((title, message) => objection.current?.show(title, message))
  const { cacProof, isStandard, report } = documents
  // A count and not a flag, because the certificate and the report can upload at the same time. If
  // both start and one ends, the count goes 1, 2, 1 and the button stays disabled.
  const [uploads, setUploads] = useState(0)
  // The update works from the latest count, since two sections may report before the next render.
  // Every true needs exactly one false after it, or the count never returns to 0 and the button
  // stays disabled.
  const countUpload = (isUploading: boolean) => setUploads(count => count + (isUploading ? 1 : -1))

  // The check is part of the callback, so it runs under the same `confirm` as the submission
  // itself.
  const onCACSubmitAction = () =>
    confirm(async () => {
      track(NodeElementName.CONFIRM)
      // Returning undefined hands over no answers.
      if (!(await behindHostLoader(documents.pass))) return undefined
      // The type is sent as a number: 1 for the standard report, 0 for another one. It has to
      // match the file in `report`, so both come from the same render.
      return { cacProof, cacReportProof: report, cacReportType: isStandard ? 1 : 0 }
    })

  return (
    <NodePage
      title="CAC Verification"
      onQuit={() => track(NodeElementName.QUIT)}
      bottomContent={
        <NodeFoot
          layout="horizontal"
          disabled={!documents.isComplete || uploads > 0 || isSubmitting}
          onSubmit={onCACSubmitAction}
          onSkipLog={() => track(NodeElementName.SKIP)}
        />
      }
    >
      <UploadSection
        title="CAC Certificate Photo"
        description="Please upload a clear photo of the official CAC certificate or a screenshot of the CAC certificate."
        fileType="image"
        sampleUrl={CAC_SAMPLES.CERTIFICATE}
        value={cacProof}
        isChecking={documents.isChecking('cacProof')}
        onChange={documents.setCertificate}
        onUploadingChange={countUpload}
        onInfoPress={() => {
          // Tracked apart from the report's help below, which has a name of its own.
          track(NodeElementName.CAC_CERTIFICATE_PHOTO)
          certificateHelp.current?.show()
        }}
      />
      <NodeCard paddingHorizontal="spacingX8" paddingTop="spacingX6" paddingBottom="spacingX8">
        <Text variant="fontT3" color="colorTextMain">
          Do you have the standard CAC status report?
        </Text>
        <ChoiceChips options={ANSWERS} selected={isStandard} onSelect={documents.setIsStandard} />
      </NodeCard>
      {isStandard !== undefined && (
        <UploadSection
          // A running upload belongs to the answer that it was started with, so a new answer remounts the section.
          key={String(isStandard)}
          title="CAC Status Report"
          description={
            isStandard
              ? 'Please upload the status report as a PDF of 10 MB or less.'
              : 'Please upload the report or registration form that you have, as a PDF of 10 MB or less.'
          }
          fileType="pdf"
          sampleUrl={isStandard ? CAC_SAMPLES.STANDARD_REPORT : CAC_SAMPLES.OTHER_REPORT}
          value={report}
          isChecking={documents.isChecking('otherReport')}
          infoText="How to get it?"
          onChange={documents.setReport}
          onUploadingChange={countUpload}
          onInfoPress={() => {
            track(NodeElementName.CAC_STATUS_REPORT_VIEW)
            reportHelp.current?.show()
          }}
        />
      )}
      <CACCertificateHelpDialog ref={certificateHelp} />
      <CACStatusReportHelpDialog ref={reportHelp} />
      <ValidationErrorDialog ref={objection} />
    </NodePage>
  )
}

/**
 * The hooks of the page run in the child, below NodeScreen, and not in this component.
 */
export default function BusinessLoanNodeCAC(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="cac">
      <BusinessLoanCAC />
    </NodeScreen>
  )
}
