import {
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
  type NavigationState,
  useNavigationContainerRef,
} from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import RNBridge from 'app/bridge'
import { keepBackButtonInContainer } from 'app/bridge/back'
import { darkTheme, lightTheme } from 'app/themes'
import { ThemeProvider } from 'design-kit'
import { ContainerId, isOpen } from 'design-kit/overlay/portal'
import { type ComponentProps, useContext, useLayoutEffect, useState } from 'react'
import { routerMap, routes, switchThemeRoutes } from './routes'
import { screenOf } from './screens'
import { useMemberRound } from './useMemberRound'

export type StartParams = { pageName?: string; isDarkMode?: boolean; [param: string]: unknown }

const Stack = createNativeStackNavigator()

const TRANSPARENT = { presentation: 'transparentModal', animation: 'fade' } as const

const themeOf = (name: string | undefined, isDarkMode: boolean) =>
  isDarkMode && name !== undefined && switchThemeRoutes.includes(name) ? darkTheme : lightTheme

/** With `merge` or `pop`, `navigate` returns to a screen that is already open. */
type Opening = NavigationAction & { payload?: { name?: string; params?: object; merge?: boolean; pop?: boolean } }

/**
 * True for a `navigate` to the screen on top for another record. The library would only swap the parameters: the screen
 * would show what it has read for the first record, and order the second.
 */
function opensAnotherRecord({ type, payload }: Opening, top?: { name: string; params?: object }) {
  if (type !== 'NAVIGATE' || !payload || payload.merge || payload.pop || payload.name !== top?.name) return false
  return JSON.stringify(payload.params ?? {}) !== JSON.stringify(top?.params ?? {})
}

/** `navigation.getId()` returns the id of the container. */
function Navigator(props: ComponentProps<typeof Stack.Navigator>) {
  const id = useContext(ContainerId)
  useLayoutEffect(() => keepBackButtonInContainer(id), [id])
  return (
    <Stack.Navigator
      {...props}
      id={id}
      UNSTABLE_router={original => ({
        getStateForAction(state, action, options) {
          // Android's back button and late replies still reach a container that has closed.
          if (!isOpen(id)) return action.type === 'GO_BACK' ? null : state
          const isOther = opensAnotherRecord(action, state.routes[state.index])
          if (isOther) return original.getStateForAction(state, { ...action, type: 'REPLACE' }, options)
          if (action.type !== 'REPLACE' || !action.source) return original.getStateForAction(state, action, options)
          // A screen replaces itself. The library would replace the one on top, which the member may be filling in.
          if (!state.routes.some(({ key }) => key === action.source)) return state
          return original.getStateForAction(state, { ...action, target: state.key }, options)
        },
      })}
    />
  )
}

/** The one stack that holds every screen. Its theme follows the screen on top. */
export default function MainStack(params: StartParams) {
  const { pageName, isDarkMode = false } = params
  const round = useMemberRound()
  const [theme, setTheme] = useState(() => themeOf(pageName, isDarkMode))
  // A screen is registered under each of its names, because links within the layer may use any of them.
  const screens = [...routerMap].flatMap(([name, route]) => {
    const record = routes[route]
    return record && (record.available?.() ?? true) ? { name, record } : []
  })
  const firstRoute = screens.find(({ name }) => name === pageName)?.name ?? 'NotFoundPage'

  const container = useNavigationContainerRef()
  /** Opens the not-found page in place of a screen that this version lacks. */
  const showNotFound = ({ payload, ...action }: NavigationAction) => {
    const { name, routes: stack } = (payload ?? {}) as { name?: string; routes?: { name: string }[] }
    const page = { name: 'NotFoundPage', params: { pageName: name ?? stack?.at(-1)?.name } }
    if (name !== undefined) container.dispatch({ ...action, payload: page })
    if (stack) container.dispatch({ ...action, payload: { routes: [page] } })
  }

  const onState = (state?: NavigationState) => {
    const top = state?.routes.at(-1)?.name
    if (!top) return
    try {
      RNBridge.logEvent('event_track_rn_screen', { element_rn_router: top, event_type: 'View_Event' })
      RNBridge.updateRnDebugModuleName(top)
      setTheme(themeOf(top, isDarkMode))
    } catch {
      setTheme(lightTheme)
    }
  }

  return (
    <ThemeProvider theme={theme}>
      <NavigationContainer
        key={round}
        ref={container}
        initialState={{ routes: [{ name: firstRoute, params }] }}
        onUnhandledAction={showNotFound}
        theme={{
          ...DefaultTheme,
          dark: theme.key === 'dark',
          colors: { ...DefaultTheme.colors, background: theme.colors.colorBackgroundWhite },
        }}
        documentTitle={{ enabled: false }}
      >
        <Navigator
          screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
          screenListeners={{ state: event => onState(event.data?.state as NavigationState | undefined) }}
        >
          {screens.map(({ name, record }) => (
            <Stack.Screen
              key={name}
              name={name}
              getComponent={() => screenOf(name, record)}
              options={record.isTransparent ? TRANSPARENT : undefined}
            />
          ))}
        </Navigator>
      </NavigationContainer>
    </ThemeProvider>
  )
}
