import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { describe, expect, onTestFinished, test, vi } from 'vitest'
import { step } from '../../../../simulator/backend/loans/creditSteps'
import { binding } from '../../../../simulator/backend/loans/creditVerify/cards'
import { identity } from '../../../../simulator/backend/loans/identity'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { residence } from '../../../../simulator/backend/security/identity'
import { asOptions } from '../../../../simulator/host/ready'
import { stage } from '../../../../simulator/host/stage'
import { host, later, network, openPage, renderInKit, requests, server } from '../../../../simulator/testing'
import { FileUpload, useUploading } from '../components/FileUpload'

const STEP = step(21, 'a_step')
const SAVE = '/api/velto-service/api/cfront/yacard/saveLoanIntention'
const LOGIN = '/api/velto-service/opay/login'
const PAY = '/api/cfront/payment/payByOrderNo'

/** As if the back-end did not know the path. */
const notFound = (path: string) => http.all(`*${path}`, () => new HttpResponse(null, { status: 404 }))

/** Of several, the one on top. */
async function tap(...texts: string[]) {
  for (const text of texts) {
    const found = await screen.findAllByText(text)
    resetLastTime()
    fireEvent.click(found.at(-1) as HTMLElement)
  }
}
const field = async (label: string) => (await screen.findAllByLabelText(label)).at(-1) as HTMLElement
const type = async (label: string, value: string) => fireEvent.change(await field(label), { target: { value } })
const events = () => (requests('/api/cfront/yacard/route/confirm') as { event: string }[]).map(({ event }) => event)
const isDone = () => expect.poll(events).toEqual(['ENTER', 'NEXT'])

describe('the expectation', () => {
  test("tells all that is missing, and sends the highest band's answers only with that band", async () => {
    await openPage('LoanExpectation', STEP, { example: 'highestBand' })
    await screen.findByText('Verification Date')
    await tap('Confirm')
    await screen.findByText('Set offline verification time')
    await tap('< ₦30,000', 'Confirm', 'Confirm')
    await isDone()
    expect(requests(SAVE)).toMatchObject([
      { personalInfo: { loanAmount: '< ₦30,000', loanIntention: 'Travel', liveDetail: '', acceptAudit: false } },
    ])
  })

  test('with an outside app, a failed save closes the link page and moves nothing', async () => {
    const { answer, reply } = later(fail('X', 'Not now'))
    server.use(post(SAVE, reply))
    await openPage('LoanExpectation', STEP, { example: 'highestBand' })
    await screen.findByText('Verification Date')
    await tap('< ₦30,000', 'Kolobox', 'Confirm', 'Link and Continue')
    answer()
    await expect.poll(() => screen.queryByText('Link Kolobox')).toBeNull()
    expect(events()).toEqual(['ENTER'])
  })
})

