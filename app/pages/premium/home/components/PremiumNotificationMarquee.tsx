/*
 * Shows claim notices in a window one row high and moves through them on a timer. An effect drives
 * the list by scroll offset and keeps the position in a local variable, so a step does not need a
 * render. After the last row it jumps back to the first without animation.
 */
import { AdaptStyleSheet, boldFont, regularFont } from 'app/utils'
import { FlashList, type FlashListRef, LinearGradient, px, Text } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { COLORS } from '../../constants'
import type { PremiumClaimNotice } from '../../types'
import { marqueeRows } from '../model'
import { LogoOrIcon } from './LogoOrIcon'

interface MarqueeProps {
  /** Undefined while they load. The box keeps its space, so that the page does not move. */
  notifications?: PremiumClaimNotice[]
  /**
   * Applied last, so it could override the height, which must stay ROW for the offsets to fit.
   */
  style?: StyleProp<ViewStyle>
  onPress?: (notice: PremiumClaimNotice) => void
}

/** A whole number, so that the rows stay aligned with their window. */
const ROW = Math.round(px(32))
/**
 * Milliseconds between steps. JUMP_BACK must stay shorter, or the next step would run past the
 * last row before the jump.
 */
const STEP = 3000
const JUMP_BACK = 1000

/** The latest claims of other members, one row at a time. Each step only scrolls the list. */
export function PremiumNotificationMarquee({ notifications, style, onPress }: MarqueeProps) {
  const list = useRef<FlashListRef<PremiumClaimNotice>>(null)
  // The following rows render after the first step: otherwise they would delay the page.
  const [hasStepped, setHasStepped] = useState(false)
  // The jump back goes unseen only if the last row looks like the first.
  const rows = marqueeRows(notifications ?? [])

  // Depends on notifications, not on rows, which is computed at each render. A new array restarts
  // from the first row, so the caller should keep the same one between renders.
  useEffect(() => {
    let position = 0
    let jump: ReturnType<typeof setTimeout> | undefined
    const moveTo = (row: number, animated: boolean) => {
      position = row
      list.current?.scrollToOffset({ offset: row * ROW, animated })
    }
    moveTo(0, false)
    // A single row has nowhere to go, so no timer starts.
    if (rows.length < 2) return
    // With 4 rows, the steps at 3, 6 and 9 seconds reach rows 1, 2 and 3. Row 3 is the last, so at
    // 10 seconds the list jumps to 0, and at 12 it moves to row 1.
    const timer = setInterval(() => {
      setHasStepped(true)
      moveTo(position + 1, true)
      if (position === rows.length - 1) jump = setTimeout(() => moveTo(0, false), JUMP_BACK)
    }, STEP)
    return () => {
      clearInterval(timer)
      clearTimeout(jump)
    }
  }, [notifications])
  const box = [styles.box, { height: ROW }, style]
  // Undefined keeps an empty box, while a loaded but empty list removes it.
  if (!rows.length) return notifications ? null : <View style={box} />

  return (
    <View style={box}>
      <FlashList
        ref={list}
        data={rows}
        scrollEnabled={false}
        showsVerticalScrollIndicator={false}
        drawDistance={hasStepped ? 10 * ROW : ROW}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => <Notice notice={item} onPress={onPress} />}
      />
    </View>
  )
}

const ACROSS = { colors: [COLORS.lightGold, '#F2DDB1'], start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }

const Notice = ({ notice, onPress }: { notice: PremiumClaimNotice } & Pick<MarqueeProps, 'onPress'>) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.4} onPress={() => onPress?.(notice)}>
    <LinearGradient {...ACROSS} style={[styles.row, { height: ROW }]}>
      <LogoOrIcon uri={notice.icon} size={24} />
      <Text numberOfLines={1} style={styles.text}>
        <Text style={styles.lead}>{notice.preClaimContent}</Text> {notice.lastClaimContent}
      </Text>
      {!!notice.buttonName && (
        <View style={styles.pill}>
          <Text style={styles.action}>{notice.buttonName}</Text>
        </View>
      )}
    </LinearGradient>
  </TouchableOpacity>
)

const styles = AdaptStyleSheet.create({
  box: { marginBottom: 8, borderRadius: ROW / 2, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6, borderRadius: ROW / 2 },
  text: { ...regularFont(12, '#403C31'), flex: 1, marginHorizontal: 6 },
  lead: boldFont(12, COLORS.brown),
  pill: {
    height: 20,
    paddingHorizontal: 10,
    borderRadius: px(10),
    justifyContent: 'center',
    backgroundColor: COLORS.brown,
  },
  action: regularFont(11, COLORS.white),
})
