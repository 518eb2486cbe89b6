export { ApprovedTableSection } from './ApprovedTableSection'
export { ActionButtonSection, HeaderSection } from './sections'
