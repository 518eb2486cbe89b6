// Opens pages while the back-end's replies are faulty, and compares their words with those of a normal run.
import { writeFile } from 'node:fs/promises'
import { inParallel, tellFaults } from './run.mjs'

/** One lost reply among good ones: without an answer, then with one that only says "busy". */
const LOSSES = { offline: 'lost', refuse: 'busy' }

/** Requests that may fail silently, by "Page /path", and why. For others a page reports the failure or offers a retry. */
const SILENT = [
  [/getMarketingPosition/, 'advertising'],
  [/queryAppMainConfig/, 'the looks of the loan home, and two entries that advertise'],
  [/checkApplyIncreaseQuota/, 'a hint beneath a button'],
  [/loan\/queryCommonConfig|kovalo\/queryNotice/, 'a notice at the head of the page'],
  [/recharge\/records\/latest|DownloadStatement .*getMemberDetailInfo/, 'a number or an address, which can be typed'],
  [/pullNew\/insidePullNewList/, 'coupons on offer'],
  [/discountPackage\/zone\/stock/, 'how many are left; the order tells when there are none'],
  [/^LoanKovaloCard .*qbCard/, 'whether a higher limit can be asked for'],
  [/^LoanCreditResult /, 'it reads again by itself: how the application stands, then the terms that are missing'],
  [/^Lockora(Home|TransResult) .*Auto\w*Config|isPopUpForTradeResultPage/, 'an offer of automatic deposits'],
  [/^MutualFundHome .*rank\/top|^FundLeaderboard .*getIsJoinRanking/, 'an invitation to the leaderboard'],
  [/^FinanceReport .*(Ranking|Recommendation)|^SavingHome .*RankingList/, 'a glimpse of other pages'],
  [/^SpendSaveHome .*getAllRateConfig/, 'a rate, whose tag leads to the page of all rates'],
  [/^SpendSaveHome .*queryStat|^TilloraPlusDeposit .*TrialCal/, 'figures that read "--" until they are known'],
  [/^LockoraHome .*queryAccountInfo|^SpendSaveDetail .*transactionHistory/, 'figures that read "--", a status'],
  [/^CreditIncreasePremiumLanding /, 'the limit of today; the button works without it'],
  [/^FinanceEarnings .*getMonthReport$|lotteryConfigInfo/, 'a link to a report, and rewards that few members have'],
  [/^ApplicationResult /, 'advice, for which the layer has texts of its own'],
  [/recommendProducts|trendingTarget|availableLottery/, 'suggestions beneath what was asked for'],
  [/^VozuRir.*getQrCodeConfig/, 'a slogan'],
  [/benefitClaimCarousel|prize\/bulletin|queryRandomKovaOfficial/, 'what other members won or say'],
  [/^KovaloPremium .*(querySignedProtocol|queryPremiumUserTag)/, 'which of two credit offers is named'],
  [/loan\/versionControl/, 'either landing serves, and the question is asked again at each return and retry'],
  [/^BusinessLoanDebug /, 'for testers; its number is new each time'],
]

/** A line that does so. "Try again tomorrow" does not: only a real reply can say that. */
const TELLS =
  /\bretry\b|\brefresh\b|failed to load|\breload\b|try again(?! (after|in|tomorrow))|check again later|we are checking|network|\bbusy\b|not available right now|do not know the result/i

/** Texts that need a reply: a page must never show them when the reply was lost. */
const CLAIMS = /^₦ ?0(\.00)?$|^no (data|task|record|recent)|expired/i

/** Runs inside the page: the path of each request to the back-end. */
const pathsAsked = () => [...new Set(window.traffic.requests.map(({ path }) => path))]

/** The lines on screen, without clocks and countdowns: those differ in every run. */
const linesOf = words =>
  [...new Set(words.split('\n').map(line => line.trim()))].filter(line => line && !/\d:\d\d|^\d\d?s?$/.test(line))

