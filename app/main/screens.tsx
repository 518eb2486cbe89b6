import type { Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components/frame/NavigatorBar'
import { EmptyView, LoadState } from 'app/components/states/EmptyView'
import type { RouteRecord } from 'app/pages/route'
import { Box, theme } from 'design-kit'
import { Component, type ComponentType, type FunctionComponent, type ReactNode, useLayoutEffect, useState } from 'react'
import { create } from 'zustand'

type ScreenProps = { navigation: Navigation; route: { params?: object } }

/** A screen that throws while it draws gives way to a placeholder from which one can go back or try again. */
class ScreenBoundary extends Component<{ navigation: Navigation; children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    // The bar and the placeholder are drawn for a light page, whatever the theme.
    return (
      <Box flex={1} style={{ backgroundColor: theme.lightTheme.colors.colorBackgroundWhite }}>
        <NavigatorBar title="" navigation={this.props.navigation} />
        <EmptyView status={LoadState.LoadFailed} onPress={() => this.setState({ hasFailed: false })} />
      </Box>
    )
  }
}

type LoadScreen = () => Promise<{ default: ComponentType<ScreenProps> }>

/** Registers a business-loan screen behind the partner bank's gate, whose code only these screens load. */
const businessLoanScreen =
  (name: string, load: LoadScreen): LoadScreen =>
  async () => {
    const [{ default: Screen }, { withBusinessLoanRouteGate }] = await Promise.all([
      load(),
      import('app/pages/loan/bank/routeGate'),
    ])
    return { default: withBusinessLoanRouteGate(name, Screen) }
  }

/**
 * The screens whose code is there. A store's change is drawn in one go, and what the screen asks of the back-end leaves
 * before its first picture is laid out.
 */
const useLoaded = create(() => ({ screens: new Map<LoadScreen, ComponentType<ScreenProps>>() }))

/**
 * Draws a screen once its code is there: at once, unless it is opened for the first time. The toolkit's own lazy
 * components would hold the screen back for another 300 ms.
 */
function Content({ load, ...props }: ScreenProps & { load: LoadScreen }) {
  const Screen = useLoaded(({ screens }) => screens.get(load))
  const [failure, setFailure] = useState<{ error: unknown }>()
  useLayoutEffect(() => {
    if (Screen) return
    let isOpen = true
    load()
      .then(code => useLoaded.setState(({ screens }) => ({ screens: new Map(screens).set(load, code.default) })))
      .catch(error => isOpen && setFailure({ error }))
    return () => {
      isOpen = false
    }
  }, [load, Screen])
  if (failure) throw failure.error
  return Screen ? <Screen {...props} /> : <Box flex={1} backgroundColor="colorBackgroundWhite" />
}

const screens = new Map<string, FunctionComponent<ScreenProps>>()

/** The component that the stack shows under a route name: always the same one, or its state would be lost. */
export function screenOf(name: string, record: RouteRecord) {
  const known = screens.get(name)
  if (known) return known
  const screen = record.screen as LoadScreen
  const load = record.isGated ? businessLoanScreen(name, screen) : screen
  const Screen = (props: ScreenProps) => (
    <ScreenBoundary navigation={props.navigation}>
      <Content {...props} load={load} />
    </ScreenBoundary>
  )
  screens.set(name, Screen)
  return Screen
}
