export { createTimeFormat } from '../../cardCredit/model'

/**
 * Same values as in tasks.ts, from which the task row reads.
 */
export const JOB_STATUS = { NOT_STARTED: 0, VERIFYING: 5, DONE: 10 }
