/*
 * Draws the two screens shown while a credit result is still on its way: one for an application
 * being checked, one for a granted credit whose account is being moved. Both fill the same
 * `Verdict` frame and keep no state, so the caller chooses between them and owns the timing.
 */
import { AnimatedIconLoading } from 'app/components'
import { px } from 'design-kit'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { CreditPicture } from '../components/CreditPicture'
import { Verdict } from '../components/Verdict'
import { creditPicture } from '../pictures'
import { type CarouselSection, CreditCarousel } from './CreditCarousel'

/**
 * Gives dark mode the same picture as light mode.
 */
function item(direction: 'row' | 'column', picture: string, title: string) {
  const { uri } = creditPicture(picture)
  return { direction, title, icon: uri, iconDark: uri }
}

/**
 * Built once at load, so renders share one list. Items run across their section: columns side by
 * side in a row, rows stacked in a column.
 */
const SECTIONS: CarouselSection[] = [
  {
    title: 'Why Borrow With Us',
    direction: 'row',
    items: [
      item('column', 'fast', 'Fast approval'),
      item('column', 'rate', 'Low interest'),
      item('column', 'safe', 'No collateral'),
    ],
  },
  {
    title: 'How to Grow Your Limit',
    direction: 'column',
    items: [
      item('row', 'tick', 'Repay each bill on or before its date'),
      item('row', 'tick', 'Pay and save with Kovalo regularly'),
      item('row', 'tick', 'Keep your details up to date'),
    ],
  },
]

export function Waiting() {
  const color = useLoanAccent()
  return (
    <Verdict
      picture={<AnimatedIconLoading size={px(60)} color={color} />}
      title="Checking Your Application"
      text="Please stay on this page. Your result will show here."
    >
      <CreditCarousel sectionList={SECTIONS} />
    </Verdict>
  )
}

/** The new page opens by itself. The button is for users who come back from it. */
export const Migrating = ({ onGo }: { onGo?: () => void }) => (
  <Verdict
    picture={<CreditPicture name="credit-success" width={72} />}
    title="Your Credit Is Approved"
    text="We are moving your loan account. Your new loan page will open soon."
  >
    {onGo && <LoanButton title="Continue" onPress={onGo} />}
  </Verdict>
)
