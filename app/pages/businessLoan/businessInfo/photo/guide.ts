/*
 * Holds the fixed content of the photo guide: sheet measurements, picture URLs, texts, font
 * styles, and a light and a dark set of colours. The values are computed once, when the module
 * loads, so a later change of screen height does not reach the measurements.
 */
import { staticFile } from 'app/constants'
import { mediumFont, regularFont } from 'app/utils'
import { deviceHeight, palette } from 'design-kit'

export const MODAL_LAYOUT = { HEIGHT: 0.88 * deviceHeight, HEADER_HEIGHT: 48, BUTTON_CONTAINER_HEIGHT: 76 }

/**
 * What is left for the scrolling content between header and buttons. On a screen 800 high the
 * sheet is 704, which leaves 704 - 48 - 76 = 580.
 */
export const CONTENT_MAX_HEIGHT =
  MODAL_LAYOUT.HEIGHT - MODAL_LAYOUT.HEADER_HEIGHT - MODAL_LAYOUT.BUTTON_CONTAINER_HEIGHT

// UNCONFIRMED(operations): these four pictures on the static-file host.
export const GOOD_EXAMPLE_IMAGE_URL = staticFile('business-loan/premise/good-photo.jpg')
export const REJECTED_EXAMPLE_IMAGE_URL = staticFile('business-loan/premise/rejected-photo.jpg')
export const SAMPLE_IMAGES = { GOOD_EXAMPLE: GOOD_EXAMPLE_IMAGE_URL, BAD_EXAMPLE: REJECTED_EXAMPLE_IMAGE_URL }
export const EXAMPLE_TITLE_IMAGES = {
  GOOD: staticFile('business-loan/premise/good-mark.png'),
  REJECTED: staticFile('business-loan/premise/rejected-mark.png'),
}

/**
 * One sentence cut into pieces, so that the two words in capitals can be styled apart. The spaces
 * at the cuts belong to the strings; without them the words would run together.
 */
export const WARNING_TEXT = {
  prefix: 'Please take a clear photo showing both ',
  you: 'YOU',
  middle: ' and your business ',
  premise: 'PREMISE',
  suffix: ' to get loan!',
}

export const PHOTO_STEPS = [
  'Stand in front of your shop entrance',
  'Show the full entrance + shop name/sign',
  'Take a clear, bright photo (no blurry or dark)',
]

export const SPEED_UP_TEXT = 'Speed Up Your Loan Approval Process'

export const GOOD_EXAMPLE = {
  title: 'Good Example',
  tips: ['Storefront portrait with signage.', 'Person by shop entrance.', 'Well-lit business facade.'],
}

export const REJECTED_EXAMPLE = {
  title: 'Rejected Example',
  tips: ['Blurry/Dark images', 'Only the business or only you(both must be visible)'],
}

/** In design units. */
export const TYPOGRAPHY = {
  TITLE: { ...mediumFont(14), lineHeight: 18.2 },
  BADGE: { ...mediumFont(12), lineHeight: 15.6 },
  STEP_TEXT: { ...regularFont(12), lineHeight: 15.6 },
  MODAL_TITLE: { ...mediumFont(18), lineHeight: 23.4 },
}

export const COLORS = {
  WARNING_BG: '#FFF4E5',
  WARNING_TEXT: palette.orange,
  PRIMARY: palette.purple,
  PRIMARY_SECONDARY: '#F0ECFC',
  STEP_DOT: palette.silver,
  VERTICAL_LINE: palette.silver,
  STEPS_BG: palette.mist,
  TEXT_MAIN: palette.navy,
  TEXT_NORMAL: palette.slate,
  WHITE: '#FFFFFF',
  MASK: 'rgba(0, 0, 0, 0.5)',
}

/**
 * The light set is spread first, so the keys below replace it. `WARNING_TEXT`, `WHITE` and `MASK`
 * are not replaced and stay the same in both sets.
 */
export const DARK_COLORS = {
  ...COLORS,
  WARNING_BG: '#3D2E1A',
  PRIMARY: '#A78BFF',
  PRIMARY_SECONDARY: '#2D2640',
  STEP_DOT: '#3A3A4C',
  VERTICAL_LINE: '#3A3A4C',
  STEPS_BG: '#2A2A3C',
  TEXT_MAIN: '#E0E0E0',
  TEXT_NORMAL: palette.grey,
}
