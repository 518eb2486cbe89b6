import type { NodeKey } from '../model'

export interface PageMetadata {
  title?: string
  /** Shown as the page's top error. */
  topMsg?: string
}

export interface StepInfo {
  /** Counted from 0. */
  currentIndex?: number
  totalLength?: number
}

/** The fields of a node, in one flat record. */
export interface PageData extends Partial<NodeKey> {
  pageMetadata?: PageMetadata
  stepInfo?: StepInfo
  /** `jump`: the node may be skipped. */
  nodeConfig?: { jump?: boolean }
  [field: string]: unknown
}

export const pickFields = (data: PageData, isWanted: (key: string, value: unknown) => boolean): PageData =>
  Object.fromEntries(Object.entries(data).filter(([key, value]) => isWanted(key, value)))
