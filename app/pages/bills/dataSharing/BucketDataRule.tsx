/*
 * Shows the campaign's rules as a white card on purple that fades to the pale tone; Document loads
 * the pictures.
 */
import type { Navigation } from 'app/bridge'
import { light } from '../look'
import { Document } from './components/Document'
import { PALE, PURPLE } from './constants'

export default function BucketDataRule({ navigation }: { navigation: Navigation }) {
  return (
    <Document
      navigation={navigation}
      type="rule"
      title="Rules"
      color={PURPLE}
      fadesTo={PALE}
      cardStyle={{ backgroundColor: light.white }}
      bounces={false}
    />
  )
}
