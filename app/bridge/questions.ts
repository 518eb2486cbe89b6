import { coverContainer } from 'design-kit'
import type { BridgeMessage } from './native'

/**
 * What the host may show over a part of the screen. The layer's dialogs hide until the member has answered: iOS would lay
 * them over the question. Pages that fill the screen need nothing of this, as iOS tells of them.
 */
const QUESTIONS = new Set([
  'contact/pick',
  'contactInfo/get',
  'faceCapture/open',
  'file/upload',
  'photo/upload',
  'picker/calendar',
  'picker/cascade',
  'picker/date',
  'picker/dateRange',
  'picker/some',
  'picker/time',
  'selectBank/select',
  'share/open',
  'shareCommon/share',
  'shareCommon/shareImage',
  'verification/start',
])

export const isQuestion = ({ group, id }: BridgeMessage) => QUESTIONS.has(`${group}/${id}`)

/** For a question that a promise answers. */
export async function asked<Answer>(answer: Promise<Answer>) {
  const end = coverContainer()
  try {
    return await answer
  } finally {
    end()
  }
}

/** For a question that is answered by the one or the other call. */
export function askedWith<Result, Failure extends unknown[]>(
  onResult: (result: Result) => void,
  onFailure: (...failure: Failure) => void,
) {
  const end = coverContainer()
  return [
    (result: Result) => {
      end()
      onResult(result)
    },
    (...failure: Failure) => {
      end()
      onFailure(...failure)
    },
  ] as const
}
