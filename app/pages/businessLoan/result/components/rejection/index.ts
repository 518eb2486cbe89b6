export { RejectReasonsSection } from './RejectReasonsSection'
export { ActionButtonSection, HeaderSection, RemarksSection } from './sections'
