/*
 * Gives a route page its look and handles the confirmations around a step whose next page the host
 * opens. `useCommonRouteNode` confirms the entry in an effect, keeps the outcome in one local
 * state object, and confirms the end before it asks the bridge to go on. Both confirmations pass
 * through `confirmRoute`, which checks the parameters first. A failed confirmation ends as text in
 * `state.error`. `useCommonPageState` is independent of that state and derives its result from the
 * theme and the route's parameters.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { type RouteEvent, routeConfirm } from 'app/pages/loan/api/applicationService'
import { useIsOpen } from 'app/utils'
import { useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import type { NodeKey } from '../../../route/model'
import { failureText } from '../../../shared/errors'
import { ROUTE_EVENTS } from '../constants'
import { COMMON_PAGE_TITLES } from './presets'

export const PAGE_CONFIG = {
  TITLES: { ADD_CREDIT: COMMON_PAGE_TITLES.APPLY_LOAN_AMOUNT, DEFAULT: COMMON_PAGE_TITLES.BUSINESS_INFO },
  BACKGROUND_COLORS: { ADD_CREDIT: 'colorBackgroundWhite', DEFAULT: 'colorBackgroundGray' },
} as const

export const createPageStateConfig = (title: string, isAddCredit = false) => ({ title, isAddCredit })

/** A page's title and background. `isAddCredit` of the route takes precedence over the caller's. */
export function useCommonPageState(page: {
  routeParams?: { extra?: { isAddCredit?: boolean } }
  title?: string
  isAddCredit?: boolean
}) {
  const theme = useTheme()
  const isDarkMode = theme.key === 'dark'
  // With `??` an explicit false counts too: false in the route and true from the caller give the
  // default background and `page.title`.
  const isAddCredit = page.routeParams?.extra?.isAddCredit ?? page.isAddCredit
  const backgroundColor = theme.colors[PAGE_CONFIG.BACKGROUND_COLORS[isAddCredit ? 'ADD_CREDIT' : 'DEFAULT']]
  return {
    isDarkMode,
    theme,
    pageTitle: isAddCredit ? PAGE_CONFIG.TITLES.ADD_CREDIT : page.title,
    navigatorBarStyle: { backgroundColor },
    statusBarConfig: { barStyle: isDarkMode ? 'light-content' : 'dark-content', backgroundColor } as const,
    contentStyle: { backgroundColor, paddingBottom: theme.spacing.spacingX6 },
  }
}

export interface RoutePageState {
  pageData?: object
  loading: boolean
  error?: string
  /** The entry has been confirmed. */
  initialized: boolean
  lastSaveTime: number
}

type Params = Partial<NodeKey> & { routeId?: string }

export function validateRouteParams(params?: Params) {
  // An empty string counts as missing: `{ applyId: 'A', nodeId: '' }` gives `missingFields` of
  // `['nodeId']`. `routeId` is not checked.
  const missingFields = (['applyId', 'nodeId'] as const).filter(name => !params?.[name])
  return { isValid: !missingFields.length, missingFields }
}

/** Does nothing if the page was opened without an application or a node. */
async function confirmRoute(params: Params | undefined, event: RouteEvent['event'], data?: unknown) {
  const { applyId = '', routeId = '' } = params ?? {}
  if (validateRouteParams(params).isValid) await routeConfirm({ applyId, routeId, event, data })
}

/** For a step of a route that the host controls: confirms its start, and its end before the host continues. */
export function useCommonRouteNode({ nodeId }: { nodeId?: string } = {}) {
  const navigation = useNavigation<Navigation>()
  const params: Params | undefined = useRoute().params
  const isOpen = useIsOpen()
  const [state, setState] = useState<RoutePageState>({ loading: false, initialized: false, lastSaveTime: 0 })
  // Merges into the latest state, so that a late confirmation does not undo a page data update
  // made in the meantime.
  const change = (fields: Partial<RoutePageState>) => setState(current => ({ ...current, ...fields }))
  const fail = (failure: unknown) => change({ loading: false, error: failureText(failure, String(failure)) })

  useEffect(() => {
    // Runs again when `params` or `nodeId` changes. A confirmation that is skipped for missing ids
    // resolves as well, so such a page also becomes `initialized`.
    change({ loading: true })
    confirmRoute(params, ROUTE_EVENTS.ENTER).then(() => change({ loading: false, initialized: true }), fail)
  }, [params, nodeId])

  return {
    state,
    // Data with the same JSON text returns the old state object, so `lastSaveTime` stays and React
    // has nothing to update. The order of the keys matters in this comparison.
    updatePageData: (pageData: object) =>
      setState(current =>
        JSON.stringify(current.pageData) === JSON.stringify(pageData)
          ? current
          : { ...current, pageData, lastSaveTime: Date.now() },
      ),
    /** `loading` stays true after a success, because the host opens the next page. */
    confirmAndNext: async (data?: unknown) => {
      if (!isOpen.current) return
      change({ loading: true, error: undefined })
      // Rejecting again keeps the jump below from running after a failed confirmation, and tells
      // the caller about it.
      await confirmRoute(params, ROUTE_EVENTS.NEXT, data).catch(failure => {
        fail(failure)
        return Promise.reject(failure)
      })
      RNBridge.jump2NextRouter()
    },
    goBack: () => RNBridge.pop(navigation),
    clearCurrentCache: async () => {},
  }
}
