/*
 * Keeps a book of public savings targets and answers the calls that list, search, join and follow
 * them. The book starts from SEEDS and grows through publish. It does not record whether the
 * member has joined: that is worked out by looking for one of the member's own targets with the
 * same `publicTsId`. Lists and the base record go through summaryOf, which joins the goal of a
 * target with figures computed for the moment of the call. The other members are invented from
 * counts and contact names.
 */
import { staticFile } from 'app/constants'
import type { JoinBody } from 'app/pages/targetSaving/types'
import { getAmountWithCurrency } from 'app/utils'
import dayjs from 'dayjs'
import { contacts } from '../../host/ready'
import { fail, get, ok, post, remember } from '../reply'
import { pageOf } from './ledger'
import {
  addTarget,
  allTargets,
  CATEGORIES,
  pictureOf,
  savedIn,
  statusOf,
  TARGET_RATE,
  type Target,
  targetOf,
} from './targets'

const savers = contacts.filter(({ name }) => name !== 'My Number')

type Goal = Pick<
  Target,
  'targetName' | 'targetCategory' | 'targetPic' | 'targetAmount' | 'incomeBeginDate' | 'incomeEndDate'
>

interface PublicTarget extends Goal {
  publicTsId: string
  targetDesc: string
  /** The number of members besides the signed-in one. */
  others: number
  isOurs?: boolean
}

/**
 * The amount is in whole naira, and seeded turns it into hundredths. The last two numbers are
 * days; a seed without them gets a start derived from its position and a length of 240 days.
 */
type Seed = [name: string, category: string, naira: number, others: number, startedAgo?: number, days?: number]

/** Their ids start with PT2001. The member has joined the first and created the second; the fourth will end soon. */
const SEEDS: Seed[] = [
  ['Detty December Fund', 'Festival', 500_000, 12_344, 90, 200],
  ['Market Women Ajo', 'Business', 240_000, 37, 60, 180],
  ['Own a Home Challenge', 'Rent', 1_000_000, 8412],
  ['30 Days, 30K', 'Emergency', 30_000, 23_908, 27, 30],
  ['Japa Travel Fund', 'Travel', 2_500_000, 5120],
  ['Back to School', 'Education', 150_000, 3377],
  ['Phone Upgrade Club', 'Gadget', 400_000, 2914],
  ['First Tokunbo', 'Car', 3_000_000, 1206],
  ['Wedding Season', 'Wedding', 600_000, 988],
  ...['Lagos', 'Abuja', 'Kano', 'Ibadan', 'Enugu'].flatMap((city, n): Seed[] => [
    [`${city} Traders’ Circle`, 'Business', 120_000 + 40_000 * n, 640 - 90 * n],
    [`${city} Rent Savers`, 'Rent', 700_000 - 80_000 * n, 410 - 70 * n],
    [`${city} Sallah & Christmas`, 'Festival', 90_000, 220 - 30 * n],
  ]),
]

function seeded(
  [targetName, targetCategory, naira, others, startedAgo, days = 240]: Seed,
  index: number,
): PublicTarget {
  // Without `startedAgo`, the start lies 20 to 159 days back, depending on the position: index 4
  // gives 20 + 148 % 140 = 28 days. With 240 days in all, such a target begins with at least 81
  // days left.
  const start = dayjs()
    .startOf('day')
    .subtract(startedAgo ?? 20 + ((index * 37) % 140), 'day')
  // The position in SEEDS decides the id and, for index 1, the ownership. Reordering the seeds
  // moves both, and also changes what trendingTarget picks.
  return {
    publicTsId: `PT${2001 + index}`,
    targetName,
    targetCategory,
    targetPic: pictureOf(targetCategory),
    targetAmount: naira * 100,
    targetDesc:
      'Small steps, taken together. Choose a schedule that suits you, and let us cheer each other on to the goal.',
    incomeBeginDate: start.valueOf(),
    incomeEndDate: start.add(days, 'day').valueOf(),
    others,
    isOurs: index === 1,
  }
}

