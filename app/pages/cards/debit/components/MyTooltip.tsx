/*
 * Wraps an anchor in a popover with a text bubble of fixed width and a close icon. The popover
 * handles the opening and asks `placeTooltip` where to go; the icon closes it through the ref.
 */
import { Box, IconFont, Popover, type PopoverHandle, type PopoverProps, px, Text } from 'design-kit'
import { type ReactNode, useRef } from 'react'

const WIDTH = 248
const MARGIN = 16
const ARROW = 8

/** Always below its anchor, with the arrow 24 from its left edge, unless it would leave the window. */
const placeTooltip: NonNullable<PopoverProps['place']> = ({ trigger, screen }) => {
  // The left edge of the arrow when its middle is under the middle of the trigger.
  const arrow = trigger.x + trigger.width / 2 - ARROW / 2
  // In a window 360 wide, a trigger at x 100 with width 20 puts the arrow at 106 and the bubble at
  // 82. At x 300 the arrow is at 306, but the bubble stops at 360 - 16 - 248 = 96, so `caret`, the
  // arrow's middle within the bubble, grows from 28 to 214.
  const left = Math.max(MARGIN, Math.min(arrow - 24, screen.width - MARGIN - WIDTH))
  // 2 below the trigger, but at least 8 above the window's lower edge.
  const top = Math.min(trigger.y + trigger.height + 2, Math.max(0, screen.height - 8))
  // The arrow is at `top`, the bubble below it.
  return { left, top: top + ARROW / 2, isAbove: false, caret: arrow - left + ARROW / 2 }
}

type MyTooltipProps = Pick<PopoverProps, 'onOpen' | 'accessibilityLabel'> & { content: string; children: ReactNode }

export function MyTooltip({ content, ...anchor }: MyTooltipProps) {
  const bubble = useRef<PopoverHandle>(null)
  return (
    <Popover
      {...anchor}
      ref={bubble}
      width={WIDTH}
      place={placeTooltip}
      caretWidth={ARROW}
      fadesOut
      backgroundColor="rgba(32, 32, 70, 0.8)"
      content={
        <Box flexDirection="row" gap="spacingX4" padding="spacingX6">
          <Text flex={1} variant="fontT2" color="colorTextWhite" lineHeight={px(15.6)}>
            {content}
          </Text>
          <IconFont
            name="close"
            size={px(14)}
            color="#FFF"
            accessibilityLabel="Close tooltip"
            onPress={() => bubble.current?.close()}
          />
        </Box>
      }
    />
  )
}
