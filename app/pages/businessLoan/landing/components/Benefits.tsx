/*
 * Draws a card with a row for each benefit that has a title: a round picture or a check mark, then
 * the text. Without such an item it draws nothing.
 */
import { mediumFont } from 'app/utils'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { Image } from 'react-native'
import type { FeatureItem } from '../../api'
import { CheckIcon } from '../../shared/components'
import { Card } from './Card'

/** What speaks for the loan. */
export function Benefits({ items }: { items: FeatureItem[] }) {
  const { theme } = useTheme()
  // This drops null entries too. The title is also the row's React key, so titles must differ.
  const rows = items.filter(item => item?.title)
  if (!rows.length) return null
  const size = px(36)
  return (
    <Card title="Why Kovalo Business Loan">
      {rows.map(({ title, subTitle, icon, iconDark }) => {
        // An empty `iconDark` falls back to `icon`. If that is empty too, the check mark stands in
        // a box of the same width, which keeps the texts aligned.
        const uri = (theme === 'dark' && iconDark) || icon
        return (
          <Flex key={title} gap="spacingX6">
            {uri ? (
              <Image source={{ uri }} style={{ width: size, height: size, borderRadius: size / 2 }} />
            ) : (
              <Box width={size} alignItems="center">
                <CheckIcon size={px(24)} />
              </Box>
            )}
            <Box flex={1} gap="spacingX1">
              <Text color="colorTextMain" style={mediumFont(px(14))}>
                {title}
              </Text>
              {!!subTitle && (
                <Text color="colorTextNormal" fontSize={px(12)} lineHeight={px(16)}>
                  {subTitle}
                </Text>
              )}
            </Box>
          </Flex>
        )
      })}
    </Card>
  )
}
