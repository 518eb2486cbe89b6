/*
 * Draws the tips that the home shows below its stock figures, as coloured bubbles with a small
 * arrow on top. Three of them share one layout with a text and a button, and the one for
 * deliveries is text alone. None decides whether it is due: the caller chooses the tip and passes
 * the record.
 */
import type { Navigation } from 'app/bridge'
import { Box, Button, type ColorToken, Flex, Glyph, px } from 'design-kit'
import type { ReactNode } from 'react'
import { Hint } from '../components/parts'
import type { AgentHomeInfo } from '../model'

type OfHome = { homeInfo: AgentHomeInfo }

/**
 * A square turned by 45 degrees whose lower part merges with the bubble of the same colour. Its
 * centre lies 1 below the bubble's top edge (-4 + 5), so about 6 of its half diagonal of 7 stick
 * out as the arrow.
 */
const ARROW = {
  position: 'absolute',
  top: -px(4),
  left: px(44),
  width: px(10),
  height: px(10),
  transform: [{ rotate: '45deg' }],
} as const

/** A bubble below the figure that it explains. */
const Bubble = ({ color, children }: { color: ColorToken; children: ReactNode }) => (
  <Flex width={px(296)} backgroundColor={color} borderRadius="borderRadiusX4" padding="spacingX4" gap="spacingX3">
    <Box backgroundColor={color} style={ARROW} />
    {children}
  </Flex>
)

export const QBCardActionTipsView = ({
  text,
  button = 'Go Now',
  onClick,
}: {
  text: string
  button?: string
  onClick: () => void
}) => (
  <Bubble color="colorPrimarySecondary">
    <Glyph name="waringCircle" color="colorPrimary" />
    <Hint flex={1} color="colorTextMain">
      {text}
    </Hint>
    <Button size="mini" title={button} onPress={onClick} style={{ alignSelf: 'center' }} />
  </Bubble>
)

export const QBCardRestockTipsView = ({ homeInfo, gotoRestock }: OfHome & { gotoRestock: () => void }) => (
  <QBCardActionTipsView
    text={`Stock less than ${homeInfo.preSetNum ?? 0}, restock cards now`}
    button="Restock"
    onClick={gotoRestock}
  />
)

/**
 * The order number is read from the record at the moment of the tap.
 */
export const QBCardRetrievalTipsView = ({ navigation, homeInfo }: OfHome & { navigation: Navigation }) => (
  <QBCardActionTipsView
    text="You have a pending card retrieval request. Please confirm promptly."
    button="Confirm"
    onClick={() =>
      navigation.navigate('RetrievalDetialPage', { retrieveOrderNo: homeInfo.retrieveDTO?.retrieveOrderNo })
    }
  />
)

export const QBCardDeliveredTipsView = ({ homeInfo }: OfHome) => (
  <Bubble color="colorAssistBackground">
    <Hint
      variant="fontT2_M"
      color="colorAssist"
    >{`QTY to be delivered: ${homeInfo.agentCardStat?.toBeDeliveredNum ?? 0}`}</Hint>
  </Bubble>
)
