/*
 * Draws one tariff plan as a pressable card that acts as a radio button. The card keeps no state:
 * `check` decides the border, the icon and the accessibility state together, and a press is handed
 * straight to `onPress`, so the parent decides which plan is chosen. The two rates are first put
 * into a small list and then drawn by one loop, so they share their layout.
 */
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont } from 'app/utils'
import { Box, Flex, IconFont, Text, useTheme } from 'design-kit'
import PhoneCall from 'lucide-react-native/icons/phone-call'
import Wifi from 'lucide-react-native/icons/wifi'
import { TouchableOpacity } from 'react-native'
import type { TariffPlan } from '../service'

interface TariffPlanItemProps {
  item: TariffPlan
  check: boolean
  onPress: () => void
}

export function TariffPlanItem({ item, check, onPress }: TariffPlanItemProps) {
  const { colors } = useTheme()
  // The prefixes keep the two texts different, which matters because the text is also the React
  // key below. A missing value becomes an empty string, so a plan without `callRate` shows "Call
  // rate: " and not "Call rate: undefined".
  const rates = [
    { Picture: Wifi, text: `Data: ${item.bonusOnAllRecharges ?? ''}` },
    { Picture: PhoneCall, text: `Call rate: ${item.callRate ?? ''}` },
  ]
  // An unchecked card keeps its border and makes it transparent, so choosing a plan does not shift
  // the contents.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: check }}
      activeOpacity={0.8}
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: colors.colorBackgroundWhite, borderColor: check ? colors.colorPrimary : colors.transparent },
      ]}
    >
      <Flex style={styles.top}>
        <IconFont name={check ? 'checkCircleFilled' : 'circle'} size={pxToDp(20)} color={colors.colorPrimary} />
        <Text color="colorTextMain" style={styles.name}>
          {item.tariffPlan}
        </Text>
        <Text color="colorTextWhite" numberOfLines={1} style={[styles.badge, { backgroundColor: colors.colorPrimary }]}>
          {item.topRightText}
        </Text>
      </Flex>
      <Text color="colorTextNormal" style={styles.description}>
        {item.desc}
      </Text>
      <Box backgroundColor="colorBackgroundGray" style={styles.rates}>
        {rates.map(({ Picture, text }) => (
          <Flex key={text} flexShrink={1}>
            <Picture size={pxToDp(12)} color={colors.colorPrimary} />
            <Text color="colorTextMain" numberOfLines={1} style={styles.rate}>
              {text}
            </Text>
          </Flex>
        ))}
      </Box>
    </TouchableOpacity>
  )
}

/**
 * Shared by the card and the badge, so that both curves stay equal.
 */
const CORNER = pxToDp(12)

/**
 * The badge's margins of -12 cancel the card's padding of 12 and put it flush with the top and
 * right edges; the card's hidden overflow then cuts the badge's outer corner. A new padding needs
 * new margins.
 */
const styles = AdaptStyleSheet.create({
  card: { padding: 12, borderWidth: 1, borderRadius: CORNER, overflow: 'hidden' },
  top: { alignItems: 'flex-start' },
  name: { ...mediumFont(16), flex: 1, marginLeft: 8, marginRight: 8 },
  /** Extends into the card's corner. */
  badge: {
    ...mediumFont(10),
    maxWidth: pxToDp(140),
    marginTop: -12,
    marginRight: -12,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderBottomLeftRadius: CORNER,
    overflow: 'hidden',
  },
  description: { ...regularFont(12), lineHeight: 18, marginTop: 8 },
  rates: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: pxToDp(8),
    height: 24,
    marginTop: 12,
    paddingHorizontal: 8,
    borderRadius: pxToDp(4),
  },
  rate: { ...regularFont(11), flexShrink: 1, marginLeft: 4 },
})
