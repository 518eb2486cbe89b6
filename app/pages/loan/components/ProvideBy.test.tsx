/*
 * Checks which logo `ProvideBy` shows for an app version, a route parameter and a theme. Each row
 * sets the host's version and a simulated configuration reply, renders the component inside a
 * theme and a route, and waits for the expected picture's name in the markup.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { waitFor } from '@testing-library/react'
import { darkTheme, lightTheme } from 'app/themes'
import { ThemeProvider } from 'design-kit'
import { expect, test } from 'vitest'
import { ok, post } from '../../../../simulator/backend/reply'
import { host, renderInKit, requests, server } from '../../../../simulator/testing'
import { ProvideBy } from './ProvideBy'

const CONFIG = '/api/velto-service/mainLoan/queryAppMainConfig'

// The second row is the version boundary: 6.11.0 itself still expects the older scene. It gets the
// dark logo from the parameter alone, the third row from the theme alone.
test.each([
  ['7.10.0', {}, lightTheme, 'APP_MAIN_CONFIG_250715', 'light.png'],
  ['6.11.0', { isDarkMode: true }, lightTheme, 'APP_MAIN_CONFIG_240927', 'dark.png'],
  // On a page that another one has opened.
  ['7.10.0', {}, darkTheme, 'APP_MAIN_CONFIG_250715', 'dark.png'],
])('app %s, opened with %o, takes its logo from the configuration', async (version, params, theme, scene, logo) => {
  host.facts.version = version
  // The scene's value is JSON text inside the reply, as the component parses it itself. Only the
  // row's scene is present, so asking for another one would yield no logo.
  server.use(post(CONFIG, () => ok({ [scene]: JSON.stringify({ logo: '/light.png', logoDark: '/dark.png' }) })))
  const { container } = renderInKit(
    <ThemeProvider theme={theme}>
      <NavigationRouteContext value={{ key: 'page', name: 'Page', params }}>
        <ProvideBy />
      </NavigationRouteContext>
    </ThemeProvider>,
  )
  await waitFor(() => expect(container.innerHTML).toContain(logo))
  expect(requests(CONFIG)).toEqual([{ scenes: [scene] }])
})
