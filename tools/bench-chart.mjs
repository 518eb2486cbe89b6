// Checks that a finger which moves over a fund's chart of 1,000 points only re-renders the tooltip.
const MOVES = 120

/** Prints the frame times. Resolves with true if the tooltip has followed and the curve was not built again. */
export async function checkFundChart(phones, slowdown) {
  const page = await phones.browser.newPage({ viewport: { width: 360, height: 740 } })
  await page.goto(phones.address('FundDetail'))
  const chart = page.getByTestId('trend-chart')
  await chart.waitFor()
  await page.waitForTimeout(1000)
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })

  await page.evaluate(() => {
    const counts = { frames: [], curves: 0 }
    // Building a curve joins one piece for each point.
    const { join } = Array.prototype
    Array.prototype.join = function (...separator) {
      if (this.length >= 1000) counts.curves++
      return join.apply(this, separator)
    }
    const frame = before => requestAnimationFrame(now => counts.frames.push(now - (before ?? now)) && frame(now))
    frame()
    Object.assign(globalThis, { counts })
  })
  const { x, y, width, height } = await chart.boundingBox()
  await page.mouse.move(x + 2, y + height / 2)
  await page.mouse.down()
  await page.mouse.move(x + width - 2, y + height / 2, { steps: MOVES })
  const hasTooltip = await page.getByText(/^\w{3} \d\d,\d{4}$/).isVisible()
  const { frames, curves } = await page.evaluate(() => globalThis.counts)
  await page.close()

  const at = share => Math.round(frames.toSorted((a, b) => a - b)[Math.floor(share * (frames.length - 1))])
  console.log(`Fund chart     a frame takes ${at(0.5)} ms, the longest ${at(1)}; the curve was built ${curves} times`)
  return hasTooltip && curves === 0
}
