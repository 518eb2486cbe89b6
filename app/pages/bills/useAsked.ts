import { useLoad } from 'app/request'
import { useState } from 'react'

interface Outcomes<Item, Answer> {
  onAnswer: (answer: Answer, item: Item) => void
  onFailure: (error: unknown) => void
}

/** Loads the data of a pressed item before the press takes effect. Only the latest press counts; `ask()` cancels it. */
export function useAsked<Item extends object, Answer>(
  read: (item: Item) => Promise<Answer>,
  { onAnswer, onFailure }: Outcomes<Item, Answer>,
) {
  const [asked, ask] = useState<Item>()
  const { isLoading: isAsking } = useLoad(async () => asked && { item: asked, answer: await read(asked) }, {
    key: asked,
    enabled: !!asked,
    onData(reply) {
      ask(undefined)
      if (reply) onAnswer(reply.answer, reply.item)
    },
    onFailure(error) {
      ask(undefined)
      onFailure(error)
    },
  })
  return { ask: (item?: Item) => ask(item), isAsking }
}
