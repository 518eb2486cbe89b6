/*
 * Checks which back-end and bucket the conversion of a private address uses in four environments.
 * The simulated server replies with the host name and body it received, so the returned "address"
 * is itself the evidence.
 */
import { HttpResponse, http } from 'msw'
import { expect, test } from 'vitest'
import { host, server } from '../../../simulator/testing'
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
  // The number in the file name keeps the rows apart: converted links are cached by stored
  // address.
  const address = await viewableAddressOf(`https://files.example/kovalo-private/private/${env}.jpg`, {})
  expect(JSON.parse(address)).toMatchObject([`${name}.kovalo.example`, { bucketName, filePath: `private/${env}.jpg` }])
})
