/*
 * Draws a fixed list of topics as cards, each with a title, a row of steps joined by arrows, and
 * an inner card of notes. The component takes no props and holds no state: the theme and the
 * guide's palette only change its colours. Texts can be changed in the list alone, and the layout
 * follows from the number of entries.
 */
import { Card } from 'app/components'
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, Flex, type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'
import { Fragment } from 'react'
import { Arrow } from '../../../loan/components/parts'
import { useGuidePalette } from './palette'

/**
 * The title, the captions and the headings also serve as React keys. Titles must differ between
 * topics, and captions and headings within one topic, or React would confuse the elements.
 */
interface Topic {
  title: string
  /**
   * An arrow precedes each step but the first, so three steps give two arrows. The steps share the
   * remaining width equally, so a further one makes all captions narrower.
   */
  steps: [glyph: GlyphName, caption: string][]
  /**
   * An empty list would still draw the inner card, only without rows.
   */
  notes: [heading: string, text: string][]
}

/** What the nodes of an application ask for. */
// UNCONFIRMED(operations): these texts.
const TOPICS: Topic[] = [
  {
    title: 'Show that your business is registered',
    steps: [
      ['Agreements', 'Get your CAC papers'],
      ['AddOutline', 'Upload them as you apply'],
      ['Security', 'We verify them'],
    ],
    notes: [
      ['CAC certificate', 'A clear photo of the whole certificate, with the name of your business on it.'],
      ['CAC report', 'The report that comes with your registration, with all its pages.'],
    ],
  },
  {
    title: 'Show where you do business',
    steps: [
      ['PositionFill', 'Confirm your address'],
      ['Agreements', 'Upload a proof of it'],
      ['Schedule', 'Choose a visit time'],
    ],
    notes: [
      ['Proof of business address', 'A document that shows the address of your shop.'],
      ['Photo of your premises', 'One in which both you and your shop can be seen.'],
    ],
  },
]

/** How a merchant proves who the business is. */
export function BusinessIdentityGuideSheet() {
  const { colors } = useTheme()
  const palette = useGuidePalette()
  // The key is on a named Fragment because arrow and step are returned together as one list item,
  // and the short form of a fragment cannot take a key.
  return (
    <Box gap="spacingX6">
      {TOPICS.map(({ title, steps, notes }) => (
        <Card key={title} padding="spacingX6" gap="spacingX6" style={{ backgroundColor: palette.cardBg }}>
          <Text style={[styles.title, { color: palette.textMain }]}>{title}</Text>
          <Flex alignItems="flex-start">
            {steps.map(([glyph, caption], index) => (
              <Fragment key={caption}>
                {index > 0 && (
                  <Box style={styles.arrow}>
                    <Arrow />
                  </Box>
                )}
                <Box flex={1} alignItems="center" gap="spacingX3">
                  <Box style={[styles.disc, { backgroundColor: palette.iconCellBg }]}>
                    <IconFont name={glyph} size={px(16)} color={colors.colorPrimary} />
                  </Box>
                  <Text variant="fontT2" textAlign="center" style={{ color: palette.textMain }}>
                    {caption}
                  </Text>
                </Box>
              </Fragment>
            ))}
          </Flex>
          <Card
            padding="spacingX6"
            gap="spacingX5"
            borderRadius="borderRadiusX4"
            style={{ backgroundColor: palette.cardBgDeep }}
          >
            {notes.map(([heading, text]) => (
              <Box key={heading} gap="spacingX1">
                <Text variant="fontT2_M" style={{ color: palette.textMain }}>
                  {heading}
                </Text>
                <Text variant="fontT2" style={{ color: palette.textSub }}>
                  {text}
                </Text>
              </Box>
            ))}
          </Card>
        </Card>
      ))}
    </Box>
  )
}

/**
 * The arrow's box is as high as the disc, and the row aligns its items at the top. The arrow is
 * thus level with the middle of the discs, however many lines a caption takes, so change both
 * heights together. The disc's radius is half its size, which makes it round.
 */
const styles = AdaptStyleSheet.create({
  title: { ...mediumFont(16), lineHeight: 22 },
  arrow: { width: 16, height: 30, justifyContent: 'center' },
  disc: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: px(15) },
})
