import type { AlertButton, AppStateStatus, KeyboardEvent } from 'react-native'
import * as web from 'react-native-web'
import { facts, isIOS } from '../host/facts'
import { showPage } from '../host/pages'
import { ask, type Stage, type Surface, stage, topLayer, topPage } from '../host/stage'
import { remember } from '../memory'

export const Platform = {
  ...web.Platform,
  get OS() {
    return facts.platform
  },
  set OS(platform) {
    facts.platform = platform
  },
  get Version() {
    return facts.system[facts.platform]
  },
  select<T>(choices: Partial<Record<string, T>>): T | undefined {
    return facts.platform in choices ? choices[facts.platform] : (choices.native ?? choices.default)
  },
}

export const alert = {
  async alert(title: string, text = '', buttons: AlertButton[] = [{ text: 'OK' }]) {
    const index = await ask('alert', {
      title,
      text,
      buttons: buttons.map(button => button.text ?? 'OK'),
      isSystem: true,
    })
    if (index !== undefined) buttons[index]?.onPress?.()
  },
}

/** Android calls the newest listener first. If it returns true, the others are not called. */
const backListeners = new Set<() => boolean | null | undefined>()

export const backButton = {
  addEventListener(_: 'hardwareBackPress', listener: () => boolean | null | undefined) {
    backListeners.add(listener)
    return { remove: () => void backListeners.delete(listener) }
  },
  /** The platform's reaction to a press that no listener handles. */
  exitApp: () => topLayer()?.leave(),
}

interface Dialog {
  /** The page of the layer that has opened it; undefined in tests of single components. */
  page: Surface | undefined
  back(): void
}

/** The open dialogs of the layer. On Android each belongs to the window of its container. */
export const dialogs = new Set<Dialog>()

/** The phone's back button. It closes what is over the layer, then an open dialog, then the layer's screens. */
export function pressBack() {
  const top = stage.getState().surfaces.at(-1)
  if (top && top.kind !== 'layer') return top.leave()
  const dialog = [...dialogs].findLast(({ page }) => !page || page === top)
  if (dialog) dialog.back()
  else if (![...backListeners].reverse().some(listener => listener())) backButton.exitApp()
}

/** The app is in the background while another app shows and, on Android, while a host page covers the layer. */
const stateOf = ({ away, surfaces }: Stage): AppStateStatus =>
  away || (!isIOS() && (topPage(surfaces)?.kind ?? 'layer') !== 'layer') ? 'background' : 'active'

const app = remember(() => ({ state: 'active' as AppStateStatus }))
const stateListeners = new Set<(state: AppStateStatus) => void>()

function enter(state: AppStateStatus) {
  if (state === app.state) return
  app.state = state
  for (const listener of [...stateListeners]) listener(state)
}

/** Not the clock of a test. */
const nextTurn = globalThis.setImmediate ?? setTimeout

/**
 * On Android each container is a separate activity: when another one opens or closes, the app leaves the foreground for
 * a moment. It is back after the result of a closed page has arrived. Under the last container are the host's own pages.
 */
stage.subscribe((now, before) => {
  const [top, former] = [topPage(now.surfaces), topPage(before.surfaces)]
  const hasMoved = !isIOS() && former && former !== top
  if (hasMoved || stateOf(now) === 'background') enter('background')
  if (hasMoved && !top && former.kind === 'layer') return
  nextTurn(() => enter(stateOf(stage.getState())))
})

export const AppState = {
  get currentState() {
    return app.state
  },
  addEventListener(type: string, listener: (state: AppStateStatus) => void) {
    const heard = (state: AppStateStatus) => listener(state)
    if (type === 'change') stateListeners.add(heard)
    return { remove: () => void stateListeners.delete(heard) }
  },
}

const isTextField = (element: EventTarget | null) =>
  element instanceof HTMLElement && element.matches('input, textarea')

/** The browser has no on-screen keyboard, so its height is 0. */
export const keyboard = {
  addListener(name: string, listener: (event: Partial<KeyboardEvent>) => void) {
    const isShow = /^keyboard(Will|Did)Show$/.test(name)
    const isHide = /^keyboard(Will|Did)Hide$/.test(name)
    const heard = isShow ? 'focusin' : 'focusout'
    const tell = (event: FocusEvent) => {
      if (!isTextField(event.target) || (isHide && isTextField(event.relatedTarget))) return
      listener({ duration: 0, endCoordinates: { height: 0, width: innerWidth, screenX: 0, screenY: innerHeight } })
    }
    if (isShow || isHide) document.addEventListener(heard, tell)
    return { remove: () => document.removeEventListener(heard, tell) }
  },
}

export const linking = {
  canOpenURL: async () => true,
  getInitialURL: async () => null,
  openSettings: async () => showPage('Phone settings'),
  openURL: async (url: string) => showPage(url),
}

const GRANTED = 'granted'

export const PermissionsAndroid = {
  PERMISSIONS: new Proxy({} as Record<string, string>, { get: (_, name) => `android.permission.${String(name)}` }),
  RESULTS: { GRANTED, DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' },
  check: async () => true,
  request: async () => GRANTED,
  requestMultiple: async (names: string[]) => Object.fromEntries(names.map(name => [name, GRANTED])),
}
