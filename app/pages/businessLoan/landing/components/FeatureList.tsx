/*
 * Lists the loan's advantages in a card, each with an optional picture, title and description. The
 * rows come from the first list if it has items and otherwise from the second, and those without
 * any text are dropped. The picture follows the theme, with the light one as the fallback in the
 * dark theme. If no row is left, the card is not drawn at all.
 */
import { Card } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, Text, type Theme, useTheme } from 'design-kit'
import { Image, type StyleProp, View, type ViewStyle } from 'react-native'
import type { FeatureItem } from '../../api'

type Spacing = keyof Theme['spacing']

/** The properties of both types of feature list. */
export interface ListCardProps {
  title?: string
  showTitle?: boolean
  containerStyle?: StyleProp<ViewStyle>
  marginHorizontal?: Spacing
  marginTop?: Spacing
  marginBottom?: Spacing
  testID?: string
}

interface Props extends ListCardProps {
  bottomSectionData?: FeatureItem[] | null
  /** Used if `bottomSectionData` is empty. */
  processingSections?: FeatureItem[]
}

/** An item without a light picture has none in the dark theme either. */
function pictureOf({ icon, iconDark }: FeatureItem, isDark: boolean) {
  // An empty text passes this check, so in the dark theme `iconDark` can still be used then.
  if (typeof icon !== 'string') return undefined
  // The order sets the preference: the dark picture first, then the light one. Addresses that are
  // empty or just spaces are skipped.
  return [isDark ? iconDark : undefined, icon].find(address => address?.trim())
}

/** The advantages of the loan. */
export function FeatureList(props: Props) {
  const { title, showTitle = true, testID = 'feature-list' } = props
  const { marginHorizontal = 'spacingX8', marginTop = 'spacingX6', marginBottom = 'spacingX6' } = props
  const isDark = useTheme().theme === 'dark'
  // The two lists are never merged. The choice looks at the length before blank rows are dropped,
  // so a first list of nothing but blank items does not lead to the second.
  const items = props.bottomSectionData?.length ? props.bottomSectionData : (props.processingSections ?? [])
  // The keys are made before the filter, so they keep the place in the full list: if the second of
  // three items is blank, the rows have the keys 0 and 2.
  const rows = items
    .map((item, index) => ({ ...item, key: `feature-section-${index}` }))
    .filter(item => item.title || item.subTitle)
  if (!rows.length) return null

  return (
    <Card {...{ marginHorizontal, marginTop, marginBottom, testID }} style={props.containerStyle}>
      {showTitle && !!title && (
        <Text accessibilityRole="header" color="colorTextMain" marginBottom="spacingX4" style={styles.heading}>
          {title}
        </Text>
      )}
      <Box gap="spacingX5">
        {rows.map(row => {
          // The box around the icon is drawn even without a picture, so that the texts of all rows
          // start at the same edge.
          const uri = pictureOf(row, isDark)
          return (
            <Flex key={row.key} alignItems="flex-start" gap="spacingX4">
              <View style={styles.iconBox}>
                {!!uri && <Image aria-hidden source={{ uri }} resizeMode="contain" style={styles.icon} />}
              </View>
              <Box flex={1}>
                {!!row.title && (
                  <Text color="colorTextMain" marginBottom="spacingX1" style={styles.title}>
                    {row.title}
                  </Text>
                )}
                {!!row.subTitle && (
                  <Text color="colorTextAssist" style={styles.description}>
                    {row.subTitle}
                  </Text>
                )}
              </Box>
            </Flex>
          )
        })}
      </Box>
    </Card>
  )
}

const styles = AdaptStyleSheet.create({
  heading: { fontSize: 14, fontWeight: '500', lineHeight: 18.2, textAlign: 'center' },
  iconBox: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 30, height: 30 },
  title: { fontSize: 14, fontWeight: '600', lineHeight: 20 },
  description: { fontSize: 12, lineHeight: 16 },
})
