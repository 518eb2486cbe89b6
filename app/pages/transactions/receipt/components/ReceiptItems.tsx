/*
 * Draws the kinds of items that a receipt can have: the logo, single texts, and rows with a name
 * and a value. Texts go through `RunText`, which gets the text from the item and the look from
 * here. Rows build on `LeftRightRow`, all but the common one by way of `PlainRow`. Only the common
 * row reads `additionalFunc`, so a price before a discount in a money row does not show.
 */
import { type BillDetailItem, LeftRightRow, type LeftRightRowProps, RunText, SubValue, ValueLine } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { useTheme } from 'design-kit'
import { View } from 'react-native'
import { LogoPicture } from '../../components/LogoPicture'
import { timeText } from '../../model'

/** A receipt is a document: it shows the same items as the details, but they cannot be pressed. */
interface ItemProps {
  item: BillDetailItem
}
type RowProps = ItemProps & Pick<LeftRightRowProps, 'style'>

export const ReceiptLogoItem = ({ item }: ItemProps) => (
  <View style={styles.logo}>
    <LogoPicture url={item.url} />
  </View>
)

/** The time is a text, ready to display. */
export const ReceiptWordTimeItem = ({ item }: ItemProps) => (
  <RunText run={item.value} color="colorTextAssist" variant="fontT2" textAlign="center" style={styles.time} />
)

export const ReceiptWordTitleItem = ({ item }: ItemProps) => (
  <RunText run={item.value} color="colorTextMain" variant="fontT3" textAlign="center" style={styles.title} />
)

/**
 * The amount stays on one line: a long one is set in smaller type instead of wrapping.
 */
export const ReceiptWordAmountItem = ({ item }: ItemProps) => (
  <RunText run={item.value} color="colorPrimary" numberOfLines={1} adjustsFontSizeToFit style={styles.amount} />
)

/**
 * The note is read from `value`. An item that has only a `content` shows no text.
 */
export const ReceiptWordTipsItem = ({ item }: ItemProps) => (
  <RunText run={item.value} color="colorTextAssist" variant="fontT2" style={styles.tips} />
)

/**
 * This row has no background of its own, unlike those built on `PlainRow`. `SubValue` adds the
 * second line: with the value "A" and the sub-value "below", the row reads "A", then "below".
 */
export const ReceiptWordLeftRightCommonItem = ({ item: { name, value, additionalFunc }, style }: RowProps) => (
  <LeftRightRow name={name} style={style}>
    <RunText run={value} color="colorTextMain" variant="fontT3" textAlign="right" />
    <SubValue additionalFunc={additionalFunc} />
  </LeftRightRow>
)

/** Rows with their own background can be read on top of the watermark. */
function PlainRow({ style, ...row }: LeftRightRowProps) {
  const { colors } = useTheme()
  // The caller's style comes last, so it can replace the background.
  return <LeftRightRow {...row} style={[{ backgroundColor: colors.colorBackgroundWhite }, style]} />
}

/**
 * Only the content is replaced; the other fields of the value are kept. Spreading a missing value
 * is harmless in JavaScript and gives an empty object. A content that is not a time, such as "A",
 * comes out empty.
 */
export const ReceiptWordLeftRightTimeItem = ({ item: { name, value }, style }: RowProps) => (
  <PlainRow name={name} style={style}>
    <RunText
      run={{ ...value, content: timeText(value?.content) }}
      color="colorTextMain"
      variant="fontT3"
      textAlign="right"
    />
  </PlainRow>
)

/**
 * `ReceiptItem` passes no `itemCallback`, so a tap on the number starts no call. The number may
 * shrink, to leave room for the icon beside it.
 */
export const ReceiptWordLeftRightPhoneItem = ({
  item: { name, value },
  ...row
}: RowProps & Pick<LeftRightRowProps, 'itemCallback'>) => (
  <PlainRow {...row} name={name} nameStyle={styles.phoneName} hasFeedback>
    <ValueLine icon="PhoneOutline">
      <RunText run={value} color="colorTextMain" variant="fontT3" textAlign="right" flexShrink={1} />
    </ValueLine>
  </PlainRow>
)

/**
 * Spaces at the end of the name are cut off: "Name " becomes "Name". A missing name or content
 * stays missing, thanks to the optional chaining.
 */
export const ReceiptWordLeftRightAmountItem = ({ item: { name, value }, style }: RowProps) => (
  <PlainRow name={{ ...name, content: name?.content?.trimEnd() }} style={[styles.money, style]}>
    <RunText run={value} color="colorTextMain" textAlign="right" style={styles.moneyValue} />
  </PlainRow>
)

const styles = AdaptStyleSheet.create({
  logo: { marginTop: 8 },
  time: { marginHorizontal: 16 },
  title: { marginHorizontal: 16, marginVertical: 8 },
  amount: { marginHorizontal: 16, textAlign: 'center', fontFamily: 'KovaloNum-Bold', fontSize: 26 },
  tips: { marginHorizontal: 16 },
  phoneName: { fontSize: 12 },
  money: { alignItems: 'center' },
  moneyValue: { fontFamily: 'KovaloNum-Regular', fontSize: 14, lineHeight: 18 },
})
