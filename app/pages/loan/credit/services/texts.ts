/** For a failure that the back-end does not explain. */
export const BUSY_TEXT = 'Service busy, please try again later'
