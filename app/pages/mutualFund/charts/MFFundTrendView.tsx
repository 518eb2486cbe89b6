/*
 * Shows a fund's price or income history in a card, with dates below and a tooltip at the touched
 * point. With `data` the card draws those points directly; otherwise `PlotWithPeriods` loads them
 * and adds a tab for each period in the reply. Both ways end in `Plot`, which holds the touched
 * point and places the dot and the tooltip over `MFFundTrendChart`. The heights are subtracted on
 * the way down, so the parts have to add up to the height of the card.
 */
import { BlankTrendPicture } from 'app/assets/mutualFund/pictures'
import { Card } from 'app/components'
import { useLoad } from 'app/request'
import { formatLocalTime, mediumFont, numberFmt, numberFont } from 'app/utils'
import { Box, Flex, Loading, px, Text, TextLink, useTheme } from 'design-kit'
import { type ReactNode, useRef, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FundType, PriceType } from '../constants'
import { useKeptLoad } from '../hooks'
import { getIncomePerUnitHistory, getPriceHistory } from '../service'
import { MFFundTrendChart } from './MFFundTrendChart'
import { incomePointsOf, MFFundTrendModel, type PlacedPoint, pricePointsOf, type TrendPoint } from './trendModel'

interface MFFundTrendViewProps {
  /** In the phone's units. */
  width: number
  height: number
  fundId?: string
  fundType: number
  /** Changes after the mount are ignored: use it as the `key` too. */
  priceType: number | null
  /** For a screen that loads the points itself. The chart then has no periods. */
  data?: TrendPoint[]
  style?: StyleProp<ViewStyle>
}

/**
 * `Plot` takes this off the chart's height for the row of dates. With `px` left unscaled, a card
 * of 300 with periods leaves 300 - 52 - 46 - 18 = 184 for the curve.
 */
const DATES = px(18)
const PERIODS = px(52)
/** Room above the curve for the tooltip. */
const HEADROOM = px(46)
/**
 * Used for the style and for keeping the tooltip inside the card, so the two cannot drift apart.
 */
const TIP = { width: px(68), height: px(53) }
const DOT = px(12)

/** The history of a fund's price or income. */
export function MFFundTrendView(props: MFFundTrendViewProps) {
  // An empty `data` array still counts as given: nothing is loaded and there are no tabs. Without
  // headroom the tooltip can cover the curve.
  const { width, height, data, style } = props
  return (
    <Card
      borderWidth={1}
      borderColor="colorSeparateLine"
      padding="spacingNull"
      overflow="hidden"
      style={[{ width, height }, style]}
    >
      {data ? <Plot {...props} points={data} headroom={0} /> : <PlotWithPeriods {...props} />}
    </Card>
  )
}

/**
 * The index is the server's period type, not the place of the tab: types `[1, 2, 5]` give the tabs
 * 1M, 3M and 3Y.
 */
const PERIOD_TITLES = ['All', '1M', '3M', '6M', '1Y', '3Y']
/**
 * Sent on the first load, before the period types are known.
 */
const SERVERS_PERIOD = -1
/**
 * In ms, between two accepted presses.
 */
const PRESS_PAUSE = 600

function PlotWithPeriods(props: MFFundTrendViewProps) {
  const { width, height, fundId, fundType, priceType } = props
  const { colors } = useTheme()
  // An index into `periods`, not a period type. With types `[1, 2, 5]`, 1 stands for type 2.
  const [chosen, setChosen] = useState(0)
  // A ref, because the time of a press changes nothing on the screen and needs no render.
  const pressedAt = useRef(0)

  async function readPeriod(type = SERVERS_PERIOD) {
    const isIncome = fundType === FundType.Income
    // `num` follows from the width of the chart, so a different width can ask for a different
    // number of points.
    const body = { fundId, type, num: MFFundTrendModel.onObtainMaxPoint(width), priceType }
    const { data: reply = {} } = await (isIncome ? getIncomePerUnitHistory : getPriceHistory)(body)
    const { titleTypeList: periods = [] } = reply
    // Without periods there is no history, even if the reply has points.
    if (periods.length === 0) return { periods, points: [] }
    // The parser has to go with the request chosen above, as the two histories are read by
    // different functions.
    return { periods, points: isIncome ? incomePointsOf(reply) : pricePointsOf(reply) }
  }
  // Does not load without a `fundId`. Its reply supplies the tabs for as long as the view is
  // mounted, so they stay in place while another period loads.
  const first = useLoad(() => readPeriod(), { enabled: !!fundId })
  const periods = first.data?.periods ?? []
  // Off for the first tab, which shows the reply to the first load instead of asking for
  // `periods[0]`.
  const later = useKeptLoad(periods[chosen], () => readPeriod(periods[chosen]), chosen > 0)
  const shown = chosen > 0 ? later : first

  function choose(index: number) {
    // A dropped press does not restart the pause, because the time is set after this check. Of
    // presses at 0, 400 and 700 ms, the second is ignored and the third counts.
    if (Date.now() - pressedAt.current < PRESS_PAUSE) return
    pressedAt.current = Date.now()
    setChosen(index)
  }

  // Points win over the other states; without them come the loader or the blank picture, with a
  // retry if the load failed. The `key` mounts a new `Plot` for each tab, so a point touched in
  // one period does not stay on the curve of the next.
  return (
    <>
      {shown.data?.points.length ? (
        <Plot {...props} key={chosen} height={height - PERIODS} points={shown.data.points} headroom={HEADROOM} />
      ) : (
        <Blank onRetry={shown.hasFailed ? shown.reload : undefined}>
          {shown.isLoading ? <Loading /> : <BlankTrendPicture size={50} />}
        </Blank>
      )}
      <Flex role="tablist" height={PERIODS} justifyContent="space-evenly">
        {periods.map((type, index) => (
          <Pressable
            key={type}
            accessibilityRole="tab"
            aria-selected={index === chosen}
            hitSlop={{ top: 14, bottom: 14 }}
            onPress={() => choose(index)}
            style={[styles.period, index === chosen && { backgroundColor: colors.colorTextMain }]}
          >
            <Text
              color={index === chosen ? 'colorBackgroundWhite' : 'colorTextNormal'}
              style={index === chosen ? mediumFont(px(12)) : { fontSize: px(11) }}
            >
              {PERIOD_TITLES[type]}
            </Text>
          </Pressable>
        ))}
      </Flex>
    </>
  )
}