const book = remember(() => ({ all: SEEDS.map(seeded) }))

export const publicTargetOf = (id: string | undefined) => book.all.find(({ publicTsId }) => publicTsId === id)

/** Makes a new target of the member public, with a separate id. */
export function publish(target: Target, targetDesc = '') {
  // Changes the caller's object. membershipOf matches on this field, so it is what makes the
  // member count as joined to the new public entry.
  target.publicTsId = target.tsId
  book.all.push({ ...goalOf(target), publicTsId: target.tsId, targetDesc, others: 0, isOurs: true })
}

/**
 * Copies just the goal fields. A whole target can be passed in without its savings or ids leaking
 * into the object that the result is spread into.
 */
function goalOf({ targetName, targetCategory, targetPic, targetAmount, incomeBeginDate, incomeEndDate }: Goal): Goal {
  return { targetName, targetCategory, targetPic, targetAmount, incomeBeginDate, incomeEndDate }
}

const membershipOf = ({ publicTsId }: PublicTarget) => allTargets().find(target => target.publicTsId === publicTsId)

const avatarOf = (n: number) => staticFile(`avatars/member-${n + 1}.png`)

/** The average progress of its members. */
const shareOf = ({ incomeBeginDate: start, incomeEndDate: end }: Goal) =>
  Math.round(Math.min(1, (dayjs().startOf('day').valueOf() - start) / (end - start)) * 9400) / 10_000

/**
 * Counts whole days, rounded down. The seed that has 3 of its 30 days left is therefore closed,
 * both in the flags of publicFacts and for joinPublicTarget.
 */
const isOpen = ({ incomeEndDate }: Goal) => dayjs(incomeEndDate).diff(dayjs(), 'day') >= 6

/** The fields of a public target that are in lists, in the base record and in a member's detail. */
export function publicFacts(target: PublicTarget) {
  const { publicTsId, targetDesc, others, targetAmount } = target
  const own = membershipOf(target)
  // A target published today starts after midnight, which makes its share slightly negative, hence
  // the floor of 0. At 90 of 200 days the share is 0.45 × 0.94 = 0.423.
  const schedulingRate = Math.max(0, shareOf(target))
  // The total assumes that the other members have saved the average share and adds the member's
  // real savings. For 37 others with a goal of 24_000_000 and a share of 0.3133, their part is
  // 278_210_400.
  return {
    publicTsId,
    targetDesc,
    targetType: 2,
    tsId: own?.tsId ?? '',
    isJoined: !!own,
    isCreator: Number(!!own && !!target.isOurs),
    isShowJoin: Number(isOpen(target)),
    isShowInvite: Number(isOpen(target)),
    joinCount: others + Number(!!own),
    iconList: [0, 1, 2].slice(0, others).map(avatarOf),
    schedulingRate,
    saveTotalAmount: Math.round(others * targetAmount * schedulingRate) + (own ? savedIn(own) : 0),
    perMemberAmount: targetAmount,
  }
}

const summaryOf = (target: PublicTarget) => ({ ...goalOf(target), ...publicFacts(target) })

function leaderboardOf(own: Target) {
  const target = publicTargetOf(own.publicTsId)
  const row = (nickName: string, saved: number, status: number, icon?: string) => ({
    nickName,
    icon,
    status,
    actualSaveTotalAmount: saved,
    schedulingRate: saved / own.targetAmount,
    expectedTotalIncome: Math.round(saved * 0.05),
    actualTotalIncome: Math.round(saved * 0.04),
  })
  const others = savers.slice(0, target?.others).map(({ name }, n) => {
    // The first contact has 110% of the goal and each next one 14 points less, rounded to 10_000.
    // For a goal of 24_000_000 that gives 26_400_000, then 23_040_000.
    const saved = Math.round(((1.1 - n * 0.14) * own.targetAmount) / 10_000) * 10_000
    return row(name, saved, [4, 1, 1, 1, 1, 5, 1, 3][n] ?? 1, avatarOf(n))
  })
  return [...others, row('You', savedIn(own), statusOf(own))].sort(
    (a, b) => b.actualSaveTotalAmount - a.actualSaveTotalAmount,
  )
}