describe('the outside wallet', () => {
  test('sends the PIN again with the second factor, and starts over when told to', async () => {
    await openPage('LoanOpayReverse', STEP, { example: 'wantsBvn' })
    await type('PIN', '135790')
    await tap('Authorized Login')
    await type('BVN', '99999999999')
    await tap('Next')
    await expect.poll(() => screen.queryByLabelText('BVN')).toBeNull()
    await tap('Authorized Login')
    await type('BVN', '22417305816')
    await tap('Next', 'Next')
    await isDone()
    expect(requests(LOGIN)).toHaveLength(4)
    expect(requests(LOGIN)[3]).toMatchObject({ pin: '135790', eventId: 'EV-BVN', verifyData: '22417305816' })
  })

  test('refuses a wrong code, and takes the right one with the PIN', async () => {
    await openPage('LoanOpayOtp', { ...STEP, eventId: 'EV-1', pinCode: '135790' })
    await type('OTP', 'code')
    await screen.findByText('Error otp')
    await type('OTP', '000000')
    await tap('Next')
    await screen.findByText('OTP incorrect, please try again')
    await type('OTP', '482913')
    await tap('Next', 'Next')
    await expect.poll(events).toEqual(['NEXT'])
    expect(requests('/api/velto-service/v2/wavecord/send-otp')).toEqual([{ code: 'OPAY' }])
    expect(requests(LOGIN)).toMatchObject([
      {},
      { pin: '135790', eventId: 'EV-1', verifyType: 'OTP', verifyData: '482913' },
    ])
  })

  test('drops a photo that is refused, and goes on with a selfie', async () => {
    await openPage('LoanOpayFace', { ...STEP, eventId: 'EV-1', pinCode: '135790' }, { platform: 'android' })
    for (const isSelfie of [false, true]) {
      fireEvent.click(await field('Add photo'))
      await tap('Take a Picture')
      await host.answer(asOptions.photos.find(({ label }) => /selfie/i.test(label) === isSelfie)?.label)
      await screen.findByText('Retake')
      await tap('Next')
      if (!isSelfie) await screen.findByText(/Please take a photo of your face/)
    }
    await expect.poll(events).toEqual(['NEXT'])
    expect(requests(LOGIN)).toHaveLength(2)
  })

  test('does not send the old photo while a new one is taken', async () => {
    await openPage('LoanOpayFace', { ...STEP, eventId: 'EV-1', pinCode: '135790' }, { platform: 'android' })
    for (const photo of [asOptions.photos[0], undefined]) {
      fireEvent.click(await field('Add photo'))
      await tap('Take a Picture')
      if (photo) await host.answer(photo.label)
      await screen.findByText('Retake')
    }
    await tap('Next')
    expect(requests(LOGIN)).toEqual([])
  })

  test('tells of a refusal for which it has no page', async () => {
    server.use(post(LOGIN, () => ok({ loginResult: 'FAIL', failCode: 'NO_ACCOUNT' })))
    await openPage('LoanOpayReverse', STEP)
    await type('PIN', '135790')
    await tap('Authorized Login')
    await screen.findByText('Service busy, please try again later')
  })

  test.each([{ loginResult: 'PASSED' }, { loginResult: 'VERIFY', verifyType: 'EMAIL' }, undefined])(
    'whoever gets an unknown answer can go on: %o',
    async answer => {
      server.use(post(LOGIN, () => ok(answer)))
      await openPage('LoanOpayReverse', { ...STEP, scene: 'LOAN_CREDIT' })
      await type('PIN', '135790')
      await tap('Authorized Login')
      await screen.findByText('We could not verify your OPay account. You can go on without it.')
      await tap('Next')
      await expect.poll(() => host.commandsSent('credit/route')).toHaveLength(1)
      expect(events()).toEqual(['ENTER'])
    },
  )

  test('alone, a failed submission is no success', async () => {
    server.use(post(LOGIN, () => ok({ loginResult: 'Success' })))
    await openPage('LoanOpayReverse', { ...STEP, isUseAlone: true, scene: 'LOAN_INCREASE' })
    await type('PIN', '135790')
    await tap('Authorized Login')
    await screen.findByText('Failed')
    expect(events()).toEqual([])
  })
})

test.each(['offline', 'refuse'] as const)('alone, a lost or busy reply refuses nobody: %s', async backend => {
  await openPage('LoanOpayReverse', { ...STEP, isUseAlone: true, scene: 'LOAN_INCREASE' })
  Object.assign(network, { mode: backend, only: LOGIN })
  await type('PIN', '135790')
  await tap('Authorized Login')
  await expect.poll(() => host.toasts).toHaveLength(1)
  expect(screen.queryByText('Failed')).toBeNull()
})

test.each(['android', 'ios'] as const)('a selfie fails, is taken again and passes on %s', async platform => {
  await openPage('LoanFaceVerify', STEP, { platform })
  await tap('Take a selfie now')
  await host.answer(false)
  await tap('Try again', 'Take a selfie now')
  await host.answer(true)
  await screen.findByText('Face recognition successful')
  await isDone()
})

const WALLET = { ...STEP, scene: 'LOAN_CREDIT' }

test.each([
  ['LoanFaceVerify', STEP, () => tap('Take a selfie now').then(() => host.answer(true))],
  ['LoanOtpVerify', STEP, () => screen.findByText(/^Enter the 4-digit/).then(() => type('Verification code', '1234'))],
  [
    'LoanWavecord',
    STEP,
    () =>
      tap('Send OTP')
        .then(() => type('OTP', '123456'))
        .then(() => tap('Verify')),
  ],
  [
    'LoanOpayReverse',
    WALLET,
    async () => {
      await type('PIN', '135790')
      await tap('Authorized Login')
      await type('BVN', '22417305816')
      await tap('Next')
    },
  ],
] as const)('whoever comes back to a passed check only goes on: %s', async (page, params, pass) => {
  await openPage(page, params, { example: page === 'LoanOpayReverse' ? 'wantsBvn' : undefined })
  await pass()
  await isDone()
  // The PIN page, too, not only the second factor's on top of it.
  if (page === 'LoanOpayReverse') fireEvent.click(await field('Back'))
  await tap('Continue')
  await expect.poll(events).toEqual(['ENTER', 'NEXT', 'NEXT'])
})

