import { toastFailure } from 'app/request'
import { isToday, isYesterday, ok_str, type Today } from 'app/utils'
import dayjs from 'dayjs'
import { Toast } from 'design-kit'
import { APPEAL_STATUS, type FrozenRecord } from '../model'

export const CONTACT_SERVICE = 'In order to resolve your issue more quickly, please contact customer service.'

export const cannotAppeal = ({ checkStatus }: FrozenRecord) => checkStatus === 3

/** Only says that it cannot be appealed. A rejection says more, so check that first. */
export const isBarred = (record: FrozenRecord) =>
  cannotAppeal(record) && record.ufOrderStatus !== APPEAL_STATUS.REJECTED

/** Undefined until the detail has loaded: the list does not have it. */
export const typeOf = ({ ufOrderType }: FrozenRecord) =>
  ufOrderType === undefined ? undefined : ufOrderType === 'ACCOUNT_UNFREEZE' ? 'Account Frozen' : 'Fund Frozen'

/** "Today, 03:07 PM", "Mar 05, 03:07 PM" in this year, otherwise with the year. A missing time counts as 0. */
export function getTimeFormat1(time = 0, today: Today = Date.now()) {
  const date = dayjs(time)
  if (isToday(time, today)) return date.format('[Today], hh:mm A')
  if (isYesterday(time, today)) return date.format('[Yesterday], hh:mm A')
  return date.format(date.isSame(today, 'year') ? 'MMM DD, hh:mm A' : 'MMM DD, YYYY, hh:mm A')
}

export const tellAppealFailure = (error: unknown) =>
  toastFailure(error, ok_str(error, 'errorMsg') || 'Something is wrong, try it later.', content =>
    Toast.bottom({ content, duration: 3000 }),
  )
