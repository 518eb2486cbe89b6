import { CreditStepNode, CreditStepsGift, creditStepsStyles } from 'app/pages/loan/credit/CreditStepNode'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { stepNamesOf } from './autoConfig'

export interface RouteNodeStepsProps {
  /** Counted from 0. */
  curNodeIndex?: number
  totalNodeLength?: number
  /** Only for screen readers: the name and tip of the current step. */
  stepNames?: string[]
  stepTips?: string[]
  showGift?: boolean
  style?: StyleProp<ViewStyle>
}

/** The progress of the application. Renders nothing if the two numbers do not match. */
export function CommonRouteNodeSteps(props: RouteNodeStepsProps) {
  const { curNodeIndex: current, totalNodeLength: total, stepNames, stepTips, showGift = true, style } = props
  if (typeof current !== 'number' || typeof total !== 'number' || !(current >= 0 && current < total)) return null
  const names = stepNamesOf(total, stepNames)
  return (
    <View
      style={[creditStepsStyles.container, style]}
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${names[current]} of ${total}`}
      accessibilityHint={stepTips?.[current]}
    >
      {names.map((_name, index) => (
        <CreditStepNode
          key={index}
          isBusinessLoan
          isFirst={index === 0}
          isCompleted={index < current}
          isCurrent={index === current}
        />
      ))}
      {showGift && <CreditStepsGift />}
    </View>
  )
}
