/*
 * Runs the security centre against a simulated backend and host, from pure functions of the model
 * up to whole pages. Most page tests open a page, tap through it and read the screen, while
 * requests and host events show what was sent. Replies are changed midway through server.use,
 * network.mode or the backend's own objects, and host.leave stands for a member who goes away and
 * returns.
 */
import { screen } from '@testing-library/react'
import RNBridge from 'app/bridge'
import { wait } from 'app/utils'
import { expect, test, vi } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { center } from '../../../../simulator/backend/security/center'
import { protection } from '../../../../simulator/backend/security/protection'
import { host, network, openPage, requests, server } from '../../../../simulator/testing'
import { getResultStatus, mapSecureHelpSection, menusOf } from '../model'
import { startSecurityCheck } from '../service'
import { tap } from '../testing'

/**
 * Serves both to replace the reply of the check and to count or read the requests sent to it.
 */
const CHECK = '/api/wallet-base-service/securityCenter/startSecurityCheck'
/**
 * For texts that appear only after a check has run its course.
 */
const SLOW = { timeout: 12_000 }

// No reply at all is a pass, any failed item makes it a warning, and a single high one among them
// makes it an error, in whatever case the word is written.
test.each([
  [undefined, 'pass'],
  [{ notPassItems: [{}, { importance: 'LOW' }] }, 'warning'],
  [{ notPassItems: [{}, { importance: 'hiGh' }] }, 'error'],
])('%j is graded %s', (reply, status) => expect(getResultStatus(reply)).toBe(status))

// The entries decide: 3 disputes without a menu give undefined, while one menu is enough even when
// the dispute data is missing. The menu's name then serves as its code.
test('disputes alone make no help section', () => {
  expect(mapSecureHelpSection({ ongoingDisputeCount: 3 }, [])).toBeUndefined()
  expect(mapSecureHelpSection(undefined, [{ menuName: 'Report' }])).toMatchObject({
    disputeCount: 0,
    entries: [{ code: 'Report' }],
  })
})

// The groups are recognised by their menus, not by the key that holds them, so securityGuideList
// is skipped. A group without a name counts among the features.
test('menus are found under any name; those of the help stand apart', async () => {
  const groups = [
    { menuGroup: 'Account', menus: [{ menuName: 'Payment PIN' }] },
    { menuGroup: 'Get Help', menus: [{ menuName: 'Report' }] },
    { menus: [{ menuName: 'My Devices' }] },
  ]
  expect(menusOf({ securityGuideList: [{ title: 'PIN' }], groups } as object)).toEqual({
    features: [{ menuName: 'Payment PIN' }, { menuName: 'My Devices' }],
    help: [{ menuName: 'Report' }],
  })
  expect(menusOf({ securityGuideList: [] })).toEqual({ features: [], help: [] })
})

test("the check carries the phone's settings, also when the host is silent or fails", async () => {
  await startSecurityCheck()
  // This mock never calls back, so the check must go out without waiting for an answer, with
  // notifications as false.
  const silent = vi.spyOn(RNBridge, 'areNotificationsEnabled').mockImplementation(() => {})
  await startSecurityCheck()
  silent.mockRestore()
  // Only the read of bioType is refused, yet the third record expects all four fields at false or
  // 0.
  host.commands['storage/get'] = ({ key }: { key: string }) => (key === 'bioType' ? Promise.reject({ code: 1 }) : true)
  await startSecurityCheck()
  expect(requests(CHECK)).toEqual([
    { enableBioLogin: true, enableBioPay: true, bioType: 1, systemNotificationEnabled: true },
    { enableBioLogin: true, enableBioPay: true, bioType: 1, systemNotificationEnabled: false },
    { enableBioLogin: false, enableBioPay: false, bioType: 0, systemNotificationEnabled: false },
  ])
})

test('the grade waits until all areas are named, and follows the account when the member returns', async () => {
  await openPage('SecurityCenterHome')
  await screen.findByText('Device & Login Security')
  // Must follow directly on the first area: a later look could find the last one already there.
  expect(screen.queryByText('Security Tips')).toBeNull()
  await screen.findByText('Security Tips')

  await tap('Payment PIN')
  protection.bulk.status = '1'
  await host.leave()
  await screen.findByText('Your account is secure')
  expect(host.events).toContainEqual({
    name: 'Kovalo_Security_Center_Click',
    record: { event_type: 'Click_Event', module_name: 'Payment PIN' },
  })
})

