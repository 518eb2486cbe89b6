/*
 * Draws the host's full pages: plain pages, web pages, the PIN, the face check, lists and the
 * checkout. Each gets one surface and ends it through `answer` or `leave`, which take it off the
 * stage and settle the promise of the `ask` that opened it. The shared frame has the back button,
 * and going back normally gives the caller undefined. The checkout differs, since it draws the PIN
 * page as its own second step and only then answers.
 */
import { getAmountWithCurrency } from 'app/utils'
import { type ReactNode, useState } from 'react'
import type { Surface } from '../stage'

type Drawing<K extends Surface['kind']> = { surface: Surface<K> }

/** A page of the host, with a back button. */
function Frame({ title, leave, children }: { title: string; leave: () => void; children: ReactNode }) {
  return (
    <section className="page" aria-label={title}>
      <header>
        <button type="button" aria-label="Back" onClick={leave}>
          ‹
        </button>
        <h1>{title}</h1>
      </header>
      {children}
    </section>
  )
}

/**
 * Strings are shown as they are, because JSON would put quotes around them.
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value))

/**
 * The first item of a row is also its React key, so no two rows of a table may have the same one.
 * In the checkout, an order line named "Order" would clash with the fixed row.
 */
function Table({ rows }: { rows: [string, unknown][] }) {
  return (
    <dl>
      {rows.map(([key, value]) => (
        <div key={key}>
          <dt>{key}</dt>
          <dd>{asText(value)}</dd>
        </div>
      ))}
    </dl>
  )
}

export function Page({ surface }: Drawing<'page'>) {
  // Without an `action` the page has no button that completes it, and the user can only go back.
  const { title, text = 'A page of the host app.', params = {}, action } = surface
  return (
    <Frame title={title} leave={surface.leave}>
      <p>{text}</p>
      <Table rows={Object.entries(params).filter(([, value]) => value !== undefined && value !== '')} />
      {action && (
        <button type="button" className="main" onClick={() => surface.answer(true)}>
          {action}
        </button>
      )}
    </Frame>
  )
}

/**
 * Shows the address as text and loads nothing; the bars stand in for the content. No control here
 * answers, so the `ask` for a web page resolves with undefined once the user goes back.
 */
export function Web({ surface }: Drawing<'web'>) {
  return (
    <Frame title={surface.title || 'Web page'} leave={surface.leave}>
      <p className="address">{surface.url}</p>
      <div className="lines" aria-hidden="true">
        {[60, 100, 92, 97, 70, 0, 100, 88, 94, 45].map((width, line) => (
          <i key={`${line}-${width}`} style={{ width: `${width}%` }} />
        ))}
      </div>
    </Frame>
  )
}

const PIN_LENGTH = 4

/** Every PIN is accepted. */
export function Pin({ surface }: Drawing<'pin'>) {
  const [pin, setPin] = useState('')
  const press = (key: string) => {
    // Deleting from an empty PIN leaves it empty.
    const next = key === '⌫' ? pin.slice(0, -1) : pin + key
    setPin(next)
    // Checks `next` because `pin` still has the old value during this call. With "123" entered,
    // pressing 4 makes `next` "1234" and answers at once, without a confirm button.
    if (next.length === PIN_LENGTH) surface.answer(true)
  }
  return (
    <Frame title="Enter your PIN" leave={surface.leave}>
      <div className="dots" role="img" aria-label={`${pin.length} of ${PIN_LENGTH} digits`}>
        {Array.from({ length: PIN_LENGTH }, (_, place) => (
          <i key={`dot-${place + 1}`} className={place < pin.length ? 'full' : ''} />
        ))}
      </div>
      <div className="keys">
        {['1', '2', '3', '4', '5', '6', '7', '8', '9', '', '0', '⌫'].map(key =>
          key ? (
            <button type="button" key={key} onClick={() => press(key)}>
              {key}
            </button>
          ) : (
            <i key="empty" />
          ),
        )}
      </div>
    </Frame>
  )
}

/**
 * A face that is not recognised is an answer, false, and the stage passes it on as such. Going
 * back gives undefined instead, so callers can tell the two apart.
 */
export function Face({ surface }: Drawing<'face'>) {
  return (
    <Frame title="Face check" leave={surface.leave}>
      <div className="oval" aria-hidden="true" />
      <p>Hold your face inside the frame.</p>
      <button type="button" className="main" onClick={() => surface.answer(true)}>
        Recognise the face
      </button>
      <button type="button" className="quiet" onClick={() => surface.answer(false)}>
        Do not recognise it
      </button>
    </Frame>
  )
}

/**
 * Answers with the position in `options`, so equal labels remain distinct.
 */
export function List({ surface }: Drawing<'list'>) {
  return (
    <Frame title={surface.title} leave={surface.leave}>
      <ul>
        {surface.options.map(({ label, note, picture }, index) => (
          <li key={`${index} ${label}`}>
            <button type="button" onClick={() => surface.answer(index)}>
              {picture ? <img src={picture} alt="" /> : <i>{label.charAt(0)}</i>}
              <span>
                {label}
                {note && <small>{note}</small>}
              </span>
            </button>
          </li>
        ))}
      </ul>
    </Frame>
  )
}

/** The PIN confirms the payment. */
export function Checkout({ surface }: Drawing<'checkout'>) {
  const { orderNo, amount, lines } = surface.order
  // Undefined while the order is on show. Once the user picks "paid" or "running", it holds that
  // result until the PIN is complete. A refusal needs no PIN and is answered directly.
  const [outcome, setOutcome] = useState<'paid' | 'running'>()
  if (outcome) {
    // Reuses the PIN page with a surface of its own, which is never put on the stage. The
    // checkout's surface stays open underneath.
    const pin = {
      ...surface,
      kind: 'pin' as const,
      // The PIN page answers true, but the caller of the checkout must get the chosen outcome.
      answer: () => surface.answer(outcome),
      // Back from the PIN returns to the order instead of ending the checkout.
      leave: () => setOutcome(undefined),
    }
    return <Pin surface={pin} />
  }
  return (
    <Frame title="Pay" leave={surface.leave}>
      <p className="amount">{getAmountWithCurrency(amount)}</p>
      <Table
        rows={[
          ...lines.map(({ key, value }): [string, unknown] => [key, value]),
          ['Order', orderNo],
          ['Pay with', 'Balance'],
        ]}
      />
      <button type="button" className="main" onClick={() => setOutcome('paid')}>
        Pay {getAmountWithCurrency(amount)}
      </button>
      <button type="button" className="quiet" onClick={() => surface.answer('refused')}>
        Let the payment fail
      </button>
      <button type="button" className="quiet" onClick={() => setOutcome('running')}>
        Let the payment take a while
      </button>
    </Frame>
  )
}
