import { Card } from 'app/components'
import { Box, Glyph, px, Separator } from 'design-kit'
import { Fragment, type ReactNode, useState } from 'react'
import { Body, Hint, StorePicture, Tap } from '../components/parts'
import { pictureOf } from '../constants'
import type { Question } from '../model'

interface FoldingProps {
  title?: string
  isStrong?: boolean
  expanded: boolean
  onPress: () => void
  /** Only rendered while it is open, so its pictures only load then. */
  children: ReactNode
}

const FoldingQuestion = ({ title, isStrong, expanded, onPress, children }: FoldingProps) => (
  <Box gap="spacingX4">
    <Tap aria-expanded={expanded} hitSlop={{ top: 10, bottom: 10 }} onPress={onPress} style={{ minHeight: px(24) }}>
      <Body flex={1} variant={isStrong ? 'fontT3_M' : 'fontT3'}>
        {title}
      </Body>
      <Glyph name={expanded ? 'up' : 'down'} size={isStrong ? 24 : 16} />
    </Tap>
    {expanded && children}
  </Box>
)

export function FaqQuestionItem({ item }: { item: Question }) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <FoldingQuestion title={item.question} expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
      {item.answer?.map(text => (
        <Hint key={text} color="colorTextAssist">
          {text}
        </Hint>
      ))}
    </FoldingQuestion>
  )
}

export const IssueQA_Datas = [
  { id: '1', title: 'How to Restock Card?' },
  { id: '2', title: 'How to Issue Card?' },
  { id: '3', title: 'How to Activate Card' },
  { id: '4', title: 'How to Make Transaction?' },
]

/** The answers, in the order of the questions. */
export const IssueQA_ContentDatas = [
  { uri: pictureOf('answer-restock'), width: 296, height: 342 },
  { uri: pictureOf('answer-issue'), width: 296, height: 432 },
  { uri: pictureOf('answer-activate'), width: 296, height: 198 },
  { uri: pictureOf('answer-transact'), width: 289, height: 137 },
]

export function QBIssueCardQAItemView({ index = 0, ...props }: Omit<FoldingProps, 'children'> & { index?: number }) {
  const answer = IssueQA_ContentDatas[index]
  return (
    <FoldingQuestion isStrong {...props}>
      {answer && <StorePicture {...answer} />}
    </FoldingQuestion>
  )
}

export function QuestionsAndAnswers() {
  const [open, setOpen] = useState<Record<string, boolean>>({})
  return (
    <Card gap="spacingX6">
      {IssueQA_Datas.map(({ id, title }, index) => (
        <Fragment key={id}>
          {index > 0 && <Separator />}
          <QBIssueCardQAItemView
            title={title}
            index={index}
            expanded={!!open[id]}
            onPress={() => setOpen({ ...open, [id]: !open[id] })}
          />
        </Fragment>
      ))}
    </Card>
  )
}
