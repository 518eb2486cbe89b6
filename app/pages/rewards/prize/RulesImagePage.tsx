/*
 * Shows the pictures that the opening screen passes in the route, as KovaPrizeDetail does with a
 * draw's faqImages.
 */
import type { Navigation } from 'app/bridge'
import { StackedPicturesPage } from 'app/components'

type Props = { navigation: Navigation; route: { params?: { list?: string[] } } }

/** The questions and answers of one draw. */
export default function RulesImagePage({ navigation, route }: Props) {
  return <StackedPicturesPage navigation={navigation} title="Rules" list={route.params?.list} color="#7D4DFF" />
}
