/*
 * Shows the periods of a sale as tabs and, below them, the offers of the selected one or an empty
 * notice, with a reminder button where one applies. The selected index and the clock value in
 * `now` drive the view: a period has begun once its start is not after `now`. While the selected
 * period is upcoming, a check each second moves `now` forward when the start arrives, which
 * unlocks its rows. Stock figures come in apart from the offers and are joined to them by package
 * id.
 */
import { Card, EmptyPicture } from 'app/components'
import { listIn } from 'app/request'
import { AdaptStyleSheet, boldFont, formatLocalTime, useInterval } from 'app/utils'
import { Box, IconFont, LinearGradient, px, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native'
import { light } from '../../look'
import type { DiscountPackageBatch, DiscountPackageItem, DiscountPackageStock } from '../service'
import { DataBundleFlashSaleListItem } from './DataBundleFlashSaleListItem'

interface BatchesProps {
  batches: DiscountPackageBatch[]
  stock: DiscountPackageStock[]
  /** Called when a tab is pressed. */
  onChange: () => unknown
  onPressOffer: (item: DiscountPackageItem) => void
  onRemind: (startTime?: number) => void
}

/** The batch that started last, or else the first. */
function runningBatch(batches: DiscountPackageBatch[], now: number) {
  // A missing start counts as 0, so such a batch is treated as long begun.
  const starts = batches.map(({ startTime = 0 }) => startTime)
  // With starts 100, 200 and 300 at time 250, the latest one begun is 200, so the result is 1. If
  // none has begun, Math.max of nothing is -Infinity, indexOf gives -1 and the outer Math.max
  // turns that into 0. Equal starts give the first of them.
  return Math.max(starts.indexOf(Math.max(...starts.filter(start => start <= now))), 0)
}

/** The tabs of the batches, and the offers of the selected one. */
export function Batches({ batches, stock, onChange, onPressOffer, onRemind }: BatchesProps) {
  const [now, setNow] = useState(Date.now)
  // The initialiser runs on the first render only, so later changes to `batches` do not move the
  // user to another tab.
  const [selected, setSelected] = useState(() => runningBatch(batches, now))
  // The fallback covers an empty list, and an index left beyond the end when the list shrinks.
  const { startTime = 0 } = batches[selected] ?? {}
  const itemList = listIn(batches[selected], 'itemList') ?? []
  const hasBegun = startTime <= now
  // A batch without a start time counts as begun but still offers the reminder, and `onRemind`
  // then gets 0.
  const canRemind = batches.length > 0 && (!hasBegun || !startTime)

  // Re-renders when a batch starts, so that it can be bought at once.
  useInterval(() => startTime <= Date.now() && setNow(Date.now()), hasBegun ? undefined : 1000)

  function select(index: number) {
    setSelected(index)
    // The check each second stops once the selected batch has begun, so `now` may be old by the
    // time of a tap. Without this, another batch that started meanwhile would first show as
    // upcoming.
    setNow(Date.now())
    onChange()
  }

  function queryStock(item: DiscountPackageItem) {
    // The ids are compared strictly, so 7 and "7" do not match. Without a match the offer keeps
    // the stock it came with.
    const entry = stock.find(({ discountPackageId }) => discountPackageId === item.discountPackageId)
    return entry ? { ...item, remainingStock: entry.remainingStock } : item
  }

  return (
    <Card padding="spacingNull" marginHorizontal="spacingX8" overflow="hidden">
      <View style={styles.tabs}>
        {batches.map((batch, index) => (
          <Pressable
            key={index}
            accessibilityRole="tab"
            aria-selected={index === selected}
            onPress={() => select(index)}
            style={styles.tab}
          >
            {index === selected && <LinearGradient colors={['#FFF6B2', '#FFE840']} style={StyleSheet.absoluteFill} />}
            <Text color={index === selected ? 'colorPrimary' : 'colorTextNormal'} style={styles.time}>
              {formatLocalTime(new Date(batch.startTime ?? 0), 'HH:mm')}
            </Text>
            <View style={[styles.bar, index === selected && { backgroundColor: light.colorPrimary }]} />
          </Pressable>
        ))}
      </View>
      {itemList.map((item, index) => (
        <DataBundleFlashSaleListItem
          key={item.discountPackageId ?? index}
          index={index}
          item={item}
          hasBegun={hasBegun}
          queryStock={queryStock}
          onPress={onPressOffer}
        />
      ))}
      {itemList.length === 0 && (
        <Box alignItems="center" padding="spacingX8">
          <EmptyPicture size={80} />
          <Text variant="fontT2" color="colorTextAssist">
            No offers at the moment
          </Text>
        </Box>
      )}
      {canRemind && (
        <TouchableOpacity accessibilityRole="button" onPress={() => onRemind(startTime)} style={styles.reminder}>
          <IconFont name="Calendar" size={px(16)} color={light.colorPrimary} />
          <Text variant="fontT3_M" color="colorPrimary">
            Remind Me
          </Text>
        </TouchableOpacity>
      )}
    </Card>
  )
}

/**
 * The bar takes up its space in each tab and gets a colour only when selected, so switching does
 * not shift the times.
 */
const styles = AdaptStyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: light.colorBackgroundGray },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  time: boldFont(16),
  bar: { width: 48, height: 2, marginTop: 2 },
  reminder: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(6),
    backgroundColor: light.colorPrimarySecondary,
  },
})
