/*
 * Loads a target with its activities and the customer's limits, and supplies the actions behind
 * the buttons of both detail pages. Each target load first settles the page, perhaps opening the
 * top-up sheet, and then may raise one reminder. Actions arrive as names and are looked up in one
 * table; they open a sheet, ask in a dialog, navigate, or hand over to useTargetWrites. Writes get
 * callbacks that reach both the target and its activities, so the two stay in step.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { dataOf, useLoad } from 'app/request'
import { amountFormat, usePause } from 'app/utils'
import { Modal } from 'design-kit'
import { useRef, useState } from 'react'
import { limitsOf } from '../config'
import { ETsStatus, TargetType } from '../constants'
import { logElementClick } from '../events'
import { getCustomerConfig, getTargetDetail } from '../service'
import type { TargetDetail } from '../types'
import { type ActivityKind, readActivities } from './Activities'
import { breakTarget, explainDeduction, openAdvance } from './advance'
import { isFirstTime, isReminderDue, offerToKeepSaving, onShowAddMoneyPop } from './reminders'
import { isOwner, isPublic, type TargetAction } from './target'
import { useTargetWrites } from './useTargetWrites'

/**
 * What differs between the two pages. Each kind has its own keepSavingKey, so seeing the offer on
 * one page does not use it up for the other.
 */
const KINDS = {
  own: {
    targetType: TargetType.Private,
    keepSavingKey: 'disk_ts_keep_single_saving_pop_key',
    lockQuestion:
      'Once enabled, you’ll have no option to break this target before Payout time to help you save with discipline. Confirm to continue.',
    lockedText: 'Strict Saving Mode Enabled',
    lockDelay: 0,
  },
  public: {
    targetType: TargetType.Public,
    keepSavingKey: 'disk_ts_keep_saving_pop_key',
    lockQuestion:
      'Once enabled, you’ll have no option to break this target before payout time to help you save with discipline. Confirm to continue.',
    lockedText: 'Strict saving mode enabled',
    lockDelay: 350,
  },
}

/**
 * One state value holds the open sheet, so two can't be open together; undefined means none.
 */
type Sheet = 'topUp' | 'newTarget' | 'payout' | 'photo'

interface Options {
  navigation: Navigation
  kind: ActivityKind
  /** The member's own target; empty if they have not joined the public one. */
  tsId: string
  /** The target whose activities are listed. */
  activitiesOf: string
  /** "1" opens the top-up sheet when the page has loaded. */
  showTopUp?: string
  /** Called when a load has ended, successfully or not, while the page had nothing to show. */
  onFirstRead?: () => void
}

