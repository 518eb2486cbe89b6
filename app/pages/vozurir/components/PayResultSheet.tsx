/*
 * Shows the outcome of an order in a bottom sheet. The result is first reduced to a variant, and
 * this variant selects the picture, the title, the amounts, the description and the buttons, with
 * the texts and figures coming from the payResult helpers. The outer component opens and closes
 * the sheet, the inner one draws the content. Nothing is stored here: the buttons call the parent,
 * and the sheet closes once the parent drops the result.
 */
import { tryCopyToClipboard } from 'app/bridge/clipboard'
import { BottomSheet, ResultPicture } from 'app/components'
import { AdaptStyleSheet, getAmountWithCurrency, mediumFont, numberFont, pxToDp } from 'app/utils'
import { Button, Flex, IconFont, Text, Toast, useTheme } from 'design-kit'
import { Pressable, View } from 'react-native'
import { ConfettiAnimation, SuccessAnimation } from '../assets/animations'
import { FreePartyPicture } from '../assets/pictures'
import { FALLBACK_COPY } from '../constants'
import { getUserAccountNumberFromBridge } from '../host'
import {
  getAmountRows,
  getDescription,
  getMainAmount,
  getStatusTitle,
  type PayResultVariant,
  resolvePayResultVariant,
} from '../payResult'
import type { OrderResult } from '../service'

interface PayResultSheetProps {
  /** The sheet is closed while this is undefined. */
  result?: OrderResult
  /**
   * Called by the sheet itself and by the button that quits or completes. The parent has to clear
   * `result` in it, as that alone closes the sheet.
   */
  onClose: () => void
  /** Gets a new code after a failed payment. */
  onRefresh: () => void
  /**
   * Offered only when the balance was too low, in place of the refresh.
   */
  onAddMoney: () => void
}

/** Shows the result of a payment with the code. */
export function PayResultSheet({ result, ...actions }: PayResultSheetProps) {
  // The content exists only together with a result, so the inner component can rely on having one.
  // It disappears as soon as the result is cleared.
  return (
    <BottomSheet visible={!!result} onClose={actions.onClose}>
      {result && <PayResult result={result} {...actions} />}
    </BottomSheet>
  )
}

/**
 * Resolves the variant once and hands it to every helper and child, so that title, amounts and
 * buttons agree. A free ride gets its own header with confetti, the other variants share a plain
 * one. The two failures named below get a quit button and a way out, either refreshing or adding
 * money; every other variant, a pending one included, gets a single button that closes.
 */
function PayResult({ result, onClose, onRefresh, onAddMoney }: PayResultSheetProps & { result: OrderResult }) {
  const variant = resolvePayResultVariant(result)
  const amount = getMainAmount(result, variant)
  const description = getDescription(result, variant)
  // Compared with undefined rather than tested for truth, so that an amount of 0 is still
  // formatted and shown.
  const amountText = amount === undefined ? undefined : getAmountWithCurrency(amount)
  return (
    <View style={styles.result}>
      {variant === 'successFree' ? (
        <View style={styles.hero}>
          <View style={styles.confetti}>
            <ConfettiAnimation size={pxToDp(183)} />
          </View>
          <FreePartyPicture size={pxToDp(80)} />
          <Text accessibilityRole="header" color="colorTextMain" style={styles.freeTitle}>
            {getStatusTitle(variant)}
          </Text>
          <Amount text={amountText} />
        </View>
      ) : (
        <>
          <Sign variant={variant} />
          <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
            {getStatusTitle(variant)}
          </Text>
          <Amount text={amountText} />
        </>
      )}
      <Details result={result} variant={variant} />
      {!!description && (
        <Text color="colorTextNormal" style={styles.description}>
          {description}
        </Text>
      )}
      {variant === 'failInsufficientBalance' && <AccountNumber />}
      <Flex gap="spacingX6" style={styles.buttons}>
        {variant === 'failInsufficientBalance' || variant === 'failGeneric' ? (
          <>
            <Flex.Item>
              <Button block type="secondary" title={FALLBACK_COPY.PAY_RESULT_QUIT} onPress={onClose} />
            </Flex.Item>
            <Flex.Item>
              {variant === 'failGeneric' ? (
                <Button block title={FALLBACK_COPY.PAY_RESULT_REFRESH} onPress={onRefresh} />
              ) : (
                <Button block title={FALLBACK_COPY.PAY_RESULT_ADD_MONEY} onPress={onAddMoney} />
              )}
            </Flex.Item>
          </>
        ) : (
          <Flex.Item>
            <Button block title={FALLBACK_COPY.PAY_RESULT_COMPLETE} onPress={onClose} />
          </Flex.Item>
        )}
      </Flex>
    </View>
  )
}

