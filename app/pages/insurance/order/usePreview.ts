import { withPageLoading } from 'app/bridge/hostLoader'
import { dataOf, type ResponseEnvelope, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { tellFailure } from '../form'
import type { Preview } from '../types'

interface PreviewEvents {
  onData?: (preview: Preview) => void
  onFailure?: (error: unknown) => void
}

/**
 * A product's preview, together with the person or package that it was priced for. The two change only as one, so an
 * order never names one cover at the price of another.
 */
export function usePreview<Subject>(
  first: Subject,
  ask: (subject: Subject) => Promise<ResponseEnvelope<Preview>>,
  { onData, onFailure = tellFailure }: PreviewEvents = {},
) {
  const { run } = useOneAtATime()
  const read = async (subject: Subject) => ({ subject, preview: dataOf(await ask(subject)), optionIndex: 0 })
  const load = useLoad(() => read(first), {
    emptiesOnFailure: true,
    onData: ({ preview }) => onData?.(preview),
    onFailure,
  })
  const { subject = first, preview = NO_PREVIEW, optionIndex = 0 } = load.data ?? {}
  const options = preview.premiumList ?? []

  return {
    /** Its `reload` goes back to the first subject. */
    load,
    subject,
    preview,
    options,
    optionIndex,
    option: options.at(optionIndex),
    selectOption: (index: number) => load.setData(shown => ({ ...shown, optionIndex: index })),
    /** After a failure all stays as it was. */
    change: (next: Subject) =>
      void run(() => withPageLoading(() => read(next))).then(priced => priced && load.setData(priced), onFailure),
    /** For a change that has no bearing on the price. */
    amend: (next: Subject) => load.setData(shown => ({ ...shown, subject: next })),
  }
}

const NO_PREVIEW: Preview = {}

export type Product = Pick<ReturnType<typeof usePreview>, 'options' | 'optionIndex' | 'option' | 'selectOption'>
