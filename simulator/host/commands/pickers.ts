import { orCancel, pickBank } from '../choices'
import type { Commands } from '../commands'
import { ask, type Option } from '../stage'

interface Node {
  name: string
  children?: Node[]
}

const asOptions = (nodes: Node[] = []): Option[] =>
  nodes.map(({ name, children }) => ({ label: name, options: children?.length ? asOptions(children) : undefined }))

const wheels = ({ title = '', data = [] }: { title?: string; data?: Node[] }) =>
  orCancel(ask('wheels', { title, options: asOptions(data), chosen: [] }))

interface Span {
  title?: string
  /** Times in ms. */
  min?: number
  max?: number
  value?: number
}

const YEAR = 365 * 24 * 3_600_000

const date = (title: string, withTime?: boolean) => (span: Span) => {
  const min = span.min ?? Date.now() - 80 * YEAR
  const max = span.max ?? Date.now() + 10 * YEAR
  return orCancel(ask('date', { title: span.title ?? title, min, max, chosen: span.value ?? Date.now(), withTime }))
}

export const commands: Commands = {
  'picker/cascade': wheels,
  'picker/some': wheels,
  'picker/date': date('Select date'),
  'picker/calendar': date('Select date'),
  'picker/time': date('Select time', true),
  'picker/dateRange': async (span: Span) => {
    const start = await date('From')(span)
    return [start, await date('To')({ ...span, min: start })]
  },
  'selectBank/select': pickBank,
}
