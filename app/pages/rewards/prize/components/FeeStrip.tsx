/*
 * Draws a strip with the fee on the left, the next action on the right and a picture that joins
 * them. The texts come in the back-end's DrawButton shape, which feeTexts can also build from a
 * plain fee. While loading, a spinner replaces the right text and the strip keeps its height.
 */
import { kzItemIconBg } from 'app/assets/kovaPrize/pictures'
import { SvgImageView } from 'app/components'
import { amountFormat, numberFont } from 'app/utils'
import { type ColorToken, Flex, Loading, px, Text, useTheme } from 'design-kit'
import type { DrawButton } from '../service'

/** The default texts, if the back-end has sent none. */
export const feeTexts = (fee: number | undefined, action: string): DrawButton => ({
  leftButtonBoldContent: `₦${amountFormat(fee, 0)}`,
  leftButtonContent: ' Wish',
  rightButtonContent: action,
})

/** In design units. */
const SIZES = {
  row: { height: 28, joint: 22, bold: 20, plain: 12, rightShare: 1 },
  tile: { height: 24, joint: 11, bold: 13, plain: 10, rightShare: 0.55 },
}

type Props = { texts: DrawButton; size: keyof typeof SIZES; loading?: boolean }

/** The fee of an entry, and the member's next action. */
export function FeeStrip({ texts, size, loading }: Props) {
  const { colors } = useTheme()
  // rightShare is weighed against the left part's 1: a row is split evenly, while a tile gives the
  // right 0.55 of 1.55, about 35% of the width beside the joint.
  const { height, joint, bold, plain, rightShare } = SIZES[size]
  // The large part is nested in the small text, so both stay on one line and shrink together, to
  // half size at the least. Font scaling is off because the strip's height is fixed.
  const words = (color: ColorToken, large?: string, small?: string) => (
    <Text
      color={color}
      fontSize={px(plain)}
      numberOfLines={1}
      allowFontScaling={false}
      adjustsFontSizeToFit
      minimumFontScale={0.5}
    >
      {!!large && <Text style={numberFont(px(bold))}>{large}</Text>}
      {small}
    </Text>
  )
  // The joint's margins of -0.5 let it overlap both neighbours a little, so no gap shows between
  // the colours.
  return (
    <Flex height={px(height)} alignItems="stretch" borderRadius="borderRadiusX4" overflow="hidden">
      <Flex flex={1} justifyContent="center" paddingLeft="spacingX1" backgroundColor="colorPrimarySecondary">
        {words('colorPrimary', texts.leftButtonBoldContent, texts.leftButtonContent)}
      </Flex>
      <SvgImageView xml={kzItemIconBg} style={{ width: px(joint), marginHorizontal: -0.5 }} />
      <Flex flex={rightShare} justifyContent="center" paddingRight="spacingX1" backgroundColor="colorPrimary">
        {loading ? (
          <Loading size={16} borderSize={2} color={colors.iconWhite} />
        ) : (
          words('colorTextWhite', texts.rightButtonBoldContent, texts.rightButtonContent)
        )}
      </Flex>
    </Flex>
  )
}
