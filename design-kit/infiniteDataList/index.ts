export { DataListEmpty } from './DataListEmpty'
export { InfiniteDataList, type InfiniteDataListHandle, type InfiniteDataListProps } from './InfiniteDataList'
export type { PageRequest } from './usePageRequests'
