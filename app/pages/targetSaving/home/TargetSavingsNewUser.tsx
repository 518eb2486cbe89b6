/*
 * Greets a member without targets with the interest rate, trending targets and a list of
 * suggestions to start from. The suggestions come from the entry data, and a fixed custom row
 * follows them. A tap on a row's button hands the whole item to `create`, which logs it and opens
 * the creation flow, filled in for a suggestion and blank for the custom row.
 */
import { SavingsCoinPicture } from 'app/assets/targetSaving/pictures'
import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { ADMapping, CachedImageView, Card, NavigatorBar, onShowImagePopAd } from 'app/components'
import { License } from 'app/components/savings'
import { staticFile } from 'app/constants'
import { mediumFont } from 'app/utils'
import { Box, Button, LinearGradient, px, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FaqButton } from '../components/parts'
import { TargetPicture } from '../components/pictures'
import { limitsOf } from '../config'
import { logElementClick } from '../events'
import type { SuggestedTarget, TargetSavingsEntry } from '../types'
import { TrendingTargetsBlock } from './TrendingTargetsBlock'

/** `targetLocal` 1 marks the row that opens an empty form. */
type Suggestion = SuggestedTarget & { targetLocal?: number }

/**
 * Has the shape of a suggestion, so it shares the card and the tap handler with the others. Its
 * name and category are only for display and the log: `create` replaces both with empty texts.
 */
const CUSTOM: Suggestion = {
  targetName: 'Custom Target',
  targetCategory: 'Custom Target',
  targetDesc: 'Create your own personal Target',
  targetLocal: 1,
}

// UNCONFIRMED(operations): this picture's address.
const FOOT_PICTURE = staticFile('targets/new-user-foot.png')

export function TargetSavingsNewUser({ navigation, data }: { navigation: Navigation; data: TargetSavingsEntry }) {
  const { colors, theme } = useTheme()
  const { colorTargetNewBg1: from, colorTargetNewBg2: to } = colors

  // Once per mount, so a refresh of the entry data does not log a second view or ask for the
  // pop-up again.
  useEffect(() => {
    logScreenView('TargetSavings_NewUser_View', 'evetType')
    onShowImagePopAd(ADMapping.targetSavingNewerImageAd.slotId)
  }, [])

  // Serves every row. The log gets the row's shown name, so the custom row is recorded as "Custom
  // Target" although its form starts without a name.
  const create = ({ targetName, targetCategory, targetAmount, targetLocal }: Suggestion) => {
    logElementClick({ element_name: 'Target_NewUser_Create_Click', taskName: targetName ?? '' })
    // A suggestion named "Rent" passes on its name, category and amount with `isQuick` true. The
    // custom row passes three empty texts with `isQuick` false, so its label does not end up as
    // the target's name.
    const template =
      targetLocal === 1
        ? { targetName: '', targetCategory: '', targetAmount: '', isQuick: false }
        : { targetName, targetCategory, targetAmount, isQuick: true }
    // The template is spread last, so its fields win over any of the same name in the limits.
    navigation.navigate('CreateStartProcess', { ...limitsOf(data), tsId: '', ...template })
  }

  // The first colour is repeated, which keeps the gradient flat up to 0.46 of the diagonal before
  // it runs into the second. The foot picture comes first among the children so that the bar and
  // the list are drawn over it. Without `allTargetList` the custom row still appears, alone. Row
  // keys include the index because a name can be missing or occur twice.
  return (
    <LinearGradient
      colors={[from, from, from, to]}
      locations={[0, 0.3, 0.46, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={{ flex: 1 }}
    >
      <CachedImageView source={{ uri: FOOT_PICTURE }} resizeMode="stretch" style={styles.foot} />
      <NavigatorBar
        navigation={navigation}
        title="Target Savings"
        theme={theme === 'dark' ? 'light' : 'dark'}
        headerRight={<FaqButton onPress={() => logElementClick({ element_name: 'Target_FAQs_Click' })} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Box gap="spacingX4" paddingHorizontal="spacingX8" paddingBottom="spacingX2">
          <View style={styles.coin}>
            <SavingsCoinPicture size={px(40)} />
          </View>
          <Text color="colorTextMain" style={mediumFont(px(22))}>
            {'Set Your Goal,\nSave Towards Achievement!'}
          </Text>
          <Text variant="fontT2" color="colorTextNormal">
            Hit your savings goals and enjoy
            <Text variant="fontT2_M" color="colorPrimary">
              {data.productRate ? ` ${data.productRate} p.a. ` : ' a high '}
            </Text>
            interest rate
          </Text>
        </Box>
        <TrendingTargetsBlock />
        <Box marginHorizontal="spacingX8" marginTop="spacingX6">
          {[...(data.allTargetList ?? []), CUSTOM].map((item, index) => (
            <NewUserTargetCard key={`${item.targetName} ${index}`} item={item} itemEvent={create} />
          ))}
        </Box>
        <License />
      </ScrollView>
    </LinearGradient>
  )
}

/**
 * The title is the category, not `targetName`, so the two may differ between this card and the
 * form it opens. The custom row has no `imageUrl`, and `TargetPicture` then gets undefined.
 */
export const NewUserTargetCard = ({ item, itemEvent }: { item: Suggestion; itemEvent: (item: Suggestion) => void }) => (
  <Card
    flexDirection="row"
    alignItems="center"
    gap="spacingX5"
    height={px(70)}
    marginBottom="spacingX6"
    padding="spacingX6"
  >
    <TargetPicture uri={item.imageUrl} size={44} />
    <Box flex={1} gap="spacingX2">
      <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
        {item.targetCategory}
      </Text>
      <Text variant="fontT2" color="colorTextAssist" numberOfLines={1}>
        {item.targetDesc}
      </Text>
    </Box>
    <Button type="secondary" size="middle" title="Create" style={styles.create} onPress={() => itemEvent(item)} />
  </Card>
)

/**
 * The content's bottom padding of 130 exceeds the foot picture's height of 119, so the end of the
 * list can scroll clear of it; a taller picture needs more padding. The coin's top of -10 cancels
 * the content's top padding of 10, which puts it at the very top of the scrolled content.
 */
const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, bottom: 0, width: '100%', height: px(119) },
  content: { paddingTop: px(10), paddingBottom: px(130) },
  coin: { position: 'absolute', top: px(-10), right: px(24) },
  create: { alignSelf: 'center', paddingHorizontal: px(12) },
})
