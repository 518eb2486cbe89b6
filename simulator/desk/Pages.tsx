/*
 * Lists the catalogue's pages under the headings of their areas, and lets the user search them,
 * open one or choose one of its examples. Only the search text is its own state. The open page,
 * the example and the back-end's mode come from the address, and each choice goes back through
 * open, whose owner then renders the list again.
 */
import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react'
import type { Address } from '../address'
import { MODES, type Mode } from '../backend/modes'
import { catalogue } from '../catalogue'
import { Switch } from './Switch'

/** Turns "businessLoan" into "business loan". */
const inWords = (name: string) => name.replace(/(?<=[a-z])[A-Z]/g, letter => ` ${letter.toLowerCase()}`)

interface Props {
  address: Address
  open: (change: Partial<Address>) => void
  /** The switch for the location. */
  children: ReactNode
}

/** All registered pages by area, the examples of the open one, and the modes of the back-end. */
export function Pages({ address, open, children }: Props) {
  const [search, setSearch] = useState('')
  // Only the button of the open page gets this ref. It stays null if the search or the catalogue
  // does not contain that page.
  const current = useRef<HTMLButtonElement>(null)
  // Runs once, after the first render, so the list does not jump when the user clicks another page
  // later.
  useEffect(() => {
    current.current?.scrollIntoView({ block: 'center' })
  }, [])
  // Resets the example and the parameters, since those of the previous page would otherwise be
  // merged into the new address.
  const show = (page: string, example = '') => open({ page, example, params: {} })
  const wanted = search.trim().toLowerCase()
  // An empty search finds every page. The filter keeps the catalogue's order, on which the
  // headings rely: one appears wherever the area differs from that of the page before. Enter opens
  // the first page found.
  const found = catalogue.filter(({ name, area }) => `${name} ${inWords(area)}`.toLowerCase().includes(wanted))
  return (
    <aside className="pages">
      <input
        type="search"
        placeholder={`Find a page in ${catalogue.length}`}
        aria-label="Find a page"
        value={search}
        onChange={event => setSearch(event.target.value)}
        onKeyDown={event => event.key === 'Enter' && found[0] && show(found[0].name)}
      />
      <div>
        {found.map(({ name, area, isEntry, examples }, index) => (
          <Fragment key={name}>
            {area !== found[index - 1]?.area && <h2>{inWords(area)}</h2>}
            <button
              type="button"
              className={isEntry ? 'entry' : undefined}
              ref={name === address.page ? current : undefined}
              aria-current={name === address.page ? 'page' : undefined}
              onClick={() => show(name)}
            >
              {name}
            </button>
            {name === address.page && examples.length > 0 && (
              <Switch
                label="Example"
                value={address.example}
                options={['', ...examples].map(example => [example, example || 'default'])}
                choose={example => show(name, example)}
              />
            )}
          </Fragment>
        ))}
        {found.length === 0 && <p>No page has “{search}” in its name.</p>}
      </div>
      <footer>
        <h2>Back-end</h2>
        <Switch
          label="Back-end"
          value={address.backend}
          options={Object.entries(MODES) as [Mode, string][]}
          choose={backend => open({ backend })}
        />
        <h2>Location</h2>
        {children}
      </footer>
    </aside>
  )
}
