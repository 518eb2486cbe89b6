/*
 * Lays out the bar under a draw's detail: up to two pairs of figures, then a countdown or a
 * button. A positive drawCountDown selects the countdown, and otherwise the button takes its name,
 * colour and status from the back-end. The bar does not change the model when the countdown ends.
 * It reports the end through onCountdownFinish, and a new model has to come from the parent.
 */
import { AdaptStyleSheet, useCountdown } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { BUTTON_COLORS } from '../constants'
import { splitDays } from '../model'
import { LotteryType, type PrizeDetail } from '../service'
import { PairTexts } from './detailCards'

interface Props {
  model: PrizeDetail
  onButtonPress: () => void
  onCountdownFinish: () => void
}

/** The figures of a draw, beside the back-end's button or the countdown to the draw. */
export function PrizeBottomBar({ model, onButtonPress, onCountdownFinish }: Props) {
  // Takes the first two entries of the list by position; PrizeInfoCard uses the third and the
  // fourth. Without a list both are undefined and their columns render nothing.
  const { lotteryLeftExtraDTOList: [first, second] = [], drawCountDown = 0, lotteryType = LotteryType.Regular } = model
  // Without a button in the model the status is undefined, which is not 1, so the button stays
  // disabled and has no text.
  const { buttonStatus, buttonColor, buttonName } = model.detailButtonDTO ?? {}
  const column = (pair: typeof first) =>
    pair && (
      <Box flexShrink={1}>
        <PairTexts pair={pair} plainColor="colorTextNormal" />
      </Box>
    )
  // The countdown has its starting value as its key, so a model with another value mounts it anew
  // and its clock starts from there.
  return (
    <Flex
      backgroundColor="colorBackgroundWhite"
      paddingHorizontal="spacingX8"
      paddingVertical="spacingX5"
      gap="spacingX8"
    >
      {column(first)}
      {column(second)}
      {drawCountDown > 0 ? (
        <KovaPrizeCountdownButton
          key={drawCountDown}
          drawCountDown={drawCountDown}
          lotteryType={lotteryType}
          onFinish={onCountdownFinish}
        />
      ) : (
        <TouchableOpacity
          accessibilityRole="button"
          disabled={buttonStatus !== 1}
          onPress={onButtonPress}
          style={[styles.button, { backgroundColor: buttonColor || undefined }]}
        >
          <Text variant="fontT4_M" numberOfLines={1} adjustsFontSizeToFit style={{ color: BUTTON_COLORS.TEXT_WHITE }}>
            {buttonName}
          </Text>
        </TouchableOpacity>
      )}
    </Flex>
  )
}

interface CountdownProps {
  /** In ms. */
  drawCountDown: number
  lotteryType: LotteryType
  /**
   * Without it the countdown cannot be pressed, and that is how the bar uses it.
   */
  onPress?: () => void
  /** Called when the countdown ends: at the draw and, while the countdown shows days, at the end of each day. */
  onFinish: () => void
}

function KovaPrizeCountdownButton({ drawCountDown, lotteryType, onPress, onFinish }: CountdownProps) {
  // The days stand still while the clock counts down the rest. For 176,400,000 ms that is 2 days
  // and 3,600 s, so onFinish comes after an hour, when the days need a new value.
  const { days, rest } = splitDays(Math.floor(drawCountDown / 1000))
  const { hours, minutes, seconds } = useCountdown({ milliseconds: rest * 1000, onFinish })
  const ground = lotteryType === LotteryType.Regular ? BUTTON_COLORS.PRIMARY_DISABLE : BUTTON_COLORS.PREMIUM_DISABLE
  return (
    <TouchableOpacity
      accessibilityRole="timer"
      disabled={!onPress}
      onPress={onPress}
      style={[styles.button, { backgroundColor: ground }]}
    >
      <Text variant="fontT4_M" color="colorPrimary" numberOfLines={1} adjustsFontSizeToFit>
        {`${days ? `${days} Days ` : ''}${hours}:${minutes}:${seconds}`}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * The automatic left margin keeps the button at the right edge even when there are no figures
 * beside it.
 */
const styles = AdaptStyleSheet.create({
  button: {
    width: 156,
    height: 44,
    marginLeft: 'auto',
    paddingHorizontal: 8,
    borderRadius: px(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