/** The data and the actions of both detail pages. */
export function useTargetDetail({ navigation, kind, tsId, activitiesOf, showTopUp, onFirstRead }: Options) {
  const { targetType, keepSavingKey, lockQuestion, lockedText, lockDelay } = KINDS[kind]
  const pause = usePause()
  const [sheet, setSheet] = useState<Sheet>()
  const config = useLoad(() => getCustomerConfig().then(dataOf), { keepsFresh: true })
  // Reads the first ten activities, and nothing at all while the id is empty.
  const activities = useLoad(() => readActivities(kind, { tsId: activitiesOf, pageNum: 1, pageSize: 10 }), {
    key: activitiesOf,
    enabled: !!activitiesOf,
    keepsFresh: true,
  })
  // A ref, because it must outlast renders without causing one.
  const hasLoaded = useRef(false)
  async function readTarget(): Promise<TargetDetail> {
    // The type is raised to at least that of the page: a reply without one becomes public on the
    // public page, while a higher one is kept.
    const target = dataOf(await getTargetDetail({ tsId }))
    // Treat it as public, whatever the reply says: this is the page of a public target.
    return { ...target, tsId, targetType: Math.max(targetType, target.targetType ?? 0) }
  }
  const detail = useLoad(readTarget, {
    key: tsId,
    enabled: !!tsId,
    keepsFresh: true,
    // Reminders run unawaited after the page has settled, so their storage reads and pauses hold
    // nothing up.
    onData(data) {
      endLoad()
      void remind(data)
    },
    onFailure: endLoad,
  })
  // An empty object stands in before the first data, so the code below must cope with each field
  // missing.
  const target = detail.data ?? {}
  const writes = useTargetWrites({
    navigation,
    tsId,
    lockedText,
    lockDelay,
    doubt() {
      detail.doubt()
      activities.doubt()
    },
    // The config is not included, as it describes limits and not this target.
    refresh: () => Promise.all([detail.refresh(), activities.refresh()]),
  })

  function endLoad() {
    if (!detail.data) onFirstRead?.()
    // Only the first load to end may open the sheet, even a failed one; later refreshes must not
    // reopen it. String() lets a numeric 1 count as well.
    if (!hasLoaded.current && String(showTopUp) === '1') setSheet('topUp')
    hasLoaded.current = true
  }

  /** Only one alert can be open, so the reminder waits for a later load. */
  async function remind({ popPayOut, insufficientBalance }: TargetDetail) {
    // Checked before isFirstTime, which uses up the single showing. A page hidden behind another
    // leaves it unspent.
    if (!navigation.isFocused()) return
    // The offer has to exist before isFirstTime is asked. Once the offer has been shown, later
    // loads fall through to the deposit reminder.
    if (popPayOut && (await isFirstTime(keepSavingKey))) {
      await pause(400)
      offerToKeepSaving(popPayOut, writes.setPayout)
    } else if (insufficientBalance && (await isReminderDue()) && navigation.isFocused()) onShowAddMoneyPop()
  }

  function askToLock() {
    // Also covers a target that has not loaded, whose status is undefined.
    if (target.status !== ETsStatus.Active) return
    if (target.isShowStrictMode) {
      Modal.alert({
        title: 'Savings Locked',
        content:
          "You have enable strict saving mode to lock your target, so you can't break target before the maturity date",
        okText: 'Confirm',
      })
      return
    }
    RNBridge.logEvent('TargetDetals_Lock_Click')
    Modal.confirm({
      title: 'Do you want to lock your target?',
      content: lockQuestion,
      animationType: 'fade',
      onOk: writes.lock,
    })
  }

  /** A member who has joined a public target can only change their schedule. */
  function edit() {
    if (!target.isShowSetting) return
    const { minSaveAmount, maxSaveAmount, saveHour } = config.data ?? {}
    // For a private target this is false, and spreading false adds nothing. For a public one it
    // replaces the target's type, even a higher one, with TargetType.Public.
    const shared = isPublic(target) && { targetType: TargetType.Public, isCreater: !!target.isCreator }
    const params = { ...target, ...shared, minSaveAmount, maxSaveAmount, saveHour }
    // An owner starts at the first step; a joined member goes straight to the second, with the
    // goal passed as formatted text.
    if (isOwner(target)) navigation.navigate('CreateFirstProcess', params)
    else navigation.navigate('CreateSecProcess', { ...params, targetAmount: amountFormat(target.targetAmount, 2) })
  }

  // The Record type demands an entry for each TargetAction, so a new action fails to compile until
  // it is handled here.
  const actions: Record<TargetAction, () => void> = {
    deposit() {
      setSheet('topUp')
      logElementClick({ screen_name: 'TargetDetail_TopUp_Click' })
    },
    create() {
      setSheet('newTarget')
      logElementClick({ screen_name: 'TargetDetail_Create_Click' })
    },
    Settings: edit,
    Lock: askToLock,
    advance: () => openAdvance(target, navigation),
    break: () => breakTarget(target, navigation),
    // The labels are turned round: OK keeps the target, and the cancel button is the one that runs
    // the write.
    cancel() {
      Modal.confirm({
        title: 'Cancel Target?',
        content: 'Are you sure you want to cancel this savings target? Targets bring dreams closer.',
        okText: 'Keep Target',
        cancelText: 'Cancel Target',
        onCancel: writes.cancel,
      })
    },
    payoutPreference: () => setSheet('payout'),
    deduction: () => explainDeduction(target),
  }

  // Until the config arrives, top-ups range from 100 to 500,000,000. A configured minimum of 0 is
  // raised to 1 below.
  const { minSaveAmount = 100, maxSaveAmount = 500_000_000 } = config.data ?? {}
  // In a reload the config is fetched again only if it is still missing.
  return {
    detail,
    activities,
    /** Reloads all data of the page after a failure. */
    reload: () => Promise.all([detail.reload(), activities.refresh(), config.data || config.refresh()]),
    limits: limitsOf(config.data),
    topUpLimits: { min: Math.max(1, minSaveAmount), max: Math.max(1, maxSaveAmount) },
    sheet,
    setSheet,
    writes,
    onModelAction: (name: TargetAction) => actions[name](),
  }
}

/**
 * Derived from the hook, so components that take the page follow changes to what it returns.
 */
export type DetailPage = ReturnType<typeof useTargetDetail>
