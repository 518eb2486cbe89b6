/*
 * Opens a dialog that recommends one fund, with its name and last week's return, and leads to the
 * purchase. It is a plain function, not a component: the caller decides when to offer the fund and
 * passes the navigation in. Two events frame it, one for the view and one for the click on the
 * button.
 */
import { AwardPicture } from 'app/assets/mutualFund/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import type { FundEntry } from 'app/components/funds'
import { mediumFont, rateFmt } from 'app/utils'
import { Box, Flex, IconFont, Modal, palette, px, Text } from 'design-kit'

/**
 * The view is logged on the call itself, before the dialog opens, so a second call for the same
 * fund counts as a second view.
 */
export function offerFundOfTheWeek({ fundId, fundName, returnRate }: FundEntry, navigation: Navigation) {
  RNBridge.logEvent('FundMarket_FundRecommend_View')
  Modal.alert({
    closeable: true,
    okText: 'Invest',
    // Runs for the "Invest" button. It goes straight to the purchase form, past the detail page,
    // and passes only the id and the name of the fund.
    onPress: () => {
      RNBridge.logEvent('FundMarket_FundRecommend_Click')
      navigation.navigate('FundPurchase', { fundId, fundName })
    },
    content: (
      <Box alignItems="center">
        <AwardPicture />
        <Text color="colorPrimary" marginTop="spacingX5" style={mediumFont(px(18))}>
          Last Week’s No.1 Fund Pick
        </Text>
        <Text variant="fontT2" color="colorTextMain" marginTop="spacingX2">
          {'Best performer by last week’s returns '}
        </Text>
        <Box
          alignSelf="stretch"
          alignItems="center"
          backgroundColor="colorBackgroundGray"
          borderRadius="borderRadiusX6"
          marginVertical="spacingX8"
          padding="spacingX6"
        >
          <Text variant="fontT3_M" color="colorTextMain" textAlign="center">
            {fundName}
          </Text>
          <Text color="colorSuccess" marginTop="spacingX4" style={mediumFont(px(22))}>
            {rateFmt(returnRate)}
          </Text>
          <Text variant="fontT2" color="colorTextNormal">
            Last Week’s Return
          </Text>
        </Box>
        <Flex alignItems="flex-start" gap="spacingX2">
          <IconFont name="information" size={px(14)} color={palette.grey} />
          <Text variant="fontT2" color="colorTextAssist" flexShrink={1}>
            Fund investments involve risk. Please invest wisely.
          </Text>
        </Flex>
      </Box>
    ),
  })
}
