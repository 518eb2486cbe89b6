import { CommonActions, type ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

/** The list of features merges its records in as `routes`, so that their types are known here and their code is not. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be merged into
export interface Register {}

type Records = Register['routes']

type RunTimeRoute = string & { readonly isUnchecked: true }

export type RouteName = keyof Records | RunTimeRoute

/**
 * A name that only arrives at run time, from the server or the host. Nothing checks it or its parameters; one that this
 * version lacks opens the not-found page.
 */
export const runTimeRoute = (name: string) => name as RunTimeRoute

type PropsOf<Record> = Record extends { screen(): Promise<{ default: infer Screen }> }
  ? Screen extends ((props: infer Props) => void) | (new (props: infer Props) => unknown)
    ? Props
    : never
  : never

type ParamsOf<Props> = 'route' extends keyof Props
  ? NonNullable<Props['route']> extends infer Route
    ? Route['params' & keyof Route] | ('params' extends keyof Route ? never : undefined)
    : never
  : undefined

/** What a screen declares as `route.params`. One that declares none takes none; a run-time name takes any. */
export type RouteParams<Name extends RouteName> = Name extends keyof Records
  ? ParamsOf<PropsOf<Records[Name]>>
  : object | undefined

/** What follows a route's name in a call. The parameters may be left out where the screen does without. */
export type RouteArguments<Name extends RouteName, Options = never> =
  undefined extends RouteParams<Name>
    ? [params?: RouteParams<Name>, options?: Options]
    : [params: RouteParams<Name>, options?: Options]

type Open<Options = never> = <Name extends RouteName>(name: Name, ...rest: RouteArguments<Name, Options>) => void

/** The layer's stack, as a screen sees it. A list of parameters handed to the library's own type would be circular. */
export interface Navigation
  extends Pick<
    NativeStackNavigationProp<ParamListBase>,
    | 'goBack'
    | 'canGoBack'
    | 'pop'
    | 'popToTop'
    | 'dispatch'
    | 'getState'
    | 'addListener'
    | 'isFocused'
    | 'setOptions'
    | 'setParams'
  > {
  navigate: Open<{ merge?: boolean; pop?: boolean }>
  push: Open
  replace: Open
  popTo: Open<{ merge?: boolean }>
}

/** Makes a screen the only one on the stack. */
export const resetTo = <Name extends RouteName>(
  navigation: Pick<Navigation, 'dispatch'>,
  name: Name,
  ...[params]: RouteArguments<Name>
) => navigation.dispatch(CommonActions.reset({ index: 0, routes: [params ? { name, params } : { name }] }))
