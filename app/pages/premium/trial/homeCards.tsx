/*
 * Draws the two home page cards of the premium trial, one for a trial that is running and one that
 * offers to start it. Both are driven by their props: without a model they render nothing, and
 * they leave the action to the parent's isClick. That callback gets a link from the running card
 * but a task code from the offer, so the two handlers are not interchangeable. Dates and amounts
 * arrive as finished text from the helpers in ./model.
 */
import { qbTrialActivateBottomBg } from 'app/assets/kovalo-premium/drawings'
import { AspectFitImage, SvgImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, mediumFont, numberFont, regularFont, unlessFastClick } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { Image, View } from 'react-native'
import { logClick, logView } from '../analytics'
import { FadeIn } from '../components/boxes'
import { GoldButton } from '../components/GoldButton'
import { GoldPill } from '../components/GoldPill'
import { COLORS, DEFAULT_AVATAR } from '../constants'
import type { TrialActivationCard, TrialProgressCard } from '../types'
import { formatDateRange, getAsset } from './model'

/** The status of a running trial. */
export function KovaloTrialPremium({ model, isClick }: { model?: TrialProgressCard; isClick: (link: string) => void }) {
  // A hook has to run on each render, so it stands before the early return below.
  useEffect(() => {
    logView('KovaloPremiumTrial', 'KovaloHomeTrialPremium')
  }, [model])
  if (!model) return null
  // An empty icon or button name gets the default too, since || is used and not ??. The period
  // stays blank unless both times are set, and a missing taskProgress reads "--".
  return (
    <FadeIn style={[styles.card, styles.progress]}>
      <Flex style={styles.top}>
        {!!model.title && (
          <Text numberOfLines={1} style={styles.tag}>
            {model.title}
          </Text>
        )}
        <Text style={styles.period}>{formatDateRange(model.startTime, model.endTime, 'MM/DD/YYYY')}</Text>
      </Flex>
      <Flex style={styles.band}>
        <Image source={{ uri: model.icon || staticFile(DEFAULT_AVATAR) }} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.current}>
            Current:<Text style={styles.amount}>{getAsset(model.taskProgress)}</Text>
          </Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.hint}>
            {model.subtitle}
          </Text>
        </View>
        <GoldPill
          title={model.buttonName || 'View'}
          onPress={() => isClick(model.androidLink ?? '')}
          style={styles.view}
        />
      </Flex>
    </FadeIn>
  )
}

/** Offers the trial. */
export function KovaloTrialPremiumActivate(props: {
  model?: TrialActivationCard
  isClick: (taskCode: string) => void
}) {
  const { model, isClick } = props
  useEffect(() => {
    // The effect also runs on a mount without a model, when nothing is drawn, so the view is
    // logged once there is a card to see.
    if (model) logView('KovaloPremiumTrial', 'KovaloTrialPremiumActivate')
  }, [model])
  if (!model) return null
  // The click is logged after isClick returns, which need not mean that the activation has
  // finished. A model without a task code passes an empty string.
  const activate = unlessFastClick(() => {
    isClick(model.taskCode ?? '')
    logClick('PremiumHomepage-Trial-Activate')
  })
  return (
    <FadeIn style={[styles.card, styles.offer]}>
      <AspectFitImage
        source={{ uri: staticFile('kovaloAppIcon/qb_trial_activate_logo.png') }}
        height={px(84)}
        style={styles.logo}
      />
      <AspectFitImage source={{ uri: staticFile('kovaloAppIcon/qb_trial_activate_title.png') }} width={px(328)} />
      <Text numberOfLines={2} style={styles.subtitle}>
        {model.subtitle}
      </Text>
      <SvgImageView xml={qbTrialActivateBottomBg} style={styles.foot} />
      <GoldButton title="Activate" size="middle" onPress={activate} style={styles.activate} />
    </FadeIn>
  )
}

/**
 * The offer's height follows from its width: 330 wide at a ratio of 2.2 gives 150. Logo, foot and
 * button are placed absolutely and take no room from the texts, and the button covers the foot
 * because it comes later in the JSX.
 */
const styles = AdaptStyleSheet.create({
  card: { marginTop: 16, borderRadius: px(12), overflow: 'hidden' },
  progress: { backgroundColor: COLORS.box },
  top: { minHeight: px(26) },
  tag: {
    ...mediumFont(12, COLORS.brown),
    flexShrink: 1,
    lineHeight: 26,
    paddingHorizontal: 12,
    borderBottomRightRadius: px(12),
    backgroundColor: COLORS.gold,
  },
  period: { ...regularFont(10, COLORS.white, 'right'), flexGrow: 1, marginHorizontal: 12 },
  band: { padding: 12, backgroundColor: '#463832' },
  icon: { width: 36, height: 36, borderRadius: px(18) },
  texts: { flex: 1, marginHorizontal: 8 },
  current: mediumFont(14, COLORS.white),
  amount: numberFont(14, COLORS.gold),
  hint: { ...regularFont(11, COLORS.muted), marginTop: 2 },
  view: { paddingHorizontal: 12, backgroundColor: COLORS.lightGold },
  offer: { width: '100%', aspectRatio: 2.2, alignItems: 'center', backgroundColor: COLORS.lightGold },
  logo: { position: 'absolute', top: 20, right: 0 },
  subtitle: { ...regularFont(12, COLORS.brown, 'center'), marginHorizontal: 24 },
  foot: { position: 'absolute', bottom: 0, width: '100%', height: 68 },
  activate: { position: 'absolute', bottom: 10, width: 164, alignSelf: 'center' },
})
