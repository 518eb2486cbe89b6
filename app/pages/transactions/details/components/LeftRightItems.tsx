/*
 * Draws the rows that have a name on the left and a time, a phone number or an amount on the
 * right. All of them build on LeftRightRow, and the callbacks come from drawRow in DetailCard.
 */
import {
  ADDITIONAL_FUNC_CROSSED_PRICE,
  actionIcon,
  type LeftRightItemProps,
  LeftRightRow,
  RunText,
  ValueLine,
} from 'app/components'
import { AdaptStyleSheet, mediumFont, pxToDp } from 'app/utils'
import { Text } from 'design-kit'
import { timeText } from '../../model'

/**
 * The run is copied with only its content replaced by timeText's result, so its other fields, such
 * as the colour, stay. A missing value spreads to nothing.
 */
export const OrderWordLeftRightTimeItem = ({ item, style }: LeftRightItemProps) => (
  <LeftRightRow name={item.name} style={style}>
    <RunText
      run={{ ...item.value, content: timeText(item.value?.content) }}
      color="colorTextMain"
      textAlign="right"
      style={mediumFont(pxToDp(14))}
    />
  </LeftRightRow>
)

export const OrderWordLeftRightPhoneItem = ({ item, style, itemCallback }: LeftRightItemProps) => (
  <LeftRightRow name={item.name} nameStyle={styles.phoneName} itemCallback={itemCallback} hasFeedback style={style}>
    <ValueLine icon="PhoneOutline">
      <RunText run={item.value} color="colorTextMain" textAlign="right" flexShrink={1} style={mediumFont(pxToDp(14))} />
    </ValueLine>
  </LeftRightRow>
)

/** An amount, after the crossed-out one that a discount has replaced. */
export function OrderWordLeftRightAmountItem({ item, ...row }: LeftRightItemProps) {
  const { name, value, prompt, additionalFunc } = item
  // A crossed-out price comes in the same field as a jump or a copy, but
  // handleAdditionalFuncMethod has no branch for it. The row therefore gives no tap feedback in
  // this case.
  const isReduced = additionalFunc?.func === ADDITIONAL_FUNC_CROSSED_PRICE
  // row is spread first, so the props below win over it, and row.style comes last in the array, so
  // it wins over styles.money. Blanks after the name are cut: "Fee " becomes "Fee".
  return (
    <LeftRightRow
      {...row}
      name={{ ...name, content: name?.content?.trimEnd() }}
      hasPrompt={!!prompt}
      hasFeedback={!!additionalFunc && !isReduced}
      style={[styles.money, row.style]}
    >
      <ValueLine icon={actionIcon(item)}>
        <Text style={styles.amounts}>
          {isReduced && additionalFunc.crossedPrice && (
            <RunText run={additionalFunc.crossedPrice} color="colorTextDisable" style={styles.crossedPrice} />
          )}
          <RunText run={value} color="colorTextMain" style={styles.amount} />
        </Text>
      </ValueLine>
    </LeftRightRow>
  )
}

const styles = AdaptStyleSheet.create({
  phoneName: { fontSize: 12 },
  money: { alignItems: 'center' },
  amounts: { flexShrink: 1, textAlign: 'right', lineHeight: 18 },
  crossedPrice: { fontFamily: 'KovaloNum-Regular', fontSize: 14, textDecorationLine: 'line-through' },
  amount: { fontFamily: 'KovaloNum-Bold', fontSize: 14 },
})
