/*
 * Drives the template filling, the upload and the addendum hook against a simulated back-end. A
 * test replaces single replies through `server.use`, or sets a fact of the host, and then looks at
 * the recorded requests and the stored documents. The texts in `documents.stored` show what was
 * really uploaded, so filling and storing are checked together.
 */
import { renderHook } from '@testing-library/react'
import { HttpResponse, http } from 'msw'
import { expect, onTestFinished, test, vi } from 'vitest'
import { documents } from '../../../../../simulator/backend/loans/borrow/documents'
import { ok, post } from '../../../../../simulator/backend/reply'
import { host, requests, server } from '../../../../../simulator/testing'
import { applyTemplateParams, buildFinalLoanAgreementHtml } from './agreementHtml'
import { uploadGuarantorAgreementHtml, uploadToPrivateS3 } from './privateUpload'
import { useGuarantorAddendum } from './useGuarantorAddendum'

// Names match literally and by case, so `a.b` leaves `{{axb}}` alone. The value 0 is printed, null
// leaves nothing, and `$1$$` must not be read as a replacement pattern.
test.each([
  ['{{a}} {{ a }} {{\ta\n}} {{A}}', { a: 0 }, '0 0 0 {{A}}'],
  ['{{a}}|{{b}}', { a: null, b: `<&"'>` }, '|&lt;&amp;&quot;&#39;&gt;'],
  ['{{a.b}} {{axb}}', { 'a.b': '$1$$' }, '$1$$ {{axb}}'],
])('the template %j is filled', (html, params, filled) => expect(applyTemplateParams(html, params)).toBe(filled))

test("an agreement is dated by the member's country", async () => {
  // With an offset of 60 minutes, 23:30 UTC on 31 January is 00:30 on 1 February, so the day and
  // the month both have to roll over.
  vi.setSystemTime('2027-01-31T23:30:00Z')
  onTestFinished(() => void vi.useRealTimers())
  // The text does not start with a web address once its leading space is trimmed, so it is the
  // template itself and there is no base address.
  const page = await buildFinalLoanAgreementHtml({ templateUrl: ' <p>{{initialDate}} {{month}}</p>' })
  expect(page).toEqual({ html: '<p>1 February</p>', baseUrl: undefined })
})

test.each([
  [3, 'kovalo-upload'],
  [4, 'kovalo-upload-dev'],
])('environment %i stores in %s', async (env, bucketName) => {
  host.facts.env = env
  const template = 'https://static.kovalo.example/agreements/guarantor-addendum.html'
  expect(await uploadGuarantorAgreementHtml(template, { borrowerName: 'Ada' }, 'GA1')).toContain('agreement/GA1/')
  expect(requests('/obs/generatePresignedUrlForDownload')).toMatchObject([{ bucketName, expiration: 3600 }])
  expect(Object.values(documents.stored)).toEqual([expect.stringContaining('and Ada,')])
})

test('a blank whose parameter is null stays empty', async () => {
  const agreement = {
    agreementId: 'GA1',
    templateUrl: '<p>{{guarantorName}}</p>',
    templateParams: { guarantorName: null },
  }
  server.use(post('/api/sme-bff-product/merchant/loan/guarantor/agreement/issue', () => ok(agreement)))
  // `report` waits for the upload, so the stored page can be read as soon as it resolves.
  await renderHook(() => useGuarantorAddendum(true)).result.current.report()
  expect(Object.values(documents.stored)).toEqual(['<p></p>'])
})

test('an agreement without a number is shown as it was prepared; the order asks for one once more', async () => {
  const ISSUE = '/api/sme-bff-product/merchant/loan/guarantor/agreement/issue'
  server.use(post(ISSUE, () => ok({ templateUrl: '<p>Addendum</p>' })))
  const addendum = renderHook(() => useGuarantorAddendum(true)).result.current
  await addendum.open()
  expect([host.showing?.kind, requests(ISSUE).length]).toEqual(['web', 1])
  // The simulator's own reply is back, which has an agreement number. `report` drops the draft
  // without one and issues again.
  server.resetHandlers()
  expect(await addendum.report()).toEqual({ agreementId: 'GA5101' })
})

test('a refused upload gives no address', async () => {
  // The 403 is an answer and not a network error, so the rejection comes from the check of the
  // upload's status.
  server.use(http.put('*/private-object', () => new HttpResponse(null, { status: 403 })))
  await expect(uploadToPrivateS3({ filePath: 'a', content: 'b', contentType: 'text/plain' })).rejects.toThrow(
    'HTTP 403',
  )
})
