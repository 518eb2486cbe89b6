import { remember } from './reply'

const memory = remember(() => ({ waiting: [] as (() => void)[] }))

/** For a reply that asks for the host's risk page: merge the result into its data. `complete` runs after the page. */
export const askForRiskCheck = (complete: () => void) => ({ verifyId: memory.waiting.push(complete) })

/** Called by the risk page, with the data that the layer passed to it as JSON text. */
export const completeRiskCheck = (data = '{}') => memory.waiting[JSON.parse(data)?.verifyId - 1]?.()
