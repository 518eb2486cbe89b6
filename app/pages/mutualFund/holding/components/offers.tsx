/*
 * Provides two cards for the page of a holding: a note about the coming dividend and an invitation
 * to invest automatically. The note colours the amount inside a ready-made sentence and explains
 * on a press that the figure is an expectation; the invitation leaves its press to the caller.
 */
import { FundIcon } from 'app/assets/mutualFund/pictures'
import { FormCard } from 'app/components/savings'
import { amountFmt } from 'app/utils'
import { Box, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { Fragment } from 'react'
import { TouchableOpacity } from 'react-native'
import { GoPill } from '../../components/notices'

/**
 * Splitting removes the highlight, so it is put back before each piece but the first. 'Get 5.00
 * soon' with '5.00' gives 'Get ' and ' soon' with the coloured amount between them. Without a
 * match there is one piece and the text stays plain; several matches are all coloured.
 */
export const HighlightText = ({ text, highlight }: { text: string; highlight: string }) => (
  <Text variant="fontT2" color="colorTextNormal" lineHeight={px(16)} flex={1}>
    {text.split(highlight).map((piece, index) => (
      <Fragment key={`${index} ${piece}`}>
        {index > 0 && <Text color="colorPrimary">{highlight}</Text>}
        {piece}
      </Fragment>
    ))}
  </Text>
)

const EXPECTED =
  'This is an expected return. Please refer to the final amount distributed by the fund manager for the actual dividend payment.'

/** Highlights `amount`, in minor units, where the text contains it. */
export function DividendNote({ text, amount }: { text: string; amount: number }) {
  // The amount is found by plain text comparison, so the format asked of amountFmt below must
  // match the way the sentence writes it. Otherwise the note still shows, just without colour.
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => Modal.alert({ content: EXPECTED })}>
      <FormCard flexDirection="row" alignItems="center" gap="spacingX4">
        <FundIcon name="InterestSet" size={24} />
        <HighlightText text={text} highlight={amountFmt(amount, false, false, true)} />
        <IconFont name="information" size={px(14)} color={colors.colorTextAssist} />
      </FormCard>
    </TouchableOpacity>
  )
}

export const AutoInvestCard = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" activeOpacity={0.7} onPress={onPress}>
    <FormCard flexDirection="row" alignItems="center" gap="spacingX6">
      <Box flex={1} gap="spacingX3">
        <Box flexDirection="row" alignItems="center" gap="spacingX2">
          <FundIcon name="Assets" size={24} />
          <Text variant="fontT3_M" color="colorPrimary">
            {' Automatic Investment'}
          </Text>
        </Box>
        <Text variant="fontT2" color="colorTextNormal">
          Reduce risks and make long-term wealth through automatically investing.
        </Text>
      </Box>
      <GoPill />
    </FormCard>
  </TouchableOpacity>
)
