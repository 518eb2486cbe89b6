import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { usePause } from 'app/utils'
import { Box, Button, Flex, Glyph, Modal, px, Separator, Sliding } from 'design-kit'
import { Fragment } from 'react'
import { AgentPage } from '../components/AgentPage'
import { QBCardIssuanceProcessView, QBIssueCardBenefitView } from '../components/Benefits'
import { InstructionsIcon } from '../components/InstructionsIcon'
import { Hint, StorePicture } from '../components/parts'
import { DIALOG_CLOSES } from '../constants'
import type { WhiteListResult } from '../model'
import { getFaqQuestion, issueCard } from '../service'
import { FaqQuestionItem } from './Questions'

const LINE = px(32)
const MS_PER_LINE = 2000

export const GuideNoticeTicker = ({ data = [] }: { data?: string[] }) => (
  <Flex backgroundColor="colorPrimarySecondary" paddingHorizontal="spacingX8" gap="spacingX4">
    <Glyph name="notification" color="colorPrimary" />
    <Box flex={1} height={LINE} overflow="hidden">
      <Sliding
        vertical
        key={data.join()}
        from={0}
        to={-LINE * data.length}
        duration={data.length > 1 ? MS_PER_LINE * data.length : 0}
      >
        {[...data.entries()].map(([place, text]) => (
          <Hint key={place} color="colorTextMain" numberOfLines={1} allowFontScaling={false} lineHeight={LINE}>
            {text}
          </Hint>
        ))}
      </Sliding>
    </Box>
  </Flex>
)

/** Advertises the programme to a member who is no agent yet. */
export function WhiteListedUsersGuideView(props: { navigation: Navigation; whiteListData: WhiteListResult }) {
  const { navigation, whiteListData } = props
  const pause = usePause()
  const ticker = useLoad(() => issueCard.getCarousel().then(dataOf))
  const agent = useLoad(() => issueCard.agentIndexInfo({}).then(dataOf))
  const questions = useLoad(() => getFaqQuestion().then(dataOf))

  function handleRestock() {
    if (whiteListData.canApplyCard) return navigation.navigate('QBATMCardPage')
    const leave = () => void pause(DIALOG_CLOSES).then(() => RNBridge.pop(navigation))
    Modal.alert({
      content:
        "You can access this feature on the Business Kovalo App. Go to and select the 'ATM Card' icon to proceed.",
      okText: 'Confirm',
      onPress: leave,
      onClose: leave,
    })
  }

  return (
    <AgentPage
      navRight={whiteListData.canApplyCard && <InstructionsIcon navigation={navigation} data={agent.data} />}
      notice={<GuideNoticeTicker data={ticker.data} />}
      foot={<Button block title="Restock Cards Now" onPress={handleRestock} />}
    >
      <StorePicture name="guide-header" height={130} style={{ marginTop: px(8) }} />
      <QBIssueCardBenefitView />
      <QBCardIssuanceProcessView />
      {!!questions.data?.length && (
        <Card gap="spacingX6">
          <StorePicture name="questions-title" height={24} />
          {[...questions.data.entries()].map(([place, item]) => (
            <Fragment key={place}>
              {place > 0 && <Separator />}
              <FaqQuestionItem item={item} />
            </Fragment>
          ))}
        </Card>
      )}
    </AgentPage>
  )
}
