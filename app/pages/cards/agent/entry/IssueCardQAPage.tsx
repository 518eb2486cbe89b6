import { AgentPage } from '../components/AgentPage'
import { QuestionsAndAnswers } from './Questions'

export default function IssueCardQAPage() {
  return (
    <AgentPage title="Q&A">
      <QuestionsAndAnswers />
    </AgentPage>
  )
}
