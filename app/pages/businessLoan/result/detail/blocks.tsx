/*
 * Adapts shared building blocks to the result detail page: the timeline of processing steps, the
 * bottom notice, the announcement strip and the ad. For the timeline, the steps are first
 * converted to nodes with a known status, and the component then picks an icon by that status. The
 * other blocks work on their own and take their spacing from the theme or the page container.
 */
import { ADBanner, ADMapping, SingleAdBanner } from 'app/components'
import { usePageContainer } from 'app/utils'
import { Box, isIOS, px, useTheme } from 'design-kit'
import { useFreshMarqueeMessages } from '../../shared/announcements'
import {
  BUSINESS_LOAN_ANNOUNCEMENT_MARQUEE_INSTANCE_IDS,
  BusinessLoanAnnouncementMarquee,
} from '../../shared/components'
import { Notice, type NoticeProps } from '../components/Notice'
import {
  FinishedIcon,
  InactiveIcon,
  PendingIcon,
  Timeline,
  type TimelineProps,
  toTimelineNodes,
} from '../components/Timeline'
import type { ProcessingNode } from '../model'

/** The back-end's own numbers. */
export enum TimelineNodeStatus {
  INACTIVE = 0,
  PENDING = 1,
  FINISHED = 2,
}

const { INACTIVE, PENDING, FINISHED } = TimelineNodeStatus
/**
 * Keyed by the enum's numbers, so a new status needs an icon here and a place in the conversion
 * below.
 */
const ICONS = { [INACTIVE]: InactiveIcon, [PENDING]: PendingIcon, [FINISHED]: FinishedIcon }

/**
 * The fallback matters for a number outside the enum, which the type cannot rule out at run time.
 */
export const getNodeStatusConfig = (status: TimelineNodeStatus) => ({ IconComponent: ICONS[status] ?? InactiveIcon })

/**
 * Whatever is not exactly 1 or 2 becomes INACTIVE: a status of 3, the text "2" or a missing one
 * all give 0.
 */
export const convertProcessingNodesToTimelineNodes = (steps: ProcessingNode[]) =>
  toTimelineNodes<TimelineNodeStatus>(steps, status => (status === PENDING || status === FINISHED ? status : INACTIVE))

export function TimelineComponent(props: TimelineProps<TimelineNodeStatus>) {
  return (
    <Timeline
      {...props}
      iconOf={status => getNodeStatusConfig(status).IconComponent}
      iconSize={20}
      line={{ top: 22, overhang: 16 }}
    />
  )
}

export function BottomSection(props: NoticeProps) {
  // Room for the fixed button at the foot; 0 if the container gives no height.
  const { fixedButtonBottom = 0 } = usePageContainer()
  return <Notice {...props} hasRichBottomText paddingBottom={fixedButtonBottom} />
}

export function BusinessLoanResultDetailMarqueeStrip() {
  const { spacing } = useTheme()
  const messages = useFreshMarqueeMessages()
  // The negative margin makes the strip spacingX8 wider than its parent on either side.
  return (
    <Box marginBottom="spacingX2" style={{ marginHorizontal: -spacing.spacingX8 }}>
      <BusinessLoanAnnouncementMarquee
        instanceId={BUSINESS_LOAN_ANNOUNCEMENT_MARQUEE_INSTANCE_IDS.RESULT_DETAIL}
        messages={messages}
      />
    </Box>
  )
}

export function ResultDetailAd() {
  const Slot = isIOS() ? ADBanner : SingleAdBanner
  return (
    <Box marginBottom="spacingX4">
      <Slot
        slotId={ADMapping.businessLoanResultBanner.slotId}
        layout={{ width: px(328), height: px(82), marginTop: px(16), marginLeft: 0 }}
      />
    </Box>
  )
}
