/*
 * Draws the summary card of a holding: its amount, latest and total return, an optional loss
 * reminder and the unit figures. A single eye switch governs the card, so one toggle hides or
 * shows the figures together. Texts are formatted first and masked afterwards, with '--' standing
 * in where formatting yields nothing.
 */
import { useEyeSwitch } from 'app/components/funds'
import { FormCard, InfoMark } from 'app/components/savings'
import { amountFmt, counted, numberFont, rateFmt } from 'app/utils'
import { Box, Flex, Modal, px, Text } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { explainFigure, HeadAmount, TitledFigure } from '../../components/figures'
import { Notice } from '../../components/notices'
import { FundType } from '../../constants'
import { holdingReturnSize, unitFigures } from '../../model'
import type { HoldingDetail, LossReminder } from '../../service'

/**
 * Gives no handler at all for a missing or empty description, so that onInfo stays undefined
 * instead of opening a blank alert.
 */
const explain = (content?: string) => (content ? () => void Modal.alert({ content }) : undefined)

/** What a holding is worth, what it has earned, and its units. */
export function HoldingCard({ holding, reminder }: { holding: HoldingDetail; reminder?: LossReminder }) {
  // The default of 0 lets the comparison below hide the line about pending orders when the count
  // is missing.
  const { totalReturnAmount, processingOrder = 0 } = holding
  // The colours come from the switch as well, rather than from useColorForNum, so they belong to
  // the same hidden or shown state as the masked texts.
  const { isOpenEye, toggle, mask, colorOf } = useEyeSwitch()
  const isIncome = holding.fundType === FundType.Income
  // Income funds show the quarterly dividend; any other type, a missing one included, shows
  // yesterday's return. The title below tests the same flag, so label and value must be changed
  // together.
  const latest = isIncome ? holding.quarterlyDividendAmount : holding.yesterdayReturnAmount
  // Kept apart because it is used twice: masked as the text, and unmasked to choose the font size.
  // The size therefore stays the same when the eye is toggled. The rate beneath it is left out,
  // not masked, while the eye is closed.
  const total = amountFmt(totalReturnAmount, true) || '--'

  return (
    <FormCard gap="spacingX6">
      <HeadAmount
        title="Amount"
        text={mask(amountFmt(holding.holdingAmount) || '--')}
        isOpenEye={isOpenEye}
        onToggle={toggle}
      />
      {processingOrder > 0 && (
        <Text variant="fontT2" color="colorAssist">
          {`${counted(processingOrder, 'order')} in processing`}
        </Text>
      )}
      <Flex justifyContent="space-between" alignItems="flex-start">
        <TitledFigure
          title={isIncome ? 'Quarterly Dividend' : 'Yesterday’s Return'}
          text={mask(amountFmt(latest, true) || '--')}
          color={colorOf(latest)}
          onInfo={explain(holding.quarterlyReturnDesc)}
        />
        <TitledFigure
          title="Total Return"
          text={mask(total)}
          color={colorOf(totalReturnAmount)}
          fs={holdingReturnSize(total)}
          align="flex-end"
          onInfo={explain(holding.totalReturnDesc)}
        >
          {isOpenEye && (
            <Text style={numberFont(px(11), colorOf(totalReturnAmount))}>{rateFmt(holding.totalReturnRate, true)}</Text>
          )}
        </TitledFigure>
      </Flex>
      {!!reminder?.content && (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => Modal.alert({ title: reminder.title, content: reminder.content })}
        >
          <Notice text={`${reminder.title || 'About Initial Loss'} ›`} borderRadius="borderRadiusX4" />
        </TouchableOpacity>
      )}
      <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6" gap="spacingX6">
        {unitFigures(holding).map(figure => (
          <Flex key={figure.title} gap="spacingX2">
            <Text variant="fontT2" color="colorTextAssist">
              {figure.title}
            </Text>
            <InfoMark label={figure.title} onPress={() => explainFigure(figure)} />
            <Text variant="fontT2_M" color="colorTextMain" textAlign="right" flex={1}>
              {mask(figure.content)}
            </Text>
          </Flex>
        ))}
      </Box>
    </FormCard>
  )
}
