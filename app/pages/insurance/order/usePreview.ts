import { withPageLoading } from 'app/bridge/hostLoader'
import { dataOf, type ResponseEnvelope, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useState } from 'react'
import { tellInsuranceFailure } from '../form'
import type { Preview } from '../types'

interface PreviewEvents {
  /** Called with the first preview. */
  onData?: (preview: Preview) => void
  onFailure?: (error: unknown) => void
}

/**
 * A product's preview, with the person or package that it was priced for. Both change together, so an order never has
 * one cover and the price of another.
 */
export function usePreview<Subject>(
  first: Subject,
  ask: (subject: Subject) => Promise<ResponseEnvelope<Preview>>,
  { onData, onFailure = tellInsuranceFailure }: PreviewEvents = {},
) {
  const { run } = useOneAtATime()
  const [choice, setChoice] = useState<{ subject: Subject; durationType?: number; start: number }>({
    subject: first,
    start: 0,
  })
  const { subject, durationType, start } = choice
  const read = (next: Subject) => ask(next).then(dataOf)
  const load = useLoad<Preview>(() => read(subject), {
    key: start,
    keepsFresh: true,
    onData: preview => load.data || onData?.(preview),
    onFailure,
  })
  const preview = load.data ?? NO_PREVIEW
  const options = preview.premiumList ?? []
  const chosen = options.findIndex(option => option.durationType === durationType)
  const optionIndex = Math.max(chosen, 0)

  return {
    load,
    subject,
    preview,
    options,
    optionIndex,
    option: options.at(optionIndex),
    selectOption: (index: number) => setChoice({ ...choice, durationType: options[index]?.durationType }),
    /** Changes nothing if it fails. */
    change: (next: Subject) =>
      void run(() => withPageLoading(() => read(next))).then(priced => {
        if (!priced) return
        load.setData(priced)
        setChoice({ subject: next, start })
      }, onFailure),
    /** For a change that does not affect the price. */
    amend: (next: Subject) => setChoice({ ...choice, subject: next }),
    /** Goes back to the first subject, and forgets the other one. */
    startAgain: () => setChoice({ subject: first, start: start + 1 }),
  }
}

const NO_PREVIEW: Preview = {}

export type ProductChoice = Pick<ReturnType<typeof usePreview>, 'options' | 'optionIndex' | 'option' | 'selectOption'>
