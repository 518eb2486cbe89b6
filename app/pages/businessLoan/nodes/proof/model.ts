import { asReceived } from 'app/request'
import { ok_arr, ok_obj, ok_str } from 'app/utils'
import type { PageData } from '../../route'

// Fields that are not listed here are sent back unchanged.

export interface ProofInfo {
  type: number
  subTitle?: string
  desc?: string
  sampleProof?: string
  proofList?: string[]
}

interface TopBlock {
  title: string
  subTitle: string
  descList: { pic?: string; desc?: string }[]
}

interface MainBlock {
  /** Rich text. */
  title: string
  proofInfoList: ProofInfo[]
}

/** Both are keyed by the `type` of the document. */
export type SelectedTypes = Record<number, boolean | undefined>
export type DocumentFiles = Record<number, string[] | undefined>

const listAt = <Item>(data: PageData, path: string) => ok_arr(data, path).filter(Boolean) as Item[]

export const readBlocks = (data: PageData): { topBlock: TopBlock; mainBlock: MainBlock } => ({
  topBlock: {
    ...asReceived(ok_obj<object>(data, 'topBlock')),
    title: ok_str(data, 'topBlock.title'),
    subTitle: ok_str(data, 'topBlock.subTitle'),
    descList: listAt(data, 'topBlock.descList'),
  },
  mainBlock: {
    ...asReceived(ok_obj<object>(data, 'mainBlock')),
    title: ok_str(data, 'mainBlock.title'),
    proofInfoList: listAt(data, 'mainBlock.proofInfoList'),
  },
})

/** A type of document that has files is ticked. */
export const loadDocumentDataFromProofList = (
  kinds: ProofInfo[],
): { files: DocumentFiles; selected: SelectedTypes } => ({
  files: Object.fromEntries(kinds.map(({ type, proofList }) => [type, proofList ?? []])),
  selected: Object.fromEntries(kinds.map(({ type, proofList }) => [type, !!proofList?.length])),
})

/** Files of a type that is not ticked are not sent. */
export const buildSubmitParams = (
  selectedTypes: SelectedTypes,
  documentFiles: DocumentFiles,
  topBlock: TopBlock,
  mainBlock: MainBlock,
) => ({
  topBlock: { ...topBlock, descList: topBlock.descList.map(asReceived) },
  mainBlock: {
    ...mainBlock,
    proofInfoList: mainBlock.proofInfoList.map(kind => ({
      ...asReceived(kind),
      proofList: selectedTypes[kind.type] === true ? (documentFiles[kind.type] ?? []) : [],
    })),
  },
})
