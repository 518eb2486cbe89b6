import { useOneAtATime, usePause } from 'app/utils'

/**
 * After the host was asked to open a page, a button stays busy for this long, in ms: until the page shows, the button
 * could be pressed again.
 */
export const HOST_PAGE_COMES = 1000

/** For the end of a step. Do not save the step again while `isHandingOver` is true. */
export function useHandOver() {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const handOver = (move: () => void) =>
    void run(async () => {
      move()
      await pause(HOST_PAGE_COMES)
    })
  return { handOver, isHandingOver: isRunning }
}
