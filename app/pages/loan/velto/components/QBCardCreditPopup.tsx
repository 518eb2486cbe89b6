/*
 * Draws the dialog that offers the VeltoPay upgrade. The parent opens it through the ref that
 * useDialog serves, and Popup's onClose hides it again. The upgrade button and the terms link only
 * call their callbacks and never call hide. An effect follows the visible flag from render to
 * render and tells the parent when the dialog has gone from shown to hidden. An amount of 0, or
 * none, leaves out the "Up to" figure.
 */
import { VeltoWordmark } from 'app/assets/loan/logos'
import { Figure } from 'app/components'
import { Box, Flex, IconFont, Popup, palette, px, Text } from 'design-kit'
import { Fragment, useEffect, useEffectEvent, useRef } from 'react'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { type DialogRef, useDialog } from '../../components/useDialog'
import { Heading, Note } from '../../repayment'
import { formatLoanHomeAmount } from '../../shared/amounts'

/**
 * Each title is also the React key of its column, so titles have to stay distinct. A separator
 * goes before each column but the first: three entries give two lines.
 */
const FEATURES = [
  { icon: 'Schedule', title: 'Pay Now', line: 'Repay Later' },
  { icon: 'InterestSet', title: 'Rates from', line: '0.5% daily' },
  { icon: 'Assets', title: 'Pay online', line: '& in-store' },
] as const

interface QBCardCreditPopupProps {
  ref: DialogRef
  /** The offered limit, in minor units. */
  amount?: number
  onUpgrade: () => void
  onTerms: () => void
  onDidHide: () => void
}

/** Offers the credit line of the card. */
export function QBCardCreditPopup({ ref, amount, onUpgrade, onTerms, onDidHide }: QBCardCreditPopupProps) {
  const accent = useLoanAccent()
  const { visible, hide } = useDialog(ref)
  // Starts as false, so the first effect run on a hidden dialog does not count as a hide.
  const wasVisible = useRef(false)
  // Lets the effect call the latest onDidHide without depending on it, so a callback that is new
  // on every render does not run the effect again.
  const didHide = useEffectEvent(onDidHide)
  useEffect(() => {
    // For visible going false, true, false, this calls didHide once, at the last step. Unmounting
    // while shown does not call it, as the effect has no cleanup.
    if (wasVisible.current && !visible) didHide()
    // Has to come after the comparison: set earlier, both values would be equal and no hide would
    // be noticed.
    wasVisible.current = visible
  }, [visible])

  return (
    <Popup visible={visible} onClose={hide}>
      <Box paddingHorizontal="spacingX8" paddingBottom="spacingX8" gap="spacingX6">
        <Heading size={18} textAlign="center">
          Upgrade to VeltoPay
        </Heading>
        {!!amount && (
          <Box alignSelf="center">
            <Box
              alignSelf="flex-end"
              paddingHorizontal="spacingX3"
              borderRadius="borderRadiusX4"
              style={{ backgroundColor: palette.green }}
            >
              <Text color="iconWhite" fontSize={px(10)} lineHeight={px(16)}>
                Up to
              </Text>
            </Box>
            <Figure size={44}>{formatLoanHomeAmount(amount)}</Figure>
          </Box>
        )}
        <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" paddingVertical="spacingX6">
          {FEATURES.map(({ icon, title, line }, index) => (
            <Fragment key={title}>
              {index > 0 && <Box width={1} height={px(40)} backgroundColor="colorSeparateLine" />}
              <Box flex={1} alignItems="center" gap="spacingX1">
                <IconFont name={icon} size={px(24)} color={accent} />
                <Heading size={13}>{title}</Heading>
                <Note>{line}</Note>
              </Box>
            </Fragment>
          ))}
        </Flex>
        <Flex justifyContent="center" gap="spacingX2">
          <Note color="colorTextAssist">Credit provided by</Note>
          <VeltoWordmark width={px(56)} height={px(16)} color={accent} />
        </Flex>
        <Note textAlign="center">
          By upgrading you accept the{' '}
          <Note role="link" color="colorTextMain" textDecorationLine="underline" onPress={onTerms}>
            Terms and conditions
          </Note>
        </Note>
        <LoanButton title="Upgrade Now" style={{ height: px(46) }} onPress={onUpgrade} />
      </Box>
    </Popup>
  )
}
