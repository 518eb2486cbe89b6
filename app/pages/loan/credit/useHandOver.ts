import { useOneAtATime, usePause } from 'app/utils'

/** A button stays busy for this long, in ms, after the host was asked for a page: until that shows, it could be pressed again. */
export const HOST_PAGE_COMES = 1000

/** For a step's last move. While `isHandingOver`, the step must not be saved again. */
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
