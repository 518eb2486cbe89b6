/*
 * Shows the customer and card for a last look, asks the question that fits the kind of agent,
 * sells the card and opens the result. The page's data comes from the route; the answer and chosen
 * enterprise are local state. A press runs handleSubmit, which calls sell unless a sale is already
 * stored, and then openResult. Two refs outlive a failed or repeated press: one keeps the finished
 * sale, the other remembers that an attempt may have gone through unnoticed.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { sendDeviceEvent } from 'app/bridge/notices'
import { Card } from 'app/components'
import { isVerdict } from 'app/request'
import { getPhoneNumberWithoutCountryCode, isFastClick, useOneAtATime } from 'app/utils'
import axios from 'axios'
import { Box, Flex, px, Separator } from 'design-kit'
import { useRef, useState } from 'react'
import { tellFailure } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { SelectView } from '../components/AreaPicker'
import { BadgedButton } from '../components/BadgedButton'
import { Body, Hint, StorePicture, Tap, Title, Warning } from '../components/parts'
import { AgentType, CustomerType, ISSUE_CARD_REFRESH_CODE, PHONE_PREFIX, WEB_PAGES } from '../constants'
import { type Eligibility, type Enterprise, plainNaira, type Sale } from '../model'
import { issueCard, judgeCustomer } from '../service'
import { EnterprisePicker } from './EnterprisePicker'
import { maskedNumberOf } from './model'

/**
 * These numbers are sent to the service as the flags of the sale. The order of the keys is also
 * the order of the buttons.
 */
const ANSWERS = { Yes: 2, No: 1 }

const Question = ({ text, value, onChange }: { text: string; value: number; onChange: (answer: number) => void }) => (
  <Box gap="spacingX6">
    <Title>{text}</Title>
    <Flex gap="spacingX6">
      {Object.entries(ANSWERS).map(([name, answer]) => (
        <Tap
          key={name}
          accessibilityRole="radio"
          aria-checked={answer === value}
          onPress={() => onChange(answer)}
          style={{ flex: 1 }}
        >
          <Box
            flex={1}
            padding="spacingX5"
            borderWidth={1}
            borderRadius="borderRadiusX4"
            borderColor={answer === value ? 'colorPrimary' : 'colorSeparateLine'}
          >
            <Body textAlign="center" color={answer === value ? 'colorPrimary' : 'colorTextMain'}>
              {name}
            </Body>
          </Box>
        </Tap>
      ))}
    </Flex>
  </Box>
)

const Fact = ({ title, value }: { title: string; value?: string }) => (
  <>
    <Separator />
    <Box gap="spacingX2">
      <Hint>{title}</Hint>
      <Title variant="fontT4_M" color="colorPrimary">
        {value}
      </Title>
    </Box>
  </>
)

function openResult(
  navigation: Navigation,
  { creditWhiteListFlag, memberId, addressFilledFlag, type, amount, newUserFlag }: Sale,
) {
  // Without the credit flag the result is a page of the app; with it the agent goes on to the
  // credit application on the web. The check for fast clicks guards only the web page.
  if (!creditWhiteListFlag) return navigation.navigate('LinkCardResult', { type, amount, newUserFlag })
  if (isFastClick()) return
  // The two flags become '1' or '0' for the query string. Values that are undefined are left out
  // of it by axios.
  const params = {
    memberId,
    hasAddress: addressFilledFlag ? '1' : '0',
    type,
    amount,
    newUserFlag: newUserFlag ? '1' : '0',
  }
  pageToWebView(axios.getUri({ url: WEB_PAGES.creditApplication, params }))
}

