/*
 * Turns any caught error into text for the member; an empty message becomes the general one.
 */
import { failureOf, SOMETHING_WRONG } from 'app/request'

export const reasonOf = (error: unknown) => failureOf(error).respMsg || SOMETHING_WRONG
