/*
 * Draws the two windows of a Tillora coupon: the terms for a newcomer, and the result of an order.
 * The order itself is not handled here; useCouponUse says which dialog is due, for which coupon
 * and with what message, and gets the confirm and close presses back. Both bodies share one Modal,
 * whose header and ground change with the body. TilloraResultDialog can also show a paid amount,
 * but the window here uses it only for orders that were not paid.
 */
import { RocketPicture } from 'app/assets/coupon/pictures'
import { pageToWebView } from 'app/bridge/links'
import { AdaptStyleSheet, amountFormat, numberFont, shortAmount, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, Modal, palette, px, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable, View } from 'react-native'
import type { useCouponUse } from '../useCouponUse'

const PURPLE = '#6306b2'
/**
 * Sets the border along with the ground, so that no other colour frames the button.
 */
const filled = (color: string) => ({ backgroundColor: color, borderColor: color })

const openTerms = () =>
  pageToWebView('/h5/conditions/ng/tillora?showTitle=true', {
    extra_title: 'Terms and Conditions',
    extra_Btn1Text: 'Confirm',
  })

/** Members without a Tillora account first accept its terms. */
function TilloraNewUserUseCouponDialog(props: { coupon_amount?: number; loading: boolean; onConfirm: () => void }) {
  // Accepted from the start. When it is off, the button turns pale but can still be pressed, and
  // the press does nothing. The choice stays in this dialog: useCouponUse hears of a confirm, not
  // of the box.
  const [isAccepted, setIsAccepted] = useState(true)
  return (
    <Box paddingHorizontal="spacingX10" paddingBottom="spacingX10" gap="spacingX6">
      <Text variant="fontT6" color="colorTextMain" textAlign="center">
        ₦{amountFormat(props.coupon_amount, 1)} Will Be Paid Directly Into Your Tillora Account
      </Text>
      <Text variant="fontT3" color="colorTextNormal" textAlign="center">
        You can withdraw for free anytime and earn interest daily.
      </Text>
      <Button
        block
        title="Confirm"
        loading={props.loading}
        onPress={() => isAccepted && props.onConfirm()}
        style={[styles.confirm, filled(isAccepted ? PURPLE : '#caaee4')]}
      />
      <Flex justifyContent="center" gap="spacingX2">
        <Pressable
          accessibilityRole="checkbox"
          accessibilityLabel="Accept the terms"
          accessibilityState={{ checked: isAccepted }}
          hitSlop={14}
          onPress={() => setIsAccepted(!isAccepted)}
        >
          <IconFont
            name={isAccepted ? 'checkCircleFilled' : 'CircleOutline'}
            size={px(16)}
            color={isAccepted ? palette.purple : palette.grey}
          />
        </Pressable>
        <Text variant="fontT1" color="colorTextNormal" flexShrink={1}>
          Click confirm to accept{' '}
          <Text accessibilityRole="link" color="colorLink" onPress={unlessFastClick(openTerms)}>
            Terms and Conditions
          </Text>{' '}
          for Tillora
        </Text>
      </Flex>
    </Box>
  )
}

interface ResultProps {
  /** True when the amount was paid. */
  orderState?: boolean
  coupon_amount?: number
  err_msg?: string
  nav: () => void
}

/**
 * The amount shows for a refusal too; the paid line and the rocket's flight are what mark a
 * payment. Both depend on orderState, which defaults to false, so a caller that leaves it out does
 * not claim that money was paid.
 */
export function TilloraResultDialog({ orderState = false, coupon_amount, err_msg, nav }: ResultProps) {
  return (
    <>
      <View style={styles.rocket}>
        <RocketPicture width={px(148)} flies={orderState} />
      </View>
      <Box backgroundColor="colorBackgroundWhite" borderRadius="borderRadiusX12" style={styles.result}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          ₦{shortAmount(coupon_amount)}
        </Text>
        {orderState && (
          <Text variant="fontT3" color="colorTextMain">
            Has been paid into your Tillora
          </Text>
        )}
        <Text variant="fontT2" color="colorTextNormal" textAlign="center">
          {err_msg}
        </Text>
        <Button size="middle" title="Okay" onPress={nav} style={[styles.okay, filled(PURPLE)]} />
      </Box>
    </>
  )
}

/** One window for both, so that the second can follow the first at once. */
export function TilloraDialogs({ use }: { use: ReturnType<typeof useCouponUse> }) {
  const { dialog, coupon, message, closeDialogs, isConfirming, confirmAsNewcomer } = use
  // Remembers the last dialog after dialog itself is cleared. When a result closes, visible turns
  // false but shown stays 'result', so the body does not change while the window goes away.
  // Without it the newcomer's form would appear at that moment, since that is drawn for anything
  // but 'result'.
  const [shown, setShown] = useState(dialog)
  // Set while rendering and not in an effect, so React renders again before anything is shown and
  // a new dialog does not appear with the old body. The comparison with shown is what ends the
  // repetition.
  if (dialog && dialog !== shown) setShown(dialog)
  // The result brings its own white box with a rocket rising above it, so the window drops its
  // header and its ground for it.
  const isResult = shown === 'result'
  return (
    <Modal
      visible={!!dialog}
      position="center"
      header={!isResult}
      maskClosable={false}
      onClose={closeDialogs}
      bodyContainerStyle={[styles.window, isResult && { backgroundColor: 'transparent' }]}
    >
      {isResult ? (
        <TilloraResultDialog
          orderState={false}
          coupon_amount={coupon.nominaValue}
          err_msg={message}
          nav={closeDialogs}
        />
      ) : (
        <TilloraNewUserUseCouponDialog
          coupon_amount={coupon.nominaValue}
          loading={isConfirming}
          onConfirm={confirmAsNewcomer}
        />
      )}
    </Modal>
  )
}

/**
 * The rocket's margin of -52 pulls the result's box up beneath it, and zIndex keeps the rocket in
 * front. The box's top padding of 60 has to stay larger than that overlap: it leaves 8 between the
 * rocket and the amount.
 */
const styles = AdaptStyleSheet.create({
  window: { marginHorizontal: 20, borderRadius: px(24) },
  confirm: { height: 44, marginTop: 4 },
  rocket: { alignSelf: 'center', marginBottom: -52, zIndex: 1 },
  result: { alignItems: 'center', gap: px(8), padding: 24, paddingTop: 60 },
  amount: numberFont(40, '#38d79f'),
  okay: { alignSelf: 'center', width: 140, marginTop: 8 },
})
