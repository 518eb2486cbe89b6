import { BASELINE_Y, CHART_HEIGHT, ITEM_WIDTH } from 'app/constants'
import { amountFmt, numberFont, useScreenWidth } from 'app/utils'
import { palette, px, Text, useLatest } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { type ChartPoint, magnified, numberOf } from './model'

/** What differs between charts. Sizes are the phone's units. */
export interface ChartLook {
  marginTop: number
  /** Of the strip of bars. */
  height: number
  /** Where the marker ends, from the top of the chart. */
  markerEnd: number
  /** Lines across the strip, from its top. */
  rules: { y: number; width: number; color: string; isDashed?: boolean }[]
  /** Of the header and the marker. */
  colorOf: (value: number) => string
  /** A bar's place, height and colour; `share` is its part of the largest magnitude. */
  barOf: (value: number, share: number) => ViewStyle | false
  labelOf?: (point: ChartPoint) => string | undefined
  /** The header of months and years without a figure. */
  noFigure: string
  /** The index that a new list starts with; -1 for none. */
  firstOf: (points: ChartPoint[]) => number
  showsIndicator?: boolean
}

export interface VerticalBarChartProps {
  /** A new array resets the selection: pass the same one until the next reply. */
  data: ChartPoint[]
  /** 2 for months and years. */
  type?: number
  /** Called without a point when nothing can be selected. */
  onSelectCallBack?: (point?: ChartPoint) => void
  /** Called for every scroll event at the strip's start. */
  loadData?: () => void
  /** By default that of earnings. */
  look?: ChartLook
}

export function getColorBydailyIncome(value: number) {
  if (value === 0) return palette.slate
  return value > 0 ? palette.green : '#FF4D4F'
}

const EARNINGS: ChartLook = {
  marginTop: 15,
  height: CHART_HEIGHT,
  markerEnd: CHART_HEIGHT + 36,
  rules: [
    { y: 0.5, width: 1, color: '#F2F2F2', isDashed: true },
    { y: BASELINE_Y + 0.75, width: 0.5, color: '#F2F2F2' },
    { y: CHART_HEIGHT - 0.5, width: 1, color: '#F2F2F2', isDashed: true },
  ],
  colorOf: getColorBydailyIncome,
  barOf: (value, share) => ({
    height: magnified((share * CHART_HEIGHT) / 3),
    ...(value > 0
      ? { bottom: BASELINE_Y, backgroundColor: '#2ecc71', borderTopLeftRadius: 2, borderTopRightRadius: 2 }
      : { top: BASELINE_Y, backgroundColor: '#e74c3c', borderBottomLeftRadius: 4, borderBottomRightRadius: 4 }),
  }),
  noFigure: '--',
  firstOf: points => points.findIndex(point => numberOf(point.dailyIncome) !== 0),
  showsIndicator: true,
}

const FIRST_SELECTION_AFTER = 200
/** Browsers do not report the end of a scroll: an untouched strip that has not moved for so many ms counts as at rest. */
const AT_REST_AFTER = 150
const MARKER_TOP = 22

const valueOfPoint = (point: ChartPoint | undefined) => numberOf(point?.dailyIncome) ?? 0

