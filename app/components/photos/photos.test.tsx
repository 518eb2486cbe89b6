/*
 * Tests the way from a stored private address to a viewable one, first through the conversion
 * alone and then through the mounted picture. The simulated server first shows which host and
 * bucket were asked; later it refuses with a sign-in error until the host has been through its
 * page.
 */
import { waitFor } from '@testing-library/react'
import { HttpResponse, http } from 'msw'
import { expect, test, vi } from 'vitest'
import { fail, ok, post } from '../../../simulator/backend/reply'
import { ask } from '../../../simulator/host/stage'
import { host, renderInKit, server } from '../../../simulator/testing'
import { PrivateImage } from './PrivateImage'
import { viewableAddressOf } from './privateLinks'

test.each([
  [1, 'api-daily', 'kovalo-private-test'],
  [2, 'api-gray', 'kovalo-private'],
  [3, 'api', 'kovalo-private'],
  [4, 'api-pre', 'kovalo-private-test'],
])('environment %i asks its own back-end for a private picture', async (env, name, bucketName) => {
  host.facts.env = env
  server.use(
    http.post('*/obs/generatePresignedUrlForDownload', async ({ request }) => {
      const sent = (await request.json()) as object
      return HttpResponse.json({ respCode: '00000000', data: JSON.stringify([new URL(request.url).hostname, sent]) })
    }),
  )
  const address = await viewableAddressOf(`https://files.example/kovalo-private/private/${env}.jpg`, {})
  // The stored address names `kovalo-private` in every row, yet the bucket sent follows the
  // environment; only the path behind that folder is kept, such as `private/1.jpg`.
  expect(JSON.parse(address)).toMatchObject([`${name}.kovalo.example`, { bucketName, filePath: `private/${env}.jpg` }])
})

test.each(['android', 'ios'] as const)('on %s a picture loads after the sign-in that it has led to', async platform => {
  // The platform is also the file name, so the second run can't be served from the first run's
  // cached link.
  host.facts.platform = platform
  const ended = vi.fn(() => fail('CFRONT_000002', 'Signed out'))
  server.use(post('/obs/generatePresignedUrlForDownload', ended))
  void ask('layer', { pageName: 'Photos', params: {} })
  renderInKit(<PrivateImage privateUri={`https://files.example/kovalo-private/private/${platform}.jpg`} />)
  await waitFor(() => expect(host.showing?.kind).toBe('page'))
  // Must come before `host.leave()`: the newest handler wins, so the repeated request gets a link.
  server.use(post('/obs/generatePresignedUrlForDownload', () => ok('https://files.example/1.jpg')))
  await host.leave()
  await expect.poll(() => document.querySelector('img')?.src).toBe('https://files.example/1.jpg')
  // One refused call and no toast.
  expect([ended.mock.calls.length, host.toasts]).toEqual([1, []])
})
