/*
 * Supplies the content of the review page. `loadReview` queries the pending application and
 * `readReview` turns the answer into sections. A query that rejects is passed on to the caller, so
 * a failure does not end in built-in texts.
 */
import { staticFile } from 'app/constants'
import { type PendingApplyPageInfo, queryPendingApplyPageInfo } from '../../api'
import { SUPPORT_LINK } from '../../shared/landingConstants'
import { inNodeOrder } from '../../shared/stores/pages'

/**
 * The sentence about calling is added only if `SUPPORT_LINK` is not empty.
 */
export const DEFAULT_REVIEW = {
  headerSection: {
    // UNCONFIRMED(operations): this picture.
    icon: staticFile('business-loan/landing/under-review.png'),
    title: 'Review Completed within 1 Hour',
    subTitle: 'Working hours: Monday-Friday, 9:00 AM - 5:00 PM',
  },
  processingSections: [
    {
      title: 'Manual Verification (Keep Your Phone Handy)',
      subTitle: 'A Velto team member might call to verify your details',
      nodeOrder: 1,
      status: 1,
    },
    { title: 'Credit Result', nodeOrder: 2, status: 0 },
  ],
  bottomSection: {
    title: 'Please Note:',
    subTitle: `Velto will never ask you to send money. Protect yourself from fraud.${SUPPORT_LINK && ` Call ${SUPPORT_LINK} if you have any questions.`}`,
  },
}

/** Uses built-in texts for those that the back-end leaves out. */
export function readReview({ headerSection, processingSections: steps, bottomSection }: PendingApplyPageInfo) {
  // An empty list of steps counts as missing and gives way to the two built-in ones, whereas the
  // header is replaced only when it is null or undefined.
  return {
    headerSection: headerSection ?? DEFAULT_REVIEW.headerSection,
    processingSections: steps?.length ? inNodeOrder(steps) : DEFAULT_REVIEW.processingSections,
    bottomSection,
  }
}

/** Resolves with the built-in texts if there is no application. */
export const loadReview = async (applyId?: string) =>
  readReview((applyId && (await queryPendingApplyPageInfo({ applyId })).data) || {})
