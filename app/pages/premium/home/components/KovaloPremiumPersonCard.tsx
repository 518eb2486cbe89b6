/*
 * Draws the member's card: portrait, name and level on a background chosen by status, the redeemed
 * value laid over it, and a foldable list of conditions below. Until the member is loaded, only
 * the empty gradient shows. The parts then fade in together, and the conditions join once their
 * own list is there. Presses on a condition pass through to the caller, while the redeemed value
 * opens its page from here.
 */
import { qbCardBackground, qbCardBackgroundDefault } from 'app/assets/kovalo-premium/drawings'
import type { Navigation } from 'app/bridge'
import { SvgImageView, WrapImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, getAmountWithCurrency, mediumFont, numberFont, regularFont } from 'app/utils'
import { Flex, IconFont, LinearGradient, px, Text } from 'design-kit'
import { useState } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import { logClick } from '../../analytics'
import { FadeIn } from '../../components/boxes'
import { COLORS, DEFAULT_AVATAR } from '../../constants'
import type { PremiumLevelCondition, PremiumMemberInfo } from '../../types'
import { type ConditionPresses, KovaloPremiumLevelUpdate } from './KovaloPremiumLevelUpdate'

interface PersonCardProps extends ConditionPresses {
  model?: PremiumMemberInfo
  /**
   * Undefined shows as "--", whereas 0 is formatted as a real amount.
   */
  totalEarned?: number
  /**
   * Undefined leaves out the whole foldable part. An empty array still shows its heading, with no
   * tiles under it.
   */
  conditionModel?: PremiumLevelCondition[]
  /** Only used when the conditions first show. */
  showCondition?: boolean
  navigation: Navigation
}

/**
 * Typed as unknown so that includes accepts whatever memberStatus holds, undefined too. The match
 * is strict: the string '1' would get the default background.
 */
const PREMIUM_STATUSES: unknown[] = [1, 2, 3]

export function KovaloPremiumPersonCard(props: PersonCardProps) {
  const { model, totalEarned, conditionModel, navigation } = props
  function openValue() {
    navigation.navigate('KovaloPremiumBenefitsValue')
    logClick('PremiumHomepage-BenefitsValue')
  }
  return (
    <LinearGradient colors={[COLORS.page, '#343028']} style={styles.card}>
      {model && (
        <FadeIn>
          <Face {...model} />
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.9}
            hitSlop={8}
            onPress={openValue}
            style={styles.value}
          >
            <Text style={styles.label}>Redeemed Value:</Text>
            <Text style={styles.amount}> {totalEarned === undefined ? '--' : getAmountWithCurrency(totalEarned)}</Text>
            <IconFont name="ArrowCenterRight" size={px(16)} color={COLORS.panelText} />
          </TouchableOpacity>
          {conditionModel && <Conditions {...props} />}
        </FadeIn>
      )}
    </LinearGradient>
  )
}

/**
 * The fallbacks use ||, so an empty string from the model also gets the default picture, not just
 * a missing one.
 */
const Face = ({ memberStatus, memberHeadPortrait, memberName, levelLogo, text, logo }: PremiumMemberInfo) => (
  <View style={styles.face}>
    <SvgImageView
      xml={PREMIUM_STATUSES.includes(memberStatus) ? qbCardBackground : qbCardBackgroundDefault}
      style={StyleSheet.absoluteFill}
    />
    <Image source={{ uri: memberHeadPortrait || staticFile(DEFAULT_AVATAR) }} style={styles.avatar} />
    <View style={styles.person}>
      <Flex>
        <Text numberOfLines={1} style={styles.name}>
          {memberName}
        </Text>
        <WrapImageView src={levelLogo || staticFile('kovaloAppIcon/qb_tag_icon_in_card_default.png')} height={13} />
      </Flex>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
    <Image
      source={{ uri: logo || staticFile('kovaloAppIcon/qb_level_icon_in_card_default.png') }}
      resizeMode="contain"
      style={styles.emblem}
    />
  </View>
)

/**
 * Folding removes the list from the tree, so its scroll position starts afresh when it is
 * unfolded.
 */
function Conditions({ conditionModel, showCondition, isClick, isInfoClick }: PersonCardProps) {
  // Read once, when this component mounts, which needs both the member and the conditions. If
  // showCondition turns true after that, the list stays folded until the member presses the
  // heading.
  const [isUnfolded, setIsUnfolded] = useState(!!showCondition)
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isUnfolded}
        onPress={() => setIsUnfolded(!isUnfolded)}
        style={styles.fold}
      >
        <Text style={styles.foldText}>Meet requirements, Keep Premium active next month</Text>
        <IconFont name={isUnfolded ? 'ArrowUp' : 'Arrowdown'} size={px(18)} color={COLORS.gold} />
      </TouchableOpacity>
      {isUnfolded && (
        <KovaloPremiumLevelUpdate
          model={conditionModel}
          style={styles.conditions}
          isClick={isClick}
          isInfoClick={isInfoClick}
        />
      )}
    </>
  )
}

/**
 * The card's minimum height equals the face's 78, so the page does not move when the member
 * arrives. The value row is absolute at 58, inside the face's lower part, and takes no height;
 * changing the face's height means moving it as well. The conditions keep a minimum height of
 * their own.
 */
const styles = AdaptStyleSheet.create({
  card: { minHeight: px(78), borderRadius: px(12) },
  face: { height: 78, flexDirection: 'row', paddingHorizontal: 12 },
  avatar: { width: 36, height: 36, marginTop: 12, borderRadius: px(18) },
  person: { flex: 1, marginTop: 12, marginLeft: 8 },
  name: { ...mediumFont(14, '#7B4B19'), flexShrink: 1, marginRight: 4 },
  text: { ...regularFont(12, '#6A5A4E'), marginTop: 2 },
  emblem: { width: 51.5, height: 56, marginTop: 10 },
  value: { position: 'absolute', top: 58, left: 16, flexDirection: 'row', alignItems: 'center' },
  label: regularFont(12, COLORS.panelText),
  amount: numberFont(12, COLORS.brown),
  fold: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  foldText: { ...regularFont(12, COLORS.white), flex: 1 },
  conditions: { minHeight: px(110), marginHorizontal: 10, marginBottom: 8 },
})
