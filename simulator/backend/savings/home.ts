/*
 * Serves the savings home page: the main Tillora card, the modules with the other products, and a
 * marketing text. The amounts are read from the ledger and the targets on each request, so an
 * order that was just paid shows the next time the page loads. Titles, rates and links are fixed
 * here.
 */
import { staticFile } from 'app/constants'
import type { Examples } from '..'
import { ok, post } from '../reply'
import { screenLink } from '../security/links'
import { balanceOf, beNewMember, saver, yesterdayInterestOf } from './ledger'
import { targetsBalance } from './targets'

/** The layer only follows the link for its own platform. */
const links = (link: string) => ({ iosJumpUrl: link, androidJumpUrl: link })

/**
 * The light and dark icons are the same picture with a different ink. `amount` is passed on in
 * minor units, as the ledger holds it.
 */
const product = (title: string, content: string, icon: string, amount: number, screen: string) => ({
  title,
  content,
  amount,
  iconUrl: staticFile(`icons/${icon}.png?ink=6A35FF`),
  iconDarkModeUrl: staticFile(`icons/${icon}.png?ink=A385FF`),
  ...links(screenLink(screen)),
})

/**
 * Target Savings takes its amount from `targetsBalance`, not `balanceOf`, and is set to 0 for a
 * new member. Fixed Savings passes an empty screen and then spreads its own links over the card;
 * they must come after `product`, or the links built from the empty screen would win.
 */
export const handlers = [
  post('/api/finance-bff-product/v1/savingPage/getMainProduct', () =>
    ok({
      title: 'Tillora',
      content: 'Interest every day, and spend at any time',
      amount: balanceOf('tillora'),
      yesterdayInterest: yesterdayInterestOf('tillora'),
      productRate: 0.16,
      ...links('/manage_money/tillora_main_activity'),
    }),
  ),
  post('/api/finance-bff-product/v1/savingPage/listModule', () =>
    ok([
      {
        moduleType: 2,
        title: 'Savings Plans',
        productList: [
          product('Lockora', 'Lock money away and earn 20% p.a.', 'padlock', balanceOf('lockora'), 'LockoraHome'),
          product(
            'Target Savings',
            'Reach a goal, alone or with others',
            'flag',
            saver.isNew ? 0 : targetsBalance(),
            'TargetSaving',
          ),
          product(
            'Spend & Save',
            'Put a little aside whenever you pay',
            'repeat',
            balanceOf('spendSave'),
            'SpendSaveHome',
          ),
          {
            ...product('Fixed Savings', 'A fixed term at a fixed rate', 'limit', balanceOf('fixed'), ''),
            ...links('/manage_money/fixed_saving'),
          },
        ],
      },
      {
        moduleType: 1,
        title: 'Grow Your Money',
        productList: [
          product(
            'Wisegain',
            'Savings backed by a money market fund, with an income every day',
            'bank',
            balanceOf('wisegain'),
            'TilloraPlusHome',
          ),
        ],
      },
      { moduleType: 3 },
    ]),
  ),
  post('/api/finance-bff-product/v1/marketingPosition/getMarketingPosition', () =>
    ok({
      id: 'ai-savings-coach',
      content: 'Not sure where to start? Let me find the plan that suits you.',
      ...links('https://h5.kovalo.example/savings/assistant'),
    }),
  ),
]

/**
 * `beNewMember` keeps only the opening Kovalo balance and clears the past entries, so the product
 * amounts start at 0.
 */
export const examples: Examples = { SavingHome: { newMember: { given: beNewMember } } }
