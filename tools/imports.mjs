// Fails on what a feature may not take from another, or a folder from its neighbours. The linter cannot tell: it reads an
// import's text, not where it leads. For everything, or for the folders and files that are named.
import { existsSync, globSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

const PAGES = 'app/pages/'

/** The files that a folder offers to every feature. */
const OFFERED = /^(index|model|constants|service|\w+Service)$/

/** All that features take from one another. */
const TAKES_FROM = {
  bills: ['rewards'],
  businessLoan: ['loan', 'security'],
  cards: ['loan'],
  loan: ['security'],
  lockora: ['security'],
  premium: ['loan'],
  savingsAdvance: ['targetSaving', 'tillora'],
}

/** Features that take from another one what its own folders may. */
const STANDS_ON = { businessLoan: 'loan' }

/** Features whose folders lie on floors, the lowest first. */
const FLOORS = {
  loan: [
    ['shared'],
    ['bank'],
    ['api'],
    ['components'],
    ['credit', 'identity', 'waiver'],
    ['gate', 'actions'],
    ['creditNodes', 'cards', 'borrow', 'repayment'],
    ['home', 'cardCredit'],
    ['tabHome', 'velto', 'increase'],
    ['creditVerify'],
  ],
  businessLoan: [
    ['api'],
    ['shared'],
    ['route'],
    ['form'],
    ['nodes', 'businessInfo'],
    ['landing'],
    ['result'],
    ['creditUse'],
    ['credit'],
    // Offered, used by no screen.
    ['spare'],
  ],
}

/** Features whose folders draw with each other's components. */
const SHARES_COMPONENTS = ['businessLoan']

function floorFault(floors, from, to) {
  const floorOf = folder => floors.findIndex(floor => floor.includes(folder))
  const unknown = [from, to].find(folder => floorOf(folder) < 0)
  if (unknown) return `${unknown} lies on no floor: name it in tools/imports.mjs, or move it into a folder`
  if (from !== to && floorOf(to) >= floorOf(from)) {
    return `${from} takes only from the floors below it: move down what it needs`
  }
}

/** Why one file may not import another, both as the steps of their paths below `app/pages`. */
function faultOf(from, to) {
  const [feature, other] = [from[0], to[0]]
  if (feature === 'developer' || to.length === 1) return
  const components = to.lastIndexOf('components')

  if (feature !== other && !TAKES_FROM[feature]?.includes(other)) {
    return `${feature} takes nothing from ${other}: move down what both need`
  }
  if (feature !== other && STANDS_ON[feature] !== other) {
    if (components < 0 && OFFERED.test(to.at(-1))) return
    return `${other} offers only its index, service, model and constants: export it there, or move down what both need`
  }
  const upward = feature === other && FLOORS[feature] && floorFault(FLOORS[feature], from[1], to[1])
  if (upward || (feature === other && SHARES_COMPONENTS.includes(feature))) return upward
  const owner = to.slice(0, Math.max(components, 0))
  if (owner.length > 1 && owner.some((step, index) => step !== from[index])) {
    return `the components of ${owner.join('/')} are its own: export it from its index, or move it to ${other}/components`
  }
}

function check(file) {
  const stepsOf = path => path.slice(PAGES.length).split('/')
  for (const [, name] of readFileSync(file, 'utf8').matchAll(/\b(?:from |import ?\(?)'((?:\.|app\/)[^']*)'/g)) {
    const path = name.startsWith('.') ? posix.join(posix.dirname(file), name) : name
    if (!path.startsWith(PAGES)) continue
    const isFolder = existsSync(`${path}/`) && !['ts', 'tsx'].some(ending => existsSync(`${path}.${ending}`))
    const fault = faultOf(stepsOf(file), stepsOf(isFolder ? posix.join(path, 'index') : path))
    if (!fault) continue
    console.error(`${file} imports '${name}': ${fault}`)
    process.exitCode = 1
  }
}

const named = process.argv.slice(2)
globSync(`${PAGES}**/*.{ts,tsx}`)
  .map(file => file.replaceAll('\\', '/'))
  .filter(file => !/(\.test|\/testing)\.tsx?$/.test(file))
  .filter(file => !named.length || named.some(path => `${file}/`.startsWith(posix.join(path, '/'))))
  .forEach(check)
