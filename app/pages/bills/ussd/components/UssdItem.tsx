/*
 * Draws one USSD service as a row, and the rows together look like one card. The row keeps no
 * state: its position decides which corners are round, and a press gives the dialler's code to
 * `callBack`.
 */
import { ussdPictures } from 'app/assets/bills/ussd'
import { AdaptStyleSheet, isIOS, mediumFont, pxToDp, regularFont } from 'app/utils'
import { Box, Flex, IconFont, ONE_PIXEL, Text, useTheme } from 'design-kit'
import { TouchableOpacity, View } from 'react-native'
import type { UssdServiceRecord } from '../services'

interface UssdItemProps {
  /**
   * Counts from 0. With a `count` of 9, row 0 has round top corners, row 8 has round bottom
   * corners, and rows 1 to 7 have none; a single row would get both.
   */
  index: number
  /** The number of all rows. Together they form one card. */
  count: number
  item: UssdServiceRecord
  /**
   * Gets `item.tel`, not the `item.ussd` that is shown: a row that reads `*472*2*Amount#` hands
   * over `*472*2*`.
   */
  callBack: (tel: string) => void
}

export function UssdItem({ index, count, item, callBack }: UssdItemProps) {
  const { colors } = useTheme()
  // The capital letter is needed, since JSX takes a lowercase tag for a built-in element.
  const Picture = ussdPictures[item.picture]
  return (
    <Box
      backgroundColor="colorBackgroundWhite"
      style={[styles.row, index === 0 && styles.first, index === count - 1 && styles.last]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={() => callBack(item.tel)}
        style={[styles.content, { borderBottomColor: colors.colorSeparateLine }]}
      >
        <Box backgroundColor="colorPrimarySecondary" style={styles.picture}>
          <Picture size={pxToDp(20)} color={colors.colorPrimary} />
        </Box>
        <View style={styles.texts}>
          <Flex>
            <Text color="colorTextMain" numberOfLines={1} style={styles.title}>
              {item.title}
            </Text>
            {item.free && (
              <Text color="colorSuccess" style={[styles.free, { borderColor: colors.colorSuccess }]}>
                Free
              </Text>
            )}
          </Flex>
          <Text color="colorTextAssist" style={styles.code}>
            {item.ussd}
          </Text>
        </View>
        <IconFont name={isIOS() ? 'Copy' : 'PhoneOutline'} size={pxToDp(18)} color={colors.colorPrimary} />
      </TouchableOpacity>
    </Box>
  )
}

const CORNER = pxToDp(16)

/**
 * `title` may shrink, so a long one is cut to its single line and leaves room for the "Free" label
 * beside it.
 */
const styles = AdaptStyleSheet.create({
  row: { paddingHorizontal: 16 },
  first: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  last: { borderBottomLeftRadius: CORNER, borderBottomRightRadius: CORNER },
  content: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14, borderBottomWidth: ONE_PIXEL },
  picture: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: pxToDp(12) },
  texts: { flex: 1, marginHorizontal: 12 },
  title: { ...mediumFont(14), flexShrink: 1 },
  free: { ...regularFont(10), marginLeft: 6, paddingHorizontal: 4, borderWidth: ONE_PIXEL, borderRadius: pxToDp(4) },
  code: { ...regularFont(12), marginTop: 4 },
})
