/*
 * Shows the simulated phone in an iframe, with the controls around it. The address is the state
 * they share: open merges a change into it and writes it to the browser's history, and going back
 * or forward reads it from the URL again. An address with a new key mounts a fresh phone, log and
 * location switch. The back-end's mode, the location, the buttons below the phone and the notices
 * instead reach the running phone as posted messages.
 */
import { type RefObject, useEffect, useRef, useState } from 'react'
import { type Address, readAddress, writeAddress } from '../address'
import { Log } from './Log'
import { Pages } from './Pages'
import { Switch } from './Switch'

/** Only uses its first address. A later change of the back-end's mode is sent to the open page. */
function Screen({ address, frame }: { address: Address; frame: RefObject<HTMLIFrameElement | null> }) {
  // useState ignores its argument after the first render, so src stays the same. Otherwise a new
  // back-end mode would change src and reload the phone, which would lose its state.
  const [start] = useState(writeAddress({ ...address, bare: true }))
  const { backend } = address
  useEffect(() => frame.current?.contentWindow?.postMessage({ backend }, location.origin), [frame, backend])
  return <iframe ref={frame} src={start} title="Phone" />
}

/** Changes the running phone. Each load starts with the location on, unless its example turns it off. */
function LocationSwitch({ tell }: { tell: (message: object) => void }) {
  const [state, setState] = useState('on')
  const choose = (next: string) => {
    setState(next)
    // "lost" keeps the service on but has no position; "off" has neither.
    tell({ facts: { hasPosition: next === 'on', hasLocationService: next !== 'off' } })
  }
  const options: [string, string][] = [
    ['on', 'Location on'],
    ['lost', 'No position'],
    ['off', 'Service off'],
  ]
  return <Switch label="Location" value={state} options={options} choose={choose} />
}

/** The phone in the middle, the list of pages on its left, and the log of requests and host calls on its right. */
export function Desk({ first }: { first: Address }) {
  const [address, setAddress] = useState(first)
  const frame = useRef<HTMLIFrameElement>(null)
  const { platform, isDarkMode, width } = address

  const open = (change: Partial<Address>) => {
    const next = { ...address, ...change }
    // pushState does not fire popstate, so the state has to be set here as well.
    history.pushState(null, '', writeAddress(next))
    setAddress(next)
  }
  useEffect(() => {
    const follow = () => setAddress(readAddress(location.search))
    // Only reads the URL. Pushing an entry here would cut off the entries that the browser can
    // still go forward to.
    addEventListener('popstate', follow)
    return () => removeEventListener('popstate', follow)
  }, [])

  // The target origin makes the browser drop the message if the frame shows a page of another
  // origin.
  const tell = (message: object) => frame.current?.contentWindow?.postMessage(message, location.origin)
  // Serves as the key of the phone, the log and the location switch. The mode is fixed to "normal"
  // here, so a change from one mode to another leaves the key alone and all three keep their
  // state. Any other change that writeAddress puts into the URL remounts them together, so that
  // the log starts empty with the new phone.
  const screen = writeAddress({ ...address, backend: 'normal' })

  return (
    <div className="desk">
      <Pages address={address} open={open}>
        <LocationSwitch key={screen} tell={tell} />
      </Pages>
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
          <Screen key={screen} address={address} frame={frame} />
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
