/*
 * Holds the dialogs that offer a next step after a loan: a repayment card, the first due date,
 * another loan or an upgrade. Each of them gets its visibility, content and close handling from
 * useOffer and its shell from CentredCard. A caller opens a dialog through its ref and passes the
 * content along, so the bodies must cope with content that is still undefined. Buttons wrap their
 * action in closeAnd, which fixes the order: hide, tell the caller, then act.
 */
import { useNavigation } from '@react-navigation/native'
import { Celebration, Lightning } from 'app/assets/loan/home/offers'
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { CachedImageView, DashedLine, RichTextRenderer } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { AdaptStyleSheet, formatLocalTime, getAmountWithCurrency, numberFont, shortNaira, wholeNaira } from 'app/utils'
import { Box, Button, Flex, type GlyphName, IconFont, isIOS, palette, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { toBorrow } from '../../../actions/borrow'
import type { LoanHomeContext } from '../../../actions/borrowPrepare'
import type { BorrowAgainData } from '../../../api/homeService'
import { CardText, CardTitle, CentredCard } from '../../../components/CentredCard'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import { percentText } from '../../../shared/amounts'
import {
  fontColorHtmlToSpan,
  MULTI_LOAN_POPUP_HEADER,
  type MultiLoanInfo,
  themedPopupSummaryHtml,
} from '../../../shared/multiLoan'
import { Emblem } from './Emblem'

/** Dialogs that can follow a loan. */

interface OfferProps<Content> {
  ref: DialogRef<Content>
  /** Called after any button or mark has closed the dialog. */
  onClosed?: () => void
}

/**
 * Joins useDialog to navigation and to one way of closing. frame is spread on CentredCard and its
 * onClose is closeAnd without an action, so dismissing the card informs the caller just as a
 * button does.
 */
function useOffer<Content>({ ref, onClosed }: OfferProps<Content>) {
  const { visible, content, hide } = useDialog(ref)
  const navigation = useNavigation<Navigation>()
  /** Closes the dialog, then runs the button's action. */
  const closeAnd = (action?: () => void) => () => {
    // Hiding first keeps the dialog from covering a page that the action opens.
    hide()
    onClosed?.()
    action?.()
  }
  return { content, navigation, closeAnd, frame: { visible, onClose: closeAnd() } }
}

/**
 * The theme's main text colour becomes the fill and white the label. The props come last, so title
 * and onPress reach the Button unchanged.
 */
const DarkButton = (props: { title: string; onPress: () => void }) => {
  const { colors } = useTheme()
  const ink = { backgroundColor: colors.colorTextMain, borderColor: colors.colorTextMain }
  return <Button block marginTop="spacingX8" style={ink} textStyle={{ color: colors.white }} {...props} />
}

/**
 * Takes no content, hence the void. Only Confirm leads on to BankAuth; dismissing the card changes
 * nothing.
 */
export function AutoRepayCardDialog(props: OfferProps<void>) {
  const { frame, closeAnd, navigation } = useOffer(props)
  const toCards = () => navigation.navigate('BankAuth', { isUseAlone: true, scene: 'LOAN_BORROW_RESULT' })
  return (
    <CentredCard {...frame}>
      <Emblem name="Exchange" color={useLoanAccent()} />
      <CardTitle>Automatic repayment</CardTitle>
      <CardText>
        Choose your frequently used bank card to enable auto repayment to avoid overdue charges and protect your credit.
      </CardText>
      <LoanButton title="Confirm" marginTop="spacingX8" onPress={closeAnd(toCards)} />
    </CentredCard>
  )
}

export interface FirstRepayDate {
  repaymentDate?: number
  accountType?: number
}

/** Repaying for the first time on time raises the limit by up to this amount, in minor units. */
const FIRST_INCREASE = 1_000_000

/**
 * Shows month and day of the due date without the year. The promised increase is 1_000_000 minor
 * units, which is 10,000 naira at 100 kobo each.
 */
export function FirstRepayDateDialog(props: OfferProps<FirstRepayDate>) {
  const { frame, closeAnd, content } = useOffer(props)
  const isBusiness = content?.accountType === ACCOUNT_TYPE.BUSINESS_LOAN
  const accent = useLoanAccent(isBusiness)
  return (
    <CentredCard {...frame}>
      <Emblem name="Calendar" color={accent} />
      <CardTitle>First Repay Date</CardTitle>
      <Text style={[styles.large, { color: accent }]}>{formatLocalTime(content?.repaymentDate, 'MMM DD')}</Text>
      <CardText>
        For the first on-time repayment，you can get loan amount increase{' '}
        <Text color="colorTextMain" fontWeight="bold">
          {wholeNaira(FIRST_INCREASE)}
        </Text>{' '}
        (up to)
      </CardText>
      <LoanButton
        title="How to Repay"
        marginTop="spacingX8"
        useThemePrimary={isBusiness}
        onPress={closeAnd(() => pageToWebView('/h5/help/how-to-repay'))}
      />
    </CentredCard>
  )
}

export interface BorrowAgainOffer {
  accountType?: number
  responseData?: BorrowAgainData
}

/**
 * A caller may leave out the two refs among the options, but then Borrow only closes the dialog.
 */
type BorrowAgainProps = OfferProps<BorrowAgainOffer> & { borrowPrepareOptions?: Partial<LoanHomeContext> }

/**
 * The value stays on one line and shrinks to fit, so a long amount does not break the equal
 * columns.
 */
const Column = ({ label, value }: { label: string; value: string }) => (
  <Box flex={1} alignItems="center" gap="spacingX2">
    <Text variant="fontT2" color="colorTextNormal">
      {label}
    </Text>
    <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
      {value}
    </Text>
  </Box>
)

/**
 * One body for both products: isCash picks the name, icon, second column, button and the codes
 * sent with the request. The second figure is maxLoanDays for a cash loan and the term count of
 * riskLevelResp otherwise, each 0 when missing.
 */
function BorrowAgainDialog({ isCash, ...props }: BorrowAgainProps & { isCash: boolean }) {
  const { frame, closeAnd, content, navigation } = useOffer(props)
  const { colors } = useTheme()
  const accent = useLoanAccent()
  // Empty defaults let the dialog render before any offer is passed in.
  const { loanConfig: config = {}, creditCard } = content?.responseData ?? {}

  function borrow() {
    const { actionSheetRef, overHeaderAlertRef, ...options } = props.borrowPrepareOptions ?? {}
    // Besides stopping the action, the check narrows both refs from optional to present for the
    // call below.
    if (!actionSheetRef || !overHeaderAlertRef) return
    const product = isCash ? 'CASH_LOAN' : 'INSTALLMENT_LOAN'
    // The offer's own loanProduct goes before the general code of the product. The caller's
    // options are spread first, so accountType, loanAmount and productSubId set here override
    // theirs. productSubId falls back to the credit card's when the config has none.
    toBorrow(navigation, config.loanProduct ?? LOAN_PRODUCT[product], {
      ...{ ...options, actionSheetRef, overHeaderAlertRef },
      accountType: ACCOUNT_TYPE[product],
      loanAmount: config.availableAmount,
      productSubId: config.productSubId ?? creditCard?.productSubId,
    })
  }

  return (
    <CentredCard {...frame}>
      <Celebration />
      <Box marginVertical="spacingX6">
        <DashedLine borderColor={colors.colorSeparateLineDark} />
      </Box>
      <Flex justifyContent="center" gap="spacingX3">
        <IconFont name={isCash ? 'LoanFill' : 'Calendar'} size={px(20)} color={accent} />
        <Text variant="fontT4_M" color="colorTextMain">
          {isCash ? 'Single Repay Loan' : 'Installment Loan'}
        </Text>
      </Flex>
      <Flex marginTop="spacingX8">
        <Column label="Loanable Amount" value={wholeNaira(config.availableAmount)} />
        {isCash ? (
          <Column label="Loan Period" value={`${config.maxLoanDays ?? 0} days`} />
        ) : (
          <Column label="Repay in" value={`${config.riskLevelResp?.term ?? 0} Terms`} />
        )}
      </Flex>
      <CardText>
        Daily interest <Text style={{ color: accent }}>{percentText(config.loanRatio)}</Text>
      </CardText>
      {isCash ? (
        <LoanButton title="Borrow" marginTop="spacingX8" onPress={closeAnd(borrow)} />
      ) : (
        <DarkButton title="Borrow" onPress={closeAnd(borrow)} />
      )}
    </CentredCard>
  )
}

/**
 * isCash follows the spread, so a caller's props cannot switch the product.
 */
export const CashBorrowAgainDialog = (props: BorrowAgainProps) => <BorrowAgainDialog {...props} isCash />

export const InstallmentBorrowAgainDialog = (props: BorrowAgainProps) => <BorrowAgainDialog {...props} isCash={false} />

const Benefit = ({ icon, children }: { icon: GlyphName; children: ReactNode }) => (
  <Flex gap="spacingX4" marginTop="spacingX6">
    <IconFont name={icon} size={px(18)} color={useLoanAccent()} />
    <Text variant="fontT3" color="colorTextMain" flex={1}>
      {children}
    </Text>
  </Flex>
)

/**
 * Unlike the borrow-again dialogs it takes BorrowAgainData directly, not wrapped in responseData.
 * Its link opens AboutInstallmentLoan with 500_000, whose example then speaks of 4 terms of 125000
 * minor units each.
 */
export function UpgradeInstallmentDialog(props: OfferProps<BorrowAgainData>) {
  const { frame, closeAnd, content, navigation } = useOffer(props)
  const { availableAmount, riskLevelResp, loanRatio } = content?.loanConfig ?? {}
  // On iOS the expression ends at true and Apply just closes the dialog; elsewhere the host's
  // upgrade page opens.
  const apply = () => isIOS() || RNBridge.navigateToPage('/credit_score/ol_upgrade_installment_activity')
  return (
    <CentredCard {...frame}>
      <CardTitle>{'Congratulations on \napplying for installment products'}</CardTitle>
      <Benefit icon="LoanFill">
        Up to {getAmountWithCurrency(availableAmount)}, repay in {riskLevelResp?.term ?? 0} Terms
      </Benefit>
      <Benefit icon="InterestSet">Daily interest {percentText(loanRatio)}</Benefit>
      <Celebration />
      <DarkButton title="Apply" onPress={closeAnd(apply)} />
      <Button
        type="text"
        title="Learn more about installment"
        icon={<IconFont name="right" size={px(16)} color={palette.slate} />}
        marginTop="spacingX4"
        style={styles.link}
        textStyle={styles.linkText}
        onPress={closeAnd(() => navigation.navigate('AboutInstallmentLoan', { amount: 500_000 }))}
      />
    </CentredCard>
  )
}

export function MultiLoanClaimDialog(props: OfferProps<MultiLoanInfo | undefined>) {
  const { frame, closeAnd, content: info, navigation } = useOffer(props)
  const { colors, theme } = useTheme()
  const { isAppV710OrAbove } = useVeltoCashPrimaryColor()
  // Follows the hooks, which have to run in the same order on each render. The code below can then
  // read info unchecked.
  if (!info) return null
  const isDark = theme === 'dark'
  // The key is put together from two flags: both set give borrowResultGreenDark, neither gives
  // borrowResult. MULTI_LOAN_POPUP_HEADER therefore needs an entry for all four combinations.
  const header = MULTI_LOAN_POPUP_HEADER[`borrowResult${isAppV710OrAbove ? 'Green' : ''}${isDark ? 'Dark' : ''}`]
  const borrow = () => navigation.navigate('LoanBorrowHome', { accountType: ACCOUNT_TYPE.INSTALLMENT_LOAN })
  const line = <Box backgroundColor="colorSeparateLineDark" style={styles.line} />
  // The summary passes through themedPopupSummaryHtml before fontColorHtmlToSpan, and
  // RichTextRenderer gets the result; an empty summary leaves the block out.
  return (
    <CentredCard {...frame} style={styles.clipped}>
      <Box style={styles.header}>
        <CachedImageView source={{ uri: header }} resizeMode="cover" style={styles.picture} />
      </Box>
      <Flex justifyContent="center" gap="spacingX3" backgroundColor="white" style={styles.product}>
        {line}
        <Lightning size={px(20)} />
        <Text variant="fontT4_M" color="colorTextMain">
          Velto Loan
        </Text>
        {line}
      </Flex>
      {!!info.popupSummary && (
        <RichTextRenderer
          htmlContent={fontColorHtmlToSpan(themedPopupSummaryHtml(info.popupSummary, isDark))}
          textStyle={[styles.summary, { color: colors.colorTextMain }]}
        />
      )}
      <Flex
        backgroundColor="colorBackgroundGray"
        borderRadius="borderRadiusX6"
        padding="spacingX8"
        marginTop="spacingX6"
      >
        <Column label="Instant Available Loan" value={shortNaira(info.availableAmount)} />
      </Flex>
      <LoanButton title={info.popupCtaText} marginTop="spacingX8" onPress={closeAnd(borrow)} />
    </CentredCard>
  )
}

/**
 * The header's negative margins widen the picture beyond the card's content area. product is
 * pulled up by 52 to overlap the picture's lower edge with its rounded top corners, and clipped
 * cuts off what passes the card's outline. A picture 375 wide is 173 high.
 */
const styles = AdaptStyleSheet.create({
  large: { ...numberFont(32), marginTop: 4, textAlign: 'center' },
  figure: { ...numberFont(24), lineHeight: 30 },
  link: { alignSelf: 'center' },
  linkText: { color: palette.slate },
  clipped: { overflow: 'hidden' },
  header: { marginTop: -20, marginHorizontal: -24 },
  picture: { width: '100%', aspectRatio: 375 / 173 },
  product: {
    marginTop: -52,
    marginHorizontal: -24,
    paddingTop: 20,
    paddingBottom: 14,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  line: { width: 28, height: 1 },
  summary: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
})