/** The last look before the card is bound to the customer. */
export default function IssueCardConfirmAccount({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { data?: Eligibility } }
}) {
  // Without data the agent type is undefined, which keeps Confirm disabled.
  const data = route.params?.data ?? {}
  const { agentType, list = [], upToAmount } = data
  /** To the one question that this kind of agent is asked. */
  const [answer, setAnswer] = useState(ANSWERS.No)
  // An empty object means that none is chosen; the presence of an id is what counts.
  const [enterprise, setEnterprise] = useState<Enterprise>({})
  const [isPicking, setIsPicking] = useState(false)
  const { run, isRunning } = useOneAtATime()
  /** Once the card is sold, a press only opens the result again. */
  const sale = useRef<Sale>(undefined)
  /** An attempt got no reply: the card may be sold. */
  const isUnanswered = useRef(false)

  const isEnterprise = agentType === AgentType.Enterprise
  const needsEnterprise = isEnterprise && answer === ANSWERS.Yes
  // Null is accepted as an agent who gets no question. An undefined type, or one that AgentType
  // does not have, blocks the sale.
  const isKnownAgent = agentType === null || (agentType !== undefined && agentType in AgentType)
  // An enterprise is required only after a Yes from an enterprise agent. With No the sale can go
  // ahead without one.
  const isComplete = isKnownAgent && (!needsEnterprise || enterprise.id !== undefined)

  // Resolves with the sale, or rejects and leaves sale.current unset so that the next press tries
  // again. The country code is taken off and the prefix put on, which gives the service one form
  // of the number however it arrived.
  async function sell(): Promise<Sale> {
    const card = { phone: PHONE_PREFIX + getPhoneNumberWithoutCountryCode(data.phone), barCode: data.barCode }
    if (isUnanswered.current) {
      // Nobody else can have sold a card to this customer meanwhile. The card itself is out of stock once it is sold.
      const type = (await judgeCustomer(card.phone)).type ?? (await issueCard.canBuyCard(card)).data.type
      // The earlier attempt did sell the card. The empty sale is still truthy, so handleSubmit
      // stores it and opens the result, without a type or amount. With another type the sale is
      // tried again.
      if (type === CustomerType.HasCard) return {}
    }
    // A flag is null unless its question was asked, so the default No of the local state is not
    // sent for other agents. The refresh event goes out after failures too, since an attempt
    // without a reply may have sold the card.
    const reply = await issueCard
      .confirmSellCards({
        ...card,
        memberType: agentType,
        enterpriseFlag: isEnterprise ? answer : null,
        campusFlag: agentType === AgentType.Campus ? answer : null,
        attributeId: enterprise.id ?? null,
      })
      .finally(() => sendDeviceEvent(ISSUE_CARD_REFRESH_CODE.ISSUE_CARD))
      .catch(error => {
        // An error that is a verdict settles the attempt. Any other leaves it open, and the next
        // press asks about the customer before selling. The error is thrown on so that tellFailure
        // reports it.
        if (!isVerdict(error)) isUnanswered.current = true
        throw error
      })
    // A reply without data must still count as a sale: an undefined value here would let the next
    // press sell again.
    return reply.data ?? {}
  }

  const handleSubmit = () =>
    run(async () => {
      // Stored before the result opens, so coming back and pressing Confirm skips sell.
      if (!sale.current) sale.current = await withPageLoading(sell)
      return sale.current
    }).then(sold => sold && openResult(navigation, sold), tellFailure)

  // Drops the chosen enterprise with each answer. Otherwise choosing one and then switching to No
  // would still send its attributeId.
  function answerEnterprise(next: number) {
    setAnswer(next)
    setEnterprise({})
  }

  return (
    <AgentPage
      title="Confirm Account"
      foot={
        <BadgedButton
          title="Confirm"
          badge={upToAmount ? `Up to ${plainNaira(upToAmount)} Bonus` : undefined}
          disabled={!isComplete}
          loading={isRunning}
          onPress={handleSubmit}
        />
      }
    >
      <Warning color="colorAssist">
        Please review the customer details carefully as card issuance cannot be reversed.
      </Warning>
      <Card gap="spacingX6">
        <Flex gap="spacingX6">
          <StorePicture name="avatar" width={44} height={44} />
          <Box flex={1} gap="spacingX1">
            <Title fontSize={px(16)}>{data.memberName}</Title>
            <Hint>{maskedNumberOf(data.phone)}</Hint>
          </Box>
        </Flex>
        <Fact title="Barcode" value={data.barCode} />
        <Fact title="Card No." value={data.showCardNo} />
      </Card>
      {agentType === AgentType.Campus && (
        <Card gap="spacingX6">
          <Question text="Is the customer student?" value={answer} onChange={setAnswer} />
        </Card>
      )}
      {isEnterprise && (
        <Card gap="spacingX6">
          <Question text="Is this an Enterprise Employee?" value={answer} onChange={answerEnterprise} />
          {needsEnterprise && (
            <SelectView
              name="Enterprise Name"
              selectText="Select"
              value={enterprise.attributeName}
              onPress={() => setIsPicking(true)}
            />
          )}
        </Card>
      )}
      {list.length > 0 && (
        <EnterprisePicker
          visible={isPicking}
          options={list}
          value={enterprise.id}
          onClose={() => setIsPicking(false)}
          onChange={record => {
            setEnterprise(record)
            setIsPicking(false)
          }}
        />
      )}
    </AgentPage>
  )
}
