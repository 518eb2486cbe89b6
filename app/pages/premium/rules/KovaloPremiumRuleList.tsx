/*
 * Shows the pictures from the route's `list` parameter without any request, under a strip as high
 * as the status bar.
 */
import type { Navigation } from 'app/bridge'
import { useStatusBarHeight } from 'design-kit'
import { View } from 'react-native'
import { RulesPage } from './RulesPage'

/** Rules whose pictures the opener hands over. */
export default function KovaloPremiumRuleList(props: {
  navigation: Navigation
  route: { params?: { list?: string[] } }
}) {
  // The strip comes after the page in the tree, so it is drawn over it.
  const height = useStatusBarHeight()
  return (
    <>
      <RulesPage navigation={props.navigation} list={props.route.params?.list} />
      <View style={{ position: 'absolute', top: 0, left: 0, right: 0, height, backgroundColor: '#302621' }} />
    </>
  )
}
