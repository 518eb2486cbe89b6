/*
 * Checks the functions that turn server replies and route parameters into page data, without
 * rendering anything. Most cases are table rows of an input and the part of the result that
 * matters: `toMatchObject` ignores further object keys, but an array must have the listed length.
 * The rows concentrate on odd input, such as numbers sent as texts, blank strings, unknown
 * statuses and dates at the edge of a day.
 */
import { describe, expect, test } from 'vitest'
import { generateCacheKey } from '../spare/creditUse'
import { resolveOrderEntryBannerColors, splitRequirement } from './boost/model'
import { resolveCreditLimitExpiryCtaState } from './expiry'
import { mapGuarantorAgreementHomeToPageDTO, mapLatestGuarantorInfoToApplicationPageDTO } from './guarantor/model'
import { type CreditUsageReply, mapCreditUsageApiToPageDTO } from './model'
import { processRouteParams } from './purpose/routeParams'

describe('the credit usage', () => {
  // The row has no `label` and a padded `title`; it gets its accent only if the title is trimmed
  // before the comparison.
  const core = { amount: '₦ 40,000', bottomText: 'Used ₦950.50', list: [{ title: ' Latest Loan Due Day ' }] }

  // In the first row the total is the available 40,000 plus the used 950.5. With status 1 the same
  // texts give 0 used, and `borrowDisabled` does not disable the button. The ticker drops the
  // blank and the number but keeps the space in ' Hi', and the card with nothing but a button text
  // disappears. In the overdue row the empty `cardInfoList` lets `cardInfo` supply the title, and
  // the blank `buttonJumpUrl` gives way to `jumpUrl`.
  test.each<[CreditUsageReply, object]>([
    [
      { creditUsageStatus: 2, core },
      { totalLimitAmount: 40_950.5, usedLimitAmount: 950.5, limitDetailRows: [{ valueTone: 'accent' }] },
    ],
    [
      { creditUsageStatus: 1, core, borrowDisabled: true },
      { totalLimitAmount: 40_000, usedLimitAmount: 0, primaryCtaDisabled: false },
    ],
    [{ creditUsageStatus: 2, borrowDisabled: 'yes' }, { primaryCtaDisabled: true }],
    [
      { creditUsageStatus: 4, reassessmentJumpUrl: '/a' },
      { primaryCtaDisabled: true, creditLimitExpiryInfo: undefined },
    ],
    [
      {
        creditUsageStatus: 1,
        creditLimitExpiryInfo: { nearExpireDays: '3', tips: 'Soon', inLockPeriod: 'maybe', isLockPeriod: 1 },
      },
      { creditLimitExpiryInfo: { imminentDays: 3, noticeText: 'Soon', lockPeriod: true } },
    ],
    [
      {
        creditUsageStatus: 1,
        common: { marqueeList: [' ', 7, ' Hi'], cardInfoList: [{ subtitle: 'More' }, { buttonText: 'Go' }] },
      },
      { tickerTexts: [' Hi'], cardInfoListModules: [{ subtitle: 'More' }] },
    ],
    [
      {
        creditUsageStatus: 3,
        common: {
          cardInfoList: [],
          cardInfo: { title: 'Beware' },
          guide: { guideList: [{ buttonJumpUrl: ' ', jumpUrl: '/b' }] },
        },
      },
      { scene: 'ACTIVE_OVERDUE', consequenceTitle: 'Beware', consequenceItems: [{ actionUrl: '/b' }] },
    ],
  ])('%j', (reply, page) => expect(mapCreditUsageApiToPageDTO(reply)).toMatchObject(page))

  // 0 and 5 lie just outside the known statuses, and '2' shows that the type counts as well as the
  // value.
  test.each([0, 5, '2', undefined])('the status %j gives no page', status => {
    expect(mapCreditUsageApiToPageDTO({ creditUsageStatus: status as number })).toBeUndefined()
  })
})

