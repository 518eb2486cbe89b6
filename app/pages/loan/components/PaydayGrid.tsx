import { SingleCalendar, Text } from 'design-kit'
import { useVeltoCashPrimaryColor } from '../brand'

/** 1st, 2nd, 3rd, 11th, 21st. */
export function ordinalOf(dayOfMonth: string | number) {
  const day = Number(dayOfMonth)
  const ending = day >= 11 && day <= 13 ? undefined : ['th', 'st', 'nd', 'rd'][day % 10]
  return `${day}${ending ?? 'th'}`
}

interface PaydayGridProps {
  /** "1" to "31". */
  day?: string
  /** The words before the chosen day. */
  lead: string
  onChange: (day: string) => void
}

/** The days of a month, with a line that repeats the choice. */
export function PaydayGrid({ day, lead, onChange }: PaydayGridProps) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  return (
    <>
      <SingleCalendar
        date={Number(day) || undefined}
        color={primaryColor}
        style={{ paddingHorizontal: 0 }}
        onDayPress={chosen => onChange(String(chosen))}
      />
      <Text variant="fontT2" color="colorTextAssist" textAlign="center">
        {day ? `${lead} ` : 'Please select your payday'}
        {!!day && <Text style={{ color: primaryColor }}>{ordinalOf(day)}</Text>}
      </Text>
    </>
  )
}
