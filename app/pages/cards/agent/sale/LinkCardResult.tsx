/*
 * Tells the agent that the card is linked and shows what to guide the customer through next. The
 * route's type, amount and newUserFlag choose the text and picture; nothing is loaded here.
 */
import type { Navigation } from 'app/bridge'
import { resetTo } from 'app/bridge/navigation'
import { DialogText } from 'app/components'
import { usePageContainer } from 'app/utils'
import { Box, Button, Flex, PageContainer, px } from 'design-kit'
import { Hint, NairaCircle, StorePicture, Title } from '../components/parts'
import { hasBonus, plainNaira, type Sale } from '../model'

type Params = Pick<Sale, 'type' | 'amount' | 'newUserFlag'>

/**
 * The type decides between the bonus text and the plain one, while newUserFlag separately decides
 * the picture. The type is turned into a boolean before the circle because React Native cannot
 * render a bare 0 outside a text.
 */
const LinkCardResultGuide = ({ type, amount, newUserFlag }: Params) => (
  <Box borderRadius="borderRadiusX6" overflow="hidden" backgroundColor="colorBackgroundGray">
    <Flex backgroundColor="colorPrimarySecondary" padding="spacingX6" gap="spacingX3">
      {!!type && <NairaCircle />}
      {hasBonus(type) ? (
        <Hint color="colorTextMain" flexShrink={1}>
          Guide customer through 2 steps & earn{' '}
          <Hint variant="fontT2_M" color="colorSuccess">{`${plainNaira(amount)} bonus`}</Hint>
        </Hint>
      ) : (
        <Hint color="colorTextMain">Help the customer to do the following</Hint>
      )}
    </Flex>
    {newUserFlag ? (
      <StorePicture name="result-new-user" height={216} />
    ) : (
      <StorePicture name="result-user" height={150} />
    )}
  </Box>
)

/**
 * The params may be absent; spreading undefined then simply passes no props to the guide.
 */
export default function LinkCardResult({ navigation, route }: { navigation: Navigation; route: { params?: Params } }) {
  const { footStyle } = usePageContainer()
  return (
    <PageContainer
      useScroll
      statusBar={{ barStyle: 'dark-content' }}
      navigatorBottom={{
        style: footStyle,
        // Uses resetTo instead of a pop, which would lead back to the confirm page, where a press
        // only opens this result again.
        render: () => <Button block title="Confirm" onPress={() => resetTo(navigation, 'QBATMCardPage')} />,
      }}
    >
      <Box alignItems="center" gap="spacingX6" marginBottom="spacingX12" style={{ marginTop: px(88) }}>
        <StorePicture name="status-success" width={64} height={64} />
        <Title fontSize={px(20)}>Linked Successfully</Title>
        <DialogText>Guide the customer to activate the card and complete the first transaction.</DialogText>
      </Box>
      <LinkCardResultGuide {...route.params} />
    </PageContainer>
  )
}
