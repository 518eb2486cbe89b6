import { NavigationRouteContext } from '@react-navigation/native'
import { Gift } from 'app/assets/loan/gift'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { LOAN_PRODUCT } from 'app/constants'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { isIOS, palette, useTheme } from 'design-kit'
import { use } from 'react'
import { View, type ViewStyle } from 'react-native'

interface CreditStepNodeProps {
  isFirst?: boolean
  isCompleted?: boolean
  isCurrent?: boolean
  /** Uses the business loan's colours. A screen whose `loanProduct` is the business loan always does. */
  isBusinessLoan?: boolean
}

const PENDING = { borderColor: palette.silver, backgroundColor: '#F0F0F0' }

const lineAhead = (): ViewStyle =>
  isIOS() ? { borderColor: '#D0D0D099' } : { borderColor: '#D0D0D0', borderStyle: 'dashed' }

/** One step of a steps bar: its dot, and the line to the next one. */
export function CreditStepNode({ isFirst, isCompleted, isCurrent, isBusinessLoan }: CreditStepNodeProps) {
  const { colors, theme } = useTheme()
  const { primaryColor, secondaryButtonStyle } = useVeltoCashPrimaryColor()
  const params = use(NavigationRouteContext)?.params as { loanProduct?: string } | undefined
  const reached =
    isBusinessLoan || params?.loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN
      ? { borderColor: colors.colorPrimary, backgroundColor: colors.colorPrimaryDisabled }
      : {
          borderColor: primaryColor,
          backgroundColor: secondaryButtonStyle?.backgroundColor ?? colors.colorPrimaryDisabled,
        }
  // On a dark background, the light greys would be more visible than the finished steps.
  const ahead = theme === 'dark' && creditStepsStyles.faint

  return (
    <>
      <View style={[creditStepsStyles.cell, isFirst && creditStepsStyles.firstCell]}>
        <View style={[creditStepsStyles.dot, isCompleted || isCurrent ? reached : [PENDING, ahead]]} />
      </View>
      <View
        style={[creditStepsStyles.line, isCompleted ? { borderColor: reached.borderColor } : [lineAhead(), ahead]]}
      />
    </>
  )
}

/** The end of a steps bar. */
export const CreditStepsGift = () => (
  <View style={creditStepsStyles.gift}>
    <Gift size={pxToDp(22)} />
  </View>
)

export const creditStepsStyles = AdaptStyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
  cell: { width: 18, alignItems: 'center' },
  firstCell: { width: 14, alignItems: 'flex-start' },
  dot: { width: 10, height: 10, borderRadius: pxToDp(5), borderWidth: 1 },
  line: { flex: 1, borderBottomWidth: 1 },
  faint: { opacity: 0.3 },
  gift: { height: 22, marginLeft: 4, justifyContent: 'center' },
})
