/*
 * Renders a card that says there are no earnings yet, invites the member to invest, and puts a
 * column of banners below. The platform picks one of two constants, and each of them bundles a
 * banner component with its size and slot ids. The markup is therefore the same for both, and a
 * change to one platform's banners stays within its constant.
 */
import { ADBanner, SingleAdBanner } from 'app/components'
import { FormCard } from 'app/components/savings'
import { isIOS } from 'app/utils'
import { px, Text } from 'design-kit'

const IOS_ADS = {
  Slot: ADBanner,
  width: 296,
  height: 74,
  slots: [
    '0A0F97C6353C4FC6B091DF744FFF4BE0',
    '1964D2EB969D4DF18F4AA5B26E067E95',
    '192D2C9AF7C74CFF8883DEBA102EFCA4',
    'F2C131724C6A4DFCB295A13564E91841',
  ],
}

const ANDROID_ADS = {
  Slot: SingleAdBanner,
  width: 314,
  height: 84,
  slots: [
    '1C50C16BC6C34BDD8EE1E898BC7525C2',
    '358C51E768674755A332F36983CCFFDD',
    'FC671BE665D241F7850E96CF9D376F1B',
    '909E2BEFCFDA437FA65964DE4CD389EE',
  ],
}

export function NoEarningsBlock() {
  // Slot needs its capital letter, because JSX takes a lower-case name for a native element.
  const { Slot, width, height, slots } = isIOS() ? IOS_ADS : ANDROID_ADS
  // The constants hold unscaled numbers, which pass through px here. A value there must not be a
  // px result already.
  const layout = { width: px(width), height: px(height), marginTop: px(8), marginLeft: 0 }
  return (
    <FormCard alignItems="center" paddingHorizontal="spacingNull" style={{ paddingTop: px(10), paddingBottom: px(16) }}>
      <Text variant="fontT3_M" color="colorTextMain">
        Opps! You currently have no earnings.
      </Text>
      <Text
        variant="fontT2"
        color="colorTextNormal"
        textAlign="center"
        style={{ marginHorizontal: px(20), marginTop: px(4), marginBottom: px(10), lineHeight: px(16) }}
      >
        Consider investing in our financial products below to start earning substantial returns daily.
      </Text>
      {slots.map(slotId => (
        <Slot key={slotId} slotId={slotId} layout={layout} />
      ))}
    </FormCard>
  )
}
