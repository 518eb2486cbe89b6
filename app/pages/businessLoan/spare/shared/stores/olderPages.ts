import { queryProgressPageInfo } from '../../../api'
import { createPageStore, progressSections, selectPageData } from '../../../shared/stores/pages'

export const useBusinessLoanApplyPageStoreV1 = createPageStore(queryProgressPageInfo, progressSections)
export const selectPageDataV1 = selectPageData
