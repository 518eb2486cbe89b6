/*
 * Mounts small screens in a simulated host and checks when `useLoad` and `usePagedRows` read
 * again: on each way back to the screen, after a refused press and when the day changes. `Balance`
 * hands its `load` and `navigation` to the tests through variables of the module, which each
 * render overwrites. A typical test changes the server's answer, goes away and returns through
 * `waysBack`, and then compares the text on the screen and the number of requests for `PATH`.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, renderHook, screen, waitFor } from '@testing-library/react'
import { type Navigation, runTimeRoute } from 'app/bridge'
import { useLoad, usePagedRows } from 'app/request'
import { DAY, HOUR, useOneAtATime, useToday, wait } from 'app/utils'
import { byItself } from 'app/utils/interaction/byItself'
import { Text } from 'design-kit'
import { coverContainer } from 'design-kit/overlay/cover'
import { type ComponentType, useState } from 'react'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { fail, get, ok } from '../../simulator/backend/reply'
import { ask, stage, topLayer } from '../../simulator/host/stage'
import { host, later, network, renderInKit, requests, server } from '../../simulator/testing'
import { pageRequest } from '.'

const PATH = '/api/returns/balance'
const onFailure = vi.fn()
let balance = 0
let navigation: Navigation
let load: ReturnType<typeof useLoad<number>>

function Balance() {
  navigation = useNavigation<Navigation>()
  load = useLoad(async () => (await pageRequest<number>({ url: PATH })).data ?? 0, { keepsFresh: true, onFailure })
  return <Text>{load.hasFailed ? 'Loading failed' : `Balance ${load.data}`}</Text>
}

const Stack = createNativeStackNavigator()
const Blank = () => null

/** A container of the layer, as the host opens it. */
function openContainer(Screen: ComponentType = Balance) {
  void ask('layer', { pageName: 'Balance', params: {} })
  // Remembered now, so that the returned function leaves this container even when another has been
  // opened on top of it since.
  const layer = topLayer()
  const view = renderInKit(
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Balance" component={Screen} />
        <Stack.Screen name="Rules" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  return () =>
    act(async () => {
      layer?.leave()
      view.unmount()
    })
}

/** Each way back, with what happens while the member is away. */
const waysBack: Record<string, (meanwhile: () => unknown) => Promise<unknown>> = {
  'another screen': async meanwhile => {
    // This way needs `navigation` from the screen under test, so a test with a screen of its own
    // has to set that variable itself.
    await act(async () => navigation.navigate(runTimeRoute('Rules'), {}))
    await meanwhile()
    await act(async () => navigation.goBack())
  },
  'a page of the host': async meanwhile => {
    void ask('page', { title: 'Checkout' })
    await meanwhile()
    await host.leave()
  },
  'another container': async meanwhile => {
    let leave = async () => {}
    await act(async () => {
      // The second container shows `Blank`, which leaves `navigation` and `load` pointing to the
      // first one.
      leave = openContainer(Blank)
    })
    await meanwhile()
    await leave()
  },
  'another app': async meanwhile => {
    await host.show('another app')
    await meanwhile()
    await host.show('this app')
  },
  'another app, from the checkout': async meanwhile => {
    void ask('page', { title: 'Checkout' })
    await host.show('another app')
    await host.show('this app')
    // The member is back in the app, but the checkout still covers the screen. `meanwhile` runs
    // only here, so it also catches a read that the return to the app alone would cause.
    await meanwhile()
    await host.leave()
  },
}

beforeEach(() => {
  balance = 1
  onFailure.mockClear()
  // The handler looks at `balance` when a request arrives: assigning the variable changes the next
  // answer.
  server.use(get(PATH, () => ok(balance)))
})

test.each(['android', 'ios'] as const)(
  'on %s each way back reads once, and only when the screen shows',
  async platform => {
    host.facts.platform = platform
    openContainer()
    await screen.findByText('Balance 1')
    for (const [way, goAndReturn] of Object.entries(waysBack)) {
      const before = requests(PATH).length
      await goAndReturn(() => {
        expect(requests(PATH), `${way}: while away`).toHaveLength(before)
        // With a new amount the old text proves nothing any more: only a read after the return can
        // show it.
        balance++
      })
      await screen.findByText(`Balance ${balance}`)
      expect(requests(PATH), way).toHaveLength(before + 1)
    }
  },
)

test('the member hears nothing of a slow, lost or refused read, unless what shows is in doubt', async () => {
  openContainer()
  await screen.findByText('Balance 1')
  const comeBack = () => waysBack['another app'](() => {})

  // This answer is held back until `answer` is called. The fields can thus be compared while the
  // read is still running, and they must show no sign of it.
  const slow = later(fail('BUSY', 'System busy'))
  server.use(get(PATH, slow.reply))
  await comeBack()
  await waitFor(() => expect(slow.reply).toHaveBeenCalled())
  expect(load).toMatchObject({ data: 1, isLoading: false, isPulling: false })
  await act(async () => slow.answer())
  network.mode = 'offline'
  await comeBack()
  // The first load, the slow read and now the lost one. Waiting for the third request makes sure
  // that the unchanged fields below are not just those from before it.
  await waitFor(() => expect(requests(PATH)).toHaveLength(3))
  expect(load).toMatchObject({ data: 1, hasFailed: false, error: undefined })

  // From here on the amount on the screen may be wrong, so the next read shows that it is loading,
  // and its failure shows as well. The old data stays in `load` all the while.
  act(() => load.doubt())
  const late = later(fail('BUSY', 'System busy'))
  server.use(get(PATH, late.reply))
  network.mode = 'normal'
  await comeBack()
  await waitFor(() => expect(load).toMatchObject({ data: 1, isLoading: true }))
  await act(async () => late.answer())
  await screen.findByText('Loading failed')
  server.use(get(PATH, () => ok(2)))
  await comeBack()
  await screen.findByText('Balance 2')
  network.mode = 'offline'
  await comeBack()
  // The late read was the fourth and the successful one the fifth. That success has ended the
  // doubt, so the sixth is lost unseen, and 2 stays.
  await waitFor(() => expect(requests(PATH)).toHaveLength(6))
  expect(load.data).toBe(2)
  // This covers the whole test: even the failure that the screen showed has caused no toast and no
  // call of `onFailure`.
  expect([host.toasts, onFailure.mock.calls]).toEqual([[], []])
})

test.each(['android', 'ios'] as const)(
  'on %s a load goes on after the sign-in that it has led to; who leaves that is not led there again',
  async platform => {
    host.facts.platform = platform
    const signIns = () => stage.getState().surfaces.filter(({ kind }) => kind === 'page')
    const ended = vi.fn(() => fail('CFRONT_000002', 'Signed out'))
    server.use(get(PATH, ended))
    openContainer(() => {
      // Without `keepsFresh`, this load reads again on a return only because it has failed.
      // `pageRequest` settles even when the host takes over the ended session; a plain request
      // could stay pending there, and 'Loading failed' would not appear.
      load = useLoad(async () => (await pageRequest<number>({ url: PATH })).data ?? 0)
      return <Text>{load.hasFailed ? 'Loading failed' : `Balance ${load.data}`}</Text>
    })
    await waitFor(() => expect(signIns()).toHaveLength(1))
    await screen.findByText('Loading failed')
    await host.leave()
    await waitFor(() => expect(ended).toHaveBeenCalledTimes(2))
    await screen.findByText('Loading failed')
    // The second read was refused like the first, but the sign-in must not open again: for
    // requests that a screen sends by itself, `leadsTo` opens it once in a session.
    expect(signIns()).toEqual([])

    server.use(get(PATH, () => ok(1)))
    await waysBack['a page of the host'](() => {})
    await screen.findByText('Balance 1')
    // It does not keep fresh.
    await waysBack['a page of the host'](() => {})
    // Two refused reads and the successful one. The last return has added none.
    expect(requests(PATH)).toHaveLength(3)
  },
)

test('a part of the screen that mounts beneath a page of the host reads on the return, too', async () => {
  let show = () => {}
  openContainer(() => {
    const [isShown, setIsShown] = useState(false)
    show = () => setIsShown(true)
    return isShown && <Balance />
  })
  // The page of the host is in front before `Balance` mounts, so this part of the screen has never
  // been visible when its first read is made.
  void ask('page', { title: 'Sign In' })
  await act(async () => show())
  await screen.findByText('Balance 1')
  await act(() => wait(100))
  // The first read is done by now and has shown 1. The 2 can therefore only come from another
  // read, made on the return.
  balance = 2
  await host.leave()
  await screen.findByText('Balance 2')
})

test('a refused press reads the page in front again, unseen; what a page does by itself does not', async () => {
  let press!: ReturnType<typeof useOneAtATime>['run']
  openContainer(() => {
    press = useOneAtATime().run
    return <Balance />
  })
  await screen.findByText('Balance 1')
  const refuse = () => press(() => Promise.reject('refused')).catch(() => {})
  // Changed before the press that the page makes by itself, so that a read which it wrongly causes
  // would show as 2 after the pause.
  balance = 2
  await act(() => byItself(refuse))
  await act(() => wait(100))
  expect(load.data).toBe(1)
  await act(refuse)
  // The press is over, but the old amount still shows without a loading state. The new one then
  // simply replaces it.
  expect(load).toMatchObject({ data: 1, isLoading: false })
  await screen.findByText('Balance 2')

  // The page's own answer to the refusal is enough.
  await act(() => refuse().then(() => load.reload()))
  await act(() => wait(100))
  // The first load, the read after the member's press and the `reload`. The refusal just before
  // that `reload` must not add a fourth.
  expect(requests(PATH)).toHaveLength(3)
})

test('a press without a network leaves the form, whatever is in doubt; a return does not', async () => {
  let press!: ReturnType<typeof useOneAtATime>['run']
  openContainer(() => {
    press = useOneAtATime().run
    return <Balance />
  })
  await screen.findByText('Balance 1')
  network.mode = 'offline'
  // The press fails and leaves a doubt behind, so the read that follows it starts with what shows
  // in question. Its own failure must not replace the form all the same.
  await act(() => press(() => Promise.reject('lost')).catch(() => load.doubt()))
  await waitFor(() => expect(requests(PATH)).toHaveLength(2))
  await act(() => wait(100))
  expect(load).toMatchObject({ data: 1, isLoading: false, hasFailed: false })
  // The doubt has outlasted that read. The one on the return is lost too, and this time the
  // failure has to show.
  await waysBack['a page of the host'](() => {})
  await screen.findByText('Loading failed')
})

test('on iOS an answer that comes beneath the checkout leaves the doubt', async () => {
  host.facts.platform = 'ios'
  openContainer()
  await screen.findByText('Balance 1')
  await act(async () => load.doubt())
  void ask('page', { title: 'Checkout' })
  const uncover = coverContainer()
  // This read succeeds, which would normally end the doubt. Because the container is covered, the
  // doubt has to stay, and so the lost read after the checkout must show its failure.
  await act(() => load.refresh())
  network.mode = 'offline'
  // The cover is lifted before the host's page goes, and the network is already off: no read can
  // succeed between the two steps.
  uncover()
  await host.leave()
  await screen.findByText('Loading failed')
})

test('a press that is refused during an unseen read is told', async () => {
  openContainer()
  await screen.findByText('Balance 1')
  const press = later(fail('9', 'Not enough money'))
  server.use(get('/api/returns/pay', press.reply))
  const pay = () => pageRequest({ url: '/api/returns/pay' }).catch(() => {})
  // One payment is sent before the return and one after the read of the return has started. That
  // read keeps its own failures quiet, but both refusals of the payment have to be told, hence two
  // equal toasts.
  const before = pay()
  await waysBack['another app'](() => {})
  await waitFor(() => expect(requests(PATH)).toHaveLength(2))
  const after = pay()
  press.answer()
  await Promise.all([before, after])
  expect(host.toasts).toEqual(['Not enough money', 'Not enough money'])
})

test.each([false, true])('a night reads once, alight and in the background; the day is the key: %s', async isDayKey => {
  // One minute before midnight, so the first hour that passes includes a change of day.
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 23, 59) })
  onTestFinished(() => void vi.useRealTimers())
  const read = vi.fn(async () => 1)
  renderHook(() => {
    const today = useToday()
    // With the day as its key, midnight gives two reasons to read, the new key and the new day.
    // They must lead to one read. Without it the key stays false, and only the new day counts.
    return useLoad(read, { keepsFresh: true, key: isDayKey && today })
  })
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))
  await pass(HOUR)
  // One read on mounting and one at midnight.
  expect(read).toHaveBeenCalledTimes(2)
  await host.show('another app')
  // A second midnight passes in the background without a read. The return makes up for it with the
  // third, and the hour after that adds nothing.
  await pass(DAY)
  expect(read).toHaveBeenCalledTimes(2)
  await host.show('this app')
  await pass(HOUR)
  expect(read).toHaveBeenCalledTimes(3)
})