/**
 * Two entries per other member, up to 45, and none if there are no others. They run from newest to
 * oldest, 3 hours and 9 minutes apart. Name and avatar use the same index, so a contact keeps one
 * picture here and on the leader board.
 */
const logOf = ({ others }: PublicTarget) =>
  Array.from({ length: Math.min(45, others * 2) }, (_, n) => ({
    id: `PL${n}`,
    icon: avatarOf(n % savers.length),
    showContent: `${savers[n % savers.length]?.name} ${n % 5 === 3 ? 'joined the target' : `saved ${getAmountWithCurrency(250_000 * (1 + (n % 7)))}`}`,
    createTime: Date.now() - (n + 1) * 11_340_000,
  }))

export const handlers = [
  get('/api/finance-saving-product/v1/targetSaving/trendingTarget', () =>
    ok({ trendingTarget: [2, 0, 4, 3, 5].map(n => summaryOf(book.all[n] as PublicTarget)) }),
  ),
  get('/api/finance-saving-product/v1/targetSaving/categorySearchList', () =>
    ok([{ targetCategory: 'HOT', name: 'Hot Picks' }, ...CATEGORIES.map(name => ({ targetCategory: name, name }))]),
  ),
  post<{ targetCategory: string; startIndex: number }>(
    '/api/finance-saving-product/v1/targetSaving/publicTargetsByCategory',
    ({ body: { targetCategory: code, startIndex } }) => {
      // An empty code matches the whole book. HOT is not a stored category but a test on size:
      // 3377 others pass, 2914 do not.
      const found = book.all.filter(
        each => !code || each.targetCategory === code || (code === 'HOT' && each.others > 3000),
      )
      return ok(pageOf(found, startIndex, 10).list.map(summaryOf))
    },
  ),
  post<{ targetName: string }>('/api/finance-saving-product/v1/targetSaving/publicTargetsByName', ({ body }) => {
    // Empty text is part of any name, so a blank search returns the whole book.
    const words = body.targetName?.trim().toLowerCase() ?? ''
    return ok(book.all.filter(({ targetName }) => targetName.toLowerCase().includes(words)).map(summaryOf))
  }),
  get('/api/finance-saving-product/v1/targetSaving/publicTargetBaseInfo', ({ query }) => {
    const target = publicTargetOf(query.publicTsId)
    if (!target) return fail('TS_0404', 'This target does not exist')
    return ok({ ...summaryOf(target), status: 1, productRate: `${TARGET_RATE * 100}%` })
  }),
  post<JoinBody>('/api/finance-saving-product/v1/targetSaving/joinPublicTarget', ({ body }) => {
    // Here `tsId` carries the public id, whereas leaderBoard expects the id of the member's own
    // target.
    const target = publicTargetOf(body.tsId)
    if (!target || !isOpen(target)) return fail('TS_0410', 'This target cannot be joined')
    if (membershipOf(target)) return fail('TS_0409', 'You have joined this target already')
    // Spread last in the next line, so the member's saving starts now while the end date stays
    // that of the public target. Goal fields likewise override what the body sent.
    const start = { publicTsId: target.publicTsId, incomeBeginDate: Date.now() }
    return ok({ tsId: addTarget({ ...body, ...goalOf(target), ...start }).tsId })
  }),
  get('/api/finance-saving-product/v1/targetSaving/leaderBoard', ({ query }) => {
    const own = targetOf(query.tsId)
    return ok(own ? leaderboardOf(own) : [])
  }),
  post<{ tsId: string; pageNum: number; pageSize: number }>(
    '/api/finance-saving-product/v1/targetSaving/publicTargetLogList',
    ({ body }) => {
      const target = publicTargetOf(body.tsId)
      return ok(pageOf(target ? logOf(target) : [], body.pageNum, body.pageSize))
    },
  ),
]
