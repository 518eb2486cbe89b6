/*
 * Supplies the proof page with its data, its validation and its click tracking. Ticks and files
 * are read from the same proof list but kept as two sets of fields, both keyed by the document's
 * type. Validation joins them again by that key.
 */
import { NodeElementName, type PageData, useBusinessLoanNodeTracking, useOptimizedRouteNode } from '../../route'
import { DEFAULT_SCENARIO, TRACKING_SOURCE } from '../constants'
import { useCanSkip, useNodeData, useNodeFields } from '../frame'
import { type DocumentFiles, loadDocumentDataFromProofList, readBlocks, type SelectedTypes } from './model'

const readDocuments = (data: PageData) => loadDocumentDataFromProofList(readBlocks(data).mainBlock.proofInfoList)
const readTicks = (data: PageData) => readDocuments(data).selected
const readFiles = (data: PageData) => readDocuments(data).files

export function useProofDataManager() {
  const { loading } = useOptimizedRouteNode()
  const blocks = readBlocks(useNodeData())
  const showSkip = useCanSkip()
  const [selectedTypes, setSelectedTypes] = useNodeFields('ticks', readTicks)
  const [documentFiles, setDocumentFiles] = useNodeFields('files', readFiles)
  return {
    ...blocks,
    showSkip,
    isLoading: loading.initial || loading.query,
    selectedTypes,
    setSelectedTypes,
    documentFiles,
    setDocumentFiles,
    // Unticking leaves the files in place, so ticking again brings them back.
    toggleDocumentType: (type: number) => setSelectedTypes({ [type]: !selectedTypes[type] }),
    // An empty list also leaves the type ticked, but validation does not count it.
    updateDocumentFiles(type: number, files: string[]) {
      // The tick now counts as the merchant's own, so that a reload does not hide these files.
      setSelectedTypes({ [type]: true })
      setDocumentFiles({ [type]: files })
    },
  }
}

/**
 * Object.entries gives the keys as strings, hence the conversion. With ticks { 1: true, 2: true }
 * and files { 2: ['a'] }, type 1 has nothing but type 2 has one file, so the form is valid. Files
 * of an unticked type do not count.
 */
export function useProofValidation(selectedTypes: SelectedTypes, documentFiles: DocumentFiles) {
  const isValid = Object.entries(selectedTypes).some(
    ([type, isTicked]) => isTicked && documentFiles[Number(type)]?.length,
  )
  const errors = isValid ? [] : ['Please select at least one document type and upload files']
  return { isValid, validationResult: { isValid, errors } }
}

export function useProofTracking(nodeId: string, scenario?: string) {
  const { trackNodeClick } = useBusinessLoanNodeTracking()
  const baseParams = { scenario: scenario || DEFAULT_SCENARIO, source: TRACKING_SOURCE, agentSource: TRACKING_SOURCE }
  // Returns a handler and logs nothing until that is called, so the results can be passed straight
  // to the page's callbacks.
  const click = (order: string, element: string) => () => trackNodeClick(nodeId, order, element, baseParams)
  return {
    baseParams,
    trackConfirm: click('1', NodeElementName.CONFIRM),
    trackQuit: click('2', NodeElementName.QUIT),
    trackSkip: click('5', NodeElementName.SKIP),
  }
}
