import { adjustRatio } from 'app/utils'
import { useLatest } from 'design-kit'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollViewInstance,
  useAnimatedValue,
  useWindowDimensions,
} from 'react-native'
import { CardDetailConfig } from '../constants'
import { resolveOverlayText } from '../model'
import type { CardDetail } from '../records'

export const CARD_WIDTH = adjustRatio(153)
export const CARD_HEIGHT = adjustRatio(96)
const NEIGHBOUR_SCALE = 17 / 24
/** A scroll without a touch has ended after this long without movement, in ms. */
const REST = 150

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

interface CardCarouselProps {
  list: CardDetail[]
  renderCard: (card: CardDetail) => ReactNode
  /** How far a swipe has to go past a card to stop at the next one, as a fraction of its width. */
  threshold: number
  decelerationRate: 'fast' | 'normal'
  /** Without these two, no card is selected, and taps do nothing. */
  selectedIndex?: number
  onSelect?: (index: number) => void
}

/** Cards side by side, with the middle one at full size. A swipe only re-renders when it has ended. */
export function CardCarousel(props: CardCarouselProps) {
  const { list, renderCard, threshold, decelerationRate, selectedIndex = 0, onSelect } = props
  const viewport = Math.max(useWindowDimensions().width - 32, 0)
  const scroller = useRef<ScrollViewInstance>(null)
  const offset = useAnimatedValue(selectedIndex * CARD_WIDTH)
  /** The card in the middle, or the one that a tap scrolls to. */
  const centred = useRef<number>(undefined)
  const mover = useRef<'finger' | 'tap'>(undefined)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const select = useLatest((index: number) => index !== selectedIndex && onSelect?.(index))

  function jumpTo(index: number) {
    centred.current = index
    scroller.current?.scrollTo({ x: index * CARD_WIDTH, animated: false })
    offset.setValue(index * CARD_WIDTH)
  }
  useEffect(() => {
    if (centred.current !== selectedIndex) jumpTo(selectedIndex)
  }, [selectedIndex])
  useEffect(() => () => clearTimeout(resting.current), [])

  function settle(x: number) {
    // Rounds the sum first: 0.4 of a card must not become 0.3999….
    const nearest = Math.floor(Number((x / CARD_WIDTH + 1 - threshold).toFixed(6)))
    const index = Math.max(Math.min(nearest, list.length - 1), 0)
    if (Math.abs(x - index * CARD_WIDTH) > 0.5) jumpTo(index)
    centred.current = index
    mover.current = undefined
    select.current(index)
  }

  /** A wheel, a keyboard or a screen reader scrolls without momentum, so there is no event at the end. */
  function watch(x: number) {
    clearTimeout(resting.current)
    const hasArrived = Math.abs(x - (centred.current ?? 0) * CARD_WIDTH) < 1
    if (mover.current === 'tap' && hasArrived) mover.current = undefined
    if (!mover.current && !hasArrived) resting.current = setTimeout(() => settle(x), REST)
  }

  function tap(index: number) {
    if (index !== centred.current) {
      centred.current = index
      mover.current = 'tap'
      requestAnimationFrame(() => scroller.current?.scrollTo({ x: index * CARD_WIDTH, animated: true }))
    }
    select.current(index)
  }

  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: true }),
  )
  const follow = useLatest(watch)
  useEffect(() => {
    const id = offset.addListener(({ value }) => follow.current(value))
    return () => offset.removeListener(id)
  }, [])

  return (
    <Animated.ScrollView
      ref={scroller}
      horizontal
      testID="card-carousel"
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      snapToInterval={CARD_WIDTH}
      disableIntervalMomentum
      decelerationRate={decelerationRate}
      scrollEventThrottle={16}
      style={{ width: viewport, flexGrow: 0, alignSelf: 'center', marginTop: adjustRatio(8) }}
      contentContainerStyle={{ paddingHorizontal: Math.max((viewport - CARD_WIDTH) / 2, 0) }}
      onContentSizeChange={() => jumpTo(centred.current ?? selectedIndex)}
      onScroll={onScroll}
      onScrollBeginDrag={() => {
        mover.current = 'finger'
      }}
      onMomentumScrollEnd={({ nativeEvent }: ScrollEvent) => settle(nativeEvent.contentOffset.x)}
    >
      {list.map((card, index) => {
        const scale = offset.interpolate({
          inputRange: [index - 1, index, index + 1].map(place => place * CARD_WIDTH),
          outputRange: [NEIGHBOUR_SCALE, 1, NEIGHBOUR_SCALE],
          extrapolate: 'clamp',
        })
        return (
          <Animated.View key={card.cardType} style={{ width: CARD_WIDTH, transform: [{ scale }] }}>
            {onSelect ? (
              <Pressable
                accessibilityRole="tab"
                accessibilityLabel={CardDetailConfig[card.cardType ?? 0]?.name}
                aria-valuetext={resolveOverlayText(card.cardType, card.cardStatus)}
                aria-selected={index === selectedIndex}
                onPress={() => tap(index)}
              >
                {renderCard(card)}
              </Pressable>
            ) : (
              renderCard(card)
            )}
          </Animated.View>
        )
      })}
    </Animated.ScrollView>
  )
}
