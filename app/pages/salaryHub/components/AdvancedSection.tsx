/*
 * Shows recommended products under two tabs, steady ones in three columns and advanced ones in
 * two. The chosen tab is local state, and both lists arrive together in the props, so switching
 * loads nothing. Both kinds of tile wrap their content in the same panel with an "Earn Now" pill,
 * which hands the link and the analytics event on to OfferButton. The tiles differ in how they
 * write a rate, above all a rate of zero.
 */
import { TrendPicture, UpToPicture } from 'app/assets/salaryHub/pictures'
import RNBridge from 'app/bridge'
import { Card, Grid, VXButton, VXStyleSheet, WrapImageView } from 'app/components'
import { mediumFont, numberFont, numToCents } from 'app/utils'
import { Box, Flex, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import { type ComponentProps, useState } from 'react'
import type { AdvancedProduct, SalaryProducts, SteadyProduct } from '../service'
import { OfferButton } from './offers'

/**
 * The order here is the order of the tabs on screen. The key is what the tab state holds, and the
 * grid below tests for 'steady' alone, so a third entry would show the advanced list until that
 * choice is extended.
 */
const TABS = [
  { key: 'steady', name: 'Steady', glyph: 'Assets', event: 'SalaryHub_Steady_Click' },
  { key: 'advanced', name: 'Advanced', glyph: 'Grow', event: 'SalaryHub_Advanced_View' },
]

/** Recommended savings and funds for members with a salary. */
export function AdvancedSection({ productInfo: { steady = [], advanced = [] } }: { productInfo: SalaryProducts }) {
  // A list left undefined counts as empty, so its tab shows a grid without tiles instead of
  // failing in map.
  const { colors } = useTheme()
  const [tab, setTab] = useState('steady')
  return (
    <Card padding="spacingX6" paddingTop="spacingNull">
      <Flex marginBottom="spacingX6">
        {TABS.map(({ key, name, glyph, event }) => {
          // The name of a theme colour, not the colour itself: Text takes the name, while IconFont
          // needs it looked up in colors.
          const ink = key === tab ? 'colorPrimary' : 'colorTextNormal'
          return (
            <VXButton
              key={key}
              hitExpand={0}
              style={styles.tab}
              onAction={() => {
                // Runs on each tap that reaches the handler, including one on the tab already
                // chosen.
                RNBridge.logViewEvent(event)
                setTab(key)
              }}
            >
              <Flex gap="spacingX2" height={px(44)}>
                <IconFont name={glyph} size={px(18)} color={colors[ink]} />
                <Text variant="fontT4_M" color={ink}>
                  {name}
                </Text>
              </Flex>
              <Box backgroundColor={key === tab ? 'colorPrimary' : 'colorBackgroundWhite'} style={styles.indicator} />
            </VXButton>
          )
        })}
      </Flex>
      {tab === 'steady' ? (
        <Grid columns={3} spacing={8} spacingY={0}>
          {steady.map((item, index) => (
            <SteadyItem key={index} item={item} />
          ))}
        </Grid>
      ) : (
        <Grid columns={2} spacing={12} spacingY={0}>
          {advanced.map((item, index) => (
            <AdvancedItem key={index} item={item} />
          ))}
        </Grid>
      )}
    </Card>
  )
}

/**
 * Takes the children out of the props and passes the rest on, so link, event and name reach
 * OfferButton while the children land inside the gradient panel, above the pill.
 */
function EarnNowOffer({ children, ...offer }: ComponentProps<typeof OfferButton>) {
  const { colors } = useTheme()
  return (
    <OfferButton {...offer}>
      <LinearGradient colors={[colors.colorBackgroundGray, colors.colorBackgroundWhite]} style={styles.panel}>
        {children}
        <Box backgroundColor="colorPrimarySecondary" style={styles.pill}>
          <Text variant="fontT2_M" color="colorPrimary" numberOfLines={1} adjustsFontSizeToFit>
            Earn Now
          </Text>
        </Box>
      </LinearGradient>
    </OfferButton>
  )
}

/**
 * One tile of the three-column grid. The upper box has flex 1 and takes the spare height, which
 * pushes rate and pill to the bottom, so they line up between tiles of equal height.
 */
function SteadyItem({ item }: { item: SteadyProduct }) {
  const { colors, theme } = useTheme()
  // Each theme has its own picture, with no fallback from one to the other. If the one for the
  // current theme is missing, the tile simply has no icon.
  const icon = theme === 'dark' ? item.iconDark : item.icon
  return (
    <EarnNowOffer link={item} event="SalaryHub_Steady_Item_Click" name={item.productName}>
      <Box flex={1} alignItems="center" alignSelf="stretch">
        {!!icon && <WrapImageView src={icon} height={16} />}
        <Text variant="fontT2_M" color="colorTextMain" numberOfLines={1} marginTop="spacingX4">
          {item.highlight}
        </Text>
        <Text variant="fontT1" color="colorTextNormal" numberOfLines={1} marginTop="spacingX2">
          {item.productName}
        </Text>
      </Box>
      <Flex gap="spacingX1" marginBottom="spacingX4">
        {item.upTo && <UpToPicture color={colors.colorSuccess} />}
        <Text color="colorSuccess" style={styles.steadyRate}>
          {numToCents(item.rate) || '--'}
          <Text variant="fontT4_M" color="colorSuccess">
            %
          </Text>
        </Text>
      </Flex>
    </EarnNowOffer>
  )
}

function AdvancedItem({ item }: { item: AdvancedProduct }) {
  // Kept in a variable because undefined and zero differ here. A rate of 12.6 percent shows as
  // +13%, zero as +0%, -3.2 as -3% without a plus, and a missing one as --%. SteadyItem instead
  // uses ||, so there zero also becomes --.
  const percent = numToCents(item.rate)
  return (
    <EarnNowOffer link={item} event="SalaryHub_Advanced_item_Click" name={item.fundName}>
      <Text variant="fontT2" color="colorTextNormal">
        {item.riskType}
      </Text>
      <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
        {item.fundName}
      </Text>
      {item.trendChart ? <WrapImageView src={item.trendChart} height={30} /> : <TrendPicture />}
      <Flex flex={1}>
        <Text color="colorSuccess" style={styles.advancedRate}>
          {percent !== undefined && percent >= 0 && (
            <Text color="colorSuccess" style={styles.plus}>
              +
            </Text>
          )}
          {percent === undefined ? '--' : Math.round(percent)}
          <Text variant="fontT4" color="colorSuccess">
            %
          </Text>
        </Text>
      </Flex>
    </EarnNowOffer>
  )
}

/**
 * In the two rate styles lineHeight comes after the spread, so 28 wins over a line height the font
 * helper might set. The panel has a minimum height, not a fixed one, so longer content can stretch
 * it.
 */
const styles = VXStyleSheet.create({
  tab: { flex: 1, alignItems: 'center' },
  indicator: { width: 40, height: 2 },
  panel: { minHeight: 145, paddingVertical: 10, paddingHorizontal: 4, borderRadius: 8, alignItems: 'center' },
  pill: { minHeight: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
  steadyRate: { ...mediumFont(24), lineHeight: 28 },
  advancedRate: { ...numberFont(24), lineHeight: 28 },
  plus: mediumFont(20),
})