test('a selfie whose check had no answer is checked again, not taken again', async () => {
  await openPage('LoanFaceVerify', STEP)
  await tap('Take a selfie now')
  Object.assign(network, { mode: 'offline', only: '/api/cfront/cashLoan/faceDetectLively' })
  await host.answer(true)
  await screen.findByText('Check My Selfie Again')
  expect(screen.queryByText('Face Recognition Failed')).toBeNull()
  network.mode = 'normal'
  await tap('Check My Selfie Again')
  await screen.findByText('Face recognition successful')
  expect(host.commandsSent('credit/faceRec')).toHaveLength(1)
})

test('a right code whose confirmation was lost is confirmed again', async () => {
  await openPage('LoanOtpVerify', STEP)
  await screen.findByText(/^Enter the 4-digit code/)
  const CONFIRM = '/api/cfront/cashLoan/confirmResultOtp'
  Object.assign(network, { mode: 'offline', only: CONFIRM })
  await type('Verification code', '1234')
  await screen.findByText('Continue')
  network.mode = 'normal'
  await tap('Continue')
  await isDone()
  expect(requests(CONFIRM)).toHaveLength(2)
  expect(requests(CONFIRM)[1]).toEqual(requests(CONFIRM)[0])
})

test('who has signed in to their bank is not asked to again because a reply was lost', async () => {
  await openPage('BankVerify', STEP)
  await screen.findByText('Verify Your Bank Account')
  await tap('Verify', 'Confirm')
  network.mode = 'offline'
  await host.answer()
  await screen.findByText('Loading Failed')
  expect(screen.queryByText('Verify Your Bank Account')).toBeNull()
  expect(screen.getByRole('button', { name: 'Next' }).getAttribute('aria-disabled')).toBe('true')
  network.mode = 'normal'
  await tap('Retry')
  await screen.findByText('Bank Account Verified')
})

test('without a status, a visit to the bank is enough, but nothing is called verified', async () => {
  server.use(notFound('/api/velto-service/bankVerify/status'))
  await openPage('BankVerify', STEP)
  await tap('Verify', 'Confirm')
  await host.answer()
  await tap('Next')
  await isDone()
  expect(screen.queryByText(/verified/i)).toBeNull()
  expect(host.toasts).toEqual([])
})

test("as a step, the bank's authorization needs no more than the step's own confirmation", async () => {
  server.use(notFound('/api/velto-service/autoDebit/authorize'))
  await openPage('BankAuth', STEP)
  fireEvent.click(await screen.findByRole('checkbox'))
  await tap('Next')
  await isDone()
})

test('cards that cannot be told apart are a failure, not "no card"', async () => {
  server.use(post('/api/velto-service/autoDebit/unAuthUnrealNameBankList', () => ok([{ bankName: 'Savanna Bank' }])))
  await openPage('BankAuth', {}, { example: 'alone' })
  await screen.findByText('Loading Failed')
})

test("the operator's code is sent also without its name", async () => {
  server.use(notFound('/api/loan/api/v1/velto2023/queryWavecordInfo'))
  await openPage('LoanWavecord', STEP)
  await tap('Send OTP')
  await type('OTP', '123456')
  await tap('Verify')
  await isDone()
  expect(host.toasts).toEqual([])
})

test('the choice of a card cannot change while it is authorized', async () => {
  const { answer, reply } = later(ok())
  server.use(post('/api/velto-service/autoDebit/authorize', reply))
  await openPage('BankAuth', {}, { example: 'alone' })
  fireEvent.click(await screen.findByRole('checkbox'))
  await tap('Confirm')
  await expect.poll(() => stage.getState().loader).toBeDefined()
  answer()
  await expect.poll(() => host.showsLayer).toBe(false)
  expect(stage.getState().loader).toBeUndefined()
})

