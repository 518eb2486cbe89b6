/*
 * Shows customer reviews in three moving rows, a button that opens the rating page, and the links
 * to the social channels. Opening the screen starts two independent loads: one fetches the
 * reviews, the other looks in storage for a record of an earlier rating prompt. If that second
 * load fails, the rating page opens without a tap and a new record is written.
 */
import { Bubbles } from 'app/assets/security/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components'
import { load, save } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { DAY, isFastClick, mediumFont } from 'app/utils'
import { Box, Button, LinearGradient, px, Text, useTheme } from 'design-kit'
import { ScrollView, StatusBar, StyleSheet } from 'react-native'
import { AutoScrollList } from './components/AutoScrollList'
import { Channels } from './components/Channels'
import { splitIntoRows } from './model'
import { queryRandomKovaOfficial } from './service'

/**
 * Reading and writing share this key; the expiry is passed only with the write.
 */
const PROMPT = { key: 'RateAppDialog', expires: 30 * DAY }

const handleRate = () => RNBridge.navigateToPage('/app/rate_app_activity')

export default function OfficialChannelsPage({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  // Until there is a reply, `data` is undefined and the page splits an empty list, which still
  // gives three rows, each without reviews.
  const reviews = useLoad(async () => (await queryRandomKovaOfficial()).data)

  // Without a record of the last 30 days the screen asks for a rating by itself.
  useLoad(() => load({ key: PROMPT.key }), {
    // Failure is the expected course of a first visit. The record is saved without waiting for it,
    // after the rating page was asked for, and a later visit that finds it opens nothing.
    onFailure() {
      handleRate()
      void save({ ...PROMPT, data: { rateAppDialog: Date.now() } })
    },
  })

  return (
    <Box flex={1} backgroundColor="colorBackgroundWhite">
      <StatusBar barStyle="dark-content" />
      <LinearGradient colors={[colors.colorPrimary, '#FFFFFF']} style={styles.ground}>
        <Bubbles width={px(125)} />
      </LinearGradient>
      <NavigatorBar navigation={navigation} title="Kovalo official" theme="light" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text color="iconWhite" style={mediumFont(px(18))}>
          Rate and comment
        </Text>
        <Text variant="fontT2" color="iconWhite" marginTop="spacingX4">
          Kovalo cares about the voice of every customer,and we are willing to respond quickly to every idea.
        </Text>
        <Box gap="spacingX8" marginTop="spacingX12">
          {splitIntoRows(reviews.data ?? []).map((row, index) => (
            <AutoScrollList key={index} data={row} />
          ))}
        </Box>
        <Button
          block
          title="Rate us now"
          style={{ marginTop: px(44) }}
          onPress={() => !isFastClick() && handleRate()}
        />
        <Channels />
      </ScrollView>
    </Box>
  )
}

/**
 * `ground` is positioned absolutely and drawn before the content, so the title and reviews lie on
 * top of the gradient and take no space from it.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: px(450), alignItems: 'flex-end' },
  content: { paddingHorizontal: px(16), paddingTop: px(8), paddingBottom: px(160) },
})
