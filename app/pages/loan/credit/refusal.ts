import { failureOf, isLeftToHost } from 'app/request'

/** Whether the back-end has said no. A lost connection and an ended session decide nothing about an application. */
// UNCONFIRMED(back-end): that every code means a refusal when the status of an application is read.
export const isRefusal = (error: unknown) => !!failureOf(error).respCode && !isLeftToHost(error)
