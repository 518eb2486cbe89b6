import { useColorForNum, useEyeSwitch } from 'app/components/funds'
import { FormCard, InfoMark } from 'app/components/savings'
import { counted, numberFont, rateFmt } from 'app/utils'
import { Box, Flex, Modal, px, Text } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { explainFigure, HeadAmount, TitledFigure } from '../../components/figures'
import { Notice } from '../../components/notices'
import { FundType } from '../../constants'
import type { MFHoldDetailModel } from '../../model'
import type { LossReminder } from '../../service'

const explain = (content: string) => (content ? () => void Modal.alert({ content }) : undefined)

/** What a holding is worth, what it has earned, and its units. */
export function HoldingCard({ holding, reminder }: { holding: MFHoldDetailModel; reminder?: LossReminder }) {
  const { yday_kv, total_kv, inHandleNum } = holding
  const { isOpenEye, toggle, mask } = useEyeSwitch()
  const colorOf = useColorForNum()
  const inkOf = (amount: number) => colorOf(isOpenEye ? amount : 0)

  return (
    <FormCard gap="spacingX6">
      <HeadAmount title="Amount" text={mask(holding.hold_text)} isOpenEye={isOpenEye} onToggle={toggle} />
      {inHandleNum > 0 && (
        <Text variant="fontT2" color="colorAssist">
          {`${counted(inHandleNum, 'order')} in processing`}
        </Text>
      )}
      <Flex justifyContent="space-between" alignItems="flex-start">
        <TitledFigure
          title={holding.fundType === FundType.Income ? 'Quarterly Dividend' : 'Yesterday’s Return'}
          text={mask(yday_kv.text)}
          color={inkOf(holding.firstReturn)}
          onInfo={explain(holding.yesterdayReturnDesc)}
        />
        <TitledFigure
          title="Total Return"
          text={mask(total_kv.text)}
          color={inkOf(holding.totalReturn)}
          fs={total_kv.fs}
          align="flex-end"
          onInfo={explain(holding.activeReturnDesc)}
        >
          {isOpenEye && (
            <Text style={numberFont(px(11), inkOf(holding.totalReturn))}>{rateFmt(holding.totalReturnRate, true)}</Text>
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
        {holding.unit_kvs.map(({ title, value, secValue, remark }) => (
          <Flex key={title} gap="spacingX2">
            <Text variant="fontT2" color="colorTextAssist">
              {title}
            </Text>
            <InfoMark
              label={title}
              onPress={() => explainFigure({ title, content: value, contentAddition: secValue, remark })}
            />
            <Text variant="fontT2_M" color="colorTextMain" textAlign="right" flex={1}>
              {mask(value)}
            </Text>
          </Flex>
        ))}
      </Box>
    </FormCard>
  )
}
