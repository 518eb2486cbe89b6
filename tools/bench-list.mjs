// Scrolls through a list of 10,000 rows that loads page by page, and times every frame.
export async function scrollLongList(phones) {
  const page = await phones.browser.newPage({ viewport: { width: 360, height: 740 } })
  await page.goto(phones.address('KitShowcase', { section: 'Paged list' }))
  await page.getByText('Transfer 1', { exact: true }).waitFor()
  // Recording starts once the first row shows, so the page's start does not count. Each entry is
  // the time since the previous frame.
  await page.evaluate(() => {
    window.frames = []
    let last = performance.now()
    requestAnimationFrame(function next(now) {
      window.frames.push(now - last)
      last = now
      requestAnimationFrame(next)
    })
  })
  // Wheel events go to whatever is under the mouse, so it must be over the list first.
  await page.mouse.move(180, 500)
  const isAtEnd = () => page.getByText('Transfer 10000', { exact: true }).count()
  const deadline = Date.now() + 60_000
  while (!(await isAtEnd()) && Date.now() < deadline) await page.mouse.wheel(0, 4000)
  const reachedEnd = !!(await isAtEnd())
  // In ascending order a share becomes an index: of 1,001 frames, `at(0.99)` reads index 990 and
  // `at(1)` the last.
  const frames = (await page.evaluate(() => window.frames)).sort((a, b) => a - b)
  await page.close()
  const at = share => `${Math.round(frames[Math.floor(share * (frames.length - 1))])} ms`
  const outcome = reachedEnd ? 'to the last row' : 'not to the last row within a minute'
  console.log(
    `10,000 rows    ${outcome}; a frame takes ${at(0.5)}, one in a hundred over ${at(0.99)}, the longest ${at(1)}`,
  )
}
