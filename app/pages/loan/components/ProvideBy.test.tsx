import { NavigationRouteContext } from '@react-navigation/native'
import { waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ok, post } from '../../../../simulator/backend/reply'
import { host, renderInKit, requests, server } from '../../../../simulator/testing'
import { ProvideBy } from './ProvideBy'

const CONFIG = '/api/velto-service/mainLoan/queryAppMainConfig'

test.each([
  ['7.10.0', false, 'APP_MAIN_CONFIG_250715', 'light.png'],
  ['6.11.0', true, 'APP_MAIN_CONFIG_240927', 'dark.png'],
])('app %s, dark %s, takes its logo from %s', async (version, isDarkMode, scene, logo) => {
  host.facts.version = version
  server.use(post(CONFIG, () => ok({ [scene]: JSON.stringify({ logo: '/light.png', logoDark: '/dark.png' }) })))
  const { container } = renderInKit(
    <NavigationRouteContext value={{ key: 'page', name: 'Page', params: { isDarkMode } }}>
      <ProvideBy />
    </NavigationRouteContext>,
  )
  await waitFor(() => expect(container.innerHTML).toContain(logo))
  expect(requests(CONFIG)).toEqual([{ scenes: [scene] }])
})
