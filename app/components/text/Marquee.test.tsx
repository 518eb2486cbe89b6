/*
 * Checks the path and duration of a marquee's cycle through a mocked `animate`, and that
 * unmounting cancels the animation.
 */
import { Text } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { layOut, renderInKit } from '../../../simulator/testing'
import { Marquee } from './Marquee'

// Strip and text are both 300 long.
test.each([
  [{ speed: 30 }, 0, 10_000],
  [{ speed: 600, minDuration: 1000 }, 0, 1000],
  [{ speed: 40, start: 'outside' as const }, 300, 15_000],
])('with %o a cycle starts at %d and takes %d ms', async (settings, from, duration) => {
  const cancel = vi.fn()
  // `finished` never resolves, so the mocked cycle never ends by itself.
  const animation = { cancel, finished: new Promise(() => {}) } as unknown as Animation
  const animate = vi.spyOn(HTMLElement.prototype, 'animate').mockReturnValue(animation)
  layOut(300, 16)
  const { unmount } = renderInKit(
    <Marquee {...settings}>
      <Text>Notice</Text>
    </Marquee>,
  )
  // The outside start travels 300 + 300 at 40 a second, which is 15 s; at 600 a second the inside
  // cycle would take 500 ms and is raised to 1000.
  const way = [from, from, -300].map(offset => ({ transform: `translateX(${offset}px)` }))
  await expect.poll(() => animate.mock.lastCall).toMatchObject([way, { duration }])
  unmount()
  expect(cancel).toHaveBeenCalled()
})
