import { mediumFont, pxToDp } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import {
  ADDITIONAL_FUNC_COPY,
  ADDITIONAL_FUNC_JUMP,
  ADDITIONAL_FUNC_SUB_VALUE,
  type BillDetailItem,
  type DetailAdditionalFunc,
} from './format'
import { LeftRightRow, type LeftRightRowProps, ValueLine } from './LeftRightRow'
import { RunText } from './RunText'

/** A row of a transaction, or one that a screen makes itself: its link may then have any form. */
type LeftRightItem = Pick<BillDetailItem, 'name' | 'value' | 'prompt'> & {
  additionalFunc?: DetailAdditionalFunc<unknown>
}

export type LeftRightItemProps = Pick<LeftRightRowProps, 'style' | 'itemCallback' | 'promptCallback'> & {
  item: LeftRightItem
}

const ICONS = new Map<unknown, string>([
  [ADDITIONAL_FUNC_COPY, 'Copy'],
  [ADDITIONAL_FUNC_JUMP, 'ArrowRight'],
])

/** The icon for the action of a row. */
export const actionIcon = (item: LeftRightItem) => ICONS.get(item.additionalFunc?.func)

/** The second line under a row's value. */
export function SubValue({ additionalFunc }: Pick<LeftRightItem, 'additionalFunc'>) {
  const text = additionalFunc?.func === ADDITIONAL_FUNC_SUB_VALUE && additionalFunc.subValue?.content
  if (!text) return null
  return (
    <Text variant="fontT3" color="colorTextAssist" textAlign="right">
      {text}
    </Text>
  )
}

/** A label and its value. `itemCallback` handles taps on the value, by the row's `additionalFunc`. */
export function OrderWordLeftRightCommonItem({ item, ...row }: LeftRightItemProps) {
  const { colors } = useTheme()
  const { name, value, prompt, additionalFunc } = item
  const fontSize = name?.fontSizeNum || pxToDp(14)
  return (
    <LeftRightRow
      {...row}
      name={name}
      nameStyle={{ fontSize, maxWidth: '100%' }}
      hasPrompt={!!prompt}
      hasFeedback={!!additionalFunc}
      style={[{ backgroundColor: colors.colorBackgroundWhite }, row.style]}
    >
      <ValueLine icon={actionIcon(item)} iconColor={additionalFunc?.funIconColor}>
        <RunText run={value} color="colorTextMain" textAlign="right" flexShrink={1} style={mediumFont(fontSize)} />
      </ValueLine>
      <SubValue additionalFunc={additionalFunc} />
    </LeftRightRow>
  )
}