test('a scan that failed gives no grade, and can be tried again', async () => {
  await openPage('SecurityCenterHome', {}, { example: 'failsOnce' })
  await screen.findByText('OOPS')
  await tap('Cancel')
  expect(screen.queryByText('Your account is secure')).toBeNull()
  await tap('Retry')
  await screen.findByText(/Under Detection/)
  // One request for the scan that failed and one for Retry. Cancel must not send any.
  await expect.poll(() => requests(CHECK)).toHaveLength(2)
})

test('a refusal is told once, in the dialog', async () => {
  server.use(post(CHECK, () => fail('9', 'The check is closed tonight')))
  await openPage('SecurityCheck')
  await screen.findByText('The check is closed tonight')
  expect(host.toasts).toEqual([])
})

// The same empty reply is read in two ways: the home grades missing data as a pass and offers View
// Now, while the check page treats it as a failure.
test('a reply without data passes the scan, but fails the full check', async () => {
  server.use(post(CHECK, () => ok()))
  await openPage('SecurityCenterHome')
  await tap('View Now')
  await screen.findByText('OOPS')

  // Drops the empty reply, so that Retry meets the normal backend.
  server.resetHandlers()
  await tap('Retry')
  await screen.findByText('Large transactions are not protected', {}, SLOW)
  await tap('Fix Now')
  await screen.findByText('Transaction Limits Setting(₦)')
})

test('a result page without a result claims nothing', async () => {
  await openPage('SecurityCheckResultPage', { params: undefined }, { backend: 'offline' })
  await screen.findByText('Loading Failed')
  expect(screen.queryByText('Done')).toBeNull()
})

test('what was put right is gone from the result, and the next item can be', async () => {
  center.hasStrangeDevice = true
  await openPage('SecurityCheckResultPage', {}, { example: 'alert' })
  await screen.findByText('2 items need your attention')
  await tap('Fix Now')
  // Solves the first item while the member is away. The count falls from 2 to 1, and Fix Now moves
  // on to the limits.
  center.hasStrangeDevice = false
  await host.leave()
  await screen.findByText('1 item needs your attention')
  await tap('Fix Now')
  await screen.findByText('Transaction Limits Setting(₦)')
})

test('what fails together is told in one dialog, which tries both again, and a return complains of nothing', async () => {
  await openPage('SecurityCenterHome', {}, { backend: 'offline' })
  await screen.findByText('OOPS')
  network.mode = 'normal'
  await tap('Confirm')
  await screen.findByText('Payment PIN')
  await screen.findByText('Security Tips', {}, SLOW)
  expect(screen.queryByText('OOPS')).toBeNull()

  await tap('Payment PIN')
  network.mode = 'offline'
  // Counted before leaving, since earlier checks are in the list too.
  const asked = requests(CHECK).length
  await host.leave()
  await expect.poll(() => requests(CHECK)).toHaveLength(asked + 1)
  // Gives a late dialog time to appear; its absence cannot be waited for.
  await wait(100)
  expect(screen.queryByText('OOPS')).toBeNull()
  expect(screen.getByText('Security Tips')).toBeTruthy()
})

test.each(['android', 'ios'] as const)('a guide that was read is completed on %s', async platform => {
  await openPage('SecurityGuide', {}, { platform })
  await tap('Keep your card safe at the POS')
  await host.leave()
  await expect.poll(() => screen.getAllByText('Completed')).toHaveLength(2)
})

test('a reply without guides keeps those on screen', async () => {
  await openPage('SecurityGuide')
  const guides = '/api/wallet-base-service/securityCenter/queryPageSecurityGuide'
  // Replaced only after the page has been opened, so that the first read may bring guides and just
  // the second one is empty.
  server.use(post(guides, () => ok()))
  await tap('Keep your card safe at the POS')
  await host.leave()
  await expect.poll(() => requests(guides)).toHaveLength(2)
  await wait(100)
  expect(screen.getByText('Keep your card safe at the POS')).toBeTruthy()
})
