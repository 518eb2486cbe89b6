import { useEffect, useRef, useState } from 'react'
import { type Address, readAddress, writeAddress } from '../address'
import { Log } from './Log'
import { Pages } from './Pages'

interface SwitchProps<Value> {
  label: string
  options: [Value, string][]
  value: Value
  choose: (value: Value) => void
}

function Switch<Value extends string | number | boolean>({ label, options, value, choose }: SwitchProps<Value>) {
  return (
    <fieldset aria-label={label}>
      {options.map(([option, text]) => (
        <button type="button" key={text} aria-pressed={option === value} onClick={() => choose(option)}>
          {text}
        </button>
      ))}
    </fieldset>
  )
}

/** The phone in the middle, the list of pages on its left, and what the layer asks of its surroundings on its right. */
export function Desk({ first }: { first: Address }) {
  const [address, setAddress] = useState(first)
  const frame = useRef<HTMLIFrameElement>(null)
  const { page, platform, isDarkMode, width } = address

  const open = (change: Partial<Address>) => {
    const next = { ...address, ...change }
    history.pushState(null, '', writeAddress(next))
    setAddress(next)
  }
  useEffect(() => {
    const follow = () => setAddress(readAddress(location.search))
    addEventListener('popstate', follow)
    return () => removeEventListener('popstate', follow)
  }, [])

  const tell = (message: object) => frame.current?.contentWindow?.postMessage(message, location.origin)
  const screen = writeAddress({ ...address, bare: true })

  return (
    <div className="desk">
      <Pages page={page} open={name => open({ page: name, params: {} })} />
      <main>
        <nav>
          <Switch
            label="Platform"
            value={platform}
            options={[
              ['android', 'Android'],
              ['ios', 'iOS'],
            ]}
            choose={value => open({ platform: value })}
          />
          <Switch
            label="Theme"
            value={isDarkMode}
            options={[
              [false, 'Light'],
              [true, 'Dark'],
            ]}
            choose={value => open({ isDarkMode: value })}
          />
          <Switch
            label="Width"
            value={width}
            options={[
              [320, '320'],
              [360, '360'],
              [411, '411'],
            ]}
            choose={value => open({ width: value })}
          />
        </nav>
        <div className={`body ${platform}${isDarkMode ? ' dark' : ''}`} style={{ width }}>
          {platform === 'android' && <div className="top">9:41</div>}
          <iframe key={screen} ref={frame} src={screen} title="Phone" />
          {platform === 'android' && (
            <div className="bottom">
              <button type="button" aria-label="Back" onClick={() => tell({ press: 'back' })}>
                <svg viewBox="0 0 20 20" aria-hidden="true">
                  <path d="M14 4v12L5 10z" />
                </svg>
              </button>
              <button type="button" aria-label="Home" onClick={() => tell({ press: 'home' })}>
                <svg viewBox="0 0 20 20" aria-hidden="true">
                  <circle cx="10" cy="10" r="6" />
                </svg>
              </button>
            </div>
          )}
        </div>
      </main>
      <Log key={screen} frame={frame} send={(notice, payload) => tell({ notice, payload })} />
    </div>
  )
}