test('a list of 30 rows keeps them, and changes at once', async () => {
  // Collects the page numbers in the order in which the list asks for them.
  const pages: number[] = []
  let name = 'old'
  let list!: ReturnType<typeof usePagedRows<{ rows: string[] }>>
  function Rows() {
    navigation = useNavigation<Navigation>()
    list = usePagedRows(
      async ({ pageNum, pageSize }) => {
        // Each page is full, so with `shortPage` this list does not come to an end.
        pages.push(pageNum)
        return { rows: Array.from({ length: pageSize }, (_, row) => `${name} ${pageNum}.${row}`) }
      },
      { pageSize: 10, end: 'shortPage', keepsFresh: true },
    )
    return <Text>{`${list.rows.length} rows, the last is ${list.rows.at(-1)}`}</Text>
  }
  openContainer(Rows)
  await screen.findByText('10 rows, the last is old 1.9')
  for (const page of [2, 3]) {
    act(() => list.loadMore())
    await screen.findByText(`${page}0 rows, the last is old ${page}.9`)
  }
  name = 'new'
  await waysBack['another screen'](() => {})
  await screen.findByText('30 rows, the last is new 3.9')
  // The return has read all three loaded pages again, in order. Reading only the first would have
  // cut the list to 10 rows.
  expect(pages).toEqual([1, 2, 3, 1, 2, 3])

  // The list may reach its end in the moment of the return.
  name = 'newer'
  await waysBack['another screen'](() => {})
  // The next page is asked for right after the return, while the pages may still be on their way.
  // Neither may undo the other: 30 renewed rows and the 10 of page 4 make 40.
  act(() => list.loadMore())
  await waitFor(() => expect([list.rows[0], list.rows.length]).toEqual(['newer 1.0', 40]))
})

test('a next page that failed comes with the return: the end of a list asks for it only once', async () => {
  let isLost = false
  let list!: ReturnType<typeof usePagedRows<{ rows: number[] }>>
  openContainer(() => {
    // A page holds one row, its own number, so the text on the screen tells which pages have
    // arrived.
    list = usePagedRows(async ({ pageNum }) => (isLost ? Promise.reject('lost') : { rows: [pageNum] }), {
      ...{ pageSize: 1, end: 'emptyPage', keepsFresh: true },
    })
    return <Text>{`Rows ${list.rows}, ${list.error}`}</Text>
  })
  await screen.findByText('Rows 1, undefined')
  isLost = true
  for (let press = 0; press < 2; press++) {
    act(() => void list.loadMore())
    // The failed page leaves row 1 in place, with the error beside it.
    await screen.findByText('Rows 1, lost')
  }
  isLost = false
  await waysBack['another app'](() => {})
  // `loadMore` was not called again: the return has brought page 2 along and cleared the error.
  await screen.findByText('Rows 1,2, undefined')
})
