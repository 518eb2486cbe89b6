import RNBridge from 'app/bridge'
import dayjs from 'dayjs'

/** Lets the user pick a date within the next 30 years. Resolves with undefined if they cancel. */
export async function pickFutureDate(picker: 'showDatePicker' | 'showDatePickerByMode') {
  const now = Date.now()
  const endDate = dayjs(now).add(30, 'year').valueOf()
  const time = await RNBridge[picker]({ selectDate: now, startDate: now, endDate, title: 'Select Date' }).catch(() => 0)
  return time ? dayjs(time) : undefined
}
