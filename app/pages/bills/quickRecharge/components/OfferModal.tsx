/*
 * Lists packages as radio rows in a sheet from which one can be picked. The selection belongs to
 * the parent: a tap reports the item, and the mark moves once the parent passes it back as
 * selectedItem. The button at the bottom therefore has nothing to submit and merely closes the
 * sheet.
 */
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont } from 'app/utils'
import { Button, IconFont, Popup, Text, useTheme } from 'design-kit'
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native'
import { isSameItem } from '../model'
import type { PackageItem } from '../service'

interface OfferModalProps {
  visible: boolean
  /**
   * Closing does not undo a tap, since the parent already has the new selection by then.
   */
  onClose: () => void
  /**
   * Rows are keyed by itemId, or by itemName if that is missing, so these must differ within one
   * list to keep the rows apart.
   */
  packageList: PackageItem[]
  selectedItem?: PackageItem
  /** Called at once for each tap. The sheet stays open. */
  onSelectItem: (item: PackageItem) => void
}

/** The packages of an operator. */
export function OfferModal({ visible, onClose, packageList, selectedItem, onSelectItem }: OfferModalProps) {
  const { colors } = useTheme()
  // The colour comes from the theme, which is known only while rendering, so it is kept out of the
  // static styles and shared by the header and the rows.
  const line = { borderBottomColor: colors.colorSeparateLine }
  return (
    <Popup visible={visible} onClose={onClose} header={false} maskClosable={false}>
      <View style={[styles.header, line]}>
        <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
          Choose Package
        </Text>
      </View>
      <FlatList
        style={styles.list}
        data={packageList}
        extraData={selectedItem}
        keyExtractor={item => item.itemId || item.itemName || ''}
        showsVerticalScrollIndicator={false}
        renderItem={({ item, index }) => {
          // The selection is not part of the list's data. Passing it as extraData makes the
          // FlatList draw its rows again when it changes; otherwise the old mark could remain.
          const isSelected = isSameItem(item, selectedItem)
          // The last row gets no line below it: of three packages, those at index 0 and 1 have
          // one.
          return (
            <TouchableOpacity
              accessibilityRole="radio"
              accessibilityState={{ checked: isSelected }}
              activeOpacity={0.6}
              onPress={() => onSelectItem(item)}
              style={[styles.row, index < packageList.length - 1 && [styles.separate, line]]}
            >
              <Text color="colorTextMain" numberOfLines={2} style={styles.name}>
                {item.itemName}
              </Text>
              <IconFont
                name={isSelected ? 'CircleFill' : 'CircleOutline'}
                size={pxToDp(20)}
                color={isSelected ? colors.colorPrimary : colors.colorTextAssist}
              />
            </TouchableOpacity>
          )
        }}
      />
      <Button block title="Confirm" onPress={onClose} style={styles.confirm} />
    </Popup>
  )
}

/**
 * With flexGrow at 0 the list is as tall as its rows, up to maxHeight, and scrolls beyond that.
 */
const styles = AdaptStyleSheet.create({
  header: { height: 56, justifyContent: 'center', borderBottomWidth: StyleSheet.hairlineWidth },
  title: { ...mediumFont(16), textAlign: 'center' },
  list: { flexGrow: 0, maxHeight: pxToDp(400) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: pxToDp(52), marginHorizontal: 16, paddingVertical: 8 },
  separate: { borderBottomWidth: StyleSheet.hairlineWidth },
  name: { ...regularFont(14), flex: 1, marginRight: 16 },
  confirm: { width: 'auto', alignSelf: 'stretch', marginHorizontal: 16, marginVertical: 16 },
})
