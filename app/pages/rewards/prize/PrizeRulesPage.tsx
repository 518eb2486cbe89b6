/*
 * Shows the pictures whose addresses arrive in the route, on white cards; it loads no list itself
 * and passes on undefined without params.
 */
import type { Navigation } from 'app/bridge'
import { StackedPicturesPage } from 'app/components'

type Props = { navigation: Navigation; route: { params?: { list?: string[] } } }

/** The rules of all draws. */
export default function PrizeRulesPage({ navigation, route }: Props) {
  return (
    <StackedPicturesPage
      navigation={navigation}
      title="Rules"
      list={route.params?.list}
      color="#2A0655"
      cardStyle={{ backgroundColor: '#FFFFFF' }}
    />
  )
}
