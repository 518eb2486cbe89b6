/*
 * Shows the running draws with two switches, and a dialog if there is a win to tell. The home data
 * and the win notice load separately, so a failed notice does not stop the page. A switch changes
 * on screen only after the back-end has accepted it; Auto Enter also needs a PIN token first. The
 * values shown are the home reply laid over the last accepted ones, and when neither has a switch,
 * its card offers both actions.
 */
import type { Navigation } from 'app/bridge'
import { useBlockingLoader, withBlockingLoader } from 'app/bridge/hostLoader'
import { requestPinToken } from 'app/bridge/pin'
import { ADMapping, LoadFailed } from 'app/components'
import { dataOr, isVerdict, useLoad } from 'app/request'
import { isIOS, useOneAtATime } from 'app/utils'
import { Box, Button, Flex, Modal, palette, px, Switch, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { PosterPage } from '../components/PosterPage'
import { useSwitchPage } from '../useSwitchPage'
import { logPrizeView } from './analytics'
import { HomeMenu } from './components/HomeMenu'
import { KovaPrizeHomeHeader } from './components/KovaPrizeHomeHeader'
import { KovaPrizeHomeList } from './components/KovaPrizeHomeList'
import { PrizeBanner } from './components/PrizeBanner'
import { KovaPrizeActualObjWinningResultModal, KovaPrizeWinningResultModal } from './components/WinningModals'
import { AUTO_ENTER_FLOW_CODE } from './constants'
import { drawsIn, getSafeHexColor } from './model'
import {
  AutoType,
  autoEnterSwitch,
  type PrizeHome,
  queryKovaPrizeDataHome,
  queryKovaPrizeLotteryData,
  type WinNotice,
} from './service'

/**
 * Links the type that is sent to the field that is shown, so that save can serve both switches.
 */
const FLAGS = { [AutoType.WishReminder]: 'wishReminderSwitch', [AutoType.AutoEnter]: 'autoEnterSwitch' } as const

/** The draws that are going on, and the member's two switches. */
export default function KovaPrize({ navigation }: { navigation: Navigation }) {
  const asking = useOneAtATime()
  // Separate from asking, because doAutoEnterSwitch calls save while its own run is still going
  // on; a shared guard would refuse that inner call.
  const saving = useOneAtATime()
  const [hasBanner, setHasBanner] = useState(false)
  const home = useSwitchPage<PrizeHome>(() => queryKovaPrizeDataHome().then(dataOr({})))
  /** A reply may lack the switches. Then the last ones that the back-end has accepted are used. */
  const [accepted, setAccepted] = useState<Pick<PrizeHome, 'wishReminderSwitch' | 'autoEnterSwitch'>>({})
  // The outer data is the loaded reply and the inner one its content. Until it is there, win is
  // undefined and no dialog is drawn.
  const win = useLoad(queryKovaPrizeLotteryData).data?.data
  // The reply wins over the accepted values. With autoEnterSwitch accepted as true, a reply that
  // lacks the field still shows it on, while a reply with false shows it off.
  const model = home.data && { ...accepted, ...home.data }

  useEffect(() => logPrizeView('KovaPrize_Homepage'), [])
  // On iOS the host's loader covers the first load; elsewhere the page's own loading flag does, so
  // the two are not shown together.
  useBlockingLoader(home.isLoading && isIOS())

  const save = (autoType: AutoType, isOn: boolean, pinToken?: string) =>
    saving
      .run(async () => {
        // Everything below waits for this request. If it throws, neither state is touched and the
        // switch keeps its old position.
        await withBlockingLoader(() => autoEnterSwitch({ autoType, autoSwitch: isOn ? '1' : '0', pinToken }))
        // The change goes into both states: setData updates what is shown now, and accepted
        // carries it over a later reply that lacks the switches.
        const change = { [FLAGS[autoType]]: isOn }
        setAccepted(before => ({ ...before, ...change }))
        home.setData(shown => ({ ...shown, ...change }))
      })
      .catch(error => {
        // The change may have been made.
        if (!isVerdict(error)) setAccepted({})
        // With accepted emptied, a switch that the home data also lacks becomes unknown, and its
        // card offers both actions instead of an outdated position.
        home.answerFailedChange(error)
      })

  const doWishReminderSwitch = (isOn: boolean) => void save(AutoType.WishReminder, isOn)

  // Turning off needs the PIN as well as turning on. A rejected PIN request ends silently with
  // nothing sent; failures of the save are handled in save itself.
  const doAutoEnterSwitch = (isOn: boolean) =>
    asking
      .run(async () => {
        const { token } = await requestPinToken(AUTO_ENTER_FLOW_CODE, isOn ? 'enable' : 'disable')
        // Without a token nothing is saved. The await keeps asking busy until the save is over, so
        // a second PIN request cannot start in between.
        if (token) await save(AutoType.AutoEnter, isOn, token)
      })
      .catch(() => {})

  const menu = [
    { title: 'My Wishes', onPress: () => navigation.navigate('PrizeHistory') },
    { title: 'Rules', onPress: () => navigation.navigate('PrizeRulesPage', { list: model?.ruleImages }) },
  ]

  // The switches, the list and the win dialog need the model, so none of them shows before it
  // exists. The banner reports whether it has something to show, and only then does the footer get
  // its padding.
  return (
    <PosterPage
      navigation={navigation}
      title="KovaPrize"
      headerRight={<HomeMenu entries={menu} />}
      color={palette.mist}
      barColor={getSafeHexColor(model?.lotteryHomeHeaderImage?.luckWishEndBackGroundColor, '#5434A5')}
      loading={home.isLoading && !isIOS()}
    >
      <KovaPrizeHomeHeader model={model} />
      <Box flexGrow={1} backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX8">
        {home.hasFailed && <LoadFailed onRetry={home.reload} />}
        {model && (
          <>
            <Flex padding="spacingX6" paddingBottom="spacingX2" gap="spacingX4">
              <SwitchCard title="Wish Reminder" checked={model.wishReminderSwitch} onChange={doWishReminderSwitch} />
              <SwitchCard title="Auto Enter" checked={model.autoEnterSwitch} onChange={doAutoEnterSwitch} />
            </Flex>
            <KovaPrizeHomeList
              model={drawsIn(model)}
              navigation={navigation}
              refresh={home.reload}
              footer={
                <Box backgroundColor="colorBackgroundWhite" paddingBottom={hasBanner ? 'spacingX6' : 'spacingNull'}>
                  <PrizeBanner slotId={ADMapping.kovaPrizeHomeBanner.slotId} onResult={setHasBanner} />
                </Box>
              }
            />
            <WinDialog notice={win} navigation={navigation} />
          </>
        )}
      </Box>
    </PosterPage>
  )
}

/** While the state of the switch is unknown, both are offered: it must not read "off" while draws are entered and paid. */
function SwitchCard({ title, ...state }: { title: string; checked?: boolean; onChange: (isOn: boolean) => void }) {
  const button = (text: string, isOn: boolean) => (
    <Button
      type="text"
      title={text}
      accessibilityLabel={`${text} ${title}`}
      style={{ alignSelf: 'center' }}
      onPress={() => state.onChange(isOn)}
    />
  )
  // Only undefined counts as unknown; false is a known "off" and gets the normal switch.
  const isKnown = state.checked !== undefined
  return (
    <Flex
      flex={1}
      flexDirection={isKnown ? 'row' : 'column'}
      gap="spacingX4"
      backgroundColor="colorBackgroundWhite"
      borderRadius="borderRadiusX4"
      padding="spacingX5"
    >
      <Text variant="fontT2_M" color="colorTextMain" flexGrow={1} flexShrink={1}>
        {title}
      </Text>
      {isKnown ? (
        <Switch {...state} accessibilityLabel={title} />
      ) : (
        <>
          {button('Turn on', true)}
          {button('Turn off', false)}
        </>
      )}
    </Flex>
  )
}

/** Tells the member once that they have won. */
function WinDialog({ notice, navigation }: { notice?: WinNotice; navigation: Navigation }) {
  // Kept in memory only, so it holds for as long as this dialog stays mounted.
  const [isTold, setIsTold] = useState(false)
  // The notice needs at least one of these three to be worth showing. The return has to come after
  // useState, since hooks must run on every render.
  if (!notice?.contentImg && !notice?.buttonName && !notice?.prizeImg) return null

  const close = () => setIsTold(true)
  function showPrize({ lotteryId }: WinNotice) {
    // Closed before navigating, so the dialog does not lie over the next page or wait there on the
    // way back.
    close()
    if (lotteryId) navigation.navigate('KovaPrizeWinningPage', { lotteryId })
    else navigation.navigate('PrizeHistory')
  }

  // A notice with a prize picture gets the dialog for actual objects, any other the general one.
  // Both take the same props.
  const Content = notice.prizeImg ? KovaPrizeActualObjWinningResultModal : KovaPrizeWinningResultModal
  // A tap beside the dialog does not close it, so the notice is not dismissed by accident.
  return (
    <Modal
      visible={!isTold}
      position="center"
      animationType="fade"
      header={false}
      maskClosable={false}
      onClose={close}
      bodyContainerStyle={{ marginHorizontal: px(43), backgroundColor: 'transparent' }}
    >
      <Content model={notice} isClick={showPrize} isClose={close} />
    </Modal>
  )
}
