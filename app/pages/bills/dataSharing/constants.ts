import { staticFile } from 'app/constants'
import { palette } from 'design-kit'

/** The page's colour at its top, and from half of its height on. */
export const PURPLE = '#6B36FF'
export const PALE = palette.mist
export const LAVENDER = '#E4DBFF'

export const commissionLogo = () => staticFile('bucketData_item_logo.png')
