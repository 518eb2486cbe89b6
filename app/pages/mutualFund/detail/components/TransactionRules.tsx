/*
 * Shows a three-step timeline for a purchase: order, confirmation, first return. The clock picks
 * one of two sets of texts when the card mounts, and the dots and the captions are both drawn from
 * that set.
 */
import { pageToWebView } from 'app/bridge/links'
import { ArrowLink, FormCard, SectionTitle } from 'app/components/savings'
import { unlessFastClick } from 'app/utils'
import dayjs from 'dayjs'
import { Box, Flex, px, Text } from 'design-kit'
import { Fragment, useState } from 'react'

/**
 * Each caption doubles as a React key, so the texts within one set must differ. Both sets need as
 * many entries as SIDES, which is read by the same index.
 */
const BEFORE = ['Purchase before\n10:30 Am', 'Orders be\nconfirmed today', 'Update return\ntomorrow']
const AFTER = ['Purchase\nafter 10:30 Am', 'Orders be confirmed\ntomorrow', 'Update return the\nday after tomorrow']
const SIDES = ['left', 'center', 'right'] as const

/** When an order that is placed now takes effect. */
export function TransactionRules() {
  // Zero-padded 24-hour strings sort like times: '09:05' and '10:29' give BEFORE, '10:30' gives
  // AFTER. The initializer runs once, so a card left open past 10:30 keeps its texts until it is
  // mounted again.
  const [steps] = useState(() => (dayjs().format('HH:mm') < '10:30' ? BEFORE : AFTER))
  return (
    <FormCard gap="spacingX6">
      <Flex justifyContent="space-between">
        <SectionTitle>Transaction Rules</SectionTitle>
        <ArrowLink
          text="More"
          color="colorTextNormal"
          onPress={unlessFastClick(() => pageToWebView('/tillora/fund/rules'))}
        />
      </Flex>
      <Flex>
        {steps.map((step, index) => (
          <Fragment key={step}>
            {index > 0 && <Box flex={1} height={2} backgroundColor="colorPrimaryDisabled" />}
            <Box width={px(8)} height={px(8)} borderRadius="borderRadiusX2" backgroundColor="colorPrimary" />
          </Fragment>
        ))}
      </Flex>
      <Flex alignItems="flex-start">
        {steps.map((step, index) => (
          <Text key={step} variant="fontT1" color="colorTextNormal" flex={1} textAlign={SIDES[index]}>
            {step}
          </Text>
        ))}
      </Flex>
    </FormCard>
  )
}
