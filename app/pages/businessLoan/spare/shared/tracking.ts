import { type BusinessLoanTrackingRecord, trackEvent } from '../../shared/tracking'

export const trackButtonClick = (
  record: BusinessLoanTrackingRecord,
  buttonType?: string,
  extra?: Record<string, string | number | undefined>,
) => trackEvent({ ...record, ...extra, ...(buttonType && { buttonType }) })

/** Measures how long a page is visible, in ms. */
class PageDurationTracker {
  startTime = 0
  pageName = ''

  start(pageName = '') {
    this.startTime = Date.now()
    this.pageName = pageName
  }

  getDuration() {
    return this.startTime && Date.now() - this.startTime
  }

  reset() {
    this.startTime = 0
    this.pageName = ''
  }
}

export const pageDurationTracker = new PageDurationTracker()

export function trackPageShow(record: BusinessLoanTrackingRecord) {
  pageDurationTracker.start(record.businessPage)
  trackEvent(record)
}

export function trackPageLeave(record: BusinessLoanTrackingRecord) {
  trackEvent({ ...record, businessDuration: pageDurationTracker.getDuration() })
  pageDurationTracker.reset()
}
