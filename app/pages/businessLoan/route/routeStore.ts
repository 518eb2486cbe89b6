import { create } from 'zustand'
import { type RouteCache, type RouteCacheOperations, routeCacheOperations } from './routeCache'
import { systemNodeOperations } from './systemNodes'

type RouteState = { routeCache: RouteCache } & RouteCacheOperations & ReturnType<typeof systemNodeOperations>

/** The node list of each application, in memory and on the phone, and the work of its system nodes. */
export const useRouteStore = create<RouteState>()((_set, _get, store) => {
  const cache = routeCacheOperations(store)
  return { routeCache: {}, ...cache, ...systemNodeOperations(cache) }
})
