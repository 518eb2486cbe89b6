/*
 * Runs `validateOcr` against a simulated backend, once for each listed pair of photo field and
 * reply. Each case checks offline first and online after that, so it compares a check that got no
 * reply with one that got an answer. Both halves share one dialog mock and one update mock.
 */
import { expect, test, vi } from 'vitest'
import { fail, ok, post } from '../../../../../../simulator/backend/reply'
import { network, server } from '../../../../../../simulator/testing'
import { setUpdateBusinessInfoFn, setValidationErrorDialogRef, validateOcr } from './photoChecks'

const PREMISE = 'businessAddressPhoto'
const CERTIFICATE = 'cacCertificatePhoto'

test.each([
  [PREMISE, ok(true), undefined],
  [PREMISE, fail('50100001', 'No shop in sight'), 'No shop in sight'],
  [CERTIFICATE, ok({ ocrIsSuccess: true, authIsSuccess: true }), undefined],
  [CERTIFICATE, ok({ ocrIsSuccess: false, authIsSuccess: true }), "CAC Photo isn't Clear, Please Retake"],
  [CERTIFICATE, ok({ ocrIsSuccess: true }), 'CAC verification failed, please upload again'],
  [CERTIFICATE, ok(), 'CAC validation failed. Please try again.'],
])('%s with the reply %j is refused with: %s', async (field, reply, message) => {
  server.use(
    post('/api/sme-bff-product/merchant/loan/ocr/merchantDoor', () => reply),
    post('/api/sme-bff-product/merchant/loan/cacProofAuthenticate', () => reply),
  )
  const [show, update] = [vi.fn(), vi.fn()]
  // The closed page's release runs after `show` has been registered, so it must leave the newer
  // dialog in place. Otherwise the refusals below would go to a toast.
  const releaseClosedPage = setValidationErrorDialogRef({ show: vi.fn() })
  setValidationErrorDialogRef({ show })
  setUpdateBusinessInfoFn(update)
  releaseClosedPage()

  // Without a reply the user is told, but the field keeps its photo.
  network.mode = 'offline'
  expect(await validateOcr('https://files.example/photo.jpg', field)).toBe(false)
  expect(show.mock.lastCall?.[1]).toContain('Please try again')
  expect(update.mock.calls).toEqual([])
  show.mockClear()
  network.mode = 'normal'

  expect(await validateOcr('https://files.example/photo.jpg', field)).toBe(!message)
  expect(show.mock.calls[0]?.[1]).toBe(message)
  expect(update.mock.calls).toEqual(message ? [[field, '']] : [])
})
