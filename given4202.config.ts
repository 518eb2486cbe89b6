/*
 * Extends the base Vite config with a plugin that rewrites the simulator's reply module as it
 * loads, so that reply data keeps only fields whose names occur in the texts of the `SPEC` folder.
 */
import { readdirSync, readFileSync } from 'node:fs'
import base from './vite.config'

const spec = process.env.SPEC as string
const text = readdirSync(spec).map(part => readFileSync(`${spec}/${part}`, 'utf8')).join('\n')
/**
 * One quoted piece may give several names: `a.b(c)` gives a, b and c.
 */
const quoted = [...text.matchAll(/`([^`\n]+)`/g)].flatMap(([, code]) => code?.match(/[A-Za-z_]\w*/g) ?? [])
const names = [...quoted, ...[...text.matchAll(/"([A-Za-z_]\w*)"/g)].map(([, name]) => name)]

/**
 * Keys that are not plain identifiers, such as `12`, are kept even when the texts lack them.
 */
const CUT = `const given = new Set(${JSON.stringify([...new Set(names)])})
const cut = (value: any): any => {
  if (Array.isArray(value)) return value.map(cut)
  if (typeof value !== 'object' || value === null) return value
  const fields = Object.entries(value).filter(([name]) => !/^[A-Za-z_][A-Za-z0-9_]*$/.test(name) || given.has(name))
  return Object.fromEntries(fields.map(([name, held]) => [name, cut(held)]))
}
const onlyGiven = (reply: any) => reply && { ...reply, data: cut(reply.data) }
`
function strict(code: string) {
  const changed = code.replace(/const reply = (await replyInMode\(.*\))/, 'const reply = onlyGiven($1)')
  // An unchanged text means the pattern found nothing; going on would serve uncut replies
  // unnoticed.
  if (changed === code) throw new Error('simulator/backend/reply.ts replies elsewhere now: mend this script')
  return `${changed}\n${CUT}`
}

export default (env: Parameters<typeof base>[0]) => {
  const config = base(env) as any
  // The added code has type annotations, so it must go in before Vite strips them, hence `pre`.
  const transform = (code: string, id: string) => (id.endsWith('backend/reply.ts') ? strict(code) : undefined)
  config.plugins.unshift({ name: 'given', enforce: 'pre', transform })
  return config
}
