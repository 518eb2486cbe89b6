import RNBridge, { type Navigation, useOnComeBack } from 'app/bridge'
import { pageToAddMoney } from 'app/bridge/links'
import { Beneath, CBNFooter } from 'app/components'
import { AdaptStyleSheet, isIOS, mediumFont, unlessFastClick, usePageContainer } from 'app/utils'
import { PageContainer, Text, Toast } from 'design-kit'
import { useEffect, useState } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { normalizeAuthStatus, trackZubiView } from './analytics'
import { PausedCard } from './components/PausedCard'
import { PayResultSheet } from './components/PayResultSheet'
import { QrCard } from './components/QrCard'
import { ShortcutGrid } from './components/ShortcutGrid'
import { StartCard } from './components/StartCard'
import { VozuRirAdBanner } from './components/VozuRirAdBanner'
import { AUTH_STATUS, FALLBACK_COPY, VOZURIR_ROUTES, VOZURIR_THEME } from './constants'
import { showVozuRirDialog, showVozuRirErrorDialog } from './dialogs'
import { goRiderH5, goTransactionHistory, notifyAndroidRefreshZubiCodeStatus } from './host'
import { qrStateOf } from './model'
import { useNetworkStatus } from './useNetworkStatus'
import { usePaymentCode } from './usePaymentCode'
import { usePinCodeStatus } from './usePinCodeStatus'
import { usePollingControl } from './usePollingControl'
import { useVozuRirBootstrap } from './useVozuRirBootstrap'
import { useVozuRirStatusBar } from './useVozuRirStatusBar'

/** An open page of the host counts as a dialog over the home, under this id. */
const HOST_PAGE = 'vozurir-host-page'

