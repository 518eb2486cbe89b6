/*
 * Collects the entries that the phone's frame posts, shows them as a list, and sends notices the
 * other way. The entries stay in the state of Log, and the filters only apply while rendering, so
 * changing the filter loses nothing. Mere questions to the host are left out under every filter.
 * Notice keeps its draft as text and hands it to send once it parses as JSON.
 */
import { type RefObject, useEffect, useState } from 'react'
import type { Entry } from '../host/log'
import { samples } from '../host/notices'

/**
 * Goes by the name alone, whatever the kind of the entry: "logEvent" and "logPageEvent" match,
 * "logEvents" does not.
 */
const isEvent = ({ name }: Entry) => /^log\w*Event$/.test(name)

/** Reading a fact from the host changes nothing, and happens all the time. */
const isQuestion = ({ kind, name }: Entry) => kind === 'call' && /^(get|is|statusBarHeight|updateRnDebug)/.test(name)

const filters = {
  All: () => true,
  Requests: ({ kind }: Entry) => kind === 'request' || kind === 'fault',
  // Events are calls to the host by name too, but they have their own filter and would bury the
  // rest here.
  Host: (entry: Entry) => ['call', 'command', 'notice'].includes(entry.kind) && !isEvent(entry),
  Events: isEvent,
}

/** Returns the title of the line, and the details after it in small print. An event's title is its own name. */
function summary(entry: Entry): [string, unknown] {
  const { kind, name, detail } = entry
  // An event's detail has to be a pair of title and details, because it is returned unchanged.
  if (isEvent(entry)) return detail as [string, unknown]
  // The small print has room for what was sent only; the unfolded line shows the whole detail.
  if (kind === 'request') return [name, (detail as { sent: object }).sent]
  return [name, detail]
}

/**
 * Strips the JSON of its quotes and brackets: {"amount":5,"tags":["a","b"]} becomes "amount:5,
 * tags:a, b". A missing detail becomes an empty text.
 */
const smallPrint = (detail: unknown) =>
  JSON.stringify(detail ?? '')
    .replace(/["{}[\]]/g, '')
    .replace(/,/g, ', ')

function Line({ entry }: { entry: Entry }) {
  const [title, detail] = summary(entry)
  return (
    <li className={entry.kind}>
      <details>
        <summary>
          <span>
            {title} <small>{smallPrint(detail)}</small>
          </span>
        </summary>
        <pre>{JSON.stringify(entry.detail, null, 2)}</pre>
      </details>
    </li>
  )
}

interface LogProps {
  frame: RefObject<HTMLIFrameElement | null>
  send: (notice: string, payload: object) => void
}

export function Log({ frame, send }: LogProps) {
  // Entries are only appended, so an entry's index never changes and can be its key, even while a
  // filter hides others.
  const [entries, setEntries] = useState<Entry[]>([])
  const [filter, setFilter] = useState<keyof typeof filters>('All')
  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      // Other windows can post messages too, so only those of the phone's own frame count. The
      // updater function is needed because the listener outlives the render that created it and
      // would otherwise append to an old list.
      if (source === frame.current?.contentWindow && data.entry) setEntries(all => [...all, data.entry])
    }
    addEventListener('message', hear)
    return () => removeEventListener('message', hear)
  }, [frame])
  return (
    <aside className="log">
      <fieldset aria-label="Show">
        {(Object.keys(filters) as (keyof typeof filters)[]).map(name => (
          <button type="button" key={name} aria-pressed={name === filter} onClick={() => setFilter(name)}>
            {name}
          </button>
        ))}
      </fieldset>
      <ol>
        {entries.map(
          (entry, index) => !isQuestion(entry) && filters[filter](entry) && <Line key={`${index + 1}`} entry={entry} />,
        )}
      </ol>
      <Notice send={send} />
    </aside>
  )
}

/** Sends the layer a notice that no page of the host sends. */
function Notice({ send }: { send: LogProps['send'] }) {
  // A sample is a function, called anew for each draft. Without one the draft is an empty object.
  const write = (name: string) => JSON.stringify(samples[name]?.() ?? {}, null, 2)
  const [first = ''] = Object.keys(samples)
  const [notice, setNotice] = useState({ name: first, payload: write(first) })
  const [isWrong, setIsWrong] = useState(false)
  const submit = () => {
    try {
      // JSON.parse runs before send, so a draft with a syntax error sends nothing and is marked as
      // invalid until a later attempt succeeds.
      send(notice.name, JSON.parse(notice.payload))
      setIsWrong(false)
    } catch {
      setIsWrong(true)
    }
  }
  return (
    <details className="send">
      <summary>Send a notice</summary>
      <select
        aria-label="Notice"
        value={notice.name}
        onChange={({ target }) => setNotice({ name: target.value, payload: write(target.value) })}
      >
        {Object.keys(samples).map(name => (
          <option key={name}>{name}</option>
        ))}
      </select>
      <textarea
        aria-label="Payload"
        aria-invalid={isWrong}
        rows={5}
        value={notice.payload}
        onChange={({ target }) => setNotice({ ...notice, payload: target.value })}
      />
      <button type="button" onClick={submit}>
        Send
      </button>
    </details>
  )
}
