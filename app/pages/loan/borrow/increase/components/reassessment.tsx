/*
 * Provides the views for the stages of a reassessment: the benefits before one, the date until
 * which the next is locked, and the changes that one brought. The last view checks the cash and
 * the installment offer for changes and gives each changed one a card. Whether both changed sets
 * the layout for the two cards, and each card builds its figures from the same small block. The
 * views keep no state and draw what they are given.
 */
import { Card } from 'app/components'
import { RAISE_JOB_STATUS } from 'app/constants'
import { amountFormat, formatLocalTime, numberFont } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text } from 'design-kit'
import type { OfferChange, Reassessment } from '../../../api/reassessmentService'
import { useLoanAccent } from '../../../components/LoanButton'
import { percentText } from '../../../shared/amounts'

/**
 * The titles are used as React keys in the list, so they have to differ.
 */
const BENEFITS = [
  { icon: 'Grow', title: 'A limit review', text: 'Your limit may go up.' },
  { icon: 'InterestSet', title: 'A rate review', text: 'Your daily interest may go down.' },
]

/** Before any assessment. */
export function Landing() {
  const accent = useLoanAccent()
  return (
    <>
      <Text variant="fontT5" fontWeight="600" textAlign="center" style={{ color: accent }}>
        You will receive
      </Text>
      {BENEFITS.map(({ icon, title, text }) => (
        <Card key={title} gap="spacingX6" marginTop="spacingX6" flexDirection="row" alignItems="center">
          <IconFont name={icon} size={px(32)} color={accent} />
          <Box flex={1} gap="spacingX2">
            <Text variant="fontT4_M" color="colorTextMain">
              {title}
            </Text>
            <Text variant="fontT2" color="colorTextNormal">
              {text}
            </Text>
          </Box>
        </Card>
      ))}
    </>
  )
}

/** Shown until the next assessment is possible. */
export const LockUp = ({ nextApplyTimestamp }: Reassessment) => (
  <Box alignItems="center" gap="spacingX6" marginTop="spacingX10">
    <Text variant="fontT3" color="colorTextMain" textAlign="center" lineHeight={px(20)}>
      {'You have enjoyed benefits, please get benefits \nagain after '}
    </Text>
    <Flex gap="spacingX3">
      <IconFont name="Calendar" size={px(24)} color={palette.orange} />
      <Text variant="fontT6" color="colorAssist">
        {formatLocalTime(nextApplyTimestamp, 'MMMM DD, YYYY') || 'some time'}
      </Text>
    </Flex>
    <IconFont name="LockFill" size={px(96)} color="#D5C4FA" style={{ marginTop: px(20) }} />
  </Box>
)

/**
 * What one figure needs; colour and size come from the card, so that its blocks match.
 */
interface BlockProps {
  caption: string
  value: string
  /**
   * Without a note the arrow is left out too, and only caption and value remain.
   */
  note?: string
  /**
   * Gives the direction of the change and is used as the icon's name as well.
   */
  arrow: 'up' | 'down'
  accent: string
  isLarge: boolean
}

/**
 * The value stays on one line and shrinks to fit, because two blocks may have to share a row.
 */
const Block = ({ caption, value, note, arrow, accent, isLarge }: BlockProps) => (
  <Box alignItems="center" gap={isLarge ? 'spacingX4' : 'spacingX3'} flexShrink={1}>
    <Text variant="fontT2" color="colorTextNormal">
      {caption}
    </Text>
    <Text
      color="colorTextMain"
      lineHeight={px(isLarge ? 44 : 30)}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={numberFont(px(isLarge ? 36 : 24))}
    >
      {value}
    </Text>
    {!!note && (
      <Flex>
        <IconFont name={arrow} size={px(14)} color={accent} />
        <Text variant={isLarge ? 'fontT2' : 'fontT1'} style={{ color: accent }}>
          {note}
        </Text>
      </Flex>
    )}
  </Box>
)

const INSTALLMENT_ACCENT = '#D27F3A'

/** The changes for one product: side by side and small, or one above the other and large. */
function SubView({
  change,
  isInstallment,
  isCompact,
}: { change: OfferChange } & Record<'isInstallment' | 'isCompact', boolean>) {
  // Read in both cases, since a hook must not be called conditionally; the installment card then
  // uses its own colour instead.
  const brand = useLoanAccent()
  const { currentCreditLimit, changeCreditLimit, currentRate, changeRate } = change
  // Spread into both blocks. `isLarge` is the opposite of `isCompact`, so a card that stands alone
  // gets the big figures.
  const look = { accent: isInstallment ? INSTALLMENT_ACCENT : brand, isLarge: !isCompact }
  // A compact installment card shows its current limit even if only the rate changed, then without
  // a note. Any other card shows the limit only if it changed. With a limit of 10,000,000, no
  // limit change and a rate change, the compact installment card has two blocks and the cash card
  // one. The dividing line needs both changes, so it is missing in either.
  return (
    <Card gap="spacingX6" marginTop="spacingX6">
      <Text variant="fontT3_M" textAlign="center" style={{ color: look.accent }}>
        {isInstallment ? 'Installment Loan' : 'Cash Loan'}
      </Text>
      <Box
        flexDirection={isCompact ? 'row' : 'column'}
        justifyContent="space-evenly"
        gap={isCompact ? 'spacingX4' : 'spacingX12'}
      >
        {!!(isInstallment && isCompact ? currentCreditLimit : changeCreditLimit) && (
          <Block
            {...look}
            caption="Loan Amount"
            value={`₦${amountFormat(currentCreditLimit)}`}
            arrow="up"
            note={changeCreditLimit ? `Increased ₦${amountFormat(changeCreditLimit)}` : undefined}
          />
        )}
        {isCompact && !!changeCreditLimit && !!changeRate && (
          <Box width={1} height={px(15)} alignSelf="center" backgroundColor="colorTextDisable" />
        )}
        {!!changeRate && (
          <Block
            {...look}
            caption="Interest Rate"
            value={percentText(currentRate)}
            arrow="down"
            note={`Reduced ${percentText(changeRate)}`}
          />
        )}
      </Box>
    </Card>
  )
}

/**
 * A change of 0 counts as none, just like a missing one, and a change in either figure is enough.
 */
const hasChanged = ({ changeCreditLimit, changeRate }: OfferChange) => !!changeCreditLimit || !!changeRate

/** The result of an assessment, for one product or for two side by side. */
export function DoubleIncreaseRate({ cashChange = {}, installmentChange = {}, raiseJobStatus }: Reassessment) {
  // The empty defaults in the parameters make a product that the reply leaves out count as
  // unchanged.
  const [installment, cash] = [hasChanged(installmentChange), hasChanged(cashChange)]
  // Small figures side by side are used only if both products changed; a single card gets the
  // large layout.
  const isCompact = installment && cash
  // With no card to show, the status tells an assessment that is still running from one that ended
  // without changes.
  return (
    <>
      {installment && <SubView change={installmentChange} isInstallment isCompact={isCompact} />}
      {cash && <SubView change={cashChange} isInstallment={false} isCompact={isCompact} />}
      {!installment && !cash && (
        <Card gap="spacingX6" marginTop="spacingX6">
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            {raiseJobStatus === RAISE_JOB_STATUS.Pending
              ? 'We are assessing your offer. Please come back in a moment.'
              : 'Your limit and interest rate have not changed.'}
          </Text>
        </Card>
      )}
    </>
  )
}
