import { pageToWebView } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { Box, Text } from 'design-kit'
import { useRef, useState } from 'react'
import { Keyboard, Pressable } from 'react-native'
import { TextInput } from '../../form'
import { SelectInput } from '../../form/pickers/SelectInput'
import {
  BankListDialog,
  type BankListHandle,
  type ImagePreviewHandle,
  ImagePreviewModal,
  SamplePhotoTile,
  UploadFile,
} from '../../form/uploads'
import { NodeElementName, useOptimizedRouteNode } from '../../route'
import { Heading, NodeCard } from '../components/sections'
import { NodeFoot, NodePage, NodeScreen, type NodeScreenProps, useNodeClicks, useNodeSubmit } from '../frame'
import { BankDownloadGuideRow } from './BankDownloadGuideRow'
import { useStatementData } from './useStatementData'

function BusinessLoanStatementPDF() {
  const { confirm, isSubmitting } = useNodeSubmit(useOptimizedRouteNode().handleConfirmAndNext)
  const track = useNodeClicks('transactionFlowPdf')
  const { state, banks, onBankListSelect, setStatementProof, setFilePassword } = useStatementData()
  const { bankName, bankCode, bankPdfExampleUrl, bankDescUrl, statementProof, filePassword } = state
  const [isUploading, setIsUploading] = useState(false)
  const bankList = useRef<BankListHandle>(null)
  const preview = useRef<ImagePreviewHandle>(null)

  const submit = () =>
    confirm(() => {
      track(NodeElementName.CONFIRM)
      return { bankCode, pdfUrlList: [statementProof], filePassword }
    })

  function chooseBank() {
    Keyboard.dismiss()
    bankList.current?.show({ lastBankId: bankName })
  }

  return (
    <NodePage
      waits
      title="Bank Statement"
      alsoNeeds={banks}
      onQuit={() => track(NodeElementName.QUIT)}
      bottomContent={
        <NodeFoot
          layout="horizontal"
          submitTitle="Submit"
          showSkip={state.showSkip}
          disabled={!bankCode || !statementProof || state.lacksPassword || isUploading || isSubmitting}
          onSubmit={submit}
          onSkipLog={() => track(NodeElementName.SKIP)}
        />
      }
    >
      <Heading title="Bank Statement PDF">
        Download your statement of account from your bank's app, select the bank below, and upload the file.
      </Heading>
      <NodeCard>
        <SelectInput label="Bank" placeholder="Select the bank" value={bankName} onPress={chooseBank} />
        <Box marginHorizontal="spacingX8" marginBottom="spacingX8">
          <Text variant="fontT2" color="colorTextMain">
            Upload Statement PDF
          </Text>
          <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX1" marginBottom="spacingX4">
            PDF format only (10 MB max)
          </Text>
          <UploadFile
            fileType="pdf"
            value={statementProof}
            onChange={setStatementProof}
            onUploadingChange={setIsUploading}
          >
            {!!bankPdfExampleUrl && (
              <Pressable accessibilityRole="button" onPress={() => preview.current?.show(bankPdfExampleUrl)}>
                <SamplePhotoTile url={bankPdfExampleUrl} size={120} />
              </Pressable>
            )}
          </UploadFile>
        </Box>
        <TextInput
          secureTextEntry
          label="PDF Password (Optional)"
          placeholder="Only if the file is protected"
          autoCorrect={false}
          value={filePassword}
          error={state.lacksPassword ? 'Please enter the password of this file again' : undefined}
          onChangeText={setFilePassword}
        />
      </NodeCard>
      {!!bankDescUrl && (
        <NodeCard paddingTop="spacingNull" paddingBottom="spacingNull">
          <BankDownloadGuideRow bankLabel={bankName} onPress={() => isFastClick() || pageToWebView(bankDescUrl)} />
        </NodeCard>
      )}
      <BankListDialog ref={bankList} dataSource={state.bankList} onSelect={bank => bank && onBankListSelect(bank)} />
      <ImagePreviewModal ref={preview} />
    </NodePage>
  )
}

export default function BusinessLoanNodeStatementPDF(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="statement">
      <BusinessLoanStatementPDF />
    </NodeScreen>
  )
}
