/** What borrowing offers to other features. */
export { Table } from './contract/Table'
export { useData, useExtension } from './contract/useContract'
export { RemainUserInfoDialog } from './order'