/**
 * Failures are recognised by the start of their name. A new failure variant must keep the prefix
 * "fail", or it would fall through to the success animation.
 */
function Sign({ variant }: { variant: PayResultVariant }) {
  if (variant === 'pending') return <ResultPicture name="pending" size={48} />
  if (variant.startsWith('fail')) return <ResultPicture name="fail" size={48} />
  return <SuccessAnimation size={pxToDp(64)} />
}

/**
 * Takes no space without a text. A long amount is set in smaller type until it fits on its one
 * line.
 */
const Amount = ({ text }: { text?: string }) =>
  text && (
    <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
      {text}
    </Text>
  )

/**
 * Without rows the block and its top margin are left out. The label is the key, so one variant
 * must not have two rows with the same label.
 */
function Details({ result, variant }: { result: OrderResult; variant: PayResultVariant }) {
  const rows = getAmountRows(result, variant)
  if (rows.length === 0) return null
  return (
    <View style={styles.details}>
      {rows.map(({ label, value, isDiscount }) => (
        <Flex key={label} justifyContent="space-between" style={styles.detail}>
          <Text color="colorTextAssist" style={styles.label}>
            {label}
          </Text>
          <Text color={isDiscount ? 'colorSuccess' : 'colorTextMain'} style={styles.value}>
            {value}
          </Text>
        </Flex>
      ))}
    </View>
  )
}

/** The account number to which a friend or another bank can send the missing amount. */
function AccountNumber() {
  const { colors } = useTheme()
  // Read from the host on each render. Without a number there is nothing to copy, so the whole row
  // is hidden.
  const number = getUserAccountNumberFromBridge()
  if (!number) return null
  // The promise is not awaited, but both of its outcomes are handled here, so a failed copy causes
  // no unhandled rejection. The toast appears only after the copy has succeeded.
  const copy = () =>
    void tryCopyToClipboard(number).then(
      () => Toast.success({ content: FALLBACK_COPY.PAY_RESULT_ACCOUNT_COPIED_TOAST }),
      // The number can still be read and copied by hand.
      () => {},
    )
  // The accessibility label is read in place of the texts inside, which is why it repeats the
  // number.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Copy account number ${number}`}
      onPress={copy}
      style={({ pressed }) => [
        styles.account,
        { backgroundColor: colors.colorBackgroundGray },
        pressed && styles.pressed,
      ]}
    >
      <Text color="colorTextAssist" style={styles.label}>
        Account Number
      </Text>
      <Flex>
        <Text color="colorTextMain" style={styles.value}>
          {number}
        </Text>
        <IconFont name="Copy" size={pxToDp(16)} color={colors.colorPrimary} style={styles.copy} />
      </Flex>
    </Pressable>
  )
}

/**
 * The confetti is as large as the hero is high, 183, and is positioned absolutely, so it lies
 * behind the picture and the title without pushing them down. The container centres its children
 * at their own width; the blocks that need the full width, such as the details with a label and a
 * value at opposite ends, therefore stretch themselves.
 */
const styles = AdaptStyleSheet.create({
  result: { alignItems: 'center', paddingTop: 56, paddingBottom: 16 },
  hero: { alignSelf: 'stretch', alignItems: 'center', height: 183, paddingTop: 24 },
  confetti: { position: 'absolute', top: 0 },
  freeTitle: { marginTop: 4, ...mediumFont(16, undefined, 'center') },
  title: { marginTop: 12, fontSize: 18, fontWeight: '600', textAlign: 'center' },
  amount: { marginTop: 8, maxWidth: '100%', ...numberFont(32, undefined, 'center') },
  details: { alignSelf: 'stretch', marginTop: 20 },
  detail: { height: 32 },
  label: { fontSize: 14 },
  value: mediumFont(14),
  description: { marginTop: 12, paddingHorizontal: 16, fontSize: 13, lineHeight: 18, textAlign: 'center' },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    height: 48,
    marginTop: 20,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  copy: { marginLeft: 6 },
  buttons: { alignSelf: 'stretch', marginTop: 24 },
})
