/*
 * Draws the pictures for data bundle offers as SVG text. drawBillPicture takes the file name out
 * of a path and calls the function stored under it in PICTURES, so a picture is drawn only when it
 * is asked for. The drawings share the helpers for headlines and numbered documents.
 */
import { CENTRED, coin, words } from './loans'

const sized = (width: number, height: number, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${inside}</svg>`

const headline = (title: string, line: string) =>
  sized(
    360,
    120,
    `${words(title, 20, 56, 26, '#FFE840')}${words(line, 20, 82, 13, '#FFF')}${coin(300, 56, 30)}${coin(268, 88, 16)}`,
  )

/**
 * Grows by 26 units a line: three lines give a height of 56 + 78 = 134, with the last baseline at
 * 62 + 52 = 114.
 */
const document = (title: string, lines: string[]) =>
  sized(
    328,
    56 + lines.length * 26,
    `<rect width="328" height="100%" rx="12" fill="#FFF"/>${words(title, 16, 32, 16, '#202046')}${lines.map((line, place) => words(`${place + 1}. ${line}`, 16, 62 + place * 26, 11, '#6F7B85')).join('')}`,
  )

const flashSale = () => headline('Best Price Data', 'Up to 50% off, while stock lasts')

/**
 * The keys are file names without folder and extension. A path with an unknown name, or with a
 * hyphen in its file name, yields undefined instead of a picture.
 */
const PICTURES: Record<string, () => string> = {
  qt_databundle_flashsale_top_bg: flashSale,
  qt_databundle_flashsale_top_bg_ios: flashSale,
  bucketdata_top_bg_default: () => headline('Share Data', 'Earn on each bundle friends buy'),
  bucketdata_item_logo: () => sized(48, 48, `<rect width="48" height="48" rx="12" fill="#F0ECFC"/>${coin(24, 24, 14)}`),
  bucketdata_share_step: () =>
    document('How it works', ['Share your link', 'A friend buys data with it', 'The commission goes to your balance']),
  bucketdata_rule: () =>
    document('Campaign rules', [
      'Buy data once to take part.',
      'Each paid order of a friend earns a commission.',
      'Refunded orders earn nothing.',
    ]),
  bucketdata_condition: () =>
    document('Terms of sharing', ['Share only with people you know.', 'Withholding tax is taken off commissions.']),
  bucketdata_networks: () => sized(110, 22, words('Wavecord · Palmnet', 55, 15, 10, '#6A35FF', CENTRED)),
}

/** Pictures for the flash sale and for shared data offers. */
export const drawBillPicture = (path: string) => PICTURES[path.match(/\/(\w+)\.\w+$/)?.[1] ?? '']?.()
