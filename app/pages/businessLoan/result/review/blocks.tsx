/*
 * Adapts the shared timeline and notice to the review page, turning the back-end's steps into
 * nodes with one of two icons.
 */
import { px } from 'design-kit'
import { InactiveIcon, PendingIcon, Timeline, type TimelineProps, toTimelineNodes } from '../components/Timeline'
import type { ProcessingNode } from '../model'

export { Notice as BottomSection } from '../components/Notice'

/**
 * These numbers are not the back-end's: a step with status 1 becomes PENDING, which is 0 here.
 */
export enum TimelineNodeStatus {
  PENDING = 0,
  INACTIVE = 1,
}

/** This page has no finished steps. */
export const convertProcessingNodesToTimelineNodes = (steps: ProcessingNode[]) =>
  toTimelineNodes(steps, status => (status === 1 ? TimelineNodeStatus.PENDING : TimelineNodeStatus.INACTIVE))

/**
 * Sorts a copy, because `sort` would reorder the caller's array. Nodes without an order count as
 * 0.
 */
export function TimelineComponent({ nodes, containerStyle, ...rest }: TimelineProps<TimelineNodeStatus>) {
  return (
    <Timeline
      {...rest}
      nodes={[...nodes].sort((one, other) => (one.nodeOrder ?? 0) - (other.nodeOrder ?? 0))}
      iconOf={status => (status === TimelineNodeStatus.PENDING ? PendingIcon : InactiveIcon)}
      iconSize={24}
      line={{ top: 16, overhang: 30 }}
      containerStyle={[{ marginBottom: px(28) }, containerStyle]}
    />
  )
}
