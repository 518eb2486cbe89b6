import { createStore } from 'zustand/vanilla'
import { onFreshStart } from '../memory'

export interface Option {
  label: string
  note?: string
  /** The URL of a picture beside the label. */
  picture?: string
  /** The options of the next wheel while this one is selected. */
  options?: Option[]
}

export interface CheckoutOrder {
  orderNo: string
  transType: string
  /** In minor units. */
  amount: number
  lines: { key: string; value: string }[]
}

/** What the host can show over the layer: the data of each kind, and the type of the user's answer. */
interface Kinds {
  /** A page of the layer, in its own container. */
  layer: { pageName: string; params: Record<string, unknown>; answer: never }
  /** A host page. `action` is the button that completes it. */
  page: { title: string; text?: string; params?: object; action?: string; answer: true }
  web: { title: string; url: string; answer: never }
  pin: { answer: true }
  /** Whether the face was recognised. */
  face: { answer: boolean }
  /** A list on its own page. The answer is an index. */
  list: { title: string; options: Option[]; answer: number }
  checkout: { order: CheckoutOrder; answer: 'paid' | 'refused' | 'running' }
  /** Wheels side by side. The answer has an index for each. */
  wheels: { title: string; options: Option[]; chosen: number[]; answer: number[] }
  /** Times in ms. */
  date: { title: string; min: number; max: number; chosen: number; withTime?: boolean; answer: number }
  /** The answer is the button's index. */
  alert: { title: string; text: string; buttons: string[]; isSystem?: boolean; answer: number }
  /** A picture over the screen. The user can tap it. */
  ad: { slotId: string; answer: true }
}

export type Kind = keyof Kinds
type Answer<K extends Kind = Kind> = Kinds[K]['answer']
export type Surface<K extends Kind = Kind> = {
  [Each in K]: { id: number; kind: Each; answer(answer: Answer<Each>): void; leave(): void } & Omit<
    Kinds[Each],
    'answer'
  >
}[K]

export interface Stage {
  /** From the lowest to the topmost. */
  surfaces: Surface[]
  toast: string
  /** The message of the host's full-screen loader; undefined if it is hidden. */
  loader: string | undefined
  /** Whether the text of the status bar is light. */
  lightStatusBar: boolean
  /** The phone shows another app. */
  away: boolean
}

const empty: Stage = { surfaces: [], toast: '', loader: undefined, lightStatusBar: false, away: false }

export const stage = createStore<Stage>(() => empty)
onFreshStart(() => stage.setState(empty, true))

let lastId = 0

/**
 * Shows something over the layer. Resolves with the user's answer, or undefined if the user left. `settle` handles an
 * answer before the layer is visible again.
 */
export const ask = <K extends Kind>(kind: K, content: Omit<Kinds[K], 'answer'>, settle?: (answer: Answer<K>) => void) =>
  new Promise<Answer<K> | undefined>(resolve => {
    const id = ++lastId
    const end = (answer?: Answer<K>) => {
      if (!stage.getState().surfaces.some(surface => surface.id === id)) return
      if (answer !== undefined) settle?.(answer)
      stage.setState(({ surfaces }) => ({ surfaces: surfaces.filter(surface => surface.id !== id) }))
      resolve(answer)
    }
    const surface = { ...content, id, kind, answer: end, leave: () => end() } as unknown as Surface
    stage.setState(({ surfaces }) => ({ surfaces: [...surfaces, surface] }))
  })

const sheets: Kind[] = ['wheels', 'date', 'alert', 'ad']

/** Leaves the page below it visible. */
export const isSheet = ({ kind }: Surface) => sheets.includes(kind)

/** The page that fills the phone, below sheets and dialogs. */
export const topPage = (surfaces: Surface[]) => surfaces.findLast(surface => !isSheet(surface))

export const topLayer = () => stage.getState().surfaces.findLast(surface => surface.kind === 'layer')

/** How long Android takes to unmount a closed container, in ms. On a phone it may be 10,000. */
export const CONTAINER_ENDS = 300

let toastTimer: ReturnType<typeof setTimeout> | undefined

/** A short toast is visible for two seconds. */
export function showToast(toast: string, duration = 2000) {
  clearTimeout(toastTimer)
  stage.setState({ toast })
  toastTimer = setTimeout(() => stage.setState({ toast: '' }), duration)
}
