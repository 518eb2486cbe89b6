/*
 * Lists the reasons in a box and, if they take too much height, cuts them short and offers the
 * full list in a sheet. The first render sets no limit, so that the layout event reports the
 * natural height. Once that has settled, `useOverflow` decides, and a second render adds the
 * height limit, the line counts, the fade and the View All button.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { type LayoutChangeEvent, TouchableOpacity } from 'react-native'
import { trimDisplayValue } from '../../model'
import { DYNAMIC_MAX_HEIGHT, linesFor, OVERFLOW_HEIGHT } from './measures'
import { RejectReasonsModal, type SheetButtons } from './RejectReasonsModal'

const MOST_LISTED = 100
/** In ms: without a layout event for this long, the layout is final. */
const SETTLE_TIME = 50

/** Decided only once: truncating the list makes it shorter, which must not undo the truncation. */
function useOverflow() {
  // Undefined means undecided. False is a decision too, which `??` respects, so reasons that
  // change while the section stays mounted are not judged again.
  const [overflows, setOverflows] = useState<boolean>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    // Checked before the timer is touched, so an unusable size does not cancel a decision that is
    // pending.
    if (![width, height].every(side => Number.isFinite(side) && side >= 0)) return
    // Each usable event restarts the wait, and the last height counts. In a window 800 high the
    // limit is min(320, 252) - 20 = 232, so a list of 240 overflows.
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setOverflows(decided => decided ?? height > OVERFLOW_HEIGHT), SETTLE_TIME)
  }
  return { overflows: !!overflows, onLayout }
}

interface Props extends SheetButtons {
  isLoading?: boolean
  reasons?: string[]
  maxHeight?: number
  /** If the list overflows, truncates each reason to its share of the lines. */
  enableSmartTruncation?: boolean
  showRejectReasonsModal?: boolean
}

export function RejectReasonsSection({
  isLoading,
  reasons,
  maxHeight = DYNAMIC_MAX_HEIGHT,
  enableSmartTruncation = true,
  showRejectReasonsModal = true,
  ...buttons
}: Props) {
  // The fade appends two digits for zero opacity to the background color, which therefore has to
  // be a hex color of six digits.
  const { colorBackgroundGray: ground, colorTextNormal: ink } = useTheme().colors
  const { overflows, onLayout } = useOverflow()
  const [showsAll, setShowsAll] = useState(false)
  // Has to stay below the hooks, which must run in the same order on every render.
  if (isLoading || !Array.isArray(reasons) || !reasons.length) return null

  // `length` is that of the shortened list, at most 100, while the label and the sheet use all
  // reasons. For three overflowing reasons and a height of 252, `linesFor` gives 4, 6 and 6 lines:
  // 252 / 54 is rounded down to 4, and 234 / 36 and 216 / 18 are held to at most 6.
  const listed = reasons.slice(0, MOST_LISTED).map((reason, place, { length }) => ({
    place,
    text: trimDisplayValue(reason) ? reason : `${place + 1}. Unknown reason`,
    lines: overflows && enableSmartTruncation ? linesFor(place, length, maxHeight) : undefined,
  }))
  // The maximum waits for the decision. Set from the start, a `maxHeight` of 200 would keep the
  // measured height under a limit of 232, and no overflow would be noticed.
  const bounds = overflows ? { maxHeight } : enableSmartTruncation && { minHeight: 48 }

  return (
    <Box
      aria-label={`Rejection reasons: ${reasons.length}`}
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX6"
      padding="spacingX6"
      marginTop="spacingX6"
    >
      <Text color="colorTextMain" marginBottom="spacingX4" style={styles.heading}>
        Reasons
      </Text>
      <Box onLayout={onLayout} gap="spacingX4" overflow="hidden" style={bounds}>
        {listed.map(({ place, text, lines }) => (
          <Text key={place} color="colorTextNormal" numberOfLines={lines} style={styles.reason}>
            {text}
          </Text>
        ))}
        {/* The box may end within a line. */}
        {overflows && <LinearGradient colors={[`${ground}00`, ground]} style={styles.fade} />}
      </Box>
      {overflows && showRejectReasonsModal && (
        <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.more} onPress={() => setShowsAll(true)}>
          <Text color="colorTextNormal" style={styles.heading}>
            View All
          </Text>
          <IconFont name="down" size={px(16)} color={ink} />
        </TouchableOpacity>
      )}
      {showRejectReasonsModal && (
        <RejectReasonsModal {...buttons} visible={showsAll} reasons={reasons} onClose={() => setShowsAll(false)} />
      )}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  heading: { ...mediumFont(14), lineHeight: 18.2 },
  reason: { flexShrink: 0, fontSize: 14, lineHeight: 18.2 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 24 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, marginTop: 12 },
})
