/*
 * Shows the requirements for an application as a card of text lines, with the server's tips below
 * it. The lines come from the first list that has entries, and without such a list nothing is
 * drawn, not even the tips.
 */
import { Card } from 'app/components'
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import { DecoratedHeader } from '../../../shared/components'
import type { ListCardProps } from '../../components/FeatureList'
import type { Requirement, Requirements } from '../model'

interface Props extends ListCardProps {
  bottomSectionData?: Requirements
  /** Used in this order if the list above is empty. */
  midSectionData?: Requirement[]
  processingSections?: Requirement[]
}

/** What the merchant needs for an application. The heading is fixed. */
export function FeatureList(props: Props) {
  // A default replaces undefined alone: a caller that passes false for showTitle hides both the
  // heading and the server's header line.
  const { bottomSectionData: section, showTitle = true, testID = 'feature-list' } = props
  const { marginHorizontal = 'spacingX8', marginTop = 'spacingX15', marginBottom = 'spacingX6' } = props
  const { colors } = useTheme()
  // The lists are alternatives and are never merged. An empty one counts as missing, so [] in the
  // section gives way to midSectionData.
  const items = [section?.sectionList, props.midSectionData, props.processingSections].find(list => list?.length)
  // Comes after useTheme, because the hook has to run on every render, with or without items.
  if (!items) return null
  // An empty subTitle falls back to content, and an item with neither is dropped. The place is
  // noted before filtering, so the keys keep the server's positions: if the second of three items
  // is blank, the rows have the keys 0 and 2.
  const rows = items.map((item, place) => ({ place, text: item?.subTitle || item?.content })).filter(row => row.text)

  return (
    <>
      <Card
        {...{ marginHorizontal, marginTop, marginBottom, testID }}
        paddingTop="spacingNull"
        style={props.containerStyle}
      >
        {showTitle && (
          <DecoratedHeader
            title="What You'll Need to Apply?"
            backgroundSvgWidth={px(226)}
            containerStyle={styles.header}
            textStyle={[styles.heading, { color: colors.colorTextMain }]}
          />
        )}
        {showTitle && !!section?.header && (
          <Text color="colorTextAssist" style={styles.subheading}>
            {section.header}
          </Text>
        )}
        <Box marginTop="spacingX8" gap="spacingX9">
          {rows.map(({ place, text }) => (
            <Text key={place} color="colorTextNormal" fontSize={px(14)}>
              {text}
            </Text>
          ))}
        </Box>
      </Card>
      {!!section?.tips && (
        <Text color="colorTextNormal" marginHorizontal={marginHorizontal} style={styles.tip}>
          {section.tips}
        </Text>
      )}
    </>
  )
}

const styles = AdaptStyleSheet.create({
  header: { height: 28, justifyContent: 'center' },
  heading: { ...mediumFont(14), lineHeight: 18, textAlign: 'center', textTransform: 'capitalize' },
  subheading: { ...regularFont(12), lineHeight: 16, marginTop: 12 },
  tip: { ...mediumFont(12), textAlign: 'center' },
})
