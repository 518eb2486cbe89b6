import RNBridge from 'app/bridge'
import dayjs from 'dayjs'

/** Has the user pick a date within the next 30 years; nothing when they back out. */
export async function pickFutureDate(picker: 'showDatePicker' | 'showDatePickerByMode') {
  const now = Date.now()
  const endDate = dayjs(now).add(30, 'year').valueOf()
  const time = await RNBridge[picker]({ selectDate: now, startDate: now, endDate, title: 'Select Date' }).catch(() => 0)
  return time ? dayjs(time) : undefined
}
