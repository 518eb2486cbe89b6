/*
 * Draws the credit application sheet in two variants over one shared body, which lists steps and
 * counts down from 4. Showing the sheet starts the countdown, and hiding or unmounting it stops
 * the timer. Each variant chooses its rows, its lead sentence and the order of its closing and end
 * actions. The sheet does not hide itself: `visible` belongs to the parent, which has to clear it
 * in `onClose`.
 */
import { Box, Flex, Popup, px, Text } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'
import { isCreditChannelEnum } from '../../shared/channels'
import { quietly } from '../../shared/quietly'
import { getChannelEnumWithPriority } from '../channel'
import { USER_NODE_TYPE } from '../constants'
import type { BusinessLoanRouteNode } from '../model'
import { useBusinessLoanPreparationTracking } from './tracking'

const SECONDS = 4

/** Calls `onCount` every second with the seconds left, down to 0. Returns the function that stops it. */
function countDown(onCount: (left: number) => void) {
  let left = SECONDS
  const timer = setInterval(() => {
    // Stopped before `onCount` runs, so 0 is reported once even if the sheet stays visible or the
    // end action throws.
    if (--left === 0) clearInterval(timer)
    onCount(left)
  }, 1000)
  // Reports 4 at once, since the first tick comes after a second. Without it, a reopened sheet
  // would show the last count, such as 0, until then. The calls are 4 at 0 s, 3 at 1 s, and so on
  // to 0 at 4 s.
  onCount(left)
  return () => clearInterval(timer)
}

interface StepsSheetProps {
  visible: boolean
  lead: string
  rows: { label?: string; icon?: string }[]
  onDismiss: () => void
  onEnd: () => void
}

/** Lists the next steps. Counts down each time it opens. */
function StepsSheet({ visible, lead, rows, onDismiss, onEnd }: StepsSheetProps) {
  const [count, setCount] = useState(SECONDS)
  // An effect event sees the `onEnd` of the latest render, so a parent may pass a new function
  // each time without restarting the countdown.
  const show = useEffectEvent((left: number) => {
    setCount(left)
    if (!left) onEnd()
  })
  // Depends on `visible` alone: new rows or a new lead on an open sheet leave the count running.
  useEffect(() => (visible ? countDown(left => show(left)) : undefined), [visible])

  return (
    <Popup
      visible={visible}
      title="Credit Application"
      titleStyle={styles.title}
      bodyContainerStyle={styles.body}
      onClose={onDismiss}
    >
      <Text color="colorTextNormal" fontSize={px(14)} lineHeight={px(18)}>
        {lead}
      </Text>
      <ScrollView>
        <Box marginTop="spacingX6">
          {rows.map(({ label, icon }, index) => (
            <Flex key={index} gap="spacingX4" marginBottom="spacingX8">
              {!!icon && <Image source={{ uri: icon }} progressiveRenderingEnabled style={styles.icon} />}
              <Text color="colorTextMain" fontSize={px(14)} lineHeight={px(18)} style={styles.label}>
                {label}
              </Text>
            </Flex>
          ))}
        </Box>
      </ScrollView>
      <Text color="colorPrimary" fontSize={px(16)} lineHeight={px(21)} textAlign="center">
        {count}S
      </Text>
    </Popup>
  )
}

interface SheetProps {
  visible: boolean
  /**
   * Without a list the sheet still opens and counts down, with no rows.
   */
  routeInfoList?: BusinessLoanRouteNode[]
  onClose: () => void
  onCountdownEnd?: () => void
}

/** Lists the user nodes of a route. At 0 it calls `onCountdownEnd`, then `onClose`. */
export function BusinessLoanModalCreditApplication(
  props: SheetProps & { route?: { params?: { channelEnum?: string } } },
) {
  const { visible, routeInfoList = [], route, onClose, onCountdownEnd } = props
  const { trackPreparationModalShow, trackModalCloseClick } = useBusinessLoanPreparationTracking()
  // Tracks one show per opening, including a mount that is already visible. Other renders of an
  // open sheet are not tracked.
  useEffect(() => {
    if (visible) trackPreparationModalShow()
  }, [visible])

  return (
    <StepsSheet
      visible={visible}
      lead={
        isCreditChannelEnum(getChannelEnumWithPriority(route?.params))
          ? 'To apply for a loan, please complete the following verification and information steps:'
          : 'Completing the following verification and information collection will increase credit limit:'
      }
      rows={routeInfoList
        .filter(({ nodeType }) => nodeType === USER_NODE_TYPE)
        .map(({ nodeDesc, iconUrlV2 }) => ({ label: nodeDesc, icon: iconUrlV2 }))}
      onDismiss={() => {
        // Tracked for a dismissal by the user alone. The end of the countdown closes the sheet
        // without a click event.
        trackModalCloseClick()
        onClose()
      }}
      onEnd={() => {
        quietly(onCountdownEnd)
        onClose()
      }}
    />
  )
}

/** The landing's sheet: lists every entry by its `routeName`. At 0 it calls `onClose`, then `onCountdownEnd`. */
export function ModalCreditApplication({ visible, routeInfoList = [], onClose, onCountdownEnd }: SheetProps) {
  return (
    <StepsSheet
      visible={visible}
      lead="Completing the following verification and information collection will grant you loan amount"
      rows={routeInfoList.map(({ routeName, iconUrlV2 }) => ({ label: routeName, icon: iconUrlV2 }))}
      onDismiss={onClose}
      onEnd={() => {
        // The parent is told to close before the end action starts, the reverse of the other
        // variant. The tests rely on this order.
        onClose()
        quietly(onCountdownEnd)
      }}
    />
  )
}

const styles = StyleSheet.create({
  title: { justifyContent: 'center' },
  body: { paddingHorizontal: px(16), paddingBottom: px(16) },
  icon: { width: 24, height: 24 },
  label: { flexShrink: 1 },
})
