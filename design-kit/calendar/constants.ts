import { px } from '../helpers'

/** Sunday first, as the date library counts. */
export const WEEK_DAY_NAMES = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']

/** Side of a day cell: seven fit a screen, and each is as wide as a thumb needs. */
export const DAY_WIDTH = px(44)

/** One month in a list of months: its title and six weeks of the taller period cells. */
export const CALENDAR_HEIGHT = px(450)
