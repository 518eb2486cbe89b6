import type { Navigation } from 'app/bridge'
import { Card, WhenRead } from 'app/components'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { AdaptStyleSheet, usePageContainer } from 'app/utils'
import { keepAsker } from 'app/utils/interaction/byItself'
import { PageContainer, Toast, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { type ErrorScene, mapLimitStatus, mapShowStatus, trackZubiView } from './analytics'
import { clearVozuRirQrCache } from './cache'
import { LimitActionSheet } from './components/LimitActionSheet'
import { SettingRow } from './components/SettingRow'
import { CODE_STATUS, FALLBACK_COPY } from './constants'
import { showStopUsingDialog, showVozuRirErrorDialog } from './dialogs'
import { notifyAndroidRefreshZubiCodeStatus, popVozuRirSettings } from './host'
import { type Limit, type LimitOption, limitBody, readSettings, resolveLimitRow } from './model'
import { getAuthInfo, getSetInfo, updateDailyLimit, updateSingleLimit } from './service'
import { usePinCodeStatus } from './usePinCodeStatus'
import { usePollingControl } from './usePollingControl'
import { useVozuRirStatusBar } from './useVozuRirStatusBar'

const SINGLE = {
  name: 'singleLimit',
  title: FALLBACK_COPY.NO_PIN_LIMIT_LABEL,
  desc: FALLBACK_COPY.NO_PIN_LIMIT_DESC,
  update: updateSingleLimit,
} as const
const DAILY = {
  name: 'dailyLimit',
  title: FALLBACK_COPY.DAILY_LIMIT_LABEL,
  desc: FALLBACK_COPY.DAILY_LIMIT_DESC,
  update: updateDailyLimit,
} as const
type LimitKind = typeof SINGLE | typeof DAILY

/** The status of the code is also in the reply of `getAuthInfo`. */
async function loadSettings() {
  const queryStatus = keepAsker(getAuthInfo)
  const settings = readSettings(dataOf(await getSetInfo()))
  return { ...settings, codeStatus: settings.codeStatus ?? (await queryStatus()).data?.authStatus }
}

/** The limits of the payment code, and the switch that turns it off and on. */
export default function VozuRirSettings({ navigation }: { navigation: Navigation }) {
  const { barStyle, colors } = useTheme()
  const { getNavigatorBarStyle } = usePageContainer()
  const { modalCounter } = usePollingControl()
  const statusBar = useVozuRirStatusBar({
    barStyle,
    backgroundColor: colors.colorBackgroundGray,
  })
  const load = useLoad(loadSettings, { keepsFresh: true })
  const settings = load.data
  // The sheet keeps its options while it closes.
  const [sheet, setSheet] = useState<{ limit: LimitKind; isOpen: boolean }>({ limit: SINGLE, isOpen: false })
  const [saving, setSaving] = useState<LimitKind>()

  const isLoaded = settings !== undefined
  useEffect(() => {
    if (!settings) return
    // UNCONFIRMED(analytics): the name of this event.
    trackZubiView('zubi_setting_show', {
      code_status: mapShowStatus(settings.codeStatus),
      no_pin_limit: mapLimitStatus(settings.singleLimit.options?.some(option => option.set)),
      daily_limit: mapLimitStatus(settings.dailyLimit.options?.some(option => option.set)),
    })
  }, [isLoaded])

  const closeSheet = () => setSheet(({ limit }) => ({ limit, isOpen: false }))
  const save = async (option: LimitOption) => {
    const { limit } = sheet
    closeSheet()
    if (option.set) return
    setSaving(limit)
    await limit.update(limitBody(option)).catch(toastFailure).then(load.reloadStale)
    setSaving(undefined)
  }

  const isOn = settings?.codeStatus === CODE_STATUS.ON
  const pin = usePinCodeStatus(
    codeStatus => {
      const isNowOn = codeStatus === CODE_STATUS.ON
      if (!isNowOn) void clearVozuRirQrCache()
      notifyAndroidRefreshZubiCodeStatus()
      Toast.success({
        content: isNowOn ? FALLBACK_COPY.CODE_STATUS_ENABLED_TOAST : FALLBACK_COPY.CODE_STATUS_DISABLED_TOAST,
      })
      load.setData(known => ({ ...known, codeStatus }))
    },
    error => {
      const scene: ErrorScene = isOn ? 'qr_biz_error' : 'turnon_accounttopup'
      showVozuRirErrorDialog({ modalCounter, error, scene })
    },
    () => void load.reloadStale(),
  )

  const limitRow = (limit: LimitKind, { options, desc }: Limit) => {
    const row = resolveLimitRow(options, desc, limit.desc)
    return (
      <SettingRow
        title={limit.title}
        desc={row.desc}
        value={row.value}
        isFirst={limit === SINGLE}
        loading={saving === limit}
        onPress={options && (() => !saving && setSheet({ limit, isOpen: true }))}
      />
    )
  }

  return (
    <PageContainer
      statusBar={statusBar}
      style={{ backgroundColor: colors.colorBackgroundGray }}
      navigatorBar={{
        title: FALLBACK_COPY.SETTINGS_TITLE,
        style: getNavigatorBarStyle({ backgroundColor: colors.colorBackgroundGray }),
        onBack: () => popVozuRirSettings(navigation),
      }}
    >
      <WhenRead load={load} style={styles.room}>
        {({ singleLimit, dailyLimit }) => (
          <Card marginTop="spacingX4" marginHorizontal="spacingX8" padding="spacingNull">
            {limitRow(SINGLE, singleLimit)}
            {limitRow(DAILY, dailyLimit)}
            <SettingRow
              title={isOn ? FALLBACK_COPY.TURN_OFF : FALLBACK_COPY.TURN_ON}
              loading={pin.loading}
              onPress={() => (isOn ? showStopUsingDialog({ modalCounter, onConfirm: pin.disable }) : void pin.resume())}
            />
          </Card>
        )}
      </WhenRead>
      <LimitActionSheet
        visible={sheet.isOpen}
        options={settings?.[sheet.limit.name].options ?? []}
        onSelect={option => void save(option)}
        onClose={closeSheet}
      />
    </PageContainer>
  )
}

const styles = AdaptStyleSheet.create({
  room: { paddingTop: 72 },
})
