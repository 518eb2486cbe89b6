import { failureOf, toastFailure } from 'app/request'

export const SOMETHING_WRONG = 'Sorry, something went wrong, please try again later.'

export const reasonOf = (error: unknown) => failureOf(error).respMsg || SOMETHING_WRONG

export const tellFailure = (error: unknown) => toastFailure(error, SOMETHING_WRONG)
