/*
 * Shows a new member the offer and its deposit form, and steps in once a day when the member
 * leaves. The offer is loaded here and handed to the title, the form and the introduction, while a
 * failed load gives a retry. The header arrow and the phone's back button share one path, which
 * asks the host's storage whether today's first exit has happened. If not, a popup with a deposit
 * plan covers the page, and the next way back leaves.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { logViewEvent, useScreenView } from 'app/bridge/analytics'
import { useBackHandler } from 'app/bridge/back'
import { getConfigByKey, saveConfigByKey } from 'app/bridge/commands'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { Beneath, LoadFailed } from 'app/components'
import { GlowPage, License } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { isIOS, isToday, unlessFastClick, useOneAtATime } from 'app/utils'
import { Box, IconFont, PageLoading, px, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { PlanOffer, usePlanOffer } from '../autoDeposit/PlanOffer'
import { FAQ_PAGE } from '../constants'
import { getNewMemberSaveInfo } from '../service'
import { Deposit } from './Deposit'
import { Popup } from './Popup'
import { Introduction, Title } from './pitch'

/** In the host's storage, for the phone and not the member: when this page was last left, in ms. */
const BACK_DATE_KEY = 'lockora_new_back_date'

/**
 * Reads the old time before storing the new one. The other way round, every exit would look like a
 * repeat.
 */
async function isFirstBackToday() {
  // A failed read gives 0, a day long past, so the exit counts as the first and the plan is
  // offered.
  const { entry } = await RNBridge.nativeBridge(getConfigByKey(BACK_DATE_KEY)).catch(() => ({ entry: 0 }))
  // Not awaited, so a slow write does not hold up the member. If it fails, the next exit counts as
  // the first again.
  RNBridge.nativeBridge(saveConfigByKey(BACK_DATE_KEY, Date.now())).catch(() => {})
  return !isToday(Number(entry), Date.now())
}

interface NewUserProps {
  navigation: Navigation
  /** Reloads whether the member is new. */
  callBack: () => void
  /** Whether the host's loading dialog is visible. */
  nLoad: boolean
}

/** The offer to a member who has never used Lockora. Once a day, leaving it offers a plan first. */
export function NewUser({ navigation, callBack, nLoad }: NewUserProps) {
  const { colors } = useTheme()
  // Keeps a second press from starting another storage check while one is pending.
  const { run } = useOneAtATime()
  const [isRetaining, setIsRetaining] = useState(false)
  const close = () => setIsRetaining(false)
  const offer = useLoad(() => getNewMemberSaveInfo().then(dataOf), { keepsFresh: true })
  // Tells whether the host's own loading dialog covers the wait. If so, the page's loader stays
  // away, except on iOS.
  const hostWaits = useOpeningLoader({ useLoading: nLoad }, offer.isLoading)
  const proposal = usePlanOffer({ navigation, source: 'newuser_popup', onClose: close, callBack })

  // Reached from the arrow and the back button alike. Each completed check also stores the time,
  // even when the page is left at once.
  async function onBack() {
    const isFirst = await run(isFirstBackToday)
    // Undefined marks a press that `run` dropped. It must be told from false, which means the
    // day's first exit is over and the page may close.
    if (isFirst === undefined) return
    // The open popup is tested too: if midnight passes while it is up, the next press would count
    // as a first exit and hold the member again.
    if (!isFirst || isRetaining) return RNBridge.pop(navigation)
    // The amount field may still have the keyboard open, which would cover the popup.
    Keyboard.dismiss()
    setIsRetaining(true)
    logViewEvent('LockoraRetentionPopup_View')
  }

  useScreenView('LockoraNewUserPage_View', 'event_type')
  useBackHandler(navigation, () => void onBack())
  // The saver's home replaces this page on the same screen, so restore the gesture.
  useEffect(() => () => navigation.setOptions({ gestureEnabled: true }), [navigation])

  const icon = { size: px(24), color: colors.colorTextMain }
  // The loader's own way back pops the page directly, since there is no offer yet to keep the
  // member for.
  return (
    <Box flex={1}>
      <Beneath isCovered={isRetaining}>
        <GlowPage
          headerLeft={<IconFont {...icon} name="arrowLeft" accessibilityLabel="Back" onPress={onBack} />}
          headerRight={
            <IconFont
              {...icon}
              name="Question"
              accessibilityLabel="FAQ"
              onPress={unlessFastClick(() => pageToWebView(FAQ_PAGE))}
            />
          }
        >
          {offer.data && (
            <>
              <Title rate={offer.data.productRate} />
              <Deposit info={offer.data} navigation={navigation} />
              <Introduction productRate={offer.data.productRate} />
              <License />
            </>
          )}
          {offer.hasFailed && <LoadFailed onRetry={offer.reload} />}
        </GlowPage>
      </Beneath>
      <PageLoading loading={offer.isLoading && (isIOS() || !hostWaits)} onBack={() => RNBridge.pop(navigation)} />
      <Popup visible={isRetaining} title="Not ready to save now?" onClose={close} {...proposal.buttons}>
        <PlanOffer {...proposal} />
      </Popup>
    </Box>
  )
}
