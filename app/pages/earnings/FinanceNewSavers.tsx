/*
 * Draws a promotional page for savings products whose one button leads to the invest tab of the
 * host app. Its wording comes from the two constant arrays below, so the code here requests no
 * data and keeps no state. A view event is logged when the page mounts. Pressing the button runs
 * the module-level handler, which navigates first and logs the click afterwards.
 */
import { FixedIcon, TargetIcon } from 'app/assets/financeTab/pictures'
import { SpendSaveIcon, TilloraIcon } from 'app/assets/savings/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { CBNFooter, VXButton, VXStyleSheet } from 'app/components'
import { FormCard, SavingsPage } from 'app/components/savings'
import { boldFont, isIOS, kOnePx, regularFont } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text } from 'design-kit'
import { Fragment, useEffect } from 'react'

/**
 * Each title doubles as the React key of its column, so titles must stay unique. The columns share
 * the row equally through flex, and the line breaks inside the texts are deliberate, since a third
 * of the card is narrow.
 */
const BENEFITS = [
  { title: 'High Interest', text: 'up to\n20% p.a.' },
  { title: 'Flexible Terms', text: 'Instant\nAccess' },
  { title: 'Smart Saving', text: 'Customize\nauto-savings' },
]

/**
 * Picture holds a component, not an element; its capital letter lets the JSX below render it as a
 * tag after destructuring. Titles are the keys here too. At half the width per entry, four
 * products wrap into two rows of two, and a fifth would stand alone in a third row.
 */
const PRODUCTS = [
  { Picture: TilloraIcon, title: 'Tillora', text: 'Flexible savings with\ndaily interest payout' },
  { Picture: TargetIcon, title: 'Target Savings', text: 'Save daily, weekly or\nmonthly to reach your goals' },
  { Picture: SpendSaveIcon, title: 'Spend & Save', text: 'Save as you spend &\nearn daily' },
  { Picture: FixedIcon, title: 'Fixed Savings', text: 'Lock & Grow Your Savings\nfor 7 to 1000 Days' },
]

/**
 * Needs nothing from the component, so it lives outside it and keeps one identity over all
 * renders.
 */
function explore() {
  // The two platforms address the same tab differently: iOS takes a single link, while the other
  // branch takes a path with the tab as a separate parameter. A change of destination has to be
  // made in both.
  if (isIOS()) RNBridge.navigateToPage('kovalo://invest/tab_home')
  else RNBridge.navigateToPage('/main/home', { tab: 'invest' })
  // Runs after the navigation call without waiting for it, so an exception thrown there would also
  // lose this event.
  RNBridge.logEvent('Finance_NewSaversPage_Click', {
    event_type: 'Click_Event',
    element_name: 'Explore_Savings_Options',
  })
}

/** What the host shows to a member who does not save yet. */
export default function FinanceNewSavers({ navigation }: { navigation: Navigation }) {
  // The empty dependency list ties the event to mounting, so a later render does not count as
  // another view.
  useEffect(() => {
    RNBridge.logEvent('Finance_NewSaversPage_View', { event_type: 'View_Event', screen_name: 'Finance_New' })
  }, [])

  return (
    <SavingsPage navigation={navigation} title="Wealth">
      <Text color="colorTextMain" style={styles.heading}>
        Earn More with Savings
      </Text>
      <Text variant="fontT3" color="colorTextNormal">
        Flexible, high-earning savings for steady growth.
      </Text>
      <Flex style={styles.section}>
        <Box style={styles.mark} />
        <Text variant="fontT4_M" color="colorTextMain">
          Choose Your Way to Save
        </Text>
      </Flex>
      <FormCard flexDirection="row" alignItems="center" padding="spacingNull">
        {BENEFITS.map(({ title, text }, index) => (
          <Fragment key={title}>
            {index > 0 && <Box style={[styles.rule, { width: 2 * kOnePx }]} />}
            <Box flex={1} alignItems="center" paddingVertical="spacingX6">
              <IconFont name="checkCircleFilled" size={px(20)} color={palette.purple} />
              <Text variant="fontT2_M" color="colorTextMain" marginTop="spacingX2">
                {title}
              </Text>
              <Text style={styles.description}>{text}</Text>
            </Box>
          </Fragment>
        ))}
      </FormCard>
      <FormCard style={styles.products}>
        {PRODUCTS.map(({ Picture, title, text }) => (
          <Box key={title} style={styles.product}>
            <Picture size={36} />
            <Text variant="fontT4_M" color="colorTextMain" marginTop="spacingX2">
              {title}
            </Text>
            <Text style={styles.description}>{text}</Text>
          </Box>
        ))}
      </FormCard>
      <VXButton pressedAlpha={0.8} waitInterval={800} style={styles.button} onAction={explore}>
        <Text variant="fontT4_M" color="colorTextWhite">
          Explore Savings Options
        </Text>
      </VXButton>
      <CBNFooter style={styles.badge} />
    </SavingsPage>
  )
}

/**
 * The rule style has no width of its own; the JSX adds it from kOnePx. The product width of 50% is
 * what makes the wrapping card a grid of two columns.
 */
const styles = VXStyleSheet.create({
  heading: { ...boldFont(27), marginTop: 2 },
  section: { marginTop: 20 },
  mark: { width: 3, height: 15, marginRight: 5, backgroundColor: palette.purple, opacity: 0.6 },
  rule: { height: 24, backgroundColor: '#ECECEC' },
  description: { ...regularFont(12, palette.slate, 'center'), lineHeight: 16, marginTop: 2 },
  products: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  product: { width: '50%', alignItems: 'center', paddingVertical: 10 },
  button: { height: 44, marginTop: 20, borderRadius: 12, alignItems: 'center', backgroundColor: palette.purple },
  badge: { height: 32, marginTop: 36 },
})
