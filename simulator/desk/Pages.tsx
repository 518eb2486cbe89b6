import { routes } from 'app/main/routes'
import { useEffect, useRef, useState } from 'react'

const names = Object.keys(routes).sort((a, b) => a.localeCompare(b))

/** All registered pages. */
export function Pages({ page, open }: { page: string; open: (name: string) => void }) {
  const [search, setSearch] = useState('')
  const current = useRef<HTMLButtonElement>(null)
  useEffect(() => {
    current.current?.scrollIntoView({ block: 'center' })
  }, [])
  const found = names.filter(name => name.toLowerCase().includes(search.trim().toLowerCase()))
  return (
    <aside className="pages">
      <input
        type="search"
        placeholder={`Find a page in ${names.length}`}
        aria-label="Find a page"
        value={search}
        onChange={event => setSearch(event.target.value)}
        onKeyDown={event => event.key === 'Enter' && found[0] && open(found[0])}
      />
      <div>
        {found.map(name => (
          <button
            type="button"
            key={name}
            ref={name === page ? current : undefined}
            aria-current={name === page ? 'page' : undefined}
            data-follows-dark-mode={routes[name]?.followsDarkMode}
            onClick={() => open(name)}
          >
            {name}
          </button>
        ))}
        {found.length === 0 && <p>No page has “{search}” in its name.</p>}
      </div>
    </aside>
  )
}
