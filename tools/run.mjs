import { spawn } from 'node:child_process'

/** Runs a command and shows its output. Rejects when the command fails. */
export const run = (command, args, options = {}) =>
  new Promise((resolve, reject) => {
    const child = spawn(command, args, { stdio: 'inherit', ...options })
    child.on('error', reject)
    child.on('exit', code => (code === 0 ? resolve() : reject(new Error(`${command} ${args[0]} ended with ${code}`))))
  })

/** Runs a job for each item, on several workers: `start` creates a worker and returns its job. */
export async function inParallel(items, count, start) {
  const waiting = [...items]
  const work = async () => {
    const job = await start()
    while (waiting.length) await job(waiting.shift())
  }
  await Promise.all(Array.from({ length: Math.min(items.length, count) }, work))
}

/** Prints what is wrong with a page, if anything, each error with the top of its stack. */
export function tellFaults(title, faults) {
  const lines = faults.flatMap(fault => fault.split('\n').slice(0, 4))
  if (faults.length) console.error(`✗ ${title}: ${lines.join('\n  ').replace(/http:\S+\/assets\//g, '')}`)
}
