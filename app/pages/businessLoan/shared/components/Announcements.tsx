import { useMarqueeMessages } from '../announcements'
import {
  BusinessLoanAnnouncementMarquee,
  BUSINESS_LOAN_ANNOUNCEMENT_MARQUEE_INSTANCE_IDS as INSTANCE_IDS,
} from './AnnouncementMarquee'

/** The configuration's announcements. Only this component renders again when they have loaded, not the whole page. */
export const Announcements = ({ page }: { page: keyof typeof INSTANCE_IDS }) => (
  <BusinessLoanAnnouncementMarquee instanceId={INSTANCE_IDS[page]} messages={useMarqueeMessages()} />
)
