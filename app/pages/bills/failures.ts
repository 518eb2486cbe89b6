import { toastFailure } from 'app/request'

/** Beside the request layer's own toast, where the request has one. */
export const tellFailure = (error: unknown) =>
  toastFailure(error, 'Sorry, something went wrong, please try again later.')
