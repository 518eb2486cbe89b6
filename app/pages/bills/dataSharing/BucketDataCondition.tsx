/*
 * Shows the terms on a plain white page with square corners; Document loads the pictures for the
 * type "condition".
 */
import type { Navigation } from 'app/bridge'
import { light } from '../look'
import { Document } from './components/Document'

export default function BucketDataCondition({ navigation }: { navigation: Navigation }) {
  return (
    <Document
      navigation={navigation}
      type="condition"
      title="Terms & Conditions"
      color={light.white}
      ink="dark"
      cardStyle={{ borderRadius: 0 }}
    />
  )
}
