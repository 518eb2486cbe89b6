import { remember } from './reply'

const memory = remember(() => ({ waiting: [] as (() => void)[] }))

/** For a reply that asks for the host's risk page: lay the result into its data. `complete` runs once the page is passed. */
export const askForRiskCheck = (complete: () => void) => ({ verifyId: memory.waiting.push(complete) })

/** For the risk page, with the data that the layer handed it as JSON text. */
export const completeRiskCheck = (data = '{}') => memory.waiting[JSON.parse(data)?.verifyId - 1]?.()
