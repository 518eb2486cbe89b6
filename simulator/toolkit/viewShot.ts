import { staticFile } from 'app/constants'

/** A browser cannot take a picture of its page, so this returns a fixed one. */
export const captureRef = async (_view: unknown, { format = 'png' }: { format?: string } = {}) =>
  staticFile(`captures/receipt.${format}`)
