// Checks that an open payment code sends no more requests than the server allows, and none while it is not visible.
const ALLOWED_MS = 3000
/** The clock and the network may move a request by this much. */
const SLACK_MS = 100
const REQUEST = '/zbCar/getQrCode'

const press = (page, message) => page.evaluate(message => postMessage(message), message)
const back = page => press(page, { press: 'back' })
const home = page => press(page, { press: 'home' })
const network = connected => page => press(page, { notice: 'NoticeNetworkStatusChanged', payload: { connected } })

/** Ways to hide the code, each with the way back to it. */
const HIDINGS = {
  'another screen': [page => page.getByText('Settings').click(), back],
  'another app': [home, home],
  'a page of the host': [page => page.getByText('Transaction History').click(), back],
  'no network': [network(false), network(true)],
}

async function openCode(phones) {
  const page = await phones.browser.newPage({ viewport: { width: 360, height: 740 } })
  await page.goto(phones.address('VozuRirHome'))
  await page.getByText('Tap QR code to refresh').waitFor()
  return page
}

/** When the page has requested a code, in ms. */
const timesOf = async page =>
  (await page.evaluate(() => window.traffic.requests))
    .filter(({ path }) => path.endsWith(REQUEST))
    .map(({ sentAt }) => Math.round(sentAt))

/** Prints the counts; resolves with true if all are right. */
export async function checkPaymentCode(phones) {
  const page = await openCode(phones)
  await page.waitForTimeout(10_000)
  const times = await timesOf(page)
  await page.close()
  const smallestGap = Math.min(...times.slice(1).map((time, index) => time - times[index]))
  console.log(
    `Payment code   ${times.length} requests in 10 s, at least ${smallestGap} ms apart (allowed: ${ALLOWED_MS})`,
  )
  let isSound = times.length >= 3 && smallestGap >= ALLOWED_MS - SLACK_MS

  const hidden = Object.entries(HIDINGS).map(async ([name, [hide, show]]) => {
    const page = await openCode(phones)
    await hide(page)
    await page.waitForTimeout(500)
    const before = (await timesOf(page)).length
    await page.waitForTimeout(7000)
    const whileHidden = (await timesOf(page)).length - before
    await show(page)
    await page.waitForTimeout(1000)
    const hasResumed = (await timesOf(page)).length > before + whileHidden
    await page.close()
    console.log(`  behind ${name}: ${whileHidden} requests, then ${hasResumed ? 'goes on' : 'does not go on'}`)
    return whileHidden === 0 && hasResumed
  })
  for (const result of await Promise.all(hidden)) isSound &&= result
  return isSound
}
