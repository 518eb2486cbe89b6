// Fails on imports that ARCHITECTURE.md forbids: up its table, from another feature, or from a neighbouring folder. The
// linter cannot check this: it reads an import's text, not the file that it resolves to. For everything, or for the named
// folders and files.
import { existsSync, globSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

/** The folders of ARCHITECTURE.md, the lowest first: each line imports only from itself and from earlier ones. */
const HOUSE = [
  ['design-kit'],
  ['app/utils', 'app/platform', 'app/constants', 'app/assets', 'app/themes'],
  ['app/bridge'],
  ['app/request'],
  ['app/components'],
  ['app/pages'],
  ['app/main'],
  // The stand-ins, which no code of the app imports.
  ['simulator'],
]

const PAGES = 'app/pages/'

/** The files that a folder offers to every feature. */
const OFFERED = /^(index|model|constants|service|\w+Service)$/

/** All imports that are allowed between features. */
const TAKES_FROM = {
  bills: ['rewards'],
  businessLoan: ['loan', 'security'],
  cards: ['loan'],
  loan: ['security'],
  lockora: ['security'],
  premium: ['loan'],
  savingsAdvance: ['targetSaving', 'tillora'],
}

/** Features that may import from another one as if they were a folder of it. */
const STANDS_ON = { businessLoan: 'loan' }

/** Features whose folders are on floors, the lowest first. */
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

/** Features whose folders may use each other's components. */
const SHARES_COMPONENTS = ['businessLoan']

const levelOf = path => HOUSE.findIndex(floor => floor.some(folder => `${path}/`.startsWith(`${folder}/`)))

const floorOf = ([feature, folder]) => FLOORS[feature]?.findIndex(floor => floor.includes(folder))

function floorFault(from, to) {
  if (from[1] === to[1] || !(floorOf(to) >= floorOf(from))) return
  return `${from[1]} may only import from lower floors (see ${PAGES}${from[0]}/README.md): move the code that it needs down`
}

/** Why one file may not import another, both as the steps of their paths below `app/pages`. */
function faultOf(from, to) {
  const [feature, other] = [from[0], to[0]]
  if (feature === 'developer' || to.length === 1) return
  const components = to.lastIndexOf('components')

  if (feature !== other && !TAKES_FROM[feature]?.includes(other)) {
    return `${feature} may not import from ${other}: move what both need to a lower folder, such as app/components`
  }
  if (feature !== other && STANDS_ON[feature] !== other) {
    if (components < 0 && OFFERED.test(to.at(-1))) return
    return `of ${other}, only index, service, model and constants may be imported: export it there, or move it to a lower folder`
  }
  const upward = feature === other && floorFault(from, to)
  if (upward || (feature === other && SHARES_COMPONENTS.includes(feature))) return upward
  const owner = to.slice(0, Math.max(components, 0))
  if (owner.length > 1 && owner.some((step, index) => step !== from[index])) {
    return `only ${owner.join('/')} may import its components: export this one from its index, or move it to ${other}/components`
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
    return report(`${file} is on no floor: move it into a folder that is, or add its folder to tools/imports.mjs`)
  }
  for (const [, name] of readFileSync(file, 'utf8').matchAll(
    /\b(?:from |import ?\(?)'((?:\.|app\/|design-kit)[^']*)'/g,
  )) {
    const path = name.startsWith('.') ? posix.join(posix.dirname(file), name) : name
    if (levelOf(path) > levelOf(file.replace(/\.tsx?$/, ''))) {
      report(`${file} imports '${name}': a folder may only import from those below it in the table of ARCHITECTURE.md`)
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
