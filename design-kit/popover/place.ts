export type Size = { width: number; height: number }
export type Frame = Size & { x: number; y: number }

/** "bottom" centres the bubble under its trigger, "bottom-right" lines up their right edges. */
export type Placement = 'bottom' | 'bottom-right'

/** Between the bubble and the edges of the screen. */
export const MARGIN = 8
/** Between the bubble and its trigger: room for the caret. */
export const GAP = 8
/** The caret stays off the bubble's round corners. */
const CORNER = 20

const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high))

type Scene = { trigger: Frame; bubble: Size; screen: Size; placement: Placement; offset: number }

/** Under the trigger, or above it where there is no room below; never beyond the sides of the screen. */
export function placeBubble({ trigger, bubble, screen, placement, offset }: Scene) {
  const middle = trigger.x + trigger.width / 2
  const wanted = placement === 'bottom' ? middle - bubble.width / 2 : trigger.x + trigger.width - bubble.width
  const left = clamp(wanted, MARGIN, Math.max(MARGIN, screen.width - MARGIN - bubble.width))

  const below = trigger.y + trigger.height + GAP + offset
  const above = trigger.y - GAP - offset - bubble.height
  const isAbove = below + bubble.height > screen.height - MARGIN && above >= MARGIN
  return {
    left,
    top: isAbove ? above : below,
    isAbove,
    /** The caret's middle, from the bubble's left edge. */
    caret: clamp(middle - left, CORNER, Math.max(CORNER, bubble.width - CORNER)),
  }
}