/** A strip of bars that scrolls under a fixed marker; the bar under it is the selected one. */
export function VerticalBarChart({ data, type, onSelectCallBack, loadData, look = EARNINGS }: VerticalBarChartProps) {
  const width = useScreenWidth() - px(32)
  const [selected, setSelected] = useState(0)
  const scroller = useRef<ScrollViewInstance>(null)
  const motion = useRef({ offset: 0, isDragged: false, isTouched: false, isGliding: false })
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latest = useLatest({ data, look, selected, onSelectCallBack })
  const scrollTo = (index: number) => scroller.current?.scrollTo({ x: index * ITEM_WIDTH, animated: true })

  useEffect(() => {
    const timer = setTimeout(() => {
      const first = latest.current.look.firstOf(data)
      setSelected(first)
      motion.current.isGliding = Math.round(motion.current.offset / ITEM_WIDTH) !== Math.max(first, 0)
      scrollTo(Math.max(first, 0))
      latest.current.onSelectCallBack?.(data[first])
    }, FIRST_SELECTION_AFTER)
    return () => {
      clearTimeout(timer)
      clearTimeout(restTimer.current)
    }
  }, [data])

  function rest() {
    const { offset, isDragged, isTouched, isGliding } = motion.current
    if (isDragged || isTouched) return
    const shown = latest.current
    motion.current.isGliding = false
    // On a busy phone the scroll to the first selection may pause on its way: the user has not chosen that bar.
    if (isGliding) return scroller.current?.scrollTo({ x: Math.max(shown.selected, 0) * ITEM_WIDTH, animated: false })
    // One blank slot follows the last point.
    const index = Math.min(Math.max(Math.round(offset / ITEM_WIDTH), 0), shown.data.length)
    if (Math.abs(offset - index * ITEM_WIDTH) >= 1) scrollTo(index)
    if (index === shown.selected) return
    setSelected(index)
    if (shown.data[index]) shown.onSelectCallBack?.(shown.data[index])
  }

  function move(change: Partial<typeof motion.current>) {
    Object.assign(motion.current, change)
    clearTimeout(restTimer.current)
    restTimer.current = setTimeout(rest, AT_REST_AFTER)
  }

  function loadMoreData(offset: number) {
    if (offset <= 0) loadData?.()
  }

  const value = valueOfPoint(data[selected])
  const color = look.colorOf(value)
  const noFigure = type === 2 ? look.noFigure : ''
  return (
    <View style={{ width, marginTop: look.marginTop }}>
      <Text testID="chart-value" style={[styles.header, numberFont(16, color, 'center')]}>
        {value ? amountFmt(value) : noFigure}
      </Text>
      <View style={{ height: look.height }}>
        <Svg width={width} height={look.height} style={styles.drawing}>
          {look.rules.map(({ y, width: strokeWidth, color: stroke, isDashed }) => (
            <Line
              key={y}
              x1={0}
              x2={width}
              y1={y}
              y2={y}
              stroke={stroke}
              strokeWidth={strokeWidth}
              strokeDasharray={isDashed ? '4 4' : undefined}
            />
          ))}
        </Svg>
        <ScrollView
          ref={scroller}
          testID="chart-strip"
          horizontal
          directionalLockEnabled
          showsHorizontalScrollIndicator={!!look.showsIndicator}
          snapToInterval={ITEM_WIDTH}
          decelerationRate="fast"
          scrollEventThrottle={16}
          contentContainerStyle={{ paddingHorizontal: (width - ITEM_WIDTH) / 2 }}
          onScroll={({ nativeEvent: { contentOffset } }) => {
            move({ offset: contentOffset.x })
            loadMoreData(contentOffset.x)
          }}
          onMomentumScrollEnd={({ nativeEvent }) => move({ offset: nativeEvent.contentOffset.x })}
          onScrollBeginDrag={() => move({ isDragged: true, isTouched: false, isGliding: false })}
          onScrollEndDrag={() => move({ isDragged: false, isTouched: false })}
          onTouchStart={() => move({ isTouched: true, isGliding: false })}
          onTouchEnd={() => move({ isTouched: false })}
          onTouchCancel={() => move({ isTouched: false })}
        >
          <Slots data={data} look={look} />
        </ScrollView>
      </View>
      <Svg width={2} height={look.markerEnd} style={[styles.drawing, { left: width / 2 - 1 }]}>
        <Line
          x1={1}
          x2={1}
          y1={MARKER_TOP}
          y2={look.markerEnd}
          stroke={color}
          strokeWidth={0.5}
          strokeDasharray="4 3"
        />
      </Svg>
    </View>
  )
}

/** Does not depend on the selection, so that scrolling re-renders no bar. A month's slots are too few to recycle. */
function Slots({ data, look }: { data: ChartPoint[]; look: ChartLook }) {
  const scale = Math.max(...data.map(point => Math.abs(valueOfPoint(point))))
  return [...data, undefined].map((point, index) => {
    const value = valueOfPoint(point)
    const bar = value !== 0 && look.barOf(value, Math.abs(value) / scale)
    const label = point && look.labelOf?.(point)
    return (
      <View key={index} style={[styles.slot, { height: look.height }]}>
        {bar && <View testID="bar" style={[styles.bar, bar]} />}
        {!!label && (
          <Text color="colorTextAssist" allowFontScaling={false} style={styles.label}>
            {label}
          </Text>
        )}
      </View>
    )
  })
}

const styles = StyleSheet.create({
  header: { minHeight: 20, lineHeight: 20, marginBottom: 20 },
  drawing: { position: 'absolute', top: 0, pointerEvents: 'none' },
  slot: { width: ITEM_WIDTH, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { position: 'absolute', left: (ITEM_WIDTH - 12) / 2, width: 12 },
  label: { fontSize: 10, lineHeight: 12 },
})
