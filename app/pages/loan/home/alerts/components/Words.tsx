import { mediumFont, numberFont, regularFont } from 'app/utils'
import { Text } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { INK } from '../texts'

const FACES = { regular: regularFont, medium: mediumFont, number: numberFont }

interface WordsProps {
  size?: number
  face?: keyof typeof FACES
  color?: string
  style?: StyleProp<TextStyle>
  children: ReactNode
}

/** A centred text of an alert. Figures stay on one line, and shrink to fit it. */
export const Words = ({ size = 14, face = 'regular', color = INK.main, style, children }: WordsProps) => (
  <Text
    {...(face === 'number' && { numberOfLines: 1, adjustsFontSizeToFit: true })}
    style={[FACES[face](size, color, 'center'), { lineHeight: Math.round(size * 1.35) }, style]}
  >
    {children}
  </Text>
)

/** A part of `Words` in another colour. */
export const Accent = ({ color, style, children }: Pick<WordsProps, 'color' | 'style' | 'children'>) => (
  <Text style={[{ color }, style]}>{children}</Text>
)

export const STRUCK: TextStyle = { color: INK.grey, textDecorationLine: 'line-through' }
