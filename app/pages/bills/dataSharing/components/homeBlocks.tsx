/*
 * Draws the blocks of the campaign's home: commission totals, share area, steps, ended notice and
 * latest commissions. They hold no state of their own; the home passes the data in, and a tap
 * either navigates or calls the handler that the home gave. The totals round the top corners, and
 * the share area or the ended notice rounds the bottom ones in the same lavender, so that together
 * they read as one panel.
 */
import type { Navigation } from 'app/bridge'
import { Card, WrapImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, getAmountWithCurrency, isFastClick, numberFont, useScreenWidth } from 'app/utils'
import { Box, Button, Flex, IconFont, LinearGradient, px, Text } from 'design-kit'
import { TouchableOpacity, View } from 'react-native'
import { light } from '../../look'
import { LAVENDER, PURPLE } from '../constants'
import type { BucketDataCommissionRecord, BucketDataHomeInfo } from '../service'
import { BucketDataHistoryItem } from './BucketDataHistoryItem'

export function BucketDataCommission({ navigation, data }: { navigation: Navigation; data?: BucketDataHomeInfo }) {
  // Both totals lead to the same history page; column varies only the text, the amount and the
  // side. Until the data has come, amount is undefined and is still passed to the formatter.
  const column = (title: string, amount: number | undefined, alignItems: 'flex-start' | 'flex-end') => (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => navigation.navigate('BucketDataHistory')}
      style={{ alignItems }}
    >
      <Text variant="fontT2" color="colorTextNormal">
        {title}
      </Text>
      <Flex marginTop="spacingX2">
        <Text color="colorTextMain" style={styles.amount}>
          {getAmountWithCurrency(amount)}
        </Text>
        <IconFont name="right" size={px(14)} color={light.colorTextNormal} />
      </Flex>
    </TouchableOpacity>
  )
  return (
    <Flex justifyContent="space-between" style={styles.summary}>
      {column('Today Commission', data?.commission?.todayCommission, 'flex-start')}
      {column('Total Commission', data?.commission?.totalCommission, 'flex-end')}
    </Flex>
  )
}

/**
 * isClick is the press handler, not a flag; the home passes the function from useShare. Pressing
 * the button does not depend on opening the terms, which are only a link below it.
 */
export function BucketDataShareBlock({ navigation, isClick }: { navigation: Navigation; isClick: () => void }) {
  const termsAndConditions = () => navigation.navigate('BucketDataCondition')
  return (
    <View style={styles.foot}>
      <Button block title="Share & Earn" onPress={isClick} style={styles.share} />
      <TouchableOpacity accessibilityRole="link" hitSlop={8} onPress={termsAndConditions}>
        <Text variant="fontT1" color="colorTextNormal" textAlign="center" marginTop="spacingX6">
          Agree to the{' '}
          <Text variant="fontT1" color="colorPrimary">
            Terms and Conditions
          </Text>{' '}
          of Sharing Best Price Data
        </Text>
      </TouchableOpacity>
    </View>
  )
}

export function BucketDataShareSteps({ data }: { data: BucketDataHomeInfo }) {
  // The home places this block inside side margins, so the picture has to be 32 narrower than the
  // screen; at full width it would run past them.
  const width = useScreenWidth() - px(32)
  return (
    <Box marginTop="spacingX6">
      <WrapImageView src={data.stepPic || staticFile('bucketData_share_step.png')} width={width} isPx />
    </Box>
  )
}

/**
 * Closes the panel in place of the share area, hence the same foot style. The `||` replaces an
 * empty message as well as a missing one.
 */
export const EndedBanner = ({ message }: { message?: string }) => (
  <View style={styles.foot}>
    <LinearGradient colors={['#9B76FF', PURPLE]} style={styles.ended}>
      <Text variant="fontT3_M" color="iconWhite" textAlign="center">
        {message || 'Sorry the activity has ended, thank you for your participation.'}
      </Text>
    </LinearGradient>
  </View>
)

/** The latest commissions. */
export function BucketDataCommissionEarned(props: { navigation: Navigation; list: BucketDataCommissionRecord[] }) {
  const { navigation, list } = props
  // Without commissions the whole card goes, with its heading and "View More", so no empty frame
  // is left.
  if (list.length === 0) return null

  // The check drops a tap that isFastClick reports as too quick, before it can navigate.
  function handleToDetail({ orderNo }: BucketDataCommissionRecord) {
    if (!isFastClick()) navigation.navigate('BucketDataOrderDetail', { orderNo })
  }

  return (
    <Card paddingHorizontal="spacingX6" paddingBottom="spacingNull" marginTop="spacingX6">
      <Text variant="fontT4_M" color="colorTextMain">
        Commission Earned
      </Text>
      {list.map((record, place) => (
        <BucketDataHistoryItem key={record.orderNo ?? place} item={record} callback={handleToDetail} />
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => navigation.navigate('BucketDataHistory')}
        style={styles.more}
      >
        <Text variant="fontT3" color="colorTextNormal">
          View More
        </Text>
        <IconFont name="right" size={px(14)} color={light.colorTextNormal} />
      </TouchableOpacity>
    </Card>
  )
}

/**
 * Has to stand above styles, because the sheet is built as the module loads. The components can
 * stand above both, since they read styles only when they render.
 */
const CORNER = px(12)

const styles = AdaptStyleSheet.create({
  summary: { padding: 16, borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER, backgroundColor: LAVENDER },
  amount: numberFont(18),
  foot: {
    padding: 12,
    paddingTop: 0,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: LAVENDER,
  },
  share: { height: 50 },
  ended: { padding: 20, borderRadius: CORNER, overflow: 'hidden' },
  more: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})
