/*
 * Lets a merchant tick kinds of proof for the business address, add files to them and submit. The
 * data hook supplies the texts, ticks and files from the node's data; the sections report changes
 * back to it, and validation is derived from the result. Local state covers just the running
 * uploads and the sample on display. Submitting logs the click, then builds the parameters from
 * the ticks, the files and both text blocks.
 */
import { RichTextRenderer } from 'app/components'
import { mediumFont } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { CommonRouteNodeSteps, useOptimizedRouteNode } from '../../route'
import { NodeFoot, NodePage, NodeScreen, type NodeScreenProps, useNodeSubmit } from '../frame'
import { useProofDataManager, useProofTracking, useProofValidation } from './hooks'
import { buildSubmitParams } from './model'
import { DescriptionModal, DocumentRequirementsList, DocumentUploadSection } from './sections'

function BusinessLoanBusinessPremiseProof() {
  const { colors } = useTheme()
  const { handleConfirmAndNext, routeParams, pageMetadata } = useOptimizedRouteNode()
  const { confirm, isSubmitting } = useNodeSubmit(handleConfirmAndNext)
  const { trackConfirm, trackQuit, trackSkip } = useProofTracking(routeParams.nodeId, routeParams.scenario)
  const { topBlock, mainBlock, selectedTypes, documentFiles, isLoading, ...proof } = useProofDataManager()
  // One ticked kind with a file is enough. Other ticks without files do not hold back the
  // submission.
  const { isValid } = useProofValidation(selectedTypes, documentFiles)
  // A count and not a flag, because sections can upload at the same time. With two running it is
  // 2, and when one ends it is 1, so Submit stays disabled until the last one is done. It is
  // changed through an updater function so that reports arriving together all count. A section
  // therefore has to report one end for each start.
  const [uploads, setUploads] = useState(0)
  // Closing the modal only changes visible and leaves sampleProof in place, so the content does
  // not vanish before the modal does.
  const [sample, setSample] = useState({ visible: false, sampleProof: '' })

  // Reads the ticks and files of the current render. The button is disabled during uploads, so a
  // list that is still growing is not sent.
  const submit = () =>
    confirm(() => {
      trackConfirm()
      return buildSubmitParams(selectedTypes, documentFiles, topBlock, mainBlock)
    })

  // The step numbers come from the route as text or not at all. An index of '2' with steps of '5'
  // gives 2 and 5, while missing or unreadable values fall back to 0 and 1. A kind without an
  // entry yet is drawn as not ticked and with no files.
  return (
    <NodePage
      waits
      title={pageMetadata?.title || 'Apply for a Loan'}
      // The link that opens this page says which step it is.
      autoConfig={{ autoSteps: false }}
      isEmpty={mainBlock.proofInfoList.length === 0}
      statusBarBackgroundColor={colors.white}
      contentBackgroundColor={colors.white}
      onQuit={trackQuit}
      bottomContent={
        <NodeFoot
          layout="horizontal"
          submitTitle="Submit"
          disabled={!isValid || uploads > 0 || isSubmitting || isLoading}
          onSubmit={submit}
          onSkipLog={trackSkip}
        />
      }
    >
      <Box paddingHorizontal="spacingX8" paddingTop="spacingX4" gap="spacingX6">
        <CommonRouteNodeSteps
          curNodeIndex={Number(routeParams.index) || 0}
          totalNodeLength={Number(routeParams.steps) || 1}
        />
        <Text role="heading" variant="fontT4_M" color="colorTextMain">
          {topBlock.title}
        </Text>
        {topBlock.descList.length > 0 && (
          <DocumentRequirementsList
            title={topBlock.subTitle}
            requirements={topBlock.descList.map(({ pic, desc }) => ({ icon: pic, text: desc }))}
          />
        )}
        <RichTextRenderer
          htmlContent={mainBlock.title}
          textStyle={[mediumFont(px(14)), { lineHeight: px(18.2), color: colors.colorTextMain }]}
          linkStyle={{ color: colors.colorLink }}
        />
        <Box>
          {mainBlock.proofInfoList.map(kind => (
            <DocumentUploadSection
              key={String(kind.type)}
              proofInfo={kind}
              selected={selectedTypes[kind.type] ?? false}
              files={documentFiles[kind.type] ?? []}
              onToggle={proof.toggleDocumentType}
              onFilesChange={proof.updateDocumentFiles}
              onUploadingChange={isUploading => setUploads(count => count + (isUploading ? 1 : -1))}
              onShowSample={sampleProof => setSample({ visible: true, sampleProof })}
            />
          ))}
        </Box>
      </Box>
      <DescriptionModal {...sample} onClose={() => setSample({ ...sample, visible: false })} />
    </NodePage>
  )
}

/**
 * The frame is put around the inner component, so the hooks that read the node's data run inside
 * NodeScreen.
 */
export default function BusinessLoanProofOfBusinessAddress(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="businessPremiseProof">
      <BusinessLoanBusinessPremiseProof />
    </NodeScreen>
  )
}
