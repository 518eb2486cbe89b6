/*
 * Draws what lies over a page and leaves it visible: wheels, dates, alerts and ads. The wheel
 * sheets keep the selection in their own state and hand it to the surface only on Done; Cancel
 * drops it and gives the caller undefined. Alerts and ads have no such draft, so a tap on them
 * answers at once. A wheel itself stores nothing: it reports the tapped index, and its parent
 * passes the new choice back down.
 */
import { staticFile } from 'app/constants'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import type { Option, Surface } from '../stage'

type Drawing<K extends Surface['kind']> = { surface: Surface<K> }

interface SheetProps {
  title: string
  leave: () => void
  done: () => void
  children: ReactNode
}

function Sheet({ title, leave, done, children }: SheetProps) {
  return (
    <section className="shade" aria-label={title}>
      <div className="sheet">
        <header>
          <button type="button" onClick={leave}>
            Cancel
          </button>
          <h1>{title}</h1>
          <button type="button" onClick={done}>
            Done
          </button>
        </header>
        <div className="wheels">{children}</div>
      </div>
    </section>
  )
}

/**
 * The labels serve as React keys, so they must differ within one wheel.
 */
function Wheel({ labels, chosen, choose }: { labels: string[]; chosen: number; choose: (index: number) => void }) {
  const current = useRef<HTMLButtonElement>(null)
  // Runs only when the wheel mounts, to bring the first choice into view. Later taps do not scroll
  // it.
  useEffect(() => {
    current.current?.scrollIntoView({ block: 'center' })
  }, [])
  return (
    <div className="wheel">
      {labels.map((label, index) => (
        <button
          type="button"
          key={label}
          ref={index === chosen ? current : undefined}
          aria-pressed={index === chosen}
          onClick={() => choose(index)}
        >
          {label}
        </button>
      ))}
    </div>
  )
}

export function Wheels({ surface }: Drawing<'wheels'>) {
  // One index per level, from the first wheel on. It may be shorter than the number of wheels, and
  // a missing index counts as 0.
  const [chosen, setChosen] = useState(surface.chosen)
  const wheels: Option[][] = []
  // Follows the selected option down to build one wheel per level, and stops where an option has
  // no further options. With `chosen` [2], the first wheel shows option 2 selected, and the second
  // shows that option's own options with the first selected. A tap keeps the indexes before its
  // level and drops those after it, as they belonged to another branch: [2, 5] becomes [1] after a
  // tap on option 1 of the first wheel.
  for (let options: Option[] | undefined = surface.options; options?.length; ) {
    const index: number = chosen[wheels.length] ?? 0
    wheels.push(options)
    options = options[index]?.options
  }
  return (
    <Sheet
      title={surface.title}
      leave={surface.leave}
      done={() => surface.answer(wheels.map((_, level) => chosen[level] ?? 0))}
    >
      {wheels.map((options, level) => (
        <Wheel
          key={`${level}-${options[0]?.label}`}
          labels={options.map(({ label }) => label)}
          chosen={chosen[level] ?? 0}
          choose={index => setChosen([...wheels.slice(0, level).map((_, before) => chosen[before] ?? 0), index])}
        />
      ))}
    </Sheet>
  )
}

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index)

export function DateWheels({ surface }: Drawing<'date'>) {
  const { min, max, withTime } = surface
  // Keeps the time within both limits. The wheels still offer days and months outside them, and
  // such a choice jumps to the nearest limit.
  const clamp = (time: number) => Math.min(Math.max(time, min), max)
  const [time, setTime] = useState(clamp(surface.chosen))
  const date = new Date(time)
  const years = range(new Date(min).getFullYear(), new Date(max).getFullYear())
  // Day 0 of the next month is the last day of this one, so the wheel has 28 to 31 days.
  const days = range(1, new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate())
  const hours = range(0, 23)
  const minutes = range(0, 59)

  // Takes the one part that changed and fills in the rest from the current date, in the local time
  // zone. Without `withTime` the hour and minute stay in the answer although no wheel shows them.
  const change = (part: { year?: number; month?: number; day?: number; hour?: number; minute?: number }) => {
    const {
      year = date.getFullYear(),
      month = date.getMonth(),
      hour = date.getHours(),
      minute = date.getMinutes(),
    } = part
    // Limits the day to the length of the new month. Otherwise 31 January with February chosen
    // would roll over into March; here it becomes the 28th, or the 29th in a leap year.
    const day = Math.min(part.day ?? date.getDate(), new Date(year, month + 1, 0).getDate())
    setTime(clamp(new Date(year, month, day, hour, minute).getTime()))
  }
  return (
    <Sheet title={surface.title} leave={surface.leave} done={() => surface.answer(time)}>
      <Wheel labels={days.map(String)} chosen={date.getDate() - 1} choose={index => change({ day: index + 1 })} />
      <Wheel labels={MONTHS} chosen={date.getMonth()} choose={month => change({ month })} />
      <Wheel
        labels={years.map(String)}
        chosen={years.indexOf(date.getFullYear())}
        choose={index => change({ year: years[index] })}
      />
      {withTime && <Wheel labels={hours.map(String)} chosen={date.getHours()} choose={hour => change({ hour })} />}
      {withTime && (
        <Wheel labels={minutes.map(String)} chosen={date.getMinutes()} choose={minute => change({ minute })} />
      )}
    </Sheet>
  )
}

/**
 * Has no control that leaves, so the user must pick a button. The button texts are React keys and
 * must differ.
 */
export function Alert({ surface }: Drawing<'alert'>) {
  return (
    <section className="shade middle" role="alertdialog" aria-label={surface.title || surface.text}>
      <div className="alert">
        {surface.title && <h1>{surface.title}</h1>}
        {surface.text && <p>{surface.text}</p>}
        <footer>
          {surface.buttons.map((text, index) => (
            <button type="button" key={text} onClick={() => surface.answer(index)}>
              {text}
            </button>
          ))}
        </footer>
      </div>
    </section>
  )
}

/**
 * A tap on the picture answers true, while the close button leaves, so the caller can tell them
 * apart.
 */
export function Ad({ surface }: Drawing<'ad'>) {
  return (
    <section className="shade middle" aria-label="Advertisement">
      <button type="button" className="ad" onClick={() => surface.answer(true)}>
        <img src={staticFile(`ads/offer-poster-${surface.slotId}.png`)} alt="" />
        Offers of the week
      </button>
      <button type="button" className="close" aria-label="Close" onClick={surface.leave}>
        ×
      </button>
    </section>
  )
}
