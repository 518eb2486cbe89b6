import { numberFont, wholeNaira } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import Svg, { Circle, Path } from 'react-native-svg'
import { useLoanAccent } from '../../../components/LoanButton'
import { limitText } from '../../components/parts'
import { withOpacity } from '../../model'
import { ARC_RADIUS, angleOf, bandPath, pointAt, progressPath } from '../model'

/** The current limit in relation to the highest one, both in minor units. */
export function Gauge({ limit, maximum }: { limit?: number; maximum?: number }) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const angle = angleOf(limit, maximum)
  const tip = pointAt(angle, ARC_RADIUS)
  return (
    <Box
      alignItems="center"
      paddingVertical="spacingX8"
      backgroundColor="white"
      borderRadius="borderRadiusX8"
      style={{ boxShadow: `0 4px 12px ${withOpacity(accent, 0.12)}` }}
    >
      <Svg width={px(306)} height={px(156)} viewBox="0 0 360 184">
        <Path d={bandPath(180, 360)} fill={withOpacity(accent, 0.1)} />
        <Path d={bandPath(180, angle)} fill={withOpacity(accent, 0.2)} />
        <Path d={progressPath(angle)} fill="none" stroke={accent} strokeWidth={10} strokeLinecap="round" />
        <Circle cx={tip.x} cy={tip.y} r={9} fill={colors.iconWhite} stroke={accent} strokeWidth={5} />
      </Svg>
      <Box position="absolute" top={px(80)} alignItems="center" gap="spacingX2">
        <Text variant="fontT2" color="colorTextNormal">
          Your Credit Limit
        </Text>
        <Text color="colorTextMain" style={numberFont(px(28))}>
          {limitText(limit)}
        </Text>
        {!!maximum && <Text variant="fontT2" color="colorTextAssist">{`Up to ${wholeNaira(maximum)}`}</Text>}
      </Box>
    </Box>
  )
}
