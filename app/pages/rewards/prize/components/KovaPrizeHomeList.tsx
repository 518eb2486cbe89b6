/*
 * Lists the draws of the home one below the other, or a notice if there are none, and puts the
 * footer after either. It remembers the last list it was given, so a model that becomes undefined
 * does not empty the page.
 */
import { kzEmptyListDefault } from 'app/assets/kovaPrize/pictures'
import type { Navigation } from 'app/bridge'
import { SvgImageView } from 'app/components'
import { Box, px, Text } from 'design-kit'
import { type ReactNode, useState } from 'react'
import type { Draw } from '../service'
import { KovaPrizeHomeItem } from './KovaPrizeHomeItem'

export const NoDraws = ({ text }: { text: string }) => (
  <Box alignItems="center" paddingVertical="spacingX24" gap="spacingX4">
    <SvgImageView xml={kzEmptyListDefault} style={{ width: px(112), height: px(112) }} />
    <Text variant="fontT3" style={{ color: '#999999' }}>
      {text}
    </Text>
  </Box>
)

type Props = { model?: Draw[]; navigation: Navigation; refresh: () => unknown; footer?: ReactNode }

export function KovaPrizeHomeList({ model, navigation, refresh, footer }: Props) {
  // A reply without draws leaves those that show.
  const [shown, setShown] = useState<Draw[]>([])
  // Setting state while rendering makes React render again at once, and the comparison by identity
  // ends that after one round. An empty array is a list too: it replaces the old one and brings up
  // the notice.
  if (model && model !== shown) setShown(model)
  const draws = model ?? shown
  return (
    <>
      {draws.map((item, index) => (
        <Box key={item.lotteryId ?? index} borderBottomWidth={1} borderColor="colorSeparateLineDark">
          <KovaPrizeHomeItem item={item} navigation={navigation} refresh={refresh} />
        </Box>
      ))}
      {draws.length === 0 && <NoDraws text="No ongoing draws at the moment." />}
      {footer}
    </>
  )
}
