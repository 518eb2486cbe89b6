import { px } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'

interface LetterIndexProps {
  /** What the list contains, for screen readers: "Banks". */
  subject: string
  letters: string[]
  /** The letters that have a section; the others are pale. */
  available?: string[]
  activeLetter: string
  renderLetter: (letter: string, isActive: boolean) => ReactNode
  onPress: (letter: string) => void
  style?: StyleProp<ViewStyle>
}

/** The column of letters beside a sorted list. */
export function LetterIndex(props: LetterIndexProps) {
  const { subject, letters, available = letters, activeLetter, renderLetter, onPress, style } = props
  return (
    <View style={style}>
      {letters.map(letter => {
        const isAvailable = available.includes(letter)
        const isActive = isAvailable && letter === activeLetter
        return (
          <TouchableOpacity
            key={letter}
            accessibilityRole="button"
            accessibilityLabel={`${subject} under ${letter}`}
            accessibilityState={{ disabled: !isAvailable, selected: isActive }}
            disabled={!isAvailable}
            hitSlop={{ left: 12, right: 8 }}
            onPress={() => onPress(letter)}
            style={[styles.letter, !isAvailable && { opacity: 0.35 }]}
          >
            {renderLetter(letter, isActive)}
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  /** All letters share the height that there is. */
  letter: { flex: 1, maxHeight: px(20), alignItems: 'center', justifyContent: 'center' },
})
