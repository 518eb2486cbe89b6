/*
 * Shows a member without eligible savings a set of product pages, each with a rate and a button to
 * start a plan. The caller chooses the products, supplies their rates as finished text and handles
 * the start; this code adds only the layout and the view events.
 */
import RNBridge from 'app/bridge'
import { PagingView } from 'app/components'
import { FormCard } from 'app/components/savings'
import { numberFont } from 'app/utils'
import { Box, Button, Flex, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { KIND_ICONS } from '../components/parts'

/**
 * `as const` keeps each `key` and `rateKey` as a literal type, so code that looks up a rate by
 * `rateKey` is checked against the exact names. `rateKey` is not read by the carousel, which
 * expects the rate to be filled in.
 */
export const PROMO_PRODUCTS = [
  {
    key: 'fixed',
    Icon: KIND_ICONS.FIXED,
    title: 'Fixed Savings',
    description: 'Save for a fixed term and earn more',
    button: 'Start Fixed Savings',
    rateKey: 'fixedProductRate',
  },
  {
    key: 'target',
    Icon: KIND_ICONS.TARGET,
    title: 'Target Savings',
    description: 'Save towards a goal and earn more',
    button: 'Start Target Savings',
    rateKey: 'targetProductRate',
  },
] as const

interface Props {
  /**
   * The order matters: the first product is the one whose rate reads "Up to", whichever product
   * that is.
   */
  products: ((typeof PROMO_PRODUCTS)[number] & { rate: string })[]
  onStart: (key: string) => void
}

/**
 * `void` drops the result of the log call. The function serves as an effect, and React would take
 * a returned value for a cleanup.
 */
const logView = () => void RNBridge.logEvent('AdvanceNew_View')

/** For a member without an eligible plan: the products that could back an advance. */
export function EmptyPromoCarousel({ products, onStart }: Props) {
  // Logs once per mount for the page shown first; the pager calls the same function when its index
  // changes, so a swipe is logged as another view.
  useEffect(logView, [])
  return (
    <FormCard marginTop="spacingNull">
      <Text variant="fontT3_M" color="colorTextMain">
        No eligible savings yet
      </Text>
      <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX2" marginBottom="spacingX6">
        Start a plan, and take an advance against it when you need one.
      </Text>
      <PagingView paginationStyle={{ position: 'relative', bottom: 0, marginTop: px(12) }} onIndexChanged={logView}>
        {products.map(({ key, Icon, title, rate, description, button }, index) => (
          <Box
            key={key}
            backgroundColor="colorBackgroundGray"
            borderRadius="borderRadiusX6"
            padding="spacingX8"
            gap="spacingX5"
          >
            <Flex gap="spacingX4">
              <Icon size={28} />
              <Text variant="fontT4_M" color="colorTextMain">
                {title}
              </Text>
            </Flex>
            <Text variant="fontT3" color="colorTextNormal" lineHeight={px(36)}>
              {index === 0 && 'Up to '}
              <Text color="colorPrimary" style={numberFont(px(28))}>
                {rate}
              </Text>
              {' p.a. interest'}
            </Text>
            <Text variant="fontT2" color="colorTextNormal">
              {description}
            </Text>
            <Button block title={button} style={{ height: px(44) }} onPress={() => onStart(key)} />
          </Box>
        ))}
      </PagingView>
    </FormCard>
  )
}
