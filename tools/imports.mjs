// Fails on an import that runs up the house, on what a feature may not take from another, and on what a folder may not take
// from its neighbours. The linter cannot tell: it reads an import's text, not where it leads. For everything, or for the
// folders and files that are named.
import { existsSync, globSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

/** The floors of the house, the lowest first: each imports only from its own and from those below. */
const HOUSE = [
  ['design-kit'],
  ['app/utils', 'app/platform', 'app/constants', 'app/assets', 'app/themes'],
  ['app/bridge'],
  ['app/request'],
  ['app/components'],
  ['app/pages'],
  ['app/main'],
  // The stand-ins, of which the layer knows nothing.
  ['simulator'],
]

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
    // Offered, used by no screen.
    ['spare'],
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

const levelOf = path => HOUSE.findIndex(floor => floor.some(folder => `${path}/`.startsWith(`${folder}/`)))

const floorOf = ([feature, folder]) => FLOORS[feature]?.findIndex(floor => floor.includes(folder))

function floorFault(from, to) {
  if (from[1] === to[1] || !(floorOf(to) >= floorOf(from))) return
  return `${from[1]} takes only from the floors below it, as ${PAGES}${from[0]}/README.md lists them: move down what it needs`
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
  const upward = feature === other && floorFault(from, to)
  if (upward || (feature === other && SHARES_COMPONENTS.includes(feature))) return upward
  const owner = to.slice(0, Math.max(components, 0))
  if (owner.length > 1 && owner.some((step, index) => step !== from[index])) {
    return `the components of ${owner.join('/')} are its own: export it from its index, or move it to ${other}/components`
  }
}

const stepsOf = path => path.slice(PAGES.length).split('/')

function report(text) {
  console.error(text)
  process.exitCode = 1
}

function check(file) {
  const isPage = file.startsWith(PAGES)
  if (isPage && floorOf(stepsOf(file)) < 0) {
    return report(`${file} lies on no floor: move it into a folder that does, or name its folder in tools/imports.mjs`)
  }
  for (const [, name] of readFileSync(file, 'utf8').matchAll(
    /\b(?:from |import ?\(?)'((?:\.|app\/|design-kit)[^']*)'/g,
  )) {
    const path = name.startsWith('.') ? posix.join(posix.dirname(file), name) : name
    if (levelOf(path) > levelOf(file.replace(/\.tsx?$/, ''))) {
      report(`${file} imports '${name}': imports run one way, down the table in ARCHITECTURE.md`)
    }
    if (!isPage || !path.startsWith(PAGES)) continue
    const isFolder = existsSync(`${path}/`) && !['ts', 'tsx'].some(ending => existsSync(`${path}.${ending}`))
    const fault = faultOf(stepsOf(file), stepsOf(isFolder ? posix.join(path, 'index') : path))
    if (fault) report(`${file} imports '${name}': ${fault}`)
  }
}

const named = process.argv.slice(2)
globSync('{app,design-kit}/**/*.{ts,tsx}')
  .map(file => file.replaceAll('\\', '/'))
  .filter(file => !/node_modules|(\.test|\/testing(\.\w+)?)\.tsx?$/.test(file))
  .filter(file => !named.length || named.some(path => `${file}/`.startsWith(posix.join(path, '/'))))
  .forEach(check)
