import { remember } from './reply'

const memory = remember(() => ({ waiting: [] as (() => void)[] }))

/** The risk page takes the record only as the back-end sent it. */
const RECORD = { checkType: '1', remark: null }

/** For a reply that asks for the host's risk page: merge the result into its data. `complete` runs after the page. */
export const askForRiskCheck = (complete: () => void) => ({
  ...RECORD,
  verifyId: memory.waiting.push(complete),
})

/** Called by the risk page, with the data that the layer passed to it as JSON text. */
export function completeRiskCheck(data = '{}') {
  const { checkType, remark, verifyId } = JSON.parse(data)
  if (checkType === RECORD.checkType && remark === RECORD.remark) memory.waiting[verifyId - 1]?.()
}
