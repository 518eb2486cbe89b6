/*
 * Lets the member pick the kind of a new target and opens the matching form. `TargetTypeMenu`
 * draws the entries and reports the index of the tapped one, and `TargetTypeSheet` shows that menu
 * in an action bar and turns the index into a route. Entry and form are linked by position alone,
 * so reordering `CREATE_TARGET_MENUS` changes which form an entry opens.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { CREATE_TARGET_MENUS } from 'app/constants'
import { Box, IconRight, px, QBActionBar, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import type { CreationParams } from '../create/plan'

/**
 * Titles must differ within one menu, because they serve as the keys of the rows.
 */
interface TargetTypeMenuProps {
  menuLit: { title: string; describe: string }[]
  /** Gets the index of the entry. */
  onPress: (index: number) => void
}

export function TargetTypeMenu({ menuLit, onPress }: TargetTypeMenuProps) {
  const { colors } = useTheme()
  useScreenView('SelectTargetType_View', 'event_type')
  return (
    <Box gap="spacingX6" paddingBottom="spacingX10">
      {menuLit.map(({ title, describe }, index) => (
        <TouchableOpacity
          key={title}
          accessibilityRole="button"
          onPress={() => onPress(index)}
          style={[styles.entry, { backgroundColor: colors.colorBackgroundGray }]}
        >
          <Box flex={1} gap="spacingX2">
            <Text variant="fontT3_M" color="colorTextMain">
              {title}
            </Text>
            <Text variant="fontT3" color="colorTextNormal">
              {describe}
            </Text>
          </Box>
          <IconRight size={px(16)} color={colors.colorTextAssist} />
        </TouchableOpacity>
      ))}
    </Box>
  )
}

interface TargetTypeSheetProps {
  visible: boolean
  onClose: () => void
  /** The parameters of the form. */
  params: CreationParams
}

/** Asks for the type of a new target, and opens its form. */
export function TargetTypeSheet({ visible, onClose, params }: TargetTypeSheetProps) {
  const navigation = useNavigation<Navigation>()
  // Asks the parent to close the sheet before navigating, so that it does not stay open behind the
  // form. Index 0 opens `CreateStartProcess` and any other index `CreateMulStartProcess`, so a
  // third entry would share the form of the second.
  const choose = (index: number) => {
    onClose()
    // `params` is spread last, so whatever it carries wins over the two values above it.
    navigation.navigate(index === 0 ? 'CreateStartProcess' : 'CreateMulStartProcess', {
      isQuick: false,
      tsId: '',
      ...params,
    })
  }
  return (
    <QBActionBar
      visible={visible}
      title="Select Target Type"
      actionType="none"
      onClose={onClose}
      content={<TargetTypeMenu menuLit={CREATE_TARGET_MENUS} onPress={choose} />}
    />
  )
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', padding: px(12), borderRadius: px(12) },
})
