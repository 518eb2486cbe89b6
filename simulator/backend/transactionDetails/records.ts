/*
 * Holds the fixed transactions that the details and receipt pages open, chosen to cover each
 * standing and most kinds of row. A record is found by its key, or serves as the example for its
 * type when the number is unknown. Nothing is computed from the parts, so whoever edits a record
 * must keep its texts in agreement: the key with the number in its rows, `paidAt` with the first
 * time row, and each total with its parts.
 */
import type { BillDetailItem } from 'app/components'
import {
  below,
  copies,
  explained,
  instant,
  insteadOf,
  itemised,
  money,
  opens,
  phone,
  row,
  services,
  time,
  token,
} from './items'

/**
 * Each value is also the text shown on the page and the key to its colour and icon, so a new one
 * needs an entry in `looks`.
 */
type Standing = 'Successful' | 'Pending' | 'Failed' | 'Refunded'

/**
 * Describes the page and its receipt at once. Items without a name and rows with a link are
 * dropped from a receipt, so a token must be given twice: as a card for the page and as a row in
 * `codes`. The electricity record has 49281775036614902385 on its card and the same digits in
 * groups of four in its row.
 */
export interface Transaction {
  /**
   * Also the key of the fallback: an unknown number of type '01' opens the first record of that
   * type, TF2606181405. Putting another '01' record before it would change that example.
   */
  transType: string
  title: string
  /** The name of the picture; by default the app's own logo. */
  logo?: string
  /**
   * Finished text with sign and currency, not a number. Sums are therefore checked by hand: the
   * fees of TF2606181405 are 25 + 50 - 25 = ₦50, the refund of TF2606170811 is 8,400 + 25 =
   * ₦8,425, and the tax within ₦15,000 at 7.5% is 15,000 * 7.5 / 107.5 = ₦1,046.51.
   */
  amount: string
  /**
   * Only 'Successful' brings the button that shares a receipt.
   */
  standing: Standing
  /**
   * Explains the standing beneath the status on the details page.
   */
  note?: string
  /** In ms. */
  paidAt: number
  /** Below the head, one group for each card. */
  cards: BillDetailItem[][]
  /** Codes that a receipt shows as rows. */
  codes?: BillDetailItem[]
}

/**
 * `as const` keeps the three strings a tuple, as `services` requires. It also makes them
 * read-only, so the records spread them into a new array.
 */
const report = ['Report an issue', 'report', '/main/echat'] as const
const again = ['Transfer again', 'again', '/transfer/to_bank'] as const

/**
 * Returns rows to spread into a card, or a whole card as in the USSD charge. Without a session id
 * that row is absent rather than blank. Both rows can be copied, and they stay on the receipt
 * because only links are removed there.
 */
const numbers = (orderNo: string, sessionId?: string) => [
  row('Transaction No.', orderNo, copies),
  ...(sessionId ? [row('Session ID', sessionId, copies)] : []),
]

