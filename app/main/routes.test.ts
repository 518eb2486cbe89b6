import { type Navigation, resetTo, runTimeRoute } from 'app/bridge'
import { joinRoutes, type Routes } from 'app/pages/route'
import { expect, test } from 'vitest'

const screen = async () => ({ default: () => null })

test.each<Routes>([{ Home: { screen } }, { home: { screen } }, { Other: { screen, pageNames: ['Home'] } }])(
  'a name that two screens answer to is refused: %j',
  second => {
    expect(() => joinRoutes({ Home: { screen, pageNames: ['home'] } }, second as never)).toThrow(
      /"home" is declared twice/i,
    )
  },
)

/** Never runs: the type check is the test. */
function _open(navigation: Navigation, fromServer: string, widened: Routes) {
  navigation.navigate(runTimeRoute(fromServer), { any: 'thing' })
  // @ts-expect-error no such screen
  navigation.navigate('RemitHomme')
  // @ts-expect-error a text that may be anything
  navigation.push(fromServer)
  // @ts-expect-error no such parameter
  navigation.replace('RemitHome', { bakc: 'appHome' })
  // @ts-expect-error a parameter of another type
  resetTo(navigation, 'RemitHome', { back: 1 })
  // @ts-expect-error the screen takes none
  navigation.popTo('NotFoundPage', { back: 'appHome' })
  // @ts-expect-error such a list would let every name pass
  joinRoutes(widened)
}
