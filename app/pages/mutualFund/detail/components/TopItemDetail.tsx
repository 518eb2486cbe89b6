/*
 * Lays out the head of a fund's detail page: name, row of tags, then the return on the left and
 * one figure on the right. That right-hand figure is the buy price for a unit-priced fund whose
 * price is known, and the minimum investment otherwise. Everything comes from the record passed
 * in; the component keeps no state of its own.
 */
import { useColorForNum } from 'app/components/funds'
import { amountFmt, amountFormat, formatLocalTime, rateFmt } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { explainFigure, TitledFigure } from '../../components/figures'
import { FundType } from '../../constants'
import type { FundRecord } from '../../service'
import { TagList } from './tags'

/** A fund's name, its tags and its two main figures. */
export function TopItemDetail({ item }: { item: FundRecord }) {
  // The defaults replace undefined only. The single space gives the name's text something to
  // render while no name is known.
  const { fundName = ' ', fundType, returnRate, lastBuyPrice, lastDate, tagInfoList = [], allTagInfoList } = item
  const colorOf = useColorForNum()
  // Either a string or false, and the markup below branches on that. A price of 0 still counts as
  // known, because the currency sign keeps the string from being empty.
  const price = fundType === FundType.UnitPriced && lastBuyPrice !== undefined && `₦${amountFormat(lastBuyPrice, 4)}`

  return (
    <Box gap="spacingX6" paddingBottom="spacingX8">
      <Text variant="fontT6" fontWeight="600" color="colorTextMain">
        {fundName}
      </Text>
      <TagList tags={tagInfoList} allTags={allTagInfoList} />
      <Flex justifyContent="space-between" alignItems="flex-start">
        <TitledFigure
          title={item.returnType || 'YTD'}
          text={rateFmt(returnRate, true) || '--'}
          color={colorOf(returnRate)}
          fs={px(24)}
        />
        {price ? (
          <TitledFigure
            title="Buy Price"
            text={price}
            fs={px(24)}
            align="flex-end"
            onInfo={() =>
              explainFigure({
                title: 'Buy Price',
                content: price,
                contentAddition: formatLocalTime(lastDate, 'MMM. DD, YYYY'),
                remark: 'Unit Price is generally updated at 10am',
              })
            }
          />
        ) : (
          <TitledFigure
            title="Minimum Investment"
            text={amountFmt(item.purchaseMinAmount) || '--'}
            fs={px(24)}
            align="flex-end"
          />
        )}
      </Flex>
    </Box>
  )
}
