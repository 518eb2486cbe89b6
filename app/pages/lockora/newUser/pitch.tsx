/*
 * Presents Lockora to a new member: a title band with the yearly rate as a link, and a card of
 * three selling points. Both parts take the rate as a fraction and turn it into per cent with
 * `percentOf`, so that they name the same figure. They hold no state and load nothing.
 */
import { pageToWebView } from 'app/bridge/links'
import { ArrowLink, FormCard } from 'app/components/savings'
import { unlessFastClick } from 'app/utils'
import { Box, Flex, type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'
import { TitleBand } from '../components/TitleBand'
import { RATES_PAGE } from '../constants'
import { percentOf } from '../model'

/**
 * A rate of 0.21 reads "21% p.a." and opens the page about rates, once even on a double tap. A
 * missing or zero rate hides the badge. The `!!` is needed because a bare 0 would be rendered as
 * text, which React Native does not allow outside a text element.
 */
export const Title = ({ rate }: { rate?: number }) => (
  <TitleBand title="Lockora">
    {!!rate && (
      <Box
        backgroundColor="colorSuccess"
        borderRadius="borderRadiusX6"
        paddingHorizontal="spacingX4"
        paddingVertical="spacingX2"
      >
        <ArrowLink
          text={`${percentOf(rate)}% p.a.`}
          color="iconWhite"
          onPress={unlessFastClick(() => pageToWebView(RATES_PAGE))}
        />
      </Box>
    )}
    <Text variant="fontT2" color="colorTextNormal">
      Lock it away, and earn every day
    </Text>
  </TitleBand>
)

export function Introduction({ productRate }: { productRate?: number }) {
  const { colors } = useTheme()
  // The tuple type makes the compiler check each icon name against the known glyphs. The title
  // also serves as the row's key, so two rows must not share one. Only the first text follows the
  // offer. The 4 free days in the last are fixed words and do not change with the dates the form
  // shows.
  const rows: [icon: GlyphName, title: string, description: string][] = [
    [
      'Grow',
      'Interest Yield',
      `Save smarter with ${percentOf(productRate)}% annual interest! Interest credits daily to your account, with a clear record for tracking earnings growth.`,
    ],
    [
      'AutoSave',
      'Savings Top-up',
      'You can deposit anytime, or schedule automatic deposits daily, weekly, or monthly with Auto Deposit.',
    ],
    [
      'Withdraw',
      'Withdrawalal',
      'Enjoy 4 free withdrawal days yearly. You can also customize your own free withdrawal days.',
    ],
  ]
  // The text column takes the width that the icon leaves, so long descriptions wrap beside it, and
  // the icon stays level with the title.
  return (
    <FormCard gap="spacingX8" paddingVertical="spacingX8">
      {rows.map(([icon, title, description]) => (
        <Flex key={title} alignItems="flex-start" gap="spacingX5">
          <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX8" padding="spacingX4">
            <IconFont name={icon} size={px(16)} color={colors.colorPrimary} />
          </Box>
          <Box flex={1} gap="spacingX2">
            <Text variant="fontT3_M" color="colorTextMain">
              {title}
            </Text>
            <Text variant="fontT2" color="colorTextNormal" lineHeight={px(17)}>
              {description}
            </Text>
          </Box>
        </Flex>
      ))}
    </FormCard>
  )
}