/** The payment code that the passenger shows to the rider. */
export default function VozuRirHome({ navigation }: { navigation: Navigation }) {
  const { isFocused, pollingEnabled, modalCounter } = usePollingControl()
  const { authStatus, isConfirmed, qrCodeConfig, loading, refresh, renew } = useVozuRirBootstrap()
  const { connected } = useNetworkStatus({ enabled: isFocused, onReconnect: refresh })
  const isOn = authStatus === AUTH_STATUS.ON

  // The settings and the activation screen switch the code off and on. On return, wait until its status has reloaded.
  const [isCurrent, setIsCurrent] = useState(true)
  useEffect(() => {
    if (!isFocused) return setIsCurrent(false)
    if (isCurrent) return
    let isThere = true
    void refresh({ silent: isOn }).then(() => isThere && setIsCurrent(true))
    return () => {
      isThere = false
    }
  }, [isFocused])
  const code = usePaymentCode({ enabled: pollingEnabled && isOn && isCurrent && connected, modalCounter })

  const statusBar = useVozuRirStatusBar({
    barStyle: 'light-content',
    backgroundColor: VOZURIR_THEME.pageBackground,
  })
  const { getNavigatorBarStyle, fixedButtonBottom } = usePageContainer()

  const pin = usePinCodeStatus(
    () => {
      Toast.success({ content: FALLBACK_COPY.CODE_STATUS_ENABLED_TOAST })
      notifyAndroidRefreshZubiCodeStatus()
      void refresh({ silent: false })
    },
    error => showVozuRirErrorDialog({ modalCounter, error, scene: 'turnon_accounttopup' }),
    () => void renew(),
  )
  const activate = () => navigation.navigate(VOZURIR_ROUTES.ACTIVATE)

  useEffect(() => {
    if (authStatus === undefined) return
    // UNCONFIRMED(analytics): the name of this event.
    trackZubiView('zubi_home_show', { auth_status: normalizeAuthStatus(authStatus) })
    if (!isOn) code.clearQrCode()
  }, [authStatus])

  useEffect(() => {
    if (authStatus !== AUTH_STATUS.NOT_ACTIVATED || !isConfirmed) return
    showVozuRirDialog({
      modalCounter,
      title: FALLBACK_COPY.ACCOUNT_UNAVAILABLE_TITLE,
      content: FALLBACK_COPY.ACCOUNT_UNAVAILABLE_CONTENT,
      okText: FALLBACK_COPY.ACCOUNT_UNAVAILABLE_OK,
      onPress: activate,
    })
  }, [authStatus, isConfirmed])

  // iOS does not report that a host page covers the layer, only that the layer is visible again.
  const leaveFor = (openPage: () => void) =>
    unlessFastClick(() => {
      if (isIOS()) modalCounter.open(HOST_PAGE)
      openPage()
    })
  useOnComeBack(() => modalCounter.close(HOST_PAGE))

  /** Below another screen, the result would be invisible but still handle that screen's back button. */
  const result = isFocused ? code.payResult : undefined

  return (
    <View style={styles.screen}>
      <Beneath isCovered={!!result}>
        <PageContainer
          statusBar={statusBar}
          style={styles.page}
          navigatorBar={{
            title: FALLBACK_COPY.HOME_TITLE,
            titleStyle: styles.title,
            backIcon: 'light',
            style: getNavigatorBarStyle(styles.page),
            onBack: () => RNBridge.pop(navigation),
            navRight: (
              <TouchableOpacity
                activeOpacity={0.6}
                accessibilityRole="button"
                hitSlop={12}
                onPress={leaveFor(goRiderH5)}
              >
                <Text style={styles.switch}>{FALLBACK_COPY.SWITCH_TO_RIDER}</Text>
              </TouchableOpacity>
            ),
          }}
          useScroll
          scrollViewStyle={styles.scroll}
          scrollProps={{ contentContainerStyle: styles.content }}
        >
          <View style={styles.card}>
            {authStatus === undefined ? (
              <StartCard loading={loading} onRefresh={() => void refresh()} />
            ) : isOn ? (
              <QrCard
                config={qrCodeConfig}
                qrCodeDTO={code.qrCodeDTO}
                qrState={qrStateOf(connected, code.qrError || !!code.lacksCode, code.qrCodeDTO)}
                loading={!code.resting}
                refreshing={code.refreshing}
                onRefresh={code.refreshCode}
              />
            ) : (
              <PausedCard
                config={qrCodeConfig}
                loading={loading || pin.loading}
                onEnableNow={authStatus === AUTH_STATUS.NOT_ACTIVATED ? activate : pin.enable}
              />
            )}
          </View>
          <VozuRirAdBanner placement="top" />
          <View style={styles.shortcuts}>
            <ShortcutGrid
              onSettings={() => navigation.navigate(VOZURIR_ROUTES.SETTINGS)}
              onHistory={leaveFor(goTransactionHistory)}
            />
          </View>
          <VozuRirAdBanner placement="bottom" />
          <View style={[styles.footer, fixedButtonBottom !== undefined && { paddingBottom: fixedButtonBottom }]}>
            <CBNFooter color={VOZURIR_THEME.footerAssistDark} style={{ marginTop: 0 }} />
          </View>
        </PageContainer>
      </Beneath>
      <PayResultSheet
        result={result}
        onClose={code.closeResult}
        onRefresh={code.closeResultForNewCode}
        onAddMoney={leaveFor(() => {
          code.closeResult()
          pageToAddMoney()
        })}
      />
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  screen: { flex: 1 },
  page: { backgroundColor: VOZURIR_THEME.pageBackground },
  title: mediumFont(18, VOZURIR_THEME.navTitleColor),
  switch: { fontSize: 14, color: VOZURIR_THEME.navTitleColor },
  scroll: { paddingHorizontal: 0, backgroundColor: VOZURIR_THEME.pageBackground },
  content: { flexGrow: 1, paddingTop: 8 },
  card: { marginHorizontal: 16 },
  shortcuts: { marginTop: 12, marginHorizontal: 16 },
  footer: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 24, paddingBottom: 12 },
})
