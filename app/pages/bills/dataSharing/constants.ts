import { staticFile } from 'app/constants'
import { palette } from 'design-kit'

/** The page's colour at the top, and the one from half of its height. */
export const PURPLE = '#6B36FF'
export const PALE = palette.mist
export const LAVENDER = '#E4DBFF'

export const commissionLogo = () => staticFile('bucketData_item_logo.png')
