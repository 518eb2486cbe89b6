/*
 * Opens a bottom sheet with privileges in two columns and reports the chosen one. Callers use two
 * functions instead of rendering a component: one puts the sheet into a slot, the other closes
 * that slot. The close button, the modal's own closing and a choice all end in the same close
 * call.
 */
import { GridView } from 'app/components'
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { LinearGradient, Modal, px, Text } from 'design-kit'
import { createSlot } from 'design-kit/overlay/portal'
import { TouchableOpacity, View } from 'react-native'
import { colorTextAssist, colorTextMain } from '../../components/dialogLook'
import { SheetHeader, useSheetFoot } from '../../components/sheets'
import { COLORS } from '../../constants'
import type { PremiumPrivilegeItem } from '../../types'
import { LogoOrIcon } from './LogoOrIcon'

type Press = (item: PremiumPrivilegeItem) => void

/**
 * One slot for the whole module, so hidePrivileges needs no handle from the caller that opened the
 * sheet.
 */
const slot = createSlot()

export const hidePrivileges = () => slot.close()

/** Opens the sheet above the whole stack, because a benefit's page uses it while it covers the home. */
export function showPrivileges(list: PremiumPrivilegeItem[], onChoose: Press) {
  // Closes before reporting. The sheet lies above the stack, so a page opened by onChoose would
  // otherwise start beneath it.
  const choose: Press = item => {
    hidePrivileges()
    onChoose(item)
  }
  slot.open(
    <Modal visible header={false} onClose={hidePrivileges} bodyContainerStyle={{ backgroundColor: COLORS.box }}>
      <KovaloPremiumPrivilegesModal list={list} setVisible={hidePrivileges} isClick={choose} />
    </Modal>,
  )
}

interface PrivilegesProps {
  list?: PremiumPrivilegeItem[]
  /**
   * Called with false alone. The function passed in takes no argument and closes whatever the
   * value.
   */
  setVisible: (visible: boolean) => void
  isClick: Press
}

function KovaloPremiumPrivilegesModal({ list, setVisible, isClick }: PrivilegesProps) {
  // useSheetFoot is a hook, so it must run on each render; keep it out of conditions.
  return (
    <View style={useSheetFoot()}>
      <SheetHeader
        title="Bill Payment"
        color={COLORS.white}
        closeColor={colorTextAssist}
        onClose={() => setVisible(false)}
      />
      <GridView
        numColumns={2}
        data={list}
        containerStyle={styles.grid}
        itemSpacing={{ horizontal: px(10), vertical: px(12) }}
        renderItem={item => <KovaloPremiumActivityListItem item={item} isClick={isClick} />}
      />
    </View>
  )
}

/**
 * Equal y values make the gradient run from left to right.
 */
const TAG = { colors: ['#E3BF80', '#F1E0C9'], start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }

const KovaloPremiumActivityListItem = ({ item, isClick }: { item: PremiumPrivilegeItem; isClick: Press }) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.9} onPress={() => isClick(item)} style={styles.item}>
    <LogoOrIcon uri={item.icon} size={32} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {item.title}
      </Text>
      {!!item.bottomContent && (
        <LinearGradient {...TAG} style={styles.tag}>
          <Text numberOfLines={1} style={styles.tagText}>
            {item.bottomContent}
          </Text>
        </LinearGradient>
      )}
    </View>
  </TouchableOpacity>
)

/**
 * Aligning the texts to the start lets a tag be as wide as its words, up to the full width.
 * Without a tag the title sits centred in the same height of 54.
 */
const styles = AdaptStyleSheet.create({
  grid: { marginHorizontal: 16, marginVertical: 12 },
  item: {
    width: '100%',
    height: 54,
    padding: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: px(8),
    overflow: 'hidden',
    backgroundColor: COLORS.panel,
  },
  texts: { flex: 1, marginLeft: 4, alignItems: 'flex-start' },
  title: mediumFont(14, colorTextMain),
  tag: { height: 16, maxWidth: '100%', marginTop: 2, borderRadius: px(4), justifyContent: 'center' },
  tagText: { ...regularFont(10, '#997000'), marginHorizontal: 4 },
})
