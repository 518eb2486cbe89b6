import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { useLoad } from 'app/request'
import { usePageContainer } from 'app/utils'
import { Box, Button, px, Tabs } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { AgentPage } from '../components/AgentPage'
import {
  QBCardIssuanceProcessView,
  QBIssueCardBenefitContentView,
  SellCardCommissionBanner,
} from '../components/Benefits'
import { Body, BonusPill, StorePicture, Title } from '../components/parts'
import { WhiteListType } from '../constants'
import { preCardInspection, preIssuanceInspection } from '../inspections'
import type { AgentHomeInfo } from '../model'
import { issueCard } from '../service'
import { useInspection } from '../useInspection'
import { QuestionsAndAnswers } from './Questions'

type TabProps = Pick<ReturnType<typeof useInspection>, 'inspect'>

function Tab({ children, button }: { children: ReactNode; button?: ReactNode }) {
  const { footStyle } = usePageContainer()
  return (
    <Box flex={1}>
      <ScrollView contentContainerStyle={{ padding: px(16), gap: px(12) }}>{children}</ScrollView>
      {button && <Box style={[{ paddingVertical: 12 }, footStyle]}>{button}</Box>}
    </Box>
  )
}

const Step = ({ number, children }: { number: number; children: ReactNode }) => (
  <Box gap="spacingX4">
    <Title>{`Step ${number}:`}</Title>
    <Body color="colorTextNormal">{children}</Body>
    <StorePicture name={`restock-step-${number}`} height={84} />
  </Box>
)

const HaveBdRestockCards = ({ inspect }: TabProps) => (
  <Tab button={<Button block title="Restock Cards" onPress={() => inspect(preCardInspection)} />}>
    <Card gap="spacingX8">
      <Title color="colorPrimary">Steps on how to apply for more cards.</Title>
      <Step number={1}>
        Click <Title color="colorPrimary">"Restock"</Title> to restock cards.
      </Step>
      <Step number={2}>Finalize the order payment. After you pay, the delivery will be completed within 1-7 days.</Step>
      <Body color="colorPrimary" textAlign="center">
        Within 1-7 days
      </Body>
      <Step number={3}>After payment, the order will be processed and its status can be tracked on the page.</Step>
      <Step number={4}>
        Once you have received ATM cards, click <Title color="colorPrimary">"Confirm Received"</Title> to acknowledge
        receipt.
      </Step>
      <Body>Congratulations! you can start making money by issuing Kvoalo ATM Cards!</Body>
    </Card>
  </Tab>
)

function IssueCards({ inspect }: TabProps) {
  const wallet = useLoad(() => issueCard.queryCommissionWallet({}))
  const upToAmount = wallet.data?.data?.upToAmount
  return (
    <Tab button={<Button block title="Issue Card" onPress={() => inspect(preIssuanceInspection)} />}>
      <Box>
        <SellCardCommissionBanner
          whiteListInfo={{ type: upToAmount ? WhiteListType.SELL_CARD : WhiteListType.NONE, upToAmount }}
        />
        <QBIssueCardBenefitContentView />
      </Box>
      <QBCardIssuanceProcessView />
    </Tab>
  )
}

export default function Instructions({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { data?: AgentHomeInfo } }
}) {
  const { inspect } = useInspection(navigation, route.params?.data)
  return (
    <AgentPage title="Instructions" isFixed>
      <Tabs
        lazy
        scenes={[
          { key: 'restock', title: 'Restock Cards', scene: () => <HaveBdRestockCards inspect={inspect} /> },
          {
            key: 'issue',
            title: 'Issue Cards',
            badge: (
              <Box right={-px(30)}>
                <BonusPill text="Bonus" color="colorError" />
              </Box>
            ),
            scene: () => <IssueCards inspect={inspect} />,
          },
          {
            key: 'questions',
            title: 'Q&A',
            scene: () => (
              <Tab>
                <QuestionsAndAnswers />
              </Tab>
            ),
          },
        ]}
      />
    </AgentPage>
  )
}
