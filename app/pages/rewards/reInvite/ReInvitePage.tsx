/*
 * Lists people the member can invite again and opens the host's share dialog for one of them, or
 * for nobody in particular from the button at the foot. The loaded list is the one source for the
 * rows. A press on a row logs the click, records the invitation if the entry has none yet, marks
 * the entry in the loaded data, and then opens the dialog. The recording comes first but never
 * blocks the sharing: a failed request only leaves the row unmarked.
 */
import { NotFoundPicture } from 'app/assets/empty/pictures'
import { GiftPicture } from 'app/assets/reward/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { Card, LoadFailed } from 'app/components'
import { listIn, useLoad } from 'app/request'
import { AdaptStyleSheet, boldFont, isFastClick, unlessFastClick, useIsOpen, useOneAtATime } from 'app/utils'
import { Box, Button, Flex, IconFont, LinearGradient, px, Text, useStatusBarHeight } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { PosterPage } from '../components/PosterPage'
import { formatReInvitePhoneDisplay, isReInviteClicked, RE_INVITE_SHARE_BUSINESS_TYPE } from './model'
import { queryReInviteList, type ReInviteEntry, updateReInviteIsInvite } from './service'

/**
 * Also the first colour of the header gradient and the page's `barColor`, so a change here keeps
 * them matched.
 */
const ACCENT = '#FF8000'
// UNCONFIRMED(operations): the text.
const SHARE_TEXT = 'Join me on Kovalo: send money, pay bills and save in one app.'
// UNCONFIRMED(web pages): the path.
const REWARDS_PAGE = '/referral/my-rewards'

/**
 * The phone goes out as the list gave it, not in its display form. Without a phone,
 * `JSON.stringify` drops the undefined key and the host gets just {"entrySource":"3"}.
 */
const openShareDialog = (phone?: ReInviteEntry['phone']) =>
  RNBridge.commonShareDialog(
    RE_INVITE_SHARE_BUSINESS_TYPE,
    SHARE_TEXT,
    JSON.stringify({ share_phone_number: phone, entrySource: '3' }),
  )

