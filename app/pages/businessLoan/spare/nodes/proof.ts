import { loadDocumentDataFromProofList, type ProofInfo } from '../../nodes/proof/model'
import { queryNodeInfo } from '../../nodes/service'

/** For code that needs the node's data outside its provider. */
export const useBusinessPremiseProofApi = () => ({ fetchNodeInfo: queryNodeInfo })

export const initializeEmptyDocumentState = (kinds: ProofInfo[]) =>
  loadDocumentDataFromProofList(kinds.map(({ type }) => ({ type })))
