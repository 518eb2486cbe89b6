/*
 * Registers the page UssdService without any start parameters of its own.
 */
import type { Pages } from '.'

export const pages: Pages = { UssdService: {} }
