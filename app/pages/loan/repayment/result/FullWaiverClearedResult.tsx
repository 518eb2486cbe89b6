/*
 * Tells the borrower that a full waiver has cleared the loan and offers to borrow again. The route
 * says which account was cleared; the loan home data is then read to find that account's product
 * and limit. The message does not depend on that data, which fills only the card below it. Every
 * way out goes through one function that returns to the loan home and has it refreshed, while the
 * Borrow button hands over to the shared borrowing action.
 */
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { CachedImageView, Card, Figure, WhenRead } from 'app/components'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconFont, px, Text } from 'design-kit'
import { useRef } from 'react'
import { toBorrow } from '../../actions/borrow'
import { queryLoanHomeData } from '../../api/homeService'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { CreditAlertDialog, LoanActionSheet, type MessageHost } from '../../credit'
import { formatLoanHomeAmount } from '../../shared/amounts'
import { FULL_WAIVER_CLEARED_PARTY_IMAGE_URL } from '../../waiver'
import { Heading, Note } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { navigateBackToLoanHome } from '../wayBack'

/**
 * Names the product for an account type when neither the home data nor the route does. A type that
 * is not listed ends up as a cash loan.
 */
const PRODUCTS: Record<number, string> = {
  [ACCOUNT_TYPE.VELTO]: LOAN_PRODUCT.YA_CARD,
  [ACCOUNT_TYPE.INSTALLMENT_LOAN]: LOAN_PRODUCT.INSTALLMENT_LOAN,
}

/**
 * `as const` keeps each entry a pair and the icon names literal. The text is also the React key,
 * so two entries must not share it.
 */
const META = [
  ['InterestSet', 'Interest by the day'],
  ['Calendar', 'Repay at any time'],
] as const

interface FullWaiverClearedResultProps {
  navigation: Navigation
  route: { params?: { accountType?: number; loanProduct?: string } }
}

/** A full waiver has cleared the loan; the limit is free again. */
export default function FullWaiverClearedResult({ navigation, route: { params = {} } }: FullWaiverClearedResultProps) {
  // Text such as '7' becomes a number; 0, an empty value or one that is no number becomes
  // undefined.
  const accountType = Number(params.accountType) || undefined
  const accent = useLoanAccent()
  // Handles to the sheet and the dialog rendered at the end. The borrowing action gets both, so
  // they have to stay mounted beside the page even while the card has no data.
  const actionSheetRef = useRef<MessageHost>(null)
  const overHeaderAlertRef = useRef<MessageHost>(null)
  const load = useLoad(
    async () => {
      const { data } = await queryLoanHomeData()
      // The product is wrapped in an object, so that data without a match differs from data that
      // has not loaded.
      return { product: data?.productContentInfo?.find(one => one.accountType === accountType) }
    },
    { keepsFresh: true },
  )
  const product = load.data?.product
  // A balance of 0 is kept and does not fall back on the amount. With a balance of 0 and an amount
  // of 500000 the limit is 0: the badge and the figure disappear and the card asks 'Need money
  // again?'.
  const limit = product?.availableBalance ?? product?.amount

  function onBorrow() {
    // Goes from the most to the least specific source. `||` also passes over an empty string, so
    // the borrowing action does not get a blank product.
    const loanProduct =
      product?.loanProduct || params.loanProduct || PRODUCTS[accountType ?? 0] || LOAN_PRODUCT.CASH_LOAN
    toBorrow(navigation, loanProduct, { actionSheetRef, overHeaderAlertRef })
  }
  // Shared by the header, the footer button and the back key. The second of two quick taps is
  // dropped, so that the navigation does not run twice.
  function leave() {
    if (isFastClick()) return
    // The home still holds figures from before the waiver, hence the request to refresh it; this
    // screen closes because its message is done with.
    void navigateBackToLoanHome({
      accountType,
      routeParams: params,
      closeSelf: true,
      refreshLoanHome: true,
      navigation,
    })
  }
  useBackHandler(navigation, leave)

  // Only the card waits for the home data. The good news and the way back stay on the screen when
  // that request is slow or fails.
  return (
    <>
      <RepayPage title="" onBack={leave} footer={<LoanButton type="secondary" title="Back to Home" onPress={leave} />}>
        <Box alignItems="center" gap="spacingX6" marginVertical="spacingX4">
          <CachedImageView
            source={{ uri: FULL_WAIVER_CLEARED_PARTY_IMAGE_URL }}
            resizeMode="contain"
            style={{ width: px(255), height: px(109) }}
          />
          <Heading size={18}>Your loan is cleared!</Heading>
          <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)}>
            We have cancelled what was left. You owe nothing more on this loan.
          </Text>
        </Box>
        <WhenRead load={load}>
          <Card gap="spacingX6">
            <Flex gap="spacingX4">
              <Heading flex={1}>{product?.productTitle || 'Your credit'}</Heading>
              {!!limit && (
                <Box
                  paddingHorizontal="spacingX3"
                  paddingVertical="spacingX1"
                  borderRadius="borderRadiusX2"
                  backgroundColor="colorSuccessBackground"
                >
                  <Note color="colorSuccess">Ready to use</Note>
                </Box>
              )}
            </Flex>
            <Flex gap="spacingX6">
              <Box flex={1}>
                <Text variant="fontT3" color="colorTextNormal">
                  {limit ? 'Available Amount' : 'Need money again?'}
                </Text>
                {!!limit && (
                  <Figure size={32} numberOfLines={1} adjustsFontSizeToFit>
                    {formatLoanHomeAmount(limit)}
                  </Figure>
                )}
              </Box>
              <LoanButton
                block={false}
                size="middle"
                title="Borrow"
                style={{ alignSelf: 'center' }}
                onPress={onBorrow}
              />
            </Flex>
            <Flex gap="spacingX8">
              {META.map(([icon, text]) => (
                <Flex key={text} gap="spacingX2">
                  <IconFont name={icon} size={px(14)} color={accent} />
                  <Note>{text}</Note>
                </Flex>
              ))}
            </Flex>
          </Card>
        </WhenRead>
      </RepayPage>
      <LoanActionSheet ref={actionSheetRef} />
      <CreditAlertDialog ref={overHeaderAlertRef} />
    </>
  )
}