/**
 * The retry is wrapped in its own function, so the press event is not passed on to `reload`.
 */
const Blank = ({ onRetry, children }: { onRetry?: () => unknown; children: ReactNode }) => (
  <Box flex={1} alignItems="center" gap="spacingX4" style={{ paddingTop: px(86) }}>
    {children}
    {onRetry && (
      <TextLink variant="fontT2_M" color="colorPrimary" accessibilityRole="button" onPress={() => onRetry()}>
        Reload chart
      </TextLink>
    )}
  </Box>
)

/**
 * The lower bound is applied last, so a negative `most` gives 0.
 */
const within = (value: number, most: number) => Math.max(0, Math.min(value, most))

/**
 * The chart counts y from its own top, below the headroom, so the headroom is added back for the
 * dot and the tooltip. At the left edge, x = 10 would put a tooltip of width 68 at -24, and
 * `within` moves it to 0.
 */
function Plot(props: MFFundTrendViewProps & { points: TrendPoint[]; headroom: number }) {
  const { width, height, fundType, priceType, points, headroom } = props
  const [touched, setTouched] = useState<PlacedPoint>()
  // Null or 0 gives the plain title, unless it equals `PriceType.Buy`, which is tested first. Any
  // other type counts as a sell price.
  const priceTitle = priceType === PriceType.Buy ? 'Buy Price' : priceType ? 'Sell Price' : 'Price'

  return (
    <View style={{ height, paddingTop: headroom }}>
      <MFFundTrendChart
        width={width}
        height={height - headroom - DATES}
        data={points}
        fundType={fundType}
        panCB={setTouched}
      />
      <Flex height={DATES} justifyContent="space-between" paddingHorizontal="spacingX4">
        <Text variant="fontT1" color="colorTextAssist">
          {points[0]?.date}
        </Text>
        <Text variant="fontT1" color="colorTextAssist">
          {points.at(-1)?.date}
        </Text>
      </Flex>
      {touched && (
        <>
          <Box
            borderColor="colorAssist"
            backgroundColor="colorBackgroundWhite"
            style={[styles.dot, { left: touched.x - DOT / 2, top: headroom + touched.y - DOT / 2 }]}
          />
          <Tooltip
            title={fundType === FundType.Income ? 'Earnings per 10,000 units' : priceTitle}
            point={touched}
            left={within(touched.x - TIP.width / 2, width - TIP.width)}
            top={within(headroom + touched.y - px(69), height - px(54))}
          />
        </>
      )}
    </View>
  )
}

function Tooltip({ title, point, ...place }: { title: string; point: TrendPoint; left: number; top: number }) {
  const { colors, theme } = useTheme()
  // The font shrinks with the length of this text to fit the fixed width: 7 characters keep the
  // size of 14, 12 characters get 108 / 12 = 9.
  const price = `₦${numberFmt(point.price, 4)}`
  return (
    <View style={[styles.tip, place, { backgroundColor: theme === 'dark' ? colors.whiteBg : '#FFF4E5DD' }]}>
      <Text color="colorTextNormal" lineHeight={px(10)} style={mediumFont(px(9), undefined, 'center')}>
        {title}
      </Text>
      <Text color="colorTextMain" style={numberFont(px(Math.min(14, 108 / price.length)))}>
        {price}
      </Text>
      <Text color="colorTextNormal" fontSize={px(9)}>
        {formatLocalTime(point.date, 'MMM DD,YYYY')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  period: { width: px(40), height: px(20), borderRadius: px(10), alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', width: DOT, height: DOT, borderRadius: DOT, borderWidth: 3, pointerEvents: 'none' },
  tip: {
    ...TIP,
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(8),
    pointerEvents: 'none',
  },
})
