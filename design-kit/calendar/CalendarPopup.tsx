/*
 * Puts one of three calendars in a popup, with a confirm button below it on request. The calendar
 * type decides which component gets the calendar properties, and the types tie the two together.
 * Presses on days go straight to the owner through those properties, and the confirm button only
 * reports that it was pressed.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Button } from '../button/Button'
import { Popup, type PopupProps } from '../overlay/Popup'
import { Box } from '../primitives'
import { Calendar, type CalendarProps } from './Calendar'
import { CalendarList, type CalendarListProps } from './CalendarList'
import { CALENDAR_HEIGHT } from './constants'
import { SingleCalendar, type SingleCalendarProps } from './SingleCalendar'

/** Months to scroll through, one month, or a day of every month. */
type Choice =
  | { calendarType: 'list'; calendarProps?: CalendarListProps }
  | { calendarType: 'switch'; calendarProps?: CalendarProps }
  | { calendarType?: 'default'; calendarProps?: SingleCalendarProps }

export type CalendarPopupProps = Choice & {
  visible?: boolean
  popupProps?: Omit<PopupProps, 'visible' | 'headerStyle' | 'children'>
  showConfirm?: boolean
  onConfirm?: () => void
}

function Content({ calendarType, calendarProps }: Choice) {
  // The list scrolls by itself and needs a bounded height, so it gets a box and not the scroll
  // view below, inside which it could no longer tell which rows are in view.
  if (calendarType === 'list') {
    return (
      <Box height={CALENDAR_HEIGHT} flexShrink={1}>
        <CalendarList {...calendarProps} />
      </Box>
    )
  }
  // On a short phone the sheet ends before the month does.
  return (
    <ScrollView bounces={false} style={styles.month}>
      {calendarType === 'switch' ? <Calendar {...calendarProps} /> : <SingleCalendar {...calendarProps} />}
    </ScrollView>
  )
}

/** A calendar in a sheet, which its owner hides. */
export function CalendarPopup({ visible, popupProps = {}, showConfirm, onConfirm, ...choice }: CalendarPopupProps) {
  // The spread comes first, so the properties after it win. The zero padding also stands last in
  // its list and overrides the owner's side padding.
  return (
    <Popup
      {...popupProps}
      visible={visible}
      onClose={() => popupProps.onClose?.()}
      bodyContainerStyle={[popupProps.bodyContainerStyle, { paddingHorizontal: 0 }]}
    >
      <Content {...choice} />
      {showConfirm && (
        <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6">
          <Button block title="Confirm" onPress={onConfirm} />
        </Box>
      )}
    </Popup>
  )
}

const styles = StyleSheet.create({
  month: { flexGrow: 0 },
})
