/*
 * Draws a rounded search field that keeps no text of its own: each edit goes out through
 * `onChange` and shows once the owner passes it back as `value`.
 */
import { StyleSheet } from 'react-native'
import { ONE_PIXEL, px } from '../helpers'
import { IconFont } from '../icon/IconFont'
import { Flex } from '../primitives'
import { useTheme } from '../theme'
import { TextField } from './TextField'

/**
 * Without `onChange` to update `value`, typing has no lasting effect.
 */
export type SearchBarProps = {
  placeholder?: string
  /** Held by the owner. */
  value?: string
  onChange?: (text: string) => void
  /** The user submits the text. */
  onSearch?: (text: string) => void
  /** The clear control: the owner empties `value` and searches for nothing. */
  onClean?: () => void
}

/**
 * Submitting hands `onSearch` the current `value`, so the owner searches for the text with its
 * apostrophes already replaced: O’Neil arrives as O'Neil. The clear icon is there only while
 * `value` is not empty, and pressing it calls `onClean` alone, not `onChange`.
 */
export function SearchBar({ placeholder = 'Search', value = '', onChange, onSearch, onClean }: SearchBarProps) {
  const { colors } = useTheme()
  return (
    <Flex
      backgroundColor="colorBackgroundGray"
      borderColor="colorSeparateLine"
      paddingHorizontal="spacingX6"
      gap="spacingX4"
      style={styles.bar}
    >
      <IconFont name="search" size={px(18)} color={colors.colorTextAssist} />
      <TextField
        placeholder={placeholder}
        placeholderTextColor={colors.colorTextAssist}
        value={value}
        // An iPhone types ’ for the ' of names.
        onChangeText={text => onChange?.(text.replaceAll('’', "'"))}
        onSubmitEditing={() => onSearch?.(value)}
        returnKeyType="search"
        autoCapitalize="none"
        autoCorrect={false}
        style={[styles.input, { color: colors.colorTextMain }]}
      />
      {!!value && (
        <IconFont
          name="closeCircle"
          size={px(18)}
          color={colors.colorTextAssist}
          accessibilityLabel="Clear"
          onPress={onClean}
        />
      )}
    </Flex>
  )
}

/**
 * The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  bar: { height: px(44), borderRadius: px(22), borderWidth: ONE_PIXEL },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: px(14) },
})
