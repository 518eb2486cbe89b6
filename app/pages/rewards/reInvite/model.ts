import { digitsOnly } from 'app/utils'
import type { ReInviteEntry } from './service'

/** The host's share sheet uses this type for invitations. */
export const RE_INVITE_SHARE_BUSINESS_TYPE = '17'

export const isReInviteClicked = (isInvite: ReInviteEntry['isInvite']) => Number(isInvite) === 1

/** The last ten digits: "803 123 4567". Shorter numbers are not grouped. */
export const formatReInvitePhoneDisplay = (phone: ReInviteEntry['phone']) =>
  digitsOnly(phone).replace(/^\d*(\d{3})(\d{3})(\d{4})$/, '$1 $2 $3')
