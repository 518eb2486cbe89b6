/*
 * Shows the action of the credit limit page between two optional notes from the server. The status
 * and the button text go to UnifiedActionArea, and a press runs the caller's action while the
 * button is blocked.
 */
import { useOneAtATime } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { GradientWarningBanner } from '../../../shared/components'
import { type ButtonColors, UnifiedActionArea } from '../../components/UnifiedActionArea'
import type { LimitAction } from '../model'

const DEFAULT_BUTTON_TEXT = 'Increase credit limit'

interface Props extends ButtonColors {
  /**
   * While this is missing the default text is shown on a disabled button, since increase must be
   * exactly true to enable it.
   */
  data?: LimitAction
  /** Reports its own failure. */
  onConfirmClick: () => Promise<unknown>
  disabled?: boolean
  isDarkMode?: boolean
}

/** The main button or the status card, between the server's note and hint. */
export function LoanButton({ data, onConfirmClick, disabled, isDarkMode, ...colors }: Props) {
  // isRunning disables the button until the action has ended. The async wrapper below turns even
  // an immediate throw into a rejection, and the empty catch may drop it because onConfirmClick
  // has already told the merchant.
  const { run, isRunning } = useOneAtATime()
  return (
    <Box marginHorizontal="spacingX8" marginTop="spacingX8">
      <GradientWarningBanner
        message={data?.upTips}
        isDarkMode={isDarkMode}
        containerStyle={{ width: '100%', marginBottom: px(12) }}
      />
      <UnifiedActionArea
        {...colors}
        isPill={false}
        applyStatus={data?.businessLoanStatus}
        buttonText={data?.buttonText || DEFAULT_BUTTON_TEXT}
        buttonDisabled={data?.increase !== true || isRunning || disabled}
        onButtonPress={() => run(async () => onConfirmClick()).catch(() => {})}
      />
      {!!data?.bottomTips && (
        <Text
          color="colorTextMain"
          fontSize={px(12)}
          lineHeight={px(15.6)}
          textAlign="center"
          marginTop="spacingX8"
          marginBottom="spacingX4"
        >
          {data.bottomTips}
        </Text>
      )}
    </Box>
  )
}
