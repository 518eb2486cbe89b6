/*
 * Shows the amount field of a withdrawal with its limits, shortcuts and balance, and estimates the
 * interest lost by taking the money out. The parent owns the text in plain form; the card adds
 * thousands separators for display and strips them before it reports a change. The amount in minor
 * units, the error and the estimate request are all derived from that one text. The estimate is
 * drawn by `InterestLoss`, which shows placeholders while there are no rows.
 */
import { pageToWebView } from 'app/bridge/links'
import { DashedLine } from 'app/components'
import { AmountEntry, FormCard, rangeHint, SecurityStrip } from 'app/components/savings'
import { toastFailure, useLoad } from 'app/request'
import {
  accMul,
  amountFmt,
  amountFormat,
  decimalToCents,
  isIOS,
  numberFont,
  numToCents,
  numToYuan,
  removeThousandNumberFilter,
  thousandNumberFilter,
  unlessFastClick,
} from 'app/utils'
import { type BaseInputHandle, Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { logClick } from '../analytics'
import { WithdrawRate } from '../constants'
import { trialCalculation } from '../service'
import { type AmountRange, normaliseAmount, withdrawalError } from '../withdrawal'

export function SecurityGuaranteedView({ style }: { style?: StyleProp<ViewStyle> }) {
  const open = unlessFastClick(() => {
    pageToWebView('/h5/spend-save/safe')
    logClick('SpendSave_OldPage_Security_Click')
  })
  return <SecurityStrip onPress={open} style={style} />
}

/**
 * Turns typed text into what the field may show. The text is normalised first and grouped
 * afterwards; a falsy result, such as an empty string, is returned as it is and never formatted.
 */
function accept(typed: string) {
  const text = normaliseAmount(typed)
  return text && thousandNumberFilter(text)
}

interface AmountCardProps {
  /** In minor units. */
  balance?: number
  amountRange: AmountRange
  /** In per cent. */
  rate?: string
  /** Plain naira, in the format of `onChange`. */
  value: string
  onChange: (text: string) => void
}

/** The amount of a withdrawal, and the interest that is lost by it. */
export function AmountCard({ balance, amountRange, rate = '', value, onChange }: AmountCardProps) {
  const { colors } = useTheme()
  const field = useRef<BaseInputHandle>(null)
  // For a `value` of "12500" the field shows "12,500", and `change` reports "12500" again, so the
  // parent never has to deal with separators.
  const text = thousandNumberFilter(value)
  // Set at the first focus and never cleared: the dark underline stays when the field loses focus,
  // and is left out only while there is an error.
  const [hadFocus, setHadFocus] = useState(false)
  // A maximum of 0 is treated as unknown limits, and the placeholder with the range is then left
  // empty.
  const { buyMinLimit, buyMaxLimit } = amountRange
  const amount = decimalToCents(text)
  const error = withdrawalError(text, balance, amountRange)
  // The amount is the key, so each new amount asks for its own estimate, after a delay of 500 ms
  // that spares requests during typing. Amounts outside the limits are not sent: with limits of
  // 10000 and 5000000, an amount of 9999 sends nothing. The balance plays no part in this
  // condition, so an amount above it but within the limits is still estimated.
  const estimate = useLoad(() => trialCalculation({ amount }), {
    key: amount,
    enabled: text !== '' && amount >= buyMinLimit && amount <= buyMaxLimit,
    delay: 500,
    onFailure: toastFailure,
  })

  useEffect(() => {
    // On Android the field keeps its cursor when the keyboard is closed.
    if (isIOS()) return
    // The ref is read when the event fires, not when the listener is added, and may be null by
    // then. The listener is global to the app, so it has to be removed on unmount or it would
    // outlive the card.
    const listener = Keyboard.addListener('keyboardDidHide', () => field.current?.blur())
    return () => listener.remove()
  }, [])

  // Used for typing and for the clear icon, which passes an empty string. Clearing also hides the
  // icon itself and the interest rows.
  const change = (shown: string) => onChange(removeThousandNumberFilter(shown))

  // The shortcuts come from `WithdrawRate`, whose shares are fractions of the balance: a share of
  // 0.5 is labelled "50%" and, with a balance of 20000 minor units, fills in the text for 10000.
  // There are none while the balance is undefined, but a balance of 0 still gets them.
  return (
    <FormCard padding="spacingNull" marginTop="spacingX2">
      <SecurityGuaranteedView />
      <Box padding="spacingX6">
        <Flex gap="spacingX3">
          <Text variant="fontT3_M" color="colorTextMain">
            Amount to withdraw
          </Text>
          {!!rate && (
            <Box
              backgroundColor="colorSuccessBackground"
              borderRadius="borderRadiusX2"
              paddingHorizontal="spacingX2"
              paddingVertical="spacingX1"
            >
              <Text variant="fontT1_M" color="colorSuccess">{`${rate}% p.a.`}</Text>
            </Box>
          )}
        </Flex>
        <AmountEntry
          ref={field}
          accessibilityLabel="Amount to withdraw"
          value={text}
          onChangeText={change}
          accept={accept}
          error={error}
          placeholder={buyMaxLimit === 0 ? '' : rangeHint(buyMinLimit, buyMaxLimit)}
          onFocus={() => setHadFocus(true)}
          inputWrapStyle={hadFocus && !error && { borderBottomColor: colors.colorTextMain }}
          allowClear={false}
          addonInputAfter={
            !!text && (
              <IconFont
                name="CloseFill"
                size={px(18)}
                color={colors.colorTextDisable}
                accessibilityLabel="Clear"
                onPress={() => change('')}
              />
            )
          }
          quickAmounts={
            balance === undefined
              ? []
              : WithdrawRate.map(share => ({
                  label: `${numToCents(share)}%`,
                  text: amountFormat(accMul(Number(share), balance)),
                }))
          }
        />
        <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX6">
          {`Spend & Save Balance (${amountFmt(balance) || '--'})`}
        </Text>
        {!!text && <InterestLoss rows={estimate.data?.data} />}
      </Box>
    </FormCard>
  )
}

/**
 * Has the shape of real rows, so the three columns and their labels are already in place before an
 * answer comes and only the figures change.
 */
const NOT_KNOWN = ['1 day', '30 days', '1 year'].map(daysDesc => ({ daysDesc, interest: undefined }))

/** The figures show "--" until the answer for the typed amount has arrived. */
function InterestLoss({ rows }: { rows?: { daysDesc?: string; interest?: number }[] }) {
  const { colors } = useTheme()
  // Two kinds of missing figures are kept apart: without `rows` each column shows "--", while a
  // row that arrived without `interest` counts as zero and shows "₦0.00". The frame belongs to the
  // column at index 1, whose left and right borders separate it from its neighbours.
  return (
    <Box gap="spacingX6" marginTop="spacingX6">
      <DashedLine borderColor={colors.colorSeparateLineDark} />
      <Text variant="fontT2" color="colorTextNormal">
        Estimated interest loss
      </Text>
      <Flex>
        {(rows ?? NOT_KNOWN).map(({ daysDesc, interest }, index) => (
          <Box
            key={daysDesc ?? index}
            flex={1}
            alignItems="center"
            gap="spacingX2"
            borderColor="colorSeparateLine"
            style={index === 1 && styles.framed}
          >
            <Text variant="fontT2" color="colorTextAssist">
              {daysDesc ?? index}
            </Text>
            <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(14))}>
              {rows ? `₦${interest === undefined ? '0.00' : numToYuan(interest)}` : '--'}
            </Text>
          </Box>
        ))}
      </Flex>
    </Box>
  )
}

const styles = StyleSheet.create({
  framed: { borderLeftWidth: 1, borderRightWidth: 1 },
})
