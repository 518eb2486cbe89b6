/*
 * Opens business-loan pages against the simulated host and back-end, and checks that data read
 * again on a return does not overwrite what the merchant has entered. A table gives each page's
 * way of being filled and the fields its confirm must carry; one test takes every row through
 * filling, leaving, returning and submitting. The last test covers entries kept from an earlier
 * visit, and a return while offline.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { wait } from 'app/utils'
import { beforeEach, expect, test } from 'vitest'
import { CONTACTS, PERSON, STATEMENT } from '../../../../simulator/backend/businessLoan/nodeExamples'
import { nodeOf, nodeParams } from '../../../../simulator/backend/businessLoan/nodes'
import { ok, post } from '../../../../simulator/backend/reply'
import { files, photos, titleOf } from '../../../../simulator/host/ready'
import { host, network, openPage, requests, server } from '../../../../simulator/testing'
import { resetBusinessLoanRoute } from './testing'

const QUERY = '/api/sme-bff-product/merchant/loan/node/queryNodeInfo'
const CONFIRM = '/api/sme-bff-product/merchant/loan/node/nodeConfirm'

beforeEach(resetBusinessLoanRoute)

async function tap(name: string | RegExp, role = 'button') {
  // Looked up anew on each attempt, since a render may replace the control. Of several with the
  // same name, the last in the document is taken.
  const control = () => screen.getAllByRole(role, { name }).at(-1) as HTMLElement
  await waitFor(() => expect(control().getAttribute('aria-disabled')).not.toBe('true'))
  fireEvent.click(control())
}

const type = async (label: string, value: string) =>
  fireEvent.change((await screen.findAllByLabelText(label))[0] as HTMLElement, { target: { value } })

async function pickPdf() {
  await tap('Add PDF')
  await host.answer(titleOf(files[0] ?? ''))
}

async function goAndReturn() {
  // Counted before leaving, because the return has to cause a further query. The 50 ms afterwards
  // give its reply time to reach the page.
  const before = requests(QUERY).length
  await host.show('another app')
  await host.show('this app')
  await expect.poll(() => requests(QUERY).length).toBeGreaterThan(before)
  await wait(50)
}

/**
 * Earlier values for fields that the steps fill: if a reload replaced an entry, 'Old' or 'old'
 * would turn up in the confirm.
 */
const OLD = { contactName: 'Old', contactName1: 'Old', cacProof: 'old', cacReportType: 0, cacReportProof: 'old' }

/** Each picker, camera or upload is a return too. */
const STEPS: Record<
  string,
  [page: string, nodeId: string, fill: () => Promise<unknown>, submit: string, sent: object]
> = {
  contacts: [
    'BusinessLoanNodeContacts',
    'contactInfo',
    async () => {
      await type("Contact's Mobile Number", '8123309956')
      await type("Contact's Name", 'Emeka Nwosu')
      fireEvent.click(within(screen.getByTestId('contact-1')).getByRole('radio', { name: 'Family' }))
      await tap(/Pick contact 2/)
      await host.answer('Amina Bello')
      await screen.findByDisplayValue('Amina Bello')
      // The last match is wanted here, the second contact's radio; the first contact's had to be
      // sought within its own block.
      await tap('Colleague', 'radio')
    },
    'Confirm',
    CONTACTS,
  ],
  'company papers': [
    'BusinessLoanNodeCAC',
    'cac',
    async () => {
      await tap('Add photo')
      await tap('Select from the album')
      await host.answer(titleOf(photos[0] ?? ''))
      await tap('Yes', 'radio')
      await pickPdf()
    },
    'Confirm',
    { cacProof: photos[0], cacReportProof: files[0], cacReportType: 1 },
  ],
  'a statement': [
    'BusinessLoanNodeStatementPDF',
    'transactionFlowPdf',
    async () => {
      await tap('Bank')
      await tap('Savanna Bank', 'radio')
      // Confirms the choice of bank. The page itself is sent with Submit.
      await tap('Confirm')
      await type('PDF Password (Optional)', STATEMENT.filePassword)
      await pickPdf()
    },
    'Submit',
    STATEMENT,
  ],
  'proof of address': [
    'BusinessLoanProofOfBusinessAddress',
    'businessPremiseProof',
    async () => {
      await tap('Utility bill', 'checkbox')
      await pickPdf()
    },
    'Submit',
    { mainBlock: { proofInfoList: [{ proofList: [files[0]] }, { proofList: [] }, { proofList: [] }] } },
  ],
}

test.each(Object.entries(STEPS))('%s: a return replaces nothing that was entered', async (_, step) => {
  const [page, nodeId, fill, submit, sent] = step
  await openPage(page, nodeParams(nodeId))
  await expect.poll(() => requests(QUERY)).toHaveLength(1)
  await wait(50)
  // Installed only after the first load, so these values can reach the page through a reload
  // alone.
  server.use(
    post(QUERY, () => ok({ title: 'Step', ...OLD, bankCode: '999', pdfUrlList: ['old'], filePassword: 'old' })),
  )
  await fill()
  await goAndReturn()
  await tap(submit)
  await expect.poll(() => requests(CONFIRM).at(-1)).toMatchObject({ nodeConfirmParam: sent })
})

test('what was entered on an earlier visit stays on the page once it is confirmed, also when a return reads nothing', async () => {
  nodeOf('personInfo').data = { ...PERSON, isEmailVerified: true }
  const open = () => openPage('BusinessLoanNodePersonalInfo', nodeParams('personInfo'))
  await open()
  await type('Address Details', '7 Toyin Street')
  // Leaves without confirming, so the address found on the second visit must come from what the
  // first one kept.
  await host.back()
  await open()
  await screen.findByDisplayValue('7 Toyin Street')
  await tap('Confirm')
  await expect.poll(() => nodeOf('personInfo').isDone).toBe(true)
  // Cut off only once the back-end has the step as done; from here a reload brings no data that
  // could supply the address.
  network.mode = 'offline'
  await goAndReturn()
  await screen.findByDisplayValue('7 Toyin Street')
})
