import { PickerOptionItem } from 'app/components'
import { getScrollViewProps } from 'app/utils'
import { Box, Button, Popup, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { type DialogRef, useDialog } from '../../../loan/components/useDialog'
import { TriangleCheck } from '../../form/fields/TriangleCheck'
import { type Appointment, slotsOf, type VisitDay } from './model'

interface VisitTimeDialogProps {
  ref: DialogRef
  settings: VisitDay[]
  defaultObj?: Appointment
  onSelect: (choice: Omit<VisitDay, 'time'> & { time: string }) => void
}

/** Nothing when the appointment's day is not on offer. */
function placeOf(days: VisitDay[], appointment?: Appointment) {
  const day = days.findIndex(({ day }) => day === appointment?.date)
  return day < 0 ? undefined : { day, slot: Math.max(slotsOf(days[day]).indexOf(appointment?.time ?? ''), 0) }
}

export function VisitTimeDialog({ ref, settings, defaultObj, onSelect }: VisitTimeDialogProps) {
  const { visible, hide } = useDialog(ref)
  const [place, setPlace] = useState({ day: 0, slot: 0, follows: '' })
  const stored = placeOf(settings, defaultObj)
  const follows = JSON.stringify([defaultObj, stored])
  if (place.follows !== follows) setPlace({ ...place, ...stored, follows })

  const day = settings[place.day]
  const slots = slotsOf(day)
  const time = slots[place.slot]

  function confirm() {
    hide()
    if (day && time) onSelect({ ...day, time })
  }

  return (
    <Popup visible={visible} title="Visit Time" titleStyle={styles.title} onClose={hide}>
      <Box>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.days}>
          {settings.map((offered, index) => (
            <DayTile
              key={offered.day}
              day={offered}
              isChosen={offered === day}
              onPress={() => setPlace({ ...place, day: index })}
            />
          ))}
        </ScrollView>
      </Box>
      <ScrollView {...getScrollViewProps({ contentContainerStyle: styles.slots })}>
        {slots.map((slot, index) => (
          <PickerOptionItem
            key={slot}
            option={{ value: slot, label: slot }}
            selectionStyle="dot"
            height={46}
            isSelected={index === place.slot}
            onPress={() => setPlace({ ...place, slot: index })}
          />
        ))}
        {slots.length === 0 && (
          <Text variant="fontT3" color="colorTextAssist" textAlign="center" paddingVertical="spacingX16">
            {settings.length ? 'No available time slots' : 'No available dates'}
          </Text>
        )}
      </ScrollView>
      <Box paddingHorizontal="spacingX8" paddingTop="spacingX5" paddingBottom="spacingX6">
        <Button block title="Confirm" disabled={!time} testID="visit-time-confirm" onPress={confirm} />
      </Box>
    </Popup>
  )
}

function DayTile({ day, isChosen, onPress }: { day: VisitDay; isChosen: boolean; onPress: () => void }) {
  const { colors } = useTheme()
  const look = isChosen
    ? { borderColor: colors.colorPrimary, backgroundColor: colors.colorPrimarySecondary }
    : { borderColor: 'transparent', backgroundColor: colors.colorBackgroundGray }
  return (
    <Pressable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={[styles.tile, look]}>
      {isChosen && (
        <Box position="absolute" style={styles.corner}>
          <TriangleCheck width={px(24)} height={px(18)} color={colors.colorPrimary} />
        </Box>
      )}
      <Text variant="fontT2" color={isChosen ? 'colorPrimary' : 'colorTextAssist'}>
        {day.week}
      </Text>
      <Text variant="fontT3" color={isChosen ? 'colorPrimary' : 'colorTextMain'} numberOfLines={1}>
        {day.dayName}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  title: { justifyContent: 'center' },
  days: { gap: px(16), paddingVertical: px(8), paddingHorizontal: px(16) },
  slots: { paddingHorizontal: px(16) },
  tile: {
    width: px(56),
    height: px(52),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: px(10),
  },
  corner: { top: 0, right: 0 },
})