async function look(phone, { name, example, mayLoad }, settings) {
  await phone.open(name, { example, ...settings })
  const { words, isLoading } = await phone.settle({ mayLoad })
  return { lines: linesOf(words), isStuck: isLoading && !mayLoad, errors: [...phone.errors] }
}

const without = (lines, others) => lines.filter(line => !others.includes(line))

/** The lines that only one of two runs shows. */
async function differenceOf(phone, page, settings, normal) {
  const { lines, isStuck, errors } = await look(phone, page, settings)
  return { appeared: without(lines, normal), went: without(normal, lines), isStuck, errors }
}

function wordsOf({ appeared, went }, most = 12) {
  const write = (sign, lines) => {
    const more = lines.length > most ? ` / … ${lines.length} in all` : ''
    return lines.length && `${sign} ${lines.slice(0, most).join(' / ')}${more}`
  }
  return [write('+', appeared), write('-', went)].filter(Boolean)
}

/** Opens each page normally, then in each way that `waysOf` returns for the paths that it has requested. */
async function compare({ phones, pages, workers }, waysOf, judge) {
  const eachOf = (items, job) =>
    inParallel(items, workers, async () => {
      const phone = await phones.newPhone()
      return item => job(phone, item)
    })
  const visits = []
  await eachOf(pages, async (phone, page) => {
    const { lines } = await look(phone, page)
    const paths = await phone.page.evaluate(pathsAsked)
    visits.push(...waysOf(paths, page.name).map(settings => ({ page, lines, settings })))
  })
  let done = 0
  await eachOf(visits, async (phone, { page, lines, settings }) => {
    const differ = async (normal = lines) => differenceOf(phone, page, settings, normal)
    await judge(page.name, settings, differ, async () => differ((await look(phone, page)).lines))
    if (++done % 100 === 0) console.log(`${done} of ${visits.length}`)
  })
  return visits.length
}

function faultsOf({ appeared, went, isStuck, errors }) {
  const claim = appeared.find(line => CLAIMS.test(line))
  const isSilent = appeared.length + went.length > 0 && !appeared.some(line => TELLS.test(line))
  return [
    ...errors,
    isStuck && 'The page goes on loading.',
    claim && `Nobody said "${claim}".`,
    isSilent && 'The page does not tell of it.',
  ].filter(Boolean)
}

/** Loses one reply at a time. Fails if the page then differs, but neither reports the failure nor offers a retry. */
export async function loseReplies(run, folder) {
  const isSilent = request => SILENT.some(([pattern]) => pattern.test(request))
  const waysOf = (paths, name) =>
    paths
      .filter(path => !isSilent(`${name} ${path}`))
      .flatMap(only => Object.keys(LOSSES).map(backend => ({ backend, only })))
  const all = []
  let failed = 0
  const count = await compare(run, waysOf, async (name, { backend, only }, differ, differAnew) => {
    let difference = await differ()
    // The machine may have been too busy, also for the normal run.
    if (faultsOf(difference).length) difference = await differAnew()
    const faults = faultsOf(difference)
    const title = `${name}, ${only} ${LOSSES[backend]}`
    const words = wordsOf(difference)
    if (faults.length) failed++
    tellFaults(title, faults.length ? [...faults, ...words] : [])
    if (words.length) all.push([title, ...wordsOf(difference, Infinity)].join('\n  '))
  })
  await writeFile(`${folder}/words.txt`, `${all.sort().join('\n')}\n`)
  console.log(`Lost replies: ${count - failed} passed, ${failed} failed\n${folder}/words.txt has what changed in each`)
  return !failed
}

/** Prints the words by which pages differ in a mode of the back-end. */
export async function tellDifferences(run, modes) {
  const waysOf = () => modes.map(backend => ({ backend }))
  await compare(run, waysOf, async (name, { backend }, differ) => {
    const difference = await differ()
    const words = [...difference.errors, ...wordsOf(difference)]
    if (words.length) console.log([`${name} ${backend}`, ...words].join('\n  '))
  })
  return true
}
