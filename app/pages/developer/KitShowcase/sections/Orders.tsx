import { OrderDetailHeader, OrderDetailItem, OrderResultHeader, OrderResultItem } from 'app/components'
import { Box, IconFont, Text } from 'design-kit'
import { Specimen } from '../Specimen'

const ignore = () => {}

export const Orders = () => (
  <Box backgroundColor="colorBackgroundGray">
    <Specimen title="OrderResultHeader">
      <OrderResultHeader title="Deposit to Tillora" amount="₦50,000.00" orderStatusDesc="Processing" />
      <OrderResultHeader title="Deposit to Tillora" amount="₦50,000.00" orderStatusDesc="Failed" />
    </Specimen>
    <Specimen title="OrderResultItem">
      <OrderResultItem
        title="Order number"
        value="250611090418"
        iconfontView={<IconFont name="Copy" />}
        itemCallback={ignore}
      />
      <OrderResultItem title="Interest starts" value="12 June 2025" />
    </Specimen>
    <Specimen title="OrderDetailHeader and OrderDetailItem">
      <OrderDetailHeader title="Coupon package" amount="₦1,200.00">
        <OrderDetailItem title="Paid with" value="Balance" />
        <OrderDetailItem title="Coupons" value="5" rightIconFont={<IconFont name="right" />} itemCallback={ignore} />
        <Text variant="fontT2" color="colorTextAssist" paddingHorizontal="spacingX8">
          Coupons can be used until 31 December.
        </Text>
      </OrderDetailHeader>
    </Specimen>
  </Box>
)
