/*
 * Draws a titled card with the type, reason and time of a freeze; `useToday` supplies the day
 * against which the time reads as today or yesterday.
 */
import { Card } from 'app/components'
import { useToday } from 'app/utils'
import { Text } from 'design-kit'
import { Details } from '../../components/Details'
import { getTimeFormat1 } from '../records'

type InfoCardProps = { title: string; type?: string; reason?: string; freezingTime?: number }

export const InfoCard = ({ title, type, reason, freezingTime }: InfoCardProps) => (
  <Card gap="spacingX8">
    <Text variant="fontT4_M" color="colorTextMain">
      {title}
    </Text>
    <Details values={{ Type: type, Reason: reason, 'Freezing Time': getTimeFormat1(freezingTime, useToday()) }} />
  </Card>
)
