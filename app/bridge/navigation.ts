import { CommonActions, type ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

/** `app/main/routes.ts` merges all route records in as `routes`: this module sees their types, and loads no code. */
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

/** The `route.params` that a screen declares. A screen that declares none takes none; a run-time name takes any. */
export type RouteParams<Name extends RouteName> = Name extends keyof Records
  ? ParamsOf<PropsOf<Records[Name]>>
  : object | undefined

/** The arguments after a route's name. The parameters may be left out if the screen does not require them. */
export type RouteArguments<Name extends RouteName, Options = never> =
  undefined extends RouteParams<Name>
    ? [params?: RouteParams<Name>, options?: Options]
    : [params: RouteParams<Name>, options?: Options]

type Open<Options = never> = <Name extends RouteName>(name: Name, ...rest: RouteArguments<Name, Options>) => void

/** A screen's `navigation`. The library's own type would be circular here: it needs the parameters of all screens. */
export interface Navigation
  extends Pick<
    NativeStackNavigationProp<ParamListBase>,
    | 'goBack'
    | 'canGoBack'
    | 'pop'
    | 'popToTop'
    | 'dispatch'
    | 'getId'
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
