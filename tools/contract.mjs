// Prints what the layer needs from others, read from its code: the endpoints, and the values that their owner still has
// to confirm. For everything, or for a named part: `endpoints`, or an owner such as `legal`.
import { globSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'
import { parseSync, traverse } from '@babel/core'

const files = globSync('app/**/*.{ts,tsx}', {
  exclude: ['**/*.test.*', '**/testing*', 'app/pages/developer/**'],
}).sort()
const texts = new Map(files.map(file => [file, readFileSync(file, 'utf8')]))

// The tags

const TAG = /^\s*(?:\/\/|\/?\*+|\{\/\*) UNCONFIRMED\((.+?)\): (.*)/
const CONTINUED = /^\s*(?:\/\/|\*(?!\/))\s?/
const COMMENT = /^\s*(?:\/\/|\/?\*)/

/** A declaration ends where its brackets are closed. */
function declarationAt(lines, first) {
  let depth = 0
  const size = lines.slice(first).findIndex(line => {
    depth += (line.match(/[([{]/g)?.length ?? 0) - (line.match(/[)\]}]/g)?.length ?? 0)
    return depth <= 0 && !/[=>|&]$/.test(line)
  })
  return lines.slice(first, first + size + 1)
}

/** A tag applies to the declaration below it or, if an empty line follows, to the rest of the file. */
function tagsOf(file) {
  const lines = texts.get(file).split('\n')
  return lines.flatMap((line, index) => {
    const [, owner, start] = line.match(TAG) ?? []
    if (!owner) return []
    const words = [start]
    let next = index + 1
    for (; CONTINUED.test(lines[next]) && !TAG.test(lines[next]); next++) words.push(lines[next].replace(CONTINUED, ''))
    while (COMMENT.test(lines[next])) next++
    const declaration = lines[next] ? declarationAt(lines, next) : []
    const text = words.join(' ').replace(/ ?\*\/\}?$/, '')
    return [{ owner, text, file, line: index + 1, declaration, last: next + (declaration.length || Infinity) }]
  })
}

// The endpoints

const IS_ENDPOINT = /^\/?(?:api|obs)\/\w/
const keyOf = node => node.key?.name ?? node.key?.value

/** The HTTP method of a request helper that the file declares or imports. */
function methodOf(helper, file) {
  const text = texts.get(file)
  const [, from] = text.match(new RegExp(`import [^'"]*\\b${helper}\\b[^'"]*'([^']+)'`)) ?? []
  if (from) {
    const path = from.startsWith('.') ? posix.join(posix.dirname(file), from) : from
    return methodOf(helper, texts.has(`${path}.ts`) ? `${path}.ts` : `${path}/index.ts`)
  }
  const [declaration = ''] = text.match(new RegExp(`\\b(?:const|function) ${helper}\\b.*(?:\\n[ )}\\]].*)*`)) ?? []
  // A helper may also wrap another one: `keepAsker(post)`.
  return declaration.match(/method: '(\w+)'/)?.[1] ?? (/\bpost\b/.test(declaration) ? 'post' : 'get')
}

/** The HTTP method of the request that uses a path. `use` is the node around the path. */
function methodAt(use, file) {
  if (use.isConditionalExpression()) return methodAt(use.parentPath, file)
  if (use.isCallExpression()) {
    const [first] = use.node.arguments
    return /^(get|post)$/.test(first.value) ? first.value : methodOf(use.node.callee.name, file)
  }
  if (use.isObjectProperty() && /^(url|request_api|endpoint)$/.test(keyOf(use.node))) {
    const method = use.parent.properties.find(each => keyOf(each) === 'method')?.value
    // It may be `'post' as const`.
    return (method?.expression ?? method)?.value ?? 'get'
  }
  if (use.isVariableDeclarator()) {
    const [first] = use.scope.getBinding(use.node.id.name).referencePaths
    return first && methodAt(first.parentPath, file)
  }
}

function endpointsOf(file) {
  const text = texts.get(file)
  if (!/['`]\/?(?:api|obs)\/\w/.test(text)) return []
  const found = []
  const look = literal => {
    const { value, loc } = literal.node
    const address = value.cooked ?? value
    if (!IS_ENDPOINT.test(address)) return
    const holder = literal.isTemplateElement() ? literal.parentPath.parentPath : literal.parentPath
    if (holder.isArrayExpression() || address.endsWith('/')) return
    const method = methodAt(holder, file) ?? ''
    found.push({
      method: method.toUpperCase(),
      path: `/${address.replace(/^\//, '').replace(/\?.*/, '')}`,
      names: literal.getAncestry().map(({ node }) => node.id?.name ?? keyOf(node)),
      file,
      line: loc.start.line,
    })
  }
  const plugins = file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript']
  const ast = parseSync(text, { babelrc: false, configFile: false, filename: file, parserOpts: { plugins } })
  traverse(ast, { StringLiteral: look, TemplateElement: look })
  return found
}

/** A tag on paths may name the declarations that it applies to, or after "but" those that it does not. */
function isOurs({ file, line, names }) {
  return tags.some(tag => {
    if (tag.file !== file || tag.owner !== 'back-end' || !/\bpaths?\b/.test(tag.text)) return false
    if (line <= tag.line || line > tag.last) return false
    const [meant, others = ''] = tag.text.split(' but ')
    const isNamedIn = text => names.some(name => text.includes(`\`${name}\``))
    return !isNamedIn(others) && (isNamedIn(meant) || !meant.includes('`'))
  })
}

const tags = files.flatMap(tagsOf)

function printEndpoints() {
  const rows = new Map()
  for (const endpoint of files.flatMap(endpointsOf)) {
    const { method, path, file, line } = endpoint
    const row = `${isOurs(endpoint) ? '?' : ' '} ${method.padEnd(4)} ${path}`
    rows.set(row, [...(rows.get(row) ?? []), `${file}:${line}`])
  }
  const ours = [...rows.keys()].filter(row => row.startsWith('?')).length
  console.log(`\nENDPOINTS: ${rows.size}. Of ${ours}, marked "?", the path is our own.\n`)
  for (const row of [...rows.keys()].sort((a, b) => a.slice(7).localeCompare(b.slice(7)))) {
    console.log(`${row}  ${rows.get(row).join(', ')}`)
  }
}

/** Prints no more lines of a declaration than this. */
const LINES = 16

function printTags(owner) {
  const theirs = tags.filter(tag => tag.owner === owner)
  console.log(`\nTO CONFIRM, ${owner}: ${theirs.length}`)
  for (const { text, file, line, declaration } of theirs) {
    console.log(`\n${file}:${line}  ${text}`)
    for (const each of declaration.slice(0, LINES)) console.log(`    ${each}`)
    if (declaration.length > LINES) console.log('    …')
  }
}

const owners = [...new Set(tags.map(({ owner }) => owner))].sort()
const parts = ['endpoints', ...owners]
const wanted = process.argv.slice(2)
const unknown = wanted.find(name => !parts.includes(name))
if (unknown) {
  console.error(`There is no "${unknown}", only: ${parts.join(', ')}`)
  process.exit(2)
}
for (const part of wanted.length ? wanted : parts) part === 'endpoints' ? printEndpoints() : printTags(part)
