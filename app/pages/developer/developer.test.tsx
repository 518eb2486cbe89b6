import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { expect, test } from 'vitest'
import { host, openPage, renderInKit } from '../../../simulator/testing'
import IconGallery from './IconGallery'
import { findIcons, formatReply, icons } from './model'
import { developerRoutes } from './routes'
import VodNetworkingTest from './VodNetworkingTest'

const navigation = {} as Navigation

test.each([
  [0, true],
  [1, true],
  [2, false],
  [3, false],
  [4, false],
  [9, false],
])('in environment %i the bank test page exists: %s', (env, exists) => {
  host.facts.env = env
  expect(developerRoutes.VodNetworkingTest?.available?.()).toBe(exists)
})

test('in production a link to the bank test page leads nowhere', async () => {
  host.facts.env = 3
  await openPage('VodNetworkingTest')
  expect(screen.queryByText('VOd Networking Test')).toBeNull()
  expect(screen.getByText('Refresh Required for New Feature Access')).toBeTruthy()
})

test('the gallery finds icons and copies their names', async () => {
  expect(findIcons('  ARROWr ')).toEqual(icons.filter(({ name }) => name === 'IconArrowRight'))
  renderInKit(<IconGallery navigation={navigation} />)
  fireEvent.click(screen.getByRole('button', { name: 'IconClose' }))
  expect(await screen.findByText('Copied: IconClose')).toBeTruthy()
})

test.each([
  ['{"a":1}', '{\n  "a": 1\n}'],
  ['no route', 'no route'],
  [{ code: 1 }, '{\n  "code": 1\n}'],
  [undefined, 'undefined'],
  [new Error('lost'), 'Error: lost'],
])('the reply %o reads well', (reply, text) => {
  expect(formatReply(reply)).toBe(text)
})

test('a refused command is shown like a reply', async () => {
  host.commands['vod/bankSDKManager'] = () => {
    throw { code: 1, message: 'No bank token' }
  }
  renderInKit(<VodNetworkingTest navigation={navigation} />)
  fireEvent.click(screen.getByRole('button', { name: 'Refresh Bank Token' }))
  fireEvent.click(screen.getByRole('button', { name: 'Refresh Bank Token' }))
  await waitFor(() => expect(screen.getByText(/"message": "No bank token"/)).toBeTruthy())
  expect(host.commandsSent('vod/bankSDKManager')).toEqual([{ key: 'refreshBankToken' }])
})
