import { CommonActions } from '@react-navigation/native'
import type { Navigation, RouteName, RouteParams } from 'app/bridge'
import { backToPage } from 'app/bridge/back'
import { InsuranceType, PAID_BY_TERMS } from './constants'
import { isLifeCode } from './rules'
import type { Policy, ProductParams } from './types'

function productRoute(type: number | undefined, insuranceCode?: string) {
  const isLife = isLifeCode(insuranceCode)
  if (type === InsuranceType.Accident || (type === InsuranceType.Health && !isLife)) return 'InsurancePreview'
  if (type === InsuranceType.Motor) return 'MotorInsurancePreview'
  if (type === InsuranceType.Screen) return 'ScreenInsurancePreview'
  return type === InsuranceType.Life || isLife ? 'LifeInsurancePreview' : undefined
}

/** Opens the page that sells a product of this type. Does nothing for an unknown type. */
export function openProduct(navigation: Navigation | undefined, type: number | undefined, product: ProductParams) {
  const route = productRoute(type, product.insuranceCode)
  if (route) navigation?.navigate(route, product)
}

export function openRenewal(navigation: Navigation, { routerType, orderId, insuranceName }: Policy) {
  if (routerType === PAID_BY_TERMS) navigation.navigate('InsurancePayRecord', { orderId })
  else navigation.navigate('Renew', { orderId, insuranceName })
}

export const backToPolicies = (navigation: Navigation) => backToPage(navigation, 'InsuranceHome', { tabIndex: 1 })

/** Replaces the top `count` screens with one, in one step: a second `pop` in a row would do nothing. */
export function replaceScreens<Name extends RouteName>(
  navigation: Navigation,
  count: number,
  name: Name,
  params?: RouteParams<Name>,
) {
  if (!navigation.isFocused()) return
  const kept = navigation
    .getState()
    .routes.slice(0, -count)
    .map(({ state: _, ...route }) => route)
  navigation.dispatch(CommonActions.reset({ index: kept.length, routes: [...kept, { name, params }] }))
}

/** The first pages of purchases with several steps. */
const PRODUCT_PAGES = ['InsurancePreview', 'LifeInsurancePreview', 'MotorInsurancePreview']

/** The result replaces the ordering screen and the product page below it, whose consent was only for this cover. */
export function showBought(navigation: Navigation, result: RouteParams<'InsuranceTransResult'>) {
  const beneath = navigation.getState().routes.at(-2)?.name ?? ''
  if (navigation.isFocused() && PRODUCT_PAGES.includes(beneath)) {
    replaceScreens(navigation, 2, 'InsuranceTransResult', result)
  } else navigation.replace('InsuranceTransResult', result)
}
