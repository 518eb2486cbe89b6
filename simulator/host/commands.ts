/*
 * Collects the commands of the feature files at load and runs them by "group/id". Calls and faults
 * go to the log, and a name declared twice is reported but still runs.
 */
import type { BridgeMessage, BridgeReply } from 'app/bridge'
import { declaredTwice } from '../declaredTwice'
import { remember } from '../memory'
import { record } from './log'

/** Handles a command. Returns the reply's `entry`, or throws a whole reply such as `CANCELLED`. */
export type Commands = Record<string, (args: never) => unknown>

const files = import.meta.glob<{ commands?: Commands }>('./commands/**/*.ts', { eager: true })
const features = Object.values(files)

export const commandsTwice = declaredTwice(files, ({ commands = {} }) => Object.keys(commands))

/** By "group/id". A test can replace one: `host.commands['credit/open'] = () => …`. */
export const commands: Commands = remember(() => Object.assign({}, ...features.map(feature => feature.commands)))

const isReply = (value: unknown): value is BridgeReply =>
  typeof value === 'object' && value !== null && 'code' in value && typeof value.code === 'number'

export async function runCommand({ group, id, args, params }: BridgeMessage): Promise<Partial<BridgeReply>> {
  const name = `${group}/${id}`
  record('command', name, args ?? params)
  const fault = commandsTwice.get(name)
  if (fault) record('fault', fault)
  const answer = commands[name] as ((args: object) => unknown) | undefined
  if (!answer) {
    record('fault', `No answer to the host command ${name}: add it to simulator/host/commands`)
    return { code: 1, message: `Unknown command ${name}` }
  }
  try {
    // The await must stay inside the try, or a rejected promise would skip the catch. There, a
    // thrown object with a numeric code becomes the reply, and other errors go on to the caller.
    return { code: 0, entry: await answer(args ?? params ?? {}) }
  } catch (reason) {
    if (isReply(reason)) return reason
    throw reason
  }
}
