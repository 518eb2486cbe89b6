/*
 * Draws a title and, below it, a row of entries that scrolls sideways. A tap passes the tapped
 * entry to itemCallback, and DetailCard opens its url.
 */
import { type BillDetailItem, CachedImageView, type DetailCrmEntry, RunText } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Text } from 'design-kit'
import { ScrollView, TouchableOpacity, View } from 'react-native'

/** Links to customer service, side by side. */
export const OrderCrmItem = ({
  item,
  itemCallback,
}: {
  item: BillDetailItem
  itemCallback?: (entry: DetailCrmEntry) => void
}) => (
  <View style={styles.item}>
    <Text variant="fontT3" color="colorTextMain" style={styles.title}>
      {item.title?.content}
    </Text>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.entries}>
      {item.crmInfo?.map((entry, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => itemCallback?.(entry)}
          style={styles.entry}
        >
          {!!entry.iconUrl && <CachedImageView source={{ uri: entry.iconUrl }} style={styles.icon} />}
          <RunText run={entry.name} color="colorPrimary" variant="fontT3" />
        </TouchableOpacity>
      ))}
    </ScrollView>
  </View>
)

/**
 * The side space of 16 is on the title and on the scrolled content, not on the outer view. Entries
 * thus scroll up to the card's edge instead of being cut off 16 before it. minWidth keeps entries
 * with short names from getting narrower than 140.
 */
const styles = AdaptStyleSheet.create({
  item: { marginTop: 12 },
  title: { marginHorizontal: 16 },
  entries: { marginTop: 16, paddingHorizontal: 16, gap: 16 },
  entry: { minWidth: 140, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 20, height: 20 },
})