test("only the back-end can offer to skip the operator's check", async () => {
  await openPage('LoanWavecord', STEP, { example: 'tooManyWrongCodes' })
  await tap('Send OTP')
  await screen.findByText('60s')
  await type('OTP', '123456')
  network.mode = 'offline'
  await tap('Verify')
  await screen.findByText('Unknown Error')
  network.mode = 'refuse'
  await tap('Verify')
  await expect.poll(() => host.toasts).toContain('The service is busy. Please try again later.')
  expect(screen.queryByText('Skip This Step')).toBeNull()
  network.mode = 'normal'
  await tap('Verify', 'Skip This Step')
  await expect.poll(events).toEqual(['ENTER', 'SKIP'])
})

test('an unreadable bill is dropped, and only the chosen method is sent', async () => {
  await openPage('LoanAddressVerify', { ...STEP, bizScene: '2' }, { example: 'known' })
  await screen.findByDisplayValue('Allen, Ikeja, Lagos')
  const upload = async (photo?: string) => {
    fireEvent.click(await field('Add file'))
    await tap('Take a Picture')
    await host.answer(photo)
  }
  await tap('Utility Bills')
  await upload(asOptions.photos[1]?.label)
  await tap('Try Again')
  // A bill whose check got no reply is kept, and checked when the step is submitted.
  const READ_BILL = '/api/loan/credit/address/ocrUtilityBill'
  Object.assign(network, { mode: 'offline', only: READ_BILL })
  await upload(asOptions.photos[0]?.label)
  await expect.poll(() => requests(READ_BILL)).toHaveLength(2)
  await field('Remove file')
  network.mode = 'normal'
  await tap('WhatsApp', 'Utility Bills', 'Yes')
  await field('Remove file')
  await expect.poll(() => tap('NEXT').then(events)).toEqual(['ENTER', 'NEXT'])
  const [sent] = requests('/api/loan/credit/address/save')
  expect(sent).toMatchObject({ bizScene: 2, cityCode: 'NG0403', billUrl: expect.stringContaining('utility-bill') })
  expect(sent).not.toHaveProperty('whatsapp')
  expect(requests(READ_BILL)).toHaveLength(3)
})

test('a bill is only unreadable if the back-end says so', async () => {
  const READ_BILL = '/api/loan/credit/address/ocrUtilityBill'
  server.use(post(READ_BILL, () => ok({ address: '14 Adeniran Street' })))
  await openPage('LoanAddressVerify', STEP, { example: 'known' })
  await tap('Utility Bills')
  fireEvent.click(await field('Add file'))
  await tap('Take a Picture')
  await host.answer(asOptions.photos[0]?.label)
  await expect.poll(() => requests(READ_BILL)).toHaveLength(1)
  await tap('Yes', 'NEXT')
  await isDone()
})

test('whoever lives in a local government area without areas passes', async () => {
  await openPage('LoanAddressVerify', STEP)
  await screen.findByText('Home Address')
  expect(screen.getByLabelText('Step 1 of 4')).toBeTruthy()
  await tap('State, LGA and Area', 'Yobe', 'Gulani', 'Confirm')
  await screen.findByDisplayValue('Gulani, Yobe')
  await type('Address Details', '3 Market Road')
  await type('WhatsApp', '08031647725')
  await tap('NEXT')
  await isDone()
})

test('of two uploads, the first to end does not free the form, and one that finds no empty slot is no success', async () => {
  const callBack = vi.fn()
  const onUploadingChange = vi.fn()
  const uploads: ((link: string) => void)[] = []
  host.facts.platform = 'ios'
  const { default: RNBridge } = await import('app/bridge')
  const spy = vi.spyOn(RNBridge, 'uploadPhotoWith').mockImplementation((_camera, _private, onDone) => {
    uploads.push(result => onDone({ message: 'success', result }))
  })
  await renderInKit(<FileUpload maxNums={1} callBack={callBack} onUploadingChange={onUploadingChange} />)
  for (const count of [1, 2]) {
    fireEvent.click(await field('Add file'))
    await tap('Select from the album')
    await expect.poll(() => uploads).toHaveLength(count)
  }
  uploads[0]?.('link-0')
  await expect.poll(() => callBack.mock.calls).toHaveLength(1)
  await act(async () => {})
  expect(onUploadingChange.mock.calls).toEqual([[true]])
  uploads[1]?.('link-1')
  await expect
    .poll(() => callBack.mock.calls)
    .toEqual([
      [false, false, true, 'link-0'],
      [false, false, false],
    ])
  await expect.poll(() => onUploadingChange.mock.lastCall).toEqual([false])
  spy.mockRestore()
})

