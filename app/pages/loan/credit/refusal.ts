import { isVerdict } from 'app/request'

/** Whether the back-end has refused an application. */
// UNCONFIRMED(back-end): that every code of a decision means a refusal when the status of an application is read.
export const isRefusal = isVerdict
