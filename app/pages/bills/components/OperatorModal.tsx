/*
 * Shows the operators over the page, in a panel placed at a height that the caller has measured.
 * The modal's own mask is off, so a full-screen pressable behind the panel takes the touches
 * beside it and closes the list. A press on a row closes the list too, then hands over the
 * operator. Nothing is kept here: whether it is open, where it sits and what it lists come from
 * the props.
 */
import { LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet, pxToDp, regularFont } from 'app/utils'
import { Modal, palette, Text, useTheme } from 'design-kit'
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import type { OperatorItem } from '../operators'

interface OperatorModalProps<Operator> {
  visible: boolean
  onClose: () => void
  billerList: Operator[]
  onSelectBiller: (biller: Operator) => void
  /** The distance from the top of the screen to the list, in device units. */
  dropdownTop: number
}

/** The operators, in a drop-down list. */
export function OperatorModal<Operator extends OperatorItem>(props: OperatorModalProps<Operator>) {
  const { visible, onClose, billerList, onSelectBiller, dropdownTop } = props
  const { colors } = useTheme()
  // Limits the panel to the space below `dropdownTop`, less a small margin; a longer list scrolls.
  // With a window of 800 and a top of 300, that is 500 less the margin. It follows the window when
  // its size changes.
  const { height } = useWindowDimensions()
  return (
    <Modal
      visible={visible}
      onClose={onClose}
      position="fullscreen"
      animationType="fade"
      duration={150}
      header={false}
      maskVisible={false}
      maskClosable={false}
      // Needed so that the measured position is correct in the modal.
      statusBarTranslucent={false}
      bodyContainerStyle={styles.screen}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        style={StyleSheet.absoluteFill}
        onPress={onClose}
      />
      <View
        style={[
          styles.panel,
          {
            top: dropdownTop,
            maxHeight: height - dropdownTop - pxToDp(24),
            backgroundColor: colors.whiteBg,
          },
        ]}
      >
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
          {billerList.map((biller, place) => {
            // Also serves as the key of the image, which thus starts afresh when the address
            // changes. The key of the row adds the place to the code, so that two operators with
            // the same code don't clash.
            const logo = biller.getOperatorUrl()
            return (
              <TouchableOpacity
                key={`${biller.getOperatorCode()}${place}`}
                accessibilityRole="button"
                activeOpacity={0.6}
                style={[
                  styles.row,
                  place < billerList.length - 1 && {
                    borderBottomWidth: StyleSheet.hairlineWidth,
                    borderBottomColor: colors.colorSeparateLine,
                  },
                ]}
                onPress={() => {
                  // The list closes itself on a choice, so `onSelectBiller` has no need to do it.
                  onClose()
                  onSelectBiller(biller)
                }}
              >
                <LoadWithDefaultImage key={logo} source={{ uri: logo }} style={styles.logo} />
                <Text numberOfLines={1} color="colorTextMain" style={styles.name}>
                  {biller.getOperatorName()}
                </Text>
              </TouchableOpacity>
            )
          })}
        </ScrollView>
      </View>
    </Modal>
  )
}

const styles = AdaptStyleSheet.create({
  screen: { backgroundColor: 'transparent' },
  panel: {
    position: 'absolute',
    left: 16,
    width: 193,
    minHeight: pxToDp(48),
    borderRadius: pxToDp(12),
    shadowColor: palette.navy,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 24,
    elevation: 8,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 52, marginHorizontal: 12 },
  logo: { width: 32, height: 32, marginRight: 10, borderRadius: pxToDp(16) },
  name: { ...regularFont(14), flex: 1 },
})
