import { staticFile } from 'app/constants'

/** A browser cannot take a picture of its page: it gives one that stands for it. */
export const captureRef = async (_view: unknown, { format = 'png' }: { format?: string } = {}) =>
  staticFile(`captures/receipt.${format}`)