test('a photo of which an iPhone never reports the end does not lock the form', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  host.facts.platform = 'ios'
  const onUploadingChange = vi.fn()
  const { result } = renderHook(() => useUploading(onUploadingChange))
  act(() => void result.current.runPhoto(() => new Promise(() => {})))
  expect(onUploadingChange.mock.lastCall).toEqual([true])
  await act(() => vi.advanceTimersByTimeAsync(120_000))
  expect(onUploadingChange.mock.lastCall).toEqual([false])
})

describe('identity', () => {
  test('leads from the number over profile and address to the next step', async () => {
    // Missing details are asked for, even if the first check for them has failed.
    const PRE_CHECK = '/api/c-bff-product/member/v3/bvnPreCheck'
    Object.assign(network, { mode: 'offline', only: PRE_CHECK })
    await openPage('LoanKycVerify', STEP, { example: 'default' })
    await field('NIN Number')
    network.mode = 'normal'
    Object.assign(identity.profile, { profession: 'Trader', sourceOfFunds: 'Business', annualIncome: 'Below ₦500,000' })
    residence.address = { stateName: 'Lagos', areaName: 'Ikeja', lgaName: 'Allen', street: '1 Road' }
    await type('NIN Number', '12345678901')
    await tap('Next')
    await host.answer(true)
    await screen.findByDisplayValue('Trader')
    await tap('Next')
    await screen.findByDisplayValue('Allen')
    await tap('Next', 'Continue')
    await isDone()
    expect(residence.address).toMatchObject({ areaCode: 'NG0403', lgaCode: 'NG040302' })
  })

  test('questions without answers to choose from hold nobody up', async () => {
    server.use(get('/api/member-product/basic/queryBasicDataNoChildren', () => ok({ list: [{ label: 'Trader' }] })))
    await openPage('LoanKycCollectPEP', STEP)
    await tap('Next')
    await expect.poll(() => requests('/api/member-product/setting/setMemberProfession')).toHaveLength(1)
  })

  test.each([
    ['offline', 'Loading Failed'],
    ['normal', 'Do you or your relative still hold this office?'],
  ] as const)('nobody is taken for unexposed because their answers were lost: %s', async (mode, text) => {
    Object.assign(identity.profile, { politicallyExposedPerson: 1 })
    Object.assign(network, { mode, only: '/api/cfront/member/queryCurMemberInfo' })
    await openPage('LoanKycCollectPEP')
    await screen.findByText(text)
  })

  test('the home begins with the ID that its words ask for', async () => {
    await openPage('LoanKycHome', STEP)
    await screen.findByText(/enter your own BVN/)
    expect(await field('BVN Code')).toBeTruthy()
  })

  test('a face finds the record, and its date of birth makes it the member’s', async () => {
    const callback = vi.fn()
    await openPage('LoanKycHome', { callback })
    await tap('Rapid Verification', 'Allow and Verify')
    await host.answer(true)
    await field('Date of Birth')
    // The host opens another check over this one.
    await openPage('LoanKycVerify')
    await field('NIN Number')
    await host.back()
    for (const day of [8, 7]) {
      await tap('Date of Birth')
      await host.answer(new Date(1994, 2, day).getTime())
      await screen.findByDisplayValue(`Mar 0${day}, 1994`)
      await tap('Next', day === 7 ? 'Continue' : 'Try Again')
    }
    expect(callback).toHaveBeenCalledOnce()
    expect(requests('/api/c-bff-product/member/tierUpApply')).toHaveLength(1)
  })

  test('a record without a date of birth refuses none, and leads back to the form', async () => {
    server.use(post('/api/c-bff-product/start/queryIdentityInfo', () => ok({ fullName: 'Chidinma Okafor' })))
    await openPage('LoanKycHome', STEP)
    await tap('Rapid Verification', 'Allow and Verify')
    await host.answer(true)
    await tap('Date of Birth')
    await host.answer(new Date(1994, 2, 7).getTime())
    await screen.findByDisplayValue('Mar 07, 1994')
    await tap('Next')
    await screen.findByText('Unable to retrieve your real-name information, please enter it manually.')
    await tap('Confirm')
    await expect.poll(() => screen.queryByLabelText('Date of Birth')).toBeNull()
    expect(await field('BVN Code')).toBeTruthy()
  })

  test('an ID from before does not make a refused one a success', async () => {
    server.use(post('/api/c-bff-product/member/tierUpApply', () => ok({ status: 99 })))
    await openPage('LoanKycVerify', STEP, { example: 'default' })
    await type('NIN Number', '12345678901')
    identity.hasBvn = true
    await tap('Next')
    await screen.findByText('Verification Not Completed')
  })

  test('the result claims no success that the back-end does not know of', async () => {
    await openPage('LoanKycResult', STEP)
    await screen.findByText('Verification Not Completed')
    expect(host.commandsSent('credit/routeManager')).toEqual([])
  })
})

