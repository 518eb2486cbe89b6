/*
 * Draws the items that stand at the head of a card, such as logo, amount and status, each from a
 * single bill item and without any tap handling. Texts go through RunText, which takes a run of
 * content and colour. Status and tips share Note, the grey box for a short remark.
 */
import { type BillDetailItem, CachedImageView, type DetailTextRun, RunText } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, type ColorToken, Flex } from 'design-kit'
import { View } from 'react-native'
import { LogoPicture } from '../../components/LogoPicture'

interface ItemProps {
  item: BillDetailItem
}

/** The upper half of the picture is above the card. */
export const OrderLogoItem = ({ item }: ItemProps) => (
  <Box backgroundColor="colorBackgroundGray" style={styles.logo}>
    <Box backgroundColor="colorBackgroundWhite" style={styles.cardTop} />
    <LogoPicture url={item.url} />
  </Box>
)

export const OrderWordTitleItem = ({ item }: ItemProps) => (
  <RunText run={item.value} color="colorTextMain" variant="fontT3" textAlign="center" style={styles.title} />
)

/**
 * The line limit and adjustsFontSizeToFit belong together: a long amount is to shrink on its one
 * line rather than wrap.
 */
export const OrderWordAmountItem = ({ item }: ItemProps) => (
  <RunText run={item.value} color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.amount} />
)

/**
 * The status keeps its texts and colours in flat fields of the item, so showName with fontColor
 * and tipsContent with tipsFontColor are first put together as runs.
 */
export function OrderWordStatusItem({ item }: ItemProps) {
  const { iconUrl, showName, fontColor, tipsContent, tipsFontColor } = item
  // The !! matters for empty strings: a bare '' would become a child of the View, where React
  // Native accepts no text.
  return (
    <View style={styles.status}>
      <Flex justifyContent="center" gap="spacingX2" paddingHorizontal="spacingX8">
        {!!iconUrl && <CachedImageView source={{ uri: iconUrl }} style={styles.statusIcon} />}
        <RunText run={{ content: showName, fontColor }} color="colorTextMain" variant="fontT3" flexShrink={1} />
      </Flex>
      {!!tipsContent && <Note run={{ content: tipsContent, fontColor: tipsFontColor }} color="colorTextNormal" />}
    </View>
  )
}

export const OrderTipsItem = ({ item }: ItemProps) => <Note run={item.content} color="colorTextNormal" />

/**
 * The box is drawn whatever the run holds, so OrderWordStatusItem tests tipsContent before it uses
 * Note.
 */
const Note = (props: { run: DetailTextRun | undefined; color: ColorToken }) => (
  <Box backgroundColor="colorBackgroundGray" style={styles.note}>
    <RunText {...props} variant="fontT2" textAlign="center" numberOfLines={2} ellipsizeMode="tail" />
  </Box>
)

/**
 * cardTop lies at the bottom of the logo box and is rendered before the picture, so the picture is
 * painted over it.
 */
const styles = AdaptStyleSheet.create({
  /** Overlaps the card's upper edge. */
  logo: { marginTop: -4 },
  cardTop: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  title: { marginTop: 12, marginHorizontal: 16 },
  amount: {
    marginTop: 8,
    marginHorizontal: 16,
    textAlign: 'center',
    fontFamily: 'KovaloNum-Bold',
    fontSize: 28,
    includeFontPadding: false,
  },
  status: { marginTop: 8 },
  statusIcon: { width: 18, height: 18 },
  note: { marginTop: 12, marginHorizontal: 16, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
})
