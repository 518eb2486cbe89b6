import type { Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components/frame/NavigatorBar'
import { EmptyView, LoadState } from 'app/components/states/EmptyView'
import type { RouteRecord } from 'app/pages/route'
import { onDemand } from 'app/platform/onDemand'
import { Box, theme } from 'design-kit'
import { useHostCover } from 'design-kit/overlay/cover'
import { Component, type ComponentType, type FunctionComponent, type ReactNode } from 'react'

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
      import('app/pages/loan/gate/routeGate'),
    ])
    return { default: withBusinessLoanRouteGate(name, Screen) }
  }

const screens = new Map<string, FunctionComponent<ScreenProps>>()

/** The component that the stack shows under a route name: always the same one, or its state would be lost. */
export function screenOf(name: string, record: RouteRecord) {
  const known = screens.get(name)
  if (known) return known
  const screen = record.screen as LoadScreen
  const load = record.isGated ? businessLoanScreen(name, screen) : screen
  const Content = onDemand(load, <Box flex={1} backgroundColor="colorBackgroundWhite" />)
  const Screen = (props: ScreenProps) => {
    useHostCover(props.navigation)
    return (
      <ScreenBoundary navigation={props.navigation}>
        <Content {...props} />
      </ScreenBoundary>
    )
  }
  screens.set(name, Screen)
  return Screen
}
