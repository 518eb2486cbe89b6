/*
 * Renders the two outcomes of an application for a high-value installment loan. The granted page
 * is drawn in fixed colours, a gold card on black, and doesn't follow the theme; the refusal fills
 * in the shared Verdict layout. The figures come from installmentFigures in the model, and the
 * Borrow button stays available even when they could not be loaded.
 */
import { AdaptStyleSheet, getAmountWithCurrency, mediumFont, pxToDp, rateFmt } from 'app/utils'
import { Box, Button, Flex, LinearGradient, Text } from 'design-kit'
import { LoanButton } from '../../components/LoanButton'
import { CreditPicture } from '../components/CreditPicture'
import { Verdict } from '../components/Verdict'
import { FittedFigure } from './components/parts'
import type { InstallmentFigures } from './model'

/**
 * Colours the facts on the gold card as well as the button's fill and border, so they change
 * together.
 */
const NAVY = '#121A3A'

/**
 * Each fact takes an equal share of its row, which keeps the two terms balanced on either side of
 * the divider. The value arrives already formatted.
 */
const Fact = ({ label, size, value }: { label: string; size: number; value: string }) => (
  <Box flex={1} alignItems="center" gap="spacingX2">
    <Text variant="fontT2" style={{ color: NAVY }}>
      {label}
    </Text>
    <FittedFigure size={size} color={NAVY}>
      {value}
    </FittedFigure>
  </Box>
)

/**
 * Picked from the model's type, so that renaming a figure there fails to compile here. onBorrow is
 * required, as this page has no navigation of its own to fall back on.
 */
type HighValueProps = Pick<InstallmentFigures, 'availableBalance' | 'maxLoanDays' | 'installInterest'> & {
  onBorrow: () => void
}

/**
 * The test is for undefined because a balance of 0 is a known balance and is shown. While the loan
 * is unknown, the period and the rate are mere defaults of 0, so they are hidden along with the
 * amount.
 */
export const HighValueInstallmentOpenSuccess = ({
  availableBalance,
  maxLoanDays,
  installInterest,
  onBorrow,
}: HighValueProps) => (
  <Box flex={1} overflow="hidden" style={styles.page}>
    <CreditPicture name="confetti" width={328} height={140} style={styles.confetti} />
    <Text accessibilityRole="header" color="iconWhite" style={styles.headline}>
      Congratulations on enjoying installment loans
    </Text>
    <LinearGradient colors={['#FFD67E', '#CB9C4D']} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={styles.card}>
      {availableBalance !== undefined && (
        <>
          <Flex>
            <Fact label="Loanable Amount" size={36} value={getAmountWithCurrency(availableBalance, true)} />
          </Flex>
          <Flex style={styles.terms}>
            <Fact label="Loan Period" size={18} value={`${maxLoanDays} Days`} />
            <Box style={styles.divider} />
            <Fact label="Daily Interest" size={18} value={rateFmt(installInterest)} />
          </Flex>
        </>
      )}
      <CreditPicture name="elite-badge" width={288} height={48} />
      <Button block title="Borrow" style={styles.button} textStyle={{ color: '#FFFFFF' }} onPress={onBorrow} />
    </LinearGradient>
  </Box>
)

export const HighValueInstallmentOpenFail = ({ onDone }: { onDone: () => void }) => (
  <Verdict
    picture={<CreditPicture name="review-failed" width={72} />}
    title="Your credit limit is failed"
    text="Please be patient as we review your documents. You'll be notified once the review is complete."
  >
    <LoanButton title="Confirm" onPress={onDone} />
  </Verdict>
)

/**
 * The confetti is positioned absolutely and takes up no room, so the headline, which comes later,
 * is laid over it. The card hides its overflow to keep its contents within the rounded corners.
 */
const styles = AdaptStyleSheet.create({
  page: { backgroundColor: '#000000', paddingBottom: 24 },
  confetti: { position: 'absolute', top: 0, opacity: 0.8 },
  headline: { ...mediumFont(24), lineHeight: 32, marginVertical: 36, marginHorizontal: 16, textAlign: 'center' },
  card: { padding: 20, gap: pxToDp(20), borderRadius: pxToDp(20), overflow: 'hidden' },
  terms: { paddingVertical: 12, borderRadius: pxToDp(12), backgroundColor: 'rgba(0,0,0,.08)' },
  divider: { width: 1, height: 28, backgroundColor: 'rgba(0,0,0,.15)' },
  button: { backgroundColor: NAVY, borderColor: NAVY },
})