/** By order number. */
export const transactions: Record<string, Transaction> = {
  US2606180931: {
    transType: 'v6',
    title: 'USSD Charge',
    amount: '-₦6.98',
    standing: 'Successful',
    paidAt: instant('2026-06-18T09:31:00'),
    cards: [[money('Amount', '₦6.98')], numbers('US2606180931')],
  },
  TF2606181405: {
    transType: '01',
    title: 'Transfer to BLESSING EZE',
    logo: 'banks/harmattan-bank-logo',
    amount: '-₦25,000.00',
    standing: 'Successful',
    paidAt: instant('2026-06-18T14:05:12'),
    cards: [
      [
        money('Amount', '₦25,000.00'),
        money('Fees', ' ₦50.00', {
          ...insteadOf('₦75.00'),
          ...itemised('Fees', { 'Transfer fee': '₦25.00', 'Electronic levy': '₦50.00', 'Free transfer': '-₦25.00' }),
        }),
        row('Recipient', 'BLESSING EZE', below('Harmattan Bank, 2019384771')),
        row('Remark', 'June rent'),
        row('Payment method', 'Wallet balance'),
        ...numbers('TF2606181405', '100033260618140512000204981733'),
      ],
      [
        time('Sent', '2026-06-18T14:05:12'),
        time('Accepted by bank', '2026-06-18T14:05:14'),
        time('Received', '2026-06-18T14:05:21'),
      ],
      [services([...report], [...again])],
    ],
  },
  TF2606190902: {
    transType: '01',
    title: 'Transfer to EMEKA NWOSU',
    logo: 'banks/zuma-microfinance-bank-logo',
    amount: '-₦1,250,000.00',
    standing: 'Pending',
    note: 'Zuma Microfinance Bank has not confirmed yet. Most transfers arrive within 10 minutes.',
    paidAt: instant('2026-06-19T09:02:40'),
    cards: [
      [
        row('Recipient', 'EMEKA NWOSU', below('Zuma Microfinance Bank, 5102239871')),
        money('Fees', '₦75.00', explained('Fees', 'The bank keeps ₦25.00, the electronic levy is ₦50.00.')),
        ...numbers('TF2606190902', '100033260619090240000811370265'),
      ],
      [time('Sent', '2026-06-19T09:02:40'), time('Accepted by bank', '2026-06-19T09:02:43')],
      [services([...report])],
    ],
  },
  TF2606170811: {
    transType: '01',
    title: 'Transfer to IBRAHIM MUSA',
    logo: 'banks/savanna-bank-logo',
    amount: '-₦8,400.00',
    standing: 'Refunded',
    note: 'The account is closed. ₦8,425.00 is back in your wallet.',
    paidAt: instant('2026-06-17T08:11:05'),
    cards: [
      [
        row('Recipient', 'IBRAHIM MUSA', below('Savanna Bank, 0044718290')),
        money('Refund', '₦8,425.00', itemised('Refund', { Amount: '₦8,400.00', 'Transfer fee': '₦25.00' })),
        ...numbers('TF2606170811'),
      ],
      [time('Sent', '2026-06-17T08:11:05'), time('Refunded', '2026-06-17T08:14:52')],
      [services([...report], [...again])],
    ],
  },
  EL2606160730: {
    transType: '05',
    title: 'Electricity, prepaid meter',
    logo: 'billers/eko-light-power',
    amount: '-₦15,000.00',
    standing: 'Successful',
    paidAt: instant('2026-06-16T07:30:44'),
    cards: [
      [token('Token', '49281775036614902385')],
      [
        row('Meter number', '45071839264', copies),
        row('Units', '68.4 kWh'),
        row('Customer', 'ADEBAYO OGUNLEYE'),
        row('Service address', '14 Adeniyi Jones Avenue, Flat 3, Ikeja, Lagos'),
        money('Tax', '₦1,046.51', explained('Tax', 'The value-added tax of 7.5% is part of what you paid.')),
        money('Cashback', '+₦75.00', opens({ h5Url: 'https://www.kovalo.example/cashback' })),
        ...numbers('EL2606160730'),
      ],
    ],
    codes: [row('Token', '4928 1775 0366 1490 2385')],
  },
  AT2606151820: {
    transType: '04',
    title: 'Airtime',
    logo: 'operators/wavecord',
    amount: '-₦1,000.00',
    standing: 'Successful',
    paidAt: instant('2026-06-15T18:20:09'),
    cards: [
      [
        phone('Phone number', '2348034412907'),
        money('Airtime', ' ₦980.00', insteadOf('₦1,000.00')),
        row('Operator', 'Wavecord'),
        ...numbers('AT2606151820'),
      ],
    ],
  },
  GC2606121112: {
    transType: '34',
    title: 'Gift card, 12 months of music',
    logo: 'gift/music-gift-card',
    amount: '-₦19,500.00',
    standing: 'Successful',
    note: 'Use the code before Jun 12, 2027.',
    paidAt: instant('2026-06-12T11:12:31'),
    cards: [
      [token('Card number', '6035 7712 4490 1836'), token('Code', 'KVL7-Q2XM-94TD')],
      [
        row('How to use it', 'Instructions', opens({ h5Url: 'https://www.kovalo.example/gift-cards/music' })),
        ...numbers('GC2606121112'),
      ],
    ],
    codes: [row('Card number', '6035 7712 4490 1836'), row('Code', 'KVL7-Q2XM-94TD')],
  },
  IN2606141256: {
    transType: '02',
    title: 'From FOLAKE ADEYEMI',
    logo: 'people/folake-adeyemi-portrait',
    amount: '+₦42,300.00',
    standing: 'Successful',
    paidAt: instant('2026-06-14T12:56:18'),
    cards: [
      [
        row('Sender', 'FOLAKE ADEYEMI', below('Lagoon Trust Bank, ******8820')),
        row('Remark', 'Your share of the trip. Thank you for driving!'),
        ...numbers('IN2606141256', '100021260614125618000177302914'),
      ],
    ],
  },
  DC2606131947: {
    transType: 'u3',
    title: 'Makola Fresh Market, Lekki',
    logo: 'shops/makola-fresh-market',
    amount: '-₦12,870.00',
    standing: 'Failed',
    note: 'The daily limit of your card was reached. Nothing was taken.',
    paidAt: instant('2026-06-13T19:47:02'),
    cards: [
      [row('Card', 'Debit card **** 4471'), row('Paid at', 'Terminal 2KV80311'), ...numbers('DC2606131947')],
      [services([...report])],
    ],
  },
  /** From before the present system, so few fields are left. */
  OL1903040815: {
    transType: '99',
    title: 'Payment',
    amount: '-₦3,200.00',
    standing: 'Successful',
    paidAt: instant('2019-03-04T08:15:00'),
    cards: [[row('Remark', ''), { component: 'leftRight', style: 'common' }, ...numbers('OL1903040815')]],
  },
}
