/*
 * Draws one card from a single product read: the yield and the tags come from the same reply,
 * which the read also hands to `dataCallback`. While there is no product, the fixed texts still
 * show, with "--" for the yield and no tags.
 */
import { DetailTag } from 'app/components/funds'
import { FormCard } from 'app/components/savings'
import { numberFont, rateFmt } from 'app/utils'
import { Flex, LinearGradient, px, Text } from 'design-kit'
import { StyleSheet } from 'react-native'
import { GOLD, PREMIUM_GROUND } from '../constants'
import { useProduct } from '../reads'
import type { WisegainProduct } from '../service'

/**
 * Both the text to look for and the label of the gold chip. The comparison is exact, so a tag in
 * other spelling or case is drawn as an ordinary one.
 */
const EXCLUSIVE = 'Exclusive Access'

/** The plan's name, tags and yield. Loads them once, and passes them to `dataCallback`. */
export function TilloraPlusExclusiveCard({ dataCallback }: { dataCallback?: (product: WisegainProduct) => void }) {
  // The `{}` lets this line run before there is a product. A rate of 0 counts as no rate and shows
  // "--".
  const { yearReturnRate, tagInfoList: tags = [] } = useProduct(dataCallback) ?? {}
  return (
    <FormCard gap="spacingX4">
      <Flex flexWrap="wrap" rowGap="spacingX2">
        <Text variant="fontT4" color="colorTextMain" fontWeight="700" marginRight="spacingX4">
          Wisegain
        </Text>
        {tags.some(({ tag }) => tag === EXCLUSIVE) && (
          <LinearGradient {...PREMIUM_GROUND} style={styles.chip}>
            <Text variant="fontT1" style={{ color: GOLD }}>
              {EXCLUSIVE}
            </Text>
          </LinearGradient>
        )}
        {tags.map(
          (item, index) => !!item.tag && item.tag !== EXCLUSIVE && <DetailTag key={index} item={item} index={index} />,
        )}
      </Flex>
      <Flex alignItems="baseline" gap="spacingX3">
        <Text color="colorSuccess" style={numberFont(px(22))}>
          {yearReturnRate ? rateFmt(yearReturnRate) : '--'}
        </Text>
        <Text variant="fontT2" color="colorTextNormal" flex={1}>
          30-day rolling effective annual yield
        </Text>
      </Flex>
    </FormCard>
  )
}

const styles = StyleSheet.create({
  chip: { marginRight: px(8), paddingHorizontal: px(6), paddingVertical: px(2), borderRadius: px(4) },
})