describe('a limit that runs out', () => {
  const noticeText = 'Soon'

  // The number after the info is the usage status. Phase 3 gives a notice only together with
  // `noticeText`; without it the state is 'legacy'. The same phase turns into 'lock_period' once
  // the secondary button is disabled.
  test.each([
    [{ creditValidityPhase: 1, noticeText, reassessmentVisible: true }, 2, { kind: 'legacy' }],
    [{ creditValidityPhase: 3, borrowDisabled: true }, 2, { kind: 'legacy' }],
    [
      { creditValidityPhase: 3, noticeText },
      2,
      { kind: 'near_or_expired', noticeTone: 'error', showPrimary: true, secondaryText: undefined },
    ],
    [{ creditValidityPhase: 5, noticeText, borrowDisabled: true }, 2, { noticeTone: 'warning', showPrimary: false }],
    [
      { creditValidityPhase: 2, reassessmentVisible: true },
      1,
      { kind: 'expired_without_borrowing', primaryOverrideText: 'Reassess Credit' },
    ],
    [
      { creditValidityPhase: 3, noticeText, secondaryButtonDisabled: true },
      2,
      { kind: 'lock_period', secondaryDisabled: true },
    ],
  ])('%j with status %i', (info, creditUsageStatus, state) => {
    expect(resolveCreditLimitExpiryCtaState({ info, creditUsageStatus })).toMatchObject(state)
  })

  // Months count from 0 here, so this is 10 March in local time. The `now` texts have a time but
  // no offset and are read as local time too, so the rows hold in any time zone.
  const noon = new Date(2025, 2, 10, 12).getTime()

  // A bare date lasts to the end of its day: 10 March still warns at 23:59 and is an error from
  // midnight. With 7 imminent days the warning starts at 00:00 on 3 March, a minute after the row
  // that expects nothing. A time stamp ends to the millisecond, and 30 February or an English date
  // gives no tone.
  test.each([
    ['2025-03-10', '2025-03-02T23:59', undefined],
    ['2025/3/10', '2025-03-03T00:00', 'warning'],
    ['2025-03-10', '2025-03-10T23:59', 'warning'],
    ['2025-03-10', '2025-03-11T00:00', 'error'],
    [String(noon), '2025-03-10T12:00', 'warning'],
    [noon, '2025-03-10T12:00:00.001', 'error'],
    ['2025-03-10T12:00:00', '2025-03-10T12:01', 'error'],
    ['2025-03-10 23:59:59', '2025-03-10T23:59', 'warning'],
    ['2025-03-10 23:59:59', '2025-03-11T00:00', 'error'],
    ['2025-02-30', '2025-03-11T00:00', undefined],
    ['March 10, 2025', '2025-03-11T00:00', undefined],
  ])('without a phase, %j at %s', (expireTime, now, tone) => {
    const state = resolveCreditLimitExpiryCtaState({
      info: { expireTime, imminentDays: 7, noticeText },
      now: new Date(now),
    })
    // The states are told apart by `kind`, so the tone is read only from one that is not 'legacy';
    // undefined in the table stands for 'legacy'.
    expect(state.kind === 'legacy' ? undefined : state.noticeTone).toBe(tone)
  })
})

// '3x' is read as 3. The status 7 is kept although the state falls back to the first, and the
// number 5 is not accepted as an amount text. Among the requirements a number becomes text, while
// null and the empty string are dropped.
test.each([
  [
    { subStatus: '3x', mainButton: { clickable: 'true' } },
    { statusCode: 'WAITING_SIGN', mainButton: { text: 'Continue', clickable: false, fallbackIcon: 'schedule' } },
  ],
  [
    { subStatus: 7, amountRange: 5 },
    { subStatus: 7, statusCode: 'PENDING_ADD_GUARANTOR', amountRange: '—' },
  ],
  [
    { awaitingSignatureModal: { confirmText: 'Fine' }, requirements: { items: [' a ', null, '', 3] } },
    { awaitingSignatureModal: undefined, requirements: { items: ['a', '3'] } },
  ],
])('the guarantor status %j', (home, page) => expect(mapGuarantorAgreementHomeToPageDTO(home)).toMatchObject(page))

test("the guarantor's `area` is the Local Government Area", () => {
  // What is left out matters too: no `occupation` makes the free text count, no limit gives the
  // placeholder, and no income answer selects 'no'.
  const guarantorList = [{ area: { name: 'Ikeja' }, lga: { name: 'Allen' }, otherOccupation: 'Surveyor' }]
  expect(mapLatestGuarantorInfoToApplicationPageDTO({ guarantorList })).toMatchObject({
    lga: { label: 'Local Government Area', value: 'Ikeja' },
    area: { value: 'Allen' },
    occupation: { value: 'Surveyor' },
    boostLimit: { value: '—', valueStyle: 'placeholder' },
    steadyIncome: { selected: 'no' },
  })
})

test('requirements and banner colours of the server', () => {
  expect(splitRequirement('1. Period: six months')).toEqual({ marker: '1.', title: 'Period:', rest: ' six months' })
  // Neither the dot in 1.5 nor the colon in 10:30 may split the text, so it comes back whole as
  // `rest`.
  expect(splitRequirement('1.5 million by 10:30')).toEqual({ rest: '1.5 million by 10:30' })
  const palette = { bannerSuccessBg: 'green', bannerSuccessFg: 'white' }
  // The server's colour gains its '#' and capitals; the text colour, which it did not send, comes
  // from the palette.
  expect(resolveOrderEntryBannerColors({ color: 'fff4e5' }, palette)).toEqual({ bg: '#FFF4E5', fg: 'white' })
})

test("the older route's parameters may come in the host's record", () => {
  // The empty outer `applyId` gives way to the nested 'A1', whereas the outer `routeId` 7 wins
  // over 8 and becomes a text.
  const raw = { applyId: '', routeId: 7, rn_key_params: { applyId: 'A1', routeId: 8, routeInfo: '{"a":1}' } }
  const params = processRouteParams(raw)
  expect(params).toMatchObject({ applyId: 'A1', routeId: '7', routeInfo: { a: 1 }, customerTag: '' })
  // `toBe` asks for the identical object, although the outer record is a fresh copy.
  // `BusinessLoanPurpose` calls this function on every render and hands the result to its hooks.
  expect(processRouteParams({ ...raw })).toBe(params)
  expect(generateCacheKey(params)).toBe('business_loan_purpose_A1')
})
