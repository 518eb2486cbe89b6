/*
 * Shows the trial's task, its benefits and, on a first visit, an opening animation, all from one
 * record. `useStoredRecord` gives the record of the last visit until the new one has loaded, so
 * the card and the benefits change together. Links pressed in the card come back to this page,
 * which opens them with its own navigation.
 */
import { trialIcon, trialTopImage } from 'app/assets/kovalo-premium/drawings'
import type { Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { AspectFitImage, SvgImageView } from 'app/components'
import { AdaptStyleSheet, boldFont, mediumFont, regularFont } from 'app/utils'
import { Flex, LinearGradient, px, Text } from 'design-kit'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { OpeningAnimation } from '../components/OpeningAnimation'
import { GoldLoadFailed, GoldLoading, PremiumFrame } from '../components/PremiumFrame'
import { ANIMATIONS, COLORS, STORED } from '../constants'
import { getTrialPremiumTask } from '../service'
import { useStoredRecord } from '../storage'
import type { TrialPremiumTask } from '../types'
import { KovaloTrialPremiumHomeCard } from './components/KovaloTrialPremiumHomeCard'

/** The trial's task, and what the trial brings. */
export default function KovaloTrialPremiumHome({ navigation }: { navigation: Navigation }) {
  // The third argument is left out, so a stored task is shown whatever its age, while the home
  // drops records of an earlier month. `isFirstVisit` stays false until the storage has been read,
  // so a returning member does not see the animation flash up. Without a member the storage counts
  // as empty.
  const { record, fresh, isFirstVisit, hasFailed } = useStoredRecord(STORED.trial, getTrialPremiumTask)
  const getHomeData = fresh.reload
  // The card draws nothing without a task, so it needs no condition here. `hasFailed` is false as
  // long as a record can be shown: a failed load then leaves the stored task on the page without a
  // retry.
  return (
    <PremiumFrame
      navigation={navigation}
      background={
        <LinearGradient colors={[COLORS.glow, COLORS.page]} locations={[0, 0.6]} style={StyleSheet.absoluteFill} />
      }
      overlay={isFirstVisit && <OpeningAnimation name={ANIMATIONS.trial} />}
    >
      <Flex style={styles.banner}>
        <SvgImageView xml={trialTopImage} style={StyleSheet.absoluteFill} />
        <SvgImageView xml={trialIcon} style={styles.crown} />
        <View style={styles.words}>
          <Text accessibilityRole="header" style={styles.title}>
            Premium Trial
          </Text>
          <Text style={styles.subtitle}>{record?.subtitle || 'Try Premium benefits'}</Text>
        </View>
      </Flex>
      <KovaloTrialPremiumHomeCard model={record} isClick={link => pageToAppPage(link, navigation)} />
      {record && <Benefits {...record} />}
      {hasFailed && <GoldLoadFailed onRetry={getHomeData} />}
      <GoldLoading loading={fresh.isLoading} />
    </PremiumFrame>
  )
}

function Benefits({ benefitTitle, benefitIcons = [], benefitPicture }: TrialPremiumTask) {
  // A reply without data becomes an empty record, which still counts as one. Without this check
  // the panel would then show its title with nothing below it.
  if (!benefitIcons.length && !benefitPicture) return null
  return (
    <View style={styles.panel}>
      <Text style={styles.tab}>{benefitTitle || 'Premium Benefits'}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.icons}
        contentContainerStyle={styles.row}
      >
        {benefitIcons.map(uri => (
          <Image key={uri} source={{ uri }} style={styles.icon} />
        ))}
      </ScrollView>
      <AspectFitImage source={{ uri: benefitPicture }} width={px(328)} height={px(386)} />
    </View>
  )
}

/**
 * The banner's negative margin takes it out to the edges of the frame, and the equal padding keeps
 * its content in line with the rest of the page.
 */
const styles = AdaptStyleSheet.create({
  banner: { minHeight: px(110), marginHorizontal: -16, paddingHorizontal: 16, paddingBottom: 8 },
  crown: { width: 110, height: 89 },
  words: { flex: 1, marginLeft: 16 },
  title: boldFont(26, COLORS.gold),
  subtitle: { ...regularFont(12, COLORS.muted), marginTop: 4 },
  panel: { marginTop: 16, borderRadius: px(12), overflow: 'hidden', backgroundColor: COLORS.box },
  tab: {
    ...mediumFont(14, COLORS.brown),
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderBottomLeftRadius: px(12),
    borderBottomRightRadius: px(12),
    backgroundColor: COLORS.gold,
  },
  icons: { marginTop: 12 },
  row: { gap: px(8), paddingHorizontal: 12 },
  icon: { width: 90, height: 55, borderRadius: px(8), borderWidth: 0.5, borderColor: COLORS.border },
})