/** People whom the member has paid, and can invite again. */
export default function ReInvitePage({ navigation }: { navigation: Navigation }) {
  // Row presses go through `run`, because they wait for a request before the dialog opens. The
  // button at the foot opens the dialog at once and needs only the fast-click check.
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  const statusBarHeight = useStatusBarHeight()
  // A reply in which no list is found counts as an empty list, so the page shows its empty text
  // and not the failure notice.
  const people = useLoad(async () => listIn((await queryReInviteList()).data) ?? [], { keepsFresh: true })

  // Changes the loaded data in place of a new request, so the row turns to "Share Again" at once
  // and keeps its position. Entries are matched by `id`, so rows with the same id change together.
  const markInvited = ({ id }: ReInviteEntry) =>
    people.setData(shown => shown.map(entry => (entry.id === id ? { ...entry, isInvite: 1 } : entry)))

  async function onPressInviteItem(entry: ReInviteEntry) {
    // Read once, before the request, so that the logged event and the decision to record both rest
    // on the state at the press. An entry already invited skips the request: its dialog opens
    // without a wait.
    const isInvited = isReInviteClicked(entry.isInvite)
    RNBridge.logClickEvent(isInvited ? 'REtransactions_Page_ShareAgain_Click' : 'REtransactions_Page_Invite_Click', {
      transtype: entry.transType ?? '',
    })
    // The invitation goes out also when it could not be recorded.
    if (!isInvited && (await updateReInviteIsInvite(entry.id).catch(() => {}))) markInvited(entry)
    // The request may have taken a while, and the member may have left the screen meanwhile; the
    // ref is therefore read here and not before the wait.
    if (isOpen.current) openShareDialog(entry.phone)
  }

  // The index becomes part of the row's key, so an id that occurs twice still gives distinct keys:
  // id 7 at positions 0 and 2 gives "7_0" and "7_2".
  const rows = (people.data ?? []).map((entry, index) => ({ entry, index }))
  // While nothing has loaded, `people.data` is undefined, so neither rows nor the empty text
  // appear. The card's minimum height applies only without rows, to give the empty text room to be
  // centred.
  return (
    <PosterPage
      navigation={navigation}
      title="Invite Friends"
      color="#FFF4E5"
      barColor={ACCENT}
      loading={people.isLoading}
      foot={
        <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6">
          <Button
            block
            title="Invite Someone Else"
            onPress={() => !isFastClick() && openShareDialog()}
            style={styles.filled}
          />
        </Box>
      }
    >
      <LinearGradient colors={[ACCENT, '#FFA13D']} style={{ paddingTop: statusBarHeight + px(48) }}>
        <Flex height={120} paddingHorizontal="spacingX8" gap="spacingX8">
          <Text flex={1} style={styles.slogan}>
            Bring a friend to Kovalo and get rewarded
          </Text>
          <GiftPicture size={88} />
        </Flex>
      </LinearGradient>
      <TouchableOpacity
        accessibilityRole="link"
        onPress={unlessFastClick(() => pageToWebView(REWARDS_PAGE))}
        style={styles.entry}
      >
        <Text variant="fontT3_M" style={styles.accent}>
          My invitation rewards
        </Text>
        <IconFont name="right" size={px(16)} color={ACCENT} />
      </TouchableOpacity>
      <Card
        marginHorizontal="spacingX8"
        paddingHorizontal="spacingX6"
        paddingBottom="spacingNull"
        minHeight={rows.length ? 0 : 368}
      >
        <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" textAlign="center">
          People you have paid
        </Text>
        {rows.map(({ entry, index }) => (
          <Row
            key={`${entry.id}_${index}`}
            entry={entry}
            isLast={index === rows.length - 1}
            onPress={() => !isFastClick() && void run(() => onPressInviteItem(entry))}
          />
        ))}
        {people.hasFailed && <LoadFailed onRetry={people.reload} style={styles.failure} />}
        {people.data?.length === 0 && (
          <Box flex={1} alignItems="center" justifyContent="center" gap="spacingX4">
            <NotFoundPicture size={64} />
            <Text variant="fontT3" color="colorTextAssist" textAlign="center">
              Nobody to invite here yet
            </Text>
          </Box>
        )}
      </Card>
    </PosterPage>
  )
}

/**
 * The number is grouped for reading only: 2348035550142 appears as "803 555 0142". The name and
 * the kind of transaction are left out when they are missing or empty.
 */
function Row({ entry, isLast, onPress }: { entry: ReInviteEntry; isLast: boolean; onPress: () => void }) {
  // Decides the button's title, fill and colours together. Both 1 and "1" count as invited; a
  // missing value does not.
  const isInvited = isReInviteClicked(entry.isInvite)
  return (
    <Flex
      minHeight={62}
      gap="spacingX4"
      borderColor="colorSeparateLine"
      borderBottomWidth={isLast ? 0 : StyleSheet.hairlineWidth}
    >
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3" color="colorTextMain" numberOfLines={1}>
          {formatReInvitePhoneDisplay(entry.phone)}
          {!!entry.name && <Text color="colorTextAssist"> ({entry.name})</Text>}
        </Text>
        {!!entry.transTypeDesc && (
          <Text variant="fontT2" color="colorTextAssist" numberOfLines={1}>
            {entry.transTypeDesc}
          </Text>
        )}
      </Box>
      <Button
        size="small"
        title={isInvited ? 'Share Again' : 'Invite'}
        fill={isInvited ? 'outline' : undefined}
        onPress={onPress}
        style={[styles.invite, isInvited ? styles.outlined : styles.filled]}
        textStyle={isInvited && styles.accent}
      />
    </Flex>
  )
}

const styles = AdaptStyleSheet.create({
  slogan: boldFont(22, '#FFFFFF'),
  accent: { color: ACCENT },
  filled: { backgroundColor: ACCENT, borderColor: ACCENT },
  outlined: { borderColor: ACCENT },
  invite: { alignSelf: 'center', paddingHorizontal: 12, minWidth: px(68) },
  entry: {
    height: 44,
    marginHorizontal: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  failure: { marginTop: 24, marginBottom: 24 },
})
