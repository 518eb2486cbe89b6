/*
 * Shows two boxes side by side, the points already claimed and those still to be claimed. The
 * button in the second box claims nothing itself: it opens the section's link and logs the click.
 */
import type { Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { AdaptStyleSheet, boldFont, mediumFont, unlessFastClick } from 'app/utils'
import { Flex, LinearGradient, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { logClick } from '../../analytics'
import { SectionBox } from '../../components/boxes'
import { colorTextMain } from '../../components/dialogLook'
import { GoldPill } from '../../components/GoldPill'
import { COLORS } from '../../constants'
import type { PremiumCashbackSection } from '../../types'

/** The cashback, in points. */
export function KovaloPremiumNewPoint({
  model,
  navigation,
}: {
  model: PremiumCashbackSection
  navigation: Navigation
}) {
  // Without a linkDTO, pageToAppPage is called with undefined. The button does not depend on
  // unReceivePoint, so it shows at 0 points too.
  const claim = unlessFastClick(() => {
    pageToAppPage(model.linkDTO?.link, navigation)
    logClick('PremiumHomepage-ClaimKovaPoint-View')
  })
  return (
    <SectionBox title="Cashback" note={model.leftTitle}>
      <Flex style={styles.row}>
        <Points title="Claimed" points={model.receivePoint} />
        <Points title="To Be Claimed" points={model.unReceivePoint}>
          <GoldPill title="Claim" color={colorTextMain} onPress={claim} style={styles.button} />
        </Points>
      </Flex>
    </SectionBox>
  )
}

/**
 * A missing number shows as 0. The default covers undefined but not null, which would leave the
 * figure blank.
 */
const Points = ({ title, points = 0, children }: { title: string; points?: number; children?: ReactNode }) => (
  <LinearGradient colors={[COLORS.box, '#463832']} style={styles.box}>
    <Text style={styles.title}>{title}</Text>
    <Flex style={styles.figure}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.points}>
        {points}
      </Text>
      {children}
    </Flex>
  </LinearGradient>
)

/**
 * The figure takes the space beside the button and shrinks its font to fit, so a long number does
 * not push the button out.
 */
const styles = AdaptStyleSheet.create({
  row: { gap: px(10), marginTop: 12, marginHorizontal: 16 },
  box: { flex: 1, height: 66, borderWidth: 1, borderColor: '#6B675E', borderRadius: px(8) },
  title: { ...mediumFont(12, COLORS.white), marginTop: 8, marginLeft: 10 },
  figure: { marginTop: 3, marginLeft: 10, marginRight: 8 },
  points: { ...boldFont(24, '#E0D2AC'), flex: 1 },
  button: { width: 47, paddingHorizontal: 0 },
})
