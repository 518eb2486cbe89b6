import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { ordinalOf } from 'app/utils'
import { SingleCalendar, Text } from 'design-kit'

interface PaydayGridProps {
  /** "1" to "31". */
  day?: string
  /** The text before the chosen day. */
  lead: string
  onChange: (day: string) => void
}

/** The days of a month, with a line that states the selected day. */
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
