import { name } from 'app/main/manifest'
import { type ReactNode, useEffect, useRef } from 'react'
import { flushSync } from 'react-dom'
import { AppRegistry } from 'react-native-web'
import { useStore } from 'zustand'
import { PageContext } from '../../toolkit/Overlay'
import { facts, isIOS } from '../facts'
import { CONTAINER_ENDS, isSheet, type Kind, type Surface, stage } from '../stage'
import { Checkout, Face, List, Page, Pin, Web } from './pages'
import './phone.css'
import { Ad, Alert, DateWheels, Wheels } from './sheets'

/** A container of the layer. It starts and ends as on the host. */
function Layer({ surface }: { surface: Surface<'layer'> }) {
  const container = useRef<HTMLDivElement>(null)
  const { pageName, params } = surface
  useEffect(() => {
    const initialProps = { isDarkMode: facts.isDarkMode, ...params, pageName }
    const rootTag = container.current as unknown as Parameters<typeof AppRegistry.runApplication>[1]['rootTag']
    let application: { unmount(): void } | undefined
    // React must not render or unmount a root while it is still rendering another one. The layer renders before the
    // browser paints the empty container, as a phone would not wait for it either.
    queueMicrotask(() =>
      flushSync(() => {
        AppRegistry.setWrapperComponentProvider(() => ({ children }: { children: ReactNode }) => (
          <PageContext value={surface}>{children}</PageContext>
        ))
        application = AppRegistry.runApplication(name, { initialProps, rootTag }) as unknown as typeof application
      }),
    )
    return () => void setTimeout(() => application?.unmount(), isIOS() ? 0 : CONTAINER_ENDS)
  }, [surface, pageName, params])
  return <div className="layer" ref={container} />
}

const drawings: { [K in Kind]: (props: { surface: Surface<K> }) => ReactNode } = {
  layer: Layer,
  page: Page,
  web: Web,
  pin: Pin,
  face: Face,
  list: List,
  checkout: Checkout,
  wheels: Wheels,
  date: DateWheels,
  alert: Alert,
  ad: Ad,
}

/** The platform's own alerts have a separate window. */
const isInWindow = (surface: Surface) => !(surface.kind === 'alert' && surface.isSystem)

function Drawn({ surface }: { surface: Surface }) {
  const Drawing = drawings[surface.kind] as (props: { surface: Surface }) => ReactNode
  return <Drawing surface={surface} />
}

/** The whole screen of the phone: the layer, and everything that the host shows over it. */
export function Phone() {
  const { surfaces, toast, loader, lightStatusBar, away } = useStore(stage)
  const top = surfaces.findLastIndex(surface => !isSheet(surface))
  const isLight = surfaces[top]?.kind === 'layer' ? lightStatusBar : facts.isDarkMode
  return (
    <div className={facts.isDarkMode ? 'phone dark' : 'phone'}>
      {surfaces.map((surface, index) => (
        <div
          key={surface.id}
          className={surface.kind === 'layer' ? '' : isInWindow(surface) ? 'over inWindow' : 'over'}
          hidden={index < top}
        >
          <Drawn surface={surface} />
        </div>
      ))}
      {surfaces.length === 0 && (
        <div className="over page home">
          <h1>Kovalo</h1>
          <p>The layer has closed, and the host app shows its own pages again.</p>
          <button type="button" className="main" onClick={() => location.reload()}>
            Open the page again
          </button>
        </div>
      )}
      {away && <div className="over page home">Another app</div>}
      {loader !== undefined && (
        <div className="over inWindow loader" role="status">
          <div>
            <i />
            {loader && <p>{loader}</p>}
          </div>
        </div>
      )}
      {toast && (
        <div className="over toast" role="status">
          {toast}
        </div>
      )}
      <div className={isLight ? 'over statusBar light' : 'over statusBar'}>9:41</div>
    </div>
  )
}
