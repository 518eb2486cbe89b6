/*
 * Draws one contact as a card with a pressable person row and a row of relationship tags. It keeps
 * no state: the selection, texts and errors come in as props, and presses go out through the two
 * callbacks. The parent must therefore pass the new relationship back before a tag looks selected.
 */
import { Card } from 'app/components'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { ErrorLine } from '../../../components/parts'
import { RELATIONSHIPS } from '../model'

interface ContactCardProps {
  /** 1 or 2. */
  index: number
  /**
   * This and `number` are display texts, so the caller supplies the prompts for an empty contact.
   * Screen readers get both as the value of the row.
   */
  name: string
  number: string
  /**
   * Also turns the line under the person red.
   */
  error?: string
  /**
   * Compared with the entries of `RELATIONSHIPS` as exact text; an empty or missing value selects
   * none.
   */
  relationship?: string
  relationshipError?: string
  /** The selected relationship has the loan's colour as its background, not just a tint of it. */
  isSolid?: boolean
  onPick: () => void
  /**
   * Receives the tag's text, not its index. Pressing the selected tag calls it again with the same
   * text and does not clear the choice.
   */
  onRelationship: (relationship: string) => void
}

/** One key contact, with the relationship to the applicant. */
export function ContactCard({
  index,
  name,
  number,
  error,
  relationship,
  relationshipError,
  isSolid,
  onPick,
  onRelationship,
}: ContactCardProps) {
  const { colors, theme } = useTheme()
  const accent = useLoanAccent()
  // The solid look puts white text on the accent colour; the other puts accent text on a tint.
  const chosen = isSolid
    ? { backgroundColor: accent, borderColor: accent, color: colors.iconWhite }
    : { backgroundColor: colors.colorPrimarySecondary, borderColor: accent, color: accent }
  // There is no background here, so the card shows through tags that are not selected.
  const open = isSolid
    ? { borderColor: accent, color: accent }
    : { borderColor: palette.silver, color: colors.colorTextMain }
  const line = theme === 'dark' ? colors.colorSeparateLine : '#EDEDED'

  return (
    <Card marginBottom="spacingX6">
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
        Contact {index}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={`Select contact ${index}`}
        aria-valuetext={`${name}, ${number}`}
        style={[styles.person, { borderColor: error ? palette.red : line }]}
        onPress={onPick}
      >
        <IconFont name="Contactperson" size={px(24)} color={accent} />
        <Box flex={1}>
          <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
            {name}
          </Text>
          <Text variant="fontT2" color="colorTextAssist">
            {number}
          </Text>
        </Box>
        <IconFont name="right" size={px(16)} color={palette.grey} />
      </TouchableOpacity>
      <ErrorLine text={error} marginTop="spacingX3" />
      <Flex gap="spacingX3" marginVertical="spacingX6">
        <IconFont name="me" size={px(16)} color={colors.colorTextNormal} />
        <Text variant="fontT2" color="colorTextNormal">
          How do you know this person?
        </Text>
      </Flex>
      <Flex gap="spacingX3">
        {RELATIONSHIPS.map(tag => {
          // The text colour is split off because a `Text` does not inherit it from the touchable
          // around it; the border and background stay with the touchable.
          const { color, ...look } = tag === relationship ? chosen : open
          // `hitSlop` enlarges the low tags by 8 above and below for touch only. It adds nothing
          // sideways, where the neighbouring tags are.
          return (
            <TouchableOpacity
              key={tag}
              accessibilityRole="radio"
              aria-checked={tag === relationship}
              hitSlop={{ top: 8, bottom: 8 }}
              style={[styles.tag, look]}
              onPress={() => onRelationship(tag)}
            >
              <Text variant="fontT2" style={{ color }}>
                {tag}
              </Text>
            </TouchableOpacity>
          )
        })}
      </Flex>
      <ErrorLine text={relationshipError} marginTop="spacingX3" />
    </Card>
  )
}

/**
 * The line under the person has the same width with and without an error, so nothing shifts when
 * one appears. `flexGrow` shares out the spare width, while longer words still get wider tags.
 */
const styles = AdaptStyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: pxToDp(12), paddingVertical: 12, borderBottomWidth: 1 },
  tag: { flexGrow: 1, alignItems: 'center', paddingVertical: 6, borderWidth: 1, borderRadius: pxToDp(16) },
})