test('a card is paid for once, told when refused, and handed to the host', async () => {
  await openPage('LoanCardAccountMix', {}, { example: 'refused' })
  await type('Card Number', ' 5399831234564821')
  await type('CVV', '123')
  await type('Card PIN', '4321')
  await tap('Expiry Date')
  await host.answer(new Date(2047, 6, 1).getTime())
  await screen.findByDisplayValue('7/2047')
  await tap('Add Card', 'Add Card', 'Ok')
  expect(requests(PAY)).toMatchObject([{ amount: 0, payerCardNo: '5399831234564821', payerCardExpiryMon: '7' }])
  binding.outcome = 'verify'
  await expect
    .poll(() => tap('Add Card').then(() => JSON.stringify(host.calls('navigateToPage'))))
    .toMatch(/pay_verification_page.*bankAmount\W+"0\W+coupon\W+null.*BC260618001/)
  expect(requests(PAY)).toHaveLength(2)
})

test("the step's card is paid for once, and only after the notice", async () => {
  await openPage('LoanRouterBankCard', STEP, { example: 'boundAtOnce', platform: 'android' })
  await tap('Bank')
  await host.answer(asOptions.banks[0]?.label)
  await type('Card Number', '5399831234564821')
  await type('CVV', '123')
  await tap('Expiry Date')
  await host.answer(new Date(2047, 6, 1).getTime())
  await screen.findByDisplayValue('7/2047')
  server.use(post('/api/cfront/bankCard/bankCardCheck', () => ok({ bankCode: 'another' })))
  await tap('Next')
  await screen.findByText(/not from the bank/)
  server.resetHandlers()
  await tap('Next')
  const confirm = await screen.findByText('Confirm')
  expect(requests(PAY)).toEqual([])
  fireEvent.click(confirm)
  fireEvent.click(confirm)
  await expect.poll(() => JSON.stringify(host.calls('navigateToPage'))).toMatch(/add_card_complete/)
  expect(requests(PAY)).toMatchObject([{ amount: 0, payerCardExpiryYear: '2047', payerBankCode: expect.any(String) }])
  expect(requests(PAY)[0]).not.toHaveProperty('payerCardPin')
})

test('the terms are signed once, and only with consent', async () => {
  const signatures = () => requests('/api/cfront/cashLoan/cashSign')
  await openPage('CreditApplyProtocol', { loanProduct: 'CASH_LOAN' })
  const consent = await screen.findByRole('checkbox')
  await tap('Confirm')
  expect(signatures()).toEqual([])
  fireEvent.click(consent)
  await tap('Confirm', 'Confirm')
  // No run is there to hand the application in.
  await expect.poll(() => host.pages.at(-1)?.path).toMatch(/LoanTabHome/)
  expect(signatures()).toHaveLength(1)
})

test('an agreement that a lost connection keeps back can be asked for again', async () => {
  await openPage('AgreementCommonPage', {}, { example: 'default', backend: 'offline' })
  await screen.findByText('Retry')
  expect(screen.queryByText('Not Found')).toBeNull()
  network.mode = 'normal'
  await tap('Retry')
  await expect.poll(() => screen.queryByText('Retry')).toBeNull()
})
