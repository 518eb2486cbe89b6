import { Card } from 'app/components'
import { useLoad } from 'app/request'
import { fromJson, ok_str } from 'app/utils'
import { Flex, IconFont, px, Text } from 'design-kit'
import { useLoanAccent } from '../../components/LoanButton'
import { Heading, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { queryFaq } from './service'

const SCENE = 'NG_KOVALO_REPAYMENT_MANAGEMENTS_FAQ'

async function loadEntries() {
  const entries = fromJson((await queryFaq({ scenes: [SCENE] })).data?.[SCENE])
  return Array.isArray(entries)
    ? entries.map(entry => ({ question: ok_str(entry, 'question'), answer: ok_str(entry, 'answer') }))
    : []
}

/** Questions on repaying a financed phone. The back-end keeps them. */
export default function Faq() {
  const accent = useLoanAccent()
  const load = useLoad(loadEntries)
  return (
    <RepayPage loadingMask title="FAQ" load={load}>
      {load.data?.length === 0 && <Nothing title="No questions yet" />}
      {load.data?.map(({ question, answer }) => (
        <Card key={question} gap="spacingX4">
          <Flex gap="spacingX3" alignItems="flex-start">
            <IconFont name="Question" size={px(20)} color={accent} />
            <Heading size={16} flex={1}>
              {question}
            </Heading>
          </Flex>
          <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)}>
            {answer}
          </Text>
        </Card>
      ))}
    </RepayPage>
  )
}
